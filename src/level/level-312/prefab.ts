import cactus from 'noto:cactus';
import coral from 'noto:coral';
import dunes from 'noto:desert';
import polarBear from 'noto:polar-bear';
import snowCappedMountain from 'noto:snow-capped-mountain';
import snowflake from 'noto:snowflake';
import spiralShell from 'noto:spiral-shell';
import tropicalFish from 'noto:tropical-fish';
import twoHumpCamel from 'noto:two-hump-camel';
import { chainSheet } from '../../component/line-matching';
import { desert } from '../../look';
import words from './words';

export default chainSheet({
  words,
  ground: desert(),
  rows: [
    [twoHumpCamel, polarBear, tropicalFish],
    [dunes, snowCappedMountain, coral],
    [cactus, snowflake, spiralShell],
  ],
});
