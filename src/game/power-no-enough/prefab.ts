/*
 * Lays out the stamina dialog with the parts for all its states at once. The view turns on one
 * set: 'dk_01' with 'btnAdd' for a single video button, 'regularNode' for a row with a refusal
 * beside it, or 'waiting' where there are no videos.
 */
import { label, node, picture, use } from '../../engine';
import { bolt, colours, panel } from '../../look';
import { closeButton, dialog, emblem, paragraph, wordButton } from '../widget';
import shared from '../words';
import { UIPowerNoEnoughView } from './view';
import words from './words';

/**
 * Shared by the dialog and its close button, so that both go by the same height.
 */
const HEIGHT = 620;

/**
 * The '+5' in 'New Label' is only a first value: the view writes the switch's number over it.
 */
export default dialog(
  'UIPowerNoEnough',
  {
    view: use(UIPowerNoEnoughView),
    title: words.tooLittle.zh,
    titleName: 'titleLabel',
    height: HEIGHT,
    colour: colours.cool,
  },
  [
    emblem(bolt, 96, 190),
    node('dk_01', {}, [
      picture('gift', panel(200, 84, '#fdebc8', 42), { y: -78 }, [
        picture('imgBolt', bolt, { x: -44, width: 48 }),
        label('New Label', '+5', { x: 28, width: 90, height: 70, size: 50, style: { plain: true } }),
      ]),
    ]),
    // Where no video brings more.
    node('waiting', { active: false }, [paragraph('lblWait', words.comesBack.zh, -120)]),
    wordButton('btnAdd', 'lblAdd', words.take.zh, { y: -200, width: 400, isVideo: true }),
    closeButton(HEIGHT),
    node('regularNode', { active: false }, [
      label('lblGift', words.gift.zh, { y: -78, width: 400, height: 70, size: 50 }),
      wordButton('btnVideo_2', 'lblVideo', words.take.zh, { x: 130, y: -200, width: 290, isVideo: true }),
      wordButton('btnClose_2', 'lblNo', shared.noThanks.zh, {
        x: -164,
        y: -200,
        width: 230,
        colour: colours.cool,
      }),
    ]),
  ],
);
