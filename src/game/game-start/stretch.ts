import { DESIGN, screen } from '../../engine';

/** How a taller phone shares out its room on the start screen: below the buttons, round the scene, above the name. */
export function stretch() {
  const room = screen.height - DESIGN.height;
  return { below: room * 0.12, scene: room * 0.16, above: room * 0.26 };
}
