import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '神笔画像师',
  level: '听线索，画出失踪的人',
  icon: icon('artist-palette'),
  card: 'yellow',
});
