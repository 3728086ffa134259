import type { Plugin } from 'vite';

/**
 * PixiJS registers renderers, loaders and parsers that this game never calls, and a bundler must keep what registers
 * itself. These files stand in for the ones that do: with what drawing by WebGL needs, and nothing else.
 */
const REPLACED: Record<string, string> = {
  // Each texture that may be drawn at once costs every pixel a question: drawn in software, 32 take twice as long as 8.
  'rendering/batcher/gl/utils/checkMaxIfStatementsInShader':
    'export const checkMaxIfStatementsInShader = () => 8;',
  'spritesheet/init': '',
  'rendering/init': `
    import { extensions } from '../extensions/Extensions.mjs';
    import { AlphaMask } from './mask/alpha/AlphaMask.mjs';
    import { StencilMask } from './mask/stencil/StencilMask.mjs';
    import { BufferImageSource } from './renderers/shared/texture/sources/BufferImageSource.mjs';
    import { CanvasSource } from './renderers/shared/texture/sources/CanvasSource.mjs';
    import { ImageSource } from './renderers/shared/texture/sources/ImageSource.mjs';
    extensions.add(AlphaMask, StencilMask, ImageSource, CanvasSource, BufferImageSource);`,
  'filters/init': `
    import { extensions } from '../extensions/Extensions.mjs';
    import { FilterPipe } from './FilterPipe.mjs';
    import { FilterSystem } from './FilterSystem.mjs';
    extensions.add(FilterSystem, FilterPipe);`,
  'scene/graphics/init': `
    import { extensions } from '../../extensions/Extensions.mjs';
    import { GraphicsContextSystem } from './shared/GraphicsContextSystem.mjs';
    import { GraphicsPipe } from './shared/GraphicsPipe.mjs';
    extensions.add(GraphicsPipe, GraphicsContextSystem);`,
  'scene/graphics/shared/svg/SVGParser': 'export const SVGParser = () => {};',
  'scene/graphics/shared/svg/parseSVGPath': 'export const parseSVGPath = () => {};',
  // Its own touches, its help for screen readers and its page elements.
  'environment-browser/browserAll': '',
};

/**
 * Leaves the unused parts of PixiJS out of a build: a sixth of what a player downloads of it.
 * A new version that has none of the replaced files in their places fails the build.
 */
export function leanPixi(): Plugin {
  const asked = new Set<string>();
  return {
    name: 'lean-pixi',
    apply: 'build',
    load(id) {
      const file = /pixi\.js\/lib\/(.+)\.mjs$/.exec(id)?.[1];
      if (file === undefined || !(file in REPLACED)) return null;
      asked.add(file);
      return REPLACED[file];
    },
    buildEnd(error) {
      const lost = Object.keys(REPLACED).filter((file) => !asked.has(file));
      if (!error && lost.length > 0) this.error(`PixiJS no longer asks for ${lost.join(', ')}.`);
    },
  };
}
