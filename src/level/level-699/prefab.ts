/*
 * Builds the room with the fan, the wind, the switch and the girl, and gives Level_699 the parts
 * it swaps on winning. Wind and switch are the two layers whose rubbed shares decide the level;
 * the scarf is erasable too, but its share isn't asked for. Fan and girl each exist in two states
 * at one place, of which one is shown at a time.
 */
import ruffled from 'noto:persevering-face';
import relieved from 'noto:relieved-face';
import { level } from '../../component/level';
import { erasable, Tessivo3_Daub } from '../../component/tessivo3';
import { picture } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  girl,
  line,
  oval,
  partOf,
  room,
  row,
  says,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';
import { Level_699 } from './level';
import words from './words';

/** The fan, its blades drawn out by their speed or at rest. */
const fan = (name: string, isOn: boolean) =>
  drawn(
    name,
    270,
    500,
    shadow(135, 486, 90),
    box(123, 220, 24, 230, colours.steel, 8),
    box(50, 440, 170, 40, shade(colours.mint), 18) + box(50, 434, 170, 38, colours.mint, 18),
    circle(135, 135, 128, shade(colours.mint)) + circle(135, 135, 114, '#eef6f6'),
    isOn
      ? circle(135, 135, 96, 'rgba(90,170,190,.45)') + circle(135, 135, 60, 'rgba(90,170,190,.35)')
      : row(3, (i) => `<g transform="rotate(${i * 120} 135 135)">${oval(135, 84, 30, 50, colours.cool)}</g>`),
    row(
      8,
      (i) => `<g transform="rotate(${i * 22.5} 135 135)">${line('M20 135H250', 'rgba(70,90,100,.3)', 4)}</g>`,
    ),
    circle(135, 135, 24, colours.mint),
  );
/**
 * Two pictures that the level shows in turn every 0.1 seconds. The second starts 14 further right
 * and bends the other way, so the lines seem to ripple. Both are the same size, so the wind
 * doesn't jump: the longer reach, 22 + 228 = 250, still fits into 260.
 */
const wind = [0, 1].map((step) =>
  drawn(
    `wind${step}`,
    260,
    240,
    row(4, (i) =>
      line(
        `M${8 + step * 14} ${30 + i * 58}q34 ${step ? 24 : -24} 68 0t68 0t68 0t24 ${step ? 6 : -6}`,
        '#ffffff',
        13,
      ),
    ),
  ),
);
/**
 * The arc takes the long way round below, which leaves it open at the top for the upright stroke.
 */
const knob = drawn(
  'switch',
  200,
  100,
  box(4, 10, 192, 88, shade(colours.red), 34) + box(4, 3, 192, 86, colours.red, 34),
  line('M100 22V46M78 32A30 27 0 1 0 122 32', '#ffffff', 10),
);
/** Tied round her neck; its ends fly away from the fan. */
const scarf = drawn(
  'scarf',
  230,
  120,
  shape('M96 44Q132 84 162 62T218 74L210 108Q184 88 162 100T92 70Z', shade(colours.cool)),
  shape('M96 36Q132 6 162 32T224 22V58Q192 72 162 62T96 64Z', colours.cool),
  row(3, (i) => line(`M${144 + i * 30} ${[24, 36, 34][i]}v26`, tint(colours.cool, 0.5), 10)),
  shape('M8 34Q64 60 122 28Q132 44 124 62Q64 92 10 66Q2 50 8 34Z', colours.cool),
  circle(112, 50, 20, shade(colours.cool)),
);

const FLOOR = -190;
const airOn = picture('fanOn', fan('fan-on', true), { x: -235, y: -95 });
/**
 * Same place as the running fan, so that only the blades seem to change.
 */
const airOff = picture('fanOff', fan('fan-off', false), { x: -235, y: -95, active: false });
/**
 * Fills the space between fan and girl. It starts with the first wind picture; afterwards the
 * level replaces the frame of its 'wind-layer' part.
 */
const airLayer = erasable('wind', wind[0], { x: 10, y: 50 });
/**
 * Shares the fan's x of -235 and lies over its foot, so it looks like part of the fan.
 */
const switchLayer = erasable('switch', knob, { x: -235, y: -306 });
/**
 * A node of its own, as the ruffled girl is drawn without a scarf. The level prepares it again at
 * each reset and hides it on winning, when the calm girl brings her own in the same colour.
 */
const dress = erasable('scarf', scarf, { x: 236, y: -118 });
const personInGress = girl(
  'ruffled',
  { face: ruffled, arms: 'up' },
  { x: 185, y: FLOOR + 70, angle: -9, scale: 1.3 },
);
/**
 * Stands at the same x, y and scale as the ruffled girl, but upright.
 */
const person = girl(
  'calm',
  { face: relieved, detail: 'scarf', detailColour: colours.cool },
  { x: 185, y: FLOOR + 70, scale: 1.3, active: false },
);
/**
 * Hidden until the level calls it up, which happens when more than 0.4 of the wind had been rubbed
 * away before a check.
 */
const complaint = says(
  'complaint',
  words.back.zh,
  { x: 90, y: 222, active: false },
  { width: 400, height: 96, tail: 'right' },
);

/**
 * The wind is passed twice: airCom tells how much of it is rubbed away, and air is the sprite
 * whose picture changes. Winning needs more than 0.8 of the switch gone and less than 0.3 of the
 * wind, so the two layers mustn't be exchanged.
 */
export default level({
  words,
  scene: [
    room({ wall: '#f3d9e0', floor: '#c98d5e', window: 'none', horizon: -215 }),
    airOn,
    airOff,
    personInGress,
    person,
    dress,
    airLayer,
    switchLayer,
    complaint,
  ],
  rules: [
    Level_699,
    {
      airCom: airLayer.get(Tessivo3_Daub),
      switchCom: switchLayer.get(Tessivo3_Daub),
      dressCom: dress.get(Tessivo3_Daub),
      personInGress,
      person,
      complaint,
      airOn,
      airOff,
      air: partOf(airLayer, 'wind-layer'),
      sfs1: wind,
    },
  ],
  mark: { x: 40, y: -430 },
});
