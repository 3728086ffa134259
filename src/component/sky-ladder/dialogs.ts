/*
 * Builds window, message and call screens as plain node data, and a line to lay over the glass.
 * Nothing here keeps state or listens to touches. Children are named by index or position, such as
 * `button0` or `answer-170`, so a changed order or place changes the names too.
 */
import { label, type NodeData, node, type Picture, picture } from '../../engine';
import { box, buttonOf, card, circle, colours, disc, drawn, pill, shade } from '../../look';

// Things that look as if the phone had sent them. Nothing of them can be pressed.

const words = { color: colours.ink } as const;

interface Dialog {
  title: string;
  /**
   * Each entry gets a label of its own, 60 below the one before.
   */
  lines?: readonly string[];
  /**
   * From left to right; the last one is in the go colour, the others are grey.
   */
  buttons: readonly string[];
  /**
   * Stands above the title and makes the card 150 higher.
   */
  icon?: Picture;
}

/** A window with a title, some lines and buttons. */
export function dialog({ title, lines = [], buttons, icon }: Dialog): NodeData {
  // Two lines and an icon give 236 + 132 + 150 = 518.
  const height = 236 + lines.length * 66 + (icon ? 150 : 0);
  const top = height / 2;
  // The title and the lines hang from here. With a height of 518 this is 259 - 100 - 150 = 9,
  // which puts the title at 49 and the lines at -21 and -81.
  const below = top - 100 - (icon ? 150 : 0);
  // Button centres are 262 apart, so two of them lie at -131 and 131 with a gap of 22. More than
  // two would reach beyond the card, which is 580 wide.
  const width = buttons.length > 1 ? 240 : 300;
  return picture('dialog', card(580, height, colours.white, 44), {}, [
    ...(icon ? [picture('icon', icon, { y: top - 100, height: 130 })] : []),
    label('title', title, { ...words, y: below + 40, width: 520, height: 70, size: 46 }),
    ...lines.map((line, index) =>
      label(`line${index}`, line, { ...words, y: below - 30 - index * 60, width: 520, height: 56, size: 36 }),
    ),
    ...buttons.map((text, index) =>
      buttonOf(
        `button${index}`,
        pill(width, 88, index === buttons.length - 1 ? colours.go : colours.grey),
        { text, size: 34 },
        { x: (index - (buttons.length - 1) / 2) * 262, y: -top + 66 },
      ),
    ),
  ]);
}

/** A message that slides in above everything. */
export const notice = (icon: Picture, title: string, text: string, when: string): NodeData =>
  picture('notice', card(690, 170, colours.white, 40), { y: 430 }, [
    picture('icon', icon, { x: -270, height: 100 }),
    label('title', title, { ...words, x: 30, y: 34, width: 430, height: 54, size: 36 }),
    label('text', text, { ...words, x: 30, y: -28, width: 430, height: 50, size: 32 }),
    label('when', when, { color: colours.grey, x: 294, y: 40, width: 90, height: 40, size: 26 }),
  ]);

/**
 * The colour is part of the picture's name, so handsets of different colours don't share one.
 */
const handset = (colour: string) =>
  drawn(
    `handset${colour}`,
    70,
    70,
    `<path d="M12 24Q10 8 26 12L34 28L26 36Q32 46 42 48L50 40L64 48Q66 62 50 60Q18 56 12 24Z" fill="${colour}"/>`,
  );

/** Somebody calls. */
export const incomingCall = (face: Picture, name: string, text: string): NodeData =>
  node('call', {}, [
    picture(
      'night',
      drawn('callGround', 750, 2000, box(0, 0, 750, 2000, '#2a3350'), circle(375, 740, 190, '#39456b')),
    ),
    picture('face', face, { y: 260, width: 260 }),
    label('name', name, { y: 60, width: 640, height: 90, size: 64, color: colours.white }),
    label('text', text, { y: -20, width: 640, height: 60, size: 36, color: '#b9c4e4' }),
    ...(
      [
        [-170, colours.red],
        [170, colours.fresh],
      ] as const
    ).map(([x, colour]) =>
      picture(`answer${x}`, disc(150, colour), { x, y: -380 }, [
        picture('handset', handset(colours.white), { width: 80, angle: x < 0 ? -130 : 0 }),
      ]),
    ),
  ]);

/** A thin line, as of a hair or a crack, that lies on the glass. */
export const onGlass = (name: string, d: string, colour: string, thickness: number): Picture =>
  drawn(
    name,
    500,
    700,
    `<path d="${d}" fill="none" stroke="${shade(colour)}" stroke-width="${thickness}" stroke-linecap="round" stroke-linejoin="round"/>`,
  );
