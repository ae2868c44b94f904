import type { Feature } from '../app/Feature';
import { Panel_RoleRenameUI } from '../ids/panels';
import { PlayerMsgHdlr } from './PlayerMsgHdlr';
import { RoleRenameUI } from './RoleRenameUI';
import { regSkinLines } from './skin/lines';

export const role = {
  panels: { [Panel_RoleRenameUI]: RoleRenameUI },
  handlers: [PlayerMsgHdlr],
  start: regSkinLines,
} satisfies Feature;
