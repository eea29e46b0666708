/*
 * Asks playShare for the fifth of eight shares, index 4.
 */
import { playShare } from './share';

playShare(4, 8);
