import coin from 'noto:coin';
import notes from 'noto:dollar-banknote';
import clover from 'noto:four-leaf-clover';
import type { Picture } from '../../engine';
import { circle, colours, drawn, placed, shade, tint } from '../../look';
import { bust } from './advisers';
import { officeBuilding } from './buildings';

/** The gold of the office. */
export const gold = coin;

const SIZE = 300;

const cash = drawn('cash', SIZE, SIZE, placed(notes, 150, 130, 250, -12), placed(notes, 160, 170, 250, 8));

/** A clover on a golden disc. */
const lucky = drawn(
  'lucky',
  SIZE,
  SIZE,
  circle(150, 158, 128, shade(colours.warm)),
  circle(150, 146, 128, colours.yellow),
  circle(150, 146, 104, tint(colours.yellow, 0.5)),
  placed(clover, 150, 146, 170),
);

/** A building permit: half as large, as it is shown in full. */
const permit = drawn(
  'permit',
  SIZE / 2,
  SIZE / 2,
  placed(officeBuilding('3')!, SIZE / 4, SIZE / 4, SIZE / 2),
);

const others: Record<string, Picture> = { 0: cash, 10001: cash, 10002: lucky, 1001: permit };

/** What the map hands out, by the name of its picture or of its small icon. */
export const itemPicture = (name: string): Picture | undefined => others[name] ?? bust(name);
