/*
 * Turns one entry of `drawings` into a level in which the missing part is drawn by hand.
 */
import { drawable } from '../../component/draw-answer';
import { type LevelScene, level } from '../../component/level';
import { picture } from '../../engine';
import { drawn } from '../../look';
import { drawings, onStage, STAGE } from './drawings';
import wordsOf from './words';

/** Things of which somebody forgot a part. */
export default (id: string): LevelScene => {
  const { ground, rest, part, line, every } = drawings[id];
  const { y, size } = STAGE;
  // The wheel's 13 points with `every` 3 leave indices 0, 3, 6, 9 and 12, the last where the first
  // is. It alone has more than 10 points, so it alone is loose.
  const { scene, rules } = drawable({
    before: [picture('unfinished', drawn(`unfinished${id}`, size, size, rest), { y })],
    after: [picture('finished', drawn(`finished${id}`, size, size, part, rest), { y })],
    places: line.filter((_, index) => index % every === 0).map(onStage),
    reach: 62,
    isLoose: line.length > 10,
    pencil: { x: -190, y: -440 },
    moment: { place: { x: 0, y } },
  });
  return level({ words: wordsOf(id), scene: [ground(), ...scene], rules, mark: { x: 200, y: -400 } });
};
