export { discButton, pillButton, wordButton } from './buttons';
export { Currency, currencyBar } from './currency';
export { closeButton, dialog, emblem, paragraph, videoSign } from './dialog';
export { DialogView } from './dialogView';
export { GameModeDisplay } from './gameModeDisplay';
export { wiggle } from './motions';
export { clicks, write } from './parts';
export { Press } from './press';
export { TITLE_LINE, topBar } from './topBar';
