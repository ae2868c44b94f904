/*
 * Two views of caught fish: the role's own, counted out of the bag, and another fisher's, as
 * `KuafuFisheryMgr` last stored it. The first redraws when the bag changes. The second redraws
 * once a request to take a fish is answered, and sends no request to look by itself, so the fish
 * list must be in the manager before it opens.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { getFcValueStr } from '../../common/uiFormat';
import { NetMsg_BAG_onItemChange, NetMsg_KUAFUFISHERY_FishingGet } from '../../ids/netMessages';
import { ArrayCollection, type Label, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { KuafuFisheryBagItem_IR, KuafuFisheryLookItem_IR } from './fisheryRows';
import { KuafuFisheryMgr } from './KuafuFisheryMgr';
import { KuafuFisheryUtil } from './KuafuFisheryUtil';

/**
 * Makes a new layout for each list, so that the two panels don't share one.
 */
const layout = (): TileLayout => new TileLayout({ requestedColumnCount: 4, horizontalGap: 14, verticalGap: 12 });

/** What the role has caught. */
export class KuafuFisheryCreelUI extends PanelUILayer {
  readonly pskinName = 'kuafuFisheryCreelUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare fishScroller: Scroller;
  declare emptyLabel: Label;
  private readonly fish = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.fishScroller, { dp: this.fish, ir: KuafuFisheryBagItem_IR, irsn: 'kuafufishery_bag_item', layout: layout() });
  }
  protected override refresh(): void {
    this.fish.source = KuafuFisheryUtil.getBagFishList();
    this.emptyLabel.visible = !this.fish.length;
  }
}

/** Somebody else's creel, from which one may take. */
export class KuafuFisheryLookUI extends PanelUILayer<{ roleId: number; nameStr: string }> {
  readonly pskinName = 'kuafuFisheryLookUISkin';
  declare bgComp?: BgComp;
  declare fishScroller: Scroller;
  declare emptyLabel: Label;
  declare nameLabel: Label;
  declare fcLabel: Label;
  private readonly fish = new ArrayCollection<{ itemId: number; take: () => void }>();
  /** The server knows the fish by their places, which change with each one taken. */
  private asked = false;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.fishScroller, { dp: this.fish, ir: KuafuFisheryLookItem_IR, irsn: 'kuafufishery_look_item', layout: layout() });
    this.nameLabel.text = this.data.nameStr;
  }
  protected override refresh(): void {
    const mgr = KuafuFisheryMgr.ins();
    this.fcLabel.text = getFcValueStr(mgr.getRoleFc());
    // The place is fixed when the row is made. If fish 1 of three is taken, the one at 2 moves to
    // 1, so the rows must be built anew before the next request.
    this.fish.source = mgr.getRoleFishList().map((itemId, fishIndex) => ({ itemId, take: () => this.take(fishIndex) }));
    this.emptyLabel.visible = !this.fish.length;
  }
  private take(fishIndex: number): void {
    // A tap while a request is on its way is dropped, as its place may no longer be right.
    if (this.asked) return;
    this.asked = true;
    // Passed for both outcomes, so that a failed request doesn't leave the panel locked. By the
    // time of a good reply the manager holds the new list, which `refresh` then reads.
    const answered = (): void => {
      this.asked = false;
      this.refresh();
    };
    this.requestMsg(NetMsg_KUAFUFISHERY_FishingGet, { fishIndex }, answered, answered);
  }
}
