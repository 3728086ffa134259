// The point (0, 0) of a figure is the middle of its face; a face has a radius of 66.

/** How a figure is built: its torso, and the length and thickness of its limbs. */
export interface Build {
  width: number;
  height: number;
  legs: number;
  limb: number;
}

export const builds = {
  adult: { width: 98, height: 122, legs: 76, limb: 25 },
  old: { width: 106, height: 112, legs: 62, limb: 25 },
  child: { width: 84, height: 92, legs: 52, limb: 22 },
  baby: { width: 78, height: 74, legs: 30, limb: 21 },
} satisfies Record<string, Build>;

/** The top of the torso, below the face's middle. */
export const NECK = 50;
