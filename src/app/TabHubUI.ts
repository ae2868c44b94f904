import type { BgComp } from '../boot/ui/BgComp';
import type { Badge } from '../ids/badges';
import type { Button } from '../platform/ui/controls';
import { type AnyPanel, type DescKey, PanelUILayer } from './PanelUILayer';

export interface Tab {
  /** The number of the tab in open data and in the hub. */
  id: number;
  /** Disabled while its tab is shown. */
  button: Button | undefined;
  /** The badge of its button. */
  dot?: Badge;
  /** Left out where the hub itself shows what the tab is for. */
  page?: () => AnyPanel;
  /** Asked when the player taps the button; it tells the player why not. */
  guard?: () => boolean;
  /** The help text of the tab. */
  descKey?: string;
  /** The page hears each time that its tab is shown, not only the first time. */
  tellAgain?: boolean;
  /** Its button makes no sound, though the others do. */
  silent?: true;
}

/** A panel with tabs: one button and one page each, made when it is first shown. */
export abstract class TabHubUI<Data = void, OwnTab extends Tab = Tab> extends PanelUILayer<Data> {
  declare bgComp?: BgComp;
  tabType = 0;
  #tabs: readonly OwnTab[] = [];
  protected readonly tabSound: boolean = true;
  protected override readonly descKey: DescKey = () => this.shownTab?.descKey ?? '';
  /** What a tap on the button of the shown tab does. */
  protected readonly redrawsShownTab: boolean = false;

  /** All that it has, in the order of their buttons. */
  get tabTypes(): number[] {
    return this.#tabs.map(({ id }) => id);
  }

  /** Called once, when the buttons are there. */
  protected abstract createTabs(): readonly OwnTab[];
  protected abstract get firstTab(): number;

  get tabs(): readonly OwnTab[] {
    return this.#tabs;
  }
  protected get shownTab(): OwnTab | undefined {
    return this.#tabs.find(({ id }) => id === this.tabType);
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.#tabs = this.createTabs();
    const [only, second] = this.#tabs;
    if (only?.button && !second) only.button.visible = false; // nothing to choose from
    for (const { id, button, guard, silent } of this.#tabs)
      this.bindTap(button, () => (guard?.() ?? true) && this.selTab(id), this.tabSound && !silent);
    this.selTab(this.firstTab);
  }
  protected override regDots(): void {
    for (const { dot, button } of this.#tabs) if (dot) this.regDot(dot, button);
  }

  selTab(tabType: number): void {
    const tab = this.#tabs.find(({ id }) => id === tabType);
    if (!tab && tabType) console.error('TabHubUI.selTab no such tab', this.pskinName, tabType);
    if (!tab || (tabType === this.tabType && !this.redrawsShownTab)) return;
    this.tabType = tabType;
    for (const { id, button } of this.#tabs) if (button) button.enabled = id !== tabType;
    if (tab.page) this.showSubLayer(tabType, tab.page, tab.tellAgain ?? false);
    else this.hideSubLayers();
    this.refreshDescBtn();
  }
}
