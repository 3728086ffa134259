import { Cfg, numbered, rows } from '../../config';
import words from './words';

/** The ways to get a role. */
const [LEVEL, VIDEO, LEVEL_AND_VIDEO] = [1, 2, 3];

/** No level has this number: a role with it comes after none, until somebody gives it a real one. */
const NEVER = 99999999;

/** How each role is got, group by group. */
const groups = [
  [LEVEL_AND_VIDEO, LEVEL_AND_VIDEO, LEVEL_AND_VIDEO, LEVEL_AND_VIDEO, VIDEO, VIDEO],
  [VIDEO, LEVEL_AND_VIDEO, VIDEO, LEVEL, LEVEL_AND_VIDEO],
  [LEVEL_AND_VIDEO, LEVEL_AND_VIDEO, LEVEL_AND_VIDEO, LEVEL_AND_VIDEO, LEVEL_AND_VIDEO, VIDEO],
];

const roles = groups.flatMap((ways, group) => ways.map((getWay) => ({ getWay, displayType: group + 1 })));

Cfg.FansRole.initByMap(
  rows(
    roles.map((role, index) => {
      const { name, line } = words.roles[index + 1];
      return { id: index + 1, roleName: name.zh, value: NEVER, desc: line.zh, ...role };
    }),
  ),
);
Cfg.RoleText.initByMap(numbered(words.boasts.map(({ zh }) => ({ text: zh }))));
