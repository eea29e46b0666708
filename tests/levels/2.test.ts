/*
 * Asks playShare for the second of eight shares, index 1.
 */
import { playShare } from './share';

playShare(1, 8);
