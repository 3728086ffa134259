/*
 * Buys each good many times under random conditions and compares what was paid with what the
 * player has. The first test disturbs the purchases with other events and loads the page again
 * after each, so that only stored goods count. The second leaves little room in the storage and
 * demands that coins and goods are kept or lost together. Both deal new dice for each purchase, so
 * a seed that fails can be tried again.
 */
import { expect, test } from 'vitest';
import { events, host, randomOf, replaceHost } from '../../src/engine';
import { BigNum, ResPath } from '../../src/frame';
import { GameData } from '../../src/game';
import { IdleGameCtrl } from '../../src/office/idle-game/ctrl';
import { dice, SEED } from '../dice';
import { courses, drawManner } from '../manners';
import { type Good, goods, switches } from './goods';
import { Shopper } from './shopper';

/**
 * Whatever is paid for is had: each thing that the game sells is bought, while anything may happen. `GAMES=50 npm test
 * -- keeping -t hint` tries it so often, `SEED=1000` begins with another chance.
 */
const GAMES = Number(process.env.GAMES ?? 5);

/** How often something is bought in a game, and how much happens each time. */
const PURCHASES = 3;
/**
 * This is the upper limit, for behind a video some draws bring nothing.
 */
const HAPPENINGS = 4;

/**
 * The names are also what a failed test prints, in the order in which things happened.
 */
const happenings: Record<string, (shopper: Shopper, good: Good) => unknown> = {
  'a finger touches the game': ({ game }) => game.touchAt({ x: 1, y: 1 }),
  'the player asks again': (shopper, good) => good.buy(shopper),
  'the level is restarted': (shopper) => shopper.tap(ResPath.LevelGame, 'btnRestart'),
  'the level is solved': (shopper) => shopper.solve(),
  'the player leaves the level': (shopper) => shopper.tap(ResPath.LevelGame, 'btnBack'),
  'gold comes in': () => IdleGameCtrl.data.addIdleGold(new BigNum(1, 9)),
  // The game is hidden for up to five seconds and then shown again.
  async 'the player turns to something else'({ game }) {
    game.setShown(false);
    await game.pass(5 * host.random());
    game.setShown(true);
  },
  'the page is loaded anew': (shopper) => shopper.load(),
  'a new version comes'() {
    for (const _ of ['once', 'once more']) events.emit('got-lost', 'a file');
  },
};
/** These may happen behind a video, too, but most are watched in peace. */
const anytime = ['the page is loaded anew', 'a new version comes', 'a new version comes', ...Array(6)];

async function shop(good: Good, seed: number) {
  const restoreHost = replaceHost({ random: dice(seed) });
  const { coins = 0, price } = good;
  const shopper = new Shopper({
    host: randomOf(good.hosts),
    manner: drawManner(host.random),
    // The course is drawn for each video when it starts, so one game can have watched and broken
    // ones.
    playVideo: () => randomOf(courses),
    record: { key2: coins, power: 100, isFristLogin: false },
    switches,
  });
  await shopper.load();
  // The count needs a loaded record. Whatever the player has from the start is taken off at the
  // end.
  const before = good.count(shopper);
  const happened: string[] = [];
  for (let purchase = 0; purchase < PURCHASES; purchase++) {
    // While a busy machine loads something, chances are drawn that nobody counts.
    host.random = dice(seed * 999_983 + purchase);
    await good.reach(shopper, purchase);
    await shopper.game.pass(3);
    await good.buy(shopper);
    for (let times = 0; times < HAPPENINGS; times++) {
      // No two happenings of a game share a number. The third one of the second purchase has 1 * 4
      // + 2 = 6.
      host.random = dice(seed * 1_000_003 + purchase * HAPPENINGS + times);
      await shopper.pass(8 * host.random());
      // Six of the nine entries in `anytime` are empty, so two draws out of three leave a running
      // video alone.
      const name = randomOf(shopper.game.host.isOnScreen ? anytime : Object.keys(happenings));
      if (!name) continue;
      happened.push(name);
      await happenings[name](shopper, good);
    }
    // Whatever is still on its way comes.
    await shopper.pass(60);
    // What was not stored is gone after this, and so it is missing from the count.
    await shopper.load();
  }
  // Coins are turned into purchases. Whoever began with 8 prices and has 5 left has paid 3 times.
  const paid = shopper.paid + (price ? (coins - GameData.instance.getKey()) / price : 0);
  const had = good.count(shopper) - before;
  shopper.close();
  restoreHost();
  return { seed, paid, had, isCutOff: shopper.isCutOff, happened: happened.join(', ') };
}

test.each(Object.entries(goods))(
  '%s is had as often as it is paid for',
  async (_, good) => {
    let bought = 0;
    for (let seed = SEED; seed < SEED + GAMES; seed++) {
      const { paid, had, ...game } = await shop(good, seed);
      // The seed and the happenings stand on both sides, so they can't fail but are printed with a
      // failure.
      expect({ ...game, had }).toEqual({ ...game, isCutOff: false, had: paid });
      bought += paid;
    }
    // With few games it may happen by chance that nothing is bought. With ten or more, a good that
    // is never sold means that the test checks nothing.
    if (GAMES > 9) expect(bought).toBeGreaterThan(0);
  },
  3_600_000,
);

/**
 * Only a purchase with coins changes two things in the record that can come apart, the coins and
 * the good.
 */
const priced = Object.entries(goods).filter(([, { price }]) => price);
test.each(priced)(
  '%s is kept with its price or not at all, however little room there is',
  async (_, good) => {
    const { coins = 0, price = 1 } = good;
    for (let seed = SEED; seed < SEED + GAMES; seed++) {
      const restoreHost = replaceHost({ random: dice(seed) });
      const shopper = new Shopper({
        host: randomOf(good.hosts),
        manner: drawManner(host.random),
        // No video is watched to its end, so none brings coins or goods that would disturb the
        // sum.
        playVideo: () => 'closed early',
        record: { key2: coins, isFristLogin: false },
        switches,
      });
      const { shelf } = shopper;
      await shopper.load();
      const before = good.count(shopper);
      for (let purchase = 0; purchase < 2 * PURCHASES; purchase++) {
        host.random = dice(seed * 999_983 + purchase);
        // The room is a total, so what is already stored is added. In two of six draws nothing
        // more fits.
        shelf.room = shelf.size + randomOf([0, 0, 5, 20, 60, 1000]);
        // The number of goods had is passed, not that of tries. A purchase that failed or was lost
        // is therefore tried again at the same place.
        await good.reach(shopper, good.count(shopper) - before);
        await shopper.pass(3);
        await good.buy(shopper);
        await shopper.pass(randomOf([0.1, 1, 4]));
        // Both values are taken before the page may be loaded anew, which could change them.
        const isKept = host.storage.isKept();
        const had = good.count(shopper);
        // When the storage didn't take the record, the player must have been told.
        if (!isKept) expect(shopper.game.count('not-saved')).toBeGreaterThan(0);
        if (host.random() < 0.5) await shopper.load();
        if (isKept) expect(good.count(shopper)).toBe(had);
        // This holds after a loss, too. With two goods more than at the start, exactly two prices
        // are missing.
        expect(coins - GameData.instance.getKey()).toBe(price * (good.count(shopper) - before));
      }
      shopper.close();
      restoreHost();
    }
  },
);
