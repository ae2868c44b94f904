import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { Sound_BtnTap } from '../../ids/sounds';
import { ArrayCollection, type Button, type Image, type ItemRenderer, type Label, type List, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout, type Layout } from '../../platform/ui/layouts';
import { CommonRewardItem1_IR_PARTICLE } from '../item/rewardCells';
import * as UIUtil from '../UIUtil';
import { PreAndNextBtn } from './PreAndNextBtn';

/** Lists what can be won somewhere. */
export class PreviewBaseUI<Data = readonly unknown[]> extends PanelUILayer<Data> {
  declare bkImg?: Image;
  declare bgComp?: BgComp;
  declare closeBtn?: Button;
  declare returnBtn?: Button;
  declare titleLabel?: Label;
  declare rewardDes?: Label;
  declare previewScroller?: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  protected readonly previewData = this.data;
  protected previewList?: List;
  private readonly previews = new ArrayCollection();
  protected preAndNextBtn?: PreAndNextBtn;
  /** Markup. */
  protected tipsTxt?: string;

  get pskinName(): string {
    return this.getSkinName();
  }
  protected getSkinName(): string {
    return 'previewBaseUISkin';
  }
  protected getItemSkinName(): string {
    return 'reward_auxitem08';
  }
  protected getItemRenderer(): new () => ItemRenderer {
    return CommonRewardItem1_IR_PARTICLE;
  }
  protected getLayout(): Layout {
    return new HorizontalLayout({ gap: 5, paddingLeft: 5, paddingTop: 12 });
  }
  /** Makes the list's data from the open data. */
  protected initData(): void {}
  /** A panel whose open data is not the list itself overrides this. */
  protected getPreviewDatas(): readonly unknown[] {
    return this.previewData as readonly unknown[];
  }

  protected override onUIComplete(): void {
    this.initData();
    super.onUIComplete();
  }
  protected override initCommon(): void {
    if (this.rewardDes && this.tipsTxt) this.rewardDes.htmlText = this.tipsTxt;
    if (this.titleLabel) this.titleLabel.text = UIUtil.getTitleStr('jiangliyulan');
    this.initEvent();
    this.initScroller();
  }
  protected initEvent(): void {
    this.bindFrame(this.bgComp);
    for (const button of [this.closeBtn, this.returnBtn]) this.bindTap(button, () => this.close());
    this.bkImg?.aett(() => {
      SN.playEffect(Sound_BtnTap);
      this.close();
    });
  }
  protected initScroller(): void {
    if (!this.previewScroller) return;
    const rows = { dp: this.previews, ir: this.getItemRenderer(), irsn: this.getItemSkinName(), layout: this.getLayout() };
    this.previewList = this.bindList(this.previewScroller, rows);
    this.previewScroller.scrollPolicyH = this.previewScroller.scrollPolicyV = 'off';
    this.preAndNextBtn = new PreAndNextBtn(this.preBtn, this.nextBtn, this.previewScroller);
  }
  protected override refresh(): void {
    this.refreshPreviewScroller();
  }
  protected refreshPreviewScroller(): void {
    this.previews.source = [...this.getPreviewDatas()];
  }

  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.preAndNextBtn?.delayRefresh(dt);
  }
}
