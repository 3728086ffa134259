/*
 * Holds the texts of level 143 in six languages: the task, the closing line, the hint, and what is
 * said and written in the scene.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prefab reads song, oh and quiet by name, in their zh form. With satisfies, the compiler
 * checks the shape and still knows these extra keys.
 */
export default {
  prompt: {
    zh: '让他安静下来。',
    en: 'Get him to be quiet.',
    tw: '讓他安靜下來。',
    ja: '彼を静かにさせて。',
    ko: '그를 조용히 시켜 봐.',
    de: 'Bring ihn zum Schweigen.',
  },
  win: {
    zh: '他终于听见了自己的歌声。',
    en: 'At last he heard himself sing.',
    tw: '他終於聽見了自己的歌聲。',
    ja: 'ついに自分の歌声を聞いてしまった。',
    ko: '드디어 자기 노래를 직접 들었다.',
    de: 'Zum ersten Mal hat er sich selbst singen gehört.',
  },
  hint: {
    zh: '他听不见自己。只要音乐一停……',
    en: "He can't hear himself. Not while the music plays.",
    tw: '他聽不見自己。只要音樂一停……',
    ja: '自分の声が聞こえていない。音楽が鳴っているかぎり。',
    ko: '자기 목소리가 안 들리나 봐. 음악이 나오는 동안은.',
    de: 'Er hört sich nicht. Jedenfalls nicht, solange Musik läuft.',
  },
  song: {
    zh: '啦啦啦啦！',
    en: 'La la LAAA!',
    tw: '啦啦啦啦！',
    ja: 'ラララー！',
    ko: '랄랄라~!',
    de: 'La la LAAA!',
  },
  oh: {
    zh: '……哦。',
    en: '... Oh.',
    tw: '……哦。',
    ja: '…あ。',
    ko: '……아.',
    de: '... Oh.',
  },
  quiet: {
    zh: '请安静',
    en: 'Silence',
    tw: '請安靜',
    ja: 'お静かに',
    ko: '정숙',
    de: 'Ruhe',
  },
} satisfies LevelWords;
