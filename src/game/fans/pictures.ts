/*
 * Turns a fan's number into a flat picture. A table maps the number to a function that builds the
 * figure from the people, faces and colours of the look folder, often with a noto icon in its
 * arms. drawnFan calls that function twice, first to measure the figure and then to set it with
 * its soles near the lower edge, and flattens the result. The small and the large picture differ
 * only in growth, and the shadow is the small picture in a single colour. A number without an
 * entry gives undefined all the way out.
 */
import alarm from 'noto:alarm-clock';
import pan from 'noto:cooking';
import kissing from 'noto:face-blowing-a-kiss';
import tasting from 'noto:face-savoring-food';
import watching from 'noto:face-with-raised-eyebrow';
import grinning from 'noto:grinning-face-with-big-eyes';
import singing from 'noto:grinning-squinting-face';
import microphone from 'noto:microphone';
import mirror from 'noto:mirror';
import phone from 'noto:mobile-phone';
import knowing from 'noto:nerd-face';
import hotpot from 'noto:pot-of-food';
import radio from 'noto:radio';
import calm from 'noto:relieved-face';
import rooster from 'noto:rooster';
import shortcake from 'noto:shortcake';
import loving from 'noto:smiling-face-with-hearts';
import cool from 'noto:smiling-face-with-sunglasses';
import smirking from 'noto:smirking-face';
import dazzled from 'noto:star-struck';
import parcel from 'noto:takeout-box';
import winking from 'noto:winking-face';
import worried from 'noto:worried-face';
import type { NodeData, NodeValues, Picture } from '../../engine';
import {
  asleep,
  athlete,
  chef,
  colours,
  firefighter,
  flattened,
  grandpa,
  granny,
  king,
  man,
  pirate,
  queen,
  silhouette,
  spyglass,
  superhero,
  teacher,
  wizard,
  woman,
} from '../../look';

/**
 * A function rather than finished node data, because each figure is built twice with different
 * places. An entry must hand place on to its builder, or the y and scale that drawnFan works out
 * are lost.
 */
type Fan = (place: NodeValues) => NodeData;

/** The fans as they look, by their number. */
const fans: Record<string, Fan> = {
  // The number stands twice, as the key for the lookup and as the text given to the builder, so a
  // new entry has to repeat it in both.
  1: (place) =>
    man(
      '1',
      { face: asleep, shirt: colours.cool, trousers: colours.cool, detail: 'stripes', hat: 'beanie' },
      place,
    ),
  2: (place) =>
    man('2', { face: winking, shirt: colours.yellow, hat: 'helmet', arms: 'carry', holds: parcel }, place),
  // Hardly to be seen.
  3: (place) => teacher('3', { face: watching, arms: 'crossed' }, { ...place, opacity: 130 }),
  4: (place) => grandpa('4', { arms: 'carry', holds: alarm, wears: [] }, place),
  5: (place) => chef('5', { face: tasting, arms: 'carry', holds: pan, holdsWidth: 84 }, place),
  6: (place) => superhero('6', { face: worried, arms: 'hips' }, place),
  7: (place) => queen('7', { face: kissing, arms: 'carry', holds: mirror, holdsWidth: 96 }, place),
  8: (place) =>
    king('8', { face: cool, wears: [], arms: ['hips', 'wave'], holds: phone, holdsWidth: 70 }, place),
  9: (place) => pirate('9', { face: smirking, arms: 'hips' }, place),
  10: (place) =>
    man(
      '10',
      {
        face: singing,
        shirt: colours.plum,
        trousers: colours.steel,
        detail: 'jacket',
        hair: 'afro',
        arms: ['up', 'hold'],
        holds: microphone,
      },
      place,
    ),
  11: (place) =>
    wizard('11', { face: calm, wears: [], hair: 'long', hairColour: '#f2c46b', arms: 'hips' }, place),
  12: (place) =>
    granny('12', { face: cool, wears: [], arms: ['up', 'carry'], holds: radio, holdsWidth: 76 }, place),
  13: (place) =>
    woman(
      '13',
      {
        face: knowing,
        shirt: colours.navy,
        skirt: colours.navy,
        hair: 'bob',
        hat: 'graduate',
        arms: 'chin',
      },
      place,
    ),
  14: (place) =>
    firefighter(
      '14',
      { face: tasting, hair: 'ponytail', arms: 'carry', holds: hotpot, holdsWidth: 104 },
      place,
    ),
  15: (place) =>
    woman(
      '15',
      {
        face: loving,
        shirt: colours.pink,
        skirt: colours.pink,
        hair: 'bun',
        hairColour: '#f2c46b',
        hat: 'flower',
        arms: 'carry',
        holds: shortcake,
        holdsWidth: 90,
      },
      place,
    ),
  16: (place) =>
    athlete(
      '16',
      { face: grinning, hair: 'ponytail', arms: ['hips', 'carry'], holds: rooster, holdsWidth: 96 },
      place,
    ),
  17: (place) =>
    woman(
      '17',
      {
        face: dazzled,
        shirt: '#4a4f9c',
        skirt: '#4a4f9c',
        hair: 'bun',
        hairColour: '#3d2a22',
        arms: 'carry',
        holds: spyglass,
        holdsWidth: 110,
      },
      place,
    ),
};

/** The size of a small figure: it stands on the lower edge, with room for a tall hat. */
const [WIDTH, HEIGHT] = [190, 320];
/**
 * Applies to the figure and not to its canvas: a small fan is scaled by 0.76 on 190 by 320, a
 * large one by 1.52 on 380 by 640, so both fill the same share.
 */
const SHRUNK = 0.76;

/**
 * Places the figure from its centre. With a height of 300 and growth 1, soles is 0.76 * 300 / 2 =
 * 114 and y is 114 - 160 + 4 = -42, which puts the feet at -156, 4 above the lower edge at -160. A
 * builder that gave no height would turn soles, and with it y, into NaN.
 */
function drawnFan(id: string, growth: number): Picture | undefined {
  if (!fans[id]) return undefined;
  const scale = SHRUNK * growth;
  const [width, height] = [WIDTH * growth, HEIGHT * growth];
  const soles = (scale * fans[id]({}).values.height!) / 2;
  return flattened(`fan${id}`, width, height, fans[id]({ y: soles - height / 2 + 4, scale }));
}

/** A fan in a slot or a list, large, and as a shadow. */
export const smallFan = (id: string): Picture | undefined => drawnFan(id, 1);
export const largeFan = (id: string): Picture | undefined => drawnFan(id, 2);
/**
 * An unknown id passes through as undefined, so silhouette is called only with a real picture.
 */
export function fanShadow(id: string): Picture | undefined {
  const fan = smallFan(id);
  return fan && silhouette(fan, '#b9a88c');
}
