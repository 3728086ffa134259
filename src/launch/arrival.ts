// The page's own script. The build writes it into the page, so that it runs before any file of the game is there: it
// greets, and sees to it that the game arrives. So it can import nothing but types.

type Words = Record<'notice' | 'delay' | 'failure' | 'lack', Record<string, string>>;

/** What the page says, by language. The build puts it in. */
declare const WORDS: Words;

declare global {
  /** What the game asks of its page. */
  var arrival: {
    reload: typeof reload;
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

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** The scripts of a page: their names change with each version of the game. */
const scriptsOf = (page: Document): string[] =>
  Array.from(page.querySelectorAll<HTMLScriptElement>('script[type=module]'), ({ src }) => src);

/** Fetches a file past what the browser has kept, which may be damaged. */
async function fetchAnew(file: string, type = /script/): Promise<string> {
  // A silent line would be waited for without end, and let nobody else ask.
  const request = new AbortController();
  setTimeout(() => request.abort(), 60_000);
  const answer = await fetch(file, { cache: 'reload', signal: request.signal });
  const text = await answer.text();
  if (!answer.ok || !type.test(answer.headers.get('content-type') ?? '')) throw new Error(`No ${file}`);
  return text;
}

async function scriptsOnServer(): Promise<string[]> {
  const page = new DOMParser().parseFromString(await fetchAnew('', /html/), 'text/html');
  if (!page.querySelector('#greeting')) throw new Error('Somebody else has answered.');
  return scriptsOf(page);
}

/** The scripts that the running game has asked for in vain. All others tell at once that they run. */
async function lostScripts(): Promise<string[]> {
  const links = Array.from(document.querySelectorAll('link'), ({ href }) => href);
  const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
  // What the page itself has fetched may belong to another version, and must not run here.
  const answered = files.filter(({ initiatorType }) => initiatorType !== 'fetch').map(({ name }) => name);
  const folder = scriptsOf(document)[0].replace(/[^/]*$/, '');
  const isOwn = (file: string) => file.startsWith(folder) && file.endsWith('.js');
  const lost = new Set([...links, ...answered].filter(isOwn));
  const trials = Array.from(lost, (file) => import(file).then(() => lost.delete(file)));
  await Promise.race([Promise.allSettled(trials), pause(1000)]);
  return [...lost];
}

/** Milliseconds for which this page stays before it reloads itself. One that is reloaded by hand needn't stay. */
const stay: number = history.state?.stay ?? 0;
history.replaceState(null, '');

let hasStarted = false;
let isReloading = false;

/**
 * Reloads the page, whatever is wrong with it, once the game can be had and `mayLeave` says so. Should that not help,
 * each page stays longer than the one before, up to ten minutes: so it neither goes in circles nor gives up.
 */
async function reload(mayLeave: () => boolean | Promise<boolean>): Promise<void> {
  if (isReloading || performance.now() < stay) return;
  isReloading = true;
  try {
    const scripts = await scriptsOnServer();
    const isSame = `${scripts}` === `${scriptsOf(document)}`;
    await Promise.all((hasStarted && isSame ? await lostScripts() : scripts).map((file) => fetchAnew(file)));
    if (!(await mayLeave())) return;
    history.replaceState({ stay: Math.min(2 * stay + 5000, 600_000) }, '');
    location.reload();
  } catch {
    // It is still on its way: whoever waits asks again.
  } finally {
    isReloading = false;
  }
}

let isAwaited = false;

/** Brings the game anew as soon as it can be had, unless it comes meanwhile. */
async function comeBack(what: keyof Words = 'delay'): Promise<void> {
  patience.forEach(clearTimeout);
  say(what);
  if (isAwaited) return;
  isAwaited = true;
  while (!hasStarted) {
    await reload(() => !hasStarted);
    await pause(1000);
  }
  isAwaited = false;
}

/** The game came and didn't start: the first time it may have come damaged. */
const hearFailure = (): Promise<void> => comeBack(stay ? 'failure' : 'delay');

/** A script of the game got lost, or fails. */
function hearLoss(event: Event): void {
  if (event.target instanceof HTMLScriptElement) void comeBack();
  else if (event instanceof ErrorEvent && scriptsOf(document).includes(event.filename)) void hearFailure();
}

/** The game is there. From here on only its start can fail. */
function hearStart(start: Promise<void>): void {
  hasStarted = true;
  patience.forEach(clearTimeout);
  removeEventListener('error', hearLoss, true);
  start.catch((error) => {
    console.error(error);
    hasStarted = false;
    if (document.createElement('canvas').getContext('webgl')) void hearFailure();
    else say('lack');
  });
}

globalThis.arrival = { reload, hearStart };
say('notice');
fitGreeting();
addEventListener('resize', fitGreeting);
addEventListener('error', hearLoss, true);
const patience = [
  setTimeout(say, 15_000, 'delay'),
  // The line may have fallen silent for good, and browsers would wait for many minutes.
  setTimeout(comeBack, 60_000),
];

export {};
