/*
 * Builds the node data of a portal: a drawn gate with a turning spiral, sparks, and the sensors
 * whose contacts `Portal` turns into a passage. To make a pair, build one gate first and hand it
 * to the second as `connect`.
 */
import {
  BoxCollider,
  CircleCollider,
  clip,
  type NodeData,
  node,
  Particles,
  type Properties,
  picture,
  playing,
  use,
} from '../../engine';
import { RigidBody } from '../../engine/physics';
import { colours, drawn, line, oval, tint } from '../../look';
import { Portal } from './portal';

/**
 * The key is the name of the spiral's node below, so the two must stay the same. A full turn ends
 * at the angle where it began.
 */
const whirl = clip('whirl', 3, { whirl: { angle: { 0: 0, 3: 360 } } }, 0);

/** A round gate that bodies go through, with sparks where they do. With a reach it also takes what flies past so high. */
export function portal(
  name: string,
  place: { x: number; y: number; size?: number; reach?: number },
  colour: string = colours.purple,
  connect?: NodeData<any>,
) {
  const { size = 120, reach = 0, ...at } = place;
  const gate = drawn(
    `gate${colour}`,
    160,
    160,
    oval(80, 80, 78, 78, tint(colour, 0.5)),
    oval(80, 80, 66, 66, colour),
    oval(80, 80, 50, 50, '#3b2a5e'),
  );
  const spiral = drawn(
    `whirl${colour}`,
    120,
    120,
    line('M60 60Q76 44 84 62Q86 92 54 92Q18 86 26 46Q42 12 84 22', tint(colour, 0.55), 9),
    line('M60 60Q44 76 36 58Q34 28 66 28Q102 34 94 74Q78 108 36 98', tint(colour, 0.2), 7),
  );
  // Hidden until `Portal` switches it on at the first passage. The same node is both the portal's
  // `effNode` and a child of the gate.
  const sparks = node('effNode', {
    active: false,
    with: [
      use(Particles, {
        count: 26,
        life: [0.4, 0.9],
        speed: [120, 260],
        spread: 180,
        startColor: tint(colour, 0.6),
      }),
    ],
  });
  // One direction is enough: on load, `Portal` fills in the way back if the other gate has none
  // yet.
  const link: Properties<Portal> = connect ? { connect: connect.get(Portal) } : {};
  // The round sensor is smaller than the picture: size 120 gives a radius of 36. A reach of 200
  // adds a box 72 wide and 400 high, centred on the gate.
  return node(
    name,
    {
      ...at,
      width: size,
      height: size,
      with: [
        use(Portal, { ...link, effNode: sparks }),
        use(RigidBody, { type: 'static' }),
        use(CircleCollider, { radius: size * 0.3, sensor: true, tag: 9 }),
        ...(reach
          ? [use(BoxCollider, { size: { width: size * 0.6, height: 2 * reach }, sensor: true, tag: 9 })]
          : []),
        playing(whirl),
      ],
    },
    [picture('gate', gate, { width: size }), picture('whirl', spiral, { width: size * 0.68 }), sparks],
  );
}
