/*
 * Draws the tab where points of a festival are exchanged for rewards, as a grid of two columns
 * with the point total and a showcase next to it. The activity id settled at construction picks
 * the goal line, the config rows and the manager record, so one class serves several activities.
 * ClaimTab delivers the reward rows, getRows pads them to a full line, and the item renderer hides
 * the padding again by its id.
 */
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import type { ClaimEntry } from '../../../common/claim/GoalLine';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { openPanel } from '../../../common/openPanel';
import { showcase } from '../../../common/model/showcase';
import { Activity_FestivalNationalDayHigh } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onGuoqingHaidianNty } from '../../../ids/netMessages';
import { Panel_NationalHighDescUI } from '../../../ids/panels';
import type { Button, Group, ItemRenderer, Label } from '../../../platform/ui/controls';
import { type Layout, TileLayout } from '../../../platform/ui/layouts';
import type { TabData } from '../../base/activityTabs';
import { ClaimTab } from '../../base/ClaimTab';
import { NationalDayHighCfg } from './NationalDayHighCfg';
import { NationalDayHighMgr } from './NationalDayHighMgr';
import { nationalHigh } from './nationalLines';

const COLUMNS = 2;
/**
 * Marks a padding row; it must stay outside the ids that the config gives out, or a real reward
 * would be hidden.
 */
const EMPTY = -1;

/** A station on the way to the highest point. */
export class NationalDayHighPointItem extends ClaimRow_IR {
  declare itemGrp: Group;
  declare targetLabel: Label;
  declare rechargeBtn: Button;
  declare descLabel?: undefined;
  declare goBtn?: undefined;
  declare notDrawBtn?: undefined;
  protected override readonly strip = { irsn: 'reward_auxitem02', gap: 8, columns: 2, ir: RewardAuxItem_IR };

  protected override get notYet(): Button {
    return this.rechargeBtn;
  }
  protected override get goalLabel(): Label {
    return this.targetLabel;
  }
  protected override refresh(): void {
    // The group is set on each refresh, in both directions, so a renderer that showed padding can
    // show a reward later. The base drawing is skipped for padding, as there is no reward behind
    // its id.
    this.itemGrp.visible = this.data.id !== EMPTY;
    if (this.itemGrp.visible) super.refresh();
  }
}

/** Points for recharges and tasks during a festival. */
export class SubNationalDayHighUI extends ClaimTab<TabData | void> {
  declare pointLabel: Label;
  declare showGrp: Group;
  declare viewDescLabel: Label;
  /**
   * Must stay above line, whose initialiser reads it. A missing id and 0 both fall back to the
   * festival activity.
   */
  protected readonly activityId = this.data?.activityId || Activity_FestivalNationalDayHigh;
  protected readonly line = nationalHigh(this.activityId);
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onGuoqingHaidianNty];

  protected override getSkinName(): string {
    return 'subNationalDayHighUISkin';
  }
  protected override getItemIR(): new () => ItemRenderer<ClaimEntry> {
    return NationalDayHighPointItem;
  }
  protected override getItemSkinName(): string {
    return 'resource/custom_skins/item/nationalDayHigh_item.exml';
  }
  protected override getLayout(): Layout {
    return new TileLayout({ requestedColumnCount: COLUMNS, horizontalGap: 8, verticalGap: 8 });
  }
  /** The rows with rewards; the last line is filled up with empty ones. */
  protected override getRows(): ClaimEntry[] {
    const rows = super.getRows();
    // Five rows leave 5 % 2 = 1, so one filler makes six; four rows or none stay as they are. A
    // single filler completes the line only while COLUMNS is 2.
    return rows.length % COLUMNS ? [...rows, { line: this.line, id: EMPTY }] : rows;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.viewDescLabel, () => openPanel(Panel_NationalHighDescUI, { activityId: this.activityId }));
    const cfg = NationalDayHighCfg.ins();
    const { activityId } = this;
    const [model, y = 0] = cfg.getModel(activityId);
    const [particle, particleY = 0] = cfg.getParticle(activityId);
    // The offset of the model wins when there is one; that of the particle counts only without a
    // model. Either offset is 0 if the config leaves it out.
    showcase(this.showGrp, { model, particle }, { y: model ? y : particleY });
  }
  protected override refresh(): void {
    super.refresh();
    this.pointLabel.text = String(NationalDayHighMgr.ins().getHighPoint(this.activityId));
  }
}
