import { line } from '../toolkit/lines';

const teacher = 0;

/** What the old teacher has to say about each thing that time has renewed. */
export const lines = [
  line(teacher, '操场这么新，体育老师又得病了！'),
  line(teacher, '耳朵捂这么严，冻着了？'),
  line(teacher, '头发冒火了！快拿灭火器！'),
  line(teacher, '上课戴墨镜，你焊电线呢？'),
  line(teacher, '红薯变奶茶？给我留一口！'),
  line(teacher, '手机没收！先教我怎么开机。'),
  line(teacher, '三八线没了，胳膊肘往哪放？'),
  line(teacher, '粉笔头没了，拿啥丢瞌睡虫？'),
  line(teacher, '窗户真亮，走神更方便了！'),
  line(teacher, '黑板会放电影？那我歇会儿！'),
];
