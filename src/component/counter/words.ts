/**
 * Caption of the counter's optional clear button, by language.
 */
export default {
  clear: { zh: '清除', en: 'Clear', tw: '清除', ja: 'クリア', ko: '지우기', de: 'Löschen' },
};
