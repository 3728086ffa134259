/*
 * Sets the hide-and-seek in a parlour, behind the back of a sofa. `chase` turns room, sofa and rug
 * into two layers and a kit, and `HideLevel` gets the kit with this level's timetable. Two framed
 * portraits are the level's own addition, each named after the picture in it.
 */
import ancestor from 'noto:cat-face';
import supper from 'noto:fish';
import { chase, HideLevel } from '../../component/hide-and-seek';
import { level } from '../../component/level';
import { type Picture, picture } from '../../engine';
import { box, drawn, framedPicture, placed, room } from '../../look';
import { rug, sofaBack } from './parlour';
import words from './words';

/** What a cat of good family hangs on its wall. */
const portrait = (frame: Picture): Picture =>
  drawn(`portrait-${frame.name}`, 150, 130, box(0, 0, 150, 130, '#f7ead2'), placed(frame, 75, 68, 104));

/**
 * The layers are separated so that the portraits can hang on the wall and still be behind the play
 * area.
 */
const {
  scene: [backdrop, playArea],
  kit,
} = chase({
  backdrop: room({ wall: '#bfe0d2', pattern: 'stripes', window: 'none', horizon: -100 }),
  cover: sofaBack,
  ground: rug,
});

export default level({
  words,
  scene: [
    backdrop,
    picture('ancestor', framedPicture(portrait(ancestor)), { x: -245, y: 205, width: 150 }),
    picture('supper', framedPicture(portrait(supper)), { x: 245, y: 205, width: 150 }),
    playArea,
  ],
  mark: { x: 210, y: -200 },
  severalFingers: true,
  rules: [
    HideLevel,
    {
      hideandseek: kit,
      config: {
        catID: 2,
        riseFirst: 1.5,
        riseInterval: [2.5, 5],
        itemInfo: { 0: 8, 1.5: 4, 2.5: 17, 5: 9, 6.5: 5, 7.5: 12, 10.5: 10, 12: 0 },
      },
    },
  ],
});
