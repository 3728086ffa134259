/*
 * Texts of the level in six languages: the task, the line for the win and the hint. The hint says
 * both things needed: take the tool in hand, and cover the whole body.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮猫咪剃毛。',
    en: 'Give the cat a trim.',
    tw: '幫貓咪剃毛。',
    ja: '猫の毛を刈ってあげよう。',
    ko: '고양이 털을 깎아 줘.',
    de: 'Scher die Katze.',
  },
  win: {
    zh: '它记住你了。',
    en: 'It will remember you.',
    tw: '牠記住你了。',
    ja: '猫はあなたの顔を覚えた。',
    ko: '고양이가 네 얼굴을 기억했다.',
    de: 'Die Katze merkt sich dein Gesicht.',
  },
  hint: {
    zh: '推子要拿在手里，推遍全身。',
    en: 'Take the clipper and go all over.',
    tw: '電剪要拿在手裡，推遍全身。',
    ja: 'バリカンを持って、体じゅうに当てよう。',
    ko: '이발기를 들고 온몸을 구석구석.',
    de: 'Nimm die Schermaschine und lass nichts aus.',
  },
} satisfies LevelWords;
