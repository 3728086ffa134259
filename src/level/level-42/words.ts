import coloringWords from '../../component/coloring/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: coloringWords.prompt,
  win: {
    zh: '春天来了。画家说是他的功劳。',
    en: 'Spring is here. The painter takes all the credit.',
    tw: '春天來了。畫家說是他的功勞。',
    ja: '春が来た。画家は自分の手柄だと言っている。',
    ko: '봄이 왔다. 화가는 자기 덕이라고 한다.',
    de: 'Es ist Frühling. Der Maler sagt, das war er.',
  },
  hint: {
    zh: '彩色玻璃要盖住整幅画。先给高的那块找位置。',
    en: 'Cover the whole picture. The tall pane goes first.',
    tw: '彩色玻璃要蓋住整幅畫。先給高的那塊找位置。',
    ja: 'ガラスで絵をぜんぶ覆おう。まず縦長の一枚から。',
    ko: '유리로 그림 전체를 덮어 봐. 긴 유리부터 자리를 잡아 줘.',
    de: 'Bedecke das ganze Bild. Die hohe Scheibe zuerst.',
  },
} satisfies LevelWords;
