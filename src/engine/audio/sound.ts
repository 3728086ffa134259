/** A value that stays, or one that passes evenly through several while its layer sounds. */
export type Course = number | readonly number[];

/** Lets through what lies below, round or above a frequency in Hz. Several side by side make a vowel. */
export interface Filter {
  pass: 'low' | 'band' | 'high';
  at: Course;
  /** 0.7 is soft, 10 rings. */
  sharpness?: number;
  volume?: number;
}

/** One tone or one breath of noise in a sound. */
export interface Layer {
  /** Seconds from the start of the sound. */
  at?: number;
  length: number;
  /** In Hz. A layer without a pitch is noise. */
  pitch?: Course;
  /** How strong the tone itself and each of its overtones are. A plain tone has none. */
  overtones?: readonly number[];
  volume?: Course;
  /** How fast it dies away: 0 not at all, 7 is silent at its end. */
  fade?: number;
  /** Seconds until it is fully there. */
  attack?: number;
  /** Trembling of the pitch: times a second, and how far as a share of the pitch. */
  vibrato?: readonly [number, number];
  filters?: readonly Filter[];
}

/** Something that can be heard: a recipe for the synthesiser, compared by identity. */
export interface Sound {
  readonly name: string;
  /** In seconds. */
  readonly length: number;
  readonly layers: readonly Layer[];
  /** How loud it is beside other sounds; 1 is usual. */
  readonly loudness: number;
  /** What rings on after its end is heard at its start, so that it repeats without a seam. */
  readonly isLoop: boolean;
}

/** Makes the layers of a sound, alone or in groups. */
type Make = () => readonly (Layer | readonly Layer[])[];

class Recipe implements Sound {
  private made: readonly Layer[] | null = null;

  constructor(
    readonly name: string,
    private readonly make: Make,
    readonly loudness: number,
    readonly isLoop: boolean,
    private readonly ownLength: number | null,
  ) {}

  get layers(): readonly Layer[] {
    this.made ??= this.make().flat();
    return this.made;
  }

  get length(): number {
    return this.ownLength ?? Math.max(...this.layers.map((layer) => (layer.at ?? 0) + layer.length));
  }
}

/**
 * Makes a sound of layers. It lasts until the last of them is over, unless a length is given.
 * The recipe is a function so that it costs nothing until it is heard, and a build can leave it out.
 */
// @__NO_SIDE_EFFECTS__
export function sound(
  name: string,
  make: Make,
  { loudness = 1, isLoop = false, length }: Partial<Pick<Sound, 'length' | 'loudness' | 'isLoop'>> = {},
): Sound {
  return new Recipe(name, make, loudness, isLoop, length ?? null);
}
