import { Changed, changes } from './changes';
import { Component } from './component';
import { Events, type Listener, type Owner } from './events';
import { Matrix, type Point, type Rect } from './geometry';
import { cancelTimers, setTimer } from './timers';
import { input } from './touch';

type ComponentClass<C extends Component> = abstract new (...args: never[]) => C;

/** Nodes and lines that were asked for and do not exist. The tests of the levels read them. */
export const misses: string[] = [];

/** How many nodes are paused. While there are none, `timeStands` need not look at the ancestors. */
let pauses = 0;

/** A place in the scene: y points up, angles are degrees counter-clockwise, colours 0xRRGGBB, opacity 0 to 255. */
export class Node implements Owner {
  parent: Node | null = null;
  readonly children: readonly Node[] = [];
  readonly components: readonly Component[] = [];
  readonly events = new Events();
  destroyed = false;
  /** Active itself, like all its ancestors, and part of the scene. */
  activeInTree = false;
  /** What has changed since the renderer last looked, out of `Changed`; anything but 0 while the node waits in `changes`. */
  changed = 0;
  /** What the renderer shows for this node. */
  view: object | null = null;

  private _active = true;
  private _x = 0;
  private _y = 0;
  private _scaleX = 1;
  private _scaleY = 1;
  private _angle = 0;
  private _opacity = 255;
  private _color = 0xffffff;
  private _width = 0;
  private _height = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;
  private _z = 0;
  private _squeeze = 1;
  private sized = false;
  private _paused: boolean | null = null;

  constructor(public name = '') {}

  /** `true` stops the time of all that lies in the node: updates, tweens and timers. `false` lets a part of it run on. */
  get paused(): boolean | null {
    return this._paused;
  }
  set paused(value: boolean | null) {
    pauses += Number(value === true) - Number(this._paused === true);
    this._paused = value;
  }

  /** Whether its time stands: of its own `paused` and its ancestors', the nearest that is set counts. */
  get timeStands(): boolean {
    if (pauses === 0) return false;
    for (let node: Node | null = this; node; node = node.parent) if (node._paused !== null) return node._paused;
    return false;
  }

  get x(): number {
    return this._x;
  }
  set x(value: number) {
    if (value === this._x) return;
    this._x = value;
    this.mark(Changed.place);
  }

  get y(): number {
    return this._y;
  }
  set y(value: number) {
    if (value === this._y) return;
    this._y = value;
    this.mark(Changed.place);
  }

  get position(): Point {
    return { x: this._x, y: this._y };
  }
  set position({ x, y }: Point) {
    this.x = x;
    this.y = y;
  }

  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(value: number) {
    if (value === this._scaleX) return;
    this._scaleX = value;
    this.mark(Changed.place);
  }

  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(value: number) {
    if (value === this._scaleY) return;
    this._scaleY = value;
    this.mark(Changed.place);
  }

  /** Both scales at once; reads the horizontal one. */
  get scale(): number {
    return this._scaleX;
  }
  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }

  /** The share of its size at which it shows while it is pressed. It changes only how the node is drawn: touches and layouts go by its own size. */
  get squeeze(): number {
    return this._squeeze;
  }
  set squeeze(value: number) {
    if (value === this._squeeze) return;
    this._squeeze = value;
    this.mark(Changed.place);
  }

  get angle(): number {
    return this._angle;
  }
  set angle(value: number) {
    if (value === this._angle) return;
    this._angle = value;
    this.mark(Changed.place);
  }

  get opacity(): number {
    return this._opacity;
  }
  set opacity(value: number) {
    const clamped = Math.min(255, Math.max(0, value));
    if (clamped === this._opacity) return;
    this._opacity = clamped;
    this.mark(Changed.look);
  }

  /** Tints the pictures and texts on this node, not those of its children. */
  get color(): number {
    return this._color;
  }
  set color(value: number) {
    if (value === this._color) return;
    this._color = value;
    this.mark(Changed.look);
  }

  get width(): number {
    return this._width;
  }
  set width(value: number) {
    this.setSize(value, this._height);
  }

  get height(): number {
    return this._height;
  }
  set height(value: number) {
    this.setSize(this._width, value);
  }

  /** From now on pictures on this node stretch to this size. */
  setSize(width: number, height: number): void {
    this.sized = true;
    this.resize(width, height);
  }

  /** Takes the size of a new picture or text, unless the node has one set by hand. */
  fit(width: number, height: number): void {
    if (!this.sized) this.resize(width, height);
  }

  private resize(width: number, height: number): void {
    if (width === this._width && height === this._height) return;
    this._width = width;
    this._height = height;
    this.mark(Changed.content);
  }

  get anchorX(): number {
    return this._anchorX;
  }
  set anchorX(value: number) {
    if (value === this._anchorX) return;
    this._anchorX = value;
    this.mark(Changed.content);
  }

  get anchorY(): number {
    return this._anchorY;
  }
  set anchorY(value: number) {
    if (value === this._anchorY) return;
    this._anchorY = value;
    this.mark(Changed.content);
  }

  /** Drawing order among siblings; the index stays what it is. */
  get z(): number {
    return this._z;
  }
  set z(value: number) {
    if (value === this._z) return;
    this._z = value;
    this.mark(Changed.place);
    this.parent?.mark(Changed.tree);
  }

  mark(what: number): void {
    if (!changes.watched) return;
    if (!this.changed) changes.nodes[changes.count++] = this;
    this.changed |= what;
  }

  get active(): boolean {
    return this._active;
  }
  set active(value: boolean) {
    if (value === this._active || this.destroyed) return;
    this._active = value;
    this.mark(Changed.look);
    if (!this.parent) return;
    if (value && this.parent.activeInTree) this.wake();
    else if (!value && this.activeInTree) this.sleep();
  }

  get index(): number {
    return this.parent?.children.indexOf(this) ?? 0;
  }
  set index(value: number) {
    const siblings = this.parent?.children as Node[] | undefined;
    if (!siblings) return;
    siblings.splice(siblings.indexOf(this), 1);
    siblings.splice(value, 0, this);
    this.parent?.mark(Changed.tree);
  }

  /** Children in drawing order, the hindmost first. */
  get drawn(): readonly Node[] {
    return this.children.some((c) => c._z) ? [...this.children].sort((a, b) => a._z - b._z) : this.children;
  }

  addChild(child: Node): void {
    this.adopt(child, this.children.length);
  }

  insertChild(child: Node, index: number): void {
    this.adopt(child, index);
  }

  /** Moves to another parent, with the same local values or, if asked, staying where it is on the stage. */
  moveTo(parent: Node, how: { readonly keepPlace?: boolean } = {}): void {
    const before = how.keepPlace ? this.stageMatrix() : null;
    parent.addChild(this);
    if (!before || this.parent !== parent) return;
    const outer = parent.stageMatrix();
    const place = outer.undo({ x: before.tx, y: before.ty });
    if (!place) return;
    const turn = (m: Matrix) => (Math.atan2(m.b, m.a) * 180) / Math.PI;
    const size = (m: Matrix) => ({ x: Math.hypot(m.a, m.b), y: Math.hypot(m.c, m.d) * (m.a * m.d < m.b * m.c ? -1 : 1) });
    const [own, around] = [size(before), size(outer)];
    this.position = place;
    this.scaleX = own.x / around.x;
    this.scaleY = own.y / around.y;
    this.angle = (turn(before) - turn(outer)) * Math.sign(around.y);
  }

  /** Takes the node off the tree; it can be added again. */
  remove(): void {
    const { parent } = this;
    if (!parent) return;
    if (this.activeInTree) this.sleep();
    if (this.parent === parent) this.leave();
  }

  private leave(): void {
    const siblings = this.parent?.children as Node[];
    siblings.splice(siblings.indexOf(this), 1);
    this.parent?.mark(Changed.tree);
    this.parent = null;
  }

  private adopt(child: Node, index: number): void {
    if (this.destroyed || child.destroyed) return;
    for (let up: Node | null = this; up; up = up.parent) if (up === child) throw new Error(`"${child.name}" cannot be put into itself`);
    const stays = child.activeInTree && this.activeInTree;
    if (child.activeInTree && !stays) child.sleep();
    if (child.parent) child.leave();
    (this.children as Node[]).splice(index, 0, child);
    child.parent = this;
    this.mark(Changed.tree);
    if (!stays && this.activeInTree && child._active) child.wake();
  }

  /** @internal Activates the subtree: every load comes before the first enable, ancestors first. */
  wake(): void {
    const woken: Component[] = [];
    const visit = (node: Node) => {
      node.activeInTree = true;
      woken.push(...node.components);
      for (const child of node.children) if (child._active) visit(child);
    };
    visit(this);
    for (const c of woken) c.life.preload();
    for (const c of woken) c.life.load();
    for (const c of woken) c.life.turnOn();
  }

  /** @internal */
  sleep(): void {
    const asleep: Component[] = [];
    const visit = (node: Node) => {
      if (!node.activeInTree) return;
      node.activeInTree = false;
      asleep.push(...node.components);
      for (const child of node.children) visit(child);
    };
    visit(this);
    input.forgetInactive();
    for (const c of asleep) if (!c.node.activeInTree) c.life.turnOff();
  }

  /** @internal */
  finish(): void {
    this.forAll((node) => {
      for (const c of [...node.components]) c.life.end();
    });
    this.forAll((node) => node.events.offAll());
  }

  /** The node leaves its parent at once; its components end with the step. Later calls on it do nothing. */
  destroy(): void {
    if (this.destroyed) return;
    this.remove();
    this.forAll((node) => {
      node.destroyed = true;
      node.paused = null;
      cancelTimers(node);
    });
    leaving.push(this);
  }

  destroyChildren(): void {
    for (const child of [...this.children]) child.destroy();
  }

  /** Calls back after that many seconds, also while the node is hidden, and never once it is destroyed. */
  after(seconds: number, callback: () => unknown): void {
    if (!this.destroyed) setTimer(this, callback, seconds);
  }

  getChildByName(name: string): Node | null {
    return this.children.find((c) => c.name === name) ?? null;
  }

  /** By a path of names, "top/btn_hint"; nothing where one is missing. */
  find(path: string): Node | null {
    let node: Node | null = this;
    for (const name of path.split('/')) node = node?.getChildByName(name) ?? null;
    return node;
  }

  /** As `find`, for whoever relies on the node: a missing one is logged, and an inert stand-in takes its place. */
  get(path: string): Node {
    return this.find(path) ?? missing(`"${path}" under "${this.name}"`);
  }

  /** The child at an index; a missing one is treated as by `get`. */
  child(index: number): Node {
    return this.children[index] ?? missing(`child ${index} of "${this.name}"`);
  }

  /** Calls back for the node and all below it. */
  forAll(visit: (node: Node) => void): void {
    visit(this);
    for (const child of [...this.children]) child.forAll(visit);
  }

  addComponent<C extends Component>(component: C): C {
    Object.assign(component, { node: this });
    (this.components as Component[]).push(component);
    this.mark(Changed.content);
    if (this.activeInTree) {
      component.life.load();
      component.life.turnOn();
    }
    return component;
  }

  /** By class, of which subclasses count, or by the name of one. */
  getComponent<C extends Component>(type: ComponentClass<C>): C | null;
  getComponent(name: string): Component | null;
  getComponent(type: ComponentClass<Component> | string): Component | null {
    return this.components.find((c) => isA(c, type)) ?? null;
  }

  getComponents<C extends Component>(type: ComponentClass<C>): C[] {
    return this.components.filter((c): c is C => c instanceof type);
  }

  /** Of this node and all below it, inactive ones included. */
  getComponentsInChildren<C extends Component>(type: ComponentClass<C>): C[] {
    const found: C[] = [];
    this.forAll((node) => found.push(...node.getComponents(type)));
    return found;
  }

  getComponentInChildren<C extends Component>(type: ComponentClass<C>): C | null {
    return this.getComponentsInChildren(type)[0] ?? null;
  }

  /** @internal */
  drop(component: Component): void {
    const list = this.components as Component[];
    const at = list.indexOf(component);
    // It may have taken itself off as it was disabled.
    if (at < 0) return;
    list.splice(at, 1);
    this.mark(Changed.content);
  }

  on(type: string, listener: Listener, owner?: Owner): void {
    this.events.on(type, listener, owner);
  }

  once(type: string, listener: Listener, owner?: Owner): void {
    this.events.once(type, listener, owner);
  }

  off(type: string, listener?: Listener, owner?: Owner): void {
    this.events.off(type, listener, owner);
  }

  emit(type: string, ...args: readonly unknown[]): void {
    this.events.emit(type, ...args);
  }

  /** Emits on this node and then on each of its ancestors. */
  dispatch(type: string, value?: unknown): void {
    const path: Node[] = [];
    for (let node: Node | null = this; node; node = node.parent) path.push(node);
    for (const node of path) node.emit(type, value);
  }

  /** From this node's space to that of the stage. */
  stageMatrix(): Matrix {
    const matrix = new Matrix().place(this._x, this._y, this._scaleX, this._scaleY, this._angle);
    for (let up = this.parent; up; up = up.parent) {
      matrix.within(outer.place(up._x, up._y, up._scaleX, up._scaleY, up._angle));
    }
    return matrix;
  }

  /** A point of this node's space, as the stage has it. */
  toStage(point: Point = { x: 0, y: 0 }): Point {
    return this.stageMatrix().apply(point);
  }

  /** A point of the stage, as this node has it. */
  fromStage(point: Point): Point {
    return this.stageMatrix().undo(point) ?? { x: 0, y: 0 };
  }

  /** Where a point of `other` (its anchor, if none is named) lies in this node's space. */
  pointOf(other: Node, point?: Point): Point {
    return this.fromStage(other.toStage(point));
  }

  /** How much larger than its own units the node shows on the stage. */
  stageScale(): Point {
    const m = this.stageMatrix();
    return { x: Math.hypot(m.a, m.b), y: Math.hypot(m.c, m.d) };
  }

  /** The node's own rectangle, in its own space. */
  rect(): Rect {
    return { x: -this._anchorX * this._width, y: -this._anchorY * this._height, width: this._width, height: this._height };
  }

  /** The own rectangle on the stage, straightened. */
  stageRect(): Rect {
    const { x, y, width, height } = this.rect();
    const m = this.stageMatrix();
    const corners = [m.apply({ x, y }), m.apply({ x: x + width, y }), m.apply({ x, y: y + height }), m.apply({ x: x + width, y: y + height })];
    return bounds(corners);
  }

  /** The own rectangle joined with those of all active descendants, transparent ones included. */
  stageBox(): Rect {
    const boxes = [this.stageRect()];
    for (const child of this.children) if (child._active) boxes.push(child.stageBox());
    return bounds(boxes.flatMap((b) => [b, { x: b.x + b.width, y: b.y + b.height }]));
  }

  /** Whether a point of the stage lies in the node's own rectangle. */
  holds(point: Point): boolean {
    const p = this.stageMatrix().undo(point);
    if (!p) return false;
    const { x, y, width, height } = this.rect();
    return p.x >= x && p.y >= y && p.x <= x + width && p.y <= y + height;
  }

  /** A twin with the present state and components of the whole subtree, but without listeners and running tweens. */
  clone(): Node {
    const twins = new Map<object, object>();
    const copy = this.copyTree(twins);
    for (const [from, to] of twins) if (from instanceof Component) copyState(from, to as Component, twins);
    return copy;
  }

  private copyTree(twins: Map<object, object>): Node {
    const copy = new Node(this.name);
    twins.set(this, copy);
    for (const key of ownState) Object.assign(copy, { [key]: this[key as keyof this] });
    for (const component of this.components) {
      const twin = new (component.constructor as new () => Component)();
      twin.life.enabled = component.life.enabled;
      twins.set(component, twin);
      copy.addComponent(twin);
    }
    for (const child of this.children) copy.addChild(child.copyTree(twins));
    return copy;
  }
}

const ownState = [
  '_active',
  '_x',
  '_y',
  '_scaleX',
  '_scaleY',
  '_angle',
  '_opacity',
  '_color',
  '_width',
  '_height',
  '_anchorX',
  '_anchorY',
  '_z',
  'sized',
  'paused',
];

/** Members that a copy does not take over: it begins its life anew. */
const ownLife = new Set(['node', 'destroyed', 'running', 'life']);

/** Plain data is copied, references inside the copied tree lead to the twins; functions and services stay the twin's own. */
function copyState(from: Component, to: Component, twins: Map<object, object>): void {
  for (const [key, value] of Object.entries(from)) {
    if (ownLife.has(key)) continue;
    const copied = copyValue(value, twins);
    if (copied !== undefined || value === undefined) Object.assign(to, { [key]: copied });
  }
}

function copyValue(value: unknown, twins: Map<object, object>): unknown {
  if (typeof value === 'function') return undefined;
  if (typeof value !== 'object' || value === null) return value;
  const twin = twins.get(value);
  if (twin) return twin;
  const isList = Array.isArray(value);
  if (!isList && Object.getPrototypeOf(value) !== Object.prototype)
    return value instanceof Node || value instanceof Component || Object.isFrozen(value) ? value : undefined;
  const copy = isList ? [] : {};
  // Noted before it is filled, so that what refers back to it finds the copy.
  twins.set(value, copy);
  for (const [key, inner] of Object.entries(value)) Object.assign(copy, { [key]: copyValue(inner, twins) ?? inner });
  return copy;
}

const outer = new Matrix();

/** Destroyed nodes whose components still have to end. */
export const leaving: Node[] = [];

export function bounds(points: readonly Point[]): Rect {
  const xs = points.map((p) => p.x);
  const ys = points.map((p) => p.y);
  const x = Math.min(...xs);
  const y = Math.min(...ys);
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}

/** An inert node in place of one that somebody relied on. */
export function missing(what: string): Node {
  misses.push(what);
  console.warn(`no node ${what}`);
  return new Node('missing');
}

function isA(component: Component, type: ComponentClass<Component> | string): boolean {
  if (typeof type !== 'string') return component instanceof type;
  if (component.alias === type) return true;
  for (let c = component.constructor; c !== Component && c.name; c = Object.getPrototypeOf(c)) if (c.name === type) return true;
  return false;
}
