/*
 * Shows rewards that depend on how many players have recharged, split by group size. A strip of
 * sizes holds the choice, the goal line is derived from that choice, and the reward list is drawn
 * from the line. The count of players comes from the server: it is asked for on entering the tab,
 * after a recharge of the player and at a fixed interval. The answer comes under the same message
 * id, which is among those that redraw the page, so refresh then writes the new count.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { SN } from '../../boot/SN';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { anyReady, type GoalLine } from '../../common/claim/GoalLine';
import { IconStrip } from '../../common/lists/IconStrip';
import { Activity_KaifuGroupRecharge } from '../../ids/activities';
import * as Net from '../../ids/netMessages';
import { type Image, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { ClaimTab } from '../base/ClaimTab';
import { groupRecharge } from './groupRecharge';
import { GroupRechargeCfg } from './GroupRechargeCfg';
import { GroupRechargeMgr } from './targets/GroupRechargeMgr';

interface GroupEntry {
  /** How many players have to recharge. */
  id: number;
  sel: boolean;
}
/** A size to choose from. */
export class GroupRechargeGroupItem_IR extends ItemRenderer<GroupEntry> {
  declare nameLabel: Label;
  declare tabImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    this.nameLabel.text = SN.GS('kaifu_group_recharge_count').replace('NUM', String(id));
    this.tabImg.source = sel ? '131yeqian5' : '131yeqian6';
    // The dot is looked up while drawing and is not kept in the entry, so a change shows only once
    // the entry is drawn again; onDotsChanged sees to that.
    this.dotImg.visible = DotUtil.isGroupRechargeDotActive(id);
  }
}
export class GroupRechargeItem_IR extends ClaimRow_IR {}

/** Seconds after which others may have recharged. */
const ASK_AGAIN = 60;

/** The more players of the server recharge today, the more there is for each. */
export class SubGroupRechargeUI extends ClaimTab {
  declare groupScroller: Scroller;
  declare rechargeCountLabel: Label;
  protected readonly activityId = Activity_KaifuGroupRecharge;
  protected override readonly redrawsOn = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_KAIFUACTIVITY_KaifuGroupRecharge,
    Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty,
    Net.NetMsg_RECHARGE_RechargeRmbNty,
  ];
  private groups!: IconStrip<GroupEntry>;

  /**
   * A getter and not a field, because the goals change with the chosen size. It reads the strip,
   * so it must not be used before initCommon has made one.
   */
  protected get line(): GoalLine {
    return groupRecharge(this.groups.selected);
  }
  protected override getSkinName(): string {
    return 'subGroupRechargeUISkin';
  }
  protected override getItemIR(): new () => GroupRechargeItem_IR {
    return GroupRechargeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'grouprecharge_item01';
  }

  protected override initCommon(): void {
    super.initCommon();
    this.groups = new IconStrip(this, {
      scroller: this.groupScroller,
      ir: GroupRechargeGroupItem_IR,
      irsn: 'grouprecharge_groupitem01',
      gap: 6,
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.selectGroup(id),
    });
    const counts = GroupRechargeCfg.ins().getAllCount();
    // Opens on the first size that has a reward ready, else on the first size of the table, else
    // on 0 if the table is empty. With sizes 5, 10 and 20 and a reward ready only for 10, the
    // choice is 10.
    this.groups.show(counts, counts.find((count) => anyReady(groupRecharge(count))) ?? counts[0] ?? 0);
    this.poll(ASK_AGAIN, () => this.askCount());
  }
  override onSubTabIn(): void {
    this.askCount();
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(Net.NetMsg_RECHARGE_RechargeRmbNty, () => this.askCount()); // the player may be one more
  }
  private askCount(): void {
    this.requestMsg(Net.NetMsg_KAIFUACTIVITY_KaifuGroupRecharge, undefined);
  }
  /**
   * The choice has to move first: line is worked out from it, so a list drawn earlier would still
   * show the goals of the former size.
   */
  private selectGroup(count: number): void {
    this.groups.selected = count;
    this.refreshRewardScroller();
  }
  protected override refresh(): void {
    super.refresh();
    this.rechargeCountLabel.text = String(GroupRechargeMgr.ins().getRechargeCount());
  }
  /**
   * Hands the strip the sizes it already has, just to draw them anew with their present dots. No
   * size is named, as a change of dots is no reason to pick another one.
   */
  protected override onDotsChanged(): void {
    this.groups.show(this.groups.ids);
  }
}
