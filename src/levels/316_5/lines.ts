/*
 * Holds what is said in the level, as records of a bubble number, a text and sometimes a voice
 * clip. The controller picks a record by its key; the number says which bubble of the template
 * shows it.
 */
import type { DialogLine } from '../toolkit/dialogue/DialogLine';

const woman = 0;
const man = 1;
/** She to herself, or whoever is on the phone. */
const aside = 2;

/**
 * Without a clip the audio key is left out, and speak plays nothing. Clip '12' becomes lv316_5_12.
 */
const line = (id: number, str: string, clip?: string): DialogLine => ({ id, str, ...(clip && { audio: `lv316_5_${clip}` }) });

/**
 * findSpot builds the item_ keys from clue numbers, so clues 1 to 10 each need one.
 */
export const lines = {
  start: line(woman, '闺蜜小美说月薪三万，怎么把我锁地下室？', '12'),
  item_1: line(woman, '从外面锁门？这叫弹性下班？', '1'),
  item_2: line(woman, '上线、下线……我在第八层？', '2'),
  item_3: line(aside, '笑得比工资还假！咦，有张熟脸', '3'),
  item_4: line(aside, '小美？！你还是金牌讲师！', '4'),
  item_5: line(woman, '扣我身份证，说帮我上社保？', '5'),
  item_6: line(woman, '“快跑！”上一任同事留的', '6'),
  item_7: line(woman, '地板我睡了，老板谁当了？', '7'),
  item_8: line(woman, '一天三遍，洗脑比洗脸还勤', '8'),
  item_9: line(woman, '业绩全是零，人头倒有十个', '9'),
  item_10: line(woman, '剪了电话线，还叫我多联系人', '10'),
  isAll: line(woman, '是传销！手机亮了，快求救！', '13'),
  guide_1: line(aside, '左右看看，到底是什么公司'),
  stranger: line(aside, '这位不认识，再找找熟人'),
  familiar: line(woman, '合影里那张熟脸，到底是谁？'),
  dirty: line(woman, '脏成这样，写的啥呀'),
  dark: line(woman, '手机黑屏，先找找线索吧'),
  guide_2: line(aside, '电量只够打一次，打给谁？'),
  end_1: line(aside, '亲爱的别怕，我让经理陪你'),
  end_2: line(aside, '想走？先拉三个人来替你！', '11_1'),
  end_3: line(aside, '我是李警官，五分钟就到！', '11_2'),
  over: line(man, '想跑？先喊一百遍“我能行”！', '11_3'),
};

/** As long as somebody has not seen who else is in the photo. */
export const extraClue = line(aside, '合影里还有线索');
