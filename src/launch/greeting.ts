import { events } from '../engine';
import type { Painter } from '../engine/paint';

declare global {
  interface GameEvents {
    /** The start screen stands in its scene. */
    'start-shown': [];
  }
}

/** The notice is there to be read: the greeting stays at least so long, in milliseconds. */
const READING = 2000;
/** As long as the style of the page lets it fade. */
const FADING = 300;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Resolves when the start screen stands, whatever is drawn of it. Asked before the launch. */
export const startShown = (): Promise<void> =>
  new Promise((resolve) => void events.once('start-shown', resolve));

/** Lets the page's greeting give way to the start screen, once that is drawn with its pictures and letters. */
export async function endGreeting(painter: Painter): Promise<void> {
  const greeting = document.querySelector('#greeting');
  await startShown();
  await painter.settled();
  const [paint] = performance.getEntriesByName('first-contentful-paint');
  await pause(READING - (performance.now() - (paint?.startTime ?? 0)));
  greeting?.classList.add('gone');
  await pause(FADING);
  greeting?.remove();
}
