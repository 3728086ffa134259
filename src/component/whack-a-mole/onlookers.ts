import { type NodeData, node, type Picture, picture } from '../../engine';
import { circle, drawn, oval, shadow } from '../../look';

const white = drawn('eye', 34, 34, circle(17, 17, 17, '#ffffff'));
const black = drawn('pupil', 16, 16, circle(8, 8, 8, '#2d2430'), circle(10.5, 5.5, 2.5, '#ffffff'));

/** Two eyes with pupils that can look about, at the same height on a face. */
export const eyesAt = (left: number, right: number, y: number) =>
  [left, right].map((x) => picture('eye', white, { x, y }, [picture('eyes_ball', black)]));

/** What sits in the grass below a face. */
export const sitting = (fur: string, belly: string) =>
  drawn(
    'body',
    160,
    150,
    shadow(80, 138, 66),
    oval(80, 78, 54, 62, fur),
    oval(80, 86, 34, 44, belly),
    oval(45, 128, 27, 15, fur),
    oval(115, 128, 27, 15, fur),
  );

export const faceOf = (frame: Picture, eyes: readonly NodeData[]) =>
  picture('face', frame, { y: 45, width: 150 }, eyes);

/** An animal that sits and looks. */
export const onlooker = (name: string, x: number, y: number, body: Picture, face: NodeData) =>
  node(name, { x, y, width: 150, height: 230 }, [picture('body', body, { y: -45 }), face]);
