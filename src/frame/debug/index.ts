import { errors, guarded } from '../../engine';
import { logCollector } from './logCollector';

/** Starts to collect log lines, and shows the panel. A fault in either stops nothing else. */
export function startDebug(showPanel: boolean, collectLogs: boolean): void {
  if (collectLogs) guarded(() => logCollector.start(), 'log collector');
  if (!showPanel) return;
  import('./debugPanel')
    .then(({ DebugPanel }) => DebugPanel.Instance.init())
    .catch((error) => errors.report(error, 'debug panel'));
}
