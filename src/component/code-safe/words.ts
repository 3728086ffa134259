/**
 * Captions of the two keypad buttons, by name and language.
 */
export default {
  reset: { zh: '重置', en: 'Reset', tw: '重置', ja: 'リセット', ko: '초기화', de: 'Löschen' },
  confirm: { zh: '确认', en: 'OK', tw: '確認', ja: '決定', ko: '확인', de: 'OK' },
};
