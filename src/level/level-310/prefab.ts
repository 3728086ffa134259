/*
 * Builds a matching level in an office, pairing a thing with whatever makes it disappear.
 */
import balloon from 'noto:balloon';
import eraser from 'noto:eraser';
import fire from 'noto:fire';
import fireExtinguisher from 'noto:fire-extinguisher';
import writing from 'noto:memo';
import pushpin from 'noto:pushpin';
import splatter from 'noto:splatter';
import sponge from 'noto:sponge';
import { pairSheet } from '../../component/line-matching';
import { office } from '../../look';
import words from './words';

/**
 * The second picture always acts on the first, as the eraser does on the writing and the pushpin
 * on the balloon.
 */
export default pairSheet({
  words,
  ground: office(),
  pairs: [
    [fire, fireExtinguisher],
    [splatter, sponge],
    [writing, eraser],
    [balloon, pushpin],
  ],
});
