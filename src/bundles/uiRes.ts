/*
 * Builds a bundle's content as two lookup tables: layer templates keyed by `layerPath` of their
 * own name, and shared clips keyed by `clipPath` of the path they already have. Both are filled
 * once, when the module is first evaluated. `Bundle` looks assets up by the exact key, so a
 * request has to use the same path that these helpers give.
 */
import type { BundleContent, Template } from '../engine';
import { clipPath, layerPath } from '../script/config/AssetConfig';
import { addEnergyLayer, addGoldLayer } from '../script/layer/AddLayer';
import boxLayer from '../script/layer/BoxLayer';
import failLayer from '../script/layer/FailLayer';
import hintLayer from '../script/layer/HintLayer';
import ItemPage from '../script/layer/ItemPage';
import levelItem from '../script/layer/levelItem';
import exitLayer from '../script/layer/MenuLayer';
import openBoxLayer, { box_fragment, box_gold } from '../script/layer/OpenBoxLayer';
import popularLevelLayer from '../script/layer/PopularLevelLayer';
import resultLayer from '../script/layer/ResultLayer';
import redpacketLayer from '../script/layer/redpacketLayer';
import settingLayer from '../script/layer/Setting';
import sevenLayer from '../script/layer/SevenMenuLayer';
import tempUnlockLayer from '../script/layer/TempUnlockLayer';
import titleLayer from '../script/layer/TitleLayer';
import timeoverLayer from '../script/layer/timeoverLayer';
import { sharedClips } from '../sound/shared';

/**
 * A layer gets a key in `templates` only by being listed here. The order doesn't matter while
 * names differ; with two of the same name the later one wins, as `Object.fromEntries` keeps the
 * last value of a key.
 */
const layers: readonly Template[] = [
  boxLayer,
  exitLayer,
  hintLayer,
  openBoxLayer,
  resultLayer,
  settingLayer,
  failLayer,
  titleLayer,
  levelItem,
  ItemPage,
  tempUnlockLayer,
  addEnergyLayer,
  addGoldLayer,
  popularLevelLayer,
  timeoverLayer,
  box_gold,
  box_fragment,
  redpacketLayer,
  sevenLayer,
];

/** Popups and the sounds that every screen uses. */
export default {
  templates: Object.fromEntries(layers.map((layer) => [layerPath(layer.name), layer])),
  clips: Object.fromEntries(Object.entries(sharedClips).map(([path, clip]) => [clipPath(path), clip])),
} satisfies BundleContent;
