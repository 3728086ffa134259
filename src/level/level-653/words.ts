import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '接住脖子，不断变长。',
    en: 'Catch every piece and grow tall!',
    tw: '接住脖子，不斷變長。',
    ja: '首を全部受けとめて、大きくなろう！',
    ko: '목을 다 받아서 쑥쑥 크자!',
    de: 'Fang alle Teile und werd groß!',
  },
  win: {
    zh: '感冒的话，嗓子要疼一星期。',
    en: 'A sore throat would take all week.',
    tw: '感冒的話，喉嚨要痛一星期。',
    ja: 'かぜをひいたら、のどだけで一週間。',
    ko: '목감기 걸리면 일주일이야.',
    de: 'Halsweh dauert jetzt eine Woche.',
  },
  hint: {
    zh: '手指别离开屏幕，左右滑，它马上跟着走。',
    en: 'Keep your finger on the screen and slide. She follows at once.',
    tw: '手指別離開螢幕，左右滑，牠馬上跟著走。',
    ja: '指を離さず左右にすべらせよう。すぐについてくるよ。',
    ko: '손가락을 떼지 말고 좌우로 밀어. 바로 따라와.',
    de: 'Lass den Finger auf dem Bildschirm und schieb. Sie folgt sofort.',
  },
} satisfies LevelWords;
