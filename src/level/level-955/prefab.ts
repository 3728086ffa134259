/*
 * Builds the thumb piano: nine hanging tines, the invisible zones that a finger strums, and a hand
 * that shows how. Tines, zones and sounds are all made in the order of TONES, because the level
 * finds all three by one index. The bridge is drawn after the tines and so covers their upper
 * ends, and the hand comes last, on top of everything.
 */
import hand from 'noto:backhand-index-pointing-up-light-skin-tone';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  paper,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';
import { marimbaNotes } from '../../sound';
import { Level_955 } from './level';
import words from './words';

const WOOD = '#c98a4b';
/**
 * The distance from tine to tine, and also the width of a zone, so that neighbouring zones meet
 * without a gap.
 */
const STEP = 68;
/** The bridge holds the tines here. */
const BRIDGE = 170;

/** The tines' notes and lengths: the deepest hangs in the middle, and they grow higher to both sides. */
const TONES = [7, 5, 3, 1, 0, 2, 4, 6, 8];
/**
 * A higher tone has a shorter tine: tone 0 is 470 long, tone 8 is 470 - 208 = 262.
 */
const lengthOf = (tone: number) => 470 - tone * 26;

const body = drawn(
  'body',
  700,
  740,
  shadow(350, 720, 300),
  box(20, 20, 660, 700, shade(WOOD), 90),
  box(20, 8, 660, 696, WOOD, 90),
  row(7, (i) =>
    line(`M60 ${90 + i * 92}q160 ${i % 2 ? 26 : -22} 300 0t280 ${i % 2 ? -10 : 16}`, shade(WOOD), 6),
  ),
  circle(350, 380, 92, shade(WOOD)),
  circle(350, 386, 84, '#4a2c17'),
  circle(350, 392, 84, '#5d3a20'),
);

/**
 * The rivets must sit on the tines: the first is at 48 - 320 = -272 from the middle, just where
 * the first of the places is. The 48 has to change along with STEP or the number of tines.
 */
const bridge = drawn(
  'bridge',
  640,
  60,
  box(0, 8, 640, 50, shade(colours.steel), 20),
  box(0, 0, 640, 48, colours.steel, 20),
  box(20, 8, 600, 10, tint(colours.steel, 0.6), 5),
  row(9, (i) =>
    at(
      48 + i * STEP,
      26,
      circle(0, 0, 9, shade(colours.steel)) + line('M-5 -5L5 5', tint(colours.steel, 0.5), 3),
    ),
  ),
);

/**
 * Looked up by tone, not by place, so the red of tone 0 is in the middle. Each tone needs an
 * entry.
 */
const COLOURS = [
  colours.red,
  colours.orange,
  colours.yellow,
  colours.fresh,
  colours.mint,
  colours.cool,
  colours.purple,
  colours.pink,
  colours.water,
];

const tinePicture = (tone: number) => {
  const length = lengthOf(tone);
  return drawn(
    `tine${tone}`,
    52,
    length,
    box(2, 0, 48, length, shade('#c9d3dd'), 18),
    box(2, 0, 48, length - 8, '#d5dee7', 18),
    box(12, 20, 8, length - 100, '#f6fafd', 4),
    box(2, length - 74, 48, 66, COLOURS[tone], 18),
    oval(20, length - 58, 9, 6, tint(COLOURS[tone], 0.6)),
  );
};
const glowPicture = drawn(
  'glow',
  150,
  150,
  circle(75, 75, 74, 'rgba(255,240,170,.35)'),
  circle(75, 75, 52, 'rgba(255,244,190,.6)'),
  shape('M75 14L84 62L132 75L84 88L75 136L66 88L18 75L66 62Z', '#fffbe6'),
);

/**
 * Centred on 0: with nine tones, index 0 is at -4 * 68 = -272, index 4 at 0 and index 8 at 272.
 */
const places = TONES.map((_, index) => (index - (TONES.length - 1) / 2) * STEP);
/**
 * The metal hangs from its node's origin at the bridge, so turning the node makes the tine swing
 * from there, and its glow with it. The glow has to stay the second child, as the level looks it
 * up by position. It sits 42 above the lower end, on the coloured tip: at y -428 for the longest
 * tine.
 */
const tines = TONES.map((tone, index) =>
  node(`tine${index}`, { x: places[index], y: BRIDGE }, [
    picture('metal', tinePicture(tone), { anchorY: 1 }),
    picture('glow', glowPicture, { y: 42 - lengthOf(tone), opacity: 0 }),
  ]),
);
const m1 = node('tines', {}, tines);
const zones = places.map((x, index) => node(`zone${index}`, { x, width: STEP, height: 600 }));
/**
 * The level leaves out the last child when it collects the zones, so the edge must stay last.
 * Without it, the tine at the right end would be mute.
 */
const m2 = node('zones', { y: -110, width: 700, height: 620 }, [
  ...zones,
  node('edge', { y: 400, width: 700, height: 40 }),
]);
/**
 * The level takes this position as the hand's home, to which it returns after each dip.
 */
const m3 = picture('hand', hand, { y: -20, width: 120 });

export default level({
  words,
  scene: [
    paper({ colour: '#bfe6dc', pattern: 'waves' }),
    picture('body', body, { y: -60 }),
    m1,
    picture('bridge', bridge, { y: BRIDGE }),
    m2,
    m3,
  ],
  severalFingers: true,
  rules: [Level_955, { m1, m2, m3, pianoAudio: TONES.map((tone) => marimbaNotes[tone]) }],
});
