import { openChanges } from '../../activity/base/CommonActivityHubUI';
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { IconStrip } from '../../common/lists/IconStrip';
import * as Net from '../../ids/netMessages';
import { type Button, type Image, ItemRenderer, type Scroller } from '../../platform/ui/controls';
import { DailyBuyUtil } from './DailyBuyUtil';

interface DailyBuyTitle {
  id: number;
  sel: boolean;
}
export class DailyBuyTitleItem_IR extends ItemRenderer<DailyBuyTitle> {
  declare bgImg: Image;
  declare iconImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    this.bgImg.visible = sel;
    this.iconImg.source = DailyBuyUtil.subLayerId2TitleIcon(id);
    this.dotImg.visible = DailyBuyUtil.isLit(id);
  }
}
/** After these messages a page may have nothing left, or another one something new. */
const changes = [
  ...openChanges,
  Net.NetMsg_RECHARGE_RechargeRmbNty,
  Net.NetMsg_KAIFUACTIVITY_onActivityGiftNty,
  Net.NetMsg_KAIFUACTIVITY_onKaifuTimeNty,
  Net.NetMsg_ONEGOLDGIFT_onOneGoldNty,
];

/** What is sold anew each day, and the rewards beside it. */
export class DailyBuyUI extends PanelUILayer<{ tabType?: number } | undefined> {
  readonly pskinName = 'dailyBuyUISkin';
  declare bgComp: BgComp;
  declare titleScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  private strip!: IconStrip<DailyBuyTitle>;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const { titleScroller: scroller, preBtn, nextBtn } = this;
    const item = (id: number, sel: boolean): DailyBuyTitle => ({ id, sel });
    const rows = { ir: DailyBuyTitleItem_IR, irsn: 'kaifuactivity_titleitem01', item };
    const picked = (id: number): void => this.selTab(id);
    this.strip = new IconStrip(this, { ...rows, scroller, preBtn, nextBtn, picked, lit: DailyBuyUtil.isLit, badgesAt: [-10, 20] });
    this.strip.show(DailyBuyUtil.getDailyBuySubLayerIds());
    const [first] = this.strip.ids;
    this.selTab(this.strip.ids.find((id) => id === this.data?.tabType) ?? first);
  }
  protected override regNetMsgHdlrs(): void {
    for (const id of changes) this.addNetMsgHdlr(id, () => this.refreshTitles());
  }
  protected override onDotsChanged(): void {
    this.refreshTitles();
  }

  get tabIds(): readonly number[] {
    return this.strip.ids;
  }
  get tabType(): number {
    return this.strip.selected;
  }
  selTab(id: number): void {
    if (id === this.tabType) return;
    this.strip.selected = id;
    this.showSubLayer(id, () => DailyBuyUtil.createPage(id));
    this.refreshTitles();
  }
  /** A page with nothing left stays until the player leaves it. */
  private refreshTitles(): void {
    const ids = DailyBuyUtil.getDailyBuySubLayerIds();
    const all = ids.includes(this.tabType) ? ids : [...ids, this.tabType].sort((a, b) => a - b);
    this.strip.show(all);
  }
}
