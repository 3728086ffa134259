/*
 * Builds the scene of level 194 and hands its nodes and components to the rules in `Level_194`.
 * The two people are children of one `couple` node, whose Figure holds the clips for both. The
 * clips find their targets by name below that node, so a new name for him, her, their faces or the
 * hearts must be changed in the tracks too. The box, the chocolates and the bubble stay separate
 * nodes, as the rules take each by itself.
 */
import hungry from 'noto:drooling-face';
import yummy from 'noto:face-savoring-food';
import guilty from 'noto:grimacing-face';
import charmed from 'noto:smiling-face-with-heart-eyes';
import proud from 'noto:smiling-face-with-smiling-eyes';
import hearts from 'noto:two-hearts';
import { Dialogue } from '../../component/dialogue';
import { level } from '../../component/level';
import { clip, Figure, Label, label, node, picture, Sprite, use } from '../../engine';
import { bedroom, bubble, colours, girl, student, TAIL } from '../../look';
import { doorClose, gulp } from '../../sound';
import { Level_194 } from './level';
import { CUPS, chocolates, openBox, shutBox, tableTop } from './pictures';
import words from './words';

/**
 * Both the box and the chocolates are placed from this, so they move together when it changes.
 */
const BOX = { x: 0, y: -306 };
/** The chocolates have their origin where his mouth is reached by the way that the rules tell. */
const ORIGIN = { x: -74.4, y: -171 };
const HIM = { x: -100, y: -44, scale: 1.5 };

const him = student(
  'him',
  { face: hungry, shirt: colours.cool, detail: 'stripes', detailColour: colours.white, arms: 'hang' },
  HIM,
);
const her = girl('her', { face: charmed, arms: 'up', build: 'adult' }, { x: 560, y: -44, scale: 1.36 });

/**
 * The sway ends at the angle where it starts, -2, so that one round joins the next without a jerk.
 */
const idle = clip(
  'idle',
  2.4,
  { 'him/face': { angle: { 0: -2, 1.2: [2, 'sineInOut'], 2.4: [-2, 'sineInOut'] } } },
  0,
);
/**
 * Two bites, each a short squeeze to 0.94. The angle is set to 0 because idle may have left the
 * head tilted.
 */
const munch = clip('munch', 0.7, {
  'him/face': {
    frame: { 0: yummy, 0.7: hungry },
    angle: { 0: 0 },
    scaleY: { 0: 1, 0.12: 0.94, 0.24: 1, 0.36: 0.94, 0.48: 1 },
  },
});
const sorry = clip('sorry', 0.3, { 'him/face': { frame: { 0: guilty }, angle: { 0: 0 } } });
/**
 * He steps aside first, from the place where he stands; she waits at 560 until 0.2 and arrives at
 * 0.8, and only then do the hearts grow.
 */
const present = clip('present', 1.2, {
  'him/face': { frame: { 0: proud }, angle: { 0: 0 } },
  him: { x: { 0: HIM.x, 0.5: [-176, 'quadInOut'] } },
  her: { x: { 0: 560, 0.2: 560, 0.8: [170, 'backOut'] } },
  hearts: { active: { 0: false, 0.8: true }, scale: { 0: 0, 0.8: 0, 1.2: [1, 'backOut'] } },
});
const couple = node('couple', { with: [use(Figure, { clips: [idle, munch, sorry, present] })] }, [
  him,
  her,
  picture('hearts', hearts, { x: 0, y: 228, width: 130, active: false }),
]);

const boxNode = picture('box', openBox, BOX);
/**
 * Cups are measured from the box, but children from ORIGIN, hence the subtraction. A cup at (0, 0)
 * gives (74.4, -129) here, which is (0, -300) in the scene: 6 above the middle of the box. Each
 * chocolate needs a cup of the same index.
 */
const chocolatesNode = node(
  'chocolates',
  ORIGIN,
  chocolates.map((frame, index) =>
    picture(`chocolate${index}`, frame, {
      x: BOX.x + CUPS[index].x - ORIGIN.x,
      y: BOX.y + CUPS[index].y - ORIGIN.y + 6,
      width: 104,
    }),
  ),
);

const line = label('line', words.thought.zh, { y: TAIL / 2, width: 270, height: 80, size: 42 });
const says = picture(
  'says',
  bubble(310, 104, 'left'),
  { x: 200, y: 218, with: [use(Dialogue, { label: line.get(Label) })] },
  [line],
);
const bgNode = bedroom({ wall: '#c9e4f5', pattern: 'dots', window: false, floor: '#d7a98a', horizon: -250 });

export default level({
  words,
  scene: [bgNode, couple, picture('table', tableTop, { y: -206, anchorY: 1 }), boxNode, chocolatesNode, says],
  mark: { x: 222, y: -500 },
  rules: [
    Level_194,
    {
      boxSound: doorClose,
      biteSound: gulp,
      bgNode,
      boxNode,
      chocolatesNode,
      closeBoxSprite: boxNode.get(Sprite),
      closeBoxSpriteFrame: shutBox,
      dialogue: says.get(Dialogue),
      couple: couple.get(Figure),
    },
  ],
});
