/*
 * Builds a matching level that joins animals to their shadows.
 */
import fox from 'noto:fox';
import kangaroo from 'noto:kangaroo';
import llama from 'noto:llama';
import sauropod from 'noto:sauropod';
import { pairSheet } from '../../component/line-matching';
import { night, silhouette } from '../../look';
import words from './words';

/**
 * Each shadow is made from the very picture it belongs to, so replacing an animal means changing
 * both entries.
 */
export default pairSheet({
  words,
  ground: night({ moon: false }),
  pairs: [
    [fox, silhouette(fox)],
    [kangaroo, silhouette(kangaroo)],
    [sauropod, silhouette(sauropod)],
    [llama, silhouette(llama)],
  ],
});
