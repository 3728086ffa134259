declare global {
  interface GameEvents {
    /** The backend's switches have come. */
    'bms-switch': [];
    /** The host has shown an advertisement between two levels. */
    'showInsert-success': [];
    /** A rewarded video begins. */
    adStartPlay: [];
    /** The removal of advertisements is bought. */
    'buy-removeAdSuc': [];
    BtnPrivacyClick: [];
    /** The host's shortcut or its follow button may have changed. */
    refresh_point: [];
  }
}

export {};
