import type { Sound } from './audio';
import { Component, type ComponentClass } from './component';
import { addToNode } from './life';
import { Node } from './node';
import type { Picture } from './picture';

/** What a node is, besides its children and components: a description may set it, and a copy takes it over. */
const VALUES = [
  'x',
  'y',
  'width',
  'height',
  'anchorX',
  'anchorY',
  'scaleX',
  'scaleY',
  'angle',
  'color',
  'opacity',
  'active',
  'zIndex',
  'group',
  'passThrough',
] as const;

export type NodeValues = Partial<Pick<Node, (typeof VALUES)[number] | 'position' | 'scale'>>;

/** What a description holds in the place of a live value: descriptions stand for nodes, references for components. */
type Described<V> = V extends Node
  ? NodeData<any>
  : V extends Component
    ? Reference<V>
    : V extends readonly (infer Item)[]
      ? readonly Described<Item>[]
      : V;

/** The properties of a component class, as a scene may set them. */
export type Properties<C extends Component> = {
  [K in keyof C as K extends Exclude<keyof Component, 'enabled'>
    ? never
    : C[K] extends (...args: any[]) => any
      ? never
      : K]?: Described<C[K]>;
};

type IsReadonly<T> =
  (<X>() => X extends T ? 1 : 2) extends <X>() => X extends Readonly<T> ? 1 : 2 ? true : false;

/** The fields that a component can't do without: those that hold a part of the scene and may not be empty. */
type Needed<C extends Component> = {
  [K in keyof C]-?: K extends keyof Component
    ? never
    : C[K] extends Node | Component | Picture | Sound | Prefab
      ? IsReadonly<Pick<C, K>> extends true
        ? never
        : K
      : never;
}[keyof C];

/** Properties with nothing missing; what is `Ready` somebody else brings. */
type Given<C extends Component, Ready = never> = Properties<C> &
  Required<Pick<Properties<C>, Exclude<Needed<C>, Ready> & keyof Properties<C>>>;

/** A component class and what a scene gives to it: nothing has to be given to one that needs nothing. */
export type Filled<C extends Component, Ready = never> = [Exclude<Needed<C>, Ready>] extends [never]
  ? readonly [type: ComponentClass<C>, values?: Properties<C>]
  : readonly [type: ComponentClass<C>, values: Given<C, Ready>];

/** A component in a description. */
export interface ComponentData<out C extends Component = Component> {
  type: ComponentClass<any>;
  values: Record<string, unknown>;
  readonly '~is'?: C;
}

/** A component of a described node: `mole.get(Sprite)`. */
export class Reference<C extends Component> {
  declare readonly '~is'?: C;
  constructor(
    readonly node: NodeData<any>,
    readonly type: ComponentClass<any>,
  ) {}
}

/** The description of a node, its components and its children. `C` tells which components it has. */
export class NodeData<C = any> {
  declare readonly '~has'?: C;
  constructor(
    readonly name: string,
    readonly values: NodeValues,
    readonly components: readonly ComponentData[],
    readonly children: readonly NodeData<any>[],
  ) {}

  /** Stands for the live node's component in the properties of another one. */
  get<T extends C & Component>(type: ComponentClass<T>): Reference<T> {
    return new Reference(this, type);
  }
}

/** A description that rules make copies of while they run. */
export class Prefab {
  constructor(readonly root: NodeData<any>) {}
}

/** Describes a component and its properties. */
export const use = <C extends Component>(...[type, values = {}]: Filled<C>): ComponentData<C> => ({
  type,
  values,
});

/** The components that a description carries. */
export type Parts = readonly ComponentData<any>[];
/** The classes of those components. */
export type Has<P extends Parts> = P[number] extends infer D
  ? D extends ComponentData<infer C>
    ? C
    : never
  : never;

export type NodeOptions<P extends Parts = Parts> = NodeValues & { with?: P };

/** Describes a node. */
export function node<const P extends Parts = []>(
  name: string,
  options: NodeOptions<P> = {},
  children: readonly NodeData<any>[] = [],
): NodeData<Has<P>> {
  const { with: components = [], ...values } = options;
  return new NodeData(name, values, components, children);
}

export const prefab = (root: NodeData<any>): Prefab => new Prefab(root);

/** Makes live nodes of a description, or a copy of a live node with all below it. It is not in the scene yet. */
export function instantiate(source: Prefab | NodeData<any> | Node): Node {
  if (source instanceof Node) return copied(source);
  return new Builder(source instanceof Prefab ? source.root : source).root;
}

/** Turns one description into nodes: first all nodes and components, then all properties. */
class Builder {
  readonly root: Node;
  private readonly nodes = new Map<NodeData<any>, Node>();
  private readonly twice = new Set<NodeData<any>>();
  private readonly unset: { component: Component; data: ComponentData }[] = [];

  constructor(private readonly data: NodeData<any>) {
    this.root = this.build(data);
    for (const { component, data } of this.unset) this.setProperties(component, data);
  }

  private build(data: NodeData<any>): Node {
    const made = new Node(data.name);
    if (this.nodes.has(data)) this.twice.add(data);
    this.nodes.set(data, made);
    Object.assign(made, data.values);
    for (const each of data.components) {
      const component = new each.type();
      addToNode(made, component, {});
      this.unset.push({ component, data: each });
    }
    for (const child of data.children) made.add(this.build(child));
    return made;
  }

  private setProperties(component: Component, { values }: ComponentData): void {
    component.given = Object.keys(values);
    for (const key of component.given) {
      (component as unknown as Record<string, unknown>)[key] = this.live(
        values[key],
        `${component.name}.${key}`,
      );
    }
  }

  /** The live value for a described one. */
  private live(value: unknown, place: string): unknown {
    if (Array.isArray(value)) return value.map((item) => this.live(item, place));
    if (value instanceof NodeData) return this.find(value, place);
    if (value instanceof Reference) return this.find(value.node, place).getComponent(value.type);
    return value;
  }

  private find(data: NodeData<any>, place: string): Node {
    const found = this.nodes.get(data);
    const told = `"${this.data.name}": ${place} refers to "${data.name}"`;
    if (!found) throw new Error(`${told}, which is not in the scene.`);
    if (this.twice.has(data)) throw new Error(`${told}, which stands in the scene twice.`);
    return found;
  }
}

/** A copy of a live node and all below it, with its properties but none of its listeners, tweens or timers. */
function copied(source: Node): Node {
  const copies = new Map<unknown, unknown>();
  const root = copyNodes(source, copies);
  for (const [from, into] of copies)
    if (from instanceof Component) copyProperties(from, into as Component, copies);
  return root;
}

function copyNodes(source: Node, copies: Map<unknown, unknown>): Node {
  const copy = new Node(source.name);
  copies.set(source, copy);
  for (const key of VALUES) if (copy[key] !== source[key]) Object.assign(copy, { [key]: source[key] });
  for (const component of source.components) {
    const twin = new (component.constructor as ComponentClass)();
    addToNode(copy, twin, {});
    copies.set(component, twin);
  }
  for (const child of source.children) copy.add(copyNodes(child, copies));
  return copy;
}

function copyProperties(from: Component, into: Component, copies: Map<unknown, unknown>): void {
  const copy = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(copy);
    return copies.get(value) ?? value;
  };
  const keys = new Set([...(from.constructor as ComponentClass).properties!, ...from.given]);
  for (const key of keys) {
    Object.assign(into, { [key]: copy((from as unknown as Record<string, unknown>)[key]) });
  }
  into.given = from.given;
  into.enabled = from.enabled;
}
