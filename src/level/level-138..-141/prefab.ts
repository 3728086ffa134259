/*
 * Builds the scene of one of four memory levels. The id fetches the words and the card layout,
 * which are shared by all branches; the switch adds the backdrop, the number of columns, the faces
 * and the back. A number in the layout is a position in `faces`, so the two must be changed
 * together.
 */
import alien from 'noto:alien';
import basket from 'noto:basket';
import blossom from 'noto:blossom';
import bone from 'noto:bone';
import caterpillar from 'noto:bug';
import butterfly from 'noto:butterfly';
import cheese from 'noto:cheese-wedge';
import cherries from 'noto:cherries';
import crown from 'noto:crown';
import saucer from 'noto:flying-saucer';
import fox from 'noto:fox';
import ghost from 'noto:ghost';
import honeybee from 'noto:honeybee';
import ladybird from 'noto:lady-beetle';
import lemon from 'noto:lemon';
import paw from 'noto:paw-prints';
import planet from 'noto:ringed-planet';
import rocket from 'noto:rocket';
import strawberry from 'noto:strawberry';
import telescope from 'noto:telescope';
import tomato from 'noto:tomato';
import type { LevelScene } from '../../component/level';
import { memoryBoard } from '../../component/memory';
import { bedroom, colours, forest, paper, space } from '../../look';
import { boards } from './boards';
import wordsOf from './words';

export default (id: string): LevelScene => {
  // The same `boards` entry feeds the answer, so the layout is kept in one place.
  const shared = { words: wordsOf(id), cards: boards[id] };
  switch (id) {
    case '-138':
      // Eight cards in three columns leave two in the last row. The layout uses 0 to 3, so four
      // faces are needed; card 0 and card 5 are both the fox.
      return memoryBoard({
        ...shared,
        ground: bedroom({ window: false }),
        columns: 3,
        faces: [fox, bone, crown, cheese],
        back: { colour: colours.orange, emblem: paw },
      });
    case '-139':
      // Red and round, all of them: look twice.
      return memoryBoard({
        ...shared,
        ground: paper({ colour: '#fdeecb', pattern: 'squares' }),
        columns: 4,
        faces: [cherries, tomato, strawberry, ladybird, lemon],
        back: { colour: colours.fresh, emblem: basket },
      });
    // Cards 1 and 2 are both face 1, the honeybee, so one pair lies next to each other.
    case '-140':
      return memoryBoard({
        ...shared,
        ground: forest(),
        columns: 3,
        faces: [butterfly, honeybee, caterpillar, ladybird],
        back: { colour: colours.purple, emblem: blossom },
      });
    // '-141' comes here, and so would any id not named above. Its layout goes up to 4, which is
    // the ghost, on cards 4-based from zero at 5 and 9.
    default:
      return memoryBoard({
        ...shared,
        ground: space({ planet: '#4a4890' }),
        columns: 4,
        faces: [rocket, alien, planet, saucer, ghost],
        back: { colour: colours.cool, emblem: telescope },
      });
  }
};
