/*
 * Sets up a stage with a man, two buttons and three showers of coins and banknotes. The showers
 * differ only in the number they are made from, which shifts the delays and columns of their
 * pieces. They start invisible, and the level's rule gets their Figures in order, together with
 * the hidden bubble. The money button calls the rule's handler, while the strength button counts
 * as a wrong answer.
 */
import banknote from 'noto:dollar-banknote';
import strong from 'noto:flexed-biceps';
import moneyBag from 'noto:money-bag';
import cool from 'noto:smiling-face-with-sunglasses';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { button, ClipPlayer, clip, Figure, label, node, type PartMotion, picture, use } from '../../engine';
import { bubble as bubblePicture, buttonOf, coin, colours, man, stage, TAIL, tile } from '../../look';
import { Level_174 } from './level';
import words from './words';

/**
 * It shares no factor with the 7 and the 5 below, so within a shower no two pieces have the same
 * delay or the same column.
 */
const PIECES = 16;
/**
 * The last piece starts at 15 * 0.05 = 0.75 and is down at 1.45, so a shorter clip would cut its
 * fall off.
 */
const SECONDS = 1.5;

/** A shower: its pieces fall at different times, and turn. */
const shower = (number: number) => {
  // These names tie the tracks of the clip to the pictures; in shower 1, piece1 waits 10 * 0.05 =
  // 0.5 seconds and is down at 1.2.
  const names = Array.from({ length: PIECES }, (_, index) => `piece${index}`);
  const fall = (index: number): PartMotion => {
    const from = ((index * 7 + number * 3) % PIECES) * 0.05;
    return {
      y: { 0: 1000, [from]: 1000, [from + 0.7]: [-1050, 'quadIn'] },
      angle: { 0: index * 40, [SECONDS]: index * 40 + 260 },
    };
  };
  const falls = clip(
    String(number),
    SECONDS,
    Object.fromEntries(names.map((name, index) => [name, fall(index)])),
  );
  const rests = clip('rests', 0.1, {});
  return node(
    `shower${number}`,
    { opacity: 0, with: [use(Figure, { clips: [rests, falls] })] },
    names.map((name, index) =>
      picture(name, index % 3 === 0 ? coin : banknote, {
        x: ((index * 5 + number * 2) % PIECES) * 46 - 345,
        y: 1000,
        width: index % 3 === 0 ? 66 : 104,
      }),
    ),
  );
};
const showers = [1, 2, 3].map(shower);

const HIM = { x: 0, y: -110 };
/**
 * The single scale key sets the icon to 1, in case the beckoning left it enlarged.
 */
const rejoices = clip('rejoices', 0.6, {
  man: { y: hops(HIM.y, 40) },
  'money/icon': { scale: { 0: 1 } },
});
/** Between the showers his money beckons: there is more of it. */
const normal = clip(
  'normal',
  0.9,
  {
    man: { y: { 0: HIM.y } },
    'money/icon': { scale: { 0: 1, 0.15: [1.25, 'quadOut'], 0.4: [1, 'quadIn'], 0.9: 1 } },
  },
  0,
);

const bubble = picture('bubble', bubblePicture(370, 150, 'left'), { x: 150, y: 250, active: false }, [
  label('rich', "I'M RICH!", { y: TAIL / 2, size: 56, color: colours.ink, style: { plain: true } }),
]);
const key = (name: string, icon: typeof strong, x: number) =>
  buttonOf(
    name,
    tile(170, colours.paper),
    { icon, iconWidth: 116 },
    { x, y: -460, with: [button({ pressScale: 1.08 })] },
  );
const strength = key('strength', strong, -120);
const money = key('money', moneyBag, 120);

/**
 * Later entries are drawn in front, so the showers fall before the man and the buttons.
 */
export default level({
  words,
  scene: [
    stage({}),
    man('man', { face: cool, arms: 'out', detail: 'tie', shirt: colours.purple }, { ...HIM, scale: 1.4 }),
    strength,
    money,
    ...showers,
    bubble,
  ],
  mark: { x: -230, y: 200 },
  rules: [Level_174, { dragons: showers.map((each) => each.get(Figure)), bubble }],
  clicks: { onBtnMoneyClick: money, showWrong: strength },
  with: [use(ClipPlayer, { clips: [rejoices, normal] })],
});
