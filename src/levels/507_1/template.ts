/*
 * Puts the hot pot before the barbecue, as play.ts does.
 */
import { barbecue } from './barbecue';
import { hotpot } from './hotpot';

export default [hotpot, barbecue];

export { help } from './help';
