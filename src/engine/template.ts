import { Component } from './component';
import type { Point } from './geometry';
import { Node } from './node';
import type { Picture } from './picture';

type ComponentClass<C> = new () => C;

/** Where a node stands and how it looks at first; whatever is left out keeps the engine's default. */
export interface Place {
  readonly x?: number;
  readonly y?: number;
  readonly scale?: number;
  readonly scaleX?: number;
  readonly scaleY?: number;
  readonly angle?: number;
  readonly opacity?: number;
  readonly color?: number;
  readonly width?: number;
  readonly height?: number;
  readonly anchorX?: number;
  readonly anchorY?: number;
  readonly z?: number;
  readonly active?: boolean;
  readonly paused?: boolean;
}

/** A node as a template describes it. Other parts of the template refer to it by this very value. */
export interface NodeDef {
  readonly name: string;
  readonly place: Place;
  readonly children: readonly NodeDef[];
  readonly components: readonly ComponentDef<Component>[];
}

export interface ComponentDef<out C> {
  readonly type: ComponentClass<C>;
  readonly props: object;
  readonly alias?: string;
}

/** A tree that can be built any number of times. */
export interface Template {
  readonly name: string;
  readonly root: NodeDef;
  /** How much larger than its own units it will stand on the stage, where the width of its root does not tell. */
  readonly scale?: number;
  /** What shows only after a while: the rest is handed over without waiting for it. */
  readonly later?: readonly NodeDef[];
}

type Plain = string | number | boolean | bigint | symbol | null | undefined;
type InScene = Node | Component | Picture | readonly Node[] | readonly Component[] | readonly Picture[];

/** What stands in a template for a value that a component holds at run time. */
export type DefOf<T> = T extends Plain | Picture | ((...args: never[]) => unknown)
  ? T
  : T extends Node
    ? NodeDef
    : T extends Component
      ? ComponentDef<T>
      : T extends Template
        ? T
        : { readonly [K in keyof T]: DefOf<T[K]> };

/** A component's members without those of its base class. */
type Members<C, Frame> = Exclude<keyof C, keyof Frame>;

/**
 * What a template gives to a component: it has to set each public member that holds something of the scene, and may set
 * other public ones.
 */
export type Props<C, Frame = Component> = {
  readonly [K in Members<C, Frame> as C[K] extends InScene ? K : never]: DefOf<C[K]>;
} & {
  readonly [K in Members<C, Frame> as C[K] extends InScene | ((...args: never[]) => unknown) ? never : K]?: DefOf<C[K]>;
} & { readonly enabled?: boolean };

type NoDuties<C> = Record<never, never> extends Props<C> ? [props?: Props<C>] : [props: Props<C>];

/** A component with its editor values. */
export const component = <C extends Component>(type: ComponentClass<C>, ...[props]: NoDuties<C>): ComponentDef<C> => ({ type, props: props ?? {} });

/** The same under a further name, by which `getComponent` finds it. */
export const named = <C extends Component>(alias: string, def: ComponentDef<C>): ComponentDef<C> => ({ ...def, alias });

export const at = (x: number, y: number, more: Place = {}): Place => ({ x, y, ...more });

type Content = NodeDef | ComponentDef<Component> | false | null | undefined;
const isNode = (content: NodeDef | ComponentDef<Component>): content is NodeDef => 'children' in content;

/** A node with its components and children, in drawing order. */
export function node(name: string, place: Place, ...contents: readonly (Content | readonly Content[])[]): NodeDef {
  const all = (contents.flat() as Content[]).filter((c) => !!c);
  return { name, place, children: all.filter(isNode), components: all.filter((c): c is ComponentDef<Component> => !isNode(c)) };
}

export const makeTemplate = (name: string, root: NodeDef): Template => ({ name, root });

/** What was built from each definition of a template, so that references to it can be replaced. */
type Built = Map<unknown, Node | Component>;

/** Builds a template. The instance runs none of its hooks before it is added to the scene. */
export function instantiate(from: Template | NodeDef): Node {
  const built: Built = new Map();
  const root = build('root' in from ? from.root : from, built);
  for (const [def, made] of built) {
    if (!(made instanceof Component)) continue;
    const props = (def as ComponentDef<Component>).props;
    for (const [key, value] of Object.entries(props)) Object.assign(made, { [key]: resolve(value, built, `${made.constructor.name}.${key}`) });
  }
  return root;
}

function build(def: NodeDef, built: Built): Node {
  if (built.has(def)) throw new Error(`"${def.name}" stands twice in one template`);
  const made = new Node(def.name);
  built.set(def, made);
  Object.assign(made, def.place);
  for (const c of def.components) {
    const { type: Type, alias } = c;
    const instance = new Type();
    if (alias) instance.alias = alias;
    if (built.has(c)) throw new Error(`a ${Type.name} stands twice in one template`);
    built.set(c, made.addComponent(instance));
  }
  for (const child of def.children) made.addChild(build(child, built));
  return made;
}

function resolve(value: unknown, built: Built, where: string): unknown {
  if (typeof value !== 'object' || value === null) return value;
  const made = built.get(value);
  if (made) return made;
  if (Array.isArray(value)) return value.map((v) => resolve(v, built, where));
  if (Object.getPrototypeOf(value) !== Object.prototype || 'root' in value) return value;
  if ('place' in value && 'children' in value) throw new Error(`${where} refers to "${(value as NodeDef).name}", which is not part of the template`);
  if ('type' in value && 'props' in value) throw new Error(`${where} refers to a component that is not part of the template`);
  return Object.fromEntries(Object.entries(value).map(([key, v]) => [key, resolve(v, built, where)]));
}

/** The anchor of a node's definition, for whoever places one thing by another. */
export const placeOf = (def: NodeDef): Point => ({ x: def.place.x ?? 0, y: def.place.y ?? 0 });
