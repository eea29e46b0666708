import { line } from '../toolkit/lines';

export const lines = [line(0, '真棒猜对了呢', 3)];
