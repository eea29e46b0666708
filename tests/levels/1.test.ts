/*
 * Asks playShare for the first of eight shares, index 0.
 */
import { playShare } from './share';

playShare(0, 8);
