import {
  Label,
  label,
  Mask,
  node,
  type Picture,
  type Point,
  PolygonCollider,
  type Prefab,
  picture,
  prefab,
  use,
} from '../../engine';
import { RigidBody } from '../../engine/physics';
import { box, colours, drawn, panel, shade } from '../../look';
import { Pizza } from './pizza';

/** Marks what a swipe cuts. */
const CUTTABLE = 1;
const BADGE = { width: 116, height: 62 };

/**
 * A picture that can be cut, its middle at (x, y) of the level. The outline goes round that middle,
 * counter-clockwise, and a little outside of the picture.
 */
export function food(name: string, frame: Picture, outline: readonly Point[], { x = 0, y = 0 } = {}): Prefab {
  const number = label('percent', '20%', { size: 42, color: colours.ink, style: { plain: true } });
  const badge = picture('percentBg', panel(BADGE.width, BADGE.height, colours.white, 12), { active: false }, [
    number,
  ]);
  const points = outline.map((corner) => ({ x: corner.x + x, y: corner.y + y }));
  const parts = [
    use(Mask, { kind: 'drawn' }),
    use(RigidBody, { type: 'static' }),
    use(PolygonCollider, { points, tag: CUTTABLE }),
    use(Pizza, { textNode: badge, lblPercent: number.get(Label) }),
  ];
  return prefab(node(name, { with: parts }, [picture('food', frame, { x, y }), badge]));
}

/** The trail of a knife, from its left end. */
export const knifeTrail = prefab(
  picture(
    'line',
    drawn('trail', 40, 10, box(0, 3, 40, 7, 'rgba(90,50,30,.28)', 3), box(0, 0, 40, 7, '#fffdf5', 3)),
    {
      anchorX: 0,
    },
  ),
);

/** A pizza wheel or a knife: one for each cut that the player has. */
export const knife = (colour: string = colours.red): Picture =>
  drawn(
    'knife',
    190,
    52,
    `<path d="M70 8H160Q188 12 186 26Q176 42 150 42H70Z" fill="#dfe6ee"/>`,
    `<path d="M70 32H170Q162 42 150 42H70Z" fill="#b9c4d2"/>`,
    box(2, 8, 76, 26, colour, 12),
    box(2, 24, 76, 10, shade(colour), 5),
  );
