import { relatives } from './relatives';

export default [relatives];
