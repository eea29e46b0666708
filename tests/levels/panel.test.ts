/*
 * Checks how a panel opens, closes and takes touches, with five animations and with none. `put`
 * builds a small panel from a template, sets it on the stage root and hooks up one button; the
 * tests then call onShow and onHide and send touches straight to the nodes. Panel counts in `taps`
 * what reaches it. Stage and clock are shared, so both are reset before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock, component, instantiate, makeTemplate, node, runSteps, stage, TOUCH_END, type Touch } from '../../src/engine';
import { lv502_BaseUI } from '../../src/levels/502_1_1/lv502_BaseUI';

class Panel extends lv502_BaseUI {
  taps = 0;
  protected override onOnClickBtn(): void {
    this.taps++;
  }
}

beforeEach(() => {
  stage.reset();
  clock.reset();
});

async function put(showAni: lv502_BaseUI['showAni']) {
  const [part, button, closebtn] = [node('actNode', {}), node('button', {}), node('closebtn', {})];
  const panel = instantiate(makeTemplate('panel', node('panel', {}, component(Panel, { showAni, closebtn }), part, button, closebtn)));
  stage.root.addChild(panel);
  await runSteps(1);
  const ui = panel.getComponent(Panel) as Panel;
  // Only `button` is registered here; `closebtn` is handed over as a field of the component.
  ui.addBtnEvent(panel.get('button'));
  return { panel, ui, part: panel.get('actNode'), tap: (name: string) => panel.get(name).emit(TOUCH_END, {} as Touch) };
}

test.each([
  ['Scale', 0.4, { scaleX: 0, scaleY: 0 }],
  ['ScaleX', 0.2, { scaleX: 0, scaleY: 1 }],
  ['ScaleY', 0.2, { scaleX: 1, scaleY: 0 }],
  ['Opacity', 0.4, { opacity: 0 }],
  ['UpToMid', 0.4, { y: 1000 }],
] as const)('a panel comes and goes by %s, and hears its buttons only while it stands', async (showAni, seconds, away) => {
  const { panel, ui, part, tap } = await put(showAni);
  const events: string[] = [];
  ui.onShow(true, () => events.push('shown'));
  expect(part).toMatchObject(away);
  tap('button');
  // One step more than the animation takes: 0.4 s is 24 steps, so 25 run.
  await runSteps(seconds * 60 + 1);
  tap('button');
  expect(part).toMatchObject({ scaleX: 1, scaleY: 1, opacity: 255, y: 0 });
  ui.onHide(true, () => events.push('hidden'));
  tap('button');
  // Still active, since the panel may go only when its animation has ended.
  expect(panel.active).toBe(true);
  await runSteps(seconds * 60 + 1);
  // Three taps were sent, during the opening, while it stood and during the closing; only the
  // middle one counts.
  expect([ui.taps, panel.active, ...events]).toEqual([1, false, 'shown', 'hidden']);
});

test('a panel without an animation is there at once, and its close button shuts it at any time', async () => {
  const { panel, ui, tap } = await put('None');
  ui.onHide(true);
  expect(panel.active).toBe(false);
  ui.onShow(true);
  expect([panel.active, ui.isCanClick]).toEqual([true, true]);
  tap('closebtn');
  expect(panel.active).toBe(false);
});

test('a button that is taken off a panel is heard no more', async () => {
  const { panel, ui, tap } = await put('None');
  ui.onShow(false);
  tap('button');
  ui.remvoeBtnEvent(panel.get('button'));
  tap('button');
  expect(ui.taps).toBe(1);
});
