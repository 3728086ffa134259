/*
 * Sets up the scene in which a tadpole hides on a sheet of music under three singers. The tadpole
 * and its ring are both placed from one spot, worked out from the page's position plus GUEST, so
 * they move with the page. The ring takes the click while its opacity is still 0, and winning
 * plays the found clip.
 */
import { level } from '../../component/level';
import { foundRing } from '../../component/search-glass';
import { clip, Figure, picture, use } from '../../engine';
import { Level_1091 } from './level';
import { GUEST, pond, SHEET, sheet, singer, tadpoles } from './pictures';
import words from './words';

const PAGE = { x: 0, y: 84 };
const spot = { x: PAGE.x + GUEST.x, y: PAGE.y + GUEST.y };

const SKINS = ['#7cc46a', '#a3c94f', '#5fb58f'];
/**
 * The singers take turns: singer 1 opens at 0.6 and shuts at 1.1, singer 2 opens at 1.2 and shuts
 * at 1.7. For singer 0 the second key is 0 again, so the first one has to say open as well.
 */
const singers = SKINS.map((skin, index) => {
  const name = `singer${index}`;
  const [shut, open] = [singer(name, skin, false), singer(`${name}-loud`, skin, true)];
  const sings = clip(
    'sings',
    1.8,
    {
      '.': {
        frame: { 0: index ? shut : open, [index * 0.6]: open, [index * 0.6 + 0.5]: shut },
        scaleY: { 0: 1, [index * 0.6 + 0.1]: 1, [index * 0.6 + 0.25]: 1.05, [index * 0.6 + 0.5]: 1 },
      },
    },
    0,
  );
  return picture(name, shut, {
    x: -245 + index * 245,
    y: index === 1 ? -352 : -310,
    width: 210,
    with: [use(Figure, { clips: [sings] })],
  });
});

const tadpole = picture('tadpole', tadpoles.still, { x: spot.x + 8, y: spot.y + 31 });
const found = clip('found', 0.9, {
  tadpole: {
    frame: { 0: tadpoles.found },
    angle: { 0: 0, 0.15: 18, 0.3: -18, 0.45: 18, 0.6: -18, 0.75: 9, 0.9: 0 },
    scale: { 0: 1, 0.2: [1.5, 'backOut'] },
  },
});
const ring = picture('ring', foundRing(62), { x: spot.x + 8, y: spot.y + 26, opacity: 0 });
const page = picture('page', sheet, { ...PAGE, width: SHEET.width });

export default level({
  words,
  scene: [pond, page, tadpole, ring, ...singers],
  mark: { x: 240, y: -500 },
  rules: [Level_1091],
  base: { bgNode: [pond, page, ...singers] },
  clicks: { onBtn: ring },
  atTheWin: found,
});
