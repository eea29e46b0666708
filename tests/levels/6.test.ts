/*
 * Asks playShare for the sixth of eight shares, index 5.
 */
import { playShare } from './share';

playShare(5, 8);
