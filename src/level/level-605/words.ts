/*
 * Carries the three texts of the level in six languages; the hint points to the two animals, so it
 * has to change if they do.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '把声音调小。',
    en: 'Turn the volume down.',
    tw: '把聲音調小。',
    ja: '音を小さくして。',
    ko: '소리를 줄여 줘.',
    de: 'Mach die Musik leiser.',
  },
  win: {
    zh: '往上推，才安静下来。',
    en: 'Down by going up.',
    tw: '往上推，才安靜下來。',
    ja: '上げたら、下がった。',
    ko: '올렸더니 내려갔다.',
    de: 'Leiser geht es nach oben.',
  },
  hint: {
    zh: '看看老鼠和狮子在哪儿。',
    en: 'Where is the mouse, and where is the lion?',
    tw: '看看老鼠和獅子在哪裡。',
    ja: 'ネズミとライオンはどこ？',
    ko: '생쥐와 사자가 어디 있지?',
    de: 'Wo ist die Maus und wo der Löwe?',
  },
} satisfies LevelWords;
