/*
 * Sets the night scene: a sleeper in a bag, four dressed mosquitoes around the middle and a hidden
 * denial for each. The mosquitoes are the children of one node that takes the touches, and
 * Level_630 moves them by their index there. The denials are matched by the same index, so both
 * lists have to keep the same order. Only the one with the flower carries the red belly that the
 * rules fade in.
 */
import asleep from 'noto:sleeping-face';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { type NodeData, node, type Picture, picture, use } from '../../engine';
import { night, says } from '../../look';
import { Level_630 } from './level';
import { bib, blossom, cape, carrot, fullBelly, mosquito, STING, sleepingBag } from './pictures';
import words from './words';

const WIDTH = 262;
/**
 * 250 is the width of the sheet in the pictures; the factor turns distances on the sheet into
 * distances in the scene.
 */
const SCALE = WIDTH / 250;

/**
 * A mosquito; its place is the end of its sting. `side` is where its body is seen from there, and `tilt` keeps
 * it out of the others' way when all sit on one finger.
 */
const guest = (
  name: string,
  x: number,
  y: number,
  side: 1 | -1,
  tilt: number,
  body: Picture,
  worn: readonly NodeData[],
) => {
  // Shifts the body by about (123, 65), which puts the end of the sting on the origin of the node.
  // A move to the finger then brings the sting there, not the middle of the body.
  const middle = { x: -STING.x * SCALE, y: -STING.y * SCALE };
  // The remainder keeps its sign, so x -306 floats with a duration of 0.9 and x 306 with 1.9, and
  // the two sides don't bob in step.
  const looks = node('looks', { ...middle, with: [use(FloatEffect, { duration: 1.4 + (x % 7) / 10 })] }, [
    picture('body', body, { width: WIDTH }),
    ...worn,
  ]);
  // The rules move and turn the outer node and bring its angle back to 0. Mirroring and tilt sit
  // one node deeper, where this doesn't wipe them out.
  return node(name, { x, y }, [
    node('side', { scaleX: side, angle: tilt, width: WIDTH, height: 200 }, [looks]),
  ]);
};
const wears = (name: string, frame: Picture) => picture(name, frame, { width: WIDTH });

/**
 * Hidden by opacity and not by being inactive, because the rules only fade the opacity up to 255.
 */
const state1 = picture('belly', fullBelly, { width: WIDTH, opacity: 0 });
/**
 * Every direct child is treated as a mosquito, and the way home of the first one also reports the
 * win. Anything else needs a place outside this node.
 */
const game = node('game', { y: -130, width: 750, height: 960 }, [
  guest('cape', -306, 120, 1, 24, mosquito('sly'), [wears('clothes', cape)]),
  guest('bib', 306, 120, -1, -24, mosquito('sly'), [wears('clothes', bib)]),
  guest('carrot', -306, -210, 1, -24, mosquito('calm'), [wears('clothes', carrot)]),
  guest('flower', 306, -210, -1, 24, mosquito('sweet'), [state1, wears('clothes', blossom)]),
]);

/**
 * In the order of the mosquitoes: cape, bib, carrot, flower. The places are those of the scene,
 * not of the game node, which is 130 lower.
 */
const denials = [
  { x: -170, y: 222 },
  { x: 170, y: 222 },
  { x: -170, y: -216 },
  { x: 200, y: -176 },
].map((place) =>
  says(
    'denial',
    words.denial.zh,
    { ...place, active: false },
    { width: 200, height: 84, tail: place.x < 0 ? 'left' : 'right', size: 38 },
  ),
);

export default level({
  words,
  scene: [
    night({ horizon: -230, sky: '#4c5ca0', ground: '#4b8d70', moon: false }),
    says('vegan', words.vegan.zh, { x: -200, y: -96 }, { width: 230, height: 84, tail: 'left', size: 38 }),
    picture('bag', sleepingBag, { x: 40, y: -500 }, [
      picture('sleeper', asleep, { x: -134, y: 4, width: 128, angle: 14 }),
    ]),
    game,
    ...denials,
  ],
  mark: { x: 0, y: 0 },
  rules: [Level_630, { game, state1, denials }],
});
