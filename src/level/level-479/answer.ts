import { drag, type Hands, tap, wait } from '../../engine';

/** The wheel turns for as long as it likes. */
const spun = async (hands: Hands) => {
  const disk = hands.find('disk');
  let angle = Number.NaN;
  await hands.until(() => {
    const rests = disk.angle === angle;
    angle = disk.angle;
    return rests;
  });
};

export default {
  solve: [drag('sticker', { on: 'sticker', x: 40, y: -190 }), wait(0.5), tap('spin'), spun],
  tempting: [tap('spin'), spun],
};
