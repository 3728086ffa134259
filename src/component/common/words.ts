export default {
  confirm: { zh: '确定', en: 'OK', tw: '確定', ja: '決定', ko: '확인', de: 'OK' },
};
