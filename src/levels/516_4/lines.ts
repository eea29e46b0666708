import { line } from '../toolkit/lines';

export const lines = [line(0, '饭盛好了，菜呢？我能吃下一头牛！'), line(0, '还不够塞牙缝！'), line(0, '嗝！总算七分饱了！')];
