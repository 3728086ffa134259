import palette from 'noto:artist-palette';
import brain from 'noto:brain';
import idea from 'noto:light-bulb';
import magnifier from 'noto:magnifying-glass-tilted-left';
import pencil from 'noto:pencil';
import cool from 'noto:smiling-face-with-sunglasses';
import type { Picture } from '../engine';
import { box, colours, drawn, placed, row, shape, tint } from '../look';
import type { ModeLook } from './sideModePictures';

/** The modes of the start screen. The others come when they are asked for. */
const themes: Record<string, ModeLook> = {
  1001: [brain, idea, colours.warm],
  1002: [palette, pencil, colours.cool],
  1003: [cool, magnifier, colours.purple],
};

const WIDTH = 300;
const HEIGHT = 200;

/** A mode's title picture: its two things on a card with rays. */
function titlePicture([main, beside, colour]: ModeLook): Picture {
  const ray = (i: number) =>
    `<path d="M150 118L${Math.round(150 + 320 * Math.cos(i * 0.6283))} ${Math.round(118 + 320 * Math.sin(i * 0.6283))}L${Math.round(150 + 320 * Math.cos(i * 0.6283 + 0.31))} ${Math.round(118 + 320 * Math.sin(i * 0.6283 + 0.31))}Z" fill="${tint(colour, 0.22)}"/>`;
  return drawn(
    'mode',
    WIDTH,
    HEIGHT,
    `<clipPath id="mode-card"><rect width="${WIDTH}" height="${HEIGHT}" rx="26"/></clipPath><g clip-path="url(#mode-card)">`,
    box(0, 0, WIDTH, HEIGHT, colour),
    row(10, ray),
    shape(`M0 168Q150 138 300 168V200H0Z`, 'rgba(0,0,0,.12)'),
    '</g>',
    placed(beside, 226, 128, 82, 12),
    placed(main, 132, 100, 142, -4),
  );
}

/** By the ending of a path below "vipra3/ui/gamemode/": "icon/1002" or "1002". */
export async function modePicture(name: string): Promise<Picture | undefined> {
  const mode = name.replace('icon/', '');
  const look = themes[mode] ?? (await import('./sideModePictures')).sideModes[mode];
  return look && (name.startsWith('icon/') ? look[0] : titlePicture(look));
}
