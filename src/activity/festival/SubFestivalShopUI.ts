/*
 * Lists the goods of a festival and sells each for gold. The page picks the ids by the activity's
 * plan and day and gives a row only an id and its activity; the row reads texts, prices and
 * rewards from `goods` itself. What is bought is known to `ActivityMgr` alone, and `isBought`
 * decides both the order of the list and whether a row shows its button.
 */
import { PanelRow } from '../../app/PanelRow';
import { show } from '../../common/item/cellParts';
import type { RewardList } from '../../common/item/records';
import { RewardAuxItem_IR } from '../../common/item/rewardCells';
import { rewardStrip } from '../../common/item/rewardStrip';
import { sortBy } from '../../common/lists/sortBy';
import { Activity_FestivalShop, Activity_WonderfulFestivalShop } from '../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet } from '../../ids/netMessages';
import { single } from '../../platform/single';
import type { Button, Image, ItemRenderer, Label, Scroller } from '../../platform/ui/controls';
import { payGold } from '../../shop/pay';
import { ActivityListTab } from '../base/ActivityListTab';
import type { TabData } from '../base/activityTabs';
import { ActivityMgr } from '../base/ActivityMgr';
import { PlanTable } from '../base/PlanTable';
import { FestivalActivityUtil } from './FestivalActivityUtil';

interface Goods {
  reward: RewardList;
  desc: string;
  /** The price in gold at the festival, and without it. */
  price: number;
  old_price: number;
}
/**
 * The activity travels with the id because one table serves two activities, while purchases are
 * looked up by activity and id together.
 */
interface Entry {
  id: number;
  activityId: number;
}
/** What a festival sells, each thing once. */
const goods = single(() => new PlanTable<Goods>('festival_shop', [Activity_FestivalShop, Activity_WonderfulFestivalShop]));
const isBought = ({ id, activityId }: Entry): boolean => ActivityMgr.ins().isInActivityIdList(activityId, id);

export class FestivalShopItem_IR extends PanelRow<Entry> {
  declare descLabel: Label;
  declare oldPriceLabel: Label;
  declare priceLabel: Label;
  declare rewardScroller: Scroller;
  declare buyBtn: Button;
  declare hasBuyImg: Image;

  protected override onUIComplete(): void {
    this.bindTap(this.buyBtn, () => this.buy());
  }
  private buy(): void {
    const { id: cfgId, activityId } = this.data;
    // The request waits for the callback of `payGold`. Its ids are taken at the tap, so a row that
    // gets other data in the meantime still requests what was tapped.
    payGold(goods().cell(cfgId, 'price'), () => this.requestOnce(NetMsg_ACTIVITY_ActivityGet, { activityId, cfgId }));
  }
  override dataChanged(): void {
    const { id } = this.data;
    // Each label is set even when the table has no value, so that nothing of a former entry stays
    // when the row gets new data.
    this.descLabel.text = goods().cell(id, 'desc') ?? '';
    this.oldPriceLabel.text = String(goods().cell(id, 'old_price') ?? '');
    this.priceLabel.text = String(goods().cell(id, 'price') ?? '');
    rewardStrip(this.rewardScroller, goods().cell(id, 'reward') ?? [], { irsn: 'reward_auxitem08', ir: RewardAuxItem_IR, gap: 8 });
    show(!isBought(this.data), this.buyBtn);
    show(isBought(this.data), this.hasBuyImg);
  }
}

/** The shop of a festival; the wonderful activities have it too. */
export class SubFestivalShopUI extends ActivityListTab<Entry, TabData | void> {
  declare bannerImg: Image;
  /**
   * Read while the page is constructed, so the base constructor must have stored `data` by then.
   * Missing data and an id of 0 both fall back to the festival's own shop.
   */
  protected readonly activityId = this.data?.activityId || Activity_FestivalShop;
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet];

  protected override getSkinName(): string {
    return FestivalActivityUtil.getSkin(this.activityId, this.activity.plan());
  }
  protected getItemIR(): new () => ItemRenderer<Entry> {
    return FestivalShopItem_IR;
  }
  protected getItemSkinName(): string {
    return 'festivalshop_item';
  }
  /** The goods in the order of the list: what is bought stands last. */
  protected getRows(): Entry[] {
    const entries = goods()
      .getAllIds(this.activity.plan(), this.activity.day())
      .map((id) => ({ id, activityId: this.activityId }));
    // The key is 0 for goods still on sale and 1 for bought ones. If only the first of three is
    // bought, the keys are 1, 0, 0 and it moves to the end.
    return sortBy(entries, (entry) => Number(isBought(entry)));
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bannerImg.source = FestivalActivityUtil.getBgImgUrlByActivityId(this.activityId);
  }
}
