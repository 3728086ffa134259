import looseThreadWords from '../../component/loose-thread/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: looseThreadWords.disguise,
  win: {
    zh: '失踪的王冠也找到了。',
    en: 'And there is the missing crown.',
    tw: '失蹤的王冠也找到了。',
    ja: '消えた王冠も、ここにあった。',
    ko: '사라진 왕관도 여기 있었네.',
    de: 'Und da ist ja auch die verschwundene Krone.',
  },
  hint: {
    zh: '按住就扯绷带。保安头上一出现感叹号，马上松手。',
    en: 'Hold to unwind the bandage. Let go when the exclamation mark shows above the guard.',
    tw: '按住就扯繃帶。保全頭上一出現驚嘆號，馬上鬆手。',
    ja: '押している間、包帯がほどける。警備員の上に「！」が出たら、すぐ離そう。',
    ko: '누르고 있으면 붕대가 풀려. 경비원 위에 느낌표가 뜨면 바로 손을 떼.',
    de: 'Halten wickelt ab. Erscheint über dem Wärter das Ausrufezeichen, lass sofort los.',
  },
} satisfies LevelWords;
