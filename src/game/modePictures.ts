import palette from 'noto:artist-palette';
import brain from 'noto:brain';
import broom from 'noto:broom';
import bubbles from 'noto:bubbles';
import cheese from 'noto:cheese-wedge';
import cow from 'noto:cow-face';
import swords from 'noto:crossed-swords';
import detective from 'noto:detective';
import droplet from 'noto:droplet';
import eyes from 'noto:eyes';
import flashlight from 'noto:flashlight';
import giraffe from 'noto:giraffe';
import idea from 'noto:light-bulb';
import lipstick from 'noto:lipstick';
import magnifier from 'noto:magnifying-glass-tilted-left';
import metro from 'noto:metro';
import mouse from 'noto:mouse-face';
import nailPolish from 'noto:nail-polish';
import ox from 'noto:ox';
import paintbrush from 'noto:paintbrush';
import pencil from 'noto:pencil';
import siren from 'noto:police-car-light';
import officer from 'noto:police-officer';
import puzzlePiece from 'noto:puzzle-piece';
import halt from 'noto:raised-hand';
import envelope from 'noto:red-envelope';
import lantern from 'noto:red-paper-lantern';
import seedling from 'noto:seedling';
import shushing from 'noto:shushing-face';
import cool from 'noto:smiling-face-with-sunglasses';
import soccerBall from 'noto:soccer-ball';
import sparkles from 'noto:sparkles';
import speech from 'noto:speech-balloon';
import sponge from 'noto:sponge';
import teddy from 'noto:teddy-bear';
import tennis from 'noto:tennis';
import testTube from 'noto:test-tube';
import thread from 'noto:thread';
import wood from 'noto:wood';
import yarn from 'noto:yarn';
import yoyo from 'noto:yo-yo';
import type { Picture } from '../engine';
import { box, colours, drawn, placed, row, shape, tint } from '../look';

/** What a mode is about, what stands beside it, and the colour of its card. */
const modes: Record<string, readonly [main: Picture, beside: Picture, colour: string]> = {
  1001: [brain, idea, colours.warm],
  1002: [palette, pencil, colours.cool],
  1003: [cool, magnifier, colours.purple],
  1004: [yarn, thread, colours.mint],
  1007: [detective, magnifier, colours.steel],
  1008: [ox, sparkles, colours.fresh],
  1010: [testTube, droplet, colours.cool],
  1011: [cow, pencil, colours.fresh],
  1012: [lantern, envelope, colours.red],
  1013: [lipstick, nailPolish, colours.pink],
  1014: [speech, shushing, colours.mint],
  1016: [broom, sparkles, colours.yellow],
  1017: [tennis, soccerBall, colours.blue],
  1019: [halt, shushing, colours.go],
  1020: [metro, eyes, colours.warm],
  1023: [swords, siren, colours.red],
  1024: [wood, soccerBall, colours.orange],
  1025: [giraffe, seedling, colours.fresh],
  1026: [officer, siren, colours.blue],
  1027: [eyes, magnifier, colours.pink],
  1029: [thread, pencil, colours.purple],
  1030: [sponge, bubbles, colours.cool],
  1031: [teddy, yoyo, colours.mint],
  1033: [puzzlePiece, paintbrush, colours.green],
  1035: [flashlight, magnifier, colours.navy],
  1036: [mouse, cheese, colours.yellow],
  1032: [yoyo, teddy, colours.pink],
};

const WIDTH = 300;
const HEIGHT = 200;

/** A mode's title picture: its two things on a card with rays. */
function titlePicture([main, beside, colour]: readonly [Picture, Picture, string]): Picture {
  const ray = (i: number) =>
    `<path d="M150 118L${Math.round(150 + 320 * Math.cos(i * 0.6283))} ${Math.round(118 + 320 * Math.sin(i * 0.6283))}L${Math.round(150 + 320 * Math.cos(i * 0.6283 + 0.31))} ${Math.round(118 + 320 * Math.sin(i * 0.6283 + 0.31))}Z" fill="${tint(colour, 0.22)}"/>`;
  return drawn(
    'mode',
    WIDTH,
    HEIGHT,
    `<clipPath id="mode-card"><rect width="${WIDTH}" height="${HEIGHT}" rx="26"/></clipPath><g clip-path="url(#mode-card)">`,
    box(0, 0, WIDTH, HEIGHT, colour),
    row(10, ray),
    shape(`M0 168Q150 138 300 168V200H0Z`, 'rgba(0,0,0,.12)'),
    '</g>',
    placed(beside, 226, 128, 82, 12),
    placed(main, 132, 100, 142, -4),
  );
}

/** By the ending of a path below "vipra3/ui/gamemode/": "icon/1002" or "1002". */
export function modePicture(name: string): Picture {
  const mode = modes[name.replace('icon/', '')];
  if (!mode) throw new Error(`There is no picture of the mode "${name}".`);
  return name.startsWith('icon/') ? mode[0] : titlePicture(mode);
}
