/*
 * Sets up two sunflowers under a parasol in the rain and hands the nodes to Level_692. Thirsty and
 * happy flowers are two groups in the same places, of which one is shown at a time. Rubbing out
 * the parasol lets show() swap them; the gnome can be rubbed too, but doesn't count.
 */
import { level } from '../../component/level';
import { drops, erasable, rain, Tessivo3_Daub } from '../../component/tessivo3';
import { type NodeData, node, picture, Sprite } from '../../engine';
import { box, drawn, meadow } from '../../look';
import { blooming, gnome, PARASOL_OUTLINE, parasol, wilting } from './flowers';
import { Level_692 } from './level';
import words from './words';

/**
 * Its top is at -130 + 210 = 80, inside the parasol, which spans y 35 to 225, so the two stay
 * joined.
 */
const pole = picture('pole', drawn('pole', 16, 420, box(0, 0, 16, 420, '#e6eef2', 7)), { x: -20, y: -130 });
const shade = erasable('parasol', parasol, { x: -20, y: 130 }, PARASOL_OUTLINE);
/**
 * Wired as d1, which the level initialises but leaves out of its layers.
 */
const dwarf = erasable('gnome', gnome, { x: 300, y: -390 });
/**
 * The right flower is mirrored, so the thirsty heads lean towards each other. Extra nodes go first
 * in the list, ahead of the flowers.
 */
const pair = (name: string, look: typeof blooming, isShown: boolean, ...more: NodeData[]) =>
  node(name, { active: isShown }, [
    ...more,
    picture('left', look, { x: -140, y: -170 }),
    picture('right', look, { x: 100, y: -170, scaleX: -1 }),
  ]);
/**
 * The pole belongs to this group, so it goes when the thirsty flowers do and needs no switch of
 * its own.
 */
const undone = pair('undone', wilting, true, pole);
const done = pair('done', blooming, false);
const inAir = picture('rain', rain[0], { y: -40 });
const onGround = picture('drops', drops[0], { y: -440 });

export default level({
  words,
  scene: [
    meadow({ horizon: -120, sky: '#9fb4c8', grass: '#7fb765', sun: 'none' }),
    onGround,
    inAir,
    undone,
    done,
    shade,
    dwarf,
  ],
  rules: [
    Level_692,
    {
      d1: dwarf.get(Tessivo3_Daub),
      d3: shade.get(Tessivo3_Daub),
      m1: dwarf,
      m3: shade,
      undone,
      done,
      uRainSp: onGround.get(Sprite),
      rainSp: inAir.get(Sprite),
      uRainSfs: drops,
      rainSfs: rain,
    },
  ],
  mark: { x: 240, y: 200 },
});
