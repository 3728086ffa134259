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
