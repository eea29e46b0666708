import { assets, clock, isTemplate, makeReady, stage, type Template, type Timer } from '../../engine';
import { GameGlobal } from '../adapter/GameGlobal';
import { waitingEndFunc, waitingFunc, waitingStartFunc } from '../layer/waiting';
import { showTextTips } from '../Utils/Utils';
import { AssetManager } from './AssetManager';

/** A load without any progress for this long is given up, in seconds. */
const STALL = 5;
/** Seconds that a level's files may take before the player can ask again. */
const FETCH = 10;

/** The templates of popups and levels, by name. */
class TemplateService {
  readonly prefabMap = new Map<string, Template>();

  readonly prefabName = {
    OPENBOX_LAYER: 'openBoxLayer',
    BOX_LAYER: 'boxLayer',
    EXIT_LAYER: 'exitLayer',
    HINT_LAYER: 'hintLayer',
    RESULT_LAYER: 'resultLayer',
    SETTING_LAYER: 'settingLayer',
    FAIL_LAYER: 'failLayer',
    Timeover_LAYER: 'timeoverLayer',
    TITLE_LAYER: 'titleLayer',
    POPULARLEVEL_LAYER: 'popularLevelLayer',
    LEVEL_ITEM: 'levelItem',
    ITEM_PAGE: 'ItemPage',
    TEMPUNLOCK_LAYER: 'tempUnlockLayer',
    ADDGOLD_LAYER: 'addGoldLayer',
    ADDENERGY_LAYER: 'addEnergyLayer',
    limitopenBoxLayer: 'limitopenBoxLayer',
    REDPACKETLAYER: 'redpacketLayer',
    SEVEN_LAYER: 'sevenLayer',
  } as const;

  createPrefab(name: string): Template | undefined {
    return this.prefabMap.get(name);
  }

  /** Those of the named ones that have come. */
  templates(...names: readonly string[]): Template[] {
    return names.flatMap((name) => this.prefabMap.get(name) ?? []);
  }

  /**
   * The running level's template, with its sounds. A known one comes without the overlay. `failed` is called when it
   * cannot be had, or not in time. Files that come late bring the level all the same; a template that arrives after a stall
   * is dropped, unless it had shown progress again.
   */
  async getLevelPrefab(name: string, callback: (template: Template) => void, failed: () => void = () => {}): Promise<void> {
    const bundleName = GameGlobal.currLevelData?.localRes;
    if (!bundleName) return;
    const { EXIT_LAYER, FAIL_LAYER, RESULT_LAYER } = this.prefabName;
    const arrived = (template: Template) => {
      callback(template);
      // The level once more at the end, so that its own pictures outlive those of the popups if there are too many.
      assets.prepareSoon([template, ...this.templates(EXIT_LAYER, FAIL_LAYER, RESULT_LAYER), template]);
    };
    const known = this.prefabMap.get(name);
    if (known) {
      GameGlobal.currLevelBundle = await AssetManager.getLevelBundleByName(bundleName);
      // Its pictures may have been given up for those of other levels.
      await makeReady(known);
      await AssetManager.loadLevelSoundEffect(() => arrived(known));
      return;
    }

    GameGlobal.currLevelBundle = null;
    // The player may go on to another level meanwhile; then the overlay is that one's.
    const wanted = () => GameGlobal.currLevelData?.preName === name;
    let stalled = false;
    const giveUp = () => {
      stalled = true;
      if (!wanted()) return;
      showTextTips('加载超时');
      waitingEndFunc();
      failed();
    };
    let timer: Timer = clock.after(FETCH, giveUp);
    const progress = (finished: number, total: number) => {
      if (wanted()) waitingFunc(finished / total);
      timer.cancel();
      stalled = false;
      timer = clock.after(STALL, giveUp);
    };
    waitingStartFunc();
    const bundle = await AssetManager.getLevelBundleByName(bundleName);
    timer.cancel();
    // Whoever has left the game meanwhile has it at once when he comes back.
    if (stalled && !(bundle && stage.get('Canvas/game').active)) return;
    stalled = false;
    timer = clock.after(STALL, giveUp);
    const { value, error } = (await bundle?.load(name, progress)) ?? {};
    timer.cancel();
    if (stalled) return;
    if (wanted()) waitingEndFunc();
    if (!value || !isTemplate(value)) {
      if (bundle) console.error('load Prefab fail with : ', error);
      return failed();
    }
    this.prefabMap.set(name, value);
    if (!wanted()) return;
    GameGlobal.currLevelBundle = bundle;
    await AssetManager.loadLevelSoundEffect(() => arrived(value));
  }
}

export const PrefabManager = new TemplateService();
