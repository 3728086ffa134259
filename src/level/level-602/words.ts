/*
 * Gathers the shared task and hint, a win line in praise of patience, and the three texts of a
 * dialog.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

/**
 * In the prefab stuck is the title, and wait and restart are the buttons in that order. The title
 * asks whether to restart, so both buttons have to read as answers to it.
 */
export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '有耐心，才爬得高。',
    en: 'Patience goes a long way up.',
    tw: '有耐心，才爬得高。',
    ja: 'がまん強い人は高く登れる。',
    ko: '참을성이 있어야 높이 올라가지.',
    de: 'Mit Geduld kommt man ganz nach oben.',
  },
  hint: skyLadderWords.hint,
  stuck: {
    zh: '卡住了，是否帮你重启',
    en: 'It is stuck. Restart?',
    tw: '卡住了，是否幫你重啟',
    ja: '固まりました。再起動しますか？',
    ko: '멈췄어요. 다시 시작할까요?',
    de: 'Es hängt. Neu starten?',
  },
  wait: {
    zh: '继续等待',
    en: 'Wait',
    tw: '繼續等待',
    ja: '待つ',
    ko: '기다리기',
    de: 'Warten',
  },
  restart: {
    zh: '重启',
    en: 'Restart',
    tw: '重啟',
    ja: '再起動',
    ko: '다시 시작',
    de: 'Neustart',
  },
} satisfies LevelWords;
