/*
 * Holds the spoken lines of a dress-up scene as plain data: an opening, a question, one answer for
 * each side, praise by style and complaints about clashing pieces. The controller and the template
 * take the same object, the latter to gather its voices.
 */
import type { Talk } from '../toolkit/families/dressUp/DressUpCtrl';

/**
 * The template builds speech bubble 0 beside him and bubble 1 above her, so these ids have to
 * match.
 */
const boyfriend = 0;
const girlfriend = 1;

export const talk: Talk = {
  opening: { id: girlfriend, str: '到景点啦！快帮我搭一套，要出大片！', audio: '327_7_10' },
  question: { id: girlfriend, str: '左边上镜？右边上镜？', audio: '327_7_1' },
  answers: [
    { id: boyfriend, str: '左边！来，笑一个！', audio: '327_7_2' },
    { id: boyfriend, str: '右边！来，笑一个！', audio: '327_7_3' },
  ],
  praise: {
    flora: { id: boyfriend, str: '太仙了！花都管你叫妈！', audio: '327_7_4' },
    normal: { id: boyfriend, str: '专业！这一团，你带的？', audio: '327_7_5' },
  },
  blame: [
    { id: boyfriend, str: '上衣跟假发，不在一个景区！', audio: '327_7_6' },
    { id: boyfriend, str: '下装跟上衣，像拼团来的！', audio: '327_7_7' },
    { id: boyfriend, str: '帽子跟假发，当场吵起来了！', audio: '327_7_8' },
    { id: boyfriend, str: '鞋子跟下装，各走各的路！', audio: '327_7_9' },
  ],
};
