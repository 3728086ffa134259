/*
 * Builds the scene of the apple level and hands its nodes to the rules. The same list of places
 * serves the apples and the ladybird, so she lies exactly on her apple. Finished joins and the
 * line to the finger have a drawing each, because the second is cleared again and again while the
 * first has to stay.
 */
import ladybird from 'noto:lady-beetle';
import apple from 'noto:red-apple';
import { commonWords } from '../../component/common';
import { level } from '../../component/level';
import { button, ClipPlayer, clip, Drawing, node, picture, use } from '../../engine';
import { box, buttonOf, colours, drawn, paper, pill, shade, tint } from '../../look';
import { apples } from './apples';
import { Level_684 } from './level';
import words from './words';

/** The ladybird's apple. */
const TAKEN = 17;

/**
 * The order of the children matters: the rules work out row and column from the index, so 17 is
 * row 3, column 2. The name "1" marks the apple that cannot be joined while the ladybird is
 * active.
 */
const appleRoot = node(
  'apples',
  { width: 750, height: 760 },
  apples.map((place, index) =>
    picture(index === TAKEN ? '1' : `apple${index}`, apple, { ...place, width: 84 }),
  ),
);
// Small enough to show that there is an apple under it, too.
const red = node('ladybird', { ...apples[TAKEN], width: 92, height: 92 }, [
  picture('beetle', ladybird, { x: 8, y: 4, width: 62 }),
]);
const joins = node('joins', { with: [use(Drawing, { lineWidth: 20, strokeColor: '#6f9b3c' })] });
const live = node('live', { with: [use(Drawing, { lineWidth: 12, strokeColor: '#a9cf62' })] });
const submit = buttonOf(
  'confirm',
  pill(260, 92),
  { text: commonWords.confirm.zh },
  { y: -510, with: [button()] },
);

const crate = drawn(
  'crate',
  710,
  720,
  box(0, 10, 710, 710, shade('#c99a5e'), 36),
  box(0, 0, 710, 704, '#c99a5e', 36),
  box(22, 22, 666, 660, tint('#e9c791', 0.25), 24),
);
/**
 * Lifts her by 120 in the same 0.3 seconds in which the rules fade her out. The track finds her by
 * the node name "ladybird".
 */
const away = clip('away', 0.3, { ladybird: { y: { 0: apples[TAKEN].y, 0.3: apples[TAKEN].y + 120 } } });

/**
 * Both drawings come before the apples, so the lines run beneath them; the ladybird comes after,
 * on top of her apple.
 */
export default level({
  words,
  scene: [
    paper({ colour: '#cfe6b4' }),
    picture('crate', crate, { y: -44 }),
    joins,
    live,
    appleRoot,
    red,
    submit,
  ],
  mark: { x: 250, y: -510 },
  rules: [Level_684, { appleRoot, red, graphics: joins.get(Drawing), graphics2: live.get(Drawing) }],
  clicks: { submitHandle: submit },
  with: [use(ClipPlayer, { clips: [away] })],
  prompt: { size: 40, color: colours.ink },
});
