/*
 * Holds the wording of the fishing level in six languages, including the line that the old man
 * speaks in his bubble.
 */
import type { LevelWords } from '../../language/text';

/**
 * The `Record` part admits keys beyond those of `LevelWords`, such as `calm`. With `satisfies` the
 * exact shape is kept, so the prefab can still read `words.calm.zh`.
 */
export default {
  prompt: {
    zh: '让传说中的钓鱼老人钓到鱼。',
    en: 'Let the legendary old angler catch a fish.',
    tw: '讓傳說中的釣魚老人釣到魚。',
    ja: '伝説の釣り名人に、魚を釣らせよう。',
    ko: '전설의 낚시 할아버지가 물고기를 낚게 해 줘.',
    de: 'Lass den sagenhaften alten Angler einen Fisch fangen.',
  },
  win: {
    zh: '愿者上钩。',
    en: 'The fish came of its own free will.',
    tw: '願者上鉤。',
    ja: '魚のほうから来てくれた。',
    ko: '물고기가 스스로 찾아왔다.',
    de: 'Der Fisch kam ganz freiwillig.',
  },
  hint: {
    zh: '直钩，没饵，离水三尺。只能看鱼愿不愿意了。',
    en: 'A straight hook, no bait, and far above the water. It is all up to the fish.',
    tw: '直鉤，沒餌，離水三尺。只能看魚願不願意了。',
    ja: '針はまっすぐ、えさはなし、水面のはるか上。あとは魚の気持ちしだい。',
    ko: '곧은 바늘, 미끼도 없고, 물에서 한참 위. 이제 물고기 마음에 달렸어.',
    de: 'Gerader Haken, kein Köder, hoch über dem Wasser. Es liegt allein am Fisch.',
  },
  calm: {
    zh: '鱼会自己来。',
    en: 'Fish come to me.',
    tw: '魚會自己來。',
    ja: '魚のほうから来る。',
    ko: '물고기가 올 걸세.',
    de: 'Fische kommen zu mir.',
  },
} satisfies LevelWords & Record<string, unknown>;
