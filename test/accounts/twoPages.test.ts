/*
 * Plays random deeds on two pages that share one shelf, and checks that both end with the same
 * coins and hints. Each seed has its own shelf, pages and tally; the tally is kept beside the
 * pages and compared with what they hold at last. A page's storage has to be put into the host
 * before the page acts.
 */
import { expect, test } from 'vitest';
import { host, randomOf, replaceHost, textStorage } from '../../src/engine';
import { Data } from '../../src/frame';
import { LevelGameData } from '../../src/game/level-game/ctrl';
import { TIPS_PRICE, VIDEO_COINS } from '../../src/game/prices';
import { GameUserVO } from '../../src/game/record';
import { dice, SEED } from '../dice';
import { SmallShelf } from '../smallShelf';

const GAMES = Number(process.env.GAMES ?? 50);
const DEEDS = 30;

/** A page with the player's record and the hints, as far as they are stored. */
class Page {
  readonly storage = textStorage(() => this.shelf);
  readonly record = new GameUserVO();
  readonly tips = new LevelGameData();

  constructor(
    readonly name: string,
    private readonly shelf: SmallShelf,
  ) {
    host.storage = this.storage;
    this.record.readData();
  }

  pay(coins: number): void {
    this.record.key2 += coins;
    this.record.saveData();
  }
  buyHint(id: string): void {
    this.tips.shownID = id;
    this.tips.setTipNumber(1);
    this.pay(-TIPS_PRICE);
  }
  save(): void {
    void this.tips.saveData();
    this.record.saveData();
  }
}

function play(seed: number) {
  // Timers wait here without their delays until goOn, which empties the list first: what a call
  // sets anew waits for the next goOn.
  const due: (() => void)[] = [];
  const goOn = () => {
    for (const call of due.splice(0)) call();
  };
  const restoreHost = replaceHost({
    random: dice(seed),
    setTimeout: (call) => due.push(call),
    log: () => {},
  });
  const shelf = new SmallShelf();
  // Enough for all hints: no page spends what the other has spent.
  let coins = DEEDS * TIPS_PRICE;
  let hints = 0;
  new Page('first', shelf).pay(coins);
  const pages = [new Page('one', shelf), new Page('other', shelf)];
  goOn();

  const deeds: Record<string, (page: Page) => unknown> = {
    earns(page) {
      coins += VIDEO_COINS;
      page.pay(VIDEO_COINS);
    },
    'buys a hint'(page) {
      coins -= TIPS_PRICE;
      // A new number each time, so no hint is bought twice and the count of ids can equal the
      // count of purchases.
      page.buyHint(`${++hints}`);
    },
    'comes to the front': ({ record }) => record.catchUp(),
    'finds no room': () => (shelf.room = shelf.size),
    'finds room': () => (shelf.room = Number.POSITIVE_INFINITY),
  };
  const happened: string[] = [];
  const act = (page: Page, deed: string) => {
    happened.push(`${page.name} ${deed}`);
    host.storage = page.storage;
    deeds[deed](page);
    goOn();
  };
  for (let count = 0; count < DEEDS; count++) act(randomOf(pages), randomOf(Object.keys(deeds)));
  act(pages[0], 'finds room');
  // Twice around: the first page's first save can't know what the other stores after it.
  for (const page of [...pages, ...pages]) {
    host.storage = page.storage;
    page.save();
    goOn();
  }
  restoreHost();
  // The next seed must not meet this one's data.
  Data.allData.clear();
  const had = pages.map(({ record, tips }) => [record.key2, Object.keys(tips._vo.paidTips).length]);
  return { happened, had, owned: [coins, hints] };
}

test('two pages keep one account, whether there is room for it or not', () => {
  for (let seed = SEED; seed < SEED + GAMES; seed++) {
    const { happened, had, owned } = play(seed);
    // Seed and deeds stand on both sides, so that a failure shows them.
    expect({ seed, happened, had }).toEqual({ seed, happened, had: [owned, owned] });
  }
});
