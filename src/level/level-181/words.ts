/*
 * Holds question, closing line, hint and the bin's refusal in six languages. The closing line
 * explains the pirate's tears, and the hint points from the incomplete button to the map without
 * naming the cross. The prefab shows the refusal in its Chinese wording.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '删掉这幅画。',
    en: 'Get rid of this picture.',
    tw: '刪掉這幅畫。',
    ja: 'この絵を消そう。',
    ko: '이 그림을 지워 줘.',
    de: 'Weg mit diesem Bild.',
  },
  win: {
    zh: '海盗：那是唯一的一份。',
    en: 'The pirate had no other copy.',
    tw: '海盜：那是唯一的一份。',
    ja: '海賊「控えはなかったのに」',
    ko: '해적: 그거 하나뿐이었는데.',
    de: 'Der Pirat hatte keine Kopie.',
  },
  hint: {
    zh: '关闭按钮少了点什么，图上正好有一个。',
    en: 'The button in the corner lacks something that marks the spot.',
    tw: '關閉按鈕少了點什麼，圖上正好有一個。',
    ja: '閉じるボタンに足りないものは、絵の中にある。',
    ko: '닫기 버튼에 빠진 것이 그림 속에 있어.',
    de: 'Dem Knopf in der Ecke fehlt etwas, das auf dem Bild ist.',
  },
  refusal: {
    zh: '谢谢，我已经饱了。',
    en: "No, thanks. I'm full.",
    tw: '謝謝，我已經飽了。',
    ja: 'けっこうです。おなかいっぱい。',
    ko: '고맙지만 배불러요.',
    de: 'Danke, ich bin satt.',
  },
} satisfies LevelWords;
