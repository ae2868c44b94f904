import type { Messages } from '../../../ids/messages';
import { FightType_ZQZD } from '../../../ids/fightTypes';
import { TeamFubenBaseMgr } from '../../../pve/team/TeamFubenBaseMgr';

/** The team in which the members of a strongest team fight while the event runs. */
export class ZQZDMgr extends TeamFubenBaseMgr {
  constructor() {
    super(FightType_ZQZD);
  }
  getTeamMemberInfoById(id: number): Messages['TeamMemberInfo'] | null {
    return this.team.infos.find((one) => one.id === id) ?? null;
  }
}
