import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import {
  Activity_FestivalRecharge,
  Activity_HefuFestivalRecharge,
  Activity_HuiguiFestivalRecharge,
  Activity_KaifuHuaKunRecharge,
  Activity_KaifuHuaKunTarget,
  Activity_WonderfulTotalRecharge_4066,
} from '../../../ids/activities';
import { NetMsg_HEFUACTIVITY_GetHefuTotalChargeAward } from '../../../ids/netMessages';
import { Skip_Activity1163Recharge } from '../../../ids/skips';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { ActivityMgr } from '../../base/ActivityMgr';
import { HefuActivityMgr } from '../../hefu/HefuActivityMgr';
import { HefuTotalRechargeCfg } from '../../hefu/HefuTotalRechargeCfg';
import { HuiguiActivityMgr } from '../../hefu/huigui/HuiguiActivityMgr';
import { huiguiRecharge } from '../../hefu/huigui/huiguiLines';
import { HuiguiRechargeCfg } from '../../hefu/huigui/HuiguiRechargeCfg';
import { HuaKunRechargeMgr } from '../../wonderful/animals/HuaKunRechargeMgr';
import { huakunRecharge, huakunTargets } from '../../wonderful/animals/huakunLines';
import { FestivalRechargeCfg } from './FestivalRechargeCfg';

interface TotalRecharge {
  line: GoalLine;
  /** Recharged so far, in yuan. */
  rmb: () => number;
  /** The text of the amount, with PARAM for it, where it has one of its own. */
  amount?: string;
  /** A button leads to the recharge panel. */
  button?: true;
  /** The skin of its rows, where they don't lead there. */
  row?: string;
  /** The link beside the amount: its text, and where it leads. False: there is none; without a word it leads to the recharge panel. */
  link?: false | readonly [text: string, skip: number];
  /** The page shows the dates of the activity in place of the time that is left. */
  showsDates?: true;
  /** The address of the picture behind the head of the page; without one it is that of the skin. */
  ground?: () => string;
  /** What the page has on show: the first of these that is not empty. */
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
/** A line of rewards that the festival and the wonderful activities have alike. */
function atFestival(activityId: number): TotalRecharge {
  const activity = act(activityId);
  const cfg = FestivalRechargeCfg.ins();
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
      const plan = activity.plan();
      const day = activity.day();
      return { image: cfg.getShowImageUrl(plan), model: cfg.getModel(plan, day), particle: cfg.getParticle(plan, day), y: cfg.getYOffset(plan, day) };
    },
  };
}
/** While the kun awakens, the page shows what is recharged, though the targets ask for more than that. */
const whileKunAwake = { rmb: (): number => HuaKunRechargeMgr.ins().getRechargeRmb(), amount: 'tjhl_total_recharge', button: true } as const;
/** The rewards for all that is recharged during an activity, by activity. */
export const totalRecharges: Readonly<Record<number, TotalRecharge>> = {
  [Activity_FestivalRecharge]: atFestival(Activity_FestivalRecharge),
  [Activity_WonderfulTotalRecharge_4066]: atFestival(Activity_WonderfulTotalRecharge_4066),
  [Activity_KaifuHuaKunRecharge]: {
    ...whileKunAwake,
    line: huakunRecharge,
    link: false,
    ground: () => 'resource/ui/68bg/323bg03.png',
  },
  [Activity_KaifuHuaKunTarget]: {
    ...whileKunAwake,
    line: huakunTargets,
    row: 'huakun_target_item',
    link: ['n_goto_cultivate', Skip_Activity1163Recharge],
    ground: () => 'resource/ui/68bg/323bg02.png',
  },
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
