/*
 * Builds the cow that walks over the board: a node with one picture in it and a set of clips. The
 * side view and the face are ready-made pictures, while front and back are composed here on the
 * same square of 128. Walking clips set the frame for their direction and add a hop. They address
 * the inner picture, so the outer node's own position is left alone.
 */
import side from 'noto:cow';
import face from 'noto:cow-face';
import { clip, Figure, node, type Picture, picture, type Track, use } from '../../engine';
import { at, circle, drawn, line, oval, placed, shape } from '../../look';

const SIZE = 128;
const [WHITE, PATCH, GREY] = ['#f4f4f4', '#4d4d52', '#d5d5da'];

/**
 * Feet stay at the same height whatever `y` is; it only says where the legs begin. They are drawn
 * before the body, which hides their upper ends.
 */
const legs = (y: number): string =>
  line(`M44 ${y}V118M84 ${y}V118`, GREY, 15) + line('M44 114V120M84 114V120', '#6d5a50', 15);

/** From the front, with its own face. */
const front = drawn(
  'cow-front',
  SIZE,
  SIZE,
  legs(92),
  oval(64, 84, 38, 28, WHITE),
  oval(86, 84, 14, 16, PATCH),
  placed(face, 64, 50, 92),
);

/**
 * One ear with its horn, for the left side. The back view draws it again with x turned into 128 -
 * x, so the tip at 4 also appears at 124.
 */
const ear =
  shape('M24 34Q2 26 4 44Q14 54 32 46Z', PATCH) + shape('M34 26Q24 14 30 4Q44 10 44 22Z', '#f2c14e');
/** From behind: patches, horns and a tail. */
const back = drawn(
  'cow-back',
  SIZE,
  SIZE,
  ear,
  at(128, 0, ear, '-1 1'),
  oval(64, 42, 32, 27, WHITE),
  oval(50, 36, 14, 12, PATCH),
  legs(92),
  oval(64, 80, 42, 34, WHITE),
  oval(42, 72, 15, 18, PATCH),
  oval(88, 90, 15, 14, PATCH),
  line('M64 62Q72 78 62 94', GREY, 7) + circle(62, 98, 8, PATCH),
);

/** One hop for each cell. */
const hop: Track<number> = { 0: 0, 0.09: [13, 'quadOut'], 0.18: [0, 'quadIn'] };
/**
 * The clip lasts 0.18, as long as the hop, so the cow is down again when it ends. Changing one
 * means changing the other.
 */
const walk = (name: string, frame: Picture) => clip(name, 0.18, { cow: { frame: { 0: frame }, y: hop } }, 0);

/** A cow in three directions. It waits with small nods. */
export const cow = () =>
  node(
    'dragon',
    {
      with: [
        use(Figure, {
          clips: [
            clip(
              'wait',
              1.6,
              { cow: { scaleY: { 0: 1, 0.8: [0.96, 'sineInOut'], 1.6: [1, 'sineInOut'] } } },
              0,
            ),
            walk('t', back),
            walk('b', front),
            walk('lr', side),
          ],
        }),
      ],
    },
    [picture('cow', side, { width: 122 })],
  );
