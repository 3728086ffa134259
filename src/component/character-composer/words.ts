export default {
  done: { zh: '写好了', en: 'Done', tw: '寫好了', ja: 'できた', ko: '다 썼다', de: 'Fertig' },
};
