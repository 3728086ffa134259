/*
 * Builds the ladder as a prefab and offers a factory for levels around it. The same node objects
 * go to `SkyLadder` as fields and into the child tree, so the component moves what the scene
 * draws. `handsOff` sets an empty holder and the temptation into a meadow and passes the prefab to
 * `HandsOff`, which fills the holder on load. From then on the ladder reports by events, and the
 * rules answer by pausing, resuming or shooting.
 */
import party from 'noto:confetti-ball';
import monkey from 'noto:monkey';
import imp from 'noto:smiling-face-with-horns';
import {
  blocker,
  button,
  Clicks,
  type NodeData,
  node,
  type Properties,
  picture,
  prefab,
  use,
} from '../../engine';
import type { LevelWords } from '../../language/text';
import {
  buttonOf,
  circle,
  colours,
  drawn,
  line,
  meadow,
  oval,
  person,
  pill,
  row,
  says,
  shade,
  sunRays,
  waterGun,
} from '../../look';
import { climb, splash, spray, star } from '../../sound';
import { level } from '../level';
import { HandsOff } from './level';
import { SkyLadder } from './sky-ladder';
import texts from './words';

/**
 * With its middle at y -40 the ladder reaches from -390 to 310, just short of the 320 at which the
 * climber has arrived. The 14 rungs lie at 30 to 680, within these 700.
 */
const LENGTH = 700;
/**
 * Gun and bullet share this point because `shoot` turns both by one angle, measured from the
 * bullet: to a climber still at (0, -290) it is atan2(40, 180), about 12.5 degrees.
 */
const GUN = { x: -180, y: -330 };

const ladder = drawn(
  'ladder',
  130,
  LENGTH,
  line(`M18 8V${LENGTH - 8}M112 8V${LENGTH - 8}`, shade(colours.wood), 16),
  line(`M15 8V${LENGTH - 8}M109 8V${LENGTH - 8}`, colours.wood, 12),
  row(14, (i) => line(`M15 ${30 + i * 50}H112`, colours.wood, 11)),
);
const cloud = drawn(
  'heaven',
  330,
  120,
  ...[
    [70, 74, 44],
    [130, 54, 52],
    [204, 56, 50],
    [264, 76, 42],
  ].map(([x, y, radius]) => circle(x, y, radius, '#ffffff')),
  oval(165, 96, 150, 24, '#ffffff'),
);
const balloon = drawn(
  'waterBalloon',
  54,
  54,
  circle(27, 27, 25, colours.cool),
  oval(19, 17, 8, 5, '#ffffff'),
);

const m1 = picture('rays', sunRays(), { y: 220, width: 330, opacity: 170 });
/**
 * From here to 320 are 610 units, at 60 a second a climb of about 10 seconds, pauses not counted.
 */
const m2 = picture('climber', monkey, { y: -290, width: 130 });
const m3 = picture('bullet', balloon, GUN);
// It is drawn to the left, but aims to the right.
const m4 = node('gun', GUN, [picture('barrel', waterGun(), { width: 130, scaleX: -1 })]);
const m5 = picture('rest', waterGun(), { x: GUN.x + 30, y: GUN.y - 18, width: 110, angle: -25, scaleX: -1 });
// The climber sits in the clouds and is cheered from both sides.
const m6 = node('glory', { y: 240 }, [
  picture('left', party, { x: -222, y: 10, width: 116 }),
  picture('right', party, { x: 222, y: 10, width: 116 }),
  picture('arrived', monkey, { y: 40, width: 140 }),
  picture('puff', cloud, { y: -46 }),
]);
const m7 = says(
  'alone',
  texts.alone.zh,
  { x: 210, y: -205 },
  { width: 260, height: 110, tail: 'left', size: 34 },
);
/**
 * A tap here must not reach the ladder node too, whose own `end` handler shoots the climber.
 */
const start = buttonOf(
  'start',
  pill(280, 108, colours.go),
  { text: texts.start.zh },
  { y: -500, with: [button(), blocker()] },
);

/** The ladder with its climber, and an imp who waits for somebody to touch the screen. */
const skyRoot = prefab(
  node(
    'skyLadder',
    {
      width: 750,
      height: 2000,
      with: [
        use(SkyLadder, {
          m1,
          m2,
          m3,
          m4,
          m5,
          m6,
          m7,
          climb,
          kvorb_qev_bullet: spray,
          climber_death: splash,
          kvorm_qev_star: star,
        }),
        use(Clicks, { nodes: [start], methods: ['onStartAction'] }),
      ],
    },
    [
      m1,
      picture('ladder', ladder, { y: -40 }),
      picture('heaven', cloud, { y: 264 }),
      m6,
      person(
        'imp',
        {
          build: 'child',
          face: imp,
          skin: '#c452dc',
          shirt: colours.red,
          trousers: colours.plum,
          detail: 'stripes',
          sleeves: 'short',
          arms: ['hang', 'reach'],
        },
        { x: -285, y: -330 },
      ),
      m5,
      m4,
      m3,
      m2,
      m7,
      start,
    ],
  ),
);

/**
 * What is left out of the picked values keeps the default of `HandsOff`. An `extra` needs opacity
 * 0 of its own to stay unseen before the climb, since the rules only raise it to 255.
 */
interface Temptation extends Pick<Properties<HandsOff>, 'isStop' | 'disappear' | 'actionAudio'> {
  words: LevelWords;
  /** What one would love to touch; its (0, 0) is the screen's middle. */
  temptation: readonly NodeData[];
  /** Shown from the start of the climb. */
  extra?: NodeData;
  sky?: string;
}

/** A climb during which nobody may touch the screen. */
export function handsOff({ words, temptation, extra, sky, ...values }: Temptation) {
  // Must stay empty: `HandsOff` adds the ladder on load and later looks for it at `children[0]`.
  const m1 = node('ladderPlace');
  const m2 = node('temptation', { zIndex: 900 }, temptation);
  return level({
    words,
    // Nothing else shines or floats beside the climber's cloud.
    scene: [
      meadow({ horizon: -250, sky: sky ?? '#c9ecff', sun: 'none', cloud: false }),
      m1,
      ...(extra ? [extra] : []),
      m2,
    ],
    mark: { x: 210, y: 60 },
    rules: [HandsOff, { m1, m2, skyRoot, ...(extra ? { m3: extra } : {}), ...values }],
  });
}
