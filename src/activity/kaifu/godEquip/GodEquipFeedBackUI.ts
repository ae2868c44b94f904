/*
 * Adapts the common wheel of earned draws to the levels of god equipment. The base class runs the
 * wheel; this class tells it which message and dot to use, how many draws there are and which
 * steps earn them. The total level is read from the manager each time, both for the steps and for
 * the label.
 */
import { SN } from '../../../boot/SN';
import { GodEquipFeedBackCfg } from '../../../growth/god/equip/GodEquipFeedBackCfg';
import { GodEquipMgr } from '../../../growth/god/equip/GodEquipMgr';
import { Activity_KaifuGodEquipFeedBack } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { NetMsg_ACTIVITY_onTreasureNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import type { DrawSource } from '../../festival/draw/ActiveTreasureItem_IR';
import { EarnedWheelUI } from '../../festival/draw/EarnedWheelUI';
import { feedBackDraws } from './feedBackDraws';

/** A wheel that turns for those who have raised their god equipment. */
export class GodEquipFeedBackUI extends EarnedWheelUI {
  /** The levels of all god equipment that is worn, added up. */
  declare totalLvLabel: Label;
  protected readonly push = NetMsg_ACTIVITY_onTreasureNty;
  protected readonly dotType = Badge.GodEquipFeedBackDraw;

  /**
   * The activity is fixed here, so the panel can be made without arguments.
   */
  constructor() {
    super({ activityId: Activity_KaifuGodEquipFeedBack });
  }
  protected override get draws(): number {
    return feedBackDraws();
  }
  protected override get sources(): DrawSource[] {
    const totalLv = GodEquipMgr.ins().getGodEquipTotalLv();
    // Here draws is the number that the step grants, not the getter above. A step counts as
    // reached from its exact level on: with a total of 100, the step at 100 is reached and the one
    // at 150 is not.
    return GodEquipFeedBackCfg.ins()
      .getSteps(act(this.activityId).plan())
      .map(({ lv, draws }) => ({ text: SN.GS('godequip_feedback_tip').replace('LV', String(lv)), count: draws, reached: totalLv >= lv }));
  }
  protected override refresh(): void {
    super.refresh();
    this.totalLvLabel.text = String(GodEquipMgr.ins().getGodEquipTotalLv());
  }
}
