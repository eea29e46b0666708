export { default } from '../toolkit/families/doors/play';
