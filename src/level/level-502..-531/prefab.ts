/*
 * Builds the ball-sorting scene for the ids -502 to -531. The id gives an index into maps, and
 * kindOf gives the skin, which picks both the balls and the place around them. board lays out the
 * tubes and shelves, and the rules object carries the game, map, skin and row length to Level_503,
 * which starts the game with them on load. The first level uses Level_502 instead and adds a
 * guiding hand.
 */
import hand from 'noto:backhand-index-pointing-up';
import { ArrangeBall, ArrangeBallGame, ArrangeBallPiple } from '../../component/arrange-ball';
import { type LevelScene, level } from '../../component/level';
import { Label, label, type NodeData, node, picture, prefab, Sprite, use } from '../../engine';
import { box, colours, drawn, hall, line, meadow, paper, room, shade, snow } from '../../look';
import { kindOf } from './kinds';
import { Level_502, Level_503 } from './level';
import { maps } from './maps';
import { skins } from './skins';
import wordsOf from './words';

/** The side of a ball, and the size of a tube for four of them. */
const BALL = 80;
const TUBE = { width: 104, height: 340 };

/** Where each kind of ball is at home. */
const places: readonly (() => NodeData)[] = [
  () => hall({ horizon: -420, wall: '#cfe4f5', floor: '#e0a868', light: false }),
  () => meadow({ horizon: -60, sun: 'left', trees: 'none' }),
  () => room({ horizon: -420, wall: '#ffe3b3', floor: '#b98a5e', window: 'none' }),
  () => snow({ horizon: -80, sky: '#d8eef9' }),
  () => paper({ colour: '#ffdbe6', pattern: 'dots' }),
];

/**
 * The outline is drawn twice, blue at 7 and white at 3, which leaves 2 units of blue on either
 * side of the white.
 */
const glass = drawn(
  'glass',
  TUBE.width,
  TUBE.height,
  `<path d="M10 10V${TUBE.height - 50}Q10 ${TUBE.height - 4} 52 ${TUBE.height - 4}T94 ${TUBE.height - 50}V10Z" fill="rgba(255,255,255,.5)"/>`,
  line(
    `M10 10V${TUBE.height - 50}Q10 ${TUBE.height - 4} 52 ${TUBE.height - 4}T94 ${TUBE.height - 50}V10`,
    '#7fa3b8',
    7,
  ),
  line(
    `M10 10V${TUBE.height - 50}Q10 ${TUBE.height - 4} 52 ${TUBE.height - 4}T94 ${TUBE.height - 50}V10`,
    '#ffffff',
    3,
  ),
  box(0, 0, TUBE.width, 15, '#7fa3b8', 7),
  box(2, 1, TUBE.width - 4, 10, '#e8f4fa', 5),
);
/**
 * With its anchor at the foot, heights inside a tube count from the bottom up. Level_502 relies on
 * it when it hangs the hand at -30, just below the foot.
 */
const piplePrefab = prefab(picture('tube', glass, { anchorY: 0, with: [use(ArrangeBallPiple)] }));

const ballSprite = picture('sprite', skins[0][0], { width: BALL });
/**
 * Spread into one field per set, so a sixth set would need another name here and in the ball's
 * properties.
 */
const [skinFrames_0, skinFrames_1, skinFrames_2, skinFrames_3, skinFrames_4] = skins;
const ballPrefab = prefab(
  node(
    'ball',
    {
      width: BALL,
      height: BALL,
      with: [
        use(ArrangeBall, {
          sprite: ballSprite.get(Sprite),
          skinFrames_0,
          skinFrames_1,
          skinFrames_2,
          skinFrames_3,
          skinFrames_4,
        }),
      ],
    },
    [ballSprite],
  ),
);

/** A board for the tubes to stand on. */
const shelf = drawn(
  'shelf',
  790,
  34,
  box(0, 0, 790, 34, shade(colours.wood), 8),
  box(0, 0, 790, 22, colours.wood, 8),
  box(0, 0, 790, 7, '#c98d55', 4),
);

/** The middles of two rows, or of one, whose tubes are drawn larger the fewer there are. */
const TWO_ROWS = [66, -368];
const ONE_ROW = -170;

/** The right mark stands below a single row. */
const mark = { x: 0, y: -535 };

function board(tubes: number, perRow: number) {
  const isSingle = tubes <= perRow;
  // Five tubes get 5.6 / 5 = 1.12, four get 1.4, and three stop at the limit of 1.5.
  const scale = isSingle ? Math.min(1.5, 5.6 / tubes) : 1;
  // vLayout scales its children's positions too, so the row's height is divided first: -170 / 1.12
  // is about -152, which lands at -170 again. Both layouts are made even for a single row.
  const layouts = TWO_ROWS.map((y, index) => node(`hLayout${index}`, { y: isSingle ? ONE_ROW / scale : y }));
  const vLayout = node('vLayout', { scale }, layouts);
  const game = node('game', { with: [use(ArrangeBallGame, { piplePrefab, ballPrefab, layouts })] }, [
    vLayout,
  ]);
  // Half a tube below each row's middle: -104 and -538 for two rows, about -360 for a single row
  // of five.
  const feet = isSingle ? [ONE_ROW - (TUBE.height / 2) * scale] : TWO_ROWS.map((y) => y - TUBE.height / 2);
  const shelves = feet.map((y) => picture('shelf', shelf, { y: y - 12 }));
  return { game, shelves };
}

export default (id: string): LevelScene => {
  // The minus makes a number of the text: '-502' gives 0 and '-531' gives 29.
  const index = -id - 502;
  // Each character becomes a ball number, so '0123' turns into [0, 1, 2, 3] and a number can't
  // have two digits.
  const map = maps[index].map((tube) => [...tube].map(Number));
  const skin = kindOf(id);
  // Seven tubes stand as four and three; with five to a row they would be five and two.
  const perRow = map.length === 7 ? 4 : 5;
  const { game, shelves } = board(map.length, perRow);
  const words = wordsOf(id);
  const scene = [places[skin](), ...shelves, game];
  const rules = { arrangeBallGame: game.get(ArrangeBallGame), map, skin, perRow };
  // Made for each level but placed in the scene just for -502 and for levels with a tip. In -502,
  // Level_502 writes its own text into it at each step of the guide.
  const tip = label('lblText', (words.lift ?? words.tip ?? words.prompt).zh, {
    y: 275,
    width: 690,
    size: 38,
  });
  if (id === '-502') {
    // Hung by its upper edge, so the hand stays below the point Level_502 gives it under a tube.
    const imgGuide = picture('imgGuide', hand, { width: 90, anchorY: 1 });
    const guide = { imgGuide, lblText: tip.get(Label) };
    return level({
      words,
      scene: [...scene, tip, imgGuide],
      mark,
      rules: [Level_502, { ...rules, ...guide }],
    });
  }
  return level({ words, scene: words.tip ? [...scene, tip] : scene, mark, rules: [Level_503, rules] });
};
