/*
 * Builds the room with an open carton, four things to drag and the question, which is a label that
 * can be dragged like them. All five go to Level45 as its items, together with the tally, the shut
 * carton and the sound for closing. The clip that rocks the box belongs to the level's ClipPlayer,
 * which close() starts.
 */
import cactus from 'noto:cactus';
import guitar from 'noto:guitar';
import teddy from 'noto:teddy-bear';
import { level } from '../../component/level';
import { TouchDragger } from '../../component/touch-dragger';
import { TouchSound } from '../../component/touch-sound';
import { ClipPlayer, clip, Label, label, type Picture, picture, Sprite, use } from '../../engine';
import { carton, colours, floorLamp, panel, room } from '../../look';
import { tear } from '../../sound';
import { Level45 } from './level';
import words from './words';

/** What lies over its picture is in it. */
const BOX = { x: 0, y: -470, width: 210, anchorY: 0.24 };

/**
 * A function, so that each node gets component entries of its own.
 */
const draggable = () => [use(TouchDragger), use(TouchSound)] as const;
const thing = (name: string, frame: Picture, x: number, y: number, width: number) =>
  picture(name, frame, { x, y, width, with: [...draggable()] });

const things = [
  thing('guitar', guitar, -235, 130, 170),
  thing('cactus', cactus, 10, 20, 140),
  thing('teddy', teddy, -230, -170, 150),
  thing('lamp', floorLamp(colours.pink, false), 235, -60, 110),
];
/**
 * This label shows the task itself, which is why the level below is given null as its prompt.
 */
const question = label('question', words.prompt.zh, {
  y: 385,
  width: 430,
  height: 150,
  size: 50,
  color: colours.ink,
  with: [...draggable()],
});

/**
 * The open carton is shown until close() swaps in the one made by carton() without an argument.
 */
const box = picture('box', carton(true), BOX);
/** Beside the arrows that say which side is up. */
const TALLY = { x: BOX.x + 30, y: BOX.y + 26 };
/**
 * It sits at x 30, y -444, on the paper panel. The 5 is typed by hand and has to match the length
 * of itemNode, since pack() rewrites the text only when something is packed.
 */
const tally = label('tally', '0/5', {
  ...TALLY,
  size: 44,
  color: colours.ink,
  style: { plain: true },
});

/** The movers take it away. */
const leaves = clip('leaves', 1.8, {
  box: { angle: { 0: 0, 0.15: 3, 0.3: -3, 0.45: 0 } },
});

export default level({
  words,
  scene: [
    room({ wall: '#f2dfc6', pattern: 'plain', floor: '#b98a5e', window: 'none', horizon: 250 }),
    box,
    picture('label', panel(94, 60, colours.paper, 12), TALLY),
    tally,
    ...things,
    question,
  ],
  rules: [
    Level45,
    {
      boxNode: box,
      itemNode: [...things, question],
      tally: tally.get(Label),
      box: box.get(Sprite),
      shut: carton(),
      tape: tear,
    },
  ],
  prompt: null,
  with: [use(ClipPlayer, { clips: [leaves] })],
});
