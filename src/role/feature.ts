/*
 * Gathers what the role part offers to the rest of the program into one object: panels by id,
 * cells, dot rules, message handlers and what a fight needs to know. It holds no logic of its own.
 */
import type { Feature } from '../app/Feature';
import { SkillOwner_Role } from '../battle/skillOwners';
import * as skillDots from '../dot/rules/skill';
import type { LocalMsg_SKINSUIT_Skip } from '../ids/localMessages';
import {
  Panel_RoleChoiceUI,
  Panel_RoleDetailUI,
  Panel_RoleRenameUI,
  Panel_RoleTipUI,
  Panel_RoleUI,
  Panel_SkillSetting,
  Panel_SkinFashionTitleUI,
} from '../ids/panels';
import { FcCell } from './FcCell';
import { roleFighter, roleSkills } from './fighter';
import { PlayerMsgHdlr } from './PlayerMsgHdlr';
import { RoleChoiceUI } from './RoleChoiceUI';
import { RoleDetailUI } from './RoleDetailUI';
import { RoleRenameUI } from './RoleRenameUI';
import { RoleTipUI } from './RoleTipUI';
import { RoleUI } from './RoleUI';
import { SkillMsgHdlr } from './skill/SkillMsgHdlr';
import { SkillSettingUI } from './skill/SkillSettingUI';
import { regSkinLines } from './skin/lines';
import { skinLooks } from './skin/looks';
import { SkinFashionTitleUI } from './skin/SkinFashionTitleUI';
import { SkinMsgHdlr } from './skin/SkinMsgHdlr';
import { SuitBonusCell } from './skin/SuitBonusCell';
import { SuitPieceCell } from './skin/SuitPieceCell';
import { SocialGrp } from './SocialGrp';

/**
 * Merges the payload of this local message into the shared interface. This exists for the type
 * checker only and leaves nothing at run time.
 */
declare module '../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_SKINSUIT_Skip]: { tabType: number; skinId: number; auxType: number };
  }
}

/**
 * Functions such as roleFighter and regSkinLines are handed over uncalled, so loading this module
 * runs neither. The cells use shorthand keys: renaming a class also changes the key it is found
 * under. With satisfies, the object is checked against Feature but keeps its own narrower type.
 */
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
  looks: skinLooks,
} satisfies Feature;
