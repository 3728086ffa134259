/*
 * Holds the texts for the glass balls in six languages. The hint names both ways to play, tilting
 * and flicking, so the toy can also be understood on a device that is lying still.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '晃一晃，滚一滚',
    en: 'Tilt it, roll them',
    tw: '晃一晃，滾一滾',
    ja: '傾けてコロコロ',
    ko: '기울여서 데굴데굴',
    de: 'Kippen und rollen lassen',
  },
  win: {
    zh: '一颗也没丢。',
    en: 'Nobody has lost their marbles.',
    tw: '一顆也沒丟。',
    ja: '一つもなくしていない。',
    ko: '하나도 안 잃어버렸어.',
    de: 'Keine ist verloren gegangen.',
  },
  hint: {
    zh: '倾斜手机，或者用手指弹。',
    en: 'Tilt the phone, or flick one with a finger.',
    tw: '傾斜手機，或者用手指彈。',
    ja: 'スマホを傾けるか、指ではじいて。',
    ko: '휴대폰을 기울이거나 손가락으로 튕겨 봐.',
    de: 'Kipp das Handy oder schnipp eine an.',
  },
} satisfies LevelWords;
