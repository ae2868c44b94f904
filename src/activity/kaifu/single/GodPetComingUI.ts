/*
 * Shows gold rewards that can run under two activity ids, merged into one list. Each id has its
 * own GoalLine and its own gold total; rowsOf turns a line into entries, getRows joins the two
 * lists, and GodPetComingItem_IR draws an entry. The activity handle is built from both ids, and
 * the id it reports decides which total refresh() writes above the list. The messages in redrawsOn
 * and the open changes bring the page up to date, since rows depend on claims, on gold and on
 * whether an activity is open.
 */
import type { BgComp } from '../../../boot/ui/BgComp';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { anyReady, type ClaimEntry, claimRows, type GoalLine } from '../../../common/claim/GoalLine';
import { sortBy } from '../../../common/lists/sortBy';
import { Activity_BgGodPetComing, Activity_KaifuGodPetComing } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { act, type ActivityHandle } from '../../base/act';
import { ActivityListTab } from '../../base/ActivityListTab';
import { openChanges } from '../../base/CommonActivityHubUI';
import { GodPetComingMgr } from './GodPetComingMgr';
import { godPetOfList, godPetOfOpening } from './godPetLines';

/** An amount of gold. */
export class GodPetComingItem_IR extends ClaimRow_IR {
  /**
   * The declare lines emit no code; they give the inherited parts their types for this skin, where
   * undefined stands for a part that the row doesn't have.
   */
  declare goldLabel: Label;
  declare descLabel?: undefined;
  declare goBtn?: undefined;
  /**
   * What the base class writes to goalLabel lands in goldLabel, so the goal text needs no drawing
   * code here.
   */
  protected override get goalLabel(): Label {
    return this.goldLabel;
  }
}

/** The rows of a line. Those of an activity that has ended stay while one can be claimed, as the badge calls for it. */
const rowsOf = (activityId: number, line: GoalLine): ClaimEntry[] => (act(activityId).isOpen() || anyReady(line) ? claimRows(line) : []);

/** What the player gets for gold while the god pet comes. */
export class GodPetComingUI extends ActivityListTab<ClaimEntry, void> {
  declare bgComp?: BgComp;
  declare goldLabel: Label;
  protected override readonly redrawsOn = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_ACTIVITY_ActivityGet,
    Net.NetMsg_KAIFUACTIVITY_onKaifuGodPetComingInfoNty,
    Net.NetMsg_ACTIVITY_onGodPetComingInfoNty,
    ...openChanges,
  ];

  /**
   * Follows the handle at the time of reading, so it must not be kept across a change of the
   * running activity.
   */
  protected get activityId(): number {
    return this.activity.id;
  }
  protected override get activity(): ActivityHandle {
    return act(Activity_KaifuGodPetComing, Activity_BgGodPetComing);
  }
  protected override getSkinName(): string {
    return 'godPetComingUISkin';
  }
  protected getItemIR(): new () => GodPetComingItem_IR {
    return GodPetComingItem_IR;
  }
  protected getItemSkinName(): string {
    return 'godpetcoming_item01';
  }
  /**
   * The lists are joined first and sorted afterwards: sorting each list alone would leave taken
   * rows of the first above open rows of the second. The key is 1 for a taken row and 0 for the
   * others, so states of 0, 1, 0 come out as 0, 0, 1.
   */
  protected getRows(): ClaimEntry[] {
    const rows = [...rowsOf(Activity_KaifuGodPetComing, godPetOfOpening), ...rowsOf(Activity_BgGodPetComing, godPetOfList)];
    return sortBy(rows, ({ line, id }) => Number(line.state(id) === 'taken')); // those of both lists stand last
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
  }
  protected override refresh(): void {
    super.refresh();
    const mgr = GodPetComingMgr.ins();
    // The totals of the two ids are separate, so the one that belongs to the reported id has to be
    // picked.
    this.goldLabel.text = String(this.activityId === Activity_KaifuGodPetComing ? mgr.getGold() : mgr.getGodPetGold());
  }
}
