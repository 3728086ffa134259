/*
 * Puts a man with a red circle on his shirt in front of a snorting bull, with a rag on a washing
 * line and three decoys below. Only the rag is registered as a piece by the rule, which lets it
 * glide onto the circle when the two overlap. The win then swaps the angry bull for a calm one.
 */
import balloon from 'noto:balloon';
import flushed from 'noto:flushed-face';
import bull from 'noto:ox';
import heart from 'noto:red-heart';
import relieved from 'noto:relieved-face';
import scarf from 'noto:scarf';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import { circle, colours, drawn, fence, line, man, meadow, puff, shade, towel } from '../../look';
import { Level_606 } from './level';
import words from './words';

const HIM = { x: -185, y: -180 };
/**
 * The circle's offset and width do not follow from this, so another size for the man needs new
 * numbers there.
 */
const SIZE = 1.4;
const BULL = { x: 190, y: -170 };

const spot = drawn('spot', 96, 96, circle(48, 48, 46, shade(colours.red)), circle(48, 46, 44, colours.red));
/**
 * It lies at (-185, -212), beside the man in the scene and not inside him. The rule sends the rag
 * to the circle's position as it stands, which fits only while both have the same parent.
 */
const m2 = picture('circle', spot, { x: HIM.x, y: HIM.y - 32, width: 78 });
const m1 = picture('rag', towel('#8fb7c9'), { x: -40, y: 148, width: 190 });

const posts = drawn(
  'washing-line',
  560,
  330,
  line('M20 20V320M540 20V320', shade(colours.wood), 18),
  line('M20 30Q280 76 540 30', '#f6f0e2', 6),
);
/**
 * The group itself has no offset, so its children's places are those of the scene.
 */
const decoys = node('decoys', {}, [
  picture('0', balloon, { x: -240, y: -495, width: 130 }),
  picture('1', scarf, { x: 0, y: -495, width: 130 }),
  picture('2', heart, { x: 240, y: -495, width: 120 }),
]);

/** He scrapes, and snorts. */
const scrapes = clip(
  'scrapes',
  0.8,
  {
    bull: { x: { 0: 0, 0.4: [-18, 'quadIn'], 0.8: [0, 'quadOut'] }, angle: { 0: 0, 0.4: 4, 0.8: 0 } },
    breath: { scale: { 0: 0.4, 0.4: 1, 0.8: 0.4 }, opacity: { 0: 0, 0.3: 230, 0.8: 0 } },
  },
  0,
);
/**
 * Both bulls stand at the same place, so switching one off and the other on at time 0 looks like a
 * single bull turning round.
 */
const calms = clip('calms', 0.5, {
  angry: { active: { 0: false } },
  calm: { active: { 0: true }, angle: { 0: 0, 0.25: -5, 0.5: 0 } },
  'wearer/face': { frame: { 0: relieved } },
});

/**
 * The calm bull starts inactive, otherwise two would be seen at once. The rag comes last and so
 * covers the circle when it lands there.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: 10, sky: '#fde7b0', grass: '#c9c765', flowers: false, trees: 'none', sun: 'right' }),
    picture('fence', fence(700, '#e2b877'), { y: 30, width: 720 }),
    picture('line', posts, { x: -20, y: 90 }),
    node('angry', { ...BULL, with: [playing(scrapes)] }, [
      picture('bull', bull, { width: 330 }),
      picture('breath', puff(), { x: -175, y: 20, width: 90 }),
    ]),
    picture('calm', bull, { ...BULL, width: 330, active: false, scaleX: -1 }),
    man('wearer', { face: flushed, arms: 'up', shirt: colours.white }, { ...HIM, scale: SIZE }),
    m2,
    decoys,
    m1,
  ],
  mark: { x: 0, y: -330 },
  base: { moveResetNode: decoys },
  rules: [Level_606, { m1, m2 }],
  atTheWin: calms,
});
