/*
 * Holds the spoken lines of the dress-up level, each with its speaker and sound name. The
 * controller takes them as one Talk object, and the template derives its voice sounds from the
 * same object.
 */
import type { Talk } from '../toolkit/families/dressUp/DressUpCtrl';

/**
 * The ids are the numbers of the speech bubbles in the template: 0 sits beside him, 1 above her.
 */
const boyfriend = 0;
const girlfriend = 1;

/**
 * answers lists left before right. The praise keys are the style endings of the garment names, and
 * blame follows the rounds after the top: skirt, socks, wig, hat.
 */
export const talk: Talk = {
  opening: { id: girlfriend, str: '我就逛逛，保证不买！先帮我搭一套。', audio: '327_6_1' },
  question: { id: girlfriend, str: '选左边？选右边？', audio: '327_6_2' },
  answers: [
    { id: boyfriend, str: '左边！……多少钱？', audio: '327_6_3' },
    { id: boyfriend, str: '右边！……多少钱？', audio: '327_6_4' },
  ],
  praise: {
    berry: { id: boyfriend, str: '真甜！就是钱包……酸了。', audio: '327_6_5' },
    '02': { id: boyfriend, str: '船长好！我的钱包……沉了。', audio: '327_6_6' },
  },
  blame: [
    { id: boyfriend, str: '裙子跟上衣，不是一家的！', audio: '327_6_7' },
    { id: boyfriend, str: '就这双袜子，自己走丢了！', audio: '327_6_8' },
    { id: boyfriend, str: '假发一戴，上衣都不认你了！', audio: '327_6_9' },
    { id: boyfriend, str: '全身都对，头上跑题了！', audio: '327_6_10' },
  ],
};
