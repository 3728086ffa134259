import type { Text } from '../../language/text';

/** What a station says: its lines, the button of its doors, and goodbye to those who stay behind. */
const words = {
  line1: { zh: '1号线', en: 'Line 1', tw: '1號線', ja: '1号線', ko: '1호선', de: 'Linie 1' },
  line2: { zh: '2号线', en: 'Line 2', tw: '2號線', ja: '2号線', ko: '2호선', de: 'Linie 2' },
  close: { zh: '关门', en: 'Close', tw: '關門', ja: '閉める', ko: '문 닫기', de: 'Türen zu' },
  missed: {
    zh: '乘客未挤上地铁。',
    en: 'Somebody is still on the platform.',
    tw: '乘客未擠上捷運。',
    ja: '乗りきれなかった人がいます。',
    ko: '아직 못 탄 승객이 있어요.',
    de: 'Da steht noch jemand am Bahnsteig.',
  },
} satisfies Record<string, Text>;

export default words;
