export default {
  left: { zh: '剩余: %d', en: 'Left: %d', tw: '剩餘：%d', ja: 'のこり %d', ko: '남은 것: %d', de: 'Noch %d' },
  goal: { zh: '目标: %s', en: 'Goal: %s', tw: '目標：%s', ja: '目標 %s', ko: '목표: %s', de: 'Ziel: %s' },
};
