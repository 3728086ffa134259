/*
 * Builds the stage from three dancers made by one recipe and a win clip. The outer two get their
 * lean at once, while the middle one starts at 0, and his is the only role handed to `Level_560`,
 * so a finger turns him alone. The rules add the finger's turn to his angle, and the clip then
 * finds his face by the names given here.
 */
import lost from 'noto:confused-face';
import note from 'noto:musical-note';
import notes from 'noto:musical-notes';
import cool from 'noto:smiling-face-with-sunglasses';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { clip, type NodeData, node, type Picture, picture, use } from '../../engine';
import {
  boss,
  colours,
  drawn,
  mirrored,
  redrawn,
  SHADOW,
  shade,
  shadow,
  shape,
  silhouette,
  stage,
} from '../../look';
import { Level_560 } from './level';
import words from './words';

/** How the others lean. */
const LEAN = -25;
/**
 * The body's own shoes get this colour too and blend with the trousers; the dark pair is drawn
 * apart.
 */
const SUIT = '#f6f1e4';

/** The shoes stay flat on the floor, whatever the rest does. */
const shoes = drawn(
  'shoes',
  150,
  50,
  shadow(75, 42, 72),
  mirrored(75, shape('M82 40V18Q84 6 100 8Q122 12 126 30V40Z', colours.ink)) +
    shape('M82 40V18Q84 6 100 8Q122 12 126 30V40Z', colours.ink),
);
/**
 * A shadow in the body's picture would tilt with the dancer, so it is taken out here and drawn
 * under the shoes instead. The spread makes a copy and leaves the given picture as it was.
 */
const withoutShadow = (frame: Picture): Picture => ({ ...frame, svg: frame.svg.replace(SHADOW, 'none') });

const dressed = (face: Picture, tie: string): NodeData =>
  redrawn(
    boss(
      'body',
      {
        face,
        shirt: SUIT,
        trousers: SUIT,
        detailColour: tie,
        shoes: SUIT,
        hat: 'top',
        hatColour: colours.steel,
        arms: ['hips', 'out'],
      },
      { y: 171 },
    ),
    withoutShadow,
  );

/** Stands on its place and turns about the ankles. */
const dancer = (name: string, who: NodeData, x: number, y: number, scale: number, angle: number) => {
  // The role carries nothing but the angle; position and scale belong to the place, where the
  // shoes are its siblings and so don't turn. The rules measure the finger in the place's space,
  // which keeps still while he leans.
  const role = node(name, { angle }, [who]);
  return { role, place: node(`${name}-place`, { x, y, scale }, [role, picture('shoes', shoes, { y: -2 })]) };
};

const tie = colours.red;
const left = dancer('left', dressed(cool, shade(tie)), -290, -200, 0.92, LEAN);
const right = dancer('right', dressed(cool, shade(tie)), 110, -200, 0.92, LEAN);
/**
 * Seen from his place, a finger going from (-70, 20) to (130, 0) moves from 90 to about 65.6
 * degrees. That turns him by -24.4, past the -20 that wins.
 */
const middle = dancer('dancer', dressed(lost, tie), -70, -440, 1.4, 0);

const floor = stage({ horizon: -170, curtain: '#3f6fb5', wall: '#2c3566' });
/**
 * It takes the finger in his stead, so a drag may also begin beside him.
 */
const touch = node('touch', { x: 0, y: -150, width: 750, height: 760 });

/**
 * The path is made of node names, so renaming a dancer, his place or his body has to be followed
 * here.
 */
const wins = clip('wins', 0.6, {
  'dancer-place/dancer/body/face': { frame: { 0: cool } },
  music: { active: { 0: true }, scale: { 0: 0, 0.5: [1, 'backOut'] } },
});

export default level({
  words,
  scene: [
    floor,
    picture('note', silhouette(note, colours.yellow), {
      x: -80,
      y: 250,
      width: 76,
      with: [use(FloatEffect)],
    }),
    left.place,
    right.place,
    middle.place,
    picture('music', silhouette(notes, colours.yellow), { x: 255, y: -330, width: 130, active: false }),
    touch,
  ],
  mark: { x: -220, y: -470 },
  rules: [Level_560, { role: middle.role, touch }],
  atTheWin: wins,
});
