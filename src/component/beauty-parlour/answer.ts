import { add, type Move, middleOf, type Point, stroke, subtract } from '../../engine';

/** Long enough for the tool before to be gone. */
const CHANGE = 0.6;

/** Waits for a tool and moves its tip to and fro over a picture that it paints. */
export const apply =
  (toolName: string, area: string, gap = 32): Move =>
  async (hands) => {
    const tool = hands.find(toolName);
    await hands.until(() => tool.active && tool.opacity === 255);
    await hands.wait(CHANGE);
    const picture = hands.find(area);
    const grip = subtract(middleOf(tool), tool.worldPosition);
    const fingerAt = (point: Point) => hands.root.toLocal(add(picture.toWorld(point), grip));
    const { x, y, width, height } = picture.rectangle;
    const places: (string | Point)[] = [toolName];
    for (let row = 0; row * gap < height + gap; row++) {
      const up = y + Math.min(height, row * gap);
      const ends = [fingerAt({ x, y: up }), fingerAt({ x: x + width, y: up })];
      places.push(...(row % 2 ? ends.reverse() : ends));
    }
    await stroke(places, places.length * 0.12)(hands);
  };

/** Takes a tool's tip to some nodes, one after the other. */
export const dab =
  (toolName: string, spots: readonly string[]): Move =>
  async (hands) => {
    const tool = hands.find(toolName);
    const grip = subtract(middleOf(tool), tool.worldPosition);
    const places = spots.map((spot) => hands.root.toLocal(add(hands.find(spot).worldPosition, grip)));
    await stroke([toolName, ...places], places.length * 0.4)(hands);
  };
