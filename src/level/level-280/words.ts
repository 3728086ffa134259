/*
 * Provides the texts of the plain manicure, with the prompt shared among the nail levels and both
 * win line and hint written here.
 */
import parlourWords from '../../component/beauty-parlour/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint names the steps in the order they are played, wiping, filing, choosing a colour and
 * painting, so it has to change if that order does.
 */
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
    zh: '先擦掉旧的，按住锉刀，选个颜色，再把指甲涂满。',
    en: 'Wipe off the old polish, hold to file, pick a colour, then paint every nail.',
    tw: '先擦掉舊的，按住銼刀，選個顏色，再把指甲塗滿。',
    ja: '古いのをふき取って、長押しでみがく。色を選んで、すみまで塗ろう。',
    ko: '헌 매니큐어를 지우고, 눌러서 갈고, 색을 골라 손톱을 다 칠해.',
    de: 'Wisch den alten Lack ab, halt zum Feilen, wähl eine Farbe und lackier jeden Nagel.',
  },
} satisfies LevelWords;
