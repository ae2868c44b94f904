import type { Feature } from '../../app/Feature';
import { UILayerMgr } from '../../app/UILayerMgr';
import { FightType_Guanqia, FightType_LongWang } from '../../ids/fightTypes';
import { Panel_GuanqiaRewardUI } from '../../ids/panels';
import { Shop_GoldEquip, Shop_XiaoLeiYinSi } from '../../ids/shops';
import { TeamFubenMgr } from '../team/TeamFubenMgr';
import { DragonDungeonMsgHdlr } from './DragonDungeonMsgHdlr';
import { DungeonMgr } from './DungeonMgr';
import { DungeonMsgHdlr } from './DungeonMsgHdlr';
import { LongWangMgr } from './LongWangMgr';

/** After the last stage of a chapter. */
function offerChapterReward(guanqiaId: number): void {
  const waits = DungeonMgr.ins().getRewardGuanqiaIds().includes(guanqiaId);
  if (waits && !UILayerMgr.ins().hasUILayer(Panel_GuanqiaRewardUI)) UILayerMgr.ins().loadUILayer(Panel_GuanqiaRewardUI, { guanqiaId });
}

const templeLayer = { progress: () => DungeonMgr.ins().getTempleCurLayer() };

export const dungeon = {
  // pending: `shops`: the `progress` of `Shop_Material` and `Shop_DailyBoss`, the dungeons and the personal bosses done
  // pending: `autoChallenge` and `onEnter` of `FightType_LongWang`; `followUp` of that and of `FightType_MaterialFuben`
  handlers: [DungeonMsgHdlr, DragonDungeonMsgHdlr],
  shops: { [Shop_GoldEquip]: templeLayer, [Shop_XiaoLeiYinSi]: templeLayer },
  fights: {
    [FightType_Guanqia]: {
      nextStage: () => (DungeonMgr.ins().isAllGuanQiaPass() ? undefined : DungeonMgr.ins().getCurGuanQiaId()),
      helpCounts: () => ({ asked: DungeonMgr.ins().getSeekHelpCnt(), given: DungeonMgr.ins().getAssistCnt() }),
      followUp: offerChapterReward,
      checkNotInTeam: () => TeamFubenMgr.ins().checkNotInTeam(),
    },
    [FightType_LongWang]: { skipAtOnce: (stage) => stage <= LongWangMgr.ins().getLastGuanqiaId() },
  },
} satisfies Feature;
