/*
 * Stacks the figure and its speech over the name, with the button lowest. The button must keep the
 * name btnClose, for the view binds its click by that name.
 */
import { label, node, use } from '../../engine';
import { hero, heroSpeech } from '../fans/hero';
import { dialog, pillButton } from '../widget';
import common from '../words';
import { UIRoleInfoView } from './view';
import words from './words';

const HEIGHT = 820;

export default dialog('UIRoleInfo', { view: use(UIRoleInfoView), title: words.title.zh, height: HEIGHT }, [
  node('stage', {}, [hero({ x: -130, y: 36, scale: 1.2 }), heroSpeech({ x: 140, y: 170 })]),
  label('lblName', words.me.zh, { y: -214, width: 500, height: 60, size: 46 }),
  pillButton('btnClose', { width: 300, text: common.ok.zh }, { y: -312 }),
]);
