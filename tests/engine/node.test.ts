/*
 * Covers how nodes convert points, measure their boxes, are built from templates and are copied.
 * The first tests work with plain nodes and check the geometry in numbers. Those after them use
 * Holder and Shelf, components whose members point at nodes, objects or a template, to show that
 * an instance or a clone points at its own parts and not at those of its source.
 */
import { beforeEach, expect, test } from 'vitest';
import { at, Component, component, instantiate, makeTemplate, misses, Node, node, overlaps, type Template } from '../../src/engine';
import { emptyScene } from './scene';

let canvas: Node;
beforeEach(() => {
  canvas = emptyScene();
});

test('points convert between nodes through scale, mirror and turn; a node can move and keep its place on the stage', () => {
  const parent = new Node('parent');
  Object.assign(parent, { x: 100, y: 50, scaleX: -2, scaleY: 2, angle: 90 });
  const child = new Node('child');
  Object.assign(child, { x: 10, y: 0 });
  canvas.addChild(parent);
  parent.addChild(child);
  // The child's (10, 0) is scaled to (-20, 0), turned by 90 degrees to (0, -20) and moved by (100,
  // 50), which gives (100, 30).
  const place = child.toStage();
  expect(place.x).toBeCloseTo(100);
  expect(place.y).toBeCloseTo(30);
  expect(parent.fromStage(place).x).toBeCloseTo(10);
  // A point off the child's origin shows whether turn and scale are kept as well, not just the
  // position.
  const corner = child.toStage({ x: 3, y: 4 });
  child.moveTo(canvas, { keepPlace: true });
  const after = child.toStage({ x: 3, y: 4 });
  expect([after.x, after.y]).toEqual([expect.closeTo(corner.x), expect.closeTo(corner.y)]);
  // With a scale of 0 there is nothing to divide by or to read a turn from. The scale must stay 0
  // and not become NaN.
  child.scale = 0;
  child.moveTo(parent, { keepPlace: true });
  expect(child.scaleY).toBeCloseTo(0);
});

test('the box on the stage covers active descendants, transparent ones included, also of a hidden node', () => {
  const item = new Node('item');
  item.setSize(10, 10);
  const arm = new Node('arm');
  arm.setSize(10, 10);
  Object.assign(arm, { x: 50, opacity: 0 });
  item.addChild(arm);
  canvas.addChild(item);
  item.active = false;
  // The item reaches from -5 to 5 and the arm, centred on 50, from 45 to 55. Together they span -5
  // to 55, so 60 wide.
  expect(item.stageBox()).toEqual({ x: -5, y: -5, width: 60, height: 10 });
  arm.active = false;
  expect(item.stageBox().width).toBe(10);
  // The two boxes only touch, at the corner (5, 5), and that counts as an overlap.
  expect(overlaps(item.stageBox(), { x: 5, y: 5, width: 1, height: 1 })).toBe(true);
});

class Holder extends Component {
  left!: Node;
  items!: Node[];
  speed = 1;
  private readonly log: string[] = ['own'];
  /**
   * There is no setter, and assigning to such a property throws in a module, so filling or copying
   * a component has to pass it by.
   */
  get length(): number {
    return this.log.length;
  }
}

function sample(): Template {
  const left = node('left', at(-5, 0));
  // The third item is inactive, which shows that look-ups by path find such nodes too and that
  // copies keep the state.
  const items = [1, 2, 3].map((n) => node(`item${n}`, at(n, 0, { active: n < 3 })));
  return makeTemplate('sample', node('root', {}, component(Holder, { left, items, speed: 3 }), left, node('shelf', {}, items)));
}

test('a template refers to nodes by value; every instance gets its own, and so does a copy', () => {
  const root = instantiate(sample());
  const holder = root.getComponent(Holder) as Holder;
  expect([holder.left, holder.items[2], holder.speed]).toEqual([root.find('left'), root.find('shelf/item3'), 3]);
  // Changes the instance after it was made. The clone must show 77 and 9, not the -5 and 3 of the
  // template.
  Object.assign(holder.left, { x: 77, paused: false });
  holder.speed = 9;
  const copy = root.clone();
  const twin = copy.getComponent(Holder) as Holder;
  expect(twin.left).toBe(copy.find('left'));
  expect(twin.left).not.toBe(holder.left);
  expect([twin.left.x, twin.left.paused, twin.speed, twin.items[1]?.name, twin.items[2]?.active]).toEqual([77, false, 9, 'item2', false]);
});

class Shelf extends Component {
  things = [{ name: 'cup' }, { name: 'pot' }];
  chosen = this.things[0];
  spare: Template | null = null;
}

test('what two members share is one thing in a copy, too', () => {
  const shelf = canvas.addComponent(new Shelf());
  // Away from the first thing, which a new Shelf would choose by itself; otherwise a copy that
  // lost the choice could go unnoticed.
  shelf.chosen = shelf.things[1];
  shelf.spare = sample();
  const copy = canvas.clone().getComponent(Shelf) as Shelf;
  expect(copy.chosen).toBe(copy.things[1]);
  expect(copy.chosen).not.toBe(shelf.chosen);
  expect(instantiate(copy.spare as Template).find('shelf/item1')).not.toBeNull();
});

test('a reference to something outside the template is an error, a missing look-up a stand-in that is reported', () => {
  const stranger = node('stranger', {});
  // The stranger is not below the root, so there is no counterpart in the instance to point at.
  // The error names the node.
  expect(() => instantiate(node('root', {}, component(Holder, { left: stranger, items: [] })))).toThrow('stranger');
  // The list is shared with the engine, so it is emptied in place.
  misses.length = 0;
  expect(canvas.find('nobody')).toBeNull();
  // get hands out a node that can be written to even when nothing is found, and reports the miss.
  // find returns null and reports nothing, hence one entry for two look-ups.
  canvas.get('nobody').active = false;
  expect(misses).toEqual(['"nobody" under "Canvas"']);
});
