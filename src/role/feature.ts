import type { Feature } from '../app/Feature';
import { Panel_RoleRenameUI } from '../ids/panels';
import { EquipMsgHdlr } from './equip/EquipMsgHdlr';
import { PlayerMsgHdlr } from './PlayerMsgHdlr';
import { RoleRenameUI } from './RoleRenameUI';
import { SkillMsgHdlr } from './skill/SkillMsgHdlr';
import { regSkinLines } from './skin/lines';
import { SkinMsgHdlr } from './skin/SkinMsgHdlr';

export const role = {
  panels: { [Panel_RoleRenameUI]: RoleRenameUI },
  handlers: [PlayerMsgHdlr, EquipMsgHdlr, SkillMsgHdlr, SkinMsgHdlr],
  start: regSkinLines,
} satisfies Feature;
