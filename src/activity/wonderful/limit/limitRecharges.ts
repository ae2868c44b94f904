/*
 * Two recharge pages built on SubBaseRechargeUI, one for the whole run of an activity and one for
 * a single day. The base draws the reward list; the classes here supply the activity, its recharge
 * line, the messages to redraw on and the item class. The daily page also shows a picture or model
 * above its rewards, drawn anew at each refresh.
 */
import { show } from '../../../common/item/cellParts';
import { showcase } from '../../../common/model/showcase';
import { Activity_LimitActivity_11001, Activity_LimitDailyRecharge } from '../../../ids/activities';
import {
  NetMsg_LIMITACTIVITY_onActivityLimitEveryDayTotalRechargeNty,
  NetMsg_LIMITACTIVITY_onActivityLimitTimeChangeNty,
  NetMsg_LIMITACTIVITY_onActivityLimitTotalRechargeNty,
} from '../../../ids/netMessages';
import type { Group, Image } from '../../../platform/ui/controls';
import type { TabData } from '../../base/activityTabs';
import { BaseRechargeItem_IR } from '../../base/BaseRechargeItem_IR';
import { limitRecharge, SubBaseRechargeUI } from '../../base/SubBaseRechargeUI';
import { LimitActivityCfg } from './LimitActivityCfg';
import { resize } from './resize';

/**
 * Both item classes add nothing to the base; they give each page an item class of its own to
 * return from getItemIR.
 */
export class LimitTotalRechargeItem_IR extends BaseRechargeItem_IR {}
export class LimitDailyRechargeItem_IR extends BaseRechargeItem_IR {}

/** Rewards for all that is recharged while the activity runs. */
export class SubLimitTotalRechargeUI extends SubBaseRechargeUI<TabData> {
  protected readonly activityId = Activity_LimitActivity_11001;
  /**
   * Fields are set in the order they are written, so activityId has to stand above this line;
   * below it, limitRecharge would get undefined.
   */
  protected readonly line = limitRecharge(this.activityId);
  protected override readonly redrawsOn = [NetMsg_LIMITACTIVITY_onActivityLimitTotalRechargeNty, NetMsg_LIMITACTIVITY_onActivityLimitTimeChangeNty];

  protected override getItemIR(): new () => LimitTotalRechargeItem_IR {
    return LimitTotalRechargeItem_IR;
  }
  protected override initCommon(): void {
    super.initCommon();
    // Done after the base set-up, so that hiding the label has the last word over it.
    show(false, this.goRechargeLabel);
  }
}

/** The row that says what stands above the rewards. */
const SHOWN = 1;
/** Rewards for what is recharged in one day. */
export class SubLimitDailyRechargeUI extends SubBaseRechargeUI<TabData> {
  declare showImg: Image;
  declare mcGrp: Group;
  declare particleGrp: Group;
  protected readonly activityId = Activity_LimitDailyRecharge;
  /**
   * Depends on activityId being set just above, as in the other page.
   */
  protected readonly line = limitRecharge(this.activityId);
  protected override readonly redrawsOn = [
    NetMsg_LIMITACTIVITY_onActivityLimitEveryDayTotalRechargeNty,
    NetMsg_LIMITACTIVITY_onActivityLimitTimeChangeNty,
  ];

  protected override getSkinName(): string {
    return 'subLimitDailyRechargeUISkin';
  }
  protected override getItemIR(): new () => LimitDailyRechargeItem_IR {
    return LimitDailyRechargeItem_IR;
  }
  protected override initCommon(): void {
    super.initCommon();
    // This page hides the button, where the page for the whole run hides the label.
    show(false, this.goRechargeBtn);
  }
  protected override refresh(): void {
    super.refresh();
    const cfg = LimitActivityCfg.ins();
    const { activityId, showImg, mcGrp, particleGrp } = this;
    const exhibit = {
      image: cfg.getDailyRechargeShowImageUrl(activityId, SHOWN),
      model: cfg.getDailyRechargeModel(activityId, SHOWN),
      particle: cfg.getDailyRechargeParticle(activityId, SHOWN),
    };
    // A scale that is missing or 0 becomes 1, since a model scaled by 0 could not be seen.
    const scales = { scale: cfg.getDailyRechargeScaleX(activityId, SHOWN) || 1, scaleY: cfg.getDailyRechargeScaleY(activityId, SHOWN) || 1 };
    // Comes before showcase, which centres a picture by the width it finds.
    resize(showImg, cfg.getDailyRechargeShowImageW(activityId, SHOWN), cfg.getDailyRechargeShowImageH(activityId, SHOWN));
    // The scales are passed on only when the row has no picture; a picture gets its size from the
    // line above instead.
    showcase({ image: showImg, model: mcGrp, particle: particleGrp }, exhibit, exhibit.image ? {} : scales);
  }
}
