/*
 * Shows the single payment rewards as a tab whose rows carry the amount as a picture. The tab
 * settles on one activity when it is built and makes its line from it; the base classes draw the
 * rows. The pushes named in redrawsOn bring new counts to the screen.
 */
import type { BgComp } from '../../../boot/ui/BgComp';
import { Activity_KaifuSingleRecharge } from '../../../ids/activities';
import { NetMsg_RECHARGE_RechargeRmbNty, NetMsg_SINGLERECHARGE_onSingleRechargeNty } from '../../../ids/netMessages';
import type { Image } from '../../../platform/ui/controls';
import { SingleRechargeRow_IR, SingleRechargeTab } from '../../base/SingleRechargeTab';
import { singleRechargeGifts } from './giftLines';
import { SingleRechargeUtil } from './SingleRechargeUtil';

export class SingleRechargeItem_IR extends SingleRechargeRow_IR {
  /** The amount, as a lettering. */
  declare descImg: Image;

  protected override refresh(): void {
    super.refresh();
    // 98 yuan is second among the lettered amounts and gives the picture ending in 02; an amount
    // without lettering gives an empty source.
    this.descImg.source = SingleRechargeUtil.getTitleImg(this.data.line.rmb(this.data.id));
  }
}

/** Rewards for single payments while the server is new. */
export class SingleRechargeActivityUI extends SingleRechargeTab {
  declare bgComp?: BgComp;
  /**
   * Must stay above line, which reads it while the fields are initialised. An id of 0 also falls
   * through, so with neither activity running the first one still serves.
   */
  protected readonly activityId = this.data?.activityId || SingleRechargeUtil.getRealActId() || Activity_KaifuSingleRecharge;
  protected readonly line = singleRechargeGifts(this.activityId);
  protected override readonly redrawsOn = [NetMsg_RECHARGE_RechargeRmbNty, NetMsg_SINGLERECHARGE_onSingleRechargeNty];

  protected override getSkinName(): string {
    return 'singleRechargeUISkin';
  }
  protected override getItemIR(): new () => SingleRechargeItem_IR {
    return SingleRechargeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'singlerecharge_item';
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
  }
}
