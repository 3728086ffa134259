/*
 * Builds the blackboard scene and hands its nodes to the rules, which find some of them by name or
 * by child order. The dragon is placed from its throat outwards, so the meat's flight, the mouth
 * and the drawing agree. Clips address nodes by path, so a renamed node needs its clips changed
 * too.
 */
import sword from 'noto:dagger';
import meat from 'noto:meat-on-bone';
import sponge from 'noto:sponge';
import { Daub, wiped } from '../../component/daub';
import { DaubGame } from '../../component/daub-game';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, picture, use } from '../../engine';
import { blackboard, DRAGON, DRAWN_THROAT, dragon, flames, heroes, smear } from './chalk';
import { Level_410, THROAT } from './level';
import words from './words';

/**
 * Used both for the drawing and for the offset of its throat; the two must stay equal.
 */
const SIZE = 0.85;
/** So placed that its throat is where its dinner goes. */
const PLACE = {
  x: THROAT.x + (dragon.width / 2 - DRAWN_THROAT.x) * SIZE,
  y: THROAT.y - (dragon.height / 2 - DRAWN_THROAT.y) * SIZE,
};
const HERO = { x: -225, y: -150 };

const layer = wiped('dragon', dragon, { scale: SIZE }, DRAGON);
/**
 * Relative to the beast, hence the subtraction: PLACE plus this offset is THROAT again.
 */
const mouth = node('mouth', { x: THROAT.x - PLACE.x, y: THROAT.y - PLACE.y, width: 170, height: 130 });
/**
 * The mouth has to come first, because the rules test the meat against `children[0]`.
 */
const dragonNode = node('beast', PLACE, [mouth, layer]);

const role = picture('hero', heroes.afraid, HERO);
/**
 * Stands exactly where the frightened hero does, hidden until the sword reaches him and the two
 * are swapped.
 */
const armed = picture('armed', heroes.armed, { ...HERO, active: false });

/**
 * Starts 0.5 s after the sword is given and lasts 1.5 s, so it ends at 2 s, just when the cross
 * appears. The flames are at full size by 0.25 s, before the hero turns to toast at 0.35 s.
 */
const fire = clip('fire', 1.5, {
  flames: { scale: { 0: 0, 0.25: [1.25, 'backOut'], 0.8: 1.25, 1: 0 }, angle: { 0: 40, 0.5: 44, 0.8: 38 } },
  armed: {
    frame: { 0: heroes.armed, 0.35: heroes.toasted },
    x: { 0.35: HERO.x, 0.5: HERO.x - 24, 0.7: HERO.x },
  },
});
/**
 * The player sits here because `fire` names the children `flames` and `armed`, and the rules fetch
 * it from this node.
 */
const game = node('game', { with: [use(ClipPlayer, { clips: [fire] })] }, [
  picture('smear', smear, { ...PLACE, opacity: 0 }),
  dragonNode,
  role,
  armed,
  picture('flames', flames, { x: -40, y: 85, anchorX: 0.96, anchorY: 0.7, scale: 0 }),
]);

/**
 * The names are the ones the rules compare with. The group has no offset of its own, so THROAT can
 * serve directly as the meat's target.
 */
const goods = node('goods', {}, [
  picture('0', sword, { x: -245, y: -490, width: 150 }),
  picture('1', meat, { x: -25, y: -495, width: 150 }),
]);
const tool = picture('sponge', sponge, { x: 215, y: -493, width: 165 });

/**
 * Paths begin with `game/`, unlike those of `fire`, which is played on the game node itself.
 */
const victory = clip('victory', 0.8, {
  'game/smear': { opacity: { 0: 255 } },
  'game/hero': {
    frame: { 0: heroes.proud },
    y: { 0: HERO.y, 0.2: [HERO.y + 50, 'quadOut'], 0.4: [HERO.y, 'quadIn'] },
  },
});

/**
 * The rules switch off `daubs[0]` when the attempt is lost, so the dragon's layer must stay first.
 */
export default level({
  words,
  scene: [blackboard, game, tool, goods],
  rules: [
    Level_410,
    {
      bgNode: [blackboard],
      moveGoodsNode: goods,
      dragonNode,
      roleNode: role,
      roleNode1: armed,
      gameNode: game,
    },
  ],
  atTheWin: victory,
  with: [use(DaubGame, { daubs: [layer.get(Daub)], items: [tool] })],
  mark: { x: 130, y: 40 },
});
