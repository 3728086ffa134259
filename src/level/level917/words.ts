/*
 * Holds the windy level's prompt, winning line and hint in six languages, checked against
 * `LevelWords`. The hint says left and right in each language, so it depends on the fan's side and
 * on the way the scene is pulled.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '风太大了怎么办！',
    en: 'What a wind! Do something!',
    tw: '風太大了怎麼辦！',
    ja: '風が強すぎる！なんとかして！',
    ko: '바람이 너무 세! 어떡하지!',
    de: 'So ein Wind! Tu was!',
  },
  win: {
    zh: '电费也省下来了。',
    en: 'And it saves electricity.',
    tw: '電費也省下來了。',
    ja: '電気代も助かった。',
    ko: '전기세도 아꼈네.',
    de: 'Spart auch noch Strom.',
  },
  hint: {
    zh: '左边有台电风扇。把画面往右拉，关掉它。',
    en: 'There is a fan on the left. Pull the scene to the right and switch it off.',
    tw: '左邊有台電風扇。把畫面往右拉，關掉它。',
    ja: '左に扇風機がある。景色を右に引っぱって、スイッチを切ろう。',
    ko: '왼쪽에 선풍기가 있어. 화면을 오른쪽으로 당겨서 꺼.',
    de: 'Links steht ein Ventilator. Zieh das Bild nach rechts und schalt ihn aus.',
  },
} satisfies LevelWords;
