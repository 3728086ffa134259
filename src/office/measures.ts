/** The heights of the bar with the gold, above all pages, and of the tabs below them. */
export const BAR = 110;
export const TABS = 150;
