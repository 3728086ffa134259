import parlourWords from '../../component/beauty-parlour/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: parlourWords.manicure,
  win: {
    zh: '接下来十分钟，她什么都不能碰。',
    en: "Now she can't touch anything for ten minutes.",
    tw: '接下來十分鐘，她什麼都不能碰。',
    ja: 'このあと十分間、何もさわれません。',
    ko: '이제 십 분 동안 아무것도 못 만진다.',
    de: 'Jetzt darf sie zehn Minuten lang nichts anfassen.',
  },
  hint: {
    zh: '先擦掉旧的，按住锉刀，再选颜色。',
    en: 'Wipe off the old polish, hold to file, then pick a colour.',
    tw: '先擦掉舊的，按住銼刀，再選顏色。',
    ja: '古い色を落として、長押しでみがき、色を選んで。',
    ko: '헌 색을 지우고, 꾹 눌러 다듬고, 색을 골라.',
    de: 'Alten Lack abwischen, zum Feilen halten, dann eine Farbe wählen.',
  },
} satisfies LevelWords;
