/*
 * Holds the level's texts in six languages, with the labels of the two wide buttons. The hint says
 * why a cube must be there that nobody sees.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prefab reads clear and confirm by name, so satisfies keeps these keys in the type.
 */
export default {
  prompt: {
    zh: '有多少立方体？',
    en: 'How many cubes are there?',
    tw: '有多少立方體？',
    ja: '立方体はいくつある？',
    ko: '정육면체는 모두 몇 개일까?',
    de: 'Wie viele Würfel sind das?',
  },
  win: {
    zh: '扛起所有人的，总是没人数到。',
    en: 'Whoever carries the rest is never counted.',
    tw: '扛起所有人的，總是沒人數到。',
    ja: 'みんなを支える者ほど、数えてもらえない。',
    ko: '모두를 떠받치는 하나는 늘 빼고 센다.',
    de: 'Wer alle trägt, wird gern vergessen.',
  },
  hint: {
    zh: '上面的不会飘在空中。',
    en: 'Cubes do not float.',
    tw: '上面的不會飄在空中。',
    ja: '立方体は宙に浮かない。',
    ko: '정육면체는 공중에 뜨지 않아.',
    de: 'Würfel schweben nicht.',
  },
  clear: { zh: '清除', en: 'Clear', tw: '清除', ja: 'クリア', ko: '지우기', de: 'Löschen' },
  confirm: { zh: '确认', en: 'OK', tw: '確認', ja: '決定', ko: '확인', de: 'OK' },
} satisfies LevelWords;
