/*
 * Sets nine instruments on a stage for a matching puzzle with three groups of three.
 */
import drum from 'noto:drum';
import flute from 'noto:flute';
import guitar from 'noto:guitar';
import harp from 'noto:harp';
import longDrum from 'noto:long-drum';
import maracas from 'noto:maracas';
import saxophone from 'noto:saxophone';
import trumpet from 'noto:trumpet';
import violin from 'noto:violin';
import { chainSheet } from '../../component/line-matching';
import { stage } from '../../look';
import words from './words';

/**
 * Read downwards, the columns are the bands: strings, wind and percussion, with one member in each
 * row.
 */
export default chainSheet({
  words,
  ground: stage(),
  rows: [
    [guitar, trumpet, drum],
    [violin, flute, longDrum],
    [harp, saxophone, maracas],
  ],
});
