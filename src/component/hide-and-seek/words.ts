/** What every house with a cat asks. */
export default {
  prompt: {
    zh: '躲避猫的抓捕，并抵达终点。',
    en: 'Sneak past the cat and reach the finish.',
    tw: '躲避貓的抓捕，並抵達終點。',
    ja: '猫に見つからずにゴールしよう。',
    ko: '고양이 눈을 피해 결승점까지 가 봐.',
    de: 'Schleich an der Katze vorbei ins Ziel.',
  },
};
