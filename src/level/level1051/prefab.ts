/*
 * Builds one kitchen in several states: dark as the backdrop, bright inside the movable light, and
 * bright again for the end. The light's mask lets a round of its own bright room show, and the
 * level shifts that room against each drag, so it seems to stand still. Speakers and replies are
 * matched by index, and the level finds some nodes by child index or by name, so order and names
 * matter here.
 */
import banana from 'noto:banana';
import moon from 'noto:crescent-moon';
import croissant from 'noto:croissant';
import torch from 'noto:flashlight';
import pepper from 'noto:hot-pepper';
import monkey from 'noto:monkey';
import receiver from 'noto:telephone-receiver';
import { StaysPut } from '../../component/action-utils';
import { level } from '../../component/level';
import { SearchGlass } from '../../component/search-glass';
import { mask, NodeData, node, type Picture, picture, use } from '../../engine';
import { box, circle, colours, drawn, kitchen, placed, roundTable, says, silhouette } from '../../look';
import { Level1051 } from './level';
import words from './words';

const NIGHT = '#6673b4';
const SHADOW = '#171b3d';

/** Where the monkey sits, and what it hugs. */
const MONKEY = { x: 190, y: -360, width: 280 };
/**
 * Comes to (148, -420). The hideout and the banana in the light share it, so the banana shows up
 * just where the light has to be dropped.
 */
const HUGGED = { x: MONKEY.x - 42, y: MONKEY.y - 60 };

const walls = kitchen({ cupboards: '#f2a65e', wall: '#4f8a92', floor: '#e8d3b4' });
/**
 * The spread has to come before color, or the walls' own colour would win over NIGHT.
 */
const darkWalls = new NodeData(walls.name, { ...walls.values, color: NIGHT }, walls.components, []);

/** What the window shows: the first thing that everybody takes for a banana. */
const nightSky = (bars: string) =>
  drawn(
    'night-sky',
    170,
    170,
    box(0, 0, 170, 170, '#2a3570', 6),
    circle(30, 40, 3.5, '#fff3c4'),
    circle(142, 28, 3, '#fff3c4'),
    circle(136, 132, 3.5, '#fff3c4'),
    circle(28, 126, 2.5, '#fff3c4'),
    box(79, 0, 12, 170, bars),
    box(0, 79, 170, 12, bars),
    placed(moon, 84, 84, 104),
  );

/** The kitchen by lamplight, or in the dark, where things are but their shapes. */
function kitchenIn(isDark: boolean): NodeData[] {
  const seen = (frame: Picture) => (isDark ? silhouette(frame, SHADOW) : frame);
  // Both versions use the same positions, so the bright things lie exactly over their shapes. The
  // dark monkey is called item4Temp, the name by which the level hides it on winning.
  return [
    isDark ? darkWalls : walls,
    picture('moon', nightSky(isDark ? '#4a5a9c' : colours.white), { y: 218 }),
    picture('croissant', seen(croissant), { x: -225, y: 48, width: 160, angle: 138 }),
    picture('receiver', seen(receiver), { x: 225, y: 62, width: 160 }),
    picture('table', seen(roundTable(330, 200)), { x: -185, y: -430 }),
    picture('pepper', seen(pepper), { x: -185, y: -288, width: 180 }),
    isDark
      ? picture('item4Temp', seen(monkey), { ...MONKEY, with: [use(StaysPut)] })
      : picture('monkey', monkey, MONKEY),
  ];
}

/**
 * Starts at opacity 0 as well as inactive, because succeed switches it on and then fades it up to
 * 255.
 */
const lights = node('lights', { active: false, opacity: 0 }, kitchenIn(false));
const hideout = node('hideout', { ...HUGGED, width: 160, height: 160 }, [
  picture('banana', banana, { width: 120, active: false }),
]);

/** The torch and the round of light in front of it: all that shows of the bright kitchen. There is room round them. */
const SIZE = 560;
const TORCH = { x: 118, y: -118, width: 150 };
/**
 * As the mask, this is solid up to 0.86 of the radius, about 119 of 138, and fades out at the rim.
 * The torch is drawn in as well, or the mask would cut it away. Drawings count y downwards, so
 * -118 becomes 280 + 118 = 398.
 */
const beam = drawn(
  'beam',
  SIZE,
  SIZE,
  '<radialGradient id="beam"><stop offset=".86" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>',
  circle(SIZE / 2, SIZE / 2, 138, 'url(#beam)'),
  placed(torch, SIZE / 2 + TORCH.x, SIZE / 2 - TORCH.y, TORCH.width),
);
/**
 * The room inside gets the opposite offset, -20 + 20 = 0, and so begins in line with the dark one.
 */
const START = { x: -20, y: -75 };
const bright = node('bright', { x: -START.x, y: -START.y }, [
  ...kitchenIn(false),
  picture('banana', banana, { ...HUGGED, width: 110 }),
]);
/**
 * The torch is listed first because the level moves child 1, the bright room; its zIndex still
 * puts it in front.
 */
const light = node(
  'light',
  {
    ...START,
    width: SIZE,
    height: SIZE,
    with: [mask({ kind: 'picture', frame: beam }), use(SearchGlass, { seen: [bright] })],
  },
  [picture('torch', torch, { ...TORCH, zIndex: 1 }), bright],
);

const dark = kitchenIn(true);
/**
 * The order must match replies. The hideout comes last and stands for the monkey a second time.
 */
const speakers = [
  ...['moon', 'croissant', 'receiver', 'pepper', 'item4Temp'].map(
    (name) => dark.find((thing) => thing.name === name)!,
  ),
  hideout,
];
const reply = (name: string, text: string, x: number, y: number, tail: 'middle' | 'none' = 'middle') =>
  says(name, text, { x, y, active: false }, { width: 370, height: 96, tail, size: 40 });
const monkeySays = reply('monkeySays', words.monkey.zh, 180, -190);
/**
 * Six entries for six speakers, but five bubbles: the monkey's serves both its shape and the
 * hideout. The Set in the scene keeps it from being added twice.
 */
const replies = [
  reply('moonSays', words.moon.zh, 0, 84, 'none'),
  reply('croissantSays', words.croissant.zh, -180, 200),
  reply('receiverSays', words.receiver.zh, 180, 200),
  reply('pepperSays', words.pepper.zh, -180, -150),
  monkeySays,
  monkeySays,
];

export default level({
  words,
  scene: [...dark, lights, hideout, light, ...new Set(replies)],
  mark: { x: 0, y: -97 },
  rules: [Level1051, { bagArray: [light, hideout], lights, speakers, replies }],
  prompt: { color: colours.paper },
});
