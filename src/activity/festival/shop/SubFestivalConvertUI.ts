/*
 * Lists the exchanges of a festival, each drawn as a sum: materials joined by plus signs, an
 * equals sign, and the reward. The tab supplies the row ids of its plan; each row then reads costs
 * from FestivalConvertCfg, and counts and readiness from FestivalConvertMgr and the bag. The skin
 * is laid out for four materials, so shorter sums hide the spare signs and are spread out from
 * their original places.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { setGrey } from '../../../common/uiTouch';
import { Activity_FestivalConvert } from '../../../ids/activities';
import { NetMsg_BAG_onItemChange, NetMsg_FestivalConvert_Exchange, NetMsg_FESTIVALCONVERT_HolidayExchangeReward } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Image, ItemRenderer, Label, Parts } from '../../../platform/ui/controls';
import { ActivityListTab } from '../../base/ActivityListTab';
import type { TabData } from '../../base/activityTabs';
import { FestivalActivityUtil } from '../FestivalActivityUtil';
import { FestivalConvertCfg } from './FestivalConvertCfg';
import { FestivalConvertMgr } from './FestivalConvertMgr';

interface Entry {
  id: number;
  activityId: number;
}
/** Pixels by which each cell of a row that is not full moves on. */
const SPREAD = 20;

/** Materials, plus signs between them, and after the equals sign what they bring. */
export class FestivalConvertItem_IR extends PanelRow<Entry> {
  declare rewardItemList: Parts<ItemCell, 5>;
  declare plusLabelList: Parts<Label, 3>;
  /**
   * One for each place the equals sign can take, after one to four materials; drawItems shows the
   * one that fits.
   */
  declare equalLabelList: Parts<Label, 4>;
  declare countLabel: Label;
  declare drawBtn: Button;
  declare dotImg: Image;
  declare hasDrawImg?: Image;
  /**
   * Where the skin put each part, so that a redraw moves it from there and not from where the last
   * redraw left it.
   */
  private places = new Map<SceneNode, number>();

  protected override onUIComplete(): void {
    // Has to happen before the first draw, because spread counts on a place for every part.
    for (const part of [...this.rewardItemList, ...this.plusLabelList, ...this.equalLabelList]) this.places.set(part, part.x);
    // The row's id is read at the tap, so the detail shown belongs to the data the row has then.
    this.rewardItemList.forEach((cell, i) =>
      this.bindTap(cell, () => RewardItemUtil.showItemDetail(FestivalConvertCfg.ins().getReward(this.data.id), i)),
    );
    this.bindTap(this.drawBtn, () => this.requestOnce(NetMsg_FESTIVALCONVERT_HolidayExchangeReward, { cfgId: this.data.id }));
  }
  override dataChanged(): void {
    const mgr = FestivalConvertMgr.ins();
    const { id } = this.data;
    // Both are needed: the materials in the bag and an exchange still left.
    const ready = mgr.isCanConvert(id) && mgr.getLeft(id) > 0;
    this.countLabel.text = String(mgr.getLeft(id));
    setGrey(this.drawBtn, !ready);
    this.drawBtn.touchEnabled = ready;
    show(ready && mgr.isShowDot(id), this.dotImg);
    show(false, this.hasDrawImg);
    this.drawItems();
  }
  private drawItems(): void {
    const items = FestivalConvertCfg.ins().getReward(this.data.id);
    RewardItemUtil.initRewardItem(items, this.rewardItemList);
    // The last entry is the reward and keeps its own count. Materials show what the bag holds
    // against the need, such as 3/5.
    items.slice(0, -1).forEach(([itemId, need], i) => {
      this.rewardItemList[i]!.cntLabel.text = `${BagMgr.ins().getItemCountByItemId(itemId)}/${need}`;
    });
    // Two materials and a reward are 3 items: one plus sign, and the equals sign with index 1. A
    // full row of 5 shows all three plus signs and the equals sign with index 3.
    const signs = Math.min(items.length - 2, this.plusLabelList.length);
    this.plusLabelList.forEach((sign, i) => show(i < signs, sign));
    this.equalLabelList.forEach((sign, i) => show(i === signs, sign));
    this.spread(items.length < this.rewardItemList.length ? SPREAD : 0);
  }
  private spread(by: number): void {
    // Steps is the index of a cell, so the first cell stays and each later one moves 20 pixels
    // further.
    const move = (part: SceneNode, steps: number): void => void (part.x = this.places.get(part)! + by * steps);
    this.rewardItemList.forEach(move);
    // A sign stands between cell i and the next, so it moves by the middle of their shifts: 10
    // pixels between cells that move 0 and 20.
    for (const signs of [this.plusLabelList, this.equalLabelList]) signs.forEach((sign, i) => move(sign, i + 0.5));
  }
}

/** Exchanging materials at a festival; the wonderful activities do it too. */
export class SubFestivalConvertUI extends ActivityListTab<Entry, TabData | void> {
  declare bannerImg: Image;
  declare descLabel: Label;
  protected readonly activityId = this.data?.activityId || Activity_FestivalConvert;
  private readonly plan = this.activity.plan();
  /**
   * The bag counts too, since the rows show what the player holds and enable the button by it.
   */
  protected override readonly redrawsOn = [NetMsg_FestivalConvert_Exchange, NetMsg_BAG_onItemChange];

  protected override getSkinName(): string {
    return FestivalActivityUtil.getSkin(this.activityId, this.plan);
  }
  protected getItemIR(): new () => ItemRenderer<Entry> {
    return FestivalConvertItem_IR;
  }
  protected getItemSkinName(): string {
    return 'festivalconvert_item';
  }
  protected getRows(): Entry[] {
    return FestivalConvertCfg.ins()
      .getIdsByPlanId(this.plan)
      .map((id) => ({ id, activityId: this.activityId }));
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bannerImg.source = FestivalActivityUtil.getBgImgUrlByActivityId(this.activityId);
    this.descLabel.text = SN.GS('festival_convert_desc');
  }
}
