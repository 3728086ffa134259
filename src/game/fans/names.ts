import { Cfg, numbered, rows } from '../../config';
import './tables';
import words from './words';

// Gives the fans their names and lines. Only screens that show them bring these texts along.

const named = [...Cfg.FansRole.getAll().values()].map((role) => {
  const { name, line } = words.roles[role.id];
  return { ...role, roleName: name.zh, desc: line.zh };
});

Cfg.FansRole.initByMap(rows(named));
Cfg.RoleText.initByMap(numbered(words.boasts.map(({ zh }) => ({ text: zh }))));
