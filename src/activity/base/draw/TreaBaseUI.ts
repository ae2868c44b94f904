import { openPanel } from '../../../common/openPanel';
import { AttrType_GoldBind } from '../../../ids/attrTypes';
import * as Activity from '../../../ids/activities';
import { DrawCost_Gold, DrawCost_GoldBind } from '../../../ids/drawCosts';
import { Panel_SysDescScrollerUI } from '../../../ids/panels';
import { payGold } from '../../../shop/pay';
import { act, type ActivityHandle } from '../act';
import { leaveWith } from '../leaveWith';
import { TreaMgr, type WheelData } from './TreaMgr';
import { type Place, WheelBaseUI } from './WheelBaseUI';

/** On these wheels the server is asked first and the pointer then runs to the prize; on the others the pointer runs first. */
const pointerWheels: readonly number[] = [
  Activity.Activity_KaifuQueenCome,
  Activity.Activity_Treasure2001,
  Activity.Activity_TreasureAwakeTreasure,
  Activity.Activity_BgXiyouTreasure,
  Activity.Activity_FestivalXiyouTreasure,
  Activity.Activity_KaifuXiyouTreasure,
  Activity.Activity_FestivalNationalActiveTreasure,
  Activity.Activity_WonderfulActiveTreasure,
  Activity.Activity_TreasureFlyEquip,
  Activity.Activity_WonderfulFlyTreasure,
  Activity.Activity_HefuTreasure,
  Activity.Activity_WonderfulHeTiTreasure,
  Activity.Activity_KaifuHeTiTreasure,
];

/** One of the wheels that come and go with an activity. Each adds its buttons. */
export abstract class TreaBaseUI extends WheelBaseUI<{ activityId: number }> {
  readonly pskinName = this.wheelData.skName;
  readonly activityId = this.wheelData.activityId;
  readonly goldbindCost = this.price(DrawCost_GoldBind, 1);
  readonly goldCostOne = this.price(DrawCost_Gold, 1);
  readonly goldCostTen = this.price(DrawCost_Gold, 10);

  /** The activity whose times tell how long the wheel turns. */
  protected get activity(): ActivityHandle {
    return act(this.data.activityId);
  }
  private get wheelData(): WheelData {
    return TreaMgr.ins().getData(this.data.activityId);
  }
  /** The price of so many draws; nothing for a number that is not sold. */
  private price(costType: number, count: number): number | undefined {
    return this.wheelData.cost[`${costType}-${count}`] || undefined;
  }
  protected override get places(): Place[] {
    const { rewardData, effectArr } = this.wheelData;
    return rewardData.map((reward, slot) => ({ reward, light: Number(effectArr.includes(slot)) }));
  }
  protected override get asksFirst(): boolean {
    return pointerWheels.includes(this.activityId);
  }
  protected override openRules(): void {
    openPanel(Panel_SysDescScrollerUI, { key: this.wheelData.descKey });
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    leaveWith(this, this.activity, { goesOver: true });
  }

  /** Draws, unless the player can't pay. `skipGoldCheck`: tickets pay for it. */
  treasure(costType: number, count: number, skipGoldCheck = false): void {
    if (this.treasureLock) return;
    const turn = (): void => this.turn(costType, count);
    if (costType === DrawCost_GoldBind) payGold(this.goldbindCost, turn, { purse: AttrType_GoldBind });
    else if (costType === DrawCost_Gold && !skipGoldCheck) payGold(count === 1 ? this.goldCostOne : this.goldCostTen, turn);
    else turn();
  }
}
