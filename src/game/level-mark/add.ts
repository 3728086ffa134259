import type { Node } from '../../engine';
import { Manager, ResPath } from '../../frame';
import { LevelMark } from './levelMark';

/** Puts the badge of a mode on the upper right corner of its button; one that is there shows the mode from now on. */
export function addLevelMark(button: Node, mode: number): void {
  Manager.Res.getPrefab(ResPath.UILevelMark).then(
    (mark) => {
      if (!button.isValid) return;
      const old = button.getComponentInChildren(LevelMark);
      if (old) mark.destroy();
      else button.add(mark).position = { x: button.width / 2 - 50, y: button.height / 2 - 5 };
      (old ?? mark.getComponent(LevelMark))?.setFlag(mode);
    },
    () => {},
  );
}
