/*
 * Fills the shared chat tables on import, then builds a messenger level for a given id, which also
 * picks its background.
 */
import { chatPrefab } from '../../component/chat';
import { level } from '../../component/level';
import { Cfg } from '../../config';
import { paper } from '../../look';
import { Level_379 } from './level';
import { chats, library } from './tables';
import wordsOf from './words';

Cfg.ChatLibrary.initByMap(library);
Cfg.ChatMode.initByMap(chats);

/** What lies under the phone: the next talk has the next cloth. */
const cloths = [
  () => paper({ colour: '#ffe3b3', pattern: 'squares' }),
  () => paper({ colour: '#ffd3dc', pattern: 'dots' }),
  () => paper({ colour: '#cfe4fb', pattern: 'waves' }),
  () => paper({ colour: '#c4ecd9', pattern: 'crosses' }),
  () => paper({ colour: '#e3d8f8', pattern: 'rays' }),
];

/**
 * Ids must be negative, like the levelID in the chat table: '-379' gives 379 % 5 = 4, the rays,
 * and '-380' gives 0, the squares.
 */
export default (id: string) =>
  level({
    words: wordsOf(id),
    scene: [cloths[-id % cloths.length]()],
    rules: [Level_379, { chatModePrefab: chatPrefab(), levelID: Number(id) }],
  });
