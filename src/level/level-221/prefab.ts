/*
 * Builds the scene of the fairy tale: two beginnings on top, the bad ending below them, and the
 * good ending as a brush laid over the bad one. The Daub of that brush goes to Level_221, which
 * decides from the rubbed ratio when the level is won. The winning clip finds its targets by node
 * name, so 'end' and 'love' have to match the names in the scene.
 */
import { brush, Daub } from '../../component/daub';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { clip, label, picture } from '../../engine';
import { paper } from '../../look';
import { Level_221 } from './level';
import { bad, beginnings, edge, good, page } from './story';
import words from './words';

const PLACE = { x: 0, y: -198 };
const SIZE = 1.45;
/**
 * The ending is 400 by 290, which at 1.45 gives 580 by 420.5.
 */
const [WIDTH, HEIGHT] = [bad.width * SIZE, bad.height * SIZE];

/**
 * Takes the same place and scale as the bad picture; otherwise the two endings would not line up
 * at the rim of a rubbed patch.
 */
const rubbed = brush('ending', good, { ...PLACE, scale: SIZE });
const end = { x: 0, y: -452 };

/** They lived happily ever after. */
const happy = clip('happy', 2, {
  end: {
    scale: { 0: 1, 0.2: [1.35, 'quadOut'], 0.5: [1.15, 'sineInOut'] },
    color: { 0: '#a08f7c', 0.3: '#e8635c' },
  },
  love: { active: { 0: false, 1.5: true } },
});

export default level({
  words,
  scene: [
    paper({ colour: '#b3c6ec', pattern: 'squares' }),
    picture('page', page, { y: -112 }),
    ...beginnings.flatMap((frame, index) => {
      // The centres lie 300 apart and an edge is 282 wide, so a gap of 18 stays between the two
      // frames.
      const place = { x: index === 0 ? -150 : 150, y: 148 };
      // A frame of 190 by 130 becomes about 187 high at a width of 274, so the edge of 282 by 196
      // stands out by about 4 on every side.
      return [
        picture(`beginning${index}`, frame, { ...place, width: 274 }),
        picture('edge', edge(282, 196), place),
      ];
    }),
    picture('story', bad, { ...PLACE, width: WIDTH }),
    rubbed,
    picture('edge', edge(WIDTH + 8, HEIGHT + 8), PLACE),
    label('end', words.end.zh, { ...end, size: 42, color: '#a08f7c' }),
    hearts('love', { width: 420, rise: 260 }, { x: 0, y: -260, active: false }),
  ],
  mark: { x: 230, y: -440 },
  rules: [Level_221, { daubs: [rubbed.get(Daub)] }],
  atTheWin: happy,
});
