// The page's own script. The build writes it into the page, so that it runs before any file of the game is there: it
// greets, and sees to it that the game arrives. So it can import nothing but types.

type Words = Record<'notice' | 'delay' | 'failure' | 'lack', Record<string, string>>;

/** What the page says, by language. The build puts it in. */
declare const WORDS: Words;

declare global {
  /** What the game asks of its page. */
  var arrival: {
    scriptsOf: typeof scriptsOf;
    scriptsOnServer: typeof scriptsOnServer;
    canBeHad: typeof canBeHad;
    comeAnewFor: typeof comeAnewFor;
    hearStart: typeof hearStart;
  };
}

const greeting = document.querySelector<HTMLElement>('#greeting')!;

function say(what: keyof Words): void {
  greeting.className = what;
  const language = /en|ja/.exec(navigator.language)?.[0] ?? 'zh';
  greeting.querySelector('p')!.textContent = WORDS[what][language];
}

/** As large as the game will be: the units of a style sheet count what a phone's browser covers with its bars, too. */
function fitGreeting(): void {
  greeting.style.setProperty('--unit', `${Math.min(innerWidth / 750, innerHeight / 1334)}px`);
}

/** The scripts of a page: their names change with each version of the game. */
const scriptsOf = (page: Document): string[] =>
  Array.from(page.querySelectorAll<HTMLScriptElement>('script[type=module]'), ({ src }) => src);

async function scriptsOnServer(): Promise<string[]> {
  const answer = await fetch('', { cache: 'no-store' });
  const page = new DOMParser().parseFromString(await answer.text(), 'text/html');
  return page.querySelector('#greeting') ? scriptsOf(page) : [];
}

async function canBeHad(file: string, cache?: RequestCache): Promise<boolean> {
  const answer = await fetch(file, { cache });
  await answer.blob();
  return answer.ok && /script|css/.test(answer.headers.get('content-type') ?? '');
}

/**
 * Once all files can be had the page comes anew for them, but for the same ones not twice on end: that it refuses.
 * What has to be remembered meanwhile stays with the page in its history.
 */
async function comeAnewFor(files: string[], memory: () => unknown, cache?: RequestCache): Promise<boolean> {
  const had = await Promise.all(files.map((file) => canBeHad(file, cache)));
  if (!files[0] || !had.every(Boolean)) throw new Error('The game is still on its way.');
  if (history.state?.cameFor === `${files}`) return false;
  history.replaceState({ ...((await memory()) as object), cameFor: `${files}` }, '');
  location.reload();
  return true;
}

let hasStarted = false;
let isComing = false;

/** Brings the game anew as soon as it can be had, unless it comes meanwhile. */
async function comeBack(cache?: RequestCache): Promise<void> {
  if (isComing) return;
  isComing = true;
  patience.forEach(clearTimeout);
  say('delay');
  const memory = () => {
    if (hasStarted) throw new Error('The game came meanwhile.');
    return history.state;
  };
  while (!hasStarted) {
    try {
      if (!(await comeAnewFor(await scriptsOnServer(), memory, cache))) say('failure');
      return;
    } catch {
      history.replaceState({ ...history.state, cameFor: '' }, '');
      await new Promise((resolve) => setTimeout(resolve, 2000));
    }
  }
  isComing = false;
}

/** A script of the game got lost, or came damaged: then the browser may have kept the damaged one, and isn't asked. */
function hearLoss(event: Event): void {
  if (event.target instanceof HTMLScriptElement) void comeBack();
  else if (event instanceof ErrorEvent && scriptsOf(document).includes(event.filename))
    void comeBack('reload');
}

/** The game is there. From here on only its start can fail. */
function hearStart(start: Promise<void>): void {
  hasStarted = true;
  patience.forEach(clearTimeout);
  removeEventListener('error', hearLoss, true);
  start.catch((error) => {
    console.error(error);
    hasStarted = false;
    if (document.createElement('canvas').getContext('webgl')) void comeBack('reload');
    else say('lack');
  });
}

globalThis.arrival = { scriptsOf, scriptsOnServer, canBeHad, comeAnewFor, hearStart };
say('notice');
fitGreeting();
addEventListener('resize', fitGreeting);
addEventListener('error', hearLoss, true);
const patience = [
  setTimeout(say, 15_000, 'delay'),
  // A line may have fallen silent for good: browsers would wait for many minutes, and let others wait for the same file.
  setTimeout(comeBack, 60_000, 'reload'),
];

export {};
