import { Label, Node, type Point, stage, tween } from '../../engine';

/** A plain line of text over the middle of the screen. */
export function showTextTips(text: string): void {
  const tip = new Node('TextTips');
  Object.assign(tip, { y: 600, anchorY: 0, color: 0x000000, scale: 0 });
  const label = tip.addComponent(new Label());
  label.fontSize = 60;
  label.lineHeight = 70 / 60;
  Object.assign(label, { outline: 8, outlineColor: 0xffffff });
  label.text = text;
  stage.find('Canvas')?.addChild(tip);
  tween(tip)
    .to(0.35, { scale: 1 })
    .by(1.4, { y: 40, opacity: -255 })
    .call(() => tip.destroy())
    .start();
}

/** A node's anchor as another node has it. */
export const convetOtherNodeSpaceAR = (node: Node | null, target: Node | null): Point | null => (node && target ? target.pointOf(node) : null);

/** A point of the stage as a node has it. */
export const convetOtherPointSpaceAR = (point: Point, target: Node | null): Point | null => target?.fromStage(point) ?? null;
