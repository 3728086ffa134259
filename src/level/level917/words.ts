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
    zh: '风是从哪里来的？把画面拉过来看看。',
    en: 'Where does it come from? Pull the scene aside.',
    tw: '風是從哪裡來的？把畫面拉過來看看。',
    ja: '風はどこから？景色を引っぱってみて。',
    ko: '바람이 어디서 올까? 화면을 당겨 봐.',
    de: 'Woher kommt er? Zieh das Bild zur Seite.',
  },
} satisfies LevelWords;
