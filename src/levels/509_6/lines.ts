/*
 * Gives the teacher his words and puts ten of them in the order the level controller relies on: it
 * indexes `comments` with an item's id, so id 0 gets `seesPlayground` and id 8 gets `seesWindow`.
 */
import { line } from '../toolkit/lines';

/**
 * The template names one speaker, so one number serves all twelve lines.
 */
const teacher = 0;

export const lines = {
  seesPlayground: line(teacher, '操场这么新，体育老师又得病了！'),
  seesHeadphones: line(teacher, '耳朵捂这么严，冻着了？'),
  seesRedHair: line(teacher, '头发冒火了！快拿灭火器！'),
  seesSunglasses: line(teacher, '上课戴墨镜，你焊电线呢？'),
  wantsTea: line(teacher, '红薯变奶茶？给我留一口！'),
  takesPhone: line(teacher, '手机没收！先教我怎么开机。'),
  losesBorder: line(teacher, '三八线没了，胳膊肘往哪儿放？'),
  losesChalk: line(teacher, '粉笔头没了，拿啥丢瞌睡虫？'),
  seesWindow: line(teacher, '窗户真亮，可惜操场还是泥的！'),
  seesFilm: line(teacher, '黑板会放电影？那我歇会儿！'),
  // To an hourglass where it does nothing.
  isNewEnough: line(teacher, '这个够新了，换一个！'),
  isOldEnough: line(teacher, '别给我，我都一把年纪了！'),
};

/** What he says to each thing, by its id. */
export const comments = [
  lines.seesPlayground,
  lines.seesHeadphones,
  lines.seesRedHair,
  lines.seesSunglasses,
  lines.wantsTea,
  lines.takesPhone,
  lines.losesBorder,
  lines.losesChalk,
  lines.seesWindow,
  lines.seesFilm,
] as const;
