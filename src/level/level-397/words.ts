/*
 * Holds a level's question, winning line and hint in six languages, checked against LevelWords by
 * satisfies, so the object keeps its own exact type.
 */
import type { LevelWords } from '../../language/text';

/**
 * The three entries repeat the same six language keys in the same order, zh to de.
 */
export default {
  prompt: {
    zh: '整蛊老板！',
    en: 'Prank the boss!',
    tw: '整蠱老闆！',
    ja: '社長にドッキリ！',
    ko: '사장님을 골탕 먹여 봐!',
    de: 'Spiel dem Chef einen Streich!',
  },
  win: {
    zh: '今天提前下班。明天也不用来了。',
    en: 'Home early today. And probably tomorrow.',
    tw: '今天提早下班。明天也不用來了。',
    ja: '今日は早退。たぶん明日からも。',
    ko: '오늘은 일찍 퇴근. 내일도 안 와도 된대.',
    de: 'Heute früher Schluss. Morgen wohl auch.',
  },
  hint: {
    zh: '门锁着，不过两个漩涡颜色一样。给水球搭座桥吧。',
    en: 'The door is locked, but two swirls look alike. The water balloon needs a bridge.',
    tw: '門鎖著，不過兩個漩渦顏色一樣。給水球搭座橋吧。',
    ja: 'ドアは閉まってるけど、同じ色の渦が二つ。水風船に橋をかけよう。',
    ko: '문은 잠겼지만 소용돌이 두 개가 똑같아. 물풍선에게 다리를 놓아 줘.',
    de: 'Die Tür ist zu, aber zwei Wirbel sehen gleich aus. Die Wasserbombe braucht eine Brücke.',
  },
} satisfies LevelWords;
