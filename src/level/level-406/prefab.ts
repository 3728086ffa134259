import { courtship } from '../../component/kiss';
import { node, picture } from '../../engine';
import { colours, space } from '../../look';
import { moon, suitor, world } from './pictures';
import words from './words';

/** She leaves room for a planet. */
const HER = -52;

export default courtship({
  words,
  place: [
    // So the question keeps clear of the stars.
    node('sky', { y: -80 }, [space({ sky: '#2a2f66', planet: '#e98b6d' })]),
    picture('world', world, { y: -576, width: 700 }),
  ],
  lady: [picture('moon', moon, { x: HER, y: 110 })],
  lips: { x: HER, y: 48 },
  suitor: { x: -192, y: -386, frame: suitor, width: 169, lips: { x: 0, y: 84 } },
  mark: { x: 200, y: -300 },
  ink: colours.paper,
});
