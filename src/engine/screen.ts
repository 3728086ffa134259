/** The area that scenes are drawn for, in units. */
export const DESIGN = { width: 750, height: 1334 };

/** What is seen of the world. It is settled while a scene loads and holds until the next one. */
export const screen = {
  width: DESIGN.width,
  height: DESIGN.height,
  /** The column of the window that shows the game, in pixels. */
  frameWidth: DESIGN.width,
  frameHeight: DESIGN.height,
};

let next = { width: DESIGN.width, height: DESIGN.height };

/** Tells the size of the window; a window wider than the design shows a centred column. */
export function setWindowSize(width: number, height: number): void {
  next = { width: Math.min(width, (height * DESIGN.width) / DESIGN.height), height };
}

/** Fits the design area into the frame: a phone shows its whole width and what its height has room for. */
export function settleScreen(): void {
  screen.frameWidth = next.width;
  screen.frameHeight = next.height;
  screen.width = DESIGN.width;
  screen.height = Math.max(DESIGN.height, (next.height / next.width) * DESIGN.width);
}
