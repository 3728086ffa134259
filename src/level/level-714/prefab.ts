/*
 * Builds a dusty painting of a lady and the same lady outside it. Canvas, painted lady, dust and
 * frame lie one over the other, and rubbing cuts holes into the dust. After that Level_714 hides
 * the painted lady, lets the glitter flash and shows the one outside.
 */
import handbag from 'noto:handbag';
import cheerful from 'noto:smiling-face-with-sunglasses';
import glitter from 'noto:sparkles';
import severe from 'noto:unamused-face';
import { level } from '../../component/level';
import { Mask, mask, node, picture, use } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  faded,
  hall,
  line,
  oval,
  queen,
  row,
  scattered,
  shade,
} from '../../look';
import { giggle } from '../../sound';
import { Level_714 } from './level';
import words from './words';

const [WIDTH, HEIGHT] = [360, 440];
const PLACE = { x: 0, y: 20 };
/**
 * With evenodd the inner rectangle becomes a hole for the painting to show through. In the dark
 * layer it goes from 50 to 410, which is just the width of the canvas.
 */
const frame = drawn(
  'golden-frame',
  WIDTH + 100,
  HEIGHT + 100,
  `<path fill-rule="evenodd" fill="${shade(colours.yellow)}" d="M0 8H${WIDTH + 100}V${HEIGHT + 100}H0ZM50 50V${HEIGHT + 50}H${WIDTH + 50}V50Z"/>`,
  `<path fill-rule="evenodd" fill="${colours.yellow}" d="M0 0H${WIDTH + 100}V${HEIGHT + 92}H0ZM46 46V${HEIGHT + 46}H${WIDTH + 54}V46Z"/>`,
  row(4, (i) => circle(i % 2 ? WIDTH + 76 : 24, i < 2 ? 24 : HEIGHT + 70, 17, colours.warm)),
  `<rect x="24" y="24" width="${WIDTH + 52}" height="${HEIGHT + 46}" fill="none" stroke="${colours.warm}" stroke-width="7"/>`,
);
const canvas = drawn(
  'canvas',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#6f9c8c'),
  oval(180, 210, 190, 190, '#8bb8a4'),
  box(0, 380, WIDTH, 60, '#5b7f72'),
);
/**
 * It is 8 larger than the canvas each way, so no clean edge is left; the frame covers what sticks
 * out.
 */
const dust = drawn(
  'dust',
  WIDTH + 8,
  HEIGHT + 8,
  faded(0.95, box(0, 0, WIDTH + 8, HEIGHT + 8, '#9a8a78')),
  row(16, (i) =>
    faded(0.6, oval(scattered(i) * WIDTH, scattered(i, 2) * HEIGHT, 60, 36, i % 2 ? '#ab9c8a' : '#8b7b69')),
  ),
  line('M0 90Q60 80 90 0M0 50Q34 46 50 0M0 0L78 70M30 0L52 84M0 34L84 44', '#d8cfc2', 4),
);
/**
 * Both ladies share this, so that she is known again outside the frame.
 */
const looks = { hair: 'curly', hairColour: '#b4b3bd', shirt: colours.plum, skirt: colours.plum } as const;
const m3 = queen('painted', { ...looks, face: severe, arms: 'crossed' }, { y: -40, scale: 1.2 });
const m2 = queen(
  'outside',
  { ...looks, face: cheerful, arms: ['wave', 'hang'], holds: handbag, holdsWidth: 90 },
  { x: 60, y: -260, scale: 1.3 },
);
/**
 * Halfway between the painting at 0, 20 and the lady outside at 60, -260.
 */
const m5 = picture('glitter', glitter, { x: 30, y: -120, width: 300 });
/**
 * The mask is inverted: what is drawn into it disappears from the dust.
 */
const m1 = node('painting', { ...PLACE, width: WIDTH, height: HEIGHT }, [
  node('covered', { with: [use(Mask, { kind: 'drawn', inverted: true })] }, [picture('dust', dust)]),
]);
/**
 * Nine points, three by three, reaching towards the corners. They are no children of the painting,
 * so PLACE is added: the first is at -130, 170.
 */
const spots = [-130, 0, 130].flatMap((x) =>
  [150, 0, -150].map((y) => node('spot', { x: PLACE.x + x, y: PLACE.y + y })),
);
const m1node = node('spots', {}, spots);

/**
 * The order is the depth: dust over the canvas, frame over the dust, and the lady outside over
 * them all. She is not in the masked node, which would crop her at the frame.
 */
export default level({
  words,
  scene: [
    hall({ wall: '#efd9d0', floor: '#b98f86', horizon: -230 }),
    node('hangs', { ...PLACE, width: WIDTH, height: HEIGHT, with: [mask()] }, [
      picture('canvas', canvas),
      m3,
    ]),
    m1,
    picture('frame', frame, PLACE),
    m1node,
    m5,
    m2,
  ],
  mark: { x: -230, y: -430 },
  rules: [Level_714, { m1, m1node, m2, m3, m5, sister_laugh: giggle }],
});
