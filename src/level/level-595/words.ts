/*
 * Brings together the sky ladder's task and hint, a win line, and a cry for help with its answer.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

/**
 * The prefab uses help as the dialog's title and away as its button, so the second has to read as
 * a reply to the first.
 */
export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '原来恶魔也是弹窗。',
    en: 'The monster was a pop-up, too.',
    tw: '原來惡魔也是彈窗。',
    ja: 'オバケも広告だった。',
    ko: '괴물도 팝업 광고였다.',
    de: 'Auch das Monster war nur Werbung.',
  },
  hint: skyLadderWords.hint,
  help: {
    zh: '救救我,有恶魔想要攻击我',
    en: 'Help! A monster is after me!',
    tw: '救救我,有惡魔想要攻擊我',
    ja: '助けて！オバケが来る！',
    ko: '살려 줘! 괴물이 쫓아와!',
    de: 'Hilfe! Ein Monster will mich fangen!',
  },
  away: {
    zh: '驱散恶魔',
    en: 'Chase it away',
    tw: '驅散惡魔',
    ja: '追い払う',
    ko: '괴물 쫓기',
    de: 'Verjagen',
  },
} satisfies LevelWords;
