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
      zh: '等手到了空的地方再点。',
      en: 'Tap when the hand is over a free spot.',
      tw: '等手到了空的地方再點。',
      ja: '手があいた所の上に来たらタップ。',
      ko: '손이 빈 자리 위에 오면 탭해.',
      de: 'Tipp, wenn die Hand über einer freien Stelle ist.',
    },
    {
      zh: '头会歪来歪去。等它正了再点。',
      en: 'The head tilts now and then. Wait until it is upright again.',
      tw: '頭會歪來歪去。等它正了再點。',
      ja: '頭はときどきかたむく。まっすぐに戻ってからタップ。',
      ko: '머리가 가끔 기울어. 똑바로 서면 탭해.',
      de: 'Der Kopf kippt ab und zu. Warte, bis er wieder gerade ist.',
    },
  ],
};
