/*
 * Builds the beach scene with a flamingo in knitted leggings and a knitted body, and connects it
 * to `Level_438`. Each garment becomes a clip with its parts through `comingOff`, and both clips
 * sit in one paused `Figure`. The level script runs the legs first, then switches to the body by
 * clip name. Balls, faces and hearts are placed in advance, those for later being inactive, and
 * the script only swaps them.
 */
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { comingOff, stitches, yarnBall } from '../../component/loose-thread';
import { Figure, node, picture, use } from '../../engine';
import { beach, shade, tint } from '../../look';
import { Level_438 } from './level';
import { cool, flamingo, hot } from './pictures';
import words from './words';

const HER = { x: 20, y: -120 };
/** From a place in her picture to one in the scene. */
const on = (x: number, y: number) => ({ x: HER.x - 210 + x, y: HER.y + 310 - y });
/**
 * Comes to x 56, y 82 in the scene, where the round head covers the upper end of the neck.
 */
const HEAD = { ...on(246, 108), width: 210 };
const END = { x: 200, y: -400 };

const [LEGS, BODY] = ['#7b6fd0', '#3fa58a'];
/**
 * The first four rows climb one leg from the foot, y -376 to -256; the next four start again at
 * the foot of the other leg.
 */
const legs = Array.from({ length: 8 }, (_, i) => ({
  frame: stitches(i % 2 ? 'leg-light' : 'leg', i % 2 ? tint(LEGS, 0.4) : LEGS, 60, 40),
  ...on(i < 4 ? 206 : 150, 566 - (i % 4) * 40),
  width: 52,
}));
/**
 * Rows go up from y -174 to -4 in steps of 34, with widths that follow the belly. A new row needs
 * its own entry among the widths.
 */
const body = Array.from({ length: 6 }, (_, i) => ({
  frame: stitches(i % 2 ? 'body-light' : 'body', i % 2 ? tint(BODY, 0.45) : BODY, 260, 36),
  ...on(168, 364 - i * 34),
  width: [200, 250, 264, 258, 240, 190][i],
}));
/**
 * `onUndone` compares against this name, and it starts the next clip by the name `xiongzao`, so
 * both strings must match the level script.
 */
const first = comingOff('siwa', legs, LEGS, END, 1.4);
const second = comingOff('xiongzao', body, BODY, END, 1.6);
/**
 * Starts paused, so nothing comes off before a pull. The leg parts come after the body parts and
 * are drawn over them.
 */
const knitted = node('knitted', { with: [use(Figure, { clips: [first.clip, second.clip], paused: true })] }, [
  ...second.parts,
  ...first.parts,
]);

const ball = { x: END.x, y: END.y - 10 };
/**
 * The small and the larger ball share one place. The script swaps them 0.3 seconds into the pull,
 * which looks like growth.
 */
const belt0 = picture('loose', yarnBall(LEGS), { ...ball, width: 76 });
const belt1 = picture('wound', yarnBall(LEGS), { ...ball, width: 120, active: false });
/**
 * A frame without a node of its own: during the second pull it replaces the picture on `wound`, to
 * match the body's wool.
 */
const nextBall = yarnBall(shade(BODY));
const face0 = picture('hot', hot, HEAD);
const face1 = picture('cool', cool, { ...HEAD, active: false });
const love = hearts('love', { width: 200 }, { x: 40, y: 70, active: false });
/**
 * An area without a picture, wide enough that a pull may start nearly anywhere on her, not just at
 * the ball.
 */
const touchNode = node('thread-end', { x: 20, y: -170, width: 700, height: 760 });

/**
 * The keys after `Level_438` are the names of its fields, so renaming one means changing both
 * places.
 */
export default level({
  words,
  scene: [
    beach({ horizon: -60, sky: '#ffe6b0' }),
    picture('flamingo', flamingo, HER),
    knitted,
    face0,
    face1,
    belt0,
    belt1,
    love,
    touchNode,
  ],
  mark: { x: -210, y: -440 },
  rules: [Level_438, { touchNode, sp: knitted.get(Figure), belt0, belt1, nextBall, face0, face1, love }],
});
