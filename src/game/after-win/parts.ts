import { label, type NodeData, node, picture, RichText, use } from '../../engine';
import { bigWords, bolt, card, colours, onButton, shareIcon } from '../../look';
import { pillButton } from '../widget';
import { Arrival } from './arrival';
import words from './words';

/** The way on stands where the thumb rests, at the same height on every page. */
export const WAY_ON = -360;

/** The praise over a page. */
export const praise = (text = words.passed.zh, name = 'lblTitle'): NodeData =>
  label(name, text, { y: 470, width: 670, height: 150, ...bigWords(104) });

/** How far the next prize is: a tag on the lower edge of a board. */
export const prizeTag = (y: number, ...lines: readonly string[]): NodeData =>
  node('js_tx_wb', { y }, [
    picture('tag', card(520, 60, '#ffe2a3', 30)),
    ...lines.map((name) =>
      node(name, { y: 4, with: [use(RichText, { fontSize: 34, horizontal: 'center' })] }),
    ),
  ]);

/** The way on: a big button that breathes. */
export const nextButton = (name: string, x = 0, width = 430): NodeData =>
  pillButton(
    name,
    { width, height: 124, text: words.next.zh, size: 58, silent: true },
    { x, with: [use(Arrival, { from: 1, after: 1, breath: 0.04 })] },
  );

/** The way on, and below it a share for stamina. */
export const shareRow = (next: string, caption: string, shareY = -140): NodeData =>
  node('shareRow', {}, [
    nextButton(next),
    pillButton('btnShare', { width: 430, height: 100, colour: colours.cool, silent: true }, { y: shareY }, [
      picture('imgShare', shareIcon, { x: -160, y: 4, width: 52 }),
      label('New Label', caption, { ...onButton, x: -24, y: 4, width: 204, height: 60, size: 42 }),
      picture('imgBolt', bolt, { x: 112, y: 4, width: 36 }),
      label('sharePowerLabel', '+5', { ...onButton, x: 162, y: 4, width: 60, height: 56, size: 40 }),
    ]),
  ]);
