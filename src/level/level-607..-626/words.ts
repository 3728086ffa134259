/*
 * Makes the texts for every station of the underground. Prompt and hint are shared objects, and
 * only the line after the win changes from station to station.
 */
import type { LevelWords } from '../../language/text';

const prompt = {
  zh: '让所有人都上车。',
  en: 'Get everybody on board.',
  tw: '讓所有人都上車。',
  ja: '全員を乗せてあげて。',
  ko: '모두 태워 줘.',
  de: 'Alle müssen mit.',
};

/**
 * These take turns, so a further entry also shifts which station gets which line.
 */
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

/** A hand shows the way in. This is read when there is none any more. */
const hint = {
  zh: '还坐得下，就有手教你。没有手？重新开始吧。',
  en: 'A hand shows you how, as long as all can fit. No hand? Start again.',
  tw: '還坐得下，就有手教你。沒有手？重新開始吧。',
  ja: '全員乗れるうちは、手がお手本を見せる。手が出なければ、やり直して。',
  ko: '다 탈 수 있으면 손이 보여 줘. 손이 없으면 처음부터 다시 해.',
  de: 'Solange alle reinpassen, hilft eine Hand. Keine Hand? Fang neu an.',
};

/**
 * The id is a string with a negative number in it.
 */
export default (id: string): LevelWords => {
  // The minus sign turns the string into a positive number: '-607' gives 0 and '-626' gives 19.
  const index = -id - 607;
  // With four lines, '-611' has index 4 and gets the first line again. An id above -607 would give
  // a negative remainder, and no line would be found.
  return { prompt, win: wins[index % wins.length], hint };
};
