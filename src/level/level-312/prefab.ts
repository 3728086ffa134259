/*
 * Builds a chain level leading three animals to their homes and on to something else found there.
 * The desert picture is imported as dunes because the name desert is taken by the background.
 */
import cactus from 'noto:cactus';
import coral from 'noto:coral';
import dunes from 'noto:desert';
import polarBear from 'noto:polar-bear';
import snowflake from 'noto:snowflake';
import spiralShell from 'noto:spiral-shell';
import tropicalFish from 'noto:tropical-fish';
import twoHumpCamel from 'noto:two-hump-camel';
import { chainSheet } from '../../component/line-matching';
import { box, desert, drawn, line, shape } from '../../look';
import words from './words';

/**
 * Painted from back to front: the entrance comes after the block joints and hides the part of the
 * seam at y 72 behind it.
 */
const igloo = drawn(
  'igloo',
  128,
  128,
  box(4, 92, 120, 20, '#cfe6f5', 10),
  shape('M14 98C14 40 40 20 64 20C88 20 114 40 114 98Z', '#f4fbff'),
  line('M20 72H108M30 46H98M44 46V72M84 46V72M64 22V46M30 72V96M98 72V96', '#a9cfe8', 5),
  shape('M44 98V84C44 58 84 58 84 84V98Z', '#dff1fc'),
  shape('M52 98V86C52 68 76 68 76 86V98Z', '#3f6f96'),
);

export default chainSheet({
  words,
  ground: desert(),
  rows: [
    [twoHumpCamel, polarBear, tropicalFish],
    [dunes, igloo, coral],
    [cactus, snowflake, spiralShell],
  ],
});
