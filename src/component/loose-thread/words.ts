/** What a thread asks, and how it is pulled. */
export default {
  unseen: {
    zh: '趁她不注意的时候扯掉线头。',
    en: "Pull the loose thread while she isn't looking.",
    tw: '趁她不注意的時候扯掉線頭。',
    ja: '彼女が見ていないすきに、糸を引っぱれ。',
    ko: '안 볼 때 실밥을 당겨.',
    de: 'Zieh am losen Faden, wenn sie nicht hinsieht.',
  },
  disguise: {
    zh: '让他露出真面目。',
    en: 'Find out who he really is.',
    tw: '讓他露出真面目。',
    ja: '彼の正体をあばけ。',
    ko: '그의 정체를 밝혀 줘.',
    de: 'Finde heraus, wer er wirklich ist.',
  },
  prompt: {
    zh: '帮她扯掉线头。',
    en: 'Pull her loose thread.',
    tw: '幫她扯掉線頭。',
    ja: '彼女の糸を引っぱってあげて。',
    ko: '실밥을 당겨 줘.',
    de: 'Zieh an ihrem losen Faden.',
  },
  hint: {
    zh: '见感叹号松手，等她看完再扯。',
    en: 'Pull. At the "!" let go until she has looked.',
    tw: '見驚嘆號鬆手，等她看完再扯。',
    ja: '押して引く。「！」で離し、見られた後に再開。',
    ko: '"!"에 놓고, 다 둘러보면 또 당겨.',
    de: 'Zieh. Bei „!“ lass los, bis sie geguckt hat.',
  },
};
