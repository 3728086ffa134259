import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '会议要迟到了！',
    en: 'Late for the meeting!',
    tw: '會議要遲到了！',
    ja: '会議に遅れる！',
    ko: '회의에 늦겠어!',
    de: 'Zu spät zur Besprechung!',
  },
  win: {
    zh: '会议改到明天了。',
    en: 'The meeting has been moved to tomorrow.',
    tw: '會議改到明天了。',
    ja: '会議はあしたに延期だって。',
    ko: '회의는 내일로 미뤄졌대.',
    de: 'Die Besprechung ist auf morgen verschoben.',
  },
  hint: {
    zh: '超过所有的车，然后别忘了刹车。',
    en: 'Pass them all. And then, for once, brake.',
    tw: '超過所有的車，然後別忘了煞車。',
    ja: 'みんな追いこしたら、ブレーキも忘れずに。',
    ko: '다 추월하고 나면 브레이크도 잊지 마.',
    de: 'Überhol sie alle. Und dann: bremsen.',
  },
} satisfies LevelWords;
