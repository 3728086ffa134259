import {
  Label,
  label,
  type NodeData,
  node,
  type Picture,
  PolygonCollider,
  picture,
  prefab,
  Sprite,
  use,
} from '../../engine';
import { RigidBody } from '../../engine/physics';
import type { LevelWords } from '../../language/text';
import { bigWords, box, circle, colours, drawn, row, shade, tint } from '../../look';
import { type LevelScene, level } from '../level';
import { ball as ballNode, solid } from '../line-game';
import { BuildingBlock, GROUND } from './block';
import { BuildingBlockGame, type Tower } from './game';
import { TowerLevel } from './level';

const TOWER = { width: 340, height: 576 };
/** The game lies higher than its scene, so that a ball on the bare stand counts as fallen. */
const GAME_Y = 140;
/** The board on which the tower stands: blocks fall down beside it, out of sight. */
const STAND = { y: -592, width: 372, height: 44 };
const TOWER_Y = STAND.y + STAND.height / 2 + TOWER.height / 2;
const BALL = 84;
/** The ground below the screen. */
const GROUND_Y = -940;

/** How many blocks have to be pulled. */
const LIMIT = 4;

/** Its leg goes on below the lowest screen. */
const LEG = 800;

const standPicture = drawn(
  'stand',
  STAND.width,
  STAND.height + LEG,
  box(STAND.width / 2 - 46, 20, 92, LEG, shade(colours.wood)),
  box(STAND.width / 2 - 46, 20, 30, LEG, colours.wood),
  box(0, 0, STAND.width, STAND.height, shade(colours.wood), 12),
  box(0, 0, STAND.width, STAND.height - 12, colours.wood, 12),
  box(12, 6, STAND.width - 24, 7, tint(colours.wood, 0.3), 4),
);

/** A card with as many blocks as are still to be pulled. */
const counter = (left: number): Picture =>
  drawn(
    'counter',
    110,
    290,
    box(0, 6, 110, 284, shade(colours.paper), 24),
    box(0, 0, 110, 284, colours.paper, 24),
    row(LIMIT, (i) =>
      i < LIMIT - left
        ? circle(55, 46 + i * 64, 9, shade(colours.paper))
        : box(18, 24 + i * 64, 74, 46, '#a8713f', 10) + box(18, 24 + i * 64, 74, 39, '#e3b07a', 10),
    ),
  );

const blockPrefab = prefab(
  picture('block', standPicture, {
    ...TOWER,
    with: [use(BuildingBlock), use(RigidBody, { type: 'static' }), use(PolygonCollider, { friction: 0.45 })],
  }),
);

interface TowerScene {
  words: LevelWords;
  place: NodeData;
  ball: Picture;
  tower: Tower;
}

/** A ball on a tower of blocks. */
export function towerLevel({ words, place, ball: look, tower }: TowerScene): LevelScene {
  const blockLayer = node('blocks', { y: TOWER_Y });
  const ball = ballNode(
    'ball',
    { y: TOWER_Y + (TOWER.height + BALL) / 2, width: BALL },
    { type: 'dynamic', friction: 0.3, density: 0.5, angularDamping: 4, linearDamping: 0.4 },
    [picture('look', look, { width: BALL })],
  );
  const left = picture('left', counter(LIMIT), { x: -300, y: -10 });
  const time = label('time', '3', { x: 290, y: 60, ...bigWords(120) });
  const rules = use(BuildingBlockGame, {
    blockLayer,
    blockPrefab,
    ball,
    blockSprite: left.get(Sprite),
    blockSpriteFrame: Array.from({ length: LIMIT + 1 }, (_, count) => counter(count)),
    lblTime: time.get(Label),
  });
  const game = node('game', { y: GAME_Y, with: [rules] }, [
    picture('stand', standPicture, { y: STAND.y + STAND.height / 2, anchorY: 1 }),
    solid('support', STAND, { friction: 0.6 }),
    solid('wall', { y: GROUND_Y, width: 6000, height: 100 }, { tag: GROUND, friction: 0.6 }),
    blockLayer,
    ball,
    left,
    time,
  ]);
  return level({
    words,
    scene: [place, game],
    rules: [TowerLevel, { buildingBlockGame: game.get(BuildingBlockGame), tower, limit: LIMIT }],
    mark: { x: 0, y: -540 },
  });
}
