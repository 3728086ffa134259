/*
 * Checks how texts, pictures and clips follow the player's language. A table of three rows stands
 * in for the game's texts, and the tests share one Language instance, which is put back to Chinese
 * after each. Most of them set the language, put something into a fresh scene and read what it
 * shows.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { settled } from '../../test/time';
import { Cfg, rows } from '../config';
import {
  ClipPlayer,
  clip,
  engine,
  find,
  instantiate,
  Label,
  label,
  node,
  replaceHost,
  resources,
  use,
} from '../engine';
import { AnimationLanguage, ExSprite, Language } from './index';

const own = [
  { zh: '第%d关', en: 'Level %d', tw: '第%d關', ja: 'レベル%d', ko: '레벨 %d', de: 'Level %d' },
  { zh: '提示', en: 'Hint', tw: '提示', ja: 'ヒント', ko: '힌트', de: 'Tipp' },
  { zh: '两行', en: 'two<br/>lines<br/>', tw: '兩行', ja: '二行', ko: '두 줄', de: 'zwei' },
];

beforeAll(() => {
  Cfg.Language.initByMap(rows(own.map((text, id) => ({ id, ...text }))));
});
// The language outlives a test, so one left on would change what the next test reads.
afterEach(() => {
  engine.clear();
  Language.instance.lan = 'zh';
});

const shown = (text: unknown, style = {}) => {
  engine.openScene(null);
  const made = instantiate(label('text', String(text), { style }));
  find('Canvas')!.add(made);
  return made.get(Label);
};

// Only English and Japanese are picked out of the tag; zh-TW and fr-FR both end as zh.
test.each([
  ['en-US', 'en', 'Hint'],
  ['ja', 'ja', 'ヒント'],
  ['zh-TW', 'zh', '提示'],
  ['fr-FR', 'zh', '提示'],
])('a device in %s shows %s', (tag, lan, text) => {
  const restore = replaceHost({ language: () => tag });
  Language.instance.init();
  restore();
  expect([Language.instance.lan, shown('提示').string]).toEqual([lan, text]);
});

// The repeated 'en' makes the last language equal to the current one. The dictionary first blanks
// 'Hint' and then maps it to itself, so the text must survive that.
test('labels that are there follow each change of language', () => {
  const text = shown('提示');
  const seen = (['en', 'zh', 'ja', 'en', 'en', 'zh'] as const).map((lan) => {
    Language.instance.lan = lan;
    return text.string;
  });
  expect(seen).toEqual(['Hint', '提示', 'ヒント', 'Hint', 'Hint', '提示']);
});

// Both signs of 提示 typed means the whole text, so all four letters of Hint show; one sign typed
// stays one letter.
test.each([
  [2, 'stands whole', 'Hint'],
  [1, 'goes on', 'H'],
])('of two signs %i are typed: in a longer language the text %s', (typed, _, read) => {
  const text = shown('提示');
  text.revealed = typed;
  Language.instance.lan = 'en';
  expect(text.lines.join('').slice(0, text.revealed)).toBe(read);
});

// The word 'constructor' must find no entry in the dictionary, and only the first <br/> of a text
// becomes a line break.
test('a text of the shown language stays, others are shown as they are', () => {
  Language.instance.lan = 'en';
  const text = shown('Hint');
  for (const [given, read] of [
    ['Hint', 'Hint'],
    ['constructor', 'constructor'],
    [7, '7'],
    ['两行', 'two\nlines<br/>'],
  ]) {
    text.string = given;
    expect(text.string).toBe(read);
  }
});

// Equal heights of 40 gain 20 and give 60; a line of 41 is left alone.
test('a line as high as its letters gets room', () => {
  expect(shown('a', { fontSize: 40, lineHeight: 40 }).lineHeight).toBe(60);
  expect(shown('a', { fontSize: 40, lineHeight: 41 }).lineHeight).toBe(41);
});

// The string '5' can't fill a %d, so it goes to the end: 'Level %d 5'. '$&' must come out as
// written, not as a replacement pattern.
test.each([
  [[], ''],
  [['提示'], 'Hint'],
  [['第%d关', 5], 'Level 5'],
  [['第%d关', '5'], 'Level %d 5'],
  [['%s', '提示'], 'Hint'],
  [['%s', '$&'], '$&'],
  [['%d%', 30], '30%'],
  [['提示', 1, 2], 'Hint 1 2'],
  [['%d天%d时%d分%d秒', 1, 2, 3, 4], '1天2时3分4秒'],
])('%j becomes "%s"', (parts, text) => {
  Language.instance.lan = 'en';
  expect(Language.formatStr(...parts)).toBe(text);
});

test('a picture takes the word of the language, or stays as it is', async () => {
  const picture = (name: string) => ({ name, width: 10, height: 10, svg: '' });
  const word = picture('word');
  // Only 'go' has a word to load; 'stop' finds none and keeps its own frame.
  resources.provide('picture', (path) => (path === 'vipra3/ui/word/en/go' ? () => word : null));
  Language.instance.lan = 'en';
  engine.openScene(null);
  const made = ['go', 'stop'].map((name) =>
    instantiate(node(name, { opacity: 90, with: [use(ExSprite, { frame: picture(name) })] })),
  );
  for (const each of made) find('Canvas')!.add(each);
  // The picture hides before its first wait, so this holds right after it is added; the opacity of
  // 90 comes back once loading ends, with or without a word.
  expect(made.map(({ opacity }) => opacity)).toEqual([0, 0]);
  await settled();
  expect(made.map(({ opacity }) => opacity)).toEqual([90, 90]);
  expect(made.map((each) => each.get(ExSprite).frame!.name)).toEqual(['word', 'stop']);
});

test('the clip of the language plays; a node without clips is left alone', () => {
  Language.instance.lan = 'en';
  // The zh clip sets x to 1 and the en clip to 2, so x tells which one played.
  const clips = (['zh', 'en'] as const).map((name, x) => clip(name, 0.1, { '.': { x: { 0: x + 1 } } }));
  const scene = engine.openScene(null);
  const [still, moving] = [[], [use(ClipPlayer, { clips })]].map((players) =>
    scene.add(instantiate(node('hint', { with: [...players, use(AnimationLanguage)] }))),
  );
  for (let step = 0; step < 3; step++) engine.step();
  expect([still.x, moving.x]).toEqual([0, 2]);
});
