/*
 * Lays out the popup for a won item on a page of 750 by 1334. Labels with an empty text and
 * sprites without a picture are filled by the view when it opens. It finds them by their node
 * names, so a name changed here has to change there too.
 */
import { blocker, label, node, picture, prefab, Sprite, use } from '../../engine';
import { Arrival, sunburst } from '../../game/after-win';
import { bigWords, colours, panel } from '../../look';
import { UIItemRewardView } from './view';
import words from './words';

/**
 * Copied by the view for each kind that came along; it looks up the child `count` by name.
 */
const small = prefab(
  node('small', { width: 84, height: 84, with: [use(Sprite)] }, [
    label('count', '', { ...bigWords(34), x: 22, y: -26, width: 60, height: 40 }),
  ]),
);

export default prefab(
  node('UIItemReward', { width: 750, height: 1334, with: [use(UIItemRewardView, { small }), blocker()] }, [
    sunburst(),
    label('lblFound', words.found.zh, { ...bigWords(80), y: 400, width: 690, height: 110 }),
    picture('ground', panel(420, 420, colours.paper, 60), { y: 90 }),
    node('itemDisplay', {
      y: 96,
      width: 340,
      height: 340,
      with: [use(Sprite), use(Arrival, { after: 0.2 })],
    }),
    label('lblItemName', '', { ...bigWords(54), y: -176, width: 640, height: 74 }),
    label('lblItemDesc', '', { y: -238, width: 620, height: 50, size: 36, color: colours.white }),
    node('others', { y: -310 }),
    label('lblTap', words.tap.zh, {
      y: -520,
      width: 620,
      height: 54,
      size: 38,
      color: colours.white,
      with: [use(Arrival, { from: 1, breath: 0.06 })],
    }),
  ]),
);
