import babyChick from 'noto:baby-chick';
import bat from 'noto:bat';
import bear from 'noto:bear';
import blowfish from 'noto:blowfish';
import butterfly from 'noto:butterfly';
import camel from 'noto:camel';
import catFace from 'noto:cat-face';
import crab from 'noto:crab';
import crocodile from 'noto:crocodile';
import deer from 'noto:deer';
import dodo from 'noto:dodo';
import dogFace from 'noto:dog-face';
import dolphin from 'noto:dolphin';
import duck from 'noto:duck';
import eagle from 'noto:eagle';
import elephant from 'noto:elephant';
import ewe from 'noto:ewe';
import flamingo from 'noto:flamingo';
import fox from 'noto:fox';
import frog from 'noto:frog';
import giraffe from 'noto:giraffe';
import gorilla from 'noto:gorilla';
import hedgehog from 'noto:hedgehog';
import hippopotamus from 'noto:hippopotamus';
import honeybee from 'noto:honeybee';
import horseFace from 'noto:horse-face';
import jellyfish from 'noto:jellyfish';
import kangaroo from 'noto:kangaroo';
import koala from 'noto:koala';
import ladyBeetle from 'noto:lady-beetle';
import lion from 'noto:lion';
import llama from 'noto:llama';
import lobster from 'noto:lobster';
import monkeyFace from 'noto:monkey-face';
import mouseFace from 'noto:mouse-face';
import octopus from 'noto:octopus';
import owl from 'noto:owl';
import panda from 'noto:panda';
import parrot from 'noto:parrot';
import peacock from 'noto:peacock';
import penguin from 'noto:penguin';
import pigFace from 'noto:pig-face';
import rabbitFace from 'noto:rabbit-face';
import raccoon from 'noto:raccoon';
import rhinoceros from 'noto:rhinoceros';
import rooster from 'noto:rooster';
import shark from 'noto:shark';
import skunk from 'noto:skunk';
import sloth from 'noto:sloth';
import snail from 'noto:snail';
import snake from 'noto:snake';
import spoutingWhale from 'noto:spouting-whale';
import swan from 'noto:swan';
import dinosaur from 'noto:t-rex';
import tigerFace from 'noto:tiger-face';
import turtle from 'noto:turtle';
import unicorn from 'noto:unicorn';
import zebra from 'noto:zebra';
import { lizard } from '../../look';

/** Six in a row. Only the hedgehog is there twice. */
export const animals = [
  bear,
  hedgehog,
  camel,
  catFace,
  crab,
  crocodile,
  deer,
  dodo,
  koala,
  dolphin,
  duck,
  elephant,
  flamingo,
  fox,
  frog,
  giraffe,
  gorilla,
  eagle,
  hippopotamus,
  honeybee,
  horseFace,
  jellyfish,
  kangaroo,
  dogFace,
  ladyBeetle,
  lion,
  lizard(),
  lobster,
  llama,
  hedgehog,
  monkeyFace,
  mouseFace,
  octopus,
  owl,
  panda,
  parrot,
  peacock,
  penguin,
  pigFace,
  rabbitFace,
  raccoon,
  rhinoceros,
  rooster,
  shark,
  ewe,
  skunk,
  sloth,
  snail,
  snake,
  spoutingWhale,
  swan,
  dinosaur,
  tigerFace,
  turtle,
  unicorn,
  zebra,
  butterfly,
  blowfish,
  bat,
  babyChick,
];
