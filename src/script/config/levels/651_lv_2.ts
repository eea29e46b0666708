import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '狂奔的病床',
  level: '被蜘蛛咬了，快冲向医院',
  answer:
    '1.按住病床左右拖，接住药丸和创可贴，躲开啤酒和辣椒\n2.选治疗时别松手，六次依次走：右、左、右、右、左、右\n3.最后攒够1000点生还希望就得救了',
  result: '命保住了，就是最近总想爬墙。',
  icon: icon('ambulance'),
  card: 'grey',
});
