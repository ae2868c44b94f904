import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import {
  Activity_FestivalRecharge,
  Activity_HefuFestivalRecharge,
  Activity_HuiguiFestivalRecharge,
  Activity_WonderfulTotalRecharge_4066,
} from '../../../ids/activities';
import { NetMsg_HEFUACTIVITY_GetHefuTotalChargeAward } from '../../../ids/netMessages';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { ActivityMgr } from '../../base/ActivityMgr';
import { HefuActivityMgr } from '../../hefu/HefuActivityMgr';
import { HefuTotalRechargeCfg } from '../../hefu/HefuTotalRechargeCfg';
import { HuiguiActivityMgr } from '../../hefu/huigui/HuiguiActivityMgr';
import { huiguiRecharge } from '../../hefu/huigui/huiguiLines';
import { HuiguiRechargeCfg } from '../../hefu/huigui/HuiguiRechargeCfg';
import { FestivalRechargeCfg } from './FestivalRechargeCfg';

interface TotalRecharge {
  line: GoalLine;
  /** Recharged so far, in yuan. */
  rmb: () => number;
  /** Its dates stand in place of what is left of it. */
  showsDates?: true;
  /** The address of the picture behind the head of the page; without one it is that of the skin. */
  ground?: () => string;
  /** What is on show there, the first that is not empty. */
  exhibit?: () => { image?: string; model?: string; particle?: string; y: number };
}
const weights = { locked: 100_000, taken: 10_000_000 };

const hefu: GoalLine = {
  ids: () => HefuTotalRechargeCfg.ins().getAllIds(),
  state: (id) =>
    goal(HefuActivityMgr.ins().getTotalRechargeRmb(), HefuTotalRechargeCfg.ins().getRmb(id), HefuActivityMgr.ins().isGotTotalRechargeAward(id)),
  reward: (id) => HefuTotalRechargeCfg.ins().getReward(id),
  text: (id) => HefuTotalRechargeCfg.ins().getDesc(id),
  claim: (id) => claimBy(NetMsg_HEFUACTIVITY_GetHefuTotalChargeAward, { cfgId: id }),
  below: VipUtil.openRechargeUI,
  weights,
};
/** The same rewards at a festival and among the wonderful activities. */
function atFestival(activityId: number): TotalRecharge {
  const [activity, cfg] = [act(activityId), FestivalRechargeCfg.ins()];
  const rmb = (): number => ActivityMgr.ins().getFestivalRmb();
  return {
    rmb,
    line: activityLine(activity, {
      ids: () => cfg.getIdsByPlanId(activity.plan()),
      have: rmb,
      need: (id) => cfg.getRechargeMoney(id),
      reward: (id) => cfg.getReward(id),
      text: (id) => cfg.getDesc(id),
      below: VipUtil.openRechargeUI,
      weights,
    }),
    ground: () => cfg.getBgImgUrlByPlanId(activity.plan()),
    exhibit() {
      const [plan, day] = [activity.plan(), activity.day()];
      return { image: cfg.getShowImageUrl(plan), model: cfg.getModel(plan, day), particle: cfg.getParticle(plan, day), y: cfg.getYOffset(plan, day) };
    },
  };
}
/** By activity, the rewards for all that is recharged during it. pending: those of huakun */
export const totalRecharges: Readonly<Record<number, TotalRecharge>> = {
  [Activity_FestivalRecharge]: atFestival(Activity_FestivalRecharge),
  [Activity_WonderfulTotalRecharge_4066]: atFestival(Activity_WonderfulTotalRecharge_4066),
  [Activity_HefuFestivalRecharge]: {
    line: hefu,
    rmb: () => HefuActivityMgr.ins().getTotalRechargeRmb(),
    showsDates: true,
    ground: () => 'resource/ui/68bg/316bg01.png',
  },
  [Activity_HuiguiFestivalRecharge]: {
    line: huiguiRecharge,
    rmb: () => HuiguiActivityMgr.ins().getHuiguiRechargeRmb(),
    ground: () => HuiguiRechargeCfg.ins().getBgImgUrlByPlanId(),
    exhibit() {
      const cfg = HuiguiRechargeCfg.ins();
      return { image: cfg.getShowImageUrl(), model: cfg.getModel(), particle: cfg.getParticle(), y: cfg.getYOffset() };
    },
  },
};
