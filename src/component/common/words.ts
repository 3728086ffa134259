/**
 * Caption of the button that hands in an answer, by language.
 */
export default {
  confirm: { zh: '确定', en: 'OK', tw: '確定', ja: 'OK', ko: '확인', de: 'OK' },
};
