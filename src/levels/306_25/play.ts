export { outfitting as default } from '../toolkit/families/outfits/play';
