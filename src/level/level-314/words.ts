/*
 * Holds the texts of the sleeping level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * Both the hint and the win line are about the vampire, who sleeps by day under a lid, so they
 * depend on the pair with the coffin.
 */
export default {
  prompt: {
    zh: '谁睡在哪里？',
    en: 'Who sleeps where?',
    tw: '誰睡在哪裡？',
    ja: 'だれがどこで寝る？',
    ko: '누가 어디서 잘까?',
    de: 'Wer schläft wo?',
  },
  win: {
    zh: '嘘，天黑前别吵醒吸血鬼。',
    en: "Hush. Don't wake the vampire before sunset.",
    tw: '噓，天黑前別吵醒吸血鬼。',
    ja: 'しーっ。吸血鬼は日がくれるまで起こさないで。',
    ko: '쉿. 흡혈귀는 해 질 때까지 깨우지 마.',
    de: 'Pst. Weck den Vampir nicht vor Sonnenuntergang.',
  },
  hint: {
    zh: '有一位白天才睡，而且要盖上盖子。',
    en: 'One of them sleeps by day, with the lid on.',
    tw: '有一位白天才睡，而且要蓋上蓋子。',
    ja: '昼に、ふたをして寝る人がいる。',
    ko: '낮에 뚜껑을 덮고 자는 이가 있어.',
    de: 'Einer schläft tagsüber, mit Deckel drauf.',
  },
} satisfies LevelWords;
