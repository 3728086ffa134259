/*
 * Sets up a search among five things on a kitchen table, with three gems and three decoys hidden
 * in them. The gems share one drawing: the outline is filled with the plain colour, then lighter
 * facets go on the left and in the middle and a darker one on the right.
 */
import cake from 'noto:birthday-cake';
import bread from 'noto:bread';
import clock from 'noto:mantelpiece-clock';
import mouse from 'noto:mouse-face';
import plant from 'noto:potted-plant';
import spoon from 'noto:spoon';
import teapot from 'noto:teapot';
import worm from 'noto:worm';
import { treasureHunt } from '../../component/frisking';
import { picture } from '../../engine';
import { colours, drawn, kitchen, shade, shape, table, tint } from '../../look';
import words from './words';

/** A cut stone. */
const gem = (colour: string) =>
  drawn(
    'gem',
    100,
    84,
    shape('M22 2H78L98 28L50 82L2 28Z', colour),
    shape('M22 2L34 28H2ZM78 2L66 28H98Z', tint(colour, 0.35)),
    shape('M34 28H66L50 82Z', tint(colour, 0.2)),
    shape('M66 28H98L50 82Z', shade(colour)),
  );

/**
 * The places tie each secret to its hiding place: the gems lie in the cake, the plant and the
 * bread, the mouse in the teapot. Worm and spoon share the clock.
 */
export default treasureHunt({
  words,
  ground: kitchen({ window: false }),
  underfoot: [picture('table', table(560, 170), { x: -10, y: -330 })],
  figures: [
    { frame: cake, x: -230, y: 60, width: 200 },
    { frame: clock, x: 10, y: 70, width: 180 },
    { frame: plant, x: 240, y: 70, width: 180 },
    { frame: teapot, x: -150, y: -170, width: 210 },
    { frame: bread, x: 120, y: -170, width: 190 },
  ],
  secrets: [
    { frame: gem(colours.red), x: -230, y: 30, width: 64 },
    { frame: gem(colours.cool), x: 240, y: 8, width: 64 },
    { frame: gem(colours.fresh), x: 112, y: -180, width: 64 },
    { frame: worm, x: 10, y: 60, width: 70 },
    { frame: mouse, x: -160, y: -180, width: 76 },
    { frame: spoon, x: 10, y: -10, width: 50 },
  ],
});
