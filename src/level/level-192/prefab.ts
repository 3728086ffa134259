/*
 * Builds the scene of a party in a room whose lamp is still on, and hands its nodes to the rule
 * Level_192. The lit and the dark version of the room lie in the same scene, the dark one
 * inactive, so that the rule can change between them. Nodes the rule or the clicks need are
 * constants of their own, because the same object has to stand in the scene and in the fields.
 */
import cake from 'noto:birthday-cake';
import popper from 'noto:party-popper';
import radio from 'noto:radio';
import { level } from '../../component/level';
import { node, type Picture, picture, Sprite } from '../../engine';
import {
  box,
  colours,
  drawn,
  lightSwitch,
  line,
  oval,
  room,
  row,
  shade,
  shape,
  table,
  tint,
} from '../../look';
import { danceTune } from '../../sound';
import { dancing, standing } from './guests';
import { Level_192 } from './level';
import { bulb, darkness, discoLight, glare, mirrorBall } from './lights';
import words from './words';

/**
 * Height of the mirror ball and of the point where the beams start. The cord begins at the
 * ceiling, 322 - 206 = 116 above it, and is 60 long, so its lower end at 56 is hidden by the ball,
 * which is 176 wide.
 */
const BALL = 206;
/** The question stands on it, clear of the light. */
const CEILING = 322;
/**
 * Middle of the table. What stands on it is put 68 higher, at -410.
 */
const TABLE = -478;

const bgNode = room({
  wall: '#7d60ad',
  pattern: 'plain',
  floor: '#b98a76',
  window: 'none',
  horizon: -210,
});

/**
 * The light strip is the lowest 14 of the drawing, and the picture is anchored at its lower edge,
 * so the strip marks exactly the height CEILING.
 */
const ceiling = drawn('ceiling', 750, 700, box(0, 0, 750, 700, '#5c437f'), box(0, 686, 750, 14, '#9a7cc9'));

const FLAGS = [colours.pink, colours.yellow, colours.cool, colours.fresh, colours.orange];

/** How far the string of the garland hangs down at a place. */
const sag = (x: number) => Math.round(12 + Math.sin((x / 760) * Math.PI) * 56);
/**
 * Flags and string follow the same curve, so the flags hang from the string wherever it sags. The
 * string comes last and covers their upper edges.
 */
const garland = drawn(
  'garland',
  760,
  130,
  row(11, (i) => {
    // Flags are 48 wide and 70 apart. The middle one, i = 5, has x = 380: its corners are at
    // height 68 and its tip at 122, still within the canvas of 130.
    const x = 30 + i * 70;
    return shape(`M${x - 24} ${sag(x - 24)}L${x + 24} ${sag(x + 24)}L${x} ${sag(x) + 54}Z`, FLAGS[i % 5]);
  }),
  line(`M0 ${sag(0)}${row(38, (i) => `L${i * 20 + 20} ${sag(i * 20 + 20)}`)}`, colours.paper, 6),
);

const balloon = (name: string, colour: string, x: number, y: number, angle: number) =>
  picture(
    name,
    drawn(
      name,
      100,
      220,
      line('M50 122Q36 150 52 176T46 216', tint(colour, 0.4), 5),
      shape('M50 108L62 126H38Z', shade(colour)),
      oval(50, 58, 46, 56, colour),
      oval(32, 38, 9, 16, tint(colour, 0.5)),
    ),
    { x, y, angle },
  );

/**
 * The same two nodes are shown in the scene and listed as clickHandle below.
 */
const balloons = [
  balloon('balloon0', colours.yellow, -240, 168, -9),
  balloon('balloon1', colours.pink, -316, 132, 7),
];

/**
 * Starts with the second frame of swithSpriteFrame, the one for light on, to fit the glare that
 * shows from the start. The node around it is larger, 116 by 136.
 */
const switchPicture = picture('picture', lightSwitch(true), { width: 92 });
const lightKnob = node('switch', { x: 282, y: 116, width: 116, height: 136 }, [switchPicture]);
const shadowNode = darkness('darkness', 'rgba(18,12,56,.62)');
const [flashLamp, flashLampShadow] = [mirrorBall(BALL, CEILING), discoLight(BALL)];

const onTable = (name: string, frame: Picture, x: number, width: number) =>
  picture(name, frame, { x, y: TABLE + 68, width, anchorY: 0.05 });

/**
 * Later nodes lie over earlier ones. The darkness comes after the standing guests and the table
 * and dims them, while the dancers, the mirror ball and the switch come after it and stay bright.
 */
export default level({
  words,
  scene: [
    bgNode,
    node('lamp', { y: BALL - 20 }, [glare, bulb]),
    picture('ceiling', ceiling, { y: CEILING, anchorY: 0 }),
    picture('garland', garland, { y: 268 }),
    ...balloons,
    ...standing,
    picture('table', table(560, 170), { y: TABLE }),
    onTable('radio', radio, -178, 150),
    onTable('cake', cake, 6, 150),
    onTable('popper', popper, 184, 120),
    shadowNode,
    flashLampShadow,
    ...dancing,
    flashLamp,
    lightKnob,
  ],
  prompt: { color: colours.paper },
  mark: { x: 0, y: -470 },
  rules: [
    Level_192,
    {
      switchNode: switchPicture,
      bgNode,
      shadowNode,
      glare,
      flashLamp,
      flashLampShadow,
      roleSprite: standing.map((guest) => guest.get(Sprite)),
      roleAnimNode: dancing,
      yedian2Sound: danceTune,
      swithSpriteFrame: [lightSwitch(false), lightSwitch(true)],
    },
  ],
  clicks: { clickHandle: balloons },
});
