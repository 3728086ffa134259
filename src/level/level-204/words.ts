/*
 * Holds the prompt, win message and hint of the portal level in six languages, and also the names
 * for the signs on the house and the office.
 */
import type { LevelWords } from '../../language/text';

/**
 * Checking with satisfies keeps the object's own type, so the scene can read home and office
 * directly. It passes their zh texts to the two labels.
 */
export default {
  prompt: {
    zh: '迟到了！假如有传送门...',
    en: 'Late again! If only there were a portal...',
    tw: '遲到了！假如有傳送門...',
    ja: '遅刻だ！もしワープゲートがあれば…',
    ko: '지각이야! 순간 이동 문이 있다면...',
    de: 'Verschlafen! Gäbe es nur ein Portal ...',
  },
  home: { zh: '家', en: 'Home', tw: '家', ja: '家', ko: '집', de: 'Zuhause' },
  office: { zh: '公司', en: 'Office', tw: '公司', ja: '会社', ko: '회사', de: 'Büro' },
  win: {
    zh: '准时到岗，只是没换睡衣。',
    en: 'On time. In pyjamas, but on time.',
    tw: '準時上班，只是沒換睡衣。',
    ja: '間に合った。パジャマだけど。',
    ko: '제시간에 도착. 잠옷 차림이지만.',
    de: 'Pünktlich. Im Schlafanzug, aber pünktlich.',
  },
  hint: {
    zh: '床有轮子。门在左下方，床却往右滚。',
    en: 'The bed has wheels. It rolls to the right, but the portal is down on the left.',
    tw: '床有輪子。門在左下方，床卻往右滾。',
    ja: 'ベッドには車輪がある。でも転がるのは右、ゲートは左下。',
    ko: '침대엔 바퀴가 있어. 오른쪽으로 구르는데 문은 왼쪽 아래에 있지.',
    de: 'Das Bett hat Räder. Es rollt nach rechts, das Portal ist unten links.',
  },
} satisfies LevelWords;
