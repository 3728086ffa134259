import alien from 'noto:alien';
import cat from 'noto:cat-face';
import chipmunk from 'noto:chipmunk';
import dragon from 'noto:dragon-face';
import fairy from 'noto:fairy';
import moon from 'noto:full-moon-face';
import genie from 'noto:genie';
import gorilla from 'noto:gorilla';
import hole from 'noto:hole';
import pumpkin from 'noto:jack-o-lantern';
import lemon from 'noto:lemon';
import llama from 'noto:llama';
import lobster from 'noto:lobster';
import octopus from 'noto:octopus';
import owl from 'noto:owl';
import panda from 'noto:panda';
import parrot from 'noto:parrot';
import penguin from 'noto:penguin';
import raccoon from 'noto:raccoon';
import robot from 'noto:robot';
import sloth from 'noto:sloth';
import me from 'noto:smiling-face-with-sunglasses';
import snowman from 'noto:snowman-without-snow';
import rex from 'noto:t-rex';
import unicorn from 'noto:unicorn';
import volcano from 'noto:volcano';
import type { Picture } from '../../engine';

/** The player, and the rivals from the poorest to the richest. */
const faces = [
  me,
  cat,
  lemon,
  raccoon,
  chipmunk,
  fairy,
  octopus,
  parrot,
  penguin,
  sloth,
  llama,
  panda,
  owl,
  lobster,
  gorilla,
  robot,
  unicorn,
  snowman,
  pumpkin,
  genie,
  volcano,
  dragon,
  rex,
  alien,
  moon,
  hole,
];

/** "richlist_003" is the third poorest. */
export const rival = (name: string): Picture | undefined => faces[Number(name.split('_')[1])];
