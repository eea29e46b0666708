/*
 * Holds what is said in the level, each sentence tied to its speaker, for the controller to play
 * by name.
 */
import { line } from '../toolkit/lines';

/**
 * The speakers' numbers are also positions in the template's bubbles, so neither can be reordered
 * alone.
 */
const detective = 0;
const culprit = 1;

export const lines = {
  asksHeight: line(detective, '监控拍到了身高，打晕老板的人一米七五！'),
  asksShoe: line(detective, '这只闯祸的高跟鞋，谁合脚？'),
  asksHandprints: line(detective, '荧光一照，谁碰过他，手会发亮！'),
  asksEars: line(detective, '耳环掉了一只，耳朵都露出来！'),
  asksGreed: line(detective, '钱包没丢，真凶不贪财！谁在笑？'),
  asksSoles: line(detective, '真凶踩了泥，鞋底亮出来！'),
  asksStrength: line(detective, '鞋能扔这么远，臂力惊人！'),

  accuses: line(detective, '条条对上，真凶就是你！看镜头！'),
  thanks: line(culprit, '谢谢钥匙！警车也借我开两天！'),
  asksForMud: line(detective, '脚印拿不走！谁的鞋底有泥？'),
  guardsKey: line(detective, '那能打开手铐，可要收好！'),
  asksForProof: line(detective, '加班谁不恨？这可不算证据！'),
  hasSeenIt: line(detective, '我看过了，拿给她们看！'),
  hasOwnKey: line(detective, '我有备用的，这把你藏好！'),
};
