/*
 * Holds everything the couple says. The reproaches follow the order of the choices after the top:
 * skirt, shoes, socks, hair, headpiece.
 */
import type { Talk } from '../toolkit/families/dressUp/DressUpCtrl';

/**
 * The ids match the numbers of the template's bubbles: 0 beside him, 1 above her.
 */
const boyfriend = 0;
const girlfriend = 1;

/**
 * Shared, as both styles earn the same words.
 */
const praise = { id: boyfriend, str: '满分！咦，天怎么黑了？', audio: '327_5_succ_1' };

export const talk: Talk = {
  opening: { id: girlfriend, str: '要出门啦！帮我搭一身配套的！', audio: '327_5_start_1' },
  question: { id: girlfriend, str: '左边，还是右边？', audio: '327_5_q_1' },
  answers: [
    { id: boyfriend, str: '左边！……呼噜', audio: '327_5_a_1' },
    { id: boyfriend, str: '右边！……呼噜', audio: '327_5_a_2' },
  ],
  praise: { sweet: praise, outfitA: praise },
  blame: [
    { id: boyfriend, str: '裙子跟上衣，在吵架吧？', audio: '327_5_fail_1' },
    { id: boyfriend, str: '这鞋和上衣，谁也不认识谁！', audio: '327_5_fail_2' },
    { id: boyfriend, str: '袜子一露，上衣当场傻眼！', audio: '327_5_fail_3' },
    { id: boyfriend, str: '这发型，跟上衣有仇啊？', audio: '327_5_fail_4' },
    { id: boyfriend, str: '头饰跟上衣，各演各的戏！', audio: '327_5_fail_5' },
  ],
};
