/** How high the bars above and below a level are. */
export const levelBars = { top: 119, bottom: 140 };

/** Levels down to this id are shown so much above the screen's middle, later ones right there. */
const [LAST_RAISED_ID, RAISED] = [-977, 80];

/** How far the runner raises a level. */
export const riseOf = (levelID: string): number => (Number(levelID) < LAST_RAISED_ID ? 0 : RAISED);

/** What a scene adds to that, so that (0, 0) lies at the same height in all of them. */
export const ownRiseOf = (levelID: string): number => RAISED - riseOf(levelID);
