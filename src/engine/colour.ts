export type Colour = string | number | { r: number; g: number; b: number };

/** A colour as 0xRRGGBB, from "#RRGGBB", "RRGGBB", a number or its three parts. */
export function colourNumber(colour: Colour): number {
  if (typeof colour === 'number') return colour & 0xffffff;
  if (typeof colour === 'string') return Number.parseInt(colour.replace('#', '').slice(0, 6), 16) || 0;
  const part = (value: number) => Math.min(255, Math.max(0, Math.round(value)));
  return (part(colour.r) << 16) | (part(colour.g) << 8) | part(colour.b);
}

export const colourText = (colour: number): string => `#${colour.toString(16).padStart(6, '0')}`;

/** The colour a share (0 to 1) of the way from one to the other. */
export function mixed(from: number, to: number, share: number): number {
  const part = (shift: number) => {
    const a = (from >> shift) & 255;
    return Math.round(a + (((to >> shift) & 255) - a) * share) << shift;
  };
  return part(16) | part(8) | part(0);
}
