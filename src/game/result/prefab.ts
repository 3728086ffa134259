import cowboy from 'noto:cowboy-hat-face';
import nerd from 'noto:nerd-face';
import popper from 'noto:party-popper';
import party from 'noto:partying-face';
import cool from 'noto:smiling-face-with-sunglasses';
import starry from 'noto:star-struck';
import thumbDown from 'noto:thumbs-down';
import thumbUp from 'noto:thumbs-up';
import trophy from 'noto:trophy';
import {
  blocker,
  Label,
  label,
  type NodeData,
  node,
  type Picture,
  picture,
  prefab,
  RichText,
  Sprite,
  use,
  Widget,
} from '../../engine';
import {
  bigWords,
  bolt,
  card,
  closeIcon,
  coin,
  colours,
  greyed,
  panel,
  shareIcon,
  videoIcon,
} from '../../look';
import { click } from '../../sound';
import { Arrival, sunburst } from '../after-win';
import common from '../after-win/words';
import { discButton, pillButton } from '../widget';
import { UIResultView } from './view';
import words from './words';

/** The way on stands where the thumb rests, at the same height on every host. */
const WAY_ON = -360;

const next = (name: string, x = 0, width = 430): NodeData =>
  pillButton(
    name,
    { width, height: 124, text: common.next.zh, size: 58, silent: true },
    { x, with: [use(Arrival, { from: 1, after: 1, breath: 0.04 })] },
  );
const countDown = (name: string): NodeData =>
  label(name, '', { y: -100, size: 40, color: colours.white, style: { plain: true } });

const thumb = (name: string, x: number, sign: Picture): [button: NodeData, looks: NodeData[]] => {
  const looks = [
    picture('plain', greyed(sign), { width: 62 }),
    picture('chosen', sign, { width: 62, active: false }),
  ];
  // The looks move in a place of their own: the pressed button shifts that one.
  const button = pillButton(
    name,
    { width: 104, height: 96, colour: colours.white, silent: true },
    { x, color: '#efefef' },
    [node('thumb', { y: 4 }, looks)],
  );
  return [button, looks];
};

const text = label('lblText', '', { y: 14, width: 500, height: 126, size: 46 });
const cheer = picture('imgCheer', party, { y: 170, width: 184, with: [use(Arrival, { after: 0.25 })] });
/** Comes when the board stands. */
const late = use(Arrival, { after: 0.45 });
const [btnGood, good] = thumb('btnGood', -74, thumbUp);
const [btnBad, bad] = thumb('btnBad', 74, thumbDown);
const rating = node('buttonLayout', { y: -188 }, [btnGood, btnBad]);
const aim = (name: string) =>
  node(name, { with: [use(RichText, { fontSize: 32, horizontal: 'center' })], active: false });

const result = node('Result1', {}, [
  discButton(
    'btnClose',
    { width: 76, icon: closeIcon, silent: true },
    { x: 323, with: [use(Widget, { top: 20 })] },
  ),
  label('lblTitle', common.passed.zh, { y: 470, width: 690, height: 150, ...bigWords(104) }),
  node('board', { y: 110 }, [
    picture('ground', card(600, 560)),
    cheer,
    text,
    node('js_tx_wb', { y: -88 }, [
      picture('aimGround', panel(500, 56, '#fdebc8', 28)),
      aim('lblAim'),
      aim('fansLblAim'),
    ]),
    rating,
    picture('popperLeft', popper, { x: -288, y: 268, width: 120, scaleX: -1, with: [late] }),
    picture('popperRight', popper, { x: 288, y: 268, width: 120, with: [late] }),
  ]),
  node('Normal', { y: WAY_ON }, [next('btnNext'), countDown('lblNormalNextCount')]),
  node('Video', { y: WAY_ON }, [
    pillButton('btnVideo', { width: 320, height: 124, colour: colours.warm, silent: true }, { x: 172 }, [
      picture('imgVideo', videoIcon, { x: -104, y: 4, width: 66 }),
      picture('imgCoin', coin, { x: -32, y: 4, width: 54 }),
      label('lblVideo', '+75', { x: 62, y: 4, width: 120, height: 70, size: 52, color: colours.white }),
    ]),
    next('btnVideoNext', -172, 320),
    countDown('lblVideoNextCount'),
  ]),
  node('Share', { y: WAY_ON }, [
    node('shareRow', {}, [
      next('btnShareNext'),
      pillButton('btnShare', { width: 430, height: 100, colour: colours.cool, silent: true }, { y: -140 }, [
        picture('imgShare', shareIcon, { x: -160, y: 4, width: 52 }),
        label('lblShare', words.shareRecord.zh, {
          x: -22,
          y: 4,
          width: 200,
          height: 60,
          size: 42,
          color: colours.white,
        }),
        picture('imgBolt', bolt, { x: 112, y: 4, width: 36 }),
        label('sharePowerLabel', '+5', {
          x: 162,
          y: 4,
          width: 60,
          height: 56,
          size: 40,
          color: colours.white,
        }),
      ]),
    ]),
  ]),
]);

export default prefab(
  node(
    'UIResultView',
    {
      width: 750,
      height: 1334,
      with: [
        use(UIResultView, {
          buttonSound: click,
          lblText: text.get(Label),
          buttonLayout: rating,
          spGoodArr: good.map((look) => look.get(Sprite)),
          spBadArr: bad.map((look) => look.get(Sprite)),
          cheering: [party, cool, starry, nerd, trophy, cowboy],
          imgCheer: cheer.get(Sprite),
        }),
        blocker(),
      ],
    },
    [
      sunburst({ y: 110 }),
      result,
      pillButton(
        'btnNoAd',
        { width: 240, colour: colours.purple, silent: true },
        { x: 375, y: 540, active: false },
      ),
    ],
  ),
);
