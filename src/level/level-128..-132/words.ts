/*
 * Puts together the words of five drawing levels: prompt and hint are common to them all, and only
 * the winning line is looked up by id. The ids carry a leading hyphen, as the keys of `drawings`
 * do, so a new drawing needs an entry under the same key in both places.
 */
import type { LevelWords } from '../../language/text';

/**
 * All five levels refer to these same objects, so a change of wording here reaches each of them.
 */
const shared = {
  prompt: {
    zh: '绘制一个部件。',
    en: 'Draw the missing part.',
    tw: '繪製一個部件。',
    ja: '足りない部分を描こう。',
    ko: '빠진 부분을 그려 봐.',
    de: 'Zeichne, was fehlt.',
  },
  hint: {
    zh: '少了什么？一笔就够。',
    en: 'What did somebody forget? One line is enough.',
    tw: '少了什麼？一筆就夠。',
    ja: '何が足りない？一本の線で描けるよ。',
    ko: '뭐가 없지? 선 하나면 돼.',
    de: 'Was wurde vergessen? Ein einziger Strich genügt.',
  },
};

/** What is said when nothing is missing any more. */
const wins: Record<string, LevelWords['win']> = {
  '-128': {
    zh: '现在可以下雨了。',
    en: 'Now it may rain.',
    tw: '現在可以下雨了。',
    ja: 'これで雨が降ってもだいじょうぶ。',
    ko: '이제 비가 와도 돼.',
    de: 'Jetzt darf es regnen.',
  },
  '-129': {
    zh: '独轮车也不错，但两个轮子更稳。',
    en: 'One wheel is for the circus.',
    tw: '獨輪車也不錯，但兩個輪子更穩。',
    ja: '一輪車はサーカスにおまかせ。',
    ko: '외발자전거는 서커스에 맡기자.',
    de: 'Einräder sind was für den Zirkus.',
  },
  '-130': {
    zh: '终于不烫手了。',
    en: 'No more burnt fingers.',
    tw: '終於不燙手了。',
    ja: 'もう指をやけどしない。',
    ko: '이제 손 안 데겠다.',
    de: 'Endlich keine verbrannten Finger mehr.',
  },
  '-131': {
    zh: '海鸥们很失望。',
    en: 'The seagulls are disappointed.',
    tw: '海鷗們很失望。',
    ja: 'カモメたちはがっかりしている。',
    ko: '갈매기들이 실망했다.',
    de: 'Die Möwen sind enttäuscht.',
  },
  '-132': {
    zh: '小熊差点就追到月亮上去了。',
    en: 'He nearly had to fetch it from the moon.',
    tw: '小熊差點就追到月亮上去了。',
    ja: 'もう少しで月まで取りに行くところだった。',
    ko: '하마터면 달까지 가지러 갈 뻔했다.',
    de: 'Fast hätte er ihn vom Mond holen müssen.',
  },
};

/**
 * An id without an entry in `wins` gets an undefined `win`, and nothing here reports it.
 */
export default (id: string): LevelWords => ({ ...shared, win: wins[id] });
