export { default } from '../toolkit/families/opening';
