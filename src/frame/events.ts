import type { Reminder } from './manager/remindManager';
import type { ViewPath } from './resPath';
import type { SoundItemData } from './soundItemData';

/** A screen opens when its path is said. Screens that are told something name it in their room. */
type ScreenEvents = { [Path in ViewPath]: any[] };

declare global {
  interface GameEvents extends ScreenEvents {
    /** Asks for a sound, or for silence. */
    'sound-play': [sound: SoundItemData];
    'sound-stopall': [];
    /** Asks for a red dot on a node. */
    'reg-remind': [reminder: Reminder];
    /** A coin has arrived at its icon: with its share of an amount that was added to the previous one. */
    keyAnimEnd: [share: number, previous: number];
    /** A bubble has said its line to the end. */
    'text-end': [];
    'every-second': [];
    /** All records are about to be written. */
    'save-data': [];
    /** The server's time is known: so many milliseconds from the host's. */
    'server-time-update': [difference: number];
    /** For the analytics: a name, and a number that goes with it. */
    gamelog: [name: string, value?: number | string];
    /** For the analytics: time on a level's page begins or ends. */
    'gameTime-log': [isBegin: boolean, page: string];
  }
}
