import {
  BoxCollider,
  CircleCollider,
  type Component,
  type ComponentClass,
  type ComponentData,
  type NodeData,
  type NodeValues,
  node,
  type Point,
  PolygonCollider,
  type Properties,
  use,
} from '../../engine';
import { RigidBody } from '../../engine/physics';
import { PhysicsContact } from '../physics-contact';

interface Solid extends Properties<RigidBody> {
  tag?: number;
  friction?: number;
  density?: number;
  restitution?: number;
  sensor?: boolean;
}

const parts = ({ tag = 0, friction, density, restitution, sensor, ...body }: Solid) => ({
  body: use(RigidBody, { type: 'static', ...body }),
  matter: Object.fromEntries(
    Object.entries({ tag, friction, density, restitution, sensor }).filter(
      ([, value]) => value !== undefined,
    ),
  ),
});

/**
 * A block as large as its node; it stands unless it is called dynamic. Its contacts can be heard: by hooks,
 * or by a script of its own.
 */
export function solid<S extends Component = PhysicsContact>(
  name: string,
  place: NodeValues,
  matter: Solid = {},
  children: readonly NodeData[] = [],
  script: ComponentClass<S> = PhysicsContact as unknown as ComponentClass<S>,
) {
  const { body, matter: own } = parts(matter);
  return node(
    name,
    { ...place, with: [{ type: script, values: {} } as ComponentData<S>, body, use(BoxCollider, own)] },
    children,
  );
}

/** A ball as wide as its node, with further components if it needs them. */
export function ball(
  name: string,
  place: NodeValues,
  matter: Solid = {},
  children: readonly NodeData[] = [],
  also: readonly ComponentData[] = [],
) {
  const { body, matter: own } = parts(matter);
  const components = [use(PhysicsContact), body, use(CircleCollider, own), ...also] as const;
  return node(name, { ...place, height: place.height ?? place.width, with: components }, children);
}

/** Any outline, given by its corners round the node's place. */
export function solidShape(
  name: string,
  place: NodeValues,
  points: readonly Point[],
  matter: Solid = {},
  children: readonly NodeData[] = [],
) {
  const { body, matter: own } = parts(matter);
  return node(
    name,
    { ...place, with: [use(PhysicsContact), body, use(PolygonCollider, { ...own, points })] },
    children,
  );
}
