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

/** The house font, cut to the characters of the first screens. */
declare module 'letters:chinese' {
  export const characters: string;
  /** An address that holds the font itself. */
  export const font: string;
}

/** The same of the font for Japanese. */
declare module 'letters:japanese' {
  export const characters: string;
  export const font: string;
}

declare module '*.css';

declare module 'subset-font' {
  export default function subsetFont(
    font: Buffer,
    characters: string,
    options: { targetFormat: 'woff2' },
  ): Promise<Buffer>;
}
