import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_guildUI_subGuildSkillUI_AdvanceSkill_upgrade } from '../../ids/dotEvents';
import { NetMsg_GUILD_GuildAdvanceSkillUpgrade, NetMsg_GUILD_onGuildAdvanceSkillNty } from '../../ids/netMessages';
import { GuildSkillAdvanceMgr } from './GuildSkillAdvanceMgr';

const changed = [[DotEvent_guildUI_subGuildSkillUI_AdvanceSkill_upgrade]] as const;

export class GuildSkillAdvanceMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_GUILD_GuildAdvanceSkillUpgrade]: request(
      'GuildAdvanceSkillUpgradeReq',
      ({ type, oneKey }: { type: number; oneKey: number }) => ({ type, oneKey }),
      ({ type, lv }) => GuildSkillAdvanceMgr.ins().setSkillLv(type, lv),
      changed,
    ),
  };
  static override pushes = {
    [NetMsg_GUILD_onGuildAdvanceSkillNty]: push('GuildAdvanceSkillNty', ({ skills }) => GuildSkillAdvanceMgr.ins().initData(skills), changed),
  };
}
