import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { show } from '../../../common/item/cellParts';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { DAY } from '../../../common/timeUnits';
import * as Net from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Label } from '../../../platform/ui/controls';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { ClaimTab } from '../../base/ClaimTab';
import type { LimitTable } from './FamilyTable';
import { yuanText } from './familyLines';

/** Without a way to the goal: the greyed draw button stands there. */
export class GreyClaimRow_IR extends ClaimRow_IR {
  protected override get notYet(): SceneNode | undefined {
    return undefined;
  }
  protected override refresh(): void {
    super.refresh();
    if (this.goBtn) this.goBtn.visible = false;
  }
}
/** A step of the growth system. */
export class UpRow_IR extends GreyClaimRow_IR {
  declare gradingLabel: Label;
  declare descLabel?: undefined;
  /** Skins have it for steps that many players take together. */
  declare personNumLabel?: Label;
  protected override get goalLabel(): Label {
    return this.gradingLabel;
  }
  protected override refresh(): void {
    super.refresh();
    show(false, this.personNumLabel);
  }
}
/** An amount to recharge. */
export class RechargeRow_IR extends ClaimRow_IR {
  declare rechargeCountLabel: Label;
  declare notDrawBtn: Button;
  declare descLabel?: undefined;
  declare goBtn?: undefined;
  protected override get notYet(): SceneNode {
    return this.notDrawBtn;
  }
  protected override get goalLabel(): Label {
    return this.rechargeCountLabel;
  }
}

/** Messages that change how far a family's targets are. */
export const targetChanges = [
  Net.NetMsg_COMMONRANK_RankActivityGet,
  Net.NetMsg_COMMONRANK_onRankActivityTaskNty,
  Net.NetMsg_COMMONRANK_onRankActivityUpgradeNty,
];

/** A page of a family, made with its activity. */
abstract class FamilyPage<Data> extends ClaimTab<Data> {
  protected readonly skin: string = 'activityListSkin';
  protected readonly row: new () => ClaimRow_IR = ClaimRow_IR;
  protected abstract readonly rowSkin: string;
  protected override readonly redrawsOn: readonly number[] = targetChanges;
  protected get activityId(): number {
    return Number(this.data);
  }
  protected override getSkinName(): string {
    return this.skin;
  }
  protected override getItemIR(): new () => ClaimRow_IR {
    return this.row;
  }
  protected override getItemSkinName(): string {
    return this.rowSkin;
  }
}

export abstract class LimitPage extends FamilyPage<number> {
  /** The table whose days end the page's countdown. */
  protected readonly cfg?: LimitTable;
  protected readonly rowSkin: string = 'minggesevenstar_item';

  /** The first plan goes on until the activity ends, later ones until the last day of today's targets. */
  protected endsWithTargets(plan: number): boolean {
    return plan !== 1;
  }
  protected override endTime(): number {
    const { activity } = this;
    const lastDay = this.endsWithTargets(activity.plan()) ? this.cfg?.getEndDay() : undefined;
    return lastDay === undefined ? activity.endTime() : activity.startTime() + lastDay * DAY;
  }
}

export abstract class UpPage<Data = number> extends FamilyPage<Data> {
  declare goUpLabel: Label;
  /** Where the growth system is: a row of the table of sources. */
  protected abstract readonly skip: number;
  protected readonly rowSkin: string = 'common_reward_item';

  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.goUpLabel, () => SysFuncSkipUtil.sysFuncSkipToUILayer(this.skip));
  }
}

export abstract class RechargePage<Data = number> extends FamilyPage<Data> {
  declare goRechargeLabel: Label;
  declare totalRechargeLabel: Label;
  protected override readonly redrawsOn: readonly number[] = [Net.NetMsg_COMMONRANK_RankActivityGet, Net.NetMsg_COMMONRANK_onRankActivityRechargeNty];
  protected override readonly skin: string = 'subCommonRechargeUISkin';
  protected readonly rowSkin: string = 'minggerecharge_item';
  /** What was recharged while the activity runs, in yuan. */
  protected abstract getRmb(): number;

  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.goRechargeLabel, VipUtil.openRechargeUI, false);
  }
  protected override refresh(): void {
    super.refresh();
    this.totalRechargeLabel.text = yuanText(this.getRmb());
  }
}
