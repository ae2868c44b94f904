/*
 * Shows a strip of daily amounts and, for the chosen one, the rewards for keeping it up several
 * days in a row. The table rows are grouped by amount, the strip's selection picks one group, and
 * that group becomes a goal line from which the list entries are made. The selection lives in the
 * strip alone, so the strip has to be settled before the list is drawn. Progress and claims come
 * from SchoolOpenContinueRechargeMgr.
 */
import { PanelRow } from '../../../app/PanelRow';
import { StrUtil } from '../../../boot/StrUtil';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { type ClaimEntry, claimRows, type GoalLine } from '../../../common/claim/GoalLine';
import { IconStrip } from '../../../common/lists/IconStrip';
import { Activity_FestivalSchoolOpenContinueRecharge } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_FESTIVALSCHOOLOPEN_onKaixueContinueRechargeNty } from '../../../ids/netMessages';
import type { Button, Image, ItemRenderer, Label, Scroller } from '../../../platform/ui/controls';
import type { TabData } from '../../base/activityTabs';
import { ClaimTab } from '../../base/ClaimTab';
import { SchoolOpenContinueRechargeCfg } from './SchoolOpenContinueRechargeCfg';
import { SchoolOpenContinueRechargeMgr } from './SchoolOpenContinueRechargeMgr';
import { schoolRecharge } from './schoolRecharge';

interface Tier {
  /** The amount that the row is about. */
  id: number;
  sel: boolean;
  /** The table rows of that amount. */
  tids: readonly number[];
}

/** An amount to recharge each day. */
export class SchoolOpenContinueRechChose_IR extends PanelRow<Tier> {
  /**
   * Declared without a value on purpose: a real field would be set to undefined after the base
   * constructor has run and could wipe what was put there.
   */
  declare selImg: Image;
  declare infoLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { sel, tids } = this.data;
    // The rows of a tier all have the same amount, so the first one can speak for the rest.
    const [first = 0] = tids;
    this.selImg.visible = sel;
    this.infoLabel.text = StrUtil.ins().getParamStr('schoolopen_continuerech_to_rech', SchoolOpenContinueRechargeCfg.ins().getRmb(first));
    this.dotImg.visible = SchoolOpenContinueRechargeMgr.ins().isCanDraw(tids);
  }
}
/** So many days in a row with that amount. */
export class SchoolOpenContinueRechItem_IR extends ClaimRow_IR {
  declare desLabel: Label;
  declare notDrawBtn: Button;
  declare descLabel?: undefined;
  declare goBtn?: undefined;
  protected override readonly opensPacks = false;
  protected override get goalLabel(): Label {
    return this.desLabel;
  }
}

/** Rewards for recharging on several days in a row while school begins. */
export class SubSchoolOpenContinueRechUI extends ClaimTab<TabData | void> {
  declare todayLabel: Label;
  declare tierScroller: Scroller;
  /**
   * Wonderful activities open the same page with their own id in the data. With no data, or an id
   * of 0, the festival activity is meant.
   */
  protected readonly activityId = this.data?.activityId || Activity_FestivalSchoolOpenContinueRecharge;
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_FESTIVALSCHOOLOPEN_onKaixueContinueRechargeNty];
  private tiers!: IconStrip<Tier>;

  /**
   * Grouped anew at each read, because the ids depend on the plan and the day of the activity.
   */
  private get idsByAmount(): Record<number, number[]> {
    return SchoolOpenContinueRechargeCfg.ins().getTypeObj(this.activityId);
  }
  /**
   * A getter, so that it follows the selection; an amount that has no rows gives an empty line.
   */
  protected get line(): GoalLine {
    return schoolRecharge(this.activityId, this.idsByAmount[this.tiers.selected] ?? []);
  }
  protected override getSkinName(): string {
    return 'subSchoolOpenContinueRechUISkin';
  }
  protected override getItemIR(): new () => ItemRenderer<ClaimEntry> {
    return SchoolOpenContinueRechItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'schoolOpenContinueRech_item';
  }
  protected override getRows(): ClaimEntry[] {
    return claimRows(this.line);
  }
  protected override initCommon(): void {
    super.initCommon();
    this.tiers = new IconStrip<Tier>(this, {
      scroller: this.tierScroller,
      ir: SchoolOpenContinueRechChose_IR,
      irsn: 'schoolOpenContinueRechChose_item',
      item: (id, sel) => ({ id, sel, tids: this.idsByAmount[id] ?? [] }),
      picked: (id) => {
        this.tiers.selected = id;
        this.refresh();
      },
      gap: 8,
    });
  }
  protected override refresh(): void {
    const amounts = Object.keys(this.idsByAmount).map(Number);
    // Keeps the player's choice while the table still has it, and otherwise takes the smallest
    // amount: number-like keys come in rising order, so rows of 30 and 6 yuan give 6 first.
    this.tiers.show(amounts, amounts.includes(this.tiers.selected) ? this.tiers.selected : amounts[0]);
    // Comes after the strip is shown, since getRows reads the selected amount.
    super.refresh();
    this.todayLabel.text = String(SchoolOpenContinueRechargeMgr.ins().getTodayRech());
  }
}
