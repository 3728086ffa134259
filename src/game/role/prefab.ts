/*
 * Builds the gallery from the inside out: a cell for a fan, a group that makes such cells, and a
 * dialog that makes such groups. Each of the three hands its script the nodes to fill, and the
 * outer two also the prefab to copy. Names, titles and figures are empty here and come from the
 * scripts at run time. The layouts grow with their children, so the content gets as long as its
 * groups need.
 */
import {
  button,
  Clicks,
  Label,
  Layout,
  label,
  mask,
  node,
  picture,
  prefab,
  RichText,
  ScrollView,
  Sprite,
  use,
} from '../../engine';
import { checkIcon, colours, onButton, panel, pill, videoIcon } from '../../look';
import common from '../get-fans/words';
import { closeButton, dialog, Press } from '../widget';
import { UIRoleScrollSubItem } from './cell';
import { UIRoleScrollItem } from './group';
import { UIRoleView } from './view';
import words from './words';

const HEIGHT = 1120;
const LIST = { width: 590, height: 964 };
/**
 * Three cells fit side by side: 3 × 186 plus two gaps of 14 is 586, within the list's 590.
 */
const CELL = { width: 186, height: 290 };

// ---- A fan -----------------------------------------------------------------------------------------------

const figure = { y: 42, width: 118, height: 199 };
/**
 * Both names share this place, so a name stays put when the shadow gives way to the figure.
 */
const name = { y: -78, width: 172, height: 40, size: 30 };
const note = { y: -118, width: 172, height: 36, size: 26, color: '#a5763a' };
/**
 * Fully transparent: it holds the figure's place until the script has set the real picture.
 */
const nobody = panel(190, 320, 'rgba(0,0,0,0)', 0);

const itemDisplay = picture('itemDisplay', nobody, figure);
const itemShadow = picture('itemShadow', nobody, figure);
const lblNameUnlock = label('lblNameUnlock', '', name);
const lblNameLock = label('lblNameLock', '', { ...name, color: '#8d7a5c' });
const imgChoose = picture('imgChoose', checkIcon, { width: 46, color: colours.fresh });
/**
 * The node with the button is 84 square while the drawn box is 48, so a touch slightly beside the
 * box still counts.
 */
const tickBox = node(
  'tickBox',
  { x: 62, y: 114, width: 84, height: 84, with: [button({ pressScale: 1.15 })] },
  [picture('box', panel(48, 48, colours.white, 14), {}, [imgChoose])],
);
const unlockNode = node('Unlock', {}, [
  picture('lit', panel(CELL.width, CELL.height, '#ffe2a3', 24)),
  itemDisplay,
  lblNameUnlock,
  label('lblHave', common.have.zh, note),
  tickBox,
]);
const lockNormalNode = node('Normal', {}, [label('lblToRecruit', words.toRecruit.zh, note)]);
/**
 * The cell's start looks up imgVideo under this node by its name and sets another picture on it,
 * so the name has to stay.
 */
const lockVideoNode = node('Video', { y: -120 }, [
  picture('ground', pill(150, 36, colours.go)),
  picture('imgVideo', videoIcon, { x: -48, y: 4, width: 32 }),
  label('lblGet', words.get.zh, { x: 16, y: 4, width: 90, height: 32, size: 24, ...onButton }),
]);
const lockNode = node('Lock', {}, [itemShadow, lblNameLock, lockNormalNode, lockVideoNode]);

/**
 * The keys are field names of UIRoleScrollSubItem. Fields that are nodes get the node itself, the
 * labels and sprites get the component on it.
 */
const parts = {
  unlockNode,
  lockNode,
  lblNameUnlock: lblNameUnlock.get(Label),
  lblNameLock: lblNameLock.get(Label),
  lockNormalNode,
  lockVideoNode,
  imgChoose: imgChoose.get(Sprite),
  itemDisplay: itemDisplay.get(Sprite),
  itemShadow: itemShadow.get(Sprite),
};
const area = node('area', { ...CELL, with: [button()] });

/**
 * Clicks pairs nodes and methods by position: area with the popup, tickBox with the tick. Both
 * lists must keep the same order. Press gets no sound, and onBtnShowItemInfoClick emits its own.
 */
const cell = prefab(
  picture(
    'UIRoleScrollSubItem',
    panel(CELL.width, CELL.height, '#fdebc8', 24),
    {
      with: [
        use(UIRoleScrollSubItem, parts),
        use(Press, { sound: null }),
        use(Clicks, { nodes: [area, tickBox], methods: ['onBtnShowItemInfoClick', 'onCheckBoxClick'] }),
      ],
    },
    [area, lockNode, unlockNode],
  ),
);

// ---- A group ---------------------------------------------------------------------------------------------

const lblTitle = label('lblTitle', '', { width: 540, height: 60, size: 42, color: colours.go });
/**
 * A group of 5 or 6 fans takes two rows, 2 × 290 + 16 = 596 high.
 */
const cells = node('itemLayer', {
  width: LIST.width,
  with: [use(Layout, { kind: 'grid', spacingX: 14, spacingY: 16, grows: true })],
});
const group = prefab(
  node(
    'UIRoleScrollItem',
    {
      width: LIST.width,
      with: [
        use(Layout, { kind: 'column', spacingY: 12, grows: true }),
        use(UIRoleScrollItem, { subItemPrefab: cell, lblTitle: lblTitle.get(Label), itemLayer: cells }),
      ],
    },
    [lblTitle, cells],
  ),
);

// ---- The gallery -----------------------------------------------------------------------------------------

const content = node('content', {
  width: LIST.width,
  anchorY: 1,
  y: LIST.height / 2,
  with: [use(Layout, { kind: 'column', spacingY: 24, paddingBottom: 30, grows: true })],
});

/**
 * The mask cuts off what reaches beyond the list. The content hangs by its top edge at y 482, half
 * of 964, so it starts at the top and grows downwards.
 */
export default dialog(
  'UIRoleView',
  { view: use(UIRoleView, { scrollItem: group, itemLayer: content }), title: words.club.zh, height: HEIGHT },
  [
    node('view', { ...LIST, y: -16, with: [mask(), use(ScrollView, { content })] }, [content]),
    node('lblNextFansDesc', { y: -528, with: [use(RichText, { fontSize: 32, horizontal: 'center' })] }),
    closeButton(HEIGHT),
  ],
);
