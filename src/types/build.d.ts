/// <reference types="vite/types/importMeta.d.ts" />

/** A picture of the Noto set: `import hotDog from 'noto:hot-dog'`. */
declare module 'noto:*' {
  const picture: import('../engine/picture').Picture;
  export default picture;
}

/** A drawn picture: `import mole from './mole.svg'`. */
declare module '*.svg' {
  const picture: import('../engine/picture').Picture;
  export default picture;
}

/** The text of a style sheet: `import style from './card.css?inline'`. */
declare module '*.css?inline' {
  const text: string;
  export default text;
}

/** The house font in pieces: that of the first screens comes with the game, others when a text needs them. */
declare module 'letters:chinese' {
  const pieces: readonly {
    signs: string;
    /** Gets an address that holds a font with these signs. */
    load(): Promise<{ default: string }>;
  }[];
  export default pieces;
}

/** The same of the font for Japanese. */
declare module 'letters:latin' {
  export { default } from 'letters:chinese';
}

declare module 'letters:japanese' {
  export { default } from 'letters:chinese';
}

declare module '*.css';

declare module 'subset-font' {
  export default function subsetFont(
    font: Buffer,
    characters: string,
    options: { targetFormat: 'woff2' },
  ): Promise<Buffer>;
}
