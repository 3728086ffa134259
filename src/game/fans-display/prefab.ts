import { Button, Clicks, label, node, picture, prefab, Sprite, use } from '../../engine';
import { colours, flattened, man, panel, plusIcon, silhouette } from '../../look';
import { FansDisplayItem } from './fansDisplayItem';

/** A figure stands with its feet on the slot's lower edge. */
const FIGURE = { width: 120, height: 227, y: -101, anchorY: 0 };

/** White, so that the slot's colour shows. */
const nobody = silhouette(flattened('nobody', 190, 360, man('man')), colours.white);

const itemDisplay = picture('itemDisplay', nobody, FIGURE);
const lastItemDisplay = picture('lastItemDisplay', nobody, { ...FIGURE, active: false });
const itemShadow = picture('itemShadow', nobody, FIGURE);
const normalLock = label('normalLock', '?', {
  y: 68,
  size: 56,
  color: colours.white,
  style: { plain: true },
});
/** Below the feet of the row behind: its fans stand before an empty slot. */
const recruitLock = picture('recruitLock', panel(60, 60, colours.go, 30), { y: -36, active: false }, [
  picture('plus', plusIcon, { width: 44 }),
]);
const unlockNode = node('Unlock', {}, [lastItemDisplay, itemDisplay]);
const lockNode = node('Lock', {}, [itemShadow, normalLock, recruitLock]);
const area = node('area', { width: 116, height: 202, with: [use(Button)] });

const parts = {
  unlockNode,
  lockNode,
  normalLock,
  recruitLock,
  itemDisplay: itemDisplay.get(Sprite),
  itemShadow: itemShadow.get(Sprite),
  lastItemDisplay: lastItemDisplay.get(Sprite),
};

export default prefab(
  node(
    'FansDisplayItem',
    { with: [use(FansDisplayItem, parts), use(Clicks, { nodes: [area], methods: ['onClick'] })] },
    [lockNode, unlockNode, area],
  ),
);
