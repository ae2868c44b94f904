/*
 * Lists the offices with their rewards under two tabs, one for each reward type. A tap on a tab
 * goes through selTab, which stores the type and calls refresh. That rebuilds the rows from the
 * config, and each row then looks up its own name and reward list by the ids in its tuple.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { rewardStrip } from '../../common/item/rewardStrip';
import { ArrayCollection, type Button, type Image, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { LilianGuanzhiCfg, Reward_Daily, Reward_Promotion } from './LilianGuanzhiCfg';

type OfficeReward = readonly [rewardType: number, guanzhiId: number, shade: boolean];

/** What an office brings. */
export class LilianGuanZhiRewardItem_IR extends ItemRenderer<OfficeReward> {
  declare bgImg: Image;
  declare nameLabel: Label;
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    const [rewardType, guanzhiId, shade] = this.data;
    this.bgImg.source = shade ? '95neirongdi4' : '95neirongdi5';
    this.nameLabel.text = LilianGuanzhiCfg.ins().getNameByGuanzhiId(guanzhiId);
    const reward = LilianGuanzhiCfg.ins().getGuanZhiReward(rewardType, guanzhiId);
    rewardStrip(this.rewardScroller, reward, { irsn: 'reward_item22', gap: 6, centre: [5, 65, 6] });
  }
}

/** What all offices bring: once on promotion, and each day. */
export class LilianGuanzhiRewardPreviewUI extends PanelUILayer<number | void> {
  readonly pskinName = 'lilianGuanzhiRewardPreviewUISkin';
  declare bgComp?: BgComp;
  declare upTitleLabel: Label;
  declare dailyTitleLabel: Label;
  declare upBtn: Button;
  declare dailyBtn: Button;
  declare rewardScroller: Scroller;
  /**
   * Evaluated right after the base constructor, so a type passed in counts only if data is set by
   * then. No data, or 0, gives the promotion tab.
   */
  private rewardType = this.data || Reward_Promotion;
  private readonly offices = new ArrayCollection<OfficeReward>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 2 });
    this.bindList(this.rewardScroller, { dp: this.offices, ir: LilianGuanZhiRewardItem_IR, irsn: 'lilianguanzhi_item03', layout });
    this.bindTap(this.upBtn, () => this.selTab(Reward_Promotion));
    this.bindTap(this.dailyBtn, () => this.selTab(Reward_Daily));
  }
  private selTab(rewardType: number): void {
    this.rewardType = rewardType;
    this.refresh();
  }
  protected override refresh(): void {
    const cfg = LilianGuanzhiCfg.ins();
    const isPromotion = this.rewardType === Reward_Promotion;
    // The button of the open tab is disabled and its title shown. For Reward_Promotion, upBtn is
    // off, dailyBtn is on and upTitleLabel is visible; the daily tab is the reverse.
    this.upBtn.enabled = this.dailyTitleLabel.visible = !isPromotion;
    this.dailyBtn.enabled = this.upTitleLabel.visible = isPromotion;
    // Offices with nothing for this tab drop out before the rows are numbered, so the shades
    // alternate without a break: rows 0 and 2 are shaded, row 1 is not.
    const ids = cfg.getAllGuanzhiIds().filter((id) => cfg.getGuanZhiReward(this.rewardType, id).length);
    this.offices.source = ids.map((id, i) => [this.rewardType, id, i % 2 === 0] as const);
  }
}
