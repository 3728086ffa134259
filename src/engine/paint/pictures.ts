import type { Picture } from '../picture';
import type { Texture } from './pixi';
import { inSteps, newCanvas, type Shared, type Shelf, sizedTexture } from './shelf';

/** No side of a texture is longer, in pixels. */
const LONGEST_SIDE = 4096;

/** Pictures count as 1 x 1, so that a sprite's scale is its size in units. */
const UNIT = { width: 1, height: 1 };

const ids = new WeakMap<Picture, number>();
let lastId = 0;

function idOf(picture: Picture): number {
  const known = ids.get(picture);
  if (known) return known;
  ids.set(picture, ++lastId);
  return lastId;
}

/** Pixels for each unit of the picture. */
export function sharpnessFor(picture: Picture, wanted: number): number {
  const most = LONGEST_SIDE / Math.max(picture.width, picture.height);
  return Math.min(inSteps(Math.max(wanted, 0.05)), most);
}

/** The texture of a picture with at least so many pixels for each of its units. */
export function takePicture(shelf: Shelf, picture: Picture, wanted: number, repeats = false): Shared {
  const sharpness = sharpnessFor(picture, wanted);
  const key = `${idOf(picture)}@${sharpness.toFixed(3)}${repeats ? ' repeats' : ''}`;
  return shelf.take(key, () => textureOf(picture, sharpness, repeats));
}

/** The first version of WebGL, which older phones have, repeats nothing with sides of other lengths. */
const powerOfTwo = (length: number) => 2 ** Math.ceil(Math.log2(length));

async function drawingOf(picture: Picture): Promise<CanvasImageSource> {
  if (picture.bitmap) return picture.bitmap as CanvasImageSource;
  const image = new Image();
  // A canvas has whole pixels: the picture fills it, and no browser keeps its shape instead.
  const svg = picture.svg.replace('<svg', '<svg preserveAspectRatio="none"');
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  await image.decode().catch(() => {
    throw new Error(`The picture "${picture.name}" can't be decoded.`);
  });
  return image;
}

async function textureOf(picture: Picture, sharpness: number, repeats: boolean): Promise<Texture> {
  const drawing = await drawingOf(picture);
  const [wide, high] = [picture.width * sharpness, picture.height * sharpness];
  const context = repeats ? newCanvas(powerOfTwo(wide), powerOfTwo(high)) : newCanvas(wide, high);
  const { canvas } = context;
  context.drawImage(drawing, 0, 0, canvas.width, canvas.height);
  return sizedTexture(canvas, UNIT, repeats);
}
