import { SN } from '../../boot/SN';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { NetMsg_WELFARE_onBaiwanyuanbaoNty } from '../../ids/netMessages';
import type { Label } from '../../platform/ui/controls';
import { GoalTabUI } from '../fuli/GoalTabUI';
import { FuliMillionGoldCfg } from './FuliMillionGoldCfg';
import { FuliMillionGoldMgr } from './FuliMillionGoldMgr';
import { millionGoldLine } from './millionGoldLine';

export class FuliMillionGoldItem_IR extends ClaimRow_IR {
  /** The days that the player has logged in, of those it takes. */
  declare progressLabel: Label;
  protected override get notYet(): Label {
    return this.progressLabel;
  }

  protected override refresh(): void {
    super.refresh();
    const days = `${FuliMillionGoldMgr.ins().getLoginDay()}/${FuliMillionGoldCfg.ins().getDrawDay(this.data.id)}`;
    this.progressLabel.htmlText = `(${days}${SN.GS('day')})`;
  }
}

/** Gold for the days on which the player logs in while the server is new. */
export class SubFuliMillionGoldUI extends GoalTabUI {
  readonly pskinName = 'subFuliMillionGoldUISkin';
  protected readonly line = millionGoldLine;
  protected override readonly redrawsOn = [NetMsg_WELFARE_onBaiwanyuanbaoNty];
  protected override readonly ir = FuliMillionGoldItem_IR;
  protected override readonly irsn = 'milliongold_item01';
}
