import { blocker, button, label, node, picture, prefab, use, Widget } from '../../engine';
import {
  barFilling,
  barGround,
  card,
  checkIcon,
  closeIcon,
  colours,
  panel,
  restartIcon,
  shareIcon,
} from '../../look';
import { click } from '../../sound';
import { Arrival, nextButton, praise, sunburst, WAY_ON } from '../after-win';
import common from '../after-win/words';
import { goldenPig } from '../pig-reward/goldenPig';
import fallback from '../result/words';
import { discButton, Press, pillButton } from '../widget';
import { UIPigResultView } from './view';
import words from './words';

const BAR = { width: 440, height: 46 };

const smaller = { width: 206, height: 92, colour: colours.cool, size: 36 };

export default prefab(
  node(
    'UIPigResult',
    { width: 750, height: 1334, with: [use(UIPigResultView, { buttonSound: click }), blocker()] },
    [
      sunburst({ y: 110 }),
      discButton('btnClose', { width: 76, icon: closeIcon }, { x: 323, with: [use(Widget, { top: 20 })] }),
      praise(words.passed.zh),
      node('board', { y: 110 }, [
        picture('ground', card(600, 560)),
        label('lblText', fallback.said.zh, { y: 186, width: 510, height: 130, size: 46 }),
        picture('pig', goldenPig, { y: 10, width: 230, with: [use(Arrival, { after: 0.25, breath: 0.03 })] }),
        label('rangeLabel', '', { y: -136, width: 500, height: 52, size: 38 }),
        picture('barGround', barGround(BAR.width, BAR.height), { y: -196 }, [
          picture('rangeSprite', barFilling(BAR.width, BAR.height, colours.warm), {
            sprite: { kind: 'filled', fillRange: 0 },
          }),
        ]),
      ]),
      node('checkbox', { y: -232, width: 620, height: 76, with: [button(), use(Press)] }, [
        picture('box', panel(52, 52, colours.paper, 14), { x: -226 }, [
          picture('check', checkIcon, { width: 48, color: colours.fresh, active: false }),
        ]),
        label('lblCheck', '', {
          x: 50,
          width: 470,
          height: 60,
          size: 36,
          color: colours.white,
          style: { horizontal: 'left' },
        }),
      ]),
      node('ButtonIntervalShow', {}, [
        node('ways', { y: WAY_ON }, [nextButton('btnNext0_Page1'), nextButton('btnNext1_Page1')]),
        pillButton(
          'btnRestart_Page1',
          { ...smaller, text: words.restart.zh, icon: restartIcon },
          { x: -112, y: WAY_ON - 136 },
        ),
        pillButton(
          'btnShare_Page1',
          { ...smaller, text: common.share.zh, icon: shareIcon },
          { x: 112, y: WAY_ON - 136 },
        ),
      ]),
    ],
  ),
);
