import type { LevelWords } from '../../language/text';

const prompt = {
  zh: '让所有人都上车。',
  en: 'Get everybody on board.',
  tw: '讓所有人都上車。',
  ja: '全員を乗せてあげて。',
  ko: '모두 태워 줘.',
  de: 'Alle müssen mit.',
};

const wins: readonly LevelWords['win'][] = [
  {
    zh: '门关上了，下一站再喘气。',
    en: 'The doors are shut. Breathing resumes at the next stop.',
    tw: '門關上了，下一站再喘氣。',
    ja: 'ドアが閉まった。息は次の駅で。',
    ko: '문이 닫혔다. 숨은 다음 역에서.',
    de: 'Türen zu. Geatmet wird an der nächsten Station.',
  },
  {
    zh: '这下都成了好朋友。',
    en: 'Strangers this morning, close friends now.',
    tw: '這下都成了好朋友。',
    ja: '今朝は他人、今はとても近い仲。',
    ko: '아침엔 남남, 지금은 아주 가까운 사이.',
    de: 'Eben noch fremd, jetzt sehr eng befreundet.',
  },
  {
    zh: '没人需要扶手了。',
    en: 'Nobody needs a handrail in there.',
    tw: '沒人需要扶手了。',
    ja: 'もうだれもつり革がいらない。',
    ko: '이제 아무도 손잡이가 필요 없다.',
    de: 'Festhalten muss sich da keiner mehr.',
  },
  {
    zh: '地铁公司想请你去上班。',
    en: 'The railway would like to hire you.',
    tw: '鐵路公司想請你上班。',
    ja: '鉄道会社があなたを雇いたいそうです。',
    ko: '지하철 회사에서 널 뽑고 싶대.',
    de: 'Die Bahn möchte dich einstellen.',
  },
];

const hints: readonly LevelWords['hint'][] = [
  {
    zh: '点一下排队的人，他会换个姿势。',
    en: 'Tap whoever waits at the door: there are two ways to stand.',
    tw: '點一下排隊的人，他會換個姿勢。',
    ja: 'ドアの前の人をタップすると、姿勢が変わるよ。',
    ko: '문 앞에 선 손님을 탭하면 자세를 바꿔.',
    de: 'Tipp an, wer vor der Tür steht: Man kann auch anders stehen.',
  },
  {
    zh: '上了车的人也可以再挪一挪。',
    en: 'Those on board can still move over.',
    tw: '上了車的人也可以再挪一挪。',
    ja: '乗った人にも、もう少し詰めてもらおう。',
    ko: '탄 손님도 다시 옮길 수 있어.',
    de: 'Wer schon drin ist, kann noch aufrücken.',
  },
];

export default (id: string): LevelWords => {
  const index = -id - 607;
  return { prompt, win: wins[index % wins.length], hint: hints[index % hints.length] };
};
