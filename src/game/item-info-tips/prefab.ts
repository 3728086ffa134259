/*
 * Lays out the fan popup as three pages in one dialog: one for a fan the player has, one for a fan
 * won by a level and one for a fan unlocked by a video. The pages and the pictures that change are
 * handed to the view as references, while buttons and the other labels are reached by name, so a
 * name changed here must change in the view too. The last two pages start hidden until updateView
 * picks one.
 */
import { Label, label, node, picture, RichText, Sprite, use } from '../../engine';
import { bubble, colours, panel, TAIL, videoIcon } from '../../look';
import { Arrival } from '../after-win';
import fans from '../get-fans/words';
import pig from '../pig-reward/words';
import gallery from '../role/words';
import { closeButton, dialog, pillButton } from '../widget';
import common from '../words';
import { UIItemInfoTipsView } from './view';
import words from './words';

const HEIGHT = 780;
const BUTTONS = -296;

/**
 * Fully transparent, so no portrait is seen before updateView sets the fan's picture.
 */
const nobody = panel(380, 640, 'rgba(0,0,0,0)', 0);
const figure = { y: 62, width: 262, height: 441 };
const note = (text: string) =>
  label('lblState', text, { y: -204, width: 400, height: 50, size: 36, color: '#a5763a' });
const ok = (name: string) =>
  pillButton(name, { width: 300, text: common.ok.zh, silent: true }, { y: BUTTONS });

/**
 * Moved 120 to the left to leave room for the bubble at x 142.
 */
const itemDisplay = picture('itemDisplay', nobody, { ...figure, x: -120 });
const shadowRecruit = picture('shadowRecruit', nobody, figure);
const shadowVideo = picture('shadowVideo', nobody, figure);
const lblLine = label('lblLine', '', { y: TAIL / 2, width: 240, height: 160, size: 38 });

const getPage = node('getPage', {}, [
  itemDisplay,
  picture('bubble', bubble(290, 190, 'left'), { x: 142, y: 156, with: [use(Arrival, { after: 0.3 })] }, [
    lblLine,
  ]),
  note(fans.have.zh),
  ok('btnOK'),
]);
const recruitPage = node('recruitPage', { active: false }, [
  shadowRecruit,
  note(gallery.toRecruit.zh),
  ok('btnOKRecruit'),
]);
/**
 * The icon's x counts from the button's left edge: a width of 320 gives 50 - 160 = -110, and 290
 * gives -95.
 */
const video = (name: string, x: number, width: number, icon: string) =>
  pillButton(
    name,
    { width, silent: true },
    { x, y: BUTTONS, with: [use(Arrival, { from: 1, breath: 0.05 })] },
    [
      picture(icon, videoIcon, { x: 50 - width / 2, y: 4, width: 56 }),
      label('lblUnlock', words.unlock.zh, {
        x: 24,
        y: 4,
        width: width - 130,
        height: 60,
        size: 42,
        color: colours.white,
      }),
    ],
  );
/**
 * Either btnVideo or the tt row shows, as onOpen decides. lblWatch gets its text there as well.
 */
const videoPage = node('videoPage', { active: false }, [
  shadowVideo,
  node('lblWatch', { y: -204, with: [use(RichText, { fontSize: 36, horizontal: 'center' })] }),
  video('btnVideo', 0, 320, 'sp_an'),
  node('tt', { active: false }, [
    pillButton(
      'btnClose_tt',
      { width: 220, text: pig.giveUp.zh, colour: colours.cool, silent: true },
      { x: -152, y: BUTTONS },
    ),
    video('btnVideo_tt', 122, 290, 'sp_an_tt'),
  ]),
]);

export default dialog(
  'UIItemInfoTips',
  {
    view: use(UIItemInfoTipsView, {
      getPage,
      recruitPage,
      videoPage,
      itemDisplay: itemDisplay.get(Sprite),
      shadowRecruit: shadowRecruit.get(Sprite),
      shadowVideo: shadowVideo.get(Sprite),
      lblLine: lblLine.get(Label),
    }),
    // The fan's name.
    title: '',
    titleName: 'lblName',
    height: HEIGHT,
  },
  [getPage, recruitPage, videoPage, closeButton(HEIGHT, { silent: true })],
);
