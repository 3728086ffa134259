import type { LevelWords } from '../../language/text';

/** One for each search, in the order of the levels. */
const searches: readonly LevelWords[] = [
  {
    prompt: {
      zh: '帮他找到马桶。',
      en: 'Help him find the toilet.',
      tw: '幫他找到馬桶。',
      ja: 'トイレまで連れて行って。',
      ko: '화장실을 찾아 줘.',
      de: 'Hilf ihm zum Klo.',
    },
    win: {
      zh: '世界突然变得很美好。',
      en: 'Suddenly the world is a beautiful place.',
      tw: '世界突然變得很美好。',
      ja: '世界が急に美しく見える。',
      ko: '갑자기 세상이 아름다워 보인다.',
      de: 'Und plötzlich ist die Welt wieder schön.',
    },
    hint: {
      zh: '从马桶往回找路，再一笔画到底。',
      en: 'Trace it back from the toilet, then draw it in one stroke.',
      tw: '從馬桶往回找路，再一筆畫到底。',
      ja: 'トイレから逆にたどってみて、あとはひと筆で。',
      ko: '화장실에서부터 거꾸로 따라가 본 다음, 한 번에 쭉 그어.',
      de: 'Such den Weg vom Klo aus zurück, dann zeichne ihn in einem Zug.',
    },
  },
  {
    prompt: {
      zh: '帮他找辣条。',
      en: 'Help him find the chilli snacks.',
      tw: '幫他找辣條。',
      ja: '激辛スナックを探してあげて。',
      ko: '매운 스틱 과자를 찾아 줘.',
      de: 'Hilf ihm zu den Chilisticks.',
    },
    win: {
      zh: '西兰花：从来没人为我迷路。',
      en: 'Nobody ever gets lost on the way to the broccoli.',
      tw: '花椰菜：從來沒人為我迷路。',
      ja: 'ブロッコリーを探して迷う人はいない。',
      ko: '브로콜리를 찾다 길 잃은 사람은 없다.',
      de: 'Zum Brokkoli hat sich noch nie jemand verlaufen.',
    },
    hint: {
      zh: '货架之间有死胡同，先看再画。',
      en: 'Some aisles go nowhere. Look first, then draw.',
      tw: '貨架之間有死胡同，先看再畫。',
      ja: '行き止まりの通路もある。まず目でたどろう。',
      ko: '막다른 통로도 있어. 먼저 눈으로 따라가 봐.',
      de: 'Manche Gänge enden im Nichts. Erst schauen, dann malen.',
    },
  },
  {
    prompt: {
      zh: '帮她找到手机。',
      en: 'Help her find her phone.',
      tw: '幫她找到手機。',
      ja: '彼女のスマホを見つけて。',
      ko: '휴대폰을 찾아 줘.',
      de: 'Hilf ihr, ihr Handy zu finden.',
    },
    win: {
      zh: '二十三条消息，全是妈妈发的。',
      en: '23 messages. All from Mum.',
      tw: '二十三則訊息，全是媽媽傳的。',
      ja: 'メッセージ23件。全部お母さん。',
      ko: '메시지 23개. 전부 엄마.',
      de: '23 Nachrichten. Alle von Mama.',
    },
    hint: {
      zh: '黄色的那个打不通。',
      en: 'The yellow one never rings.',
      tw: '黃色的那個打不通。',
      ja: '黄色いほうは鳴らない。',
      ko: '노란 건 안 울려.',
      de: 'Das gelbe klingelt nie.',
    },
  },
  {
    prompt: {
      zh: '帮它找到鱼。',
      en: 'Help the cat find the fish.',
      tw: '幫牠找到魚。',
      ja: '魚まで連れて行って。',
      ko: '고양이를 생선 있는 데로 데려다줘.',
      de: 'Hilf der Katze zum Fisch.',
    },
    win: {
      zh: '爪子没湿，肚子饱了。',
      en: 'Dry paws, full tummy.',
      tw: '爪子沒濕，肚子飽了。',
      ja: '足はぬれず、おなかはいっぱい。',
      ko: '발은 뽀송, 배는 빵빵.',
      de: 'Pfoten trocken, Bauch voll.',
    },
    hint: {
      zh: '猫只走木板，不下水。',
      en: 'Planks are fine. Water is not.',
      tw: '貓只走木板，不下水。',
      ja: '猫は板の上だけ。水はいや。',
      ko: '널빤지는 좋아. 물은 싫어.',
      de: 'Bretter ja, Wasser nein.',
    },
  },
  {
    prompt: {
      zh: '帮他抓到小偷。',
      en: 'Help him catch the thief.',
      tw: '幫他抓到小偷。',
      ja: 'どろぼうをつかまえて。',
      ko: '도둑을 잡게 도와줘.',
      de: 'Hilf ihm, den Dieb zu fangen.',
    },
    win: {
      zh: '小偷也迷路了，还好有人来。',
      en: 'The thief was lost, too. Lucky someone came.',
      tw: '小偷也迷路了，還好有人來。',
      ja: 'どろぼうも迷子だった。来てくれて助かった。',
      ko: '도둑도 길을 잃었다. 와 줘서 다행이다.',
      de: 'Der Dieb hatte sich auch verlaufen. Ein Glück, dass wer kam.',
    },
    hint: {
      zh: '甜甜圈可以等，小偷不行。',
      en: "The doughnut can wait. The thief can't.",
      tw: '甜甜圈可以等，小偷不行。',
      ja: 'ドーナツは待てる。どろぼうは待たない。',
      ko: '도넛은 기다려 주지. 도둑은 안 그래.',
      de: 'Der Donut kann warten, der Dieb nicht.',
    },
  },
];

/** Three levels ask the same. */
export default (id: string): LevelWords => searches[Math.floor((-id - 1164) / 3)];
