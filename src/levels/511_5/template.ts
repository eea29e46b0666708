/*
 * Lists both chapters in their order and passes on the help.
 */
import { chapter1 } from './chapter1';
import { chapter2 } from './chapter2';

export default [chapter1, chapter2];

export { help } from './help';
