// First of all: the modules below use what it provides.
import './launch/standIns';
import { engine, type Prefab, replaceHost } from './engine';
import { type Letters, openPage, type Painter } from './engine/paint';
import { Language } from './language';
import type { LanguageCode } from './language/text';
import texts from './launch/greetingTexts';
import type { Rehearsal } from './launch/rehearsal';
import { fontFamily, lettersFor } from './look/letters';
import { openHost } from './platform/openHost';

const letters: Letters = {
  fontFamily: () => fontFamily(Language.instance.font),
  lettersFor: (text) => lettersFor(text, Language.instance.font),
};

/** What tools see of the running game. */
export interface Play {
  /** Resolves when the screen shows what was asked for, with all its pictures. */
  ready: Promise<void>;
  /** The level that was opened alone. */
  rehearsal: Rehearsal | null;
  engine: typeof engine;
  painter: Painter;
}

const isDriven = import.meta.env.DEV && navigator.webdriver;

async function start(): Promise<void> {
  // A browser that a tool drives draws without a graphics card: every sixth picture will do.
  const { painter } = await openPage(letters, isDriven ? 6 : 1);
  await openHost();
  const asked = new URLSearchParams(location.search);
  const language = import.meta.env.DEV ? asked.get('lang') : null;
  if (language) speak(language);
  Language.instance.init();
  document.documentElement.lang = Language.instance.lan;
  const [level, demo] = import.meta.env.DEV ? [asked.get('level'), asked.get('demo')] : [];
  const rehearsal = level ? await (await import('./launch/rehearsal')).Rehearsal.open(level) : null;
  if (demo) await openDemo(demo);
  else if (!level) await openGame(painter, asked);
  if (level || demo || isDriven) document.querySelector('#greeting')?.remove();
  const play: Play = { ready: painter.settled(), rehearsal, engine, painter };
  Object.assign(window, { play });
}

/** The game follows the device in three of its languages; this shows the others, too. */
function speak(language: string): void {
  const languages = Object.keys(texts.notice);
  if (!languages.includes(language))
    throw new Error(`No language "${language}". There are: ${languages.join(', ')}.`);
  replaceHost({ language: () => language });
  Language.instance.init = () => {
    Language.instance.lan = language as LanguageCode;
  };
}

async function openGame(painter: Painter, asked: URLSearchParams): Promise<void> {
  const { endGreeting, launch, seeToLosses, startShown } = await import('./launch');
  const { Screenshot } = await import('./frame');
  Screenshot.take = (node, part) => painter.capture(node, part);
  if (import.meta.env.VITE_OFFICE) (await import('./launch/office')).openOffice();
  const shown = startShown();
  // Tools that drive the development page don't read.
  if (!isDriven) void endGreeting(painter);
  seeToLosses();
  await launch();
  if (isDriven) await shown;
  if (import.meta.env.DEV && (asked.has('scene') || asked.has('screen'))) {
    const { visit } = await import('./launch/visit');
    await visit(asked);
  }
}

async function openDemo(name: string): Promise<void> {
  // Asked right before the scenes are named, so that a player's build leaves them out.
  if (import.meta.env.DEV) {
    const scenes = import.meta.glob<{ scene: Prefab }>('../test/scenes/*.ts');
    engine.openScene((await scenes[`../test/scenes/${name}.ts`]()).scene);
  }
}

/** Developers read what is wrong. For players the page would load the game anew, which mends nothing here. */
function tell(error: Error): void {
  document.querySelector('#greeting')?.replaceChildren(error.message);
  reportError(error);
}

arrival.hearStart(import.meta.env.DEV ? start().catch(tell) : start());
