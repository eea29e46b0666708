/*
 * Asks playShare for the last of eight shares, index 7.
 */
import { playShare } from './share';

playShare(7, 8);
