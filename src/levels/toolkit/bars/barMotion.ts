import { Label, type Node, type Point, stopTweens, tween } from '../../../engine';

/** The seconds that a video has bought rise from the time display and fade. */
export function flyAddedTime(display: Node, seconds: number): void {
  const flyer = display.get('lbl').clone();
  flyer.name = '1';
  const label = flyer.getComponent(Label);
  if (label) label.text = `+${seconds}`;
  flyer.y -= 100;
  display.addChild(flyer);
  tween(flyer)
    .by(1, { y: 100, opacity: -255 })
    .call(() => flyer.destroy())
    .start();
}

/** The idle finger shows and swings until it is put away. */
export function showFinger(guide: Node): void {
  guide.active = true;
  tween(guide.get('finger')).by(0.5, { x: -20, y: 20, scale: -0.3 }).by(0.5, { x: 20, y: -20, scale: 0.3 }).forever().start();
}

export function hideFinger(guide: Node, rest: Point): void {
  guide.active = false;
  const finger = guide.get('finger');
  stopTweens(finger);
  finger.scale = 1;
  finger.position = rest;
}
