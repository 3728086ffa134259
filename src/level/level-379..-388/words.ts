/*
 * Builds a level's words from its talk: the id picks the talk, and its numbered lines become keys
 * such as `line2001` beside the goal, hint and result.
 */
import type { LanguageCode, LevelWords, Text } from '../../language/text';
import { linesIn, talkOf } from './talks';

const STOPS: Record<LanguageCode, string> = { zh: '。', en: '.', tw: '。', ja: '。', ko: '.', de: '.' };

const sentence = (text: Text): Text => {
  const codes = Object.keys(STOPS) as LanguageCode[];
  return Object.fromEntries(codes.map((code) => [code, text[code] + STOPS[code]])) as unknown as Text;
};

export default (id: string): LevelWords => {
  const talk = talkOf(id);
  const lines = linesIn(talk);
  const { steps, goal, hint, partner } = talk;
  // Lily's last step ends in [8018, 8019], so 8019 closes; a -1 finds no line.
  const closing = lines.get(steps[steps.length - 1][4][1]);
  return {
    prompt: sentence(goal),
    win: talk.win ?? closing ?? goal,
    hint,
    goal,
    partner,
    ...Object.fromEntries([...lines].map(([line, text]) => [`line${line}`, text])),
  };
};
