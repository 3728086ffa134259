import finger from 'noto:backhand-index-pointing-up';
import { clip, type NodeData, node, type Picture, picture, playing } from '../../engine';
import type { LevelWords } from '../../language/text';
import { colours } from '../../look';
import { kiss } from '../../sound';
import { hearts } from '../hearts';
import { type LevelScene, level } from '../level';
import { Level_404 } from './kiss';
import { lips } from './pictures';

/** The place is larger than the screen, so that it can move behind the lady. */
const PLACE = 1.25;
/** Her kiss reaches a little beyond her lips, most of all upwards: nobody holds him quite still against the drift. */
const REACH = { y: 30, width: 250, height: 240 };
/** How small the suitor sets out. */
const FAR = 0.6;

interface Spot {
  x: number;
  y: number;
}

interface Courtship {
  words: LevelWords;
  /** A backdrop, and what else moves with it, in the backdrop's own measure. */
  place: readonly NodeData[];
  /** The lady and all round her, from the rear to the front. Her own mouth is hidden by her lips. */
  lady: readonly NodeData[];
  lips: Spot & { colour?: string };
  /** Who comes to kiss her, seen from behind. His lips are above his middle. */
  suitor: Spot & { frame: Picture; width: number; lips: Spot };
  /** Where the right mark stands. */
  mark: Spot;
  /** The question's colour. */
  ink?: string;
}

/** A lady waits for a kiss, and somebody small is on his way. */
export function courtship({
  words,
  place,
  lady,
  lips: hers,
  suitor,
  mark,
  ink = colours.ink,
}: Courtship): LevelScene {
  const bgNode = node('place', { scale: PLACE }, place);
  const lipsNode = picture('lips', lips(hers.colour), { x: hers.x, y: hers.y }, [node('reach', REACH)]);
  const { x, y } = suitor.lips;
  const smallLipsNode = picture('smallLips', lips(hers.colour), { width: 46 });
  // He grows round his lips, so that they stay where he was held to her.
  const size = { width: 180, height: 200 };
  const roleNode = node(
    'suitor',
    {
      x: suitor.x + x * FAR,
      y: suitor.y + y * FAR,
      scale: FAR,
      ...size,
      anchorX: 0.5 + x / size.width,
      anchorY: 0.5 + y / size.height,
    },
    [picture('body', suitor.frame, { x: -x, y: -y, width: suitor.width }), smallLipsNode],
  );
  const hand = { x: suitor.x + 16, y: suitor.y - 96 };
  /** Halfway to her, again and again. */
  const leads = clip(
    'leads',
    2,
    {
      '.': {
        x: { 0.4: hand.x, 1.4: [(hand.x + hers.x) / 2, 'sineInOut'] },
        y: { 0.4: hand.y, 1.4: [(hand.y + hers.y) / 2, 'sineInOut'] },
        opacity: { 1.4: 255, 1.8: 0 },
      },
    },
    0,
  );
  const fingerNode = picture('hand', finger, { ...hand, width: 84, with: [playing(leads)] });
  const aixin = hearts('love', { width: 340, rise: 230 }, { x: hers.x, y: hers.y + 10, active: false });
  return level({
    words,
    scene: [bgNode, ...lady, lipsNode, roleNode, fingerNode, aixin],
    prompt: { color: ink },
    mark,
    rules: [Level_404, { roleNode, lipsNode, smallLipsNode, bgNode, aixin, fingerNode, kissSound: kiss }],
  });
}
