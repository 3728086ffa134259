/*
 * Builds the unveiling: a pedestal, a man under a cloth and a mayor beside him. The man and the
 * mayor are each made twice, in a group for before and a group for after, and Level_698 swaps the
 * groups when enough cloth is gone. Both groups lie beneath the cloth in the scene.
 */
import speechless from 'noto:face-with-open-mouth';
import caught from 'noto:grinning-face-with-sweat';
import hammer from 'noto:hammer';
import proud from 'noto:smiling-face-with-smiling-eyes';
import { level } from '../../component/level';
import { erasable, Tessivo3_Daub } from '../../component/tessivo3';
import { node, picture } from '../../engine';
import { asleep, boss, colours, type Looks, man, meadow, pedestal } from '../../look';
import { CLOTH_OUTLINE, cloth, plaque } from './cloth';
import { Level_698 } from './level';
import words from './words';

/**
 * Pedestal, figure and cloth are all placed from this height, so they move together.
 */
const TOP = -290;
/**
 * Used by sleeper and sculptor alike, so he doesn't jump at the swap. The 1.3 in y repeats the
 * scale and must change with it: -290 + 206.7 - 6 gives -89.3.
 */
const PLACE = { x: -70, y: TOP + 159 * 1.3 - 6, scale: 1.3 };
const smock: Looks = {
  shirt: '#d8d2c8',
  trousers: '#8b8177',
  detail: 'apron',
  detailColour: colours.warm,
  hat: 'beret',
  holds: hammer,
  holdsWidth: 90,
};

/**
 * Makes a new mayor at each call, since a node can't hang in two groups. Only name and face
 * differ, so he seems to stay put while his expression changes.
 */
const mayor = (name: string, face: typeof proud) =>
  boss(
    name,
    { face, arms: ['point', 'hips'], hat: 'top', shirt: colours.navy, trousers: colours.navy },
    { x: 265, y: -260, scale: 1.15 },
  );

/**
 * Becomes 'cloth-layer' in answer.ts. The outline is in the picture's units, before the scale of
 * 1.1.
 */
const drape = erasable('cloth', cloth, { x: -70, y: TOP + 222, scale: 1.1 }, CLOTH_OUTLINE);
const person = node('person', {}, [
  man('sleeper', { ...smock, face: asleep, arms: ['hang', 'hang'] }, PLACE),
  mayor('mayor', proud),
]);
/**
 * Starts hidden, and the level's onLoad sets the same state again. The mayor has to be in here
 * too, because the whole first group disappears.
 */
const person2 = node('person2', { active: false }, [
  man('sculptor', { ...smock, face: caught, arms: ['hang', 'wave'] }, PLACE),
  mayor('mayor2', speechless),
]);

export default level({
  words,
  scene: [
    meadow({ horizon: -40, sky: '#d6e6ff', grass: '#9ccf78', sun: 'left', trees: 'firs' }),
    picture('pedestal', pedestal(300, 190), { x: -70, y: TOP - 92 }),
    picture('plaque', plaque, { x: -85, y: TOP - 105 }),
    person,
    person2,
    drape,
  ],
  rules: [Level_698, { clothCom: drape.get(Tessivo3_Daub), person, person2 }],
  mark: { x: 240, y: 120 },
});
