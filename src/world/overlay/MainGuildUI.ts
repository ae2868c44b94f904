/*
 * Shows the controls of the guild map and keeps two task rows up to date. initCommon binds the
 * buttons and builds one GuildTaskRow for the collecting task and one for the monster task;
 * rowParts hands each row its own set of controls. After that the rows do the drawing: refresh
 * merely passes the call on to them, and redrawsOn names the push that the base class is given for
 * a redraw.
 */
import type { ItemCell } from '../../common/item/ItemCell';
import { MapTask_Collect, MapTask_Monster } from '../../guild/activity/GuildMapTaskCfg';
import { Badge } from '../../ids/badges';
import { NetMsg_GUILD_onGuildMapTaskNty } from '../../ids/netMessages';
import { Panel_GuildCallUI, Panel_GuildConvertUI } from '../../ids/panels';
import type { Button, CheckBox, Group, Image, Label } from '../../platform/ui/controls';
import { type GuildTaskParts, GuildTaskRow } from './GuildTaskRow';
import { leaveSpecialMap } from './overlayParts';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** The guild's own map: its two tasks, the guild call and the guild's shop. */
export class MainGuildUI extends SpecialMapOverlay {
  readonly pskinName = 'mainGuildUISkin';
  protected override readonly redrawsOn = [NetMsg_GUILD_onGuildMapTaskNty];
  /**
   * `declare` emits no field, so nothing here resets a control that was assigned before this
   * class's own initialisers run.
   */
  declare rightSysGrp: Group;
  declare callBtn: Button;
  declare buyBtn: Button;
  declare returnBtn: Button;
  declare tipGrp: Group;
  declare taskGrp: Group;
  declare collectNameLabel: Label;
  declare collectRewardItem1: ItemCell;
  declare collectRewardItem2: ItemCell;
  declare collectRewardItem3: ItemCell;
  declare collectResetBtn: Button;
  declare collectDrawBtn: Button;
  declare collectOneKeyBtn: Button;
  declare collectCostImg: Image;
  declare collectCostLabel: Label;
  declare collectAutoCheck: CheckBox;
  declare collectAutoLabel: Label;
  declare monNameLabel: Label;
  declare monRewardItem1: ItemCell;
  declare monRewardItem2: ItemCell;
  declare monRewardItem3: ItemCell;
  declare monResetBtn: Button;
  declare monDrawBtn: Button;
  declare monOneKeyBtn: Button;
  declare monCostImg: Image;
  declare monCostLabel: Label;
  declare monAutoCheck: CheckBox;
  declare monAutoLabel: Label;
  /**
   * Empty until initCommon, so a refresh that came earlier would loop over nothing.
   */
  private rows: readonly GuildTaskRow[] = [];

  protected groups(): OverlayGroups {
    const { rightSysGrp, taskGrp, tipGrp } = this;
    return {
      right: [rightSysGrp],
      centre: [tipGrp],
      bottom: [rightSysGrp, taskGrp, tipGrp],
      hidden: [rightSysGrp, taskGrp, tipGrp],
      ignoresIdleFights: true,
    };
  }
  protected override initCommon(): void {
    this.initSubCollectingUI();
    this.bindPanel(this.callBtn, Panel_GuildCallUI);
    this.bindPanel(this.buyBtn, Panel_GuildConvertUI);
    this.bindTap(this.returnBtn, leaveSpecialMap);
    // rowParts reads the controls at once, so they must exist by now; building the rows in a field
    // initialiser would ask for that sooner.
    this.rows = [new GuildTaskRow(this, MapTask_Collect, this.rowParts('collect')), new GuildTaskRow(this, MapTask_Monster, this.rowParts('mon'))];
  }
  protected override regDots(): void {
    this.regDot(Badge.GuildMapBuy, this.buyBtn);
  }
  /**
   * Puts the field names together from the prefix: 'mon' gives monNameLabel, monRewardItem1 and so
   * on. Both sets of fields must therefore keep the same endings, and a new part needs a field for
   * each prefix.
   */
  private rowParts(name: 'collect' | 'mon'): GuildTaskParts {
    return {
      nameLabel: this[`${name}NameLabel`],
      rewards: [this[`${name}RewardItem1`], this[`${name}RewardItem2`], this[`${name}RewardItem3`]],
      resetBtn: this[`${name}ResetBtn`],
      drawBtn: this[`${name}DrawBtn`],
      oneKeyBtn: this[`${name}OneKeyBtn`],
      costImg: this[`${name}CostImg`],
      costLabel: this[`${name}CostLabel`],
      autoCheck: this[`${name}AutoCheck`],
      autoLabel: this[`${name}AutoLabel`],
    };
  }
  protected override refresh(): void {
    for (const row of this.rows) row.refresh();
  }
}
