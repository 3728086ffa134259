/** What a painting asks for, and what is to be known about the dropper. */
export default {
  prompt: {
    zh: '用滴管调整画作，使颜色正确。',
    en: 'Use the dropper to put the colours right.',
    tw: '用滴管調整畫作，使顏色正確。',
    ja: 'スポイトで正しい色に直して。',
    ko: '스포이트로 색을 제자리에 옮겨.',
    de: 'Bring die Farben mit der Pipette an ihren Platz.',
  },
  room: {
    zh: '装满三种，滴管就吸不动了。先放下一种。',
    en: 'Three colours, and the dropper is full. Put one down first.',
    tw: '裝滿三種，滴管就吸不動了。先放下一種。',
    ja: 'スポイトは三色でいっぱい。まず一色を出そう。',
    ko: '세 가지 색이면 스포이트가 꽉 차. 먼저 하나를 내려놔.',
    de: 'Nach drei Farben ist die Pipette voll. Setz erst eine ab.',
  },
  way: {
    zh: '先把占着位置的颜色吸走。',
    en: 'First suck up what is in the way.',
    tw: '先把占著位置的顏色吸走。',
    ja: 'まず、じゃまな色を吸い取って。',
    ko: '먼저 자리를 차지한 색을 빨아들여.',
    de: 'Saug zuerst auf, was im Weg ist.',
  },
  order: {
    zh: '滴管能装好几种颜色，最后吸的最先出来。',
    en: 'The dropper holds several colours. The last one in comes out first.',
    tw: '滴管能裝好幾種顏色，最後吸的最先出來。',
    ja: 'スポイトには何色も入る。最後に吸った色が最初に出るよ。',
    ko: '스포이트에는 여러 색이 들어가. 마지막에 빨아들인 색이 먼저 나와.',
    de: 'In die Pipette passen mehrere Farben. Die letzte kommt zuerst wieder heraus.',
  },
};
