/*
 * Builds the node tree of the chat level and wires its parts into `ChatMode`, which then moves,
 * fills and hides them. The tree and the rules meet by position as well as by name: banner pages,
 * bubble prefabs and option texts are found by their place in a list or by their parents. Bubbles
 * aren't part of the tree at first; they are handed over as prefabs, and each line said adds a
 * copy to `content`. `chatPrefab` puts it all together from the smaller builders above it.
 */
import {
  button,
  type Component,
  clip,
  Label,
  Layout,
  label,
  mask,
  type NodeData,
  node,
  picture,
  playing,
  prefab,
  RichText,
  ScrollView,
  Sprite,
  use,
} from '../../engine';
import { colours } from '../../look';
import { pop, right } from '../../sound';
import { rightMark } from '../level';
import { BaseLevel } from '../level-base';
import { ChatMode } from './chat-mode';
import { DialogItem } from './dialog-item';
import { avatars, chatPictures } from './pictures';
import { balloon, bannerPicture, dot, optionPictures, phone, SCREEN } from './screen';
import words from './words';

/** Where options begin, and from one to the next. */
const [OPTIONS_Y, OPTION] = [-424, 110];
/** The part of the screen in which the chat moves. */
const CHAT = { width: 680, height: 600 };
/**
 * The centre of the chat: 322 - 78 - 6 - 300 = -62. Its lower edge is then at -362, 10 above the
 * first option, whose top is at -424 + 52 = -372.
 */
const CHAT_Y = SCREEN.top - SCREEN.bar - 6 - CHAT.height / 2;
/**
 * The height is only a start: `DialogItem` sets it anew from what is said.
 */
const ROW = { width: CHAT.width, height: 120 };
/** How wide a line gets. */
const LINE = 440;

/** A bubble on the side of its speaker, whose head stands beside it. */
function bubblePrefab(side: number, isPicture: boolean) {
  const icon = picture('icon', avatars.tx1, { x: side * 290, y: -50, width: 84 });
  // This x also sets the bubble's outer edge, as `DialogItem` reads it back: a bubble 100 wide on
  // the left gets its centre at -(236 - 50) = -186, and so begins at -236, right under the name.
  const name = label('name', '', {
    x: side * 236,
    y: -14,
    anchorX: side < 0 ? 0 : 1,
    size: 24,
    color: '#7b8794',
  });
  const common = { icon: icon.get(Sprite), nameLabel: name.get(Label), side };
  // Hung from the top edge, so a row gets taller downwards while head and name stay put.
  const at = { ...ROW, anchorY: 1 };
  if (isPicture) {
    const image = picture('image', chatPictures.dlg_7009);
    const item = use(DialogItem, { ...common, imgSprite: image.get(Sprite) });
    return prefab(node('picture', { ...at, with: [item] }, [icon, name, image]));
  }
  // A stand-by size; `initView` draws the balloon again to fit its line.
  const bubble = picture('bubble', balloon(100, 60, side));
  const text = node('text', { color: colours.ink, with: [use(RichText, { fontSize: 32, maxWidth: LINE })] });
  const item = use(DialogItem, { ...common, bubble: bubble.get(Sprite), text: text.get(RichText) });
  return prefab(node('line', { ...at, with: [item] }, [icon, name, bubble, text]));
}

/**
 * `ChatMode` takes the text's parent for the button and the grandparent for the panel, so another
 * node in between would break both. Taps find a button by its name, option0 or option1.
 */
const option = (index: number) =>
  picture(`option${index}`, optionPictures[2], { y: OPTIONS_Y - index * OPTION, with: [button()] }, [
    node(`text${index}`, {
      y: 0,
      color: colours.white,
      with: [use(RichText, { fontSize: 32, lineHeight: 38, maxWidth: 620, horizontal: 'center' })],
    }),
  ]);

const page = (name: string, heading: string, told: string): NodeData =>
  node(name, { active: false }, [
    label('heading', heading, { y: 36, size: 52, color: colours.ink, style: { bold: true } }),
    label('told', told, { y: -32, width: 690, height: 84, size: 38, color: colours.ink }),
  ]);

/** Three dots that take turns. */
const typing = () => {
  const dots = [0, 1, 2].map((index) => picture(`dot${index}`, dot, { x: index * 7 - 7, width: 5 }));
  // Peaks come at 0.15, 0.3 and 0.45 s, each followed by a fall of 0.15 s; from 0.6 to 0.9 all
  // dots rest.
  const hops = Object.fromEntries(
    dots.map(({ name }, index) => [name, { y: { 0: 0, [0.15 + index * 0.15]: 6, [0.3 + index * 0.15]: 0 } }]),
  );
  const play = playing(clip('typing', 0.9, hops, 0));
  return node('typyingAnim', { with: [play] }, dots);
};

/** A phone with a chat on it. */
export function chatPrefab() {
  // `height: 0` has to follow the spread to replace its 600: the column starts empty and grows
  // downwards with its rows.
  const content = node('content', {
    ...CHAT,
    height: 0,
    anchorY: 1,
    with: [use(Layout, { kind: 'column', spacingY: 18, paddingTop: 16, paddingBottom: 20, grows: true })],
  });
  const view = node('chat', { ...CHAT, y: CHAT_Y, with: [mask(), use(ScrollView, { content })] }, [content]);
  const barY = SCREEN.top - SCREEN.bar / 2 - 4;
  // Anchored on the left because `showTyping` counts from there: widths of 200 and 100 put the
  // name at -156 and the status at 56.
  const [title, status] = [
    label('name', '', { y: barY, anchorX: 0, size: 38, color: colours.ink, style: { bold: true } }),
    label('status', '', { y: barY - 2, anchorX: 0, size: 26, color: '#7b8794' }),
  ];
  const dots = typing();
  const options = [0, 1].map(option);
  // The order of the pages is that of `Banner`: goal 0, fail 1, win 2. The win keeps its text from
  // here, the other two get theirs when they open.
  const banner = picture('banner', bannerPicture, { active: false, y: 20, zIndex: 5 }, [
    page('goal', words.goal.zh, ''),
    page('fail', words.again.zh, ''),
    page('win', words.won.zh, words.wellDone.zh),
  ]);
  // The prefabs follow `Bubble`: the other one's line, the player's line, then both pictures in
  // the same order.
  const rules = use(ChatMode, {
    myOptionsRichText: options.map(({ children: [text] }) => text.get(RichText as typeof Component)) as never,
    dialogBoxPrefab: [
      bubblePrefab(-1, false),
      bubblePrefab(1, false),
      bubblePrefab(-1, true),
      bubblePrefab(1, true),
    ],
    contentNode: content,
    tipBgNode: banner,
    titleLabel: title.get(Label),
    statusLabel: status.get(Label),
    scrollView: view.get(ScrollView),
    typingAnimation: dots,
    optionsBgSpriteFrame: [...optionPictures],
    xiuSound: pop,
  });
  // Has to share the node with `ChatMode`, which gets it from there to report the win.
  const judge = use(BaseLevel, { rightNode: rightMark, rightSound: right });
  return prefab(
    node('chatMode', { with: [rules, judge] }, [
      picture('phone', phone, { y: SCREEN.top, anchorY: 1 }),
      view,
      title,
      status,
      node('bar', { y: barY - 8 }, [dots]),
      node('options', {}, options),
      banner,
      // Where the options were.
      node('mark', { y: OPTIONS_Y - OPTION / 2, zIndex: 6 }, [rightMark]),
    ]),
  );
}
