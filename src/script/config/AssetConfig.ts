/**
 * Names the layer prefabs and sound clips that start-up loads, and builds their paths. Both lists
 * hold short names; the two path functions put the folder in front, and AssetConfig joins the
 * results, layers first, so a name added to either list needs no other change here.
 */
const layers = [
  'boxLayer',
  'exitLayer',
  'hintLayer',
  'openBoxLayer',
  'resultLayer',
  'settingLayer',
  'failLayer',
  'titleLayer',
  'levelItem',
  'ItemPage',
  'tempUnlockLayer',
  'addEnergyLayer',
  'addGoldLayer',
  'popularLevelLayer',
  'timeoverLayer',
  'box_gold',
  'box_fragment',
  'redpacketLayer',
  'sevenLayer',
];

const clips = [
  'bgm/bg_2',
  'button',
  'crrect',
  'wrong',
  'victory',
  'clean_over',
  'correctTitle',
  'redpacket/redpacket_light',
  'redpacket/redpacket_bgm',
  'redpacket/redpacket_click',
  'redpacket/redpacket_End',
  'redpacket/redpacket_get',
  'redpacket/redpacket_go',
  'redpacket/redpacket_Start',
  'tips',
];

export const layerPath = (name: string): string => `000/Prefab/layer/${name}`;
/**
 * A name may carry its subfolder: 'bgm/bg_2' gives '000/AudioClip/bgm/bg_2'.
 */
export const clipPath = (name: string): string => `000/AudioClip/${name}`;

/** What start-up loads. */
export const AssetConfig = {
  /** Clips that are fetched when they are first played. */
  AssetsUrlArr: [] as readonly string[],
  /** All that comes from the bundle "uiRes". */
  AssetUrlArr_UIRes: [...layers.map(layerPath), ...clips.map(clipPath)] as readonly string[],
};
