import { Cfg, numbered } from '../../config';

/** The ways to get a role. */
const [LEVEL, VIDEO, LEVEL_AND_VIDEO] = [1, 2, 3];

/** No level has this number: a role with it comes after none, until somebody gives it a real one. */
const NEVER = 99999999;

const several = (count: number, way: number): number[] => Array.from({ length: count }, () => way);

/** How each role is got, group by group. */
const groups = [
  [...several(4, LEVEL_AND_VIDEO), VIDEO, VIDEO],
  [VIDEO, LEVEL_AND_VIDEO, VIDEO, LEVEL, LEVEL_AND_VIDEO],
  [...several(5, LEVEL_AND_VIDEO), VIDEO],
];

Cfg.FansRole.initByMap(
  numbered(
    groups.flatMap((ways, group) =>
      ways.map((getWay) => ({ roleName: '', getWay, value: NEVER, displayType: group + 1, desc: '' })),
    ),
  ),
);
