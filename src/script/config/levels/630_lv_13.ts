import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '对号入座',
  level: '让同学们坐回自己的座位',
  answer:
    '1.把吓得捂嘴的拖到惊吓区\n2.快看不见的：小透明区\n3.热得冒汗的：清凉区\n4.戴睡帽打呼噜的：VIP休息区\n5.考了59分的：学酥区\n6.躲在伞下的：口水区\n7.魂飞天外的：神游区\n8.满眼爱心的：风景区\n9.说个不停的：交流区\n10.守着书堆的：学霸区',
  result: '座位都对了，课却改成自习了。',
  icon: icon('chair'),
  card: 'mint',
});
