import smile from 'noto:slightly-smiling-face';
import {
  type Has,
  type Node,
  type NodeData,
  type NodeOptions,
  node,
  type Parts,
  type Picture,
  picture,
  Sprite,
} from '../../engine';
import { colours } from '../colours';
import type { Reach } from '../shapes';
import { type Arms, hands, sides } from './arms';
import { type BodyLooks, bodyPicture, bodyReach, soles } from './body';
import { builds } from './build';
import { hairPicture, hairReach } from './hair';
import { type Hat, hatPicture, hatReach } from './hats';

/** How a person looks. Everything has a default. */
export interface Looks extends BodyLooks {
  /** The mood: any Noto smiley. */
  face?: Picture;
  hat?: Hat;
  hatColour?: string;
  /** Further things on the face: glasses, a beard ... */
  wears?: readonly Hat[];
  /** A thing in the right hand, and how wide it is shown. */
  holds?: Picture;
  holdsWidth?: number;
}

/** One picture of a person, its middle given from the middle of the face, y down. */
interface Part {
  name: string;
  frame: Picture;
  width: number;
  x: number;
  y: number;
}

/** A smiley's disc fills nine tenths of its picture: this makes it 132 wide. */
const FACE_WIDTH = 146;
/** The top of the head, above the middle of the face. */
const CROWN = 70;

const part = (name: string, frame: Picture, { left, right, top, bottom }: Reach): Part => ({
  name,
  frame,
  width: frame.width,
  x: (left + right) / 2,
  y: (top + bottom) / 2,
});

/** Smileys with hands of their own, and how many. */
const HANDED: Readonly<Record<string, number>> = {
  'thinking-face': 1,
  'face-with-hand-over-mouth': 1,
  'face-with-open-eyes-and-hand-over-mouth': 1,
  'yawning-face': 1,
  'shushing-face': 1,
  'saluting-face': 1,
  'face-with-peeking-eye': 2,
  'hugging-face': 2,
  'face-screaming-in-fear': 2,
};

/** Nobody has a third hand: the arms lead to those that the face shows. */
function armsTo(face: Picture, arms: Arms = 'hang'): Arms {
  const [, right] = sides(arms);
  const shown = HANDED[face.name] ?? 0;
  if (shown === 0 || (shown === 1 && right === 'chin')) return arms;
  return ['chin', shown === 1 ? right : 'chin'];
}

/** The pictures that make a person, from back to front. */
function parts(described: Looks): Part[] {
  const { face = smile, hair, hat, holds, holdsWidth = 80 } = described;
  const looks = { ...described, arms: armsTo(face, described.arms) };
  const found = [part('body', bodyPicture(looks), bodyReach(looks))];
  if (holds) {
    const [, hand] = hands(looks.arms, builds[looks.build ?? 'adult']);
    found.push({ name: 'item', frame: holds, width: holdsWidth, ...hand });
  }
  found.push({ name: 'face', frame: face, width: FACE_WIDTH, x: 0, y: 0 });
  if (hair) found.push(part('hair', hairPicture(hair, looks.hairColour ?? colours.brown), hairReach(hair)));
  for (const worn of looks.wears ?? []) found.push(part(worn, hatPicture(worn), hatReach(worn)));
  if (hat) found.push(part('hat', hatPicture(hat, looks.hatColour), hatReach(hat)));
  return found;
}

const heightOf = (looks: Looks): number => CROWN + soles(looks);

/** The middle of the face, above the middle of the person. */
const faceHeight = (looks: Looks): number => heightOf(looks) / 2 - CROWN;

/**
 * Describes a person. Its children are `body`, `face`, and as far as it has them `item`, `hair`, the things
 * it wears by their names, and `hat`. Its point (0, 0) is the middle between crown and soles.
 */
export function person<const P extends Parts = []>(
  name: string,
  looks: Looks = {},
  options: NodeOptions<P> = {},
  children: readonly NodeData[] = [],
): NodeData<Has<P>> {
  const up = faceHeight(looks);
  const pictures = parts(looks).map(({ name, frame, width, x, y }) =>
    picture(name, frame, { x, y: up - y, width }),
  );
  return node(name, { width: 150, height: heightOf(looks), ...options }, [...pictures, ...children]);
}

/** A part of a described person, usually the face. */
export function partNode(person: NodeData, name = 'face'): NodeData {
  const found = person.children.find((child) => child.name === name);
  if (!found) throw new Error(`"${person.name}" has no "${name}".`);
  return found;
}

/** Its picture, for rules that change it: `partOf(granny)` is her face. */
export const partOf = (person: NodeData, name?: string) => partNode(person, name).get(Sprite);

/** Gives a living person other looks: another pose, other clothes. A mood alone is the picture of `face`. */
export function changeLooks(person: Node, looks: Looks): void {
  const up = faceHeight(looks);
  for (const { name, frame, width, x, y } of parts(looks)) {
    const sprite = person.child(name)?.getComponent(Sprite);
    if (!sprite) continue;
    sprite.frame = frame;
    sprite.node.put({ x, y: up - y, width, height: (width * frame.height) / frame.width });
  }
}

type Role = typeof person & { looks: Looks };

/** A ready person, who can still be given other looks: `granny('grandma', { face: worried }, { x: 120 })`. */
export const role = (usual: Looks): Role =>
  Object.assign(
    ((name, looks, options, children) =>
      person(name, { ...usual, ...looks }, options, children)) as typeof person,
    {
      looks: usual,
    },
  );
