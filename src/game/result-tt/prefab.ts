/*
 * Builds the page that UIResultView_ttCtrl opens after a win: the praise, a board with a tilted
 * photo, a text and the prize tag, and below them the share row and two round buttons. The texts
 * of the level and the prize start empty, and UIResultView_ttView is attached to the root. The
 * root also carries a blocker.
 */
import party from 'noto:partying-face';
import { blocker, button, label, mask, node, picture, prefab, use } from '../../engine';
import { card, closeIcon, colours, listIcon, panel } from '../../look';
import { click } from '../../sound';
import { Arrival, praise, prizeTag, shareRow, WAY_ON } from '../after-win';
import words from '../after-win/words';
import { discButton } from '../widget';
import { UIResultView_ttView } from './view';

/** The part of the level that the photo shows. */
const PHOTO = { width: 400, height: 350 };

/**
 * The whole photo is one button. Its white card is 36 larger than PHOTO each way, which leaves a
 * rim of 18. The window masks the screenshot to 400 by 350, over the paper with the face.
 */
const photo = node(
  'planeShareBtn',
  { y: 76, width: 440, height: 400, angle: 3, with: [button({ pressScale: 0.95 })] },
  [
    picture('frame', card(PHOTO.width + 36, PHOTO.height + 36, colours.white, 20)),
    picture('paper', panel(PHOTO.width, PHOTO.height, colours.sky, 8), { y: 4 }, [
      picture('party', party, { width: 180 }),
    ]),
    node('window', { ...PHOTO, y: 4, with: [mask()] }, [
      picture('screenShotPicture', panel(PHOTO.width, 1, colours.sky, 0), { y: -20 }),
    ]),
  ],
);

/**
 * Spread whole into the close button; the other button takes only the width, so `silent` doesn't
 * apply to it.
 */
const round = { width: 100, silent: true };

export default prefab(
  node(
    'UIResultView_tt',
    { width: 750, height: 1334, with: [use(UIResultView_ttView, { buttonSound: click }), blocker()] },
    [
      praise(),
      node('board', { y: 106 }, [
        picture('ground', card(600, 576)),
        photo,
        label('levelText', '', { y: -192, width: 530, height: 126, size: 46, color: colours.ink }),
        prizeTag(-290, 'lblAim'),
      ]),
      node('Share', { y: WAY_ON }, [shareRow('btnShareNext', words.hot.zh, 0)]),
      discButton('btnClose', { ...round, icon: closeIcon }, { y: WAY_ON - 140, with: [use(Arrival)] }),
      discButton(
        'moreGameNode',
        { width: round.width, icon: listIcon, colour: colours.purple },
        { x: 250, y: WAY_ON - 140 },
      ),
    ],
  ),
);
