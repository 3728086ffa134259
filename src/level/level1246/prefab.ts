/*
 * Builds a tug of war on a meadow and hands its parts to Level1246. Both sides, the rope and the
 * ribbon are children of one node, so a single drag moves them together. The banners, banana,
 * megaphone and chalk line are there to tempt, and the cup stays hidden until the win.
 */
import bananaPicture from 'noto:banana';
import effort from 'noto:confounded-face';
import steam from 'noto:face-with-steam-from-nose';
import triumphant from 'noto:grinning-face-with-smiling-eyes';
import megaphonePicture from 'noto:megaphone';
import trophy from 'noto:trophy';
import { level } from '../../component/level';
import { TouchDragger } from '../../component/touch-dragger';
import { label, node, type Picture, picture, use } from '../../engine';
import { box, boy, colours, drawn, girl, line, meadow, panel, partOf, rays, row, shade } from '../../look';
import { fanfare } from '../../sound';
import { Level1246 } from './level';
import words from './words';

/**
 * Height of the team; the rope lies 20 below it and the chalk line's centre 40 below.
 */
const Y = -130;
const rope = drawn(
  'rope',
  1000,
  30,
  line('M8 15H992', shade('#d9b27c'), 18),
  line('M8 13H992', '#d9b27c', 12),
  row(44, (i) => line(`M${20 + i * 22} 8l8 12`, '#b98b52', 4)),
);
/**
 * Places are relative to the team, and the angle is the opposite of ours, so the two sides lean
 * apart.
 */
const theirs = [-224, -152, -80].map((x, index) =>
  boy(
    `their${index}`,
    { face: steam, arms: 'hold', shirt: colours.purple, trousers: colours.navy },
    { x, y: 10, angle: 10, scale: 0.72 },
  ),
);
/**
 * Kept as a list because the rules need each face, to change it from effort to joy on a win.
 */
const ours = [76, 140, 204].map((x, index) =>
  (index === 1 ? boy : girl)(
    `our${index}`,
    { face: effort, arms: 'hold', shirt: colours.go },
    { x, y: 10, angle: -10, scale: 0.72 },
  ),
);
/** It begins on the wrong side of the line. */
const team = node('team', { x: 10, y: Y, width: 860, height: 300 }, [
  ...theirs,
  ...ours,
  picture('rope', rope, { y: -20 }),
  picture('ribbon', drawn('ribbon', 30, 70, box(0, 0, 30, 60, colours.red, 4)), { y: -44 }),
]);
const banner = (name: string, text: string, x: number, colour: string) =>
  picture(name, panel(220, 90, colour, 18), { x, y: 190 }, [
    label('side', text, { width: 200, height: 70, size: 44, color: colours.white }),
  ]);
const banners = [
  banner('theirs', words.theirs.zh, -215, colours.purple),
  banner('ours', words.ours.zh, 215, colours.go),
];
/** Under their feet, or into their ears: neither is a help. */
const trick = (name: string, frame: Picture, x: number) =>
  picture(name, frame, { x, y: -430, width: 130, with: [use(TouchDragger, { isRaised: true })] });
const tricks = [trick('banana', bananaPicture, -150), trick('megaphone', megaphonePicture, 150)];
/**
 * The ribbon hangs at the team's own x, so it shows what the rules measure: it starts at 10 and
 * has to be let go beyond 70, where this line stands. Moving the line alone would not move that
 * limit.
 */
const chalk = drawn('line', 16, 330, box(0, 0, 16, 330, 'rgba(255,255,255,.8)', 8));
/** Who moves it has won nothing. */
const border = picture('line', chalk, { x: 70, y: Y - 40, with: [use(TouchDragger)] });
/** Over our side; its light falls on nobody's face. */
const winPicture = node('win', { x: 235, y: 62, active: false }, [
  picture('rays', rays(colours.yellow), { width: 250 }),
  picture('cup', trophy, { width: 140 }),
]);

/**
 * In contorlNode the rules read index 0 as the rope and index 3 as the cup, so another trick must
 * not go in before winPicture. The chalk line comes after it and is found by its dragger.
 */
export default level({
  words,
  scene: [meadow({ horizon: 40, trees: 'none' }), border, winPicture, ...banners, team, ...tricks],
  rules: [
    Level1246,
    {
      contorlNode: [team, ...tricks, winPicture, border],
      touchErrorNode: banners,
      bulingbulingAudio: fanfare,
      ours: ours.map((child) => partOf(child)),
      glad: triumphant,
    },
  ],
});
