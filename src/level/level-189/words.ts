/*
 * Holds question, win line and hint of the cat's level in six languages; the hint leads from the
 * picture on the bowl to where its contents come from, which is the step the player has to find.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '猫咪的碗里该放什么？',
    en: "What belongs in the cat's bowl?",
    tw: '貓咪的碗裡該放什麼？',
    ja: '猫のお皿に入れるのは？',
    ko: '고양이 그릇엔 뭘 담을까?',
    de: 'Was gehört in den Katzennapf?',
  },
  win: {
    zh: '厂家亲自送货上门。',
    en: 'Delivered by the manufacturer herself.',
    tw: '廠商親自送貨上門。',
    ja: '生産者みずからお届けしました。',
    ko: '생산자가 직접 배달했습니다.',
    de: 'Die Herstellerin liefert persönlich.',
  },
  hint: {
    zh: '看看碗上画着什么。这东西从哪儿来？',
    en: 'Look what is painted on the bowl. Where does it come from?',
    tw: '看看碗上畫著什麼。這東西從哪裡來？',
    ja: 'お皿の絵をよく見て。それはどこから来る？',
    ko: '그릇에 뭐가 그려져 있지? 그건 어디서 나올까?',
    de: 'Was ist auf den Napf gemalt? Und wo kommt das her?',
  },
} satisfies LevelWords;
