/*
 * Holds the task, the closing line and the hint of level 144 in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The closing line names what the stand picture is made of, coat, hat and cat, so the two have to
 * change together.
 */
export default {
  prompt: {
    zh: '救救她！',
    en: 'Save her!',
    tw: '救救她！',
    ja: '彼女を助けて！',
    ko: '어서 구해 줘!',
    de: 'Rette sie!',
  },
  win: {
    zh: '怪物：外套一件，礼帽一顶，猫一只。',
    en: 'The monster: one coat, one hat, one cat.',
    tw: '怪物：外套一件，禮帽一頂，貓一隻。',
    ja: '怪物の正体：コート、帽子、猫。',
    ko: '괴물의 정체: 외투, 모자, 고양이.',
    de: 'Das Monster: ein Mantel, ein Hut, eine Katze.',
  },
  hint: {
    zh: '怪物只在黑暗里上班。',
    en: 'Monsters only work in the dark.',
    tw: '怪物只在黑暗裡上班。',
    ja: '怪物は暗いところでしか働かない。',
    ko: '괴물은 어두울 때만 출근해.',
    de: 'Monster arbeiten nur im Dunkeln.',
  },
} satisfies LevelWords;
