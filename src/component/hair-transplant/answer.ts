import { type Hands, type Move, type Node, tap, wait } from '../../engine';
import { HairTransplant } from './game';
import { HairStrand } from './strand';

/** How far from the crown a hair still lands on the scalp, and how far it has to fall past the others. */
const [REACH, CLEAR] = [116, 20];
/** Steps of the hand until a tap has let the hair go. */
const TAP = 6;

/** All that a falling hair could touch on its way: the pieces of planted ones, and who sits on the head. */
const inTheWay = (game: HairTransplant): { x: number; reach: number }[] => {
  const planted = (game.hand.parent?.children ?? []).flatMap((node: Node) => {
    const strand = node.getComponent(HairStrand);
    return strand?.ready
      ? strand.allSpheres.map(({ node }) => ({ x: node.worldPosition.x, reach: CLEAR }))
      : [];
  });
  const guests = game.guests.map((node) => ({ x: node.worldPosition.x, reach: node.width / 2 + 10 }));
  return [...planted, ...guests];
};

/** Plants from the sides towards the crown: there hairs stand straight, at the sides they lean outwards. */
const plant: Move = async (hands: Hands) => {
  const game = hands.root.get(HairTransplant);
  let last = game.handHair.worldPosition.x;
  const isFree = () => {
    const now = game.handHair.worldPosition.x;
    const way = now - last;
    last = now;
    const x = now + way * TAP;
    const fromCrown = x - game.head.worldPosition.x;
    const isInwards = fromCrown * way < 12;
    return (
      Math.abs(fromCrown) < REACH &&
      isInwards &&
      inTheWay(game).every((other) => Math.abs(other.x - x) > other.reach)
    );
  };
  while (!game.isEnd) {
    await hands.until(() => game.isEnd || (!game.isPlayingAnim && isFree()));
    if (!game.isEnd) await tap({ x: 0, y: 60 })(hands);
  }
};

/** Tapping at once drops the first hairs beside the head. */
const hurry: Move[] = [tap({ x: 0, y: 60 }), wait(2), tap({ x: 0, y: 60 }), wait(4)];

export const answer = {
  unshown: 'each tap has its moment',
  undecided: 'the last hair still falls',
  exact: { speed: 'each tap has its moment', fingers: 'any finger lets a hair fall' },
  solve: [plant],
  tempting: hurry,
};
