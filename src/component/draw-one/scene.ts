import { Drawing, Figure, type NodeData, node, type Picture, picture, prefab, use } from '../../engine';
import { coin, drawn, oval } from '../../look';
import { DrawOneCoin } from './coin';
import { DrawOneGame } from './game';
import { DrawOneGridItem } from './grid-item';
import { CELL } from './map';
import { linePieces, THICK } from './pieces';
import { DrawOneRole } from './role';

const shadow = drawn('shadow', 70, 20, oval(35, 10, 34, 9, 'rgba(0,0,0,.16)'));

function cell(plate: Picture, colour: string) {
  const nPlane = picture('plane', plate);
  const lineTypeNode = linePieces(colour);
  return prefab(
    node('GridItem', { width: CELL, height: CELL, with: [use(DrawOneGridItem, { nPlane, lineTypeNode })] }, [
      nPlane,
      node('Line', {}, lineTypeNode),
    ]),
  );
}

const shadowNode = picture('imgShadow', shadow, { y: -34 });
const spCoinNode = picture('imgCoin', coin, { width: 66 });
const coinPrefab = prefab(
  node('Coin', { with: [use(DrawOneCoin, { spCoinNode, shadowNode })] }, [shadowNode, spCoinNode]),
);

interface Board {
  /** Who walks along the line. */
  walker: NodeData<Figure>;
  /** The ground of a cell, and the line's colour. */
  plate: Picture;
  line: string;
  y?: number;
  scale?: number;
}

/** A board without cells: rules give them to its `DrawOneGame` with `setMap`. */
export function drawOneBoard({ walker, plate, line, y = 0, scale = 1 }: Board): NodeData<DrawOneGame> {
  const nRole = node('DrawOneRole', { with: [use(DrawOneRole, { dragon: walker.get(Figure) })] }, [walker]);
  const [nGridLayer, nCoinLayer] = ['GridMapLayer', 'CoinLayer'].map((name) => node(name));
  // Cells show the player's line. Its drawing is that of the hint's hand.
  const nLineLayer = node('LineLayer', { with: [use(Drawing, { lineWidth: THICK, strokeColor: line })] });
  const layers = { nRole, nGridLayer, nLineLayer, nCoinLayer };
  return node(
    'game',
    { y, scale, with: [use(DrawOneGame, { pGrid: cell(plate, line), pCoin: coinPrefab, ...layers })] },
    [nGridLayer, nLineLayer, nCoinLayer, nRole],
  );
}
