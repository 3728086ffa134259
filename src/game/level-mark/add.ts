import type { Node } from '../../engine';
import { Manager, ResPath } from '../../frame';
import { LevelMark } from './levelMark';

/** Puts the badge of a mode on the upper right corner of its button. */
export function addLevelMark(button: Node, mode: number): void {
  Manager.Res.getPrefab(ResPath.UILevelMark).then(
    (mark) => {
      if (!button.isValid) return;
      button.add(mark).position = { x: button.width / 2 - 50, y: button.height / 2 - 5 };
      mark.getComponent(LevelMark)?.setFlag(mode);
    },
    () => {},
  );
}
