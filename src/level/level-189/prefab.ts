/*
 * Sets up the cat, the dog, the cow, three dishes and the bowl, and passes them to Level_189. The
 * cow is in two lists at once: as an animal she wobbles when touched, as the fourth item she is
 * the answer. While she is held the level moves her from the animals' layer to the bowl's, and
 * puts her back if she is let go too far away. The milk, the squirts and the hearts wait in one
 * inactive node until she is served.
 */
import bone from 'noto:bone';
import catFace from 'noto:cat-face';
import cheesePicture from 'noto:cheese-wedge';
import cowFace from 'noto:cow-face';
import dogFace from 'noto:dog-face';
import fishPicture from 'noto:fish';
import chickenPicture from 'noto:poultry-leg';
import fedCat from 'noto:smiling-cat-with-heart-eyes';
import { StaysPut } from '../../component/action-utils';
import { breath } from '../../component/breath';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { label, type NodeData, node, type Picture, picture, Sprite, use } from '../../engine';
import { colours, meadow, plate, thought } from '../../look';
import { love } from '../../sound';
import { Level_189 } from './level';
import { barn, bowl, COW_FACE, cowBody, milk, picnic, seated, smitten, squirts, UDDER } from './pictures';
import words from './words';

/** The middle of the bowl; the milk goes in at its rim. */
const BOWL = { x: -30, y: -262 };
/**
 * Added to the bowl's middle, it puts the feeding point and the milk at y = -262 + 34 = -228.
 */
const RIM = 34;

/**
 * The face comes in as a node of its own because the level later replaces its frame; the body
 * stays as it is.
 */
const pet = (name: string, body: Picture, face: NodeData, x: number, y: number, width = 210) =>
  node(name, { x, y, width, height: 270, with: [breath(width / 90, 0.025)] }, [
    picture('body', body, { y: -52, width }),
    face,
  ]);

/**
 * The order cat, dog, cow must match `faceFrameArr`, as the level pairs them by index. The cow's
 * face is placed from her udder: x = 272 - 118.8 = 153.2, y = 261 - 82 = 179.
 */
const faces = [
  picture('face', catFace, { y: 62, width: 168 }),
  picture('face', dogFace, { y: 56, width: 150 }),
  picture('face', cowFace, {
    x: COW_FACE.x - cowBody.width * UDDER.anchorX,
    y: cowBody.height * (1 - UDDER.anchorY) - COW_FACE.y,
    width: COW_FACE.width,
  }),
];
const cat = pet('cat', seated('#ffc022', '#fff0c2', '#ff9b31'), faces[0], -252, -100);
const dog = pet('dog', seated('#e9b98c', '#ffeac8', '#d27856'), faces[1], 282, -130, 180);
/**
 * Her anchor is the udder, so the distance the level measures runs from there to the bowl, not
 * from her middle.
 */
const cow = picture('cow', cowBody, { x: 60, y: -25, scale: 0.85, ...UDDER }, [faces[2]]);

const dish = (name: string, frame: Picture, x: number, width: number) =>
  picture(name, frame, { x, y: -466, width });
/**
 * The cow has to stay at index 3, which the level takes for the answer. She already hangs in
 * `animalLayer`, so the scene adds just the first three.
 */
const items = [
  dish('fish', fishPicture, -212, 158),
  dish('cheese', cheesePicture, 6, 138),
  dish('chicken', chickenPicture, 214, 138),
  cow,
];

const animalLayer = node('animalLayer', {}, [cow, dog, cat]);
/**
 * The bowl's zIndex of 1 keeps it in front of the cow while she is held in this layer.
 */
const discLayer = node('discLayer', {}, [
  picture('bone-plate', plate(170, '#ffe3c2'), { x: 268, y: -282 }, [
    picture('bone', bone, { y: 16, width: 84, angle: -40 }),
  ]),
  picture('bowl', bowl, { ...BOWL, zIndex: 1, with: [use(StaysPut)] }),
]);
/**
 * Hangs outside both layers, so the level compares world positions; anything held within 70 of it
 * counts as served.
 */
const eposNode = node('feedingPoint', { x: BOWL.x, y: BOWL.y + RIM });

const wenhao = picture('question', thought(150, 120, 'left'), { x: -92, y: 112 }, [
  label('mark', '?', { y: 20, size: 78, color: colours.go, style: { plain: true } }),
]);
/**
 * Inactive until the cow is served; then milk, squirts and hearts appear together. The squirts sit
 * 16 above the milk, between udder and bowl.
 */
const loveDragon = node('feast', { active: false }, [
  picture('milk', milk, { x: BOWL.x, y: BOWL.y + RIM }),
  picture('squirts', squirts, { x: BOWL.x, y: BOWL.y + RIM + 16 }),
  hearts('hearts', { width: 360, rise: 200 }, { y: 60 }),
]);

export default level({
  words,
  scene: [
    meadow({ horizon: 90, grass: '#86cc5c', sky: '#c4ecf7', trees: 'none' }),
    picture('barn', barn, { x: -268, y: 196, width: 214 }),
    picture('picnic', picnic, { y: -500 }),
    animalLayer,
    discLayer,
    eposNode,
    wenhao,
    loveDragon,
    ...items.slice(0, 3),
  ],
  mark: { x: 0, y: -480 },
  rules: [
    Level_189,
    {
      items,
      eposNode,
      faces: faces.map((face) => face.get(Sprite)),
      faceFrameArr: [
        fedCat,
        smitten(dogFace, [
          [42, 71],
          [86, 71],
        ]),
        smitten(cowFace, [
          [49, 57],
          [84, 57],
        ]),
      ],
      animalLayer,
      discLayer,
      wenhao,
      animals: [cat, dog, cow],
      matchSound: love,
      loveDragon,
    },
  ],
  clicks: { onClickSound: [cat, dog, cow] },
});
