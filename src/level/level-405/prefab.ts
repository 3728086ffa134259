/*
 * Describes a courtship level purely as data. A sea with a reef lies behind, the lady is put
 * together from separate pictures around a woman figure, and the suitor brings his own frame.
 * `courtship` takes the whole description and its result is the level.
 */
import { courtship, waiting } from '../../component/kiss';
import { picture } from '../../engine';
import { colours, sea, woman } from '../../look';
import { admirer, bowl, fan, reef, rock, starfish, tail } from './pictures';
import words from './words';

/**
 * The woman's y is 104 - 89 * 1.6 = -38.4, so the point 89 units up her figure stays at y 104 when
 * the scale changes.
 */
const FACE = { y: 104, scale: 1.6 };

export default courtship({
  words,
  place: [sea({ horizon: -340 }), picture('reef', reef, { y: -300, width: 700 })],
  lady: [
    picture('fan', fan, { y: 120 }),
    woman(
      'mermaid',
      { face: waiting, shirt: colours.mint, skirt: colours.mint, hairColour: '#8b5fc7' },
      { y: FACE.y - 89 * FACE.scale, scale: FACE.scale },
    ),
    picture('starfish', starfish, { x: 78, y: FACE.y + 88, width: 84 }),
    picture('rock', rock, { y: -300, width: 470 }),
    // It hangs over the edge.
    picture('tail', tail, { x: -245, y: -150, scaleX: -1 }),
    picture('bowl', bowl, { y: -120 }),
  ],
  lips: { x: 0, y: 52, colour: colours.pink },
  suitor: { x: 190, y: -440, frame: admirer, width: 150, lips: { x: -6, y: 78 } },
  mark: { x: -200, y: -440 },
});
