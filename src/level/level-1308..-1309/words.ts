/*
 * Adds a winning line of its own to the words that the pursuit levels share, chosen by the id with
 * its leading hyphen.
 */
import pursuitWords from '../../component/pursuit/words';
import type { LevelWords } from '../../language/text';

/** What is said after each catch. */
const wins: Record<string, LevelWords['win']> = {
  '-1308': {
    zh: '都想当船长，只好轮流来。',
    en: 'Both want to be captain. They take turns.',
    tw: '都想當船長，只好輪流來。',
    ja: '二ひきとも船長がいい。交代でやろう。',
    ko: '둘 다 선장이 하고 싶대. 번갈아 하자.',
    de: 'Beide wollen Kapitän sein. Also abwechselnd.',
  },
  '-1309': {
    zh: '明晚八点，加演一场。',
    en: 'Encore tomorrow at eight.',
    tw: '明晚八點，加演一場。',
    ja: 'あすの夜八時、アンコール公演。',
    ko: '내일 밤 여덟 시, 앙코르 공연.',
    de: 'Morgen um acht: Zugabe.',
  },
};

/**
 * `win` comes after the spread, so it would replace one from the shared words.
 */
export default (id: string): LevelWords => ({ ...pursuitWords, win: wins[id] });
