/** The sounds that several rooms ask for by path. */
export const SoundPath = {
  buttonClick: 'vipra3/audios/button_click',
};
