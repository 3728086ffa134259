/*
 * Holds this level's wording in six languages; the hint points to the crack, the one layer that
 * the level measures.
 */
import type { LevelWords } from '../../language/text';

/**
 * South and north belong to the joke. On the screen the penguin drifts left and the bear right.
 */
export default {
  prompt: {
    zh: '一笔擦掉，救救企鹅。',
    en: 'Rub it away in one stroke: save the penguin.',
    tw: '一筆擦掉，救救企鵝。',
    ja: 'ひと筆で消して、ペンギンを助けよう。',
    ko: '한 번에 지워서 펭귄을 구해 줘.',
    de: 'Ein Wisch, ohne abzusetzen: Rette den Pinguin.',
  },
  win: {
    zh: '一个往南，一个往北，这才对。',
    en: 'One goes south, one goes north. As it should be.',
    tw: '一個往南，一個往北，這才對。',
    ja: '一羽は南へ、一頭は北へ。これでよし。',
    ko: '하나는 남쪽, 하나는 북쪽. 원래 그래야 한다.',
    de: 'Einer nach Süden, einer nach Norden. So gehört sich das.',
  },
  hint: {
    zh: '冰面中间已经裂了。',
    en: 'The ice is cracked in the middle.',
    tw: '冰面中間已經裂了。',
    ja: '氷のまん中にひびがある。',
    ko: '얼음 한가운데에 금이 갔어.',
    de: 'In der Mitte hat das Eis schon Risse.',
  },
} satisfies LevelWords;
