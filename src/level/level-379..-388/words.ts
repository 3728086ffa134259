import type { LanguageCode, LevelWords, Text } from '../../language/text';
import { linesIn, talkOf } from './talks';

const STOPS: Record<LanguageCode, string> = { zh: '。', en: '.', tw: '。', ja: '。', ko: '.', de: '.' };

const sentence = (text: Text): Text => {
  const codes = Object.keys(STOPS) as LanguageCode[];
  return Object.fromEntries(codes.map((code) => [code, text[code] + STOPS[code]])) as unknown as Text;
};

const hints: readonly Text[] = [
  {
    zh: '想想对方最想听什么。',
    en: 'What would you like to hear in their place?',
    tw: '想想對方最想聽什麼。',
    ja: '相手がいちばん聞きたいことは何だろう。',
    ko: '상대가 제일 듣고 싶은 말은 뭘까?',
    de: 'Was würdest du an ihrer Stelle gern hören?',
  },
  {
    zh: '听起来更离谱的，也许更管用。',
    en: 'The sillier line may be the better one.',
    tw: '聽起來更離譜的，也許更管用。',
    ja: 'ばかばかしいほうが効くこともある。',
    ko: '더 엉뚱한 말이 더 잘 통할지도.',
    de: 'Je alberner, desto besser, manchmal.',
  },
];

export default (id: string): LevelWords => {
  const talk = talkOf(id);
  const lines = linesIn(talk);
  const { steps, goal, partner } = talk;
  const closing = lines.get(steps[steps.length - 1][4][1]);
  return {
    prompt: sentence(goal),
    win: talk.win ?? closing ?? goal,
    hint: hints[-id % hints.length],
    goal,
    partner,
    ...Object.fromEntries([...lines].map(([line, text]) => [`line${line}`, text])),
  };
};
