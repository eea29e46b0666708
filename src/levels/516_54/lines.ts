import { line, say } from '../toolkit/lines';

const left = 0;
const right = 1;
const bride = 2;
const groom = 3;

export const lines = {
  marriesToday: say(left, '今天我和闺蜜，一起出嫁！', 12),
  callsFriend: line(right, "Let's go together", 3),
  complains: say(bride, '这不是婚礼，这是大拼盘！', 12),
  disownsBride: say(groom, '你谁啊？我媳妇不这样', 10),
  admiresBride: say(groom, '老婆你美得我腿都软', 9),
  lovesHim: say(bride, '余生赖上你啦', 6),
};

/** What the master of both ceremonies says to each round, to the right clothes and to the wrong ones. */
export const remarks = [
  ['头发盘紧，皱纹都没了', '这头，新郎得重新认人'],
  ['一个像年画，一个像海报', '妆化反了，亲妈都报警'],
  ['凤冠三斤半，脖子挺住', '头纱别掀，先查身份证'],
  ['红袜子，专踩前男友', '红袜配婚纱，圣诞快乐'],
  ['扇子挡脸，捧花挡不住', '待会儿扔扇子，谁敢接'],
  ['鞋藏好！伴郎已经来偷了', '高跟鞋跨火盆，刺激'],
  ['裙子一盖，鞋袜白挑了', '衣服一换，婆婆也换了'],
  ['金价又涨了，快捂住！', '金链戴错脖子，婆婆心疼'],
  ['轿夫司机都齐，出发！', '轿夫扛起婚车，要加钱'],
] as const;
