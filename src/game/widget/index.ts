export { discButton, pillButton, wordButton } from './buttons';
export { Currency, currencyBar } from './currency';
export { closeButton, dialog, emblem, paragraph, videoSign } from './dialog';
export { GameModeDisplay } from './gameModeDisplay';
export { Press } from './press';
