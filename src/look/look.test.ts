/*
 * Turns what the look exports into pictures once, at load, and runs the SVG and frame checks over
 * that shared list. A maker that throws therefore stops the whole file, not one test. The
 * remaining tests cover single rules: shadows, changed looks and the parts of a role.
 */
import { expect, test } from 'vitest';
import { cutsOf } from '../../test/hands/cuts';
import { instantiate, type NodeData, type Picture, Sprite } from '../engine';
import * as look from '.';
import { boy, changeLooks, king, role } from './cast';
import { bodyPicture } from './cast/body';
import { builds } from './cast/build';

/**
 * A node is flattened into one picture and a picture stays as it is; anything else, such as a
 * colour table or an uncalled function, gives undefined and is passed over.
 */
const pictureOf = (made: unknown): Picture | undefined => {
  const { components, svg } = (made ?? {}) as Partial<NodeData & Picture>;
  if (components) return look.flattened('whole', 750, 2000, made as NodeData);
  return svg === undefined ? undefined : (made as Picture);
};

/** The tags of a text that are not closed in their order. */
function unclosed(svg: string): string[] {
  // A stack of open tags: `<g><path/></g>` leaves it empty, while `<g></a>` leaves `g` and `/a`,
  // as a closing tag that doesn't match is kept with its slash.
  const open: string[] = [];
  for (const [, closes, name, isWhole] of svg.matchAll(/<(\/?)(\w+)(?:[^>"]|"[^"]*")*?(\/?)>/g)) {
    if (closes && open.at(-1) === name) open.pop();
    else if (!isWhole) open.push(closes + name);
  }
  return open;
}

/** Makers that can't do without options, or give no picture. */
const options: Record<string, unknown[]> = {
  backdrop: ['empty', ''],
  darkBackdrop: ['empty', ''],
  bubble: [300, 120],
  thought: [300, 200],
  card: [200, 100],
  panel: [200, 100],
  slot: [100, 100],
  barGround: [300],
  barFilling: [300],
  pipe: ['corner'],
  framedPicture: [look.star],
  hairPicture: ['long', '#123456'],
  hatPicture: ['crown'],
  wordCard: ['word', '太聪明了'],
  says: ['words', 'Hello!'],
  buttonOf: ['go', look.pill(), { text: 'Go', icon: look.nextIcon }],
  greyed: [look.star],
  dimmed: [look.star],
  silhouette: [look.star],
};

/**
 * `length` counts only parameters before the first default, so makers with 0 can be called with
 * nothing. Those that need arguments must be listed in `options`, or they are skipped; roles are
 * known by their `looks`.
 */
const pictures = Object.entries(look).flatMap(([name, value]) => {
  const isMaker = typeof value === 'function' && (name in options || value.length === 0 || 'looks' in value);
  const made = isMaker ? (value as (...given: unknown[]) => unknown)(...(options[name] ?? [])) : value;
  // An array such as `confetti` becomes one entry for each picture, all under the same name.
  return [made].flat().map((item) => [name, pictureOf(item)] as const);
});

test('every picture of the look is sound SVG', () => {
  // Written as `!(width > 0)` so that a width of NaN is faulty too.
  const faulty = pictures.filter(
    ([, picture]) =>
      picture &&
      (/NaN|undefined|null/.test(picture.svg) || unclosed(picture.svg).length > 0 || !(picture.width > 0)),
  );
  expect(faulty.map(([name]) => name)).toEqual([]);
  // Without this, a list in which no picture was recognised would pass as faultless.
  expect(pictures.filter(([, picture]) => picture).length).toBeGreaterThan(150);
});

test('every drawing fits into its frame', () => {
  const poses = [
    'hang',
    'up',
    'wave',
    'hips',
    'point',
    'reach',
    'out',
    'hold',
    'crossed',
    'chin',
    'carry',
  ] as const;
  // Arms and legs are varied separately: 11 arm poses and 4 leg poses make 15 bodies for each
  // build, the latter with a cape.
  const bodies = (Object.keys(builds) as (keyof typeof builds)[]).flatMap((build) => [
    ...poses.map((arms) => [`${build}, ${arms}`, bodyPicture({ build, arms })] as const),
    ...(['walk', 'run', 'sit', 'kneel'] as const).map(
      (legs) => [`${build}, ${legs}`, bodyPicture({ build, legs, cape: '#123456' })] as const,
    ),
  ]);
  const cut = [...pictures, ...bodies].filter(([, picture]) => picture && cutsOf(picture).length > 0);
  expect(cut.map(([name]) => name)).toEqual([]);
});

test('a shadow ends within its drawing', () => {
  // At y 90 a radius of 17 fits into a height of 200, but would reach 107 in one of 100, so 10 is
  // expected there.
  const heights = [200, 100].map(
    (height) => /ry="(.+?)"/.exec(look.drawn('box', 300, height, look.shadow(150, 90, 100)).svg)?.[1],
  );
  expect(heights).toEqual(['17', '10']);
});

test('a person can change looks and stays in place', () => {
  const person = instantiate(boy('boy', { arms: 'hang' }, { x: 30, y: -200 }));
  const face = person.child('face')!;
  // Taken before the change, as the later checks compare against them.
  const [before, faceY] = [person.child('body')!.get(Sprite).frame!, face.y];
  changeLooks(person, { ...boy.looks, arms: 'up' });
  const body = person.child('body')!;
  expect(body.get(Sprite).frame!.height).toBeGreaterThan(before.height);
  // The node's size has to follow the new, taller frame, while the person and the face keep their
  // places.
  expect([body.width, body.height]).toEqual([body.get(Sprite).frame!.width, body.get(Sprite).frame!.height]);
  expect([person.x, person.y, face.y]).toEqual([30, -200, faceY]);
});

test('a role keeps what is not changed', () => {
  const names = (made: NodeData) => made.children.map(({ name }) => name);
  // The order of the children is checked as well as their presence: changing only the arms must
  // keep the king's beard and hat.
  expect(names(king('king', { arms: 'hips' }))).toEqual(['body', 'face', 'beard', 'hat']);
  expect(names(role({ hair: 'bob' })('x', { hat: 'cap' }))).toEqual(['body', 'face', 'hair', 'hat']);
});
