import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { IconStrip } from '../../common/lists/IconStrip';
import { sortBy } from '../../common/lists/sortBy';
import { getTitleStr } from '../../common/uiFormat';
import * as Net from '../../ids/netMessages';
import type { Button, Label, Scroller } from '../../platform/ui/controls';
import { type OpenTab, openTabs } from './activityTabs';
import { RankBaseTitleItem_IR, type TitleEntry } from './RankBaseTitleItem_IR';

export interface HubData {
  tabType?: number;
  /** A parameter for the page of `tabType`. */
  param1?: number;
  /** The group of a hub that has several. */
  baseType?: number;
}
/** Some of a hub's tabs, which a button of their own shows. */
export interface HubGroup {
  id: number;
  button: Button;
  has(tab: OpenTab): boolean;
  dot?: number;
}
/** Activities have begun or ended. */
export const openChanges = [
  Net.NetMsg_KAIFUACTIVITY_onKaifuActivityTimeNty,
  Net.NetMsg_ACTIVITY_onActivityTimeNty,
  Net.NetMsg_ACTIVITY_onActivityTimeChangeNty,
  Net.NetMsg_LIMITACTIVITY_onActivityLimitTimeNty,
  Net.NetMsg_LIMITACTIVITY_onActivityLimitTimeChangeNty,
];

/** The activities of one family that run now: a row of icons, and below it the page of the chosen one. The pages come from `activityTabs` of the features. */
export abstract class CommonActivityHubUI<Data extends HubData | void = HubData | void> extends PanelUILayer<Data> {
  protected override readonly redrawsOn = openChanges;
  declare bgComp?: BgComp;
  declare titleLabel?: Label;
  declare activityScroller: Scroller;
  declare preBtn?: Button;
  declare nextBtn?: Button;
  /** The number of this panel, under which features bring their tabs. */
  protected abstract readonly hub: number;
  /** The icons stand as `getActivityIds` has them, whatever the activity list says. */
  protected readonly keepsOrder: boolean = false;
  /** The tab that is open, 0 for none. */
  tabType = 0;
  baseType = 0;
  private tabs: readonly OpenTab[] = [];
  private groups: readonly HubGroup[] = [];
  private strip!: IconStrip<TitleEntry>;
  /** The run of the activity for which the page of each tab was made. */
  private readonly madeFor = new Map<number, string>();

  get pskinName(): string {
    return 'commonActivityHubUISkin';
  }
  /** The running activities of the family. */
  protected abstract getActivityIds(): readonly number[];
  /** The key of the hub's name. */
  protected abstract getTitleImg(): string;
  /** The strip of icons; skins that call it otherwise override this. */
  protected get iconScroller(): Scroller {
    return this.activityScroller;
  }
  protected getBtnListItemSkin(): string {
    return 'kaifuactivity_titleitem01';
  }
  protected getBtnListItemIR(): new () => RankBaseTitleItem_IR {
    return RankBaseTitleItem_IR;
  }
  /** The open tabs in the order of their icons. */
  protected getOpenActivitys(): OpenTab[] {
    const ids = this.getActivityIds();
    const open = openTabs(this.hub, ids);
    return this.keepsOrder ? sortBy(open, ({ activityId }) => ids.indexOf(activityId)) : open;
  }
  /** The groups of tabs; without any, the hub shows all its tabs together. */
  protected createGroups(): HubGroup[] {
    return [];
  }
  /** The tab to begin with; 0 for the first icon. */
  protected askedTab(): number {
    return this.data?.tabType ?? 0;
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    if (this.titleLabel) this.titleLabel.text = getTitleStr(this.getTitleImg());
    this.initStrip();
    this.groups = this.createGroups();
    for (const { id, button } of this.groups) this.bindTap(button, () => this.selGroup(id));
    this.tabType = this.askedTab();
    this.baseType = this.askedGroup();
  }
  private initStrip(): void {
    this.strip = new IconStrip(this, {
      scroller: this.iconScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: this.getBtnListItemIR(),
      irsn: this.getBtnListItemSkin(),
      item: (id, sel) => this.toTitle(id, sel),
      picked: (id) => this.selTab(id),
      lit: (id) => this.isDotActive(this.tabOf(id)?.dot ?? 0),
      badgesAt: [-10, 20],
    });
  }
  private toTitle(id: number, sel: boolean): TitleEntry {
    const { activityId = 0, dot: dotType = 0 } = this.tabOf(id) ?? {};
    return { id, sel, activityId, dotType };
  }
  private tabOf(id: number): OpenTab | undefined {
    return this.tabs.find(({ tab }) => tab === id);
  }
  /** The group that is asked for, else that of the tab. */
  private askedGroup(): number {
    const asked = this.openNow().find(({ tab }) => tab === this.tabType);
    return this.data?.baseType || (asked && this.groups.find((group) => group.has(asked))?.id) || 0;
  }
  protected override regDots(): void {
    for (const { dot, button } of this.groups) if (dot) this.regDot(dot, button);
  }
  protected override onDotChange(dotType: number): void {
    super.onDotChange(dotType);
    if (this.tabs.some(({ dot }) => dot === dotType)) this.replaceSubActivityScroller();
  }

  /** The tabs in the order of their icons. */
  get tabIds(): number[] {
    return this.tabs.map(({ tab }) => tab);
  }
  /** Empty where all icons stand in one row. */
  get groupIds(): number[] {
    return this.groups.map(({ id }) => id);
  }
  selGroup(id: number): void {
    if (id === this.baseType) return;
    this.baseType = id;
    this.tabType = 0;
    this.refresh();
  }
  /** Activities may have begun or ended. */
  protected override refresh(): void {
    const open = this.openNow();
    this.refreshGroups(open);
    const group = this.groups.find(({ id }) => id === this.baseType);
    this.tabs = group ? open.filter((tab) => group.has(tab)) : open;
    this.dropEnded(open);
    if (!this.checkOpen()) return;
    const chosen = this.tabOf(this.tabType) ?? this.tabs[0]!;
    this.strip.show(this.tabIds, chosen.tab);
    if (!this.hasSubLayer(chosen.tab)) this.strip.reveal(chosen.tab); // whoever opened the hub may have asked for one of the last
    this.refreshTab(chosen);
  }
  private openNow(): OpenTab[] {
    const open = this.getOpenActivitys();
    return this.groups.length ? open.filter((tab) => this.groups.some((group) => group.has(tab))) : open;
  }
  /** The buttons are there while there is a choice. */
  private refreshGroups(open: readonly OpenTab[]): void {
    const filled = this.groups.filter(({ has }) => open.some(has));
    if (!filled.some(({ id }) => id === this.baseType)) this.baseType = filled[0]?.id ?? 0;
    for (const group of this.groups) {
      group.button.enabled = group.id !== this.baseType;
      group.button.visible = filled.length > 1 && filled.includes(group);
    }
  }
  /** A page belongs to one run of one activity. */
  private dropEnded(open: readonly OpenTab[]): void {
    for (const [tab, run] of this.madeFor) {
      if (open.some((one) => one.tab === tab && one.run === run)) continue;
      this.unregSubLayer(tab);
      this.madeFor.delete(tab);
    }
  }
  /** Whether the family has anything left; without it the hub closes. */
  protected checkOpen(): boolean {
    if (this.tabs.length > 0) return true;
    this.after(0, () => this.leave()); // it may be opening just now
    return false;
  }

  private leave(): void {
    if (this.tabs.length > 0) return; // the next message has opened one
    SN.AMT(SN.GS('activity_no_open_tip'));
    this.close();
  }

  /** A tap on the icon that is shown already does nothing. */
  selTab(id: number): void {
    const tab = this.tabOf(id);
    if (!tab || id === this.tabType) return;
    this.strip.selected = id;
    this.strip.reveal(id); // a message may have asked for one that is out of sight
    this.refreshTab(tab);
  }
  private refreshTab(shown: OpenTab): void {
    const { tab, activityId, run, page, visitDot, tellAgain = false } = shown;
    const isMade = this.hasSubLayer(tab);
    const changed = tab !== this.tabType || !isMade;
    this.tabType = tab;
    if (!changed) return;
    if (this.isDotActive(visitDot)) this.closeDotForever(visitDot);
    const param1 = this.paramOf(tab);
    this.madeFor.set(tab, run);
    this.showSubLayer(tab, () => page({ activityId, ...(param1 !== undefined && { param1 }) }), tellAgain);
    this.onTabChange(isMade);
  }
  /** What the page of a tab gets from whoever opened the hub. */
  protected paramOf(tab: number): number | undefined {
    return tab === this.data?.tabType ? this.data.param1 : undefined;
  }
  /** Another page is shown; `again`: it was made on an earlier visit. */
  protected onTabChange(_again: boolean): void {}
  /** Draws the icons afresh. */
  protected replaceSubActivityScroller(): void {
    this.strip.redraw();
  }
}
