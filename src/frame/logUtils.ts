import { host, type LogLevel } from '../engine';

export enum eLogLevel {
  Low,
  Load,
  Info,
  Log,
  Warn,
  Error,
  None,
}

let _logLevel = eLogLevel.Load;

/** Writes console lines with a tag and the name of the file that wrote them. */
export const LogUtils = {
  /** Lines below this level are left out. */
  setLogLevel(level: eLogLevel): void {
    _logLevel = level;
  },
  low: line(eLogLevel.Low, 'info', '#B8B8B8', '[低级]'),
  load: line(eLogLevel.Load, 'info', '#00570A', '[加载]'),
  info: line(eLogLevel.Info, 'info', '#0C1CCF', '[信息]'),
  log: line(eLogLevel.Log, 'log', '#000000', '[日志]'),
  warn: line(eLogLevel.Warn, 'warn', '#5C3C00', '[警告]'),
  error: line(eLogLevel.Error, 'error', '#FF0000', '[错误]'),
  important: line(eLogLevel.Error, 'log', '#C41616', '[重要]'),
};

function line(level: eLogLevel, channel: LogLevel, color: string, tag: string) {
  return (...values: unknown[]): void => {
    if (_logLevel > level) return;
    host.log(channel, '%c%s%s', `color:${color}`, `${tag}[${callerFile()}] --> `, ...values);
  };
}

/** Above the caller stand `callerFile` and the line's own function. */
const CALLER_FRAME = 2;

/** The name of the file that asked for the line, without its ending; empty in a built game, which has other files. */
function callerFile(): string {
  if (import.meta.env.PROD) return '';
  const frames = (new Error().stack ?? '').split('\n').filter((frame) => /:\d+:\d+/.test(frame));
  const path = frames[CALLER_FRAME]?.match(/([^/\\(@]+?)\.\w+(?:\?[^:]*)?:\d+:\d+/);
  return path?.[1] ?? '';
}
