/*
 * Lists the level rewards as a claim tab: allUpgrade supplies the goals, and the base tab draws
 * them with the row class and skin named here. The two listed messages lead to a redraw, which
 * also writes the role's current level above what the base does.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import * as Net from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { ClaimTab } from '../../base/ClaimTab';
import { allUpgrade } from './upLines';

export class AllUpgradeItem_IR extends ClaimRow_IR {
  declare lvLabel: Label;
  /**
   * Typed as undefined, like goBtn below, because rows of this look do without these parts.
   */
  declare descLabel?: undefined;
  declare goBtn?: undefined;
  /**
   * Gives the base row lvLabel as the place for the goal's text.
   */
  protected override get goalLabel(): Label {
    return this.lvLabel;
  }
}

/** Rewards for levels of the role. */
export class SubAllUpgradeUI extends ClaimTab {
  declare lvLabel: Label;
  protected readonly line = allUpgrade;
  protected override readonly redrawsOn: readonly number[] = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty,
  ];

  protected override getSkinName(): string {
    return 'subAllUpgradeUISkin';
  }
  protected override getItemIR(): new () => AllUpgradeItem_IR {
    return AllUpgradeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'allUpgrade_item';
  }
  protected get activityId(): number {
    return this.data.activityId;
  }
  protected override refresh(): void {
    super.refresh();
    this.lvLabel.text = RoleMgr.ins().getLv() + SN.GS('ji');
  }
}
