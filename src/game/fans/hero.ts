/*
 * Builds the player's own figure and the speech bubble that goes with it. The figure carries a
 * clip in which face and hair tilt together between -5 and 5 degrees while the money bag swells to
 * 1.12; it ends on the values it began with, so a repeat shows no jump.
 */
import moneyBag from 'noto:money-bag';
import cool from 'noto:smiling-face-with-sunglasses';
import { clip, Figure, Label, label, type NodeData, type NodeValues, picture, use } from '../../engine';
import { boss, bubble, colours, TAIL } from '../../look';
import { RoleBubbleText } from './roleBubbleText';

/** He rocks on his heels, very pleased with himself. */
const pleased = clip(
  'pleased',
  2.4,
  {
    face: { angle: { 0: -5, 1.2: [5, 'sineInOut'], 2.4: [-5, 'sineInOut'] } },
    hair: { angle: { 0: -5, 1.2: [5, 'sineInOut'], 2.4: [-5, 'sineInOut'] } },
    item: { scale: { 0: 1, 1.2: [1.12, 'sineInOut'], 2.4: [1, 'sineInOut'] } },
  },
  0,
);

/** The player's own figure. */
export const hero = (values: NodeValues): NodeData =>
  boss(
    'hero',
    {
      face: cool,
      shirt: '#7c5cc4',
      trousers: '#7c5cc4',
      detailColour: colours.yellow,
      arms: ['hips', 'carry'],
      holds: moneyBag,
      holdsWidth: 104,
    },
    { ...values, with: [use(Figure, { clips: [pleased] })] },
  );

/** What the figure says now and then. */
export function heroSpeech(values: NodeValues): NodeData {
  // Raised by half of TAIL, to centre the text on the balloon without its tail.
  const bubbleText = label('bubbleText', '', { y: TAIL / 2, width: 250, height: 170, size: 36 });
  // The label starts empty; this component is given it to fill.
  const speaks = use(RoleBubbleText, { bubbleText: bubbleText.get(Label) });
  return picture('bubble', bubble(300, 200, 'left'), { ...values, with: [speaks] }, [bubbleText]);
}
