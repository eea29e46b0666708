/*
 * Asks playShare for the third of eight shares, index 2.
 */
import { playShare } from './share';

playShare(2, 8);
