import type { Feature } from '../app/Feature';
import { Panel_RoleDetailUI, Panel_RoleRenameUI, Panel_RoleTipUI, Panel_RoleUI, Panel_SkillSetting } from '../ids/panels';
import { EquipMsgHdlr } from './equip/EquipMsgHdlr';
import { PlayerMsgHdlr } from './PlayerMsgHdlr';
import { FcCell } from './FcCell';
import { RoleDetailUI } from './RoleDetailUI';
import { RoleRenameUI } from './RoleRenameUI';
import * as skillDots from '../dot/rules/skill';
import { LingjieCell } from './equip/LingjieCell';
import { SlotCell } from './equip/SlotCell';
import { RoleTipUI } from './RoleTipUI';
import { RoleUI } from './RoleUI';
import { SkillSettingUI } from './skill/SkillSettingUI';
import { SocialGrp } from './SocialGrp';
import { SkillMsgHdlr } from './skill/SkillMsgHdlr';
import { regSkinLines } from './skin/lines';
import { SkinMsgHdlr } from './skin/SkinMsgHdlr';

export const role = {
  panels: {
    [Panel_RoleDetailUI]: RoleDetailUI,
    [Panel_RoleRenameUI]: RoleRenameUI,
    [Panel_RoleTipUI]: RoleTipUI,
    [Panel_RoleUI]: RoleUI,
    [Panel_SkillSetting]: SkillSettingUI,
  },
  cells: { FcCell, LingjieCell, SlotCell, SocialGrp },
  dots: skillDots,
  handlers: [PlayerMsgHdlr, EquipMsgHdlr, SkillMsgHdlr, SkinMsgHdlr],
  start: regSkinLines,
} satisfies Feature;
