declare global {
  interface GameEvents {
    /** The player comes back to the game, or leaves it. */
    onshow: [];
    onhide: [];
    'player-offline': [];
  }
}

export {};
