/** What a hint and a skip cost, and what a video gives: in coins. */
export const TIPS_PRICE = 50;
export const SKIP_PRICE = 100;
export const VIDEO_COINS = 50;
