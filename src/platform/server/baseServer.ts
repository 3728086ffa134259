import { refused } from '../promises';
import type { Switch } from './switches';

/** What a share shows. */
export interface ShareEntry {
  title: string;
  image: string;
}

/** The backend client's interface, with neutral answers for a game without a backend. */
export class BaseServer {
  Url = '';
  /** The backend's IP flag. */
  isWIP = false;
  shareList: ShareEntry[] = [];

  /** How the player came: "promote" through a promoter's link, "share" through a player's share of it. */
  drType?: string;
  drPid?: string;
  preVideoId?: string;
  promoteOpenId?: string;

  /** The server's time in seconds. */
  getServerTime(): Promise<number> {
    return refused();
  }

  getIsOpen(_key: string): boolean {
    return false;
  }

  getMaxPower(): number {
    return 10;
  }

  getSwitchParamNum(_key: string, _index = 0): number {
    return 0;
  }

  /** The accessors give a switch as it is stored; their names only tell what the caller expects. */
  getSwitchStringFiled(key: string): Switch {
    return this.switchOr(key, '');
  }

  getSwitchNumberFiled(key: string): Switch {
    return this.switchOr(key, 0);
  }

  getSwitchArrNumberFiled(key: string): Switch {
    return this.switchOr(key, []);
  }

  getSwitchCustom(key: string): Switch {
    return this.switchOr(key, undefined);
  }

  getSwitchAny(key: string): Switch {
    return this.switchOr(key, []);
  }

  /** Signs the player in on ByteDance. */
  daRenLogin(): void {}

  /** False for "no", the IP flag for "ip", true for all else. */
  getIsOpenByWIPFiled(_key: string): boolean {
    return false;
  }

  /** A client with a table of switches reads it here. */
  protected switchOr(_key: string, neutral: Switch): Switch {
    return neutral;
  }

  playVideoShow(): void {}
  playVideoEnd(): void {}
  playInsertAdShow(): void {}
  playInsertAdEnd(): void {}
  uploadVideoId(_video: object): void {}
  getPreVideoId(_drPid: string): void {}
}
