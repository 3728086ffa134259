import { Cfg, type ChatModeRow } from '../../config';
import {
  audio,
  Button,
  Component,
  call,
  component,
  delay,
  events,
  instantiate,
  Label,
  Layout,
  type Node,
  type Picture,
  type Prefab,
  type RichText,
  type ScrollView,
  type Sound,
  Sprite,
  to,
  tween,
} from '../../engine';
import { GameLanguage } from '../../language';
import { BaseLevel } from '../level-base';
import { askForRestart } from '../outcome';
import { DialogItem } from './dialog-item';
import { emojis } from './pictures';
import words from './words';

declare global {
  interface GameEvents {
    /** Asks the runner to take its picture of the level anew: the result page shows it. */
    nodeShot: [];
  }
}

/** Level -379 has the first row. */
const BEFORE_FIRST = 378;
/** The banners, as children of their node. */
const Banner = { goal: 0, fail: 1, win: 2 } as const;
type BannerKind = (typeof Banner)[keyof typeof Banner];

/** The bubbles: the other one's and the player's, for lines and for pictures. */
const Bubble = { npc: 0, me: 1, npcPicture: 2, myPicture: 3 } as const;

/** The marks on options that are lies or truths. */
const MARKS = [words.lie.zh, words.truth.zh, ''];
/** The backgrounds of options: true, lie, neither. */
const BACKGROUNDS = [1, 0, 2];

/** The dots of who types move in a gap of the line, so far before its end. */
const GAP = 19;

/** The answer that any option is. */
const EITHER = 2;
const END = -1;

/** A chat with somebody: the right lines win, a wrong one begins it anew. */
@component('ChatMode')
export class ChatMode extends Component {
  /** The lines of both options; each lies on its button, both in one panel. */
  myOptionsRichText: RichText[] = [];
  dialogBoxPrefab: Prefab[] = [];
  contentNode!: Node;
  tipBgNode!: Node;
  titleLabel!: Label;
  statusLabel!: Label;
  scrollView!: ScrollView;
  typingAnimation!: Node;
  levelID = 1;
  optionsBgSpriteFrame: Picture[] = [];
  xiuSound!: Sound;

  levelData!: ChatModeRow;
  emojiAtlas: Record<string, Picture> = emojis;
  optionsID: readonly number[] = [];
  nextReplyArr: readonly (readonly number[])[] = [];
  answerType = EITHER;
  nextDialogArr: readonly number[] = [];
  /** What the banner says after a loss, and the closing line. */
  tipText: readonly number[] = [];
  currentChooseID = 0;
  /** 2 once a wrong line has been picked. */
  gameState = 0;
  readonly colorArr = ['#9bd4ff', '#ff7474', '#67e3b6'];

  private readonly lines = new Map(
    [...Cfg.ChatLibrary.getAll().values()].map((line) => [line.dialogID, line]),
  );

  /** The panel with both options: shown while the player has to choose. */
  get options(): Node {
    return this.myOptionsRichText[0].node.parent!.parent!;
  }

  override onLoad(): void {
    for (const [index, { node }] of this.myOptionsRichText.entries())
      node.parent!.get(Button).onClick((touch) => this.selectHandle(touch, String(index)), this);
  }

  setLevelID(levelID: number): void {
    this.levelID = Math.abs(levelID) - BEFORE_FIRST;
    this.levelData = Cfg.ChatMode.get(this.levelID)!;
    this.titleLabel.string = this.levelData.NPCName;
    this.showTyping(false);
    this.options.active = false;
    for (const text of this.myOptionsRichText) text.pictures = this.emojiAtlas;
    this.scheduleOnce(() => this.openTip(Banner.goal, () => this.open(), this.levelData.target), 0.5);
  }

  private open(): void {
    if (this.levelData.startID === 0) this.npcReply(this.levelData.startDialog, true);
    else this.setDialog(0);
  }

  // ---- Banners -----------------------------------------------------------------------------------------

  private openTip(kind: BannerKind, onGone: () => void, text = ''): void {
    const banner = this.tipBgNode;
    const page = banner.children[kind];
    banner.put({ x: -800, active: true, color: this.colorArr[kind] });
    page.active = true;
    const told = page.child('told')?.getComponent(Label);
    if (told && kind !== Banner.win) told.string = text;
    tween(
      banner,
      to(0.2, { x: 0 }),
      call(() => kind === Banner.goal && events.emit('nodeShot')),
      delay(1),
      to(0.2, { x: 800 }),
      call(() => {
        banner.active = page.active = false;
        onGone();
      }),
    );
  }

  // ---- The player's turn -------------------------------------------------------------------------------

  setDialog(step: number): void {
    [this.optionsID, this.nextReplyArr, this.answerType, this.nextDialogArr, this.tipText] =
      this.levelData.dialog[step];
    this.options.active = true;
    for (const [index, text] of this.myOptionsRichText.entries()) {
      const button = text.node.parent!;
      const id = this.optionsID[index];
      button.active = id !== undefined;
      if (id === undefined) continue;
      const { chatContent, istrue } = this.lineOf(id);
      text.string = translated(chatContent) + translated(MARKS[istrue]);
      button.get(Sprite).frame = this.optionsBgSpriteFrame[BACKGROUNDS[istrue]];
    }
  }

  /** An option's button: "0" or "1". */
  selectHandle(_touch: unknown, option: string): void {
    if (!this.options.active) return;
    this.currentChooseID = Number(option);
    this.options.active = false;
    const id = this.optionsID[this.currentChooseID];
    this.say(id, true, 0.3);
    const more: Record<string, number[]> = JSON.parse(this.levelData.playerReply);
    for (const [index, line] of (more[id] ?? []).entries())
      this.scheduleOnce(() => this.say(line, true), 0.5 * index + 0.1);
    this.showTyping(true);
    if (this.answerType !== EITHER && this.answerType !== this.currentChooseID) this.gameState = 2;
    this.get(BaseLevel).isWin = this.gameState !== 2 && this.next === END;
    this.scheduleOnce(() => {
      this.showTyping(false);
      this.npcReply(this.nextReplyArr[this.currentChooseID]);
    }, 1.5);
  }

  // ---- The other one's turn ----------------------------------------------------------------------------

  private npcReply(ids: readonly number[], isOpening = false): void {
    for (const [index, id] of ids.entries()) {
      this.scheduleOnce(
        () => {
          this.say(id, false);
          if (index === ids.length - 1) this.goOn(isOpening);
        },
        0.5 * index + (isOpening ? 0 : 0.5),
      );
    }
  }

  /** Where the player's choice leads. */
  private get next(): number {
    return this.nextDialogArr[this.currentChooseID] ?? END;
  }

  /** What follows the last line of a reply. */
  private goOn(isOpening: boolean): void {
    if (isOpening) this.setDialog(0);
    else if (this.gameState === 2) this.scheduleOnce(() => this.lose(), 1.5);
    else if (this.next === END) this.win();
    else this.scheduleOnce(() => this.setDialog(this.next), 1);
  }

  private lose(): void {
    this.openTip(Banner.fail, askForRestart, this.lineOf(this.tipText[0]).chatContent);
  }

  private win(): void {
    events.emit('nodeShot');
    this.scheduleOnce(() => this.openTip(Banner.win, () => this.get(BaseLevel).gameRight()), 1.5);
  }

  // ---- The chat ----------------------------------------------------------------------------------------

  private lineOf(id: number) {
    return this.lines.get(id) ?? { chatContent: '', istrue: EITHER };
  }

  /** Appends a line or a picture, and scrolls to it within some seconds. */
  private say(id: number, isMine: boolean, seconds = 0.2): void {
    const { NPCName, playerName, avatarName } = this.levelData;
    const { chatContent } = this.lineOf(id);
    const isPicture = chatContent.includes('png');
    const bubble = instantiate(
      this.dialogBoxPrefab[
        isPicture ? (isMine ? Bubble.myPicture : Bubble.npcPicture) : isMine ? Bubble.me : Bubble.npc
      ],
    );
    this.contentNode.add(bubble);
    const item = bubble.get(DialogItem);
    const speaker = [isMine ? playerName : NPCName, avatarName.split('|')[isMine ? 0 : 1]] as const;
    if (isPicture) item.initImgView(chatContent.split('.')[0], ...speaker);
    else item.initView(chatContent, this.emojiAtlas, ...speaker);
    audio.playEffect(this.xiuSound);
    this.contentNode.get(Layout).updateNow();
    this.scrollView.scrollToBottom(seconds);
  }

  private showTyping(isTyping: boolean): void {
    const { statusLabel, typingAnimation, titleLabel } = this;
    statusLabel.string = (isTyping ? words.typing : words.online).zh;
    // Name and status stand in the middle together, in any language.
    const [name, status] = [titleLabel.node, statusLabel.node];
    const left = -(name.width + status.width + 12) / 2;
    name.x = left;
    status.x = left + name.width + 12;
    typingAnimation.active = isTyping;
    typingAnimation.x = status.x + status.width - GAP;
  }
}

const translated = (text: string): string => (text && GameLanguage.get(text)) || text;
