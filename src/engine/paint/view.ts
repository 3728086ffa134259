import { Change } from '../changes';
import type { Component } from '../component';
import { Drawing } from '../drawing';
import { failed } from '../errors';
import { Label } from '../label';
import { Mask } from '../mask';
import type { Node } from '../node';
import { Particles } from '../particles';
import { RichText } from '../richText';
import { Scratch } from '../scratch';
import { Sprite } from '../sprite';
import { Brush } from './brush';
import { Cutout } from './cutout';
import { DrawingLook } from './drawingLook';
import { LabelLook } from './labelLook';
import { type Look, NOTICEABLY, type Supplies } from './look';
import { ParticlesLook } from './particlesLook';
import { Container } from './pixi';
import { RichTextLook } from './richTextLook';
import { ShapedSprite, SimpleSprite } from './spriteLooks';

const RADIANS = Math.PI / 180;

type LookClass = new (component: any, supplies: Supplies) => Look;

/** How a component looks, or null if it shows nothing. */
function lookOf(component: Component): LookClass | null {
  if (!component.enabled || !component.isValid) return null;
  if (component instanceof Sprite) return component.kind === 'simple' ? SimpleSprite : ShapedSprite;
  if (component instanceof Label) return LabelLook;
  if (component instanceof RichText) return RichTextLook;
  if (component instanceof Particles) return ParticlesLook;
  if (component instanceof Drawing)
    return component.node.getComponent(Mask)?.kind === 'drawn' ? null : DrawingLook;
  return null;
}

/** What the painter and its views tell each other. */
export interface Stage extends Supplies {
  /** Pixels of the screen that a unit takes. */
  sharpness: number;
  /** Views whose children must be put in order. */
  unarranged: Set<View>;
  /** Views that have left their place; those that find no other are released. */
  lost: Set<View>;
  /** Set when something has been enlarged, so that its textures may have to be sharper. */
  hasGrown: boolean;
}

const viewOf = (node: Node | null) => (node?.painted ?? null) as View | null;

/** What is shrunk may grow again: its textures are as sharp as at full size. */
const growthOf = ({ scaleX, scaleY }: Node) => Math.max(1, Math.abs(scaleX), Math.abs(scaleY));

/**
 * A node's picture on the screen. A node that shows one thing and has no children is one object;
 * any other has a container for what it shows and for its children.
 */
export class View {
  /** Stands for the node among its parent's children. */
  object: Container;
  private looks: Look[] = [];
  private group: Container | null = null;
  private cutout: Cutout | null = null;
  private brush: Brush | null = null;
  private children: readonly View[] = [];
  /** How much the node enlarges what it holds, and how much all above it do so with it. */
  private growth: number;
  private stretch: number;

  constructor(
    readonly node: Node,
    private readonly stage: Stage,
    stretch: number,
  ) {
    node.painted = this;
    node.unpainted = 0;
    this.growth = growthOf(node);
    this.stretch = stretch * this.growth;
    this.object = this.refresh();
    if (this.group) this.arrange();
    this.place();
    this.dress();
  }

  update(what: number): void {
    if (what & (Change.Look | Change.Size | Change.Children)) {
      const object = this.refresh();
      if (object !== this.object) this.replace(object);
      if (what & Change.Children) this.stage.unarranged.add(this);
    }
    if (what & Change.ZIndex) {
      const parent = viewOf(this.node.parent);
      if (parent) this.stage.unarranged.add(parent);
    }
    this.place();
    if (what !== Change.Place) this.dress();
  }

  /** Puts the looks and the children's views into the order in which they are drawn. */
  arrange(): void {
    const { group, cutout, node, stage } = this;
    if (!group || node.painted !== this) return;
    const before = this.children;
    this.children = node.drawOrder.map((child) => viewOf(child) ?? new View(child, stage, this.stretch));
    // What is destroyed still knows its parent.
    for (const view of before) if (view.node.parent !== node || !view.node.isValid) stage.lost.add(view);
    const children = this.children.map((view) => view.object);
    const own = this.looks.map((look) => look.object);
    if (this.brush) own.unshift(this.brush.object);
    if (cutout) {
      this.fill(cutout.holder, [cutout.extra, ...children]);
      this.fill(group, [...own, cutout.holder]);
    } else {
      this.fill(group, [...own, ...children]);
    }
  }

  /** Whether the node still has a place on the screen. */
  get isPlaced(): boolean {
    return this.object.parent !== null;
  }

  /** Looks whether the textures are still sharp enough after something has been scaled. */
  sharpen(stretch: number): void {
    this.growth = growthOf(this.node);
    this.stretch = stretch * this.growth;
    this.refreshLooks();
    for (const child of this.node.children) viewOf(child)?.sharpen(this.stretch);
  }

  release(): void {
    if (this.node.painted !== this) return;
    this.node.painted = null;
    for (const child of this.node.children) viewOf(child)?.release();
    for (const look of this.looks) look.release();
    this.cutout?.release();
    this.brush?.release();
    this.group?.destroy();
  }

  private get sharpness(): number {
    return this.stage.sharpness * this.stretch;
  }

  /** Brings looks and mask up to date; returns the object that stands for the node from now on. */
  private refresh(): Container {
    const { node } = this;
    if (!this.hasSameLooks()) this.remakeLooks();
    const mask = node.getComponent(Mask);
    if (this.cutout ? !this.cutout.suits(mask) : mask) {
      if (this.cutout) this.dropCutout(this.cutout);
      this.cutout = mask && new Cutout(mask, this.stage);
      this.stage.unarranged.add(this);
    }
    const scratch = node.getComponent(Scratch);
    if (scratch !== (this.brush?.scratch ?? null)) {
      this.brush?.release();
      this.brush = scratch && new Brush(scratch, this.stage);
      this.stage.unarranged.add(this);
    }
    this.refreshLooks();
    const isPlain = this.looks.length === 1 && node.children.length === 0 && !mask && !scratch;
    if (!this.group && isPlain) return this.looks[0].object;
    if (!this.group) {
      this.group = new Container();
      this.stage.unarranged.add(this);
    }
    this.brush?.refresh(this.group, this.sharpness);
    return this.group;
  }

  /** A look that fails is missing on the screen, and nothing else is. */
  private refreshLooks(): void {
    for (const look of [...this.looks, this.cutout]) {
      try {
        look?.refresh(this.sharpness);
      } catch (error) {
        failed(error, 'picture', this.node);
      }
    }
  }

  private hasSameLooks(): boolean {
    let index = 0;
    for (const component of this.node.components) {
      const wanted = lookOf(component);
      if (!wanted) continue;
      const look = this.looks[index++];
      if (look?.component !== component || look.constructor !== wanted) return false;
    }
    return index === this.looks.length;
  }

  private remakeLooks(): void {
    const old = this.looks;
    this.looks = this.node.components.flatMap((component) => {
      const wanted = lookOf(component);
      if (!wanted) return [];
      const known = old.find((look) => look.component === component && look.constructor === wanted);
      return [known ?? new wanted(component, this.stage)];
    });
    for (const look of old) if (!this.looks.includes(look)) look.release();
    this.stage.unarranged.add(this);
  }

  private dropCutout(cutout: Cutout): void {
    for (const child of [...cutout.holder.children]) child.removeFromParent();
    cutout.release();
  }

  /** Another object takes the place of the old one. */
  private replace(object: Container): void {
    this.object = object;
    const parent = viewOf(this.node.parent);
    if (parent) this.stage.unarranged.add(parent);
    for (const look of this.looks) {
      if (look.object === object) continue;
      look.object.position.set(0, 0);
      look.object.rotation = 0;
      look.object.alpha = 1;
      look.object.visible = true;
    }
  }

  private place(): void {
    const { node, object, fitted } = this;
    const scaleX = node.scaleX * (fitted ? fitted.fitX : 1);
    const scaleY = node.scaleY * (fitted ? fitted.fitY : 1);
    const { scale } = object;
    if (scale.x !== scaleX || scale.y !== scaleY) {
      scale.set(scaleX, scaleY);
      if (growthOf(node) > this.growth * NOTICEABLY) this.stage.hasGrown = true;
    }
    object.position.set(node.x + node.aside.x, node.y + node.aside.y);
    object.rotation = node.angle * RADIANS;
  }

  private dress(): void {
    this.object.alpha = this.node.opacity / 255;
    this.object.visible = this.node.active;
    if (this.group) for (const look of this.looks) look.object.scale.set(look.fitX, look.fitY);
  }

  /** The look whose object stands for the whole node. */
  private get fitted(): Look | null {
    return this.group ? null : this.looks[0];
  }

  /** Gives a container exactly these objects, in this order, with as few moves as possible. */
  private fill(container: Container, wanted: readonly Container[]): void {
    const kept = new Set(wanted);
    for (const object of [...container.children]) {
      if (kept.has(object)) continue;
      container.removeChild(object);
    }
    for (const [index, object] of wanted.entries()) {
      if (container.children[index] !== object) container.addChildAt(object, index);
    }
  }
}
