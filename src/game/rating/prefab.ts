/*
 * Builds the rating page as a tree of nodes: a sentence in two layouts, a row of empty stars, an
 * OK button and a cover to drag. Rating receives them, and on loading hides the stars and the
 * button and leaves one layout visible. Its drop point is a fixed coordinate, so the labels here
 * can't move without it.
 */
import finger from 'noto:backhand-index-pointing-up';
import heart from 'noto:red-heart';
import { label, type NodeValues, node, picture, prefab, Sprite, use } from '../../engine';
import { card, colours, disc, noStar, paper, question, star } from '../../look';
import { pillButton } from '../widget';
import shared from '../words';
import { Rating } from './rating';
import { Stars } from './stars';
import words from './words';

const big = { size: 84, color: colours.ink, height: 104, width: 560 };

/** The languages lie apart, each in the middle of its own card. */
const ground = (x: number) => picture('card', card(640, 360, colours.white), { x });
// With the heart on the "not", the sentence says the opposite.
const languageZH = node('languageZH', {}, [
  ground(28),
  label('line1', '我很 不 喜欢', { ...big, x: 26, y: 40, style: { plain: true } }),
  label('line2', '这个游戏', { ...big, x: 26, y: -66, style: { plain: true } }),
]);
const languageEN = node('languageEN', {}, [
  ground(-2),
  label('line1', words.first.zh, { ...big, y: 106 }),
  label('line2', words.middle.zh, { ...big, y: 0, width: 112 }),
  label('line3', words.last.zh, { ...big, y: -106 }),
]);
/**
 * Rating places this node by language: at (-28, 124), the first Chinese line's (26, 40) lands on
 * (-2, 164), exactly where the cover belongs.
 */
const imgText = node('imgText', { with: [use(Sprite)] }, [languageZH, languageEN]);
const cover = (name: string, values: NodeValues) =>
  picture(name, disc(118, colours.pink), values, [picture('heart', heart, { y: 5, width: 82 })]);
const mask = cover('mask', { y: -250 });
/**
 * The copy sits at this node's origin, so moving the node to the drop point lays the copy there.
 */
const guideHand = node('guideHand', {}, [
  cover('copy', { opacity: 190 }),
  picture('finger', finger, { x: 38, y: -14, width: 110, anchorY: 1, angle: 55 }),
]);
/**
 * Stars counts by child order, so the row must run from left to right: place -2 gives star1 at x
 * -232, place 2 gives star5 at 232.
 */
const row = [-2, -1, 0, 1, 2].map((place) =>
  picture(`star${place + 3}`, noStar, { x: place * 116, width: 104 }),
);
const stars = node('stars', { y: -130, with: [use(Stars, { full: star, empty: noStar })] }, row);
const btnOK = pillButton('btnOK', { text: shared.ok.zh, width: 280 }, { y: -290 });

const rating = use(Rating, {
  stars: stars.get(Stars),
  mask,
  guideHand,
  btnOK,
  imgText: imgText.get(Sprite),
  languageEN,
  languageZH,
});

export default prefab(
  node('kvorm_qev_level_f100000', { width: 750, height: 2000, with: [rating] }, [
    paper({ pattern: 'waves' }),
    label('lblTitle', words.prompt.zh, { ...question, y: 470, width: 690, height: 130 }),
    imgText,
    stars,
    btnOK,
    mask,
    guideHand,
  ]),
);
