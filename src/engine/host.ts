import { type TextShelf, type TextStorage, textStorage } from './textStorage';

/** A request to a server; the time-out is in milliseconds. */
export interface HttpRequest {
  method: 'GET' | 'POST';
  url: string;
  headers?: Record<string, string>;
  body?: string | Uint8Array;
  timeout?: number;
}

export interface HttpAnswer {
  status: number;
  text: string;
  bytes: Uint8Array;
}

export type LogLevel = 'log' | 'info' | 'warn' | 'error';

/** The phone's tilt in g, about -1 to 1 on each axis. */
export interface Motion {
  start(interval: number, hear: (x: number, y: number) => void): void;
  stop(): void;
}

/** The world outside the game. Every member can be replaced. */
export interface Host {
  /** What the device's clock says, in milliseconds. It may be put back or forward at any time. */
  now(): number;
  /** Milliseconds that only count forward, whatever the clock says: measures how long something takes. */
  uptime(): number;
  setTimeout(call: () => void, milliseconds: number): number;
  clearTimeout(id: number): void;
  setInterval(call: () => void, milliseconds: number): number;
  clearInterval(id: number): void;
  /** 0 up to, but not including, 1. All of the game's chance comes from here. */
  random(): number;
  storage: TextStorage;
  http(request: HttpRequest): Promise<HttpAnswer>;
  platform: string;
  /** The system's language tag, such as "zh-CN". */
  language(): string;
  /** Whether the player points with a mouse, which has one finger. */
  hasMouse(): boolean;
  vibrate(milliseconds: number): void;
  motion: Motion;
  log(level: LogLevel, ...parts: unknown[]): void;
  /** Where mini-game hosts and native shells put their objects. */
  globals: Record<string, any>;
  /** Tells when the page is shown or hidden. */
  onVisibility(hear: (shown: boolean) => void): void;
  /** Tells when another page of the game has written into the storage. */
  onForeignWrite(hear: () => void): void;
}

const texts = new Map<string, string>();
const memory: TextShelf = {
  getItem: (key) => texts.get(key) ?? null,
  setItem: (key, text) => void texts.set(key, text),
  removeItem: (key) => void texts.delete(key),
  clear: () => texts.clear(),
};

/** Storage that lasts as long as the process. */
export const memoryStorage: TextStorage = textStorage(() => memory);

/** The host in use. Without a browser: real time, storage in memory, no network, no sensors. */
export const host: Host = {
  now: () => Date.now(),
  uptime: () => performance.now(),
  setTimeout: (call, milliseconds) => Number(setTimeout(call, milliseconds)),
  clearTimeout: (id) => clearTimeout(id),
  setInterval: (call, milliseconds) => Number(setInterval(call, milliseconds)),
  clearInterval: (id) => clearInterval(id),
  random: () => Math.random(),
  storage: memoryStorage,
  http: () => Promise.reject(new Error('no network')),
  platform: 'none',
  language: () => 'zh-CN',
  hasMouse: () => false,
  vibrate: () => {},
  motion: { start: () => {}, stop: () => {} },
  log: (level, ...parts) => console[level](...parts),
  globals: globalThis as unknown as Record<string, any>,
  onVisibility: () => {},
  onForeignWrite: () => {},
};

/** Puts other members in the host's place; returns the way back. */
export function replaceHost(members: Partial<Host>): () => void {
  const before: Partial<Host> = {};
  for (const key of Object.keys(members) as (keyof Host)[]) Object.assign(before, { [key]: host[key] });
  Object.assign(host, members);
  return () => void Object.assign(host, before);
}
