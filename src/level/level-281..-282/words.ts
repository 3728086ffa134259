/*
 * Makes the texts for a level from its id: the prompt is shared, the win line is looked up by id,
 * and the hint alternates between two wordings.
 */
import parlourWords from '../../component/beauty-parlour/words';
import type { LevelWords } from '../../language/text';

/** Who buys one in the next level, too, reads something new. */
const hints: readonly LevelWords['hint'][] = [
  {
    zh: '擦掉旧的，按住锉刀，涂色，再选装饰。',
    en: 'Wipe, hold to file, paint, and then pick something pretty.',
    tw: '擦掉舊的，按住銼刀，塗色，再選裝飾。',
    ja: '落として、長押しでみがいて、塗って、飾りを選ぶ。',
    ko: '지우고, 꾹 눌러 다듬고, 칠하고, 장식을 골라.',
    de: 'Abwischen, zum Feilen halten, lackieren, dann Schmuck wählen.',
  },
  {
    zh: '擦干净、按住打磨、涂色，最后选装饰。锉刀松手就停，接着按就行。',
    en: 'Wipe, hold to file, paint, decorate. The file stops when you let go: just hold again.',
    tw: '擦乾淨、按住打磨、塗色，最後選裝飾。銼刀鬆手就停，接著按就行。',
    ja: 'ふいて、長押しでみがいて、塗って、飾る。指を離すと止まるので、また押そう。',
    ko: '지우고, 눌러서 갈고, 칠하고, 장식해. 손을 떼면 멈추니 다시 누르면 돼.',
    de: 'Wischen, halten zum Feilen, lackieren, verzieren. Lässt du los, stoppt die Feile: einfach weiter halten.',
  },
];

/**
 * Uses the same id keys as the customer table; an id without an entry gets undefined as its win
 * line.
 */
const wins: Record<string, LevelWords['win']> = {
  '-281': {
    zh: '猫想要同款。',
    en: 'The cat wants the same.',
    tw: '貓想要同款。',
    ja: '猫も同じのがいいそうです。',
    ko: '고양이도 똑같이 해 달란다.',
    de: 'Die Katze will das auch.',
  },
  '-282': {
    zh: '她突然很爱给人指路。',
    en: 'Suddenly she loves giving directions.',
    tw: '她突然很愛給人指路。',
    ja: '急に道案内が好きになった。',
    ko: '갑자기 길 안내가 좋아졌다.',
    de: 'Plötzlich zeigt sie jedem gern den Weg.',
  },
};

/**
 * The minus turns the text id into a positive number: '-281' gives 281, and 281 % 2 is 1, the
 * second hint, while '-282' gives 0, the first. Ids have to be negative whole numbers, as a
 * positive odd one would give index -1 and no hint.
 */
export default (id: string): LevelWords => ({
  prompt: parlourWords.manicure,
  win: wins[id],
  hint: hints[-id % hints.length],
});
