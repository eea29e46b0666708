/*
 * Holds everything the landlord and the tenant say, each line tied to the moods both faces show
 * meanwhile. told builds the entries, and the level's controller picks them by name; its
 * showDialog passes the text on and then sets both faces from the two moods.
 */
import type { Mood } from '../../art/people';
import { type Line, line } from '../toolkit/lines';

/**
 * Doubles as the number of the bubble: the controller's mouthOf takes 0 for the landlord and
 * anything else for the tenant.
 */
const landlord = 0;
const tenant = 1;

/** A line, and how the two look meanwhile. */
export interface Told extends Line {
  /**
   * Looked up among the tenant's pictures for the current scene. A mood without a picture there
   * leaves the face empty.
   */
  readonly tenant: Mood;
  readonly landlord: Mood;
}

/**
 * Both moods are required by the type, even for the one who is only listening.
 */
const told = (speaker: number, text: string, looks: Pick<Told, 'tenant' | 'landlord'>): Told => ({ ...line(speaker, text), ...looks });

/**
 * The order here is free, because the controller's own lists decide which find gets which line:
 * praisesWallpaper is fourth there and so answers find 3. A new entry stays unspoken until the
 * controller uses it.
 */
export const lines = {
  // Whatever is wrong with the room, he has an answer.
  savesPower: told(landlord, '灯闪才省电嘛，灭的时候不走表！', { tenant: 'suspicious', landlord: 'happy' }),
  growsYounger: told(landlord, '钟倒着走好啊，越住越年轻！', { tenant: 'bored', landlord: 'smug' }),
  sharesWaterBill: told(landlord, '床下那位很安静，还帮你分摊水费。', { tenant: 'shocked', landlord: 'calm' }),
  praisesWallpaper: told(landlord, '这叫手工墙纸，历任租客纯手按的！', { tenant: 'suspicious', landlord: 'delighted' }),
  congratulates: told(landlord, '第一百位？恭喜你，中大奖了！', { tenant: 'scared', landlord: 'happy' }),
  // In the dark, too.
  looksSlim: told(landlord, '我的艺术照，黑框显瘦。', { tenant: 'shocked', landlord: 'smug' }),
  callsItMustard: told(landlord, '芥末酱，芥末酱！上一位爱吃寿司。', { tenant: 'sick', landlord: 'happy' }),
  explainsNeighbour: told(landlord, '四楼又不高，邻居出来散个步嘛！', { tenant: 'scared', landlord: 'calm' }),
  needsNoFace: told(landlord, '没有脸才好，省得半夜跟你对眼。', { tenant: 'hurt', landlord: 'delighted' }),
  givesOneFree: told(landlord, '照镜子送一位，买一送一！', { tenant: 'crying', landlord: 'happy' }),
  wonders: told(tenant, '月租三百，还包家具？我先找找哪里不对……', { tenant: 'suspicious', landlord: 'smug' }),
  missesFeet: told(tenant, '大叔，您的脚……哪儿去了？', { tenant: 'scared', landlord: 'shocked' }),
  // For whoever is too early.
  praisesView: told(landlord, '窗外？大白天的，什么都没有！', { tenant: 'suspicious', landlord: 'smug' }),
  praisesWardrobe: told(landlord, '衣柜白天可老实了！', { tenant: 'suspicious', landlord: 'smug' }),
  praisesPainting: told(landlord, '这幅画，白天看挺正常！', { tenant: 'suspicious', landlord: 'smug' }),
  praisesMirror: told(landlord, '镜子白天只照你一个！', { tenant: 'suspicious', landlord: 'smug' }),
  praisesDoll: told(landlord, '大白天的，娃娃乖得很！', { tenant: 'suspicious', landlord: 'smug' }),
  keepsLightOn: told(tenant, '先别关灯，亮着的时候还有怪事没找齐！', { tenant: 'suspicious', landlord: 'happy' }),
  wantsItClean: told(tenant, '这画好脏，得找东西擦擦。', { tenant: 'suspicious', landlord: 'smug' }),
  forbidsWiping: told(landlord, '别处不用擦，都是原装的！', { tenant: 'suspicious', landlord: 'happy' }),
  seesScratches: told(tenant, '墙上几道划痕，旧房子都这样。', { tenant: 'bored', landlord: 'happy' }),
  seesTelephone: told(tenant, '电话没毛病，就是旧了点。', { tenant: 'bored', landlord: 'happy' }),
  looksElsewhere: told(landlord, '看我干什么？看房！', { tenant: 'suspicious', landlord: 'shocked' }),
  explainsBoxes: told(landlord, '箱子是上一位的，人跑得比箱子快！', { tenant: 'suspicious', landlord: 'happy' }),
};
