/*
 * Lists goals with their rewards, under pictures that follow the activity's plan. The rows come
 * from the shared line strongestFaXiang and are redrawn on the message in redrawsOn; the pictures
 * are chosen during set-up, by way of a theme that the plan's id leads to.
 */
import { Activity_WonderfulStrongestFaXiang } from '../../../ids/activities';
import { NetMsg_STRONGESTFAXIANG_Nty30597 } from '../../../ids/netMessages';
import type { Image } from '../../../platform/ui/controls';
import { planOf } from '../../base/ActivityTimes';
import { ClaimTab } from '../../base/ClaimTab';
import { UpRow_IR } from '../../kaifu/rank/GoalPages';
import { strongestFaXiang } from './goalLines';
import { StrongestFaXiangCfg } from './StrongestFaXiangCfg';

export class StrongestFaXiangItem_IR extends UpRow_IR {}

/** Goals in the growth system that a plan names. */
export class SubStrongestFaXiangUI extends ClaimTab {
  declare TittleImg: Image;
  declare DescImg: Image;
  protected readonly line = strongestFaXiang;
  protected override readonly redrawsOn = [NetMsg_STRONGESTFAXIANG_Nty30597];

  protected get activityId(): number {
    return this.data?.activityId || Activity_WonderfulStrongestFaXiang;
  }
  protected override getSkinName(): string {
    return 'subStrongestFaXiangUISkin';
  }
  protected override getItemIR(): new () => StrongestFaXiangItem_IR {
    return StrongestFaXiangItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'common_reward_item';
  }
  protected override initCommon(): void {
    super.initCommon();
    const cfg = StrongestFaXiangCfg.ins();
    // Both pictures are looked up from this one theme, so title and description cannot come from
    // different ones.
    const theme = cfg.getTypeByPlanId(planOf(Activity_WonderfulStrongestFaXiang));
    this.TittleImg.source = cfg.getTittleImgByType(theme);
    this.DescImg.source = cfg.getDescImgByType(theme);
  }
}
