import { NodeData, type Picture, Sprite } from '../engine';
import { colourNumber } from '../engine/colour';
import { at, drawn } from './shapes';

/** A picture seen through a colour matrix: four factors and an addend for red, green, blue and opacity. */
const filtered = (name: string, picture: Picture, matrix: string): Picture => {
  const { width, height, svg } = picture;
  const filter = `<filter id="${name}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feColorMatrix values="${matrix}"/></filter>`;
  return {
    ...picture,
    name: `${picture.name}-${name}`,
    svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${filter}<g filter="url(#${name})">${svg}</g></svg>`,
  };
};

/** The same picture in greys: as stone, asleep, or not yet won. */
export const greyed = (picture: Picture): Picture =>
  filtered('greyed', picture, '.25 .5 .1 0 .12 .25 .5 .1 0 .12 .25 .5 .1 0 .13 0 0 0 1 0');

/** The same picture in a room without light. */
export const dimmed = (picture: Picture): Picture =>
  filtered('dimmed', picture, '.68 0 0 0 .03 0 .68 0 0 .02 0 0 .68 0 .02 0 0 0 1 0');

/** The picture's shape in one colour: a shadow, a riddle, a place where it belongs. */
export function silhouette(picture: Picture, colour = '#4a3b52'): Picture {
  const value = colourNumber(colour);
  const [red, green, blue] = [16, 8, 0].map((shift) => (((value >> shift) & 255) / 255).toFixed(3));
  return filtered(
    `silhouette-${value}`,
    picture,
    `0 0 0 0 ${red} 0 0 0 0 ${green} 0 0 0 0 ${blue} 0 0 0 1 0`,
  );
}

/** A description whose pictures have all been treated: `redrawn(king('statue'), greyed)`. */
export function redrawn<C>(source: NodeData<C>, treat: (picture: Picture) => Picture): NodeData<C> {
  const components = source.components.map((component) => {
    const frame = component.values.frame as Picture | undefined;
    return component.type === Sprite && frame
      ? { ...component, values: { ...component.values, frame: treat(frame) } }
      : component;
  });
  const children = source.children.map((child) => redrawn(child, treat));
  return new NodeData(source.name, source.values, components, children);
}

/** One node's pictures and those below it, as SVG shapes with y running down. Texts are left out. */
function shapesOf({ values, components, children }: NodeData): string {
  const { x = 0, y = 0, angle = 0, scale = 1, scaleX = scale, scaleY = scale, opacity = 255 } = values;
  if (values.active === false) return '';
  const frame = components.find(({ type }) => type === Sprite)?.values.frame as Picture | undefined;
  const own = frame ? stretched(frame, values) : '';
  return `<g transform="translate(${x} ${-y}) rotate(${-angle}) scale(${scaleX} ${scaleY})" opacity="${opacity / 255}">${own}${children.map(shapesOf).join('')}</g>`;
}

function stretched(
  frame: Picture,
  { width, height, anchorX = 0.5, anchorY = 0.5 }: NodeData['values'],
): string {
  const [across, up] = [width ?? frame.width, height ?? frame.height];
  const place = `translate(${-across * anchorX} ${-up * (1 - anchorY)})`;
  return `<g transform="${place} scale(${across / frame.width} ${up / frame.height})">${frame.svg}</g>`;
}

/**
 * A scene as one picture: for jigsaws, paintings, photos and postcards. Its middle is the scene's (0, 0);
 * what reaches beyond is cut off.
 */
export const flattened = (
  name: string,
  width: number,
  height: number,
  ...scene: readonly NodeData[]
): Picture => drawn(name, width, height, at(width / 2, height / 2, scene.map(shapesOf).join('')));
