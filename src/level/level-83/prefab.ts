/*
 * Sets up level 83 by handing a gorilla and three things to the same shared frisking level as the
 * octopus.
 */
import banana from 'noto:banana';
import carpentrySaw from 'noto:carpentry-saw';
import coconut from 'noto:coconut';
import gorilla from 'noto:gorilla';
import { friskingWithTwo } from '../../component/frisking';
import { forest } from '../../look';
import words from './words';

/**
 * The win text speaks of the banana, so it has to stay among the things.
 */
export default friskingWithTwo({
  words,
  ground: forest({ light: '#fbe7c0' }),
  suspect: { frame: gorilla, width: 540, y: -90 },
  things: [
    { frame: banana, x: -120, y: 70 },
    { frame: coconut, x: 120, y: -100 },
    { frame: carpentrySaw, x: -80, y: -70, width: 300 },
  ],
});
