// The parts of the drawing library that are used, with what they register; nothing else of it is downloaded.
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/mesh';

export {
  Container,
  Graphics,
  ImageSource,
  Mesh,
  MeshGeometry,
  Rectangle,
  RenderTexture,
  Sprite as PixiSprite,
  Texture,
  TexturePool,
  WebGLRenderer,
} from 'pixi.js';
