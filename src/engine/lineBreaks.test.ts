/*
 * Checks `brokenLines` through a table of texts, widths and expected lines, then the same breaking
 * through a `RichText`. Widths are counted in wide signs, so a `most` of 13 holds 13 Chinese signs
 * or 26 Latin letters.
 */
import { expect, test } from 'vitest';
import { brokenLines, phrased } from './lineBreaks';
import { Node } from './node';
import { RichText } from './richText';

/** Wide signs take one unit, others half of one. */
const widthOf = (text: string) =>
  [...text].reduce((width, sign) => width + (sign.charCodeAt(0) > 0x2e80 ? 1 : 0.5), 0);

// Bars in the last column stand for line ends. Calling `phrased` while the table is built stores
// its phrases in a map that the whole module shares, so they are known before the first row runs.
test.each([
  ['a short text stays on one line', '打中地鼠。', 13, '打中地鼠。'],
  [
    'lines are about as long as each other',
    'Where did Grandpa leave his glasses?',
    13,
    'Where did Grandpa|leave his glasses?',
  ],
  ['a pause is the best place', 'Dinner time! Leave no fly behind.', 13, 'Dinner time!|Leave no fly behind.'],
  ['Chinese breaks at pauses too', '要拍合照了，帮大家把眼睛装好。', 13, '要拍合照了，|帮大家把眼睛装好。'],
  ['what nobody knows breaks between any signs', '谁说地鼠会在洞里睡觉？', 6, '谁说地鼠会在|洞里睡觉？'],
  [
    'known phrases stay whole',
    phrased('車を|洗って|ワックスを|かけよう。'),
    13,
    '車を洗ってワックスを|かけよう。',
  ],
  ['also within another text', `第3题：${phrased('谁|是|地鼠')}。`, 5, '第3题：|谁是地鼠。'],
  [
    'and with numbers put in',
    phrased('マップの%d問目で|建築許可').replace('%d', '15'),
    10,
    'マップの15問目で|建築許可',
  ],
  ['no small kana begins a line', 'はーいチョコレート', 4, 'はーい|チョコ|レート'],
  ['no mark begins a line', '他说：“走！”', 4, '他说：|“走！”'],
  ['Korean breaks at spaces', '두더지가 꼭 굴속에 있을까?', 8, '두더지가 꼭|굴속에 있을까?'],
  ['a long word stays whole', 'a Reißverschluss', 5, 'a|Reißverschluss'],
  ['a long phrase does not', 'ありがとうございました', 6, 'ありがとうご|ざいました'],
])('%s', (_, text, most, lines) => {
  expect(brokenLines(text, most, widthOf).join('|')).toBe(lines);
});

test('rich text leaves no short rest on its last line', () => {
  const text = new Node('line').addComponent(RichText);
  // Fifteen wide signs at size 30 take 450, more than 400. Filling the first line would put 13
  // signs there and leave two; balancing breaks at the pause, 8 and 7.
  Object.assign(text, { maxWidth: 400, fontSize: 30, string: '一队小鸭过马路，我在指挥交通。' });
  text.arrange();
  expect(text.pieces.map((piece) => piece.text)).toEqual(['一队小鸭过马路，', '我在指挥交通。']);
});
