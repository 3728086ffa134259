import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '用滴管调整画作，使颜色正确。',
    en: 'Use the dropper to put the colours right.',
    tw: '用滴管調整畫作，使顏色正確。',
    ja: 'スポイトで正しい色に直して。',
    ko: '스포이트로 색을 제자리에 옮겨.',
    de: 'Bring die Farben mit der Pipette an ihren Platz.',
  },
  win: {
    zh: '法语也会说了。',
    en: 'She even speaks French now.',
    tw: '法語也會說了。',
    ja: 'フランス語まで話しだした。',
    ko: '이제 프랑스어도 해.',
    de: 'Jetzt spricht sie sogar Französisch.',
  },
  hint: {
    zh: '滴管能装好几种颜色，最后吸的最先出来。',
    en: 'The dropper holds several colours. The last one in comes out first.',
    tw: '滴管能裝好幾種顏色，最後吸的最先出來。',
    ja: 'スポイトには何色も入る。最後に吸った色が最初に出るよ。',
    ko: '스포이트에는 여러 색이 들어가. 마지막에 빨아들인 색이 먼저 나와.',
    de: 'In die Pipette passen mehrere Farben. Die letzte kommt zuerst wieder heraus.',
  },
} satisfies LevelWords;
