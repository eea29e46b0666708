import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '时光教室',
  level: '让老教室跟上时代',
  hint: '还有一处在教室外面，\n得先有一扇像样的窗户。',
  answer: '1.把沙漏分别拖给五个同学、课桌、讲台、教室的墙和窗户\n2.窗户变新后，把沙漏拖给窗外的操场',
  result: '教室全变新了，下课铃还是那么慢。',
  icon: icon('hourglass-not-done'),
  card: 'blue',
});
