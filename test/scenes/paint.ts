/*
 * Lays out 26 small samples in a grid, each with its name below it. What plain node data can say
 * stands directly in the list of cells; the rest is done by small components that draw, rub,
 * reveal or turn something on their own node. Those that rub or reveal need a `Scratch` or a
 * `Label` there already, while those that draw add their `Drawing` themselves.
 */
import bear from 'noto:bear';
import hotDog from 'noto:hot-dog';
import {
  by,
  Component,
  Drawing,
  forever,
  Label,
  label,
  mask,
  type NodeData,
  node,
  type Picture,
  picture,
  prefab,
  RichText,
  Scratch,
  tween,
  use,
} from '../../src/engine';

// Everything that the painter can draw, on one screen.

const panel: Picture = {
  name: 'panel',
  width: 60,
  height: 60,
  borders: [20, 20, 20, 20],
  svg: '<svg xmlns="http://www.w3.org/2000/svg" width="60" height="60"><rect x="2" y="2" width="56" height="56" rx="20" fill="#ffe2a8" stroke="#4a2c17" stroke-width="4"/></svg>',
};

/**
 * The columns stand at -270, -90, 90 and 270. With 26 cells there are seven rows, the last at 560
 * - 6 * 190 = -580.
 */
const PLACES = { columns: 4, width: 180, height: 190, left: -270, top: 560 };

/**
 * The index alone decides the place: 5 is column 1 of row 1, at -90, 370. Two cells with the same
 * index would lie on each other.
 */
const cell = (index: number, name: string, ...children: NodeData[]) =>
  node(
    name,
    {
      x: PLACES.left + (index % PLACES.columns) * PLACES.width,
      y: PLACES.top - Math.floor(index / PLACES.columns) * PLACES.height,
    },
    [...children, label('name', name, { y: -82, size: 20, style: { plain: true } })],
  );

/**
 * Each path gets its stroke or fill before the next begins, so that curve, quarter circle and dot
 * have colours of their own.
 */
class Doodle extends Component {
  override onLoad(): void {
    const drawing = this.node.addComponent(Drawing);
    drawing.lineWidth = 8;
    drawing.moveTo(-60, -40);
    drawing.bezierCurveTo(-40, 80, 40, -80, 60, 40);
    drawing.stroke('#e0533d');
    drawing.arc(0, 0, 25, 0, Math.PI / 2);
    drawing.stroke('#3d7be0');
    drawing.circle(-45, 40, 14);
    drawing.fill('#6fbf4a');
  }
}

/** Two overlapping circles and a concave arrow. */
class DrawnMask extends Component {
  /**
   * The circles share the strip from -15 to 15, and each is filled by itself. The point at 0, -40
   * lies above the tip at 0, -70 and makes the arrow concave.
   */
  override onLoad(): void {
    const drawing = this.node.addComponent(Drawing);
    drawing.circle(-20, 20, 35);
    drawing.fill();
    drawing.circle(20, 20, 35);
    drawing.fill();
    drawing.moveTo(-60, -20);
    drawing.lineTo(0, -70);
    drawing.lineTo(60, -20);
    drawing.lineTo(0, -40);
    drawing.close();
    drawing.fill();
  }
}

/** A tune of dabs on the layer. */
class Rub extends Component {
  /**
   * The same dabs serve the revealed and the erased cell, so the two can be compared. On a node
   * without a `Scratch` nothing happens.
   */
  override onLoad(): void {
    const scratch = this.node.getComponent(Scratch);
    scratch?.dab({ x: -50, y: -20 }, 20, { x: 50, y: 20 });
    scratch?.dab({ x: 30, y: -30 }, 18);
  }
}

/** A line of which two signs have been typed. */
class HalfTyped extends Component {
  override onLoad(): void {
    this.node.get(Label).revealed = 2;
  }
}

/**
 * A full turn in three seconds, added to the angle each time, so there is no jump between rounds.
 */
class Spin extends Component {
  override start(): void {
    tween(this.node, forever(by(3, { angle: 360 })));
  }
}

/**
 * The range is a share of the whole. Cell 9 also tries a negative one, with a start other than 0.
 */
const filled = (fill: 'horizontal' | 'vertical' | 'radial', fillRange: number, fillStart = 0) =>
  picture('filled', hotDog, { width: 120, sprite: { kind: 'filled', fill, fillRange, fillStart } });
/**
 * The bear is 150 wide and the mask 110, so 20 stick out on either side and one sees the mask cut.
 * Other components come after the mask.
 */
const masked = (values: Parameters<typeof mask>[0], ...others: any[]) =>
  node('mask', { width: 110, height: 110, with: [mask(values), ...others] }, [
    picture('bear', bear, { width: 150 }),
  ]);

/**
 * Some sizes are chosen so that a mistake would show. The panel's borders of 20 stay as they are
 * at 160 by 100, and only its middle stretches, to 120 by 60. Tiles of 40 fit 3.75 times across
 * 150 and 2.5 times into 100, so the last ones are cut. The tinted bear has a child, which shows
 * how far the tint reaches. The index is written by hand and has to be kept in step when a cell is
 * put in between.
 */
const cells = [
  cell(0, 'simple', picture('a', hotDog, { width: 130 })),
  cell(
    1,
    'tinted',
    picture('a', bear, { width: 120, color: '#88ddff' }, [picture('child', hotDog, { y: 40, width: 60 })]),
  ),
  cell(2, 'half seen', picture('a', bear, { width: 120, opacity: 128, angle: 30 })),
  cell(3, 'mirrored', picture('a', hotDog, { width: 120, scaleX: -1 })),
  cell(4, 'sliced', picture('a', panel, { width: 160, height: 100, sprite: { kind: 'sliced' } })),
  cell(
    5,
    'tiled',
    picture(
      'a',
      { ...hotDog, width: 40, height: 40 },
      { width: 150, height: 100, sprite: { kind: 'tiled' } },
    ),
  ),
  cell(6, 'filled 0.6', filled('horizontal', 0.6)),
  cell(7, 'filled up 0.5', filled('vertical', 0.5)),
  cell(8, 'radial 0.3', filled('radial', 0.3)),
  cell(9, 'radial -0.7', filled('radial', -0.7, 0.25)),
  cell(10, 'drawing', node('a', { with: [use(Doodle)] })),
  cell(11, 'rectangle mask', masked({})),
  cell(12, 'ellipse mask', masked({ kind: 'ellipse' })),
  cell(13, 'inverted', masked({ kind: 'ellipse', inverted: true })),
  cell(14, 'drawn mask', masked({ kind: 'drawn' }, use(DrawnMask))),
  cell(15, 'picture mask', masked({ kind: 'picture', frame: hotDog })),
  cell(
    16,
    'nested',
    node('outer', { width: 120, height: 60, with: [mask()] }, [masked({ kind: 'ellipse' })]),
  ),
  cell(
    17,
    'turning',
    picture('a', panel, { width: 110, with: [use(Spin)] }, [picture('b', bear, { width: 70 })]),
  ),
  cell(
    18,
    'outline',
    label('a', '太棒了!', {
      size: 46,
      color: '#ffffff',
      style: { outline: '#e0533d', outlineWidth: 6, shadow: '#00000055' },
    }),
  ),
  cell(
    19,
    'lines',
    label('a', '地鼠在哪里？ Where is the mole?', { width: 160, size: 26, style: { horizontal: 'left' } }),
  ),
  cell(20, 'shrunk', label('a', 'A long text in a small place', { width: 150, height: 40, size: 40 })),
  cell(
    21,
    'rich',
    node('a', {
      color: '#4a2c17',
      with: [
        use(RichText, {
          string: "一<color=#ff0000>红</color>二<img src='dog'/><br/>three",
          pictures: { dog: hotDog },
          horizontal: 'center',
        }),
      ],
    }),
  ),
  cell(22, 'revealed', picture('a', hotDog, { width: 140, with: [use(Scratch), use(Rub)] })),
  cell(23, 'erased', picture('a', hotDog, { width: 140, with: [use(Scratch, { kind: 'erase' }), use(Rub)] })),
  cell(
    24,
    'typed',
    label('a', 'OOOO', {
      size: 40,
      color: '#000000',
      style: { outline: '#000000', outlineWidth: 9 },
      with: [use(HalfTyped)],
    }),
  ),
  cell(
    25,
    'many textures',
    ...Array.from('abcdefghijklmnopqrstuvwxyz', (letter, index) =>
      label(letter, letter, { x: -60 + 20 * (index % 7), y: 40 - 20 * Math.floor(index / 7), size: 20 }),
    ),
  ),
];

export const scene = prefab(node('scene', {}, [node('Canvas', {}, [node('demo', {}, cells)])]));
