/*
 * Builds a boxing match from a painted hall, two fighters, arrow buttons and a punch button, and
 * hands the parts to Level574. Each fighter node holds its body picture, a narrow collider and a
 * larger zone without a picture, so they move together. The gamepad starts as a child of the woman
 * and reaches the rules in one array with both zones. Only the punch button is wired through
 * clicks; the arrows are passed on as plain nodes.
 */
import gamepad from 'noto:video-game';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { BoxCollider, button, node, picture, use } from '../../engine';
import {
  arrowIcon,
  box,
  buttonOf,
  circle,
  colours,
  darkBackdrop,
  drawn,
  line,
  pill,
  placed,
  row,
  scattered,
  shade,
  shape,
  tile,
  tint,
} from '../../look';
import { cheer, hit, slideUp } from '../../sound';
import { champion, lionFrames, mouseFrames } from './fighters';
import { Level574 } from './level';
import words from './words';

// ---- The ring ------------------------------------------------------------------------------------------

/** From a height in the scene to one in the backdrop's picture. */
const down = (y: number): number => 1000 - y;
const [HALL, MAT, APRON] = ['#3d2f63', '#bfe3f2', '#4f7fc4'];

const crowd = row(4, (line) =>
  row(10, (i) => {
    // Odd lines shift by 41, half of the 82 between heads, so that their heads fall between those
    // of the line before. The scatter then breaks up the even grid.
    const x = i * 82 + (line % 2) * 41 - 10 + scattered(i, line) * 16;
    const y = down(250 - line * 62) + scattered(i, line + 7) * 14;
    const colour = ['#54437f', '#5f4d8c', '#4b3b74'][(i + line) % 3];
    return circle(x, y, 27, colour) + box(x - 36, y + 22, 72, 70, colour, 26);
  }),
);
/**
 * The darker stroke lies 4 lower and is 2 wider, so it shows as an edge beneath the rope.
 */
const rope = (y: number, colour: string): string =>
  line(`M40 ${down(y) + 4}H710`, shade(colour), 13) + line(`M40 ${down(y)}H710`, colour, 11);
const post = (x: number, colour: string): string =>
  box(x - 17, down(66), 34, 250, shade(colour), 10) + box(x - 17, down(66), 24, 250, colour, 10);

/**
 * Later shapes cover earlier ones, so the posts must follow the ropes to hide their ends at 40 and
 * 710. The apron starts at down(-350), which is 1350 in the picture, and the buttons at -480 lie
 * on it.
 */
const ring = darkBackdrop(
  'ring',
  box(0, 0, 750, 2000, HALL),
  row(3, (i) =>
    shape(
      `M${165 + i * 210} 0H${195 + i * 210}L${330 + i * 210} 1150H${30 + i * 210}Z`,
      'rgba(255,244,200,.07)',
    ),
  ),
  crowd,
  box(0, down(-40), 750, 130, '#35295a'),
  shape(`M40 ${down(-165)}H710L760 ${down(-350)}H-10Z`, MAT),
  shape(`M200 ${down(-210)}H550L585 ${down(-310)}H165Z`, tint(MAT, 0.4)),
  rope(40, colours.red),
  rope(-30, colours.white),
  rope(-100, colours.cool),
  post(34, colours.red),
  post(716, colours.cool),
  box(0, down(-350), 750, 700, APRON),
  box(0, down(-350), 750, 18, tint(APRON, 0.35)),
  row(9, (i) => box(i * 94 - 12, down(-368), 12, 640, shade(APRON))),
);

// ---- The fighters --------------------------------------------------------------------------------------

/** Narrow enough that the two don't touch however near they stand, but a punch reaches. */
const reach = () => use(BoxCollider, { size: { width: 60, height: 200 } });
const zone = (name: string) => node(name, { width: 180, height: 300 });

/** Whoever has the gamepad is the player. */
const token = node('token', { x: -15, y: 222, width: 104, height: 100 }, [
  picture(
    'gamepad',
    drawn(
      'gamepad',
      120,
      124,
      shape('M42 92H78L60 120Z', colours.yellow),
      box(2, 4, 116, 92, shade(colours.yellow), 30),
      box(2, 0, 116, 90, colours.yellow, 30),
      placed(gamepad, 60, 45, 92),
    ),
    { width: 108, with: [use(FloatEffect)] },
  ),
]);
/**
 * Made ahead of the fighters because each zone is used twice, as a fighter's child and as an entry
 * in bagArray.
 */
const [herZone, hisZone] = [zone('herZone'), zone('hisZone')];
/**
 * The body is set 103 to the left of the node, so it starts around -308 while the zone stays
 * around -205, nearer to the opponent.
 */
const woman = node('woman', { x: -205, y: -140, width: 150, height: 280, with: [reach()] }, [
  picture('body', mouseFrames[0], { x: -103 }),
  herZone,
  token,
]);
const trabecula = node('trabecula', { x: 200, y: -112, width: 300, height: 320, with: [reach()] }, [
  picture('body', lionFrames[0]),
  hisZone,
]);

// ---- The controls --------------------------------------------------------------------------------------

const moves = [
  buttonOf('left', tile(124, colours.warm), { icon: arrowIcon() }, { x: -285, y: -480 }),
  buttonOf('right', tile(124, colours.warm), { icon: arrowIcon(180) }, { x: -140, y: -480 }),
];
const punch = buttonOf(
  'punch',
  pill(290, 124, colours.red),
  { text: words.punch.zh, size: 54 },
  { x: 195, y: -480, with: [button()] },
);

export default level({
  words,
  scene: [ring, trabecula, woman, ...moves, punch],
  severalFingers: true,
  rules: [
    Level574,
    {
      bagArray: [hisZone, herZone, token],
      woman,
      womanSpriteFrame: mouseFrames,
      trabecula,
      trabeculaSpriteFrame: lionFrames,
      moveArry: moves,
      fallAudio: slideUp,
      thump: hit,
      champion,
      applause: cheer,
    },
  ],
  clicks: { jumpBtn: punch },
});
