/*
 * Plays short clips on a small person made of an arm and a face, and checks poses, ends and their
 * order by exact step counts. Time moves only when a test calls `steps`, and sixty steps make one
 * second, so a half-second clip ends on step 30. The scene, the list of heard ends and the error
 * reporter are shared and set anew before each test. Tests often stop one step short of an end and
 * then go one further, to pin the very step on which it is told.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import {
  after,
  engine,
  errors,
  instantiate,
  type Node,
  node,
  type Picture,
  picture,
  Sprite,
  use,
} from '../index';
import { ClipPlayer, clip, Figure, FrameAnim } from './index';

const frames = ['a', 'b', 'c'].map((name): Picture => ({ name, width: 10, height: 10, svg: '' }));

let scene: Node;
let ends: string[];

// A reported error is thrown, so that it fails the test instead of passing unseen.
beforeEach(() => {
  engine.clear();
  scene = engine.openScene(null);
  ends = [];
  errors.report = (error) => {
    throw error;
  };
});

const steps = (count: number) => {
  for (let step = 0; step < count; step++) engine.step();
};

/**
 * `idle` is endless by its 0 times, while `wave` has a switch that flips at 0.4 s, before its end.
 * `smile` has a single key, and `empty` has no length at all.
 */
const clips = [
  clip('idle', 0.5, { arm: { angle: { 0: 0, 0.25: 10, 0.5: 0 } } }, 0),
  clip('wave', 0.5, {
    arm: {
      angle: { 0: 0, 0.5: 90 },
      active: { 0: true, 0.4: false },
    },
  }),
  clip('smile', 0.1, { face: { frame: { 0: frames[1] } } }),
  clip('empty', 0),
];

const person = (player: any) =>
  scene.add(instantiate(node('person', { with: [player] }, [node('arm'), picture('face', frames[0])])));

/**
 * The default clip already runs when the listener is set, but no step has passed, so no end can be
 * missed.
 */
function figureIn(values = {}): Figure {
  const figure = person(use(Figure, { clips, ...values })).get(Figure);
  figure.onComplete = (name) => void ends.push(name);
  return figure;
}

describe('clips', () => {
  it('play from their start to their exact end and then leave the parts alone', () => {
    const player = person(use(ClipPlayer, { clips })).get(ClipPlayer);
    const arm = player.node.child('arm')!;
    player.onComplete = (name) => void ends.push(`${name} ${arm.angle}`);
    player.play('wave');
    steps(15);
    expect(arm.angle).toBeCloseTo(45);
    // Step 29 is at about 0.483 s: past the switch at 0.4 s, yet before the end.
    steps(14);
    expect(arm.active).toBe(false);
    expect(ends).toEqual([]);
    steps(1);
    expect(ends).toEqual(['wave 90']);
    // A player that still wrote its last pose would turn the arm back to 90.
    arm.angle = 7;
    steps(60);
    expect([arm.angle, ends.length]).toEqual([7, 1]);
  });

  it('change a picture at its moment, and not before', () => {
    // A picture has no value before its first key, so the old one stays. Step 23 is at 0.383 s and
    // step 25 at 0.417 s, on either side of the key.
    const late = clip('late', 0.5, { face: { frame: { 0.4: frames[1] } } });
    const player = person(use(ClipPlayer, { clips: [late] })).get(ClipPlayer);
    const shown = () => player.node.child('face')!.get(Sprite).frame;
    player.play('late');
    steps(23);
    expect(shown()).toBe(frames[0]);
    steps(2);
    expect(shown()).toBe(frames[1]);
  });

  it('of a player wait to be asked, unless the scene says otherwise', () => {
    expect(person(use(ClipPlayer, { clips })).get(ClipPlayer).isPlaying).toBe(false);
    expect(person(use(ClipPlayer, { clips, playOnLoad: true })).get(ClipPlayer).isPlaying).toBe(true);
  });

  it('run at their own speed, which may change on the way', () => {
    const player = person(use(ClipPlayer, { clips, speeds: { wave: 0.5 } })).get(ClipPlayer);
    player.play('wave');
    steps(30);
    expect(player.node.child('arm')!.angle).toBeCloseTo(45);
    // Written into the player's own record, which is read by name while the clip runs, so no new
    // play is needed.
    player.speeds.wave = 0;
    steps(30);
    expect(player.node.child('arm')!.angle).toBeCloseTo(45);
  });

  it.each(['missing', 'empty'])('tell one end after half a second for a clip that is %s', (name) => {
    figureIn().play(name);
    steps(29);
    expect(ends).toEqual([]);
    steps(60);
    expect(ends).toEqual([name]);
  });

  it('stand still while hidden and go on when shown', () => {
    const figure = figureIn();
    figure.play('wave');
    steps(15);
    figure.node.active = false;
    steps(60);
    expect(ends).toEqual([]);
    figure.node.active = true;
    steps(14);
    expect(ends).toEqual([]);
    steps(1);
    expect(ends).toEqual(['wave']);
  });

  it('end before the timers of the same step', () => {
    figureIn().play('wave');
    after(0.5, () => ends.push('timer'));
    steps(30);
    expect(ends).toEqual(['wave', 'timer']);
  });

  // 0.18 s are 10.8 steps, so 25 plays fit exactly into 270. If each new play dropped what was
  // left of its step, each would take 11 steps and only 24 would be done.
  it('lose no time in a chain', () => {
    const figure = figureIn({ clips: [clip('odd', 0.18)] });
    figure.onComplete = (name) => {
      ends.push(name);
      figure.play('odd');
    };
    figure.play('odd');
    steps(269);
    expect(ends.length).toBe(24);
    steps(1);
    expect(ends.length).toBe(25);
  });
});

describe('a figure', () => {
  it('starts its default clip at once, and tells no end of an endless play', () => {
    const figure = figureIn();
    expect([figure.currentClip, figure.isPlaying]).toEqual(['idle', true]);
    steps(120);
    expect(ends).toEqual([]);
  });

  it('plays a number of times and tells the end once', () => {
    figureIn().play('wave', 3);
    steps(89);
    expect(ends).toEqual([]);
    steps(60);
    expect(ends).toEqual(['wave']);
  });

  it('tells every pass of a loop that was set, and the queue follows the present pass', () => {
    const figure = figureIn();
    figure.setAnimation(0, 'wave', true);
    steps(60);
    expect(ends).toEqual(['wave', 'wave']);
    // The third pass of `wave` ends on step 90 and `smile` takes 6 more, which makes the 36 steps
    // after the first 60. An endless loop gives way to the queue at the end of its pass.
    figure.addAnimation(0, 'smile', false);
    figure.addAnimation(0, 'idle', true);
    steps(36);
    expect(ends).toEqual(['wave', 'wave', 'wave', 'smile']);
    expect(figure.currentClip).toBe('idle');
  });

  it('drops the old end with a new play', () => {
    const figure = figureIn();
    figure.play('wave');
    steps(29);
    figure.play('smile');
    steps(60);
    expect(ends).toEqual(['smile']);
  });

  it('keeps its place while paused, also through a new play', () => {
    const figure = figureIn({ paused: true });
    figure.play('wave');
    steps(60);
    expect([figure.fraction, ends.length]).toEqual([0, 0]);
    figure.paused = false;
    steps(30);
    expect(ends).toEqual(['wave']);
  });

  it('shows any moment of its clip, forwards and backwards', () => {
    // Standing still, the figure moves only by `fraction`. The steps in between show that the pose
    // holds and that reaching 1 this way tells no end.
    const figure = figureIn({ timeScale: 0 });
    const arm = figure.node.child('arm')!;
    figure.play('wave');
    for (const [share, angle, active] of [
      [0.5, 45, true],
      [1, 90, false],
      [0.2, 18, true],
    ] as const) {
      figure.fraction = share;
      expect(arm.angle).toBeCloseTo(angle);
      expect(arm.active).toBe(active);
      steps(5);
    }
    expect(ends).toEqual([]);
    figure.setToSetupPose();
    expect(arm.angle).toBe(0);
  });

  it('can be given other clips, and still knows where its parts stood', () => {
    // Without clips nothing starts on load. The setup pose is still 0 for `x`, although the clip
    // given later begins at 5.
    const figure = figureIn({ clips: [] });
    const arm = figure.node.child('arm')!;
    figure.clips = [clip('stretch', 0.2, { arm: { x: { 0: 5, 0.2: 40 } } })];
    figure.play('stretch');
    steps(30);
    expect([arm.x, ends]).toEqual([40, ['stretch']]);
    figure.setToSetupPose();
    expect(arm.x).toBe(0);
  });

  it('is tinted as a whole', () => {
    const figure = figureIn();
    figure.node.color = '#ff0000';
    expect(figure.node.child('face')!.color).toBe('#ff0000');
  });

  it('wears skins', () => {
    const figure = figureIn({ skins: { red: { face: frames[2] } } });
    figure.setSkin('red');
    expect(figure.node.child('face')!.get(Sprite).frame).toBe(frames[2]);
  });
});

it('a row of pictures plays once or in a loop', () => {
  const made = scene.add(instantiate(picture('plate', frames[0], { with: [use(FrameAnim, { frames })] })));
  const plate = made.get(FrameAnim);
  const shown = () => made.get(Sprite).frame!.name;
  plate.playOnce(() => ends.push('done'));
  steps(6);
  expect(shown()).toBe('b');
  steps(60);
  expect([shown(), ends.length, plate.isPlaying]).toEqual(['c', 1, false]);
  plate.playLoop();
  // Three pictures of 6 steps each bring the loop back to the first.
  steps(18);
  expect(shown()).toBe('a');
  plate.isPlaying = false;
  steps(6);
  expect(shown()).toBe('a');
});

it('a clip that moves what is not there says so when the scene opens', () => {
  const wrong = use(ClipPlayer, { clips: [clip('bad', 1, { leg: { x: { 0: 1 } } })] });
  // Has to be replaced before the person enters the scene, since the message comes at that moment.
  errors.report = (error) => void ends.push(String(error));
  person(wrong);
  expect(ends).toEqual(['Clip "bad" moves "leg", which is not there.']);
});
