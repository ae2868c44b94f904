/*
 * Connects the skill messages with SkillMgr. Panels ask for upgrades and a new order through the
 * requests, which write nothing to SkillMgr here; its levels and order are replaced by the two
 * pushes.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { PbUtil } from '../../boot/PbUtil';
import { DotEvent_SkillUpgrade } from '../../ids/dotEvents';
import { NetMsg_SKILL_onSkillInfoNty, NetMsg_SKILL_Upgrade, NetMsg_SKILL_UpgradeAll, NetMsg_Skill_MoveUpSkill } from '../../ids/netMessages';
import { RoleMgr } from '../RoleMgr';
import { SkillMgr, type SkillUp } from './SkillMgr';

/**
 * Shared by both upgrade requests, so that one level and many have the same consequences for the
 * role and the badges.
 */
const upgraded = { after: () => RoleMgr.ins().onActSkillLvChange(), dots: [[DotEvent_SkillUpgrade]] } as const;

export class SkillMsgHdlr extends MsgHdlr {
  /**
   * In the request for all skills, uplv counts the levels to add, not the level to reach: 1001
   * with 2 goes from 1 to 3.
   */
  static override requests = {
    [NetMsg_SKILL_Upgrade]: request('SkillUpgradeReq', (p: { skillId: number }) => p, undefined, upgraded),
    [NetMsg_SKILL_UpgradeAll]: request(
      'SkillUpgradeAllReq',
      ({ skillList }: { skillList: SkillUp[] }) => ({ kvs: PbUtil.Array2KvArray(skillList, 'id', 'uplv') }),
      undefined,
      upgraded,
    ),
    [NetMsg_Skill_MoveUpSkill]: request('SkillUpPlaceReq', (p: { skillId: number }) => p),
  };
  static override pushes = {
    [NetMsg_SKILL_onSkillInfoNty]: push('SkillInfoNty', ({ skills }) => SkillMgr.ins().updateSkillsData(skills), [[DotEvent_SkillUpgrade]]),
  };
  static override namedPushes = [push('SkillOrderInfoNty', ({ skillOrders }) => SkillMgr.ins().updateSkillOrdersData(skillOrders))];
}
