import type { LevelScene } from '../component/level';
import { idsIn } from '../config/levelOrders';
import { type Move, type Prefab, resources } from '../engine';
import type { LevelWords } from '../language/text';

/** What comes of a list of moves, by the word with which its name begins. */
export const OUTCOMES = {
  /** The answer, carried out otherwise. */
  also: { wins: true, isMarked: false },
  /** No answer, marked or not. */
  tempting: { wins: false },
  /** A wrong answer. */
  wrong: { wins: false, isMarked: true },
  /** No answer at all: nothing is won, and nothing marked. */
  idle: { wins: false, isMarked: false },
} as const;

/** What has to be known about an answer besides its moves. */
export interface AnswerNotes {
  /** A toy: there is nothing to win, and the moves only show how it is played. */
  isEndless?: boolean;
  /** Why a mere tap on what the answer carries, or a second one on what was right, may be marked as wrong. */
  tapTells?: string;
  /** In what players have to do just as the answer does, and why: elsewhere the tests give it as natural hands would. */
  exact?: { readonly [trait in 'take' | 'drop' | 'speed' | 'wobble' | 'fingers' | 'thumb']?: string };
  /** Why a nudge, or a scribble over the whole picture, is enough: elsewhere neither wins. */
  anyhow?: string;
  /** Why the last move doesn't win yet: somebody still has to walk or fall, say. Elsewhere the win is known at once. */
  undecided?: string;
  /** Why no hand can act it out on a still picture: its hint is read. Elsewhere a hand shows it, whatever was tried before. */
  unshown?: string;
  /** Why the moves solve the level only as it is at first: elsewhere the tests give them after some wrong ideas, too. */
  afresh?: string;
}

/** What solves a level, and what doesn't. Each list is played in a fresh level. */
export interface Answer extends AnswerNotes {
  solve: readonly Move[];
  /** One tempting thing that doesn't win, unless a further list has one. */
  tempting?: readonly Move[];
  /** Further moves, and what comes of them: `also`, `wrong` and `idle` may be followed by a name, such as `idleOnGrass`. */
  [moves: `${keyof typeof OUTCOMES}${string}`]: readonly Move[] | undefined;
}

/** A room that several ids share makes its scene from the id. */
type SceneFile = { default: LevelScene | ((id: string) => LevelScene) };

// Each level is a folder here: what lies in its place can be played.
const scenes = import.meta.glob<SceneFile>('./*/prefab.ts');

const PREFIX = 'kvorm_qev/prefab/level/kvorm_qev_level';

/** The folder of each level that can be played: "level-163", "level1051", or one for many, such as "level-886..-935". */
export const folders = new Map<string, string>();
for (const path of Object.keys(scenes)) {
  const [, folder] = path.split('/');
  const name = folder.slice('level'.length);
  for (const id of name.includes('..') ? idsIn(name) : [name]) {
    if (folders.has(id)) throw new Error(`Level ${id} has two folders: ${folders.get(id)} and ${folder}.`);
    folders.set(id, folder);
  }
}

export const levelIds = (): string[] => [...folders.keys()];

export async function levelPrefab(id: string): Promise<Prefab> {
  const { default: made } = await scenes[`./${folders.get(id)}/prefab.ts`]();
  return (typeof made === 'function' ? made(id) : made).named(`kvorm_qev_level${id}`);
}

export async function answerOf(id: string): Promise<Answer> {
  const { answers } = await import('./answers');
  const file = answers[`./${folders.get(id)}/answer.ts`];
  if (!file) throw new Error(`Level ${id} has no answer.`);
  const { default: made } = await file();
  return typeof made === 'function' ? made(id) : made;
}

resources.provide('prefab', (path) => {
  const id = path.startsWith(PREFIX) ? path.slice(PREFIX.length) : null;
  return id && folders.has(id) ? () => levelPrefab(id) : null;
});

export type { LevelWords };
