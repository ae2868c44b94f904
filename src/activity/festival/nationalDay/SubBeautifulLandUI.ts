/*
 * Shows the cards of the activity as a grid with their count and the time left, and opens the tip
 * panel for a tapped card. The plan and the card ids are read once when the panel is built. A
 * refresh, for which redrawsOn names the messages, asks for the state of the cards, sorts fresh
 * entries and puts them into the bound collection. The rows draw from those entries, but ask
 * canActivate again for their dot.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_FestivalBeautifulLand } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { Panel_FestivalSunvoTipUI, Panel_FireworksGiftPreViewUI, Panel_SysDescScrollerUI } from '../../../ids/panels';
import { ArrayCollection, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { ActivityMgr } from '../../base/ActivityMgr';
import { BeautifulLandCfg } from './BeautifulLandCfg';
import { canActivate, isActive } from './landCards';

interface CardEntry {
  id: number;
  isActive: boolean;
  /**
   * Sort key, highest first; built in _getItemDatas.
   */
  order: number;
  activityId: number;
}
const COLUMNS = 4;
/** Cards whose item is in the bag come first, then the active ones. */
const ORDER = { ready: 10_000, active: 1000 };

export class SubBeautifulLandUI_IR extends PanelRow<CardEntry> {
  declare nameLabel: Label;
  declare iconImg: Image;
  declare noActiveImg: Image;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    // The data is read at the tap, so a row that was given another card opens the right one.
    this.bindTap(this, () => openPanel(Panel_FestivalSunvoTipUI, { id: this.data.id, activityId: this.data.activityId }));
  }
  override dataChanged(): void {
    const { id, activityId } = this.data;
    // A card without a row falls back to item 0 for its name and picture.
    const itemId = BeautifulLandCfg.ins().getCnfById(id)?.itemid ?? 0;
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    this.iconImg.source = BeautifulLandCfg.ins().getImgUrl(itemId);
    show(!this.data.isActive, this.noActiveImg);
    show(canActivate(id, activityId), this.dotImg);
  }
}

/** A collection of cards with beautiful lands. */
export class SubBeautifulLandUI extends PanelUILayer<TabData | void> {
  readonly pskinName = 'subFestivalSunvoUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_ACTIVITY_onActivityTimeChangeNty,
    Net.NetMsg_ACTIVITY_ActivityGet,
    Net.NetMsg_ACTIVITY_onHolidayGiftNty,
    Net.NetMsg_BAG_onItemChange,
  ];
  declare timeTickLabel: Label;
  declare countLabel: Label;
  /** Links to the rules and to the great prize. */
  declare descLabel: Label;
  declare rewardLabel: Label;
  declare cardScroller: Scroller;
  /**
   * These fields build on one another in this order: the plan needs the activity, and the card ids
   * need both.
   */
  private readonly activity = act(this.data?.activityId || Activity_FestivalBeautifulLand);
  private readonly plan = this.activity.plan();
  private readonly cardIds = BeautifulLandCfg.ins().getCardIds(this.plan, this.activity.id);
  private readonly cards = new ArrayCollection<CardEntry>();

  protected override initCommon(): void {
    this.bindLink(this.descLabel, () => openPanel(Panel_SysDescScrollerUI, { key: 'guoqing_beautiful_lan_desc' }));
    this.bindLink(this.rewardLabel, () => {
      const rewardData = BeautifulLandCfg.ins().getLastLvRewardByPlan(this.plan, this.activity.id);
      openPanel(Panel_FireworksGiftPreViewUI, { rewardData, tipsTxt: SN.GS('最终大奖可获得以下物品') });
    });
    const layout = new TileLayout({ requestedColumnCount: COLUMNS, horizontalGap: 8, verticalGap: 8 });
    this.bindList(this.cardScroller, { dp: this.cards, ir: SubBeautifulLandUI_IR, irsn: 'festivalSunvo_item', layout });
    this.cardScroller.scrollPolicyH = 'off';
  }
  protected override refresh(): void {
    const total = this.cardIds.length;
    const active = ActivityMgr.ins().getActivityIdList(this.activity.id).length;
    // Capped at the total, so 12 active ids for 10 cards read 10/10.
    this.countLabel.text = `${Math.min(active, total)}/${total}`;
    this.cards.replaceAll(this._getItemDatas());
    this.countdown(this.timeTickLabel, this.activity.endTime, toCountDownTimeStr_Long);
  }
  private _getItemDatas(): CardEntry[] {
    const activityId = this.activity.id;
    const entries = this.cardIds.map((id) => {
      const active = isActive(id, activityId);
      // The bonus puts the cards into bands, within which the higher id comes first. With card 2
      // ready and card 3 active, cards 1, 2 and 3 get 1, 10002 and 1003, which shows them as 2, 3,
      // 1. The bands stay apart while the ids differ by less than 1000.
      const order = id + (canActivate(id, activityId) ? ORDER.ready : 0) + (active ? ORDER.active : 0);
      return { id, isActive: active, order, activityId };
    });
    // Sorts the array that map has just made, so cardIds keeps its own order.
    return entries.sort((a, b) => b.order - a.order);
  }
}
