/**
 * Holds the counter texts, one task and the hints, each in six languages. The game fills "left"
 * with the number of hairs not yet dropped and "goal" with a text such as "3/5", so a translation
 * has to keep %d in the one and %s in the other. The hints form a list whose order counts.
 */
export default {
  left: { zh: '剩余: %d', en: 'Left: %d', tw: '剩餘：%d', ja: 'のこり %d', ko: '남은 것: %d', de: 'Noch %d' },
  goal: { zh: '目标: %s', en: 'Goal: %s', tw: '目標：%s', ja: '目標 %s', ko: '목표: %s', de: 'Ziel: %s' },
  eightForHer: {
    zh: '帮她种8根头发。',
    en: 'Plant 8 hairs on her head.',
    tw: '幫她種8根頭髮。',
    ja: '髪の毛を8本うえてあげて。',
    ko: '머리카락 8가닥을 심어 줘.',
    de: 'Pflanz ihr 8 Haare ein.',
  },
  /** In turns: who buys one in the next level, too, reads something new. */
  hints: [
    {
      zh: '头摆正了再点，离别的头发远一点。',
      en: 'Head upright? Tap, well clear of the other hairs.',
      tw: '頭擺正了再點，離別的頭髮遠一點。',
      ja: '頭がまっすぐな時に、ほかの毛から離してタップ。',
      ko: '머리가 바로 서면, 다른 털에서 멀찍이 탭해.',
      de: 'Kopf gerade? Dann tipp, weit weg von den anderen Haaren.',
    },
    {
      zh: '从两边往中间种，别挨着。头一歪就等等，正了再点。',
      en: 'Plant from the sides to the middle, with gaps. When the head tilts, wait until it is upright again.',
      tw: '從兩邊往中間種，別挨著。頭一歪就等等，正了再點。',
      ja: '外側から真ん中へ、間をあけて植えよう。頭がかたむいたら、もどるまで待って。',
      ko: '양옆에서 가운데로 띄엄띄엄 심어. 머리가 기울면 똑바로 설 때까지 기다려.',
      de: 'Pflanz von den Seiten zur Mitte, mit Abstand. Kippt der Kopf, warte, bis er wieder gerade ist.',
    },
  ],
};
