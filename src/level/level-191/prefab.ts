/*
 * Builds the scene around a burning cigarette and passes its nodes to `Level_191`. Paper, filter,
 * ember and smoke are siblings in one node and share its coordinates. The paper is anchored at its
 * left end, so the rules can shorten it by width alone and move ember and smoke after it. They
 * measure the distances between these parts at the start, which means that the positions given
 * here decide how the parts stay together. Warnings and sponge wait unseen until the rules show
 * them.
 */
import droplet from 'noto:droplet';
import noSmoking from 'noto:no-smoking';
import cough from 'noto:sneezing-face';
import spongePicture from 'noto:sponge';
import { breath } from '../../component/breath';
import { level } from '../../component/level';
import { button, clip, Figure, label, node, ProgressBar, picture, Sprite, use } from '../../engine';
import { barFilling, barGround, buttonOf, colours, panel, pill, room, wallShelf } from '../../look';
import { sizzle } from '../../sound';
import { Level_191 } from './level';
import { ash, ashtray, filter, glow, lungs, paper, tableTop, whiff } from './pictures';
import words from './words';

/**
 * The y of the table's upper edge, from which ashtray, cigarette and stop sign are placed.
 */
const TABLE = -240;
/**
 * Equals the length that the rules set for full health, 120 + 400.
 */
const LENGTH = 520;

// ---- The cigarette: its paper grows shorter, and the ember comes along --------------------------------

const smokeNode = picture('paper', paper, { width: LENGTH, height: 92, anchorX: 0 });
/**
 * A child of the ember, apart from the ash, so that the rules can fade the glow and leave the ash
 * as it is.
 */
const smokeFireHead = picture('glow', glow);
/**
 * Inactive until the ember is pressed. As a child of the ember it follows the tip along the
 * shrinking paper.
 */
const sponge = node('sponge', { active: false }, [
  picture('wet', spongePicture, { x: 4, y: 20, width: 190, angle: 8 }),
  picture('drop0', droplet, { x: -62, y: -62, width: 32 }),
  picture('drop1', droplet, { x: 44, y: -74, width: 26 }),
]);
/**
 * The ember is 120 wide and centred at 576, so it begins at 516 and overlaps the paper by 4, which
 * avoids a gap. The sponge comes after the glow in order to cover it.
 */
const smokeHead = picture('ember', ash, { x: LENGTH + 56, width: 120 }, [smokeFireHead, sponge]);

/**
 * Transparent at first, since the later ones have to wait for their turn in `rising`.
 */
const whiffs = [0, 1, 2, 3].map((index) => picture(`whiff${index}`, whiff, { opacity: 0 }));
const rising = clip(
  'rising',
  2.4,
  Object.fromEntries(
    whiffs.map(({ name }, index) => {
      // Turns a share of a whiff's life into seconds of the clip. Whiffs start 0.4 s apart and
      // live 1.2 s, so the last one ends at 3 * 0.4 + 1.2 = 2.4, the clip's length. Rounding keeps
      // floating-point remainders out of the keys: whiff 1 at share 0.15 gives 0.58.
      const at = (share: number) => Math.round((index * 0.4 + share * 1.2) * 100) / 100;
      // Neighbouring whiffs swing to opposite sides first.
      const side = index % 2 ? 26 : -22;
      return [
        name,
        {
          x: { [at(0)]: 0, [at(0.5)]: [side, 'sineInOut'], [at(1)]: [-side - 20, 'sineInOut'] },
          y: { [at(0)]: 0, [at(1)]: 230 },
          scale: { [at(0)]: 0.3, [at(1)]: 1.25 },
          opacity: { [at(0)]: 0, [at(0.15)]: 255, [at(0.6)]: 200, [at(1)]: 0 },
        } as const,
      ];
    }),
  ),
  0,
);
/**
 * The rules move and fade this node as a whole, while the clip moves the whiffs inside it.
 */
const smokeEff = node('smoke', { x: LENGTH + 40, y: 62, with: [use(Figure, { clips: [rising] })] }, whiffs);
const cigarette = node('cigarette', { x: -312, y: TABLE + 66 }, [
  smokeNode,
  picture('filter', filter, { width: 126, anchorX: 0.02 }),
  smokeHead,
  smokeEff,
]);

// ---- Who suffers ---------------------------------------------------------------------------------------

const filling = picture('filling', barFilling(430), { sprite: { kind: 'filled' } });
/**
 * The rules get the progress bar through `children[1]`, so the bar has to remain the second child,
 * after the caption.
 */
const health = picture('health', panel(700, 84), { y: 270 }, [
  label('caption', words.health.zh, { x: -245, width: 170, height: 60, size: 40, color: colours.ink }),
  picture('bar', barGround(430), { x: 98, with: [use(ProgressBar, { bar: filling.get(Sprite) })] }, [
    filling,
  ]),
]);
const sufferer = picture('lungs', lungs[0], { y: 62, width: 320, with: [breath(2.6, 0.05)] });
/**
 * Scale 0 hides it; after a failure the rules let it grow and shrink again.
 */
const icon = picture('cough', cough, { x: -238, y: 110, width: 190, scale: 0 });
/**
 * Invisible until the ember is out; then it appears at double size and shrinks to its own.
 */
const stop = picture('stop', noSmoking, { x: -30, y: TABLE + 66, width: 250, opacity: 0 });

const press = { with: [button({ pressScale: 0.94 })] };
/**
 * Wired to `onSmoke`, so it costs health like a tap on the scene.
 */
const more = buttonOf(
  'more',
  pill(320, 96, colours.go),
  { text: words.more.zh, size: 42 },
  { x: -175, y: -486, ...press },
);
const tomorrow = buttonOf(
  'tomorrow',
  pill(320, 96, colours.fresh),
  { text: words.tomorrow.zh, size: 42 },
  { x: 175, y: -486, ...press },
);

/**
 * The stop sign comes last in the scene, so that nothing covers it when it appears.
 */
export default level({
  words,
  scene: [
    room({ wall: '#fbe9ae', pattern: 'panels', window: 'none', horizon: -320 }),
    health,
    picture('shelf', wallShelf(420), { y: -108 }),
    sufferer,
    picture('table', tableTop, { y: TABLE, anchorY: 1 }),
    picture('ashtray', ashtray, { x: -20, y: TABLE - 22 }),
    cigarette,
    icon,
    more,
    tomorrow,
    stop,
  ],
  mark: { x: 225, y: 60 },
  rules: [
    Level_191,
    {
      progBar: health.children[1].get(ProgressBar),
      smokeNode,
      smokeHead: smokeHead.get(Sprite),
      smokeFireHead,
      smokeEff,
      stop,
      icon,
      stopSound: sizzle,
      sponge,
      lungs: sufferer.get(Sprite),
      lungsFrames: lungs,
    },
  ],
  clicks: { onSmoke: more, onClick: tomorrow },
});
