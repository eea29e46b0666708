import { line } from '../toolkit/lines';

export const lines = [line(0, '真棒，猜对啦', 3)];
