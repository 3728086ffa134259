/*
 * Lays out the cheat panel: a grid of general buttons, a row with two input fields, and a grid for
 * the idle mode that uses those fields. Node names tie the layout to UICheatView, which finds its
 * buttons, fields and language caption by them.
 */
import { Label, label, type NodeData, picture, use } from '../../engine';
import { colours, panel } from '../../look';
import { dialog, pillButton } from '../widget';
import { InputField } from './inputField';
import { UICheatView } from './view';
import words from './words';

const HEIGHT = 920;
/**
 * Rows go down from here by ROW. Ten buttons fill five rows, from 340 to -44; the fields follow at
 * 340 - 480 = -140, and the idle buttons at -236 and -332. An eleventh button would land on the
 * fields.
 */
const TOP = 340;
const ROW = 96;

/**
 * Each name must match a key in the view's clickHandlers, or the button gets no handler.
 */
const buttons: readonly (readonly [name: string, text: string, colour?: string])[] = [
  ['btnOpenAllLevel', words.openAll.zh],
  ['btnShowLevelID', words.levelID.zh],
  ['btnKey1', 'key+1', colours.warm],
  ['btnKey100', 'key+100', colours.warm],
  ['btnAddPower', words.power.zh, colours.warm],
  ['btnChangeLanguage', words.chinese.zh, colours.cool],
  ['btnFullAd', words.fullAd.zh, colours.fresh],
  ['btnAdSuc', words.adSuccess.zh, colours.fresh],
  ['btnOpenDebug', words.log.zh, colours.steel],
  ['btnClose', words.close.zh, colours.steel],
];
const idle: typeof buttons = [
  ['btnSetAdviserLevel', words.adviser.zh, colours.purple],
  ['btnSetOfficeLevel', words.office.zh, colours.purple],
  ['btnSetOfficeCanUnlock', words.officeUnlock.zh, colours.purple],
  ['btnSetGold', words.gold.zh, colours.purple],
];

/** Two buttons side by side, from a height downwards. */
const grid = (list: typeof buttons, top: number): NodeData[] =>
  list.map(([name, text, colour], index) =>
    pillButton(
      name,
      { width: 278, height: 76, colour },
      { x: index % 2 ? 147 : -147, y: top - Math.floor(index / 2) * ROW },
      [
        label(name === 'btnChangeLanguage' ? 'lblLanguage' : 'caption', text, {
          y: 4,
          width: 242,
          height: 50,
          size: 34,
          color: colours.white,
        }),
      ],
    ),
  );

const field = (name: string, placeholder: string, x: number): NodeData => {
  const text = label('text', placeholder, { width: 220, height: 50, style: { plain: true } });
  // The field is handed this very label, so what it writes appears inside its own box.
  const input = use(InputField, { label: text.get(Label), placeholder });
  return picture(name, panel(278, 70, colours.white, 18), { x, y: TOP - 5 * ROW, with: [input] }, [text]);
};

export default dialog(
  'UICheatView',
  { view: use(UICheatView), title: words.title.zh, height: HEIGHT, colour: colours.steel },
  [
    ...grid(buttons, TOP),
    field('eID', 'ID', -147),
    field('eValue', 'Value', 147),
    ...grid(idle, TOP - 6 * ROW),
  ],
);
