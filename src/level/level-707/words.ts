/*
 * Holds the task, the closing line and the hint of level 707 in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint says that the player already has the warm thing, which leads away from the hair dryer
 * and the hammer and towards the finger.
 */
export default {
  prompt: {
    zh: '企鹅想吃鱼，帮帮它。',
    en: 'Help the penguin get its fish.',
    tw: '企鵝想吃魚，幫幫牠。',
    ja: 'ペンギンに魚を食べさせて。',
    ko: '펭귄이 물고기를 먹게 도와줘.',
    de: 'Hilf dem Pinguin zu seinem Fisch.',
  },
  win: {
    zh: '你的手指真暖和。',
    en: 'What a warm finger you have.',
    tw: '你的手指真暖和。',
    ja: 'あったかい指だね。',
    ko: '손가락이 참 따뜻하구나.',
    de: 'Was für ein warmer Finger!',
  },
  hint: {
    zh: '冰最怕暖和的东西。你身上就有。',
    en: 'Ice hates warm things. You have some on you.',
    tw: '冰最怕溫暖的東西。你身上就有。',
    ja: '氷は温かいものが苦手。きみも持ってるよ。',
    ko: '얼음은 따뜻한 걸 싫어해. 너한테도 있어.',
    de: 'Eis mag nichts Warmes. Du hast etwas dabei.',
  },
} satisfies LevelWords;
