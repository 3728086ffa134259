/*
 * Lays out a boy and a girl who stand apart under a mirror ball, with an empty node between them
 * and three small pictures above. The two figures and the node between go to Level_705 as m1, m2
 * and m3, along with the dance tune. Each note carries a clip of its own, while the dancing clip
 * belongs to the level's ClipPlayer and finds its targets by their names in the scene.
 */
import flushed from 'noto:flushed-face';
import grinning from 'noto:grinning-face-with-big-eyes';
import shoe from 'noto:high-heeled-shoe';
import mirrorBall from 'noto:mirror-ball';
import musicalNote from 'noto:musical-note';
import rose from 'noto:rose';
import blushing from 'noto:smiling-face-with-smiling-eyes';
import gift from 'noto:wrapped-gift';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, picture, playing, use } from '../../engine';
import { boy, colours, girl, silhouette, stage } from '../../look';
import { danceTune } from '../../sound';
import { Level_705 } from './level';
import words from './words';

const SIZE = 1.35;

const m1 = node('he', { x: -255, y: -180, width: 170, height: 340 }, [
  boy('boy', { face: flushed, shirt: colours.cool }, { scale: SIZE }),
  node('hisHand', { x: 50, y: -40, width: 90, height: 130 }),
]);
const m2 = node('she', { x: 215, y: -180, width: 170, height: 340 }, [
  girl('girl', { face: blushing }, { scale: SIZE }),
  // Wide enough for him to be dropped anywhere on her, or in the middle of the light.
  node('herHand', { y: -40, width: 460, height: 260 }),
]);
/**
 * No picture, just a place on the same height as both figures: x 5 is 260 to the right of him and
 * 210 to the left of her.
 */
const m3 = node('beside', { x: 5, y: -180 });
const decoys = node('decoys', {}, [
  picture('0', rose, { x: -190, y: -480, width: 130 }),
  picture('1', shoe, { x: 0, y: -485, width: 120 }),
  picture('2', gift, { x: 190, y: -480, width: 140 }),
]);
const bright = silhouette(musicalNote, colours.yellow);
/** The music is there already. */
const notes = [-270, -140, 150, 290].map((x, index) => {
  // Staggers the notes: index 0 to 3 gives 0, 1.5, 1 and 0.5 seconds. The latest ends at 1.5 + 0.9
  // = 2.4, exactly the length of the clip, so a later start would need a longer clip.
  const start = 0.5 * ((index * 3) % 4);
  const floating = clip(
    'floating',
    2.4,
    {
      '.': {
        scale: { 0: 0, [start]: 0, [start + 0.2]: [1, 'backOut'], [start + 0.7]: 1, [start + 0.9]: 0 },
        angle: { [start]: -14, [start + 0.9]: 14 },
      },
    },
    0,
  );
  // Scale 0 agrees with the first key of the clip, so a note stays hidden until its own start.
  return picture(`note${index}`, bright, {
    x,
    y: 70 + (index % 2) * 80,
    width: 60,
    scale: 0,
    with: [playing(floating)],
  });
});

/**
 * The paths must match the node names above. The ball's angle is 0 at both ends, so it finishes as
 * it began.
 */
const dancing = clip('dancing', 3.2, {
  'he/boy/face': { frame: { 0: grinning } },
  'she/girl/face': { frame: { 0: grinning } },
  ball: { angle: { 0: 0, 0.8: 8, 1.6: -8, 2.4: 8, 3.2: 0 } },
});

const ground = stage();

export default level({
  words,
  scene: [ground, picture('ball', mirrorBall, { y: 215, width: 170 }), ...notes, m3, m2, m1, decoys],
  mark: { x: 0, y: -470 },
  base: { bgNode: [ground], needClickAudioNode: [m2], moveResetNode: decoys },
  rules: [Level_705, { m1, m2, m3, jingle: danceTune }],
  with: [use(ClipPlayer, { clips: [dancing] })],
});
