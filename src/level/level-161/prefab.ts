/*
 * Builds a living room with a television, a disc player, two viewers and a remote control, and
 * wires them to `Level_161`. The rules find pictures by position, so the lists of shows, viewers
 * and faces must stay in step. Several heights here are also written as numbers in the rules,
 * which move the tray and the button caps between them; changing one side alone would make a part
 * jump when it is first used.
 */
import babyPicture from 'noto:baby';
import cake from 'noto:birthday-cake';
import dvd from 'noto:dvd';
import glad from 'noto:grinning-face-with-smiling-eyes';
import neutral from 'noto:neutral-face';
import robot from 'noto:robot';
import rocket from 'noto:rocket';
import loving from 'noto:smiling-face-with-heart-eyes';
import starry from 'noto:star-struck';
import microphone from 'noto:studio-microphone';
import bored from 'noto:unamused-face';
import weary from 'noto:weary-face';
import yarn from 'noto:yarn';
import yawning from 'noto:yawning-face';
import { level } from '../../component/level';
import { button, node, picture, Sprite } from '../../engine';
import {
  asleep,
  box,
  boy,
  circle,
  colours,
  drawn,
  granny,
  line,
  partOf,
  placed,
  pushButton,
  room,
  row,
  shade,
  shape,
  tint,
  tv,
} from '../../look';
import { Level_161 } from './level';
import words from './words';

const [WIDE, HIGH] = [326, 206];
const show = (name: string, ground: string, ...shapes: string[]) =>
  drawn(name, WIDE, HIGH, box(0, 0, WIDE, HIGH, ground, 14), ...shapes);
/**
 * The first four are the channels that the remote steps through. The last must stay last: the
 * rules take it as the film on the disc and leave it out of the zapping.
 */
const shows = [
  show(
    'rocket',
    '#3b3f86',
    row(9, (i) => circle(24 + ((i * 83) % 290), 20 + ((i * 47) % 170), 4, colours.white)),
    placed(rocket, 163, 103, 150),
  ),
  show(
    'knitting',
    '#f5d2dc',
    placed(yarn, 120, 112, 140),
    line('M210 170L268 44M262 170L200 44', colours.wood, 11),
  ),
  show('robot', '#7ed6c3', placed(robot, 163, 110, 150)),
  show(
    'opera',
    '#7b3f61',
    shape('M0 0H70Q66 120 20 206H0ZM326 0H256Q260 120 306 206H326Z', colours.red),
    placed(microphone, 163, 106, 140),
  ),
  show(
    'birthday',
    '#ffe3a3',
    row(8, (i) => shape(`M${i * 42} 0h38l-19 34Z`, [colours.red, colours.cool, colours.fresh][i % 3])),
    placed(babyPicture, 108, 118, 140),
    placed(cake, 232, 130, 110),
  ),
];

const display = picture('display', shows[0], { y: 190 });
/**
 * 63 is the height that the rules call shut. The tray then reaches from 33 to 93 and is hidden by
 * the casing, which covers 26 to 100; opened to 0, it reaches from -30 to 30 and shows below.
 */
const tray = picture(
  'tray',
  drawn(
    'tray',
    120,
    60,
    box(0, 0, 120, 60, shade(colours.grey), 12),
    box(6, 4, 108, 46, colours.grey, 10),
    box(20, 16, 80, 8, colours.steel, 4),
  ),
  { y: 63 },
);
const casing = drawn(
  'player',
  400,
  74,
  box(0, 6, 400, 68, shade(colours.steel), 16),
  box(0, 0, 400, 66, colours.steel, 16),
  box(134, 40, 132, 10, '#20242e', 5),
  box(30, 18, 46, 14, colours.fresh, 5),
);
const switchOff = pushButton(colours.red);
const dvdSwitch = picture('switch', switchOff, { x: 265, y: 63, width: 96, with: [button()] });
/**
 * The tray comes first, so that the casing is drawn over it.
 */
const player = node('player', { y: -84, width: 400, height: 170 }, [
  tray,
  picture('casing', casing, { y: 63 }),
  dvdSwitch,
]);
/**
 * It stands beside the player in the scene, not inside it, until the rules make it a child of the
 * tray.
 */
const disc = picture('disc', dvd, { x: -280, y: -19, width: 100 });

/**
 * Granny is viewer 0 and the boy viewer 1, the order in which the faces below are paired.
 */
const viewers = [
  granny('granny', { face: neutral, wears: [] }, { x: -235, y: -375 }),
  boy('boy', { face: neutral, shirt: colours.fresh }, { x: 235, y: -395 }),
];

const arrow = (up: boolean) =>
  drawn(
    'key',
    110,
    88,
    box(0, 8, 110, 80, shade(colours.warm), 20),
    box(0, 0, 110, 78, colours.warm, 20),
    shape(up ? 'M55 20L82 56H28Z' : 'M55 58L82 22H28Z', colours.white),
  );
/**
 * The caps begin at the heights to which the rules return them on release: 4 for up, 0 for down. A
 * press lowers either by 4.
 */
const capUp = picture('cap', arrow(true), { y: 4 });
const capDown = picture('cap', arrow(false));
/**
 * The touch area is this larger node, which stays still while the cap inside it moves. Up covers
 * -8 to 88 and down -112 to -16, so the two don't overlap.
 */
const up = node('up', { y: 40, width: 130, height: 96 }, [capUp]);
const down = node('down', { y: -64, width: 130, height: 96 }, [capDown]);
/**
 * The grey tint equals the one that the rules restore when a button is let go; white shows the
 * lamp in its full colour.
 */
const lamp = picture('lamp', drawn('lamp', 30, 30, circle(15, 15, 14, tint(colours.red, 0.3))), {
  y: 108,
  color: '#a2a2a2',
});
/**
 * Lamp and buttons are children, so they vanish with the remote when the tray opens.
 */
const remote = picture(
  'remote',
  drawn('remote', 170, 290, box(0, 8, 170, 282, '#232936', 40), box(0, 0, 170, 280, colours.steel, 40)),
  { y: -400 },
  [lamp, up, down],
);

/**
 * `emojiSpFrames` holds a pair for each channel, granny's face first, and one face for the film.
 * Channel 3, the opera, reads entries 6 and 7, so granny is glad and the boy yawns; the film, at
 * index 4, reads entry 8 for both. A new channel needs its pair at the same place.
 */
export default level({
  words,
  scene: [
    room({ horizon: -130, wall: '#d9cdea', pattern: 'dots', floor: '#b98d6c', window: 'none', plant: false }),
    picture('tv', tv(), { y: 150 }),
    display,
    picture(
      'board',
      drawn(
        'board',
        700,
        40,
        box(0, 10, 700, 30, shade(colours.wood), 8),
        box(0, 0, 700, 30, colours.wood, 8),
      ),
      { y: -76 },
    ),
    player,
    disc,
    ...viewers,
    remote,
  ],
  mark: { x: 0, y: -400 },
  rules: [
    Level_161,
    {
      tvDisplay: display.get(Sprite),
      tvDisplayFrameArr: shows,
      emojis: viewers.map((viewer) => partOf(viewer)),
      emojiSpFrames: [asleep, starry, loving, bored, weary, glad, glad, yawning, loving],
      btnUp: up,
      btnDown: down,
      buttonSpUpNode: capUp,
      buttonSpDownNode: capDown,
      tvControllRemind: lamp,
      tvControl: remote,
      dvdSwitch: dvdSwitch.get(Sprite),
      dvdSwitchFrame: pushButton(colours.fresh, true),
      dvdNode: tray,
      cdNode: disc,
    },
  ],
  clicks: { openDVD: dvdSwitch },
});
