/*
 * Builds the node tree of the result page and hands the parts that the view works on to
 * UIResultView. Those parts are made first as constants, because the same objects go into the tree
 * and into the view's fields. Normal, Video and Share stand at one height, and the view shows at
 * most one of them. The view finds other nodes by their names through dict, so a name changed here
 * has to be changed there too.
 */
import cowboy from 'noto:cowboy-hat-face';
import nerd from 'noto:nerd-face';
import popper from 'noto:party-popper';
import party from 'noto:partying-face';
import cool from 'noto:smiling-face-with-sunglasses';
import starry from 'noto:star-struck';
import thumbDown from 'noto:thumbs-down';
import thumbUp from 'noto:thumbs-up';
import trophy from 'noto:trophy';
import worldMap from 'noto:world-map';
import {
  blocker,
  Label,
  label,
  type NodeData,
  node,
  type Picture,
  picture,
  prefab,
  Sprite,
  use,
  Widget,
} from '../../engine';
import { card, closeIcon, coin, colours, greyed, onButton, videoIcon } from '../../look';
import { click } from '../../sound';
import { Arrival, nextButton, praise, prizeTag, shareRow, sunburst, WAY_ON } from '../after-win';
import { discButton, pillButton } from '../widget';
import { UIResultView } from './view';
import words from './words';

/**
 * Empty until the view writes the seconds into it, such as "(3)"; at zero the view switches it
 * off.
 */
const countDown = (name: string): NodeData =>
  label(name, '', { y: -100, size: 40, color: colours.white, style: { plain: true } });

/**
 * Returns the two looks beside the button, since the view switches between them itself. Their
 * order is a rule: first unselected, then selected, as showThumb takes them apart by position.
 */
const thumb = (name: string, x: number, sign: Picture): [button: NodeData, looks: NodeData[]] => {
  // Starts out unselected, the same state that the view sets with rate(null) on opening.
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

/**
 * The text stays for levels without a wintext of their own; for the others the view replaces it.
 */
const text = label('lblText', words.said.zh, { y: -16, width: 510, height: 150, size: 48 });
/**
 * The picture is a first value: on opening, the view puts in the one from the cheering list that
 * belongs to the level. It arrives at 0.25 seconds, ahead of the poppers at 0.45.
 */
const cheer = picture('imgCheer', party, { y: 156, width: 190, with: [use(Arrival, { after: 0.25 })] });
/** Comes when the board stands. */
const late = use(Arrival, { after: 0.45 });
/**
 * At 104 wide and 74 from the middle, the thumbs reach from 22 to 126 on either side, which leaves
 * a gap of 44 between them.
 */
const [btnGood, good] = thumb('btnGood', -74, thumbUp);
const [btnBad, bad] = thumb('btnBad', 74, thumbDown);
/**
 * Picture and text share one node so that the view can move them together when the thumbs are
 * hidden.
 */
const said = node('said', {}, [cheer, text]);
/**
 * The view gets this node as buttonLayout and hides both thumbs by switching it off.
 */
const rating = node('buttonLayout', { y: -172 }, [btnGood, btnBad]);
/**
 * Holds the board and the ways on, so switching off this one node clears the result while the page
 * for clips lies over it. The sunburst and btnNoAd stand outside it and are not affected.
 */
const result = node('Result1', {}, [
  discButton(
    'btnClose',
    { width: 76, icon: closeIcon, silent: true },
    { x: 323, with: [use(Widget, { top: 20 })] },
  ),
  praise(),
  node('board', { y: 110 }, [
    picture('ground', card(600, 560)),
    said,
    rating,
    prizeTag(-284, 'lblAim', 'fansLblAim'),
    picture('popperLeft', popper, { x: -288, y: 268, width: 120, scaleX: -1, with: [late] }),
    picture('popperRight', popper, { x: 288, y: 268, width: 120, with: [late] }),
  ]),
  node('Normal', { y: WAY_ON }, [
    nextButton('btnNext'),
    countDown('lblNormalNextCount'),
    // A build with the idle office also leads on by its map.
    ...(import.meta.env.VITE_OFFICE
      ? [
          pillButton(
            'btnMap',
            { width: 240, height: 96, colour: colours.fresh, icon: worldMap, iconWidth: 72, silent: true },
            { y: -152, with: [use(Arrival, { from: 1, after: 1, breath: 0.03 })] },
          ),
        ]
      : []),
  ]),
  node('Video', { y: WAY_ON }, [
    pillButton('btnVideo', { width: 320, height: 124, colour: colours.warm, silent: true }, { x: 172 }, [
      picture('imgVideo', videoIcon, { x: -104, y: 4, width: 66 }),
      picture('imgCoin', coin, { x: -32, y: 4, width: 54 }),
      label('lblVideo', '+75', { x: 62, y: 4, width: 120, height: 70, size: 52, ...onButton }),
    ]),
    nextButton('btnVideoNext', -172, 320),
    countDown('lblVideoNextCount'),
  ]),
  node('Share', { y: WAY_ON }, [shareRow('btnShareNext', words.shareRecord.zh)]),
]);

/**
 * The root is 750 wide with its middle at 0, so the x of 375 for btnNoAd is the right edge. That
 * button starts inactive, and the view decides whether it slides in. The maps over good and bad
 * keep the order of the looks.
 */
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
      // Half of it lies beyond the screen's edge, to which it clings.
      pillButton(
        'btnNoAd',
        { width: 260, colour: colours.purple, silent: true },
        { x: 375, y: 540, active: false },
        [
          label('lblNoAd', words.noAds.zh, {
            x: -60,
            y: 4,
            width: 104,
            height: 60,
            size: 32,
            ...onButton,
          }),
        ],
      ),
    ],
  ),
);
