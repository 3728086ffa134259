/*
 * Builds the badge as one node with five alternative parts, and hands the same parts to
 * `LevelMark`, which switches them. Each part is therefore named twice below, as a child and in
 * `marks`; a part missing from `marks` would never be shown.
 */
import { Label, label, node, picture, prefab, use } from '../../engine';
import { checkIcon, colours, lock, newDot, panel, small } from '../../look';
import { LevelMark } from './levelMark';
import words from './words';

/**
 * All parts start inactive, so nothing shows before the first `refresh`.
 */
const hidden = { active: false };
const badge = (width: number, colour: string) => panel(width, 44, colour, 22);

const hotNode = picture('hot', newDot, hidden);
const newNode = picture('new', badge(76, colours.go), hidden, [
  label('lblNew', words.fresh.zh, { width: 60, height: 40, size: 30, color: colours.white }),
]);
const finishNode = picture('finish', badge(56, colours.fresh), hidden, [
  picture('check', checkIcon, { width: 40 }),
]);
/**
 * The 0/0 is replaced in the same `refresh` that shows this part.
 */
const lblProg = label('lblProg', '0/0', {
  ...small,
  width: 88,
  height: 38,
  size: 28,
  style: { plain: true },
});
const levelProgNode = picture('levelProg', badge(104, colours.white), hidden, [lblProg]);
const lockNode = picture('lock', lock, { ...hidden, width: 46 });

const marks = { hotNode, newNode, finishNode, levelProgNode, lblProg: lblProg.get(Label), lockNode };

export default prefab(
  node('LevelMark', { with: [use(LevelMark, marks)] }, [
    hotNode,
    newNode,
    finishNode,
    levelProgNode,
    lockNode,
  ]),
);
