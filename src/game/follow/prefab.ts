/*
 * Builds the floating badge as one button, gzyl, inside a frame of 750 by 1334 named edge. The
 * view lifts that frame by its bottom margin.
 */
import megaphone from 'noto:megaphone';
import { button, label, node, picture, prefab, use, Widget } from '../../engine';
import { colours, onButton, panel, star } from '../../look';
import { UIFollowView } from './view';
import words from './words';

/**
 * A node of its own, because the view spins gm without end while the megaphone and the caption
 * stay upright.
 */
const badge = picture('gm', star, { width: 118 });

/** Hangs in the sky over the meadow, at the left edge. */
export default prefab(
  node('UIFollow', { with: [use(UIFollowView)] }, [
    node('edge', { width: 750, height: 1334, with: [use(Widget, { bottom: 0 })] }, [
      node('gzyl', { x: -304, y: 316, width: 130, height: 140, with: [button({ pressScale: 1.08 })] }, [
        badge,
        picture('megaphone', megaphone, { width: 56 }),
        picture('tag', panel(136, 44, colours.go, 22), { y: -60 }, [
          label('lblFollow', words.follow.zh, { width: 124, height: 40, size: 28, ...onButton }),
        ]),
      ]),
    ]),
  ]),
);
