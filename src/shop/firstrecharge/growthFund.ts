import { KaifuActivityMgr } from '../../activity/kaifu/KaifuActivityMgr';
import { type ClaimState, goal } from '../../common/claim/GoalLine';
import { RoleMgr } from '../../role/RoleMgr';
import { GrowthFundCfg } from './GrowthFundCfg';

/** What the fund pays at a level, as if it were bought. */
export const fundState = (id: number): ClaimState =>
  goal(RoleMgr.ins().getLv(), GrowthFundCfg.ins().getLv(id), KaifuActivityMgr.ins().isInGrowthFundGift(id));
export const isFundReady = (id: number): boolean => KaifuActivityMgr.ins().getIsInvested() && fundState(id) === 'ready';
