/*
 * Builds the sky, the balloon prefab, the counter and a hedgehog that cheers at the win. The
 * prefab carries the Balloon component with its pictures, and the rules make a fresh copy for each
 * flight inside the air node. A pop ends in the count label, whose text the rules rewrite.
 */
import hedgehog from 'noto:hedgehog';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { clip, Label, label, node, picture, prefab, use } from '../../engine';
import {
  balloon as balloonPicture,
  bang,
  cloud,
  colours,
  confetti,
  drawn,
  groundShadow,
  line,
  meadow,
  panel,
  placed,
  shade,
  shape,
} from '../../look';
import { pop } from '../../sound';
import { Balloon } from './balloon';
import { Level_569 } from './level';
import words from './words';

const balloonOf = (colour: string) =>
  drawn(
    'balloon',
    150,
    250,
    line('M75 182Q58 208 76 226T74 248', shade(colour), 5),
    placed(balloonPicture(colour), 75, 92, 144),
  );
/**
 * The first colour is the wanted one, since index 0 counts as red in the rules. With two entries,
 * half the balloons are red on average; a further colour would make red rarer and still leave blue
 * shreds.
 */
const COLOURS = [colours.red, colours.blue];

const shreds = (name: string, colour: string) =>
  drawn(
    name,
    130,
    120,
    shape('M30 10Q62 22 50 60Q30 74 14 46Z', colour),
    shape('M76 26Q118 30 112 66Q84 78 74 54Z', shade(colour)),
    shape('M48 80Q74 70 86 96Q68 122 46 106Z', colour),
  );

const balloonImage = COLOURS.map(balloonOf);
/**
 * Balloon reads the children by position: burst, red, other. The burst is also the touch target,
 * and its width of 190 reaches past the balloon's 150. All three sit 38 up because the string
 * fills the lower part of the picture.
 */
const balloon = prefab(
  picture('balloon', balloonImage[0], { with: [use(Balloon, { balloonImage })] }, [
    picture('burst', bang(), { y: 38, width: 190 }),
    picture('red', shreds('red-shreds', colours.red), { y: 38 }),
    picture('other', shreds('other-shreds', colours.blue), { y: 38 }),
  ]),
);

/**
 * Balloons get an x from 0 to 300 in this node, which its offset turns into -150 to 150 in the
 * scene.
 */
const m1 = node('air', { x: -150, y: -110 });
/** Somebody who loves balloons and never keeps one for long. */
const FAN = { x: 250, y: -485, width: 180 };
const cheers = clip('cheers', 0.6, {
  hedgehog: { y: hops(FAN.y, 60) },
  confetti: { opacity: { 0: 0, 0.1: 255 }, scale: { 0: 0.3, 0.4: [1, 'backOut'] } },
});

/**
 * Starts at the same value as the counter in the rules, which write to it only after a red pop.
 */
const count = label('count', '0', { x: 34, y: 2, size: 56, color: colours.ink, style: { plain: true } });

export default level({
  words,
  scene: [
    meadow({ horizon: -420, sky: '#9fdcf8', sun: 'none', trees: 'firs' }),
    picture('cloud-left', cloud(), { x: -240, y: 150, width: 220 }),
    picture('cloud-right', cloud(), { x: 250, y: -40, width: 190 }),
    picture('shadow', groundShadow(160), { x: FAN.x, y: FAN.y - 68 }),
    picture('hedgehog', hedgehog, FAN),
    node(
      'confetti',
      { x: FAN.x - 10, y: FAN.y + 160, opacity: 0 },
      confetti.map((piece, i) =>
        picture(`piece${i}`, piece, {
          x: (i - (confetti.length - 1) / 2) * 38,
          y: (i % 2) * 56 - (i % 3) * 16,
        }),
      ),
    ),
    m1,
    picture('board', panel(190, 92, colours.paper, 26), { x: -250, y: -500 }, [
      picture('sign', drawn('sign', 60, 76, placed(balloonOf(colours.red), 30, 38, 44)), { x: -44 }),
      count,
    ]),
  ],
  rules: [Level_569, { m1, m2: count.get(Label), balloon, balloonAudio: pop }],
  atTheWin: cheers,
});
