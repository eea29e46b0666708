import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '作业消失术',
  level: '把10张作业通通处理掉',
  answer: '每处只收一张作业：\n1.拖给妈妈、爷爷、维修工、小狗\n2.放进书包、垃圾桶、鱼缸、风扇\n3.拖开报纸，拖给后面的爸爸\n4.拖开床单，塞到床底下',
  result: '作业没了，老师的电话来了。',
  icon: icon('memo'),
  card: 'green',
});
