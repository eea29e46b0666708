import { outlined, picture } from '../../art/nodes';
import { palette } from '../../art/palette';
import { field } from '../../art/panels';
import { at, instantiate, Label, makeTemplate, Node, type Point, type Template, tween } from '../../engine';
import { GameData } from '../config/GameData';
import { LevelConfig } from '../config/LevelConfig';
import { BaseLayer } from './BaseLayer';
import { GameModeBtn } from './GameModeBtn';

/** So many modes from the top have new levels. */
const NEW_MODES = 3;

/** Pins tags to the first mode buttons, which are its node's children. */
export class LevelTagLayer extends BaseLayer {
  /** Where a tag sits in its button, and where a counter does. */
  pos_tab: Point = { x: 0, y: 0 };
  posArr: Point = { x: 0, y: 0 };
  tagsca = 1;
  /** The tag of each button, from the first. */
  sr_preArr: readonly Template[] = [];

  protected override onLoad(): void {
    this.node.children.slice(0, this.sr_preArr.length).forEach((button, i) => {
      const tag = instantiate(this.sr_preArr[i] as Template);
      tag.position = this.pos_tab;
      tag.scale = this.tagsca;
      button.addChild(tag);
      wobble(tag);
      const mode = button.getComponent(GameModeBtn);
      if (i < NEW_MODES && mode) GameData.hasNew.push(mode.gameModeId);
    });
  }

  /** Writes on each button how many of its levels have been solved. */
  _addLevelCount(): void {
    for (const button of this.node.children) {
      const count = new Node('levelCount');
      count.position = this.posArr;
      count.color = 0x4a4a4a;
      count.addComponent(new Label());
      button.addChild(count);
    }
    this.refreshLevelCount();
  }

  refreshLevelCount(): void {
    for (const button of this.node.children) {
      const label = button.find('levelCount')?.getComponent(Label);
      const mode = button.getComponent(GameModeBtn)?.gameModeId ?? 0;
      const passed = GameData.levelData[mode]?.filter((level) => level.pass).length ?? 0;
      if (label) label.text = `(${passed}/${LevelConfig[mode]?.length ?? 0})`;
    }
  }
}

/** A tag pops up, rocks and fades, for ever. */
function wobble(tag: Node): void {
  const rock = { easing: 'sineInOut' } as const;
  tween(tag)
    .set({ scale: 1.2, opacity: 0 })
    .parallel(
      (t) => t.to(0.2, { scale: 1, angle: 5 }, { easing: 'expoIn' }),
      (t) => t.to(0.2, { opacity: 255 }, { easing: 'expoOut' }),
    )
    .to(0.5, { angle: -5 }, rock)
    .to(0.5, { angle: 5 }, rock)
    .to(0.5, { angle: -5 }, rock)
    .to(1, { angle: 5, opacity: 0, scale: 1.2 }, rock)
    .forever()
    .start();
}

const tag = (words: string, colour: string) =>
  makeTemplate('tag', picture('tag', field(110, 70, colour, 35), {}, outlined('words', words, 46, at(0, 2))));

export const modeTags: readonly Template[] = [tag('新', palette.time), tag('爆', palette.wrong), tag('热', palette.hint)];
