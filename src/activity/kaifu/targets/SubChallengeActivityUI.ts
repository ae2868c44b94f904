/*
 * Supplies the ladder tab with what is special to this activity: the fight type, the message that
 * tells of progress, the table and the current layer. The layer is read from DungeonMgr at each
 * call, so no copy is kept here.
 */
import { FightType_ChallengeActivity15 } from '../../../ids/fightTypes';
import { NetMsg_DUNGEON_onActivityDungeonNty } from '../../../ids/netMessages';
import { DungeonMgr } from '../../../pve/dungeon/DungeonMgr';
import { LadderTab } from '../../base/LadderTab';
import { ChallengeActivityCfg } from './ChallengeActivityCfg';

/** The ladder of the server's opening. */
export class SubChallengeActivityUI extends LadderTab {
  readonly pskinName = 'subChallengeActivityUISkin';
  protected readonly fightType = FightType_ChallengeActivity15;
  protected readonly progressPush = NetMsg_DUNGEON_onActivityDungeonNty;

  protected get cfg(): ChallengeActivityCfg {
    return ChallengeActivityCfg.ins();
  }
  protected getCurLayer(): number {
    return DungeonMgr.ins().getChallengeActivityCurLayer();
  }
}
