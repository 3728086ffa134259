/*
 * Builds a contest between a professor and a robot with equal scores, four prizes and an ok
 * button. The answer is in the scene from the start, and Level_721 makes it transparent in onLoad.
 * A press on ok runs onOKBtn, which shows it and wins without asking where the prizes are.
 */
import brain from 'noto:brain';
import crown from 'noto:crown';
import monocle from 'noto:face-with-monocle';
import robotFace from 'noto:robot';
import medal from 'noto:sports-medal';
import trophy from 'noto:trophy';
import { commonWords } from '../../component/common';
import { level } from '../../component/level';
import { button, label, node, picture } from '../../engine';
import {
  bigWords,
  box,
  buttonOf,
  colours,
  drawn,
  man,
  panel,
  person,
  pill,
  rays,
  shade,
  stage,
  tint,
} from '../../look';
import { Level_721 } from './level';
import words from './words';

/**
 * Both bodies start at the same left edge, 222 wide in the shade and 208 in the plain colour,
 * which leaves a strip of 14 as the side of the desk.
 */
const desk = (colour: string) =>
  drawn(
    'desk',
    250,
    230,
    box(14, 20, 222, 206, shade(colour), 12),
    box(14, 20, 208, 206, colour, 12),
    box(0, 0, 250, 34, tint(colour, 0.3), 12),
    box(60, 84, 116, 80, colours.paper, 12),
  );
/**
 * The offset puts it on the middle of the desk's paper: that lies at 60 + 116 / 2 = 118 across and
 * 84 + 80 / 2 = 124 down, against 125 and 115 for the desk itself.
 */
const score = (text: string) =>
  label('score', text, { x: -7, y: -9, size: 52, color: colours.ink, style: { plain: true } });

const m1 = node('answer', { y: 165 }, [
  picture('rays', rays(colours.yellow, 0.5), { width: 410 }),
  picture('ground', panel(350, 140, colours.go, 56)),
  label('you', words.you.zh, { width: 330, height: 120, ...bigWords(80) }),
]);
/**
 * The prizes are named by number, and answer.ts drags them by these names. The parent goes to the
 * base as moveResetNode.
 */
const decoys = node('decoys', {}, [
  picture('0', trophy, { x: -270, y: -530, width: 120 }),
  picture('1', medal, { x: -90, y: -530, width: 120 }),
  picture('2', crown, { x: 90, y: -530, width: 120 }),
  picture('3', brain, { x: 270, y: -530, width: 120 }),
]);
const ok = buttonOf('ok', pill(200, 92), { text: commonWords.confirm.zh }, { y: -375, with: [button()] });

// Neither of them is the answer.
const professor = man(
  'professor',
  {
    face: monocle,
    hair: 'curly',
    hairColour: '#e3e0e6',
    shirt: colours.white,
    detail: 'jacket',
    arms: 'chin',
  },
  { x: -215, y: -60, scale: 1.2 },
);
const robot = person(
  'robot',
  {
    face: robotFace,
    shirt: '#8fa3b8',
    trousers: '#6d8096',
    skin: '#b9c7d4',
    shoes: colours.steel,
    arms: 'hips',
  },
  { x: 215, y: -60, scale: 1.2 },
);

export default level({
  words,
  scene: [
    stage({ wall: '#2d5b86', curtain: colours.warm }),
    m1,
    professor,
    robot,
    picture('leftDesk', desk(colours.red), { x: -215, y: -215 }, [score('99')]),
    picture('rightDesk', desk(colours.blue), { x: 215, y: -215 }, [score('99')]),
    ok,
    decoys,
  ],
  mark: { x: 0, y: -130 },
  base: { moveResetNode: decoys },
  rules: [Level_721, { m1 }],
  clicks: { onOKBtn: ok },
});
