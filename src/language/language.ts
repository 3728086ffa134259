import { Cfg } from '../config';
import { host, type Label, lettering } from '../engine';
import { advance, type Font } from '../look/letters';
import { fontOf } from './fonts';
import { onLearn, rooms } from './rooms';
import { type Tables, tablesOf } from './tables';
import type { LanguageCode } from './text';

/** From a text to the one that is shown in its place; an empty one means that it is shown as it is. */
export const GameLanguage = new Map<string, string>();

/** Every label that has loaded, by its node. Those that are gone are forgotten at the next change of language. */
export const LanguageLabel = new Map<string, WeakRef<Label>>();

/** Letters as high as their line get so much room more. */
const WIDER_LINE = 20;

const translated = (text: string): string => GameLanguage.get(text) || text;

/** The player's language. All texts are written in Chinese and change when they reach a label. */
export class Language {
  private static only: Language | undefined;
  lastLan: LanguageCode = 'zh';
  private current: LanguageCode = 'zh';

  static get instance(): Language {
    Language.only ??= new Language();
    return Language.only;
  }

  get lan(): LanguageCode {
    return this.current;
  }
  /** Puts every label that there is into another language. */
  set lan(code: LanguageCode) {
    this.lastLan = this.current;
    this.current = code;
    this.updateLan();
  }

  /** The font of the language. */
  get font(): Font {
    return fontOf(this.current);
  }

  /** Whether the device, not the game, speaks Chinese. */
  get getIsZH(): boolean {
    return host.language().includes('zh');
  }
  get getIsEN(): boolean {
    return host.language().includes('en');
  }

  /** Takes the language of the device; what the game doesn't speak becomes Chinese. */
  init(): void {
    let tag: string;
    try {
      tag = host.language();
    } catch {
      return;
    }
    this.lan = tag.includes('en') ? 'en' : tag.includes('ja') ? 'ja' : 'zh';
  }

  updateLan(): void {
    this.fillDictionary();
    for (const [id, reference] of LanguageLabel) {
      const label = reference.deref();
      if (label?.isValid) label.refresh();
      else LanguageLabel.delete(id);
    }
  }

  fillDictionary(): void {
    const { current, lastLan } = this;
    for (const row of Cfg.Language.getAll().values()) {
      GameLanguage.set(row[current], '');
      GameLanguage.set(row[lastLan], row[current]);
      // Scenes speak Chinese, whichever language was shown before.
      GameLanguage.set(row.zh, row[current]);
    }
  }

  /**
   * Puts a text into the player's language and values into its "%d" and "%s".
   * A number fills the first of either, any other value only a "%s"; what finds no place stands at the end.
   */
  static formatStr(...parts: unknown[]): string {
    if (parts.length === 0) return '';
    const [format, ...values] = parts;
    const hasPlaces = typeof format === 'string' && /%[ds]/.test(translated(format));
    return values.reduce<string>(
      (filled, value) => {
        const place = typeof value === 'number' ? /%[ds]/ : /%s/;
        if (!hasPlaces || !place.test(filled)) return `${filled} ${value}`;
        return filled.replace(place, () => translated(String(value)));
      },
      translated(String(format)),
    );
  }
}

let hasWholeTables = false;

function takeOver(tables: Tables): void {
  Cfg.Language.initByMap(tables.Language);
  Cfg.Result.initByMap(tables.Result);
  Cfg.Tips.initByMap(tables.Tips);
}

/** Until the whole tables are there, they hold what the rooms have brought. */
function takeRooms(): void {
  if (hasWholeTables) return;
  takeOver(tablesOf(rooms));
  Language.instance.fillDictionary();
}

/** Fetches every text of the game. Nothing that is on the screen needs it; what fails can be tried again. */
export async function fetchTables(): Promise<void> {
  if (hasWholeTables) return;
  const { wholeTables } = await import('./wholeTables');
  hasWholeTables = true;
  takeOver(wholeTables);
  Language.instance.updateLan();
}

lettering.translate = (source) => translated(source).replace('<br/>', '\n');
lettering.advance = (character) => advance(character, Language.instance.font);
lettering.loaded = (label) => {
  LanguageLabel.set(label.node.uuid, new WeakRef(label));
  if (label.lineHeight === label.fontSize) label.lineHeight += WIDER_LINE;
};

onLearn(takeRooms);
takeRooms();
