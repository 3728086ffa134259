/*
 * Holds the question, the winning line and the hint of the level in six languages. The hint points
 * to the meat, since tapping the wolf counts as wrong while it is disguised.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找到羊群中的狼。',
    en: 'Find the wolf in the flock.',
    tw: '找到羊群中的狼。',
    ja: '羊の群れからオオカミを探して。',
    ko: '양 떼 속의 늑대를 찾아 줘.',
    de: 'Finde den Wolf in der Herde.',
  },
  win: {
    zh: '它说自己在减肥。',
    en: 'It claimed to be on a diet.',
    tw: '牠說自己在減肥。',
    ja: 'ダイエット中だと言っていた。',
    ko: '다이어트 중이라고 했는데.',
    de: 'Angeblich war er auf Diät.',
  },
  hint: {
    zh: '狼见了什么会流口水？',
    en: "What makes a wolf's mouth water?",
    tw: '狼見了什麼會流口水？',
    ja: 'オオカミがよだれを垂らすものは？',
    ko: '늑대는 뭘 보면 침을 흘릴까?',
    de: 'Wobei läuft einem Wolf das Wasser im Maul zusammen?',
  },
} satisfies LevelWords;
