/*
 * Picks out the levels whose hint repeats the one before, and plays each while GhostHands performs
 * the level's own answer on it. The tables are awaited at the top because the list of cases is
 * computed while the module loads.
 */
import { it } from 'vitest';
import { playLevel } from '../../../test/play';
import { Cfg } from '../../config';
import { idsIn, levelOrders } from '../../config/levelOrders';
import { instantiate, node, perform } from '../../engine';
import { fetchTables } from '../../language';
import { answerOf } from '../../level/rooms';
import { GhostHands, rehearsal } from './ghostHands';
import { StillCopy } from './stillCopy';

await fetchTables();
const hintOf = (id: string) => Cfg.Tips.filter({ levelID: id })[0].tips1;
/** Levels whose hint reads as the one of the level before. */
const repeated = Object.values(levelOrders).flatMap((order) => {
  const ids = idsIn(order);
  return ids.filter((id, index) => index > 0 && hintOf(id) === hintOf(ids[index - 1]));
});

// A level may stand in several orders; the set makes it one case.
it.each([...new Set(repeated)])(
  'the repeated hint of level %s is never read: a hand acts it out',
  async (id) => {
    const { root } = await playLevel(id);
    const hands = new GhostHands(new StillCopy(root), root.add(instantiate(node('hand'))), rehearsal());
    await perform(hands, (await answerOf(id)).solve);
  },
);
