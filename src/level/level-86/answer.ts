import { type Move, type Place, stroke } from '../../engine';

/** Takes the trunk by its middle and turns it until it points somewhere, in degrees. */
const aim =
  (into: number): Move =>
  async (hands) => {
    const from = hands.find('trunk').angle;
    const way = into - (from > 180 ? from - 360 : from);
    const places = Array.from({ length: 8 }, (_, index): Place => {
      const angle = ((from + (way * index) / 7) * Math.PI) / 180;
      return { x: Math.cos(angle) * 100, y: Math.sin(angle) * 100 };
    });
    await stroke(places, 0.8)(hands);
  };

export default {
  solve: [aim(65)],
  /** Straight at the duck. */
  tempting: [aim(-50)],
};
