import bee from 'noto:honeybee';
import tag from 'noto:label';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { clip, node, picture, use } from '../../engine';
import { Level_427 } from './level';
import { balcony, pot, sun, sunflower } from './pictures';
import words from './words';

/** Where the sun rises; it sets as far on the other side. */
const SUNRISE = { x: -232, y: 210 };
/** The flowers stand to both sides of the middle; out of the pots they grow at this height. */
const [SIDE, RIM] = [172, -396];

/** Where a bee hovers. */
const GUEST = { x: -52, y: 66 };

/** Both begin with their heads to the sun. */
const flower = (name: string) => picture(name, sunflower, { y: RIM, anchorY: 0.02, width: 190, angle: 20 });
const potted = (name: string, x: number, plant: ReturnType<typeof flower>) =>
  node(name, { x, y: 0 }, [plant, picture('pot', pot, { y: RIM - 62, width: 180 })]);

const flowerNode = flower('flower');
const real = potted('real', SIDE, flowerNode);
const plastic = potted('plastic', -SIDE, flower('copy'));
const answer = node('answer', { x: SIDE - 20, y: -290, width: 270, height: 460 });
const decoy = node('decoy', { x: -SIDE - 20, y: -290, width: 270, height: 460 });

const sunNode = picture('sun', sun, { ...SUNRISE, width: 190 });
const guest = node('guest', { ...GUEST, width: 100, height: 100 }, [
  picture('bee', bee, { width: 84, with: [use(FloatEffect, { duration: 1.2 })] }),
]);

/** It hasn't made up its mind, and may be carried about. */
const looseNode = node('loose', {}, [guest]);

/** The bee knows, too. On the other flower one finds the price. */
const told = clip('told', 0.9, {
  'loose/guest': {
    x: { 0: GUEST.x, 0.6: [SIDE + 10, 'sineInOut'] },
    y: { 0: GUEST.y, 0.3: [110, 'quadOut'], 0.7: [-70, 'quadIn'] },
  },
  tag: { scale: { 0.2: 0, 0.6: [1, 'backOut'] }, angle: { 0.5: 0, 0.65: 14, 0.8: -8, 0.9: 0 } },
});

const background = balcony();

export default level({
  words,
  scene: [
    background,
    plastic,
    real,
    decoy,
    answer,
    picture('tag', tag, { x: -SIDE + 66, y: RIM - 40, width: 116, scale: 0 }),
    looseNode,
    sunNode,
  ],
  mark: { x: 0, y: -250 },
  base: { looseNode },
  rules: [Level_427, { sunNode, flowerNode, flower1Node: answer, bgNode: [background, decoy] }],
  atTheWin: told,
});
