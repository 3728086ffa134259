import { type Box, engine, intersection, type Node, type Picture, screen } from '../engine';
import { unawaited } from './unawaited';

/** What a picture can be drawn on: the browser's canvas or a host's. */
export interface Paper {
  width: number;
  height: number;
  getContext(kind: '2d'): {
    setTransform(a: number, b: number, c: number, d: number, x: number, y: number): void;
    drawImage(image: any, x: number, y: number, width: number, height: number): void;
  } | null;
}

let canvas: HTMLCanvasElement | null = null;

/** Pictures of what the screen shows. */
export const Screenshot = {
  /** Takes the picture of a node in a part of the screen; whoever paints it puts this in. */
  take: null as ((node: Node, part: Box) => Promise<Picture>) | null,
  /** The last picture taken. */
  texture: null as Picture | null,

  /** The node without what lies over it, upside down: shown with a scale of -1. */
  nodeShot(node: Node): Promise<Picture> {
    const seen = intersection(node.worldBox(), { x: 0, y: 0, width: screen.width, height: screen.height });
    if (!Screenshot.take || !seen || seen.width <= 0 || seen.height <= 0) {
      return unawaited(Promise.reject(new Error(`"${node.name}" can't be seen.`)));
    }
    const taking = Screenshot.take(node, seen);
    const keep = (picture: Picture) => {
      Screenshot.texture = picture;
    };
    taking.then(keep, () => {});
    return taking;
  },

  /** Draws the last picture the right way up. */
  draw(paper: Paper): void {
    const { texture } = Screenshot;
    if (!texture) return;
    const { width, height, bitmap } = texture;
    Object.assign(paper, { width, height });
    const context = paper.getContext('2d');
    context?.setTransform(1, 0, 0, -1, 0, height);
    context?.drawImage(bitmap, 0, 0, width, height);
  },

  createCanvas2(): HTMLCanvasElement {
    canvas ??= document.createElement('canvas');
    Screenshot.draw(canvas);
    return canvas;
  },

  /** What was drawn last, as a picture. */
  async getSpriteFrame(): Promise<Picture> {
    const bitmap = canvas ?? Screenshot.createCanvas2();
    return { name: 'capture', width: bitmap.width, height: bitmap.height, svg: '', bitmap };
  },

  /** Calls back with all that the screen shows. */
  captureTexture(callback: (picture: Picture) => void): void {
    if (engine.scene) Screenshot.nodeShot(engine.scene).then(callback, () => {});
  },
};
