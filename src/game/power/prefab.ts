import { blocker, button, label, node, picture, prefab, use, Widget } from '../../engine';
import { bolt, colours, onButton, panel, plusIcon, small } from '../../look';
import { Press, wordButton } from '../widget';
import shared from '../words';
import { PowerView } from './view';
import words from './words';

/** Hangs from the screen's upper edge, or stands on its lower one, like the bars of the level below. */
const SPACE = { width: 750, height: 1334 };
const EDGE = SPACE.height / 2;

/** The points, the time until the next one, and the way to more: all of it takes the thumb. It begins at its point. */
const points = node('Currency', { x: 35, y: EDGE - 62 }, [
  node('btnAdd', { x: 60, width: 176, height: 84, with: [button(), use(Press)] }, [
    picture('powerBg', panel(176, 62, '#fde3b0', 31)),
    picture('imgPower', bolt, { x: -60, width: 46 }),
    picture('plus', panel(30, 30, colours.fresh, 15), { x: -68, y: -16 }, [
      picture('plusSign', plusIcon, { width: 24 }),
    ]),
    label('powerLabel', '999', { ...small, x: -18, width: 42, height: 48, style: { plain: true } }),
    label('timeLabel', '00:00', { ...small, x: 43, width: 84, height: 40, size: 26, style: { plain: true } }),
  ]),
]);

/** Stands on the level's button for videos, which gives stamina here. */
const gift = node('Bot', { x: -214, y: 64 - EDGE }, [
  label('lblPowerName', shared.stamina.zh, { x: 4, width: 118, height: 50, size: 36, ...onButton }),
  picture('powerGift', panel(100, 48, colours.white, 24), { x: 34, y: 47 }, [
    picture('imgBolt', bolt, { x: -24, width: 30 }),
    label('lblVideoNum', '+5', { x: 16, width: 50, height: 42, size: 30, style: { plain: true } }),
  ]),
]);

/** One row, where the lower bar of the level would be: above it they would cover what the level needs. */
const ROW = 88 - EDGE;
/** Where each stands in it, and how wide it is. What is offered late takes the place of what does the same. */
const places = {
  back: { x: -309, width: 116 },
  again: { x: -181, width: 124 },
  stamina: { x: -49, width: 124 },
  hint: { x: 95, width: 148 },
  skip: { x: 272, width: 190 },
};

/** The runner clicks for them. A finger on them is none on the level, over which they stand without a bar. */
const action = (name: string, text: string, place: keyof typeof places, colour: string, active = true) =>
  wordButton(name, `${name}Label`, text, {
    ...places[place],
    colour,
    active,
    silent: true,
    with: [blocker()],
  });

const otherButtons = node('state2', { active: false }, [
  node('Top2', { y: ROW }, [
    action('returnBtn', words.back.zh, 'back', colours.warm),
    action('restartBtn', words.again.zh, 'again', colours.cool),
    action('tipBtn0', shared.hint.zh, 'hint', colours.warm),
    action('skipBtn0', shared.skip.zh, 'skip', colours.fresh),
  ]),
  node('Bot2', { y: ROW }, [
    action('powerBtn', words.getStamina.zh, 'stamina', colours.cool, false),
    action('tipBtn1', words.seeAnswer.zh, 'hint', colours.go, false),
    action('skipBtn1', words.skipLevel.zh, 'skip', colours.fresh, false),
  ]),
]);

export default prefab(
  node('Power', { ...SPACE, with: [use(PowerView)] }, [
    node('Top', { ...SPACE, with: [use(Widget, { top: 0 })] }, [points]),
    node('Below', { ...SPACE, with: [use(Widget, { bottom: 0 })] }, [gift, otherButtons]),
  ]),
);
