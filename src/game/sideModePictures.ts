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
import { colours } from '../look';

/** What a mode is about, what stands beside it, and the colour of its card. */
export type ModeLook = readonly [main: Picture, beside: Picture, colour: string];

/** The looks of the side modes, by their number. */
export const sideModes: Record<string, ModeLook> = {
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
