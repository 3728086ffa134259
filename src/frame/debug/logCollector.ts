/*
 * Puts itself in front of the host's log function, keeps each line as readable text and passes the
 * original parts on unchanged.
 */
import { host, type LogLevel, replaceHost } from '../../engine';

export interface LogLine {
  level: LogLevel;
  text: string;
}

const MOST_LINES = 300;

const read = (part: unknown): string => {
  if (typeof part === 'string' || part instanceof Error) return String(part);
  try {
    // `JSON.stringify` gives undefined for undefined and functions, and throws on cycles; both
    // cases fall back to `String`.
    return JSON.stringify(part) ?? String(part);
  } catch {
    return String(part);
  }
};

/** Without the colour that a line has in the console. */
const plain = ([first, ...rest]: readonly unknown[]): unknown[] => {
  if (typeof first !== 'string' || !first.startsWith('%c')) return [first, ...rest];
  // From '%c%s%s', 'color:red', 'a', 'b' the format shrinks to an empty string and is filtered
  // out, the colour is skipped, and 'a', 'b' remain.
  return [first.replace(/^%c(%s)*/, ''), ...rest.slice(1)].filter((part) => part !== '');
};

/** Keeps the latest log lines for the debug panel. */
export const logCollector = {
  lines: [] as LogLine[],
  isRunning: false,

  start(): void {
    if (logCollector.isRunning) return;
    logCollector.isRunning = true;
    // Taken before the replacement, since `host.log` read later would be the new function calling
    // itself.
    const write = host.log;
    replaceHost({
      log(level, ...parts) {
        logCollector.lines.push({ level, text: plain(parts).map(read).join(' ') });
        if (logCollector.lines.length > MOST_LINES) logCollector.lines.shift();
        write(level, ...parts);
      },
    });
  },
};
