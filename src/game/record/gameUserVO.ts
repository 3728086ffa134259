import { host } from '../../engine';
import {
  count,
  type Form,
  flag,
  formOf,
  isPlain,
  joined,
  listOf,
  mapOf,
  number,
  numberOrNull,
} from '../../frame';

/** What is earned and spent. */
const BALANCES = ['key', 'key2'];
/** The record's place in the host's storage. */
const STORAGE_KEY = 'vipra3';

/** What is kept between two runs, in the order in which it is written. */
class SavedFields {
  /** The top level of saves from before each mode had its own; gone after the migration. */
  topLevel?: number = 0;
  /** The balance of an older currency. */
  key = 0;
  /** Server time of the login before, in seconds. */
  lastLoginTimestamp = 0;
  loginTimestamp = 0;
  /** On how many days the game was started; 1 on the first. */
  loginDay = 0;
  /** The player has rated the game. */
  isMark = false;
  /** Levels at which the rating was closed without a star. */
  isMarkList: Record<string, boolean> = {};
  /** Picks the switches that pace interstitials; -1 until it is chosen. */
  mapIndex = -1;
  isNewUser = true;
  /** Starts of the game on the present day. */
  curDayLoginNum = 0;
  /** 1 for each level number that was ever won beyond a mode's top level. */
  passLevel: Record<string, number> = {};
  /** The mode's top level stood at its last level when it was checked last. */
  levelIsMax = false;
  /** The coins. */
  key2 = 0;
  /** Stamina; rewards may raise it above what comes back by itself. */
  power = 10;
  /** The start screen has not yet filled the stamina up for the first time. */
  isFristLogin = true;
  /** Server time from which stamina comes back, in seconds; 0 or null: nothing is pending. */
  powerRestore: number | null = 0;
  unlockSpecialLevelArr: unknown[] = [];
  /** The challenge levels that each mode has opened. */
  unlockSpecialLevelArr_Mode: Record<string, number[]> = {};
  openChallengeLevelTimes = 0;
  /** The highest level won in each mode. */
  topLevels: Record<string, number> = {};
  gameModeUnlockByVideo: Record<string, number> = {};
  /** Modes whose opening was announced and dismissed. */
  isEnterGameModeNotFirst: Record<string, boolean> = {};
  isRemoveAd = false;
  /** How many the player has of each fans role. */
  fansRole: Record<string, number> = {};
  /** The roles on display, in the order in which they came. */
  fansPlaceIDs: number[] = [];
  /** The roles that wait to be recruited, first in, first out. */
  fansRecruitList: number[] = [];
  resultTimes2 = 0;
  resultButtonClickCount = 0;
  pigRate = 0;
  /** Stamina was taken from the shrinking panel; the next start looks at it. */
  isEmitPowerBug = false;
  /** 1 for each stress-relief toy that a video has opened. */
  jieyaUnlock: Record<string, number> = {};
}

/** The player's record: what is saved, and what counts for this run alone. */
export class GameUserVO extends SavedFields {
  /** The level that is being played in the present mode. */
  curLevel = 1;
  /** How many levels each mode has. */
  maxLevels: Record<string, number> = {};
  /** The level map that was looked up last. */
  mapName = 'LevelMap';
  /** New levels entered in this run. */
  resultTimes = 0;
  gameMode = 1001;
  /** A mode that has opened and is still to be announced; 0 for none. */
  newGameMode = 0;
  curDayIsLogin = false;
  enterEggTimes = 0;
  /** The present level is solved or skipped. */
  currentIsSuc = false;
  hasPowerBug = false;
  isHasBoxAd = false;

  /** The stored text that this page has read or written last. */
  #known: string | null = null;
  /** Stored fields of a later version of the game: they are written back as they came. */
  #later: Record<string, unknown> = {};

  readData(): void {
    this.#known = host.storage.get(STORAGE_KEY);
    this.takeOver(parsed(this.#known));
  }

  /** Joins in what another page of the game has stored since; tells whether there was anything. */
  catchUp(): boolean {
    const text = host.storage.get(STORAGE_KEY);
    const waitsSince = host.storage.readBefore(STORAGE_KEY);
    if (!text || (text === this.#known && waitsSince === null)) return false;
    const all = joined(parsed(waitsSince ?? this.#known), parsed(this.text), parsed(text), BALANCES);
    this.takeOver(all as Record<string, unknown>);
    this.#known = text;
    // What waits for room has the other page's changes in it from now on.
    if (waitsSince !== null) this.write();
    return true;
  }

  /** Writes all saved fields at once. An older page must not wipe out what a newer one has earned. */
  saveData(): void {
    this.catchUp();
    this.write();
  }

  private write(): void {
    this.#known = this.text;
    host.storage.set(STORAGE_KEY, this.#known);
  }

  private get text(): string {
    const own = SAVED.map((name) => [name, this[name]]);
    return JSON.stringify(Object.fromEntries([...own, ...Object.entries(this.#later)]));
  }

  /** Takes over what was stored. A value that can't be used leaves its own field as it is. */
  private takeOver(stored: Record<string, unknown>): void {
    const fields = this as unknown as Record<string, unknown>;
    const isKnown = (name: string) => SAVED.some((each) => each === name) || Object.hasOwn(this, name);
    this.#later = Object.fromEntries(Object.entries(stored).filter(([name]) => !isKnown(name)));
    for (const name of Object.keys(this)) {
      if (!Object.hasOwn(stored, name)) continue;
      const form = forms[name as keyof GameUserVO] ?? formOf(fields[name]);
      const value = form(stored[name]);
      if (value === undefined) host.log('warn', '[GameData]', name, stored[name]);
      else fields[name] = value;
    }
  }
}

const SAVED = Object.keys(new SavedFields()) as (keyof SavedFields)[];

/** What the fields hold whose default doesn't tell it. */
const forms: { [K in keyof GameUserVO]?: Form<unknown> } = {
  isMarkList: mapOf(flag),
  passLevel: mapOf(number),
  powerRestore: numberOrNull,
  unlockSpecialLevelArr: listOf((item) => item),
  unlockSpecialLevelArr_Mode: mapOf(listOf(number)),
  topLevel: count,
  key: count,
  key2: count,
  power: count,
  topLevels: mapOf(count),
  gameModeUnlockByVideo: mapOf(number),
  isEnterGameModeNotFirst: mapOf(flag),
  fansRole: mapOf(number),
  fansPlaceIDs: listOf(number),
  fansRecruitList: listOf(number),
  jieyaUnlock: mapOf(number),
  maxLevels: mapOf(number),
};

/** The stored object; without a readable one the player starts afresh. */
function parsed(stored: string | null): Record<string, unknown> {
  try {
    const value: unknown = JSON.parse(stored || '{}');
    if (isPlain(value)) return value;
  } catch {
    host.log('error', '[GameData]', 'the record is not readable');
  }
  return {};
}
