import { line } from '../toolkit/lines';

export const teacher = 0;
const slot = 1;
const near = 2;
const middle = 3;
const door = 4;

/** What each of them says on the way in, by the thing that helps; then the teacher. */
export const lines = {
  hasCloudLeave: line(middle, '我请的是云假！'),
  blinked: line(door, '一眨眼就到了，困！'),
  claimsRights: line(door, '葫芦也有上学的权利！'),
  sortsWaste: line(middle, '看什么看，垃圾分类！'),
  pipesIn: line(slot, '水管直达，不堵车！'),
  skipsLessons: line(door, '外星人不补课！'),
  savedEarth: line(door, '救完地球才来的！'),
  shines: line(door, '聪明绝顶，亮不亮？'),
  rings: line(near, '喂？老师，校长找您！'),
  hypnotises: line(middle, '看着表……你很困……'),
  guards: line(teacher, '谁也别想溜进来……呼……'),
  missesOwner: line(teacher, '咦，谁的枕头？'),
  pretends: line(teacher, '校长？我没睡！我在批改！'),
  givesUp: line(teacher, '我很困……请进……'),
  keepsPlace: line(slot, '嘘，排队！先给我！'),
};
