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
      zh: '等他回到原地，再来看一次提示。',
      en: "Look here again once he's back: a hand draws the way.",
      tw: '等他回到原地，再來看一次提示。',
      ja: '元の場所にもどったら、もう一度ここを見て。',
      ko: '제자리로 돌아오면 여길 다시 봐. 손이 길을 그려 줘.',
      de: 'Schau wieder her, wenn er zurück ist: Eine Hand malt den Weg.',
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
      zh: '等他回到原地，再看一次提示。',
      en: "Look here again once he's back at the start.",
      tw: '等他回到原地，再看一次提示。',
      ja: 'もどるのを待って、もう一度ここを見て。',
      ko: '출발점으로 돌아오면 여길 다시 봐.',
      de: 'Schau noch mal her, sobald er wieder am Start steht.',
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
      zh: '等她回来再看看。',
      en: "Look again once she's back.",
      tw: '等她回來再看看。',
      ja: 'もどったら、また見て。',
      ko: '돌아오면 또 봐.',
      de: 'Zurück? Schau noch mal.',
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
      zh: '等它回来，再看一次。',
      en: "Look again once it's back.",
      tw: '等牠回來，再看一次。',
      ja: 'もどったら、また見てね。',
      ko: '돌아오면 다시 한번 봐.',
      de: 'Katze zurück? Schau her.',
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
      zh: '等他回来，再看一次提示。',
      en: "Look again once he's back at the start.",
      tw: '等他回來，再看一次提示。',
      ja: 'もどったら、もう一度ここを見て。',
      ko: '출발점으로 돌아오면 다시 봐.',
      de: 'Schau noch mal, sobald er zurück ist.',
    },
  },
];

/** Three levels ask the same. */
export default (id: string): LevelWords => searches[Math.floor((-id - 1164) / 3)];
