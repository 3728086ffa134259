/*
 * Draws living particles with a pool of sprites that share one texture. Each refresh asks for a
 * sharp enough picture, adds sprites until there are enough, and hides those left over for later
 * use. A sprite belongs to a position in the list, not to a particle, so all its values are set
 * anew each time.
 */
import type { Particle, Particles } from '../particles';
import { Look, PictureHold, type Supplies } from './look';
import { Container, PixiSprite, Texture } from './pixi';

const RADIANS = Math.PI / 180;

/** The specks that an emitter has in the air. */
export class ParticlesLook extends Look<Particles> {
  readonly object = new Container<PixiSprite>();
  /**
   * Kept so that specks made later begin with the texture that the others already show.
   */
  private texture = Texture.EMPTY;
  private readonly hold: PictureHold;

  constructor(particles: Particles, supplies: Supplies) {
    super(particles, supplies);
    this.hold = new PictureHold(this.object, supplies, (texture) => {
      this.texture = texture;
      for (const speck of this.object.children) speck.texture = texture;
    });
  }

  refresh(sharpness: number): void {
    const { look: frame, living, size } = this.component;
    // Pixels for each unit of the picture: with sharpness 2, size[1] 30 and a frame 60 wide it is
    // 1.
    this.hold.show(frame, (sharpness * size[1]) / frame.width);
    const specks = this.object.children;
    // This is the container's own list, so addChild makes it longer and the loop ends.
    while (specks.length < living.length) this.object.addChild(this.speck());
    specks.forEach((speck, index) => {
      speck.visible = index < living.length;
      if (speck.visible) place(speck, living[index], frame.height / frame.width);
    });
  }

  override release(): void {
    // The texture goes back to the shelf; destroying the children leaves it alone.
    this.hold.drop();
    this.object.destroy({ children: true });
  }

  private speck(): PixiSprite {
    const speck = new PixiSprite(this.texture);
    speck.anchor.set(0.5);
    return speck;
  }
}

function place(speck: PixiSprite, { x, y, size, angle, color, opacity }: Particle, shape: number): void {
  speck.position.set(x, y);
  // Textures count as 1 x 1, so the scale is the size in units: size 30 with a 60 x 40 frame gives
  // 30 x 20. The minus turns the picture upright, as y goes upwards here.
  speck.scale.set(size, -size * shape);
  speck.rotation = angle * RADIANS;
  speck.tint = color;
  speck.alpha = opacity / 255;
}
