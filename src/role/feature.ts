import type { Feature } from '../app/Feature';
import {
  Panel_RoleChoiceUI,
  Panel_RoleDetailUI,
  Panel_RoleRenameUI,
  Panel_RoleTipUI,
  Panel_RoleUI,
  Panel_SkillSetting,
  Panel_SkinFashionTitleUI,
} from '../ids/panels';
import { PlayerMsgHdlr } from './PlayerMsgHdlr';
import { FcCell } from './FcCell';
import { RoleChoiceUI } from './RoleChoiceUI';
import { RoleDetailUI } from './RoleDetailUI';
import { RoleRenameUI } from './RoleRenameUI';
import { SkillOwner_Role } from '../battle/skillOwners';
import * as skillDots from '../dot/rules/skill';
import { roleFighter, roleSkills } from './fighter';
import { RoleTipUI } from './RoleTipUI';
import { RoleUI } from './RoleUI';
import { SkillSettingUI } from './skill/SkillSettingUI';
import { SocialGrp } from './SocialGrp';
import { SkillMsgHdlr } from './skill/SkillMsgHdlr';
import { regSkinLines } from './skin/lines';
import { SkinFashionTitleUI } from './skin/SkinFashionTitleUI';
import { SuitBonusCell } from './skin/SuitBonusCell';
import { SuitPieceCell } from './skin/SuitPieceCell';
import { SkinMsgHdlr } from './skin/SkinMsgHdlr';

export const role = {
  panels: {
    [Panel_RoleChoiceUI]: RoleChoiceUI,
    [Panel_RoleDetailUI]: RoleDetailUI,
    [Panel_RoleRenameUI]: RoleRenameUI,
    [Panel_RoleTipUI]: RoleTipUI,
    [Panel_RoleUI]: RoleUI,
    [Panel_SkillSetting]: SkillSettingUI,
    [Panel_SkinFashionTitleUI]: SkinFashionTitleUI,
  },
  cells: { FcCell, SocialGrp, SuitBonusCell, SuitPieceCell },
  dots: skillDots,
  handlers: [PlayerMsgHdlr, SkillMsgHdlr, SkinMsgHdlr],
  skills: { [SkillOwner_Role]: roleSkills },
  allies: roleFighter,
  start: regSkinLines,
} satisfies Feature;
