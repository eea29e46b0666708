/*
 * Asks playShare for the seventh of eight shares, index 6.
 */
import { playShare } from './share';

playShare(6, 8);
