/*
 * Builds the box, the cat on its fence, three decoys and two sets of onlookers, the bored and the
 * adoring. When the cat is in the box, Level_993 plays the clip 'adored', which switches the
 * onlookers and sends up hearts. The clip finds its nodes by name, so 'passers', 'fans' and
 * 'heart0' to 'heart2' must stay as they are.
 */
import catPicture from 'noto:cat';
import inLove from 'noto:grinning-cat-with-smiling-eyes';
import megaphone from 'noto:megaphone';
import mobile from 'noto:mobile-phone';
import neutral from 'noto:neutral-face';
import heart from 'noto:red-heart';
import ribbon from 'noto:ribbon';
import adoring from 'noto:smiling-face-with-heart-eyes';
import teddy from 'noto:teddy-bear';
import yawning from 'noto:yawning-face';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, picture, use } from '../../engine';
import { boy, carton, colours, fence, girl, meadow, star } from '../../look';
import { Level_993 } from './level';
import words from './words';

/**
 * Shared by the empty box and the one with the cat, so that one can fade out exactly where the
 * other has appeared.
 */
const BOX = { x: 0, y: -190 };
/**
 * The passers and the fans stand on the same two spots, so they seem to be the same people.
 */
const [LEFT, RIGHT] = [
  { x: -245, y: -130 },
  { x: 245, y: -130 },
];

/**
 * The name matters beyond the scripts: touchStart stores the cat's resting position under it in
 * posList.
 */
const m1 = picture('cat', catPicture, { x: 190, y: 150, width: 170 });
const m2 = picture('box', carton(true), BOX);
// The cat sits in it up to its chin.
const m3 = node('catInBox', { ...BOX, active: false }, [
  picture('happyCat', inLove, { y: 98, width: 180 }),
  picture('full', carton(), {}),
]);
/**
 * At scale 0 they can't be seen until the clip makes them grow.
 */
const hearts = [-110, 0, 110].map((x, index) =>
  picture(`heart${index}`, heart, { x, y: 60, width: 70, scale: 0 }),
);
/**
 * Gives the tracks of one heart, which grows in 0.3 seconds and climbs for a full one. rises(0.2,
 * 80) goes from scale 0 at 0.2 to 1 at 0.5, and from y 10 at 0.2 to 80 at 1.2. The latest start,
 * 0.3, ends at 1.3, within the clip's 1.4 seconds.
 */
const rises = (start: number, top: number) => ({
  scale: { [start]: 0, [start + 0.3]: [1, 'backOut'] as const },
  y: { [start]: 10, [start + 1]: [top, 'sineOut'] as const },
});

/** The two who yawned take pictures. */
const adored = clip('adored', 1.4, {
  passers: { active: { 0: true, 0.1: false } },
  fans: { active: { 0: false, 0.1: true }, y: { 0.1: 0, 0.25: [26, 'quadOut'], 0.4: [0, 'quadIn'] } },
  heart0: rises(0.1, 70),
  heart1: rises(0.3, 120),
  heart2: rises(0.2, 80),
});

/**
 * Level_993 doesn't add these as pieces; their parent goes to the base as moveResetNode instead.
 */
const decoys = node('decoys', {}, [
  picture('0', ribbon, { x: -220, y: -455, width: 130 }),
  picture('1', megaphone, { x: 0, y: -455, width: 130 }),
  picture('2', teddy, { x: 220, y: -455, width: 130 }),
]);
/**
 * Called shine because star is already the imported drawing; the rules receive it as star.
 */
const shine = picture('star', star, { x: 0, y: 0, width: 80, active: false });

/**
 * The ClipPlayer has to be on the level's own node, where Level_993 asks for it. Without it the
 * level could still be won, but nobody would turn into a fan.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: -40, sky: '#d9f1e4' }),
    picture('fence', fence(420, '#e9c9a0'), { x: 165, y: 30 }),
    node('passers', {}, [
      boy('passer', { face: yawning, shirt: colours.mint }, { ...LEFT, scale: 1.1 }),
      girl('otherPasser', { face: neutral }, { ...RIGHT, scale: 1.1 }),
    ]),
    node('fans', { active: false }, [
      boy(
        'fan',
        { face: adoring, shirt: colours.mint, arms: ['hang', 'carry'], holds: mobile, holdsWidth: 50 },
        { ...LEFT, scale: 1.1 },
      ),
      girl('otherFan', { face: adoring, arms: 'up' }, { ...RIGHT, scale: 1.1 }),
    ]),
    m2,
    m3,
    ...hearts,
    shine,
    decoys,
    m1,
  ],
  mark: { x: -240, y: 240 },
  base: { moveResetNode: decoys },
  rules: [Level_993, { m1, m2, m3, star: shine }],
  with: [use(ClipPlayer, { clips: [adored] })],
});
