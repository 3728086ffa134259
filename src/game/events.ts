declare global {
  // Some of these nobody hears in the game itself: they are told for hosts and analytics.
  interface GameEvents {
    // ---- A level's course ------------------------------------------------------------------------------
    /** A level stands on the screen and can be played. */
    'game-init': [level: number];
    /** Its pictures are drawn, and the player thinks: there is time to fetch what comes next. */
    'player-thinks': [];
    /** A level is won: its number. */
    'game-result': [level: number];
    /** The player has come to a new level, after the one that was won. */
    'game-nextLevel': [level: number, won: number];
    /** The last level of the map is won. */
    'game-max': [];
    /** Asks for the next level. */
    'game-next': [];
    onGameNext: [];
    oppo_onBtnNextClick: [];
    /** The present level is paid for and skipped. */
    'game-skip': [];
    /** Asks for the level with an id. */
    jumpToLevel: [levelID: string];
    /** The list of levels has chosen one. */
    'level-select': [];
    /** For the analytics: a level's number when it was won. */
    'gameLevel-log': [level: number];
    'show-levelID': [];

    // ---- The buttons round a level, for those who press them from elsewhere ----------------------------
    onBtnTipsClick: [];
    onBtnNextClick: [];
    onBtnBackClick: [];
    onBtnBackClick2: [];
    onBtnRestartClick: [];

    // ---- Hints and advertisements ----------------------------------------------------------------------
    /** A hint was paid for with a video. */
    levelVideoTipClose2: [];
    /** The offer of a hint has to wait anew. */
    levelVideoTipResetTimer: [];
    onVideoTips: [];
    /** Asks for a video that pays in coins. */
    'video-key': [];
    showFullAd: [];

    // ---- The level of the stars ------------------------------------------------------------------------
    game_initLevel: [];
    'game-pingfen': [stars: number];

    // ---- The player's record ---------------------------------------------------------------------------
    /** Coins: the change, the balance, and the balance before. */
    'key-change': [change: number, balance: number, before: number];
    'power-change': [];
    'powerRestore-change': [];
    'update-isRemoveAd': [];
    'player-login': [];
    'player-secondDay': [];
    /** Maps or their levels have changed. */
    'mapcount-update': [];
    'next-topLevel': [];

    // ---- Fans ------------------------------------------------------------------------------------------
    'fans-numChange': [role: number, count: number];
    'fans-place': [index: number, role: number];
    'fans-subplace': [];
    'fans-addrecruit': [];

    // ---- Single screens --------------------------------------------------------------------------------
    closeUIResult: [];
    /** Another page of the game has changed the settings. */
    'settings-joined': [];
    hideFollowBtn: [];
    'gamemode-tipsclose': [];
    /** The golden pig: how far it is broken, and the blows that counted. */
    'power-progress': [];
    'power-reward-num': [];
  }
}

export {};
