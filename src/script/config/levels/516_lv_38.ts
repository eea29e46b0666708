/*
 * Describes getting two best friends back on their feet with ten banknotes.
 */
import { level } from '../record';

export default level({
  iconTitle: '闺蜜落难记',
  level: '用十张钞票，帮闺蜜俩翻身',
  icon: 'people-hugging',
  card: 'pink',
});
