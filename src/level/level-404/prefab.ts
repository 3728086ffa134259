import { courtship, waiting } from '../../component/kiss';
import { node, picture } from '../../engine';
import { bush, colours, meadow, woman } from '../../look';
import { chamber, frog, pond, tiara, tower } from './pictures';
import words from './words';

const FACE = { y: 112, scale: 1.6 };

export default courtship({
  words,
  place: [
    // The cloud stays below the question.
    node('garden', { y: -70 }, [
      meadow({ horizon: -40, sky: '#ffd9c7', grass: '#8fca7c', sun: 'none', flowers: false }),
    ]),
  ],
  lady: [
    picture('pond', pond, { x: -25, y: -462, width: 650 }),
    picture('chamber', chamber, { y: 30 }),
    woman(
      'princess',
      { face: waiting, shirt: colours.pink, hairColour: '#c8763a' },
      { y: FACE.y - 89 * FACE.scale, scale: FACE.scale },
    ),
    picture('tiara', tiara, { y: FACE.y + 112 }),
    picture('tower', tower, { y: 10 }),
    picture('leftBush', bush(), { x: -214, y: -278, width: 150 }),
    picture('rightBush', bush(), { x: 206, y: -284, width: 180 }),
  ],
  lips: { x: 0, y: 60 },
  suitor: { x: -170, y: -430, frame: frog, width: 130, lips: { x: 0, y: 66 } },
  mark: { x: 210, y: -460 },
});
