import { type Hands, type Move, tap } from '../../engine';
import { ChatMode } from './chat-mode';

/** Seconds that one reads before one answers. */
const READS = 0.6;
/** Any answer is right. */
const EITHER = 2;

const chatOf = (hands: Hands): ChatMode => hands.find('chatMode').get(ChatMode);

/** Whether the chat has come to its end, for better or worse. */
const isOver = ({ tipBgNode }: ChatMode): boolean => tipBgNode.children.slice(1).some(({ active }) => active);

/** Waits for a choice; there is none after the end. */
async function choice(hands: Hands, chat: ChatMode): Promise<boolean> {
  await hands.until(() => chat.options.active || isOver(chat));
  await hands.wait(READS);
  return !isOver(chat);
}

/** Says the right thing until the end. */
const charm: Move = async (hands) => {
  const chat = chatOf(hands);
  while (await choice(hands, chat)) await tap(`option${chat.answerType % EITHER}`)(hands);
  // The banner still has to leave.
  await hands.wait(1.5);
};

/** Says the wrong thing as soon as there is one. */
const blunder: Move = async (hands) => {
  const chat = chatOf(hands);
  for (let turn = 0; turn < 3 && (await choice(hands, chat)); turn++) {
    if (chat.answerType !== EITHER) {
      await tap(`option${1 - chat.answerType}`)(hands);
      return;
    }
    await tap('option1')(hands);
  }
};

export const answer = {
  unshown: 'each answer brings the next question',
  solve: [charm],
  tempting: [blunder],
};
