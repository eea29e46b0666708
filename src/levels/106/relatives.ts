import { box, drawing, line } from '../../art/drawing';
import { outlined, picture } from '../../art/nodes';
import { confettiRain } from '../../art/things/moving';
import { at } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { calm } from '../../sound/music/tunes';
import { chart, framedIn } from '../toolkit/families/charts';
import { Level_106 } from './Level_106';
import { portraits } from './people/relatives';

const wall = drawing(720, 1700, box(0, 0, 720, 1700, 0, '#f6e3c4') + box(0, 1146, 720, 554, 0, '#b9743f'));
const card = (fill: string, edge: string) => (width: number, height: number) =>
  drawing(width, height, box(1.5, 1.5, width - 3, height - 3, 9, fill, `stroke="${edge}" stroke-width="3"`));

export const relatives = chart('106_lv_1', {
  bundle: '106',
  controller: Level_106,
  voice: 'lv106_1_',
  music: { name: 'lv106_1_bgm', tune: calm(92) },
  sounds: [clip('lv_106_f', fx.found())],
  portraits,
  look: {
    scene: wall,
    link: (path) => line(path, '#c8372f', 7),
    chip: card('#fffdf6', '#c8372f'),
    chipText: 0x8f2a22,
    plate: card('#c8372f', '#8f2a22'),
    plateText: 0xffffff,
    empty: drawing(166, 186, box(4, 4, 158, 178, 16, '#fffaf0', 'stroke="#c98a5a" stroke-width="6" stroke-dasharray="18 12"')),
    emptyText: 0x7a4a2c,
    framed: framedIn('#fffdf6', '#d9b98a'),
  },
  grid: { columns: 5, rows: 4, slot: 106 },
  first: { who: '我', at: [2, 1], says: '过年了！这么多亲戚，谁是谁呀？' },
  relations: [
    { who: '爸爸', of: '我', as: '父亲', at: [1, 1], says: '有事找你妈。没事，也找你妈。' },
    { who: '妈妈', of: '我', as: '母亲', at: [3, 1], says: '红包先放我这儿，给你存着！' },
    { who: '爷爷', of: '爸爸', as: '父亲', at: [0, 0], says: '别跑！爷爷再讲一遍当年。' },
    { who: '奶奶', of: '爸爸', as: '母亲', at: [1, 0], says: '又瘦了！再吃一碗，就一碗。' },
    { who: '伯伯', of: '爸爸', as: '哥哥', at: [0, 1], says: '来，给大家表演个节目！' },
    { who: '姑姑', of: '爸爸', as: '妹妹', at: [1, 2], says: '给你织了条毛裤，大红的！' },
    { who: '外公', of: '妈妈', as: '父亲', at: [3, 0], says: '陪我下盘棋，悔棋算我的。' },
    { who: '外婆', of: '妈妈', as: '母亲', at: [4, 0], says: '你不冷？外婆觉得你冷。' },
    { who: '舅舅', of: '妈妈', as: '弟弟', at: [4, 1], says: '叫声舅舅，红包就松手。' },
    { who: '姨妈', of: '妈妈', as: '姐姐', at: [3, 2], says: '期末考了多少分呀？' },
    { who: '伯母', of: '伯伯', as: '妻子', at: [0, 2], says: '我们家那个，也就考了个第一。' },
    { who: '堂哥', of: '伯伯', as: '儿子', at: [0, 3], says: '别看我，我也不想考第一。' },
    { who: '姑父', of: '姑姑', as: '丈夫', at: [1, 3], says: '我就喝一杯。……最后一杯。' },
    { who: '舅妈', of: '舅舅', as: '妻子', at: [4, 2], says: '把手机放下！说的是你舅舅。' },
    { who: '姨父', of: '姨妈', as: '丈夫', at: [3, 3], says: '都认完了？三缺一，快来！' },
  ],
  tray: ['爸爸', '爷爷', '妈妈', '舅妈', '奶奶', '外婆', '伯伯', '姨父', '姑姑', '堂哥', '外公', '姑父', '舅舅', '伯母', '姨妈'],
  finale: [picture('banner', drawing(140, 60, box(0, 0, 140, 60, 12, '#c8372f')), at(0, 350), outlined('words', '全家福', 36)), confettiRain()],
});
