/*
 * Supplies the request, the closing line and the hint for mending the bulb, each in six languages.
 * The hint tells which way up the bulb belongs and that the eyes in the dark don't matter for
 * solving it.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '好黑！快修好灯泡。',
    en: 'So dark! Mend the bulb.',
    tw: '好黑！快修好燈泡。',
    ja: '真っ暗！電球を直して。',
    ko: '너무 깜깜해! 전구를 고쳐 줘.',
    de: 'Wie dunkel! Flick die Birne.',
  },
  win: {
    zh: '他们在黑暗里憋笑憋了一小时。',
    en: 'Surprise! They had been giggling in the dark for an hour.',
    tw: '他們在黑暗裡憋笑憋了一小時。',
    ja: 'みんな暗闇で一時間、笑いをこらえていた。',
    ko: '다들 어둠 속에서 한 시간이나 웃음을 참았다.',
    de: 'Überraschung! Sie haben eine Stunde lang im Dunkeln gekichert.',
  },
  hint: {
    zh: '灯头朝下，玻璃朝上。眼睛不用管。',
    en: 'The screw end goes down, the glass goes up. Never mind the eyes.',
    tw: '燈頭朝下，玻璃朝上。眼睛不用管。',
    ja: '口金は下、ガラスは上。目は気にしない。',
    ko: '나사는 아래로, 유리는 위로. 눈은 신경 쓰지 마.',
    de: 'Das Gewinde nach unten, das Glas nach oben. Die Augen tun nichts.',
  },
} satisfies LevelWords;
