export { outfitting as default } from '../toolkit/families/outfitting';
