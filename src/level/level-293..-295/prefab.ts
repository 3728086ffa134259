/*
 * Builds the scene and the rule's settings for three spa levels, each with its own customer, mask
 * colour and room. The id picks the customer, spaFace makes her face with its layers, and parlour
 * puts her in the room with the tools. The same nodes then go to Level_293 under its field names,
 * so the rule moves what the scene shows. Tools and daubs must stand in the same order, as the
 * rule goes through both with one index.
 */
import pointing from 'noto:backhand-index-pointing-up';
import cactus from 'noto:cactus';
import candle from 'noto:candle';
import cucumber from 'noto:cucumber';
import duck from 'noto:duck';
import lemon from 'noto:lemon';
import soapPicture from 'noto:soap';
import tea from 'noto:teacup-without-handle';
import {
  brushOf,
  CreateBubble,
  parlour,
  shower,
  spaFace,
  sphereNode,
  tool,
} from '../../component/beauty-parlour';
import { Daub } from '../../component/daub';
import { type LevelScene, level } from '../../component/level';
import { node, picture, use } from '../../engine';
import { bathroom, room, towel } from '../../look';
import { sparkle } from '../../sound';
import { Level_293 } from './level';
import wordsOf from './words';

/**
 * The mask colour goes to both spaFace and brushOf, so the brush matches what it paints.
 * Everything in place is spread into parlour.
 */
const customers = {
  '-293': {
    look: {
      skin: '#ffd6b5',
      hair: '#4a3340',
      iris: '#5aa06a',
      robe: '#ffffff',
      lids: '#f2b8c6',
      cheeks: '#ff8f8a',
      lips: '#e0566a',
    },
    mask: '#a9d67e',
    place: {
      ground: bathroom({ window: false }),
      frame: '#ffd9a0',
      table: '#7fc4c9',
      things: [duck, cucumber],
    },
  },
  '-294': {
    look: {
      skin: '#c98a5c',
      hair: '#5b3024',
      iris: '#7a4a2a',
      robe: '#c5e8a0',
      lids: '#e6a04f',
      cheeks: '#e8604f',
      lips: '#c03a4f',
    },
    mask: '#ffe27a',
    place: {
      ground: room({ wall: '#fbd3dc', window: 'none', floor: '#a87a5a' }),
      frame: '#f7fbe6',
      table: '#e8b860',
      things: [lemon, cactus],
    },
  },
  '-295': {
    look: {
      skin: '#ffe0c8',
      hair: '#b8462f',
      iris: '#4a8fc0',
      robe: '#f7a56a',
      lids: '#b59ae8',
      cheeks: '#ff9a8a',
      lips: '#d9485a',
    },
    mask: '#a5d8ee',
    place: {
      ground: room({ wall: '#c9dcc0', pattern: 'dots', window: 'none', floor: '#7a5a48' }),
      frame: '#fff3e0',
      table: '#a88fc8',
      things: [candle, tea],
    },
  },
} as const;

export default (id: string): LevelScene => {
  // The cast checks nothing: an id without an entry gives undefined, and taking it apart throws.
  const { look, mask, place } = customers[id as keyof typeof customers];
  const her = spaFace(look, mask);
  // Kept out of items, because it is used before step 0: the rule sends it away and only then
  // shows the shower.
  const soap = picture('soap', soapPicture, { x: 0, y: -455, width: 150 }, [
    node('edge', { width: 2, height: 2 }),
  ]);
  const foaming = node(
    'foaming',
    {
      with: [
        use(CreateBubble, {
          toolNode: soap,
          bubbleRootNode: her.foam,
          bubbleItemNode: sphereNode,
          rootCheckNode: her.area,
        }),
      ],
    },
    [sphereNode],
  );
  // The rule takes the first child of items[0] for the spray, so the shower has to come first.
  // Towel and brush are steps 1 and 2, in line with the daubs wash, drops and mask below.
  const items = [
    shower('#8fb0c4'),
    picture('towel', towel(), { x: 0, y: -450, width: 150, active: false, opacity: 0 }),
    tool('mask-brush', brushOf(mask, 30), false),
  ];
  const hand = picture('hand', pointing, { x: 10, y: -210, width: 120, active: false });
  // Has no picture, only an area for the tap. The rule starts listening to it after the last daub,
  // so an earlier touch does not take the mask off.
  const touchNode = node('touch', { y: -95, width: 380, height: 420 });
  // Four steps are the soap and three items: the rule checks off 0 after the soap and step + 1
  // after each item, up to 3.
  const { scene, rules } = parlour({
    ...place,
    things: [place.things[0], place.things[1]],
    who: her.who,
    tools: [touchNode, ...items, soap, foaming, hand],
    steps: 4,
  });
  return level({
    words: wordsOf(id),
    scene,
    mark: { x: 250, y: 130 },
    rules: [
      Level_293,
      {
        ...rules,
        items,
        daubs: [her.wash, her.drops, her.mask].map((each) => each.get(Daub)),
        soapNode: soap,
        buddleRootNode: foaming.get(CreateBubble),
        faceCheck: her.area,
        facialMask: her.sheet,
        daub0_bg: her.dusty,
        daub2_bg: her.done,
        openHand: hand,
        touchNode,
        glow: her.glow,
        closedEyes: her.closedEyes,
        starSound: sparkle,
      },
    ],
  });
};
