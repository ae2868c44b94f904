import type { Feature } from '../app/Feature';
import { Panel_RoleDetailUI, Panel_RoleRenameUI, Panel_RoleTipUI } from '../ids/panels';
import { EquipMsgHdlr } from './equip/EquipMsgHdlr';
import { PlayerMsgHdlr } from './PlayerMsgHdlr';
import { FcCell } from './FcCell';
import { RoleDetailUI } from './RoleDetailUI';
import { RoleRenameUI } from './RoleRenameUI';
import { RoleTipUI } from './RoleTipUI';
import { SocialGrp } from './SocialGrp';
import { SkillMsgHdlr } from './skill/SkillMsgHdlr';
import { regSkinLines } from './skin/lines';
import { SkinMsgHdlr } from './skin/SkinMsgHdlr';

export const role = {
  panels: {
    [Panel_RoleDetailUI]: RoleDetailUI,
    [Panel_RoleRenameUI]: RoleRenameUI,
    [Panel_RoleTipUI]: RoleTipUI,
  },
  cells: { FcCell, SocialGrp },
  handlers: [PlayerMsgHdlr, EquipMsgHdlr, SkillMsgHdlr, SkinMsgHdlr],
  start: regSkinLines,
} satisfies Feature;
