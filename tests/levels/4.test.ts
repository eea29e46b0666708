/*
 * Asks playShare for the fourth of eight shares, index 3.
 */
import { playShare } from './share';

playShare(3, 8);
