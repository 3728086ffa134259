import {
  audio,
  component,
  Label,
  label,
  type Node,
  type NodeData,
  type NodeValues,
  node,
  picture,
  type Sound,
  Sprite,
  use,
} from '../../engine';
import { type ClickEntry, Manager, View } from '../../frame';
import { coin, colours, panel, plusIcon } from '../../look';
import { Platform } from '../../platform';
import { click } from '../../sound';
import { catchUp, regainRules } from '../power/regain';
import { GameData } from '../record';
import { hasMoreToOffer, offerMore } from '../stamina';
import { discButton } from './buttons';

/** Fifty fiftieths are a little less than one. */
const ROUNDING = 1e-6;

/** Shows the coins, or the stamina where the host has it, with a button for more. Coins fly to its icon. */
@component('Currency')
export class Currency extends View<'btnAdd' | 'imgKey' | 'lblKey' | 'reach'> {
  /** The widget to which coins fly: the first that lives. */
  static instance: Currency | null = null;

  lblKey: Label | null = null;
  imgVideo: Sprite | null = null;
  buttonSound: Sound | null = null;
  /** The balance on show while coins land. */
  num = 0;

  /** Where coins fly to. */
  static getPowerIcon(): Node | null {
    const { instance } = Currency;
    return instance?.isValid ? (instance.dict.imgKey ?? null) : null;
  }

  override clickHandlers(): ClickEntry[] {
    return [
      [this.dict.btnAdd, this.onBtnAddClick, this],
      [this.dict.reach, this.onBtnAddClick, this],
    ];
  }

  override onLoadComplete(): void {
    if (!Currency.instance?.isValid) Currency.instance = this;
    Manager.Effect.getPowerIcon = Currency.getPowerIcon;
    if (Platform.instance.getHasPowerSystem()) {
      this.on('power-change', this.redraw);
      // Points come back wherever they are seen.
      this.regain();
      this.schedule(() => this.regain(), 1);
    } else {
      this.on('key-change', this.onKeyChange);
      this.on('keyAnimEnd', this.updateLblKey);
    }
  }

  override start(): void {
    this.redraw();
    if (Platform.instance.getHasPowerSystem()) this.showPowerIcon();
  }

  /** Its sign leads on as long as it is there. */
  override update(): void {
    const leadsOn = hasMoreToOffer();
    for (const part of [this.dict.btnAdd, this.dict.reach]) part.active = leadsOn;
  }

  onBtnAddClick(): void {
    audio.playEffect(this.buttonSound);
    this.emit('gamelog', 'addkey_click');
    offerMore();
  }

  /** Counts up by the share of a coin that has landed; without one, shows what the player has. */
  updateLblKey(share = 0): void {
    const player = GameData.instance;
    if (Platform.instance.getHasPowerSystem()) {
      this.write(this.dict.lblKey?.getComponent(Label), player.getPower());
      return;
    }
    // Coins may be spent while others still fly: the label never shows more than there is.
    this.num = share ? Math.min(this.num + share, player.getKey()) : player.getKey();
    this.write(this.lblKey, Math.floor(this.num + ROUNDING));
  }

  private regain(): void {
    catchUp(regainRules());
  }
  private redraw(): void {
    this.updateLblKey();
  }
  /** Coins that come in are counted when they land. */
  private onKeyChange(change: number): void {
    if (change <= 0) this.redraw();
  }
  private write(label: Label | null | undefined, value: number): void {
    if (label) label.string = value;
  }

  private showPowerIcon(): void {
    const { imgKey } = this.dict;
    const sprite = imgKey?.getComponent(Sprite);
    if (!sprite) return;
    sprite.followsFrame = true;
    imgKey.color = '#FA9026';
    Manager.Res.setSprite('vipra3/ui/common/tl_01', sprite);
  }
}

/** The bar as it stands in a screen. */
export function currencyBar(values: NodeValues = {}): NodeData {
  const amount = label('lblKey', '0', { x: 4, width: 84, height: 50, size: 36, style: { plain: true } });
  const add = discButton(
    'btnAdd',
    { width: 56, icon: plusIcon, colour: colours.fresh, silent: true },
    { x: 78 },
  );
  return picture(
    'Currency',
    panel(212, 62, '#fde3b0', 31),
    { ...values, with: [use(Currency, { lblKey: amount.get(Label), buttonSound: click })] },
    // The whole bar takes the tap: its sign alone is too small for a thumb.
    [node('reach', { width: 212, height: 84 }), picture('imgKey', coin, { x: -72, width: 50 }), amount, add],
  );
}
