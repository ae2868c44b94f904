import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { ArrayCollection, type Button, type ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import * as UIUtil from '../UIUtil';

/** Its number in open data, its button, and the word of the title while it is shown. */
export type RewardTab = readonly [id: number, button: Button, title: string];
interface RewardRows<Row> {
  rows: readonly Row[];
  ir: new () => ItemRenderer<Row>;
  irsn: string;
  gap?: number;
}

/** What an event gives, from its tables: for places, for taking part, for a score. */
export abstract class RewardTableUI<Data extends { tabType?: number } | void = void> extends PanelUILayer<Data> {
  readonly pskinName: string = 'rewardTableUISkin';
  declare bgComp?: BgComp;
  declare titleLabel?: Label;
  declare rewardScroller: Scroller;
  private tabType = 0;

  /** Without tabs all lists are shown at once. */
  protected tabs(): readonly RewardTab[] {
    return [];
  }
  /** Calls `showRewards` for each list; once, or for each tab that the player selects. */
  protected abstract showTab(tabType: number): void;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const tabs = this.tabs();
    for (const [id, button] of tabs) this.bindTap(button, () => this.selTab(id));
    if (tabs.length) this.selTab(this.data?.tabType ?? tabs[0][0]);
    else this.showTab(0);
  }
  selTab(tabType: number): void {
    if (tabType === this.tabType) return;
    this.tabType = tabType;
    for (const [id, button, title] of this.tabs()) {
      button.enabled = id !== tabType;
      if (id === tabType && this.titleLabel) this.titleLabel.text = UIUtil.getTitleStr(title);
    }
    this.showTab(tabType);
  }
  protected showRewards<Row>(scroller: Scroller, { rows, ir, irsn, gap = 4 }: RewardRows<Row>): void {
    this.bindList(scroller, { dp: new ArrayCollection([...rows]), ir, irsn, layout: new VerticalLayout({ gap }) });
  }
}
