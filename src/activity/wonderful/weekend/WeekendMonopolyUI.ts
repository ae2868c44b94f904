/*
 * Shows the board, the packs and the ranking as tabs of one panel. Page classes and titles come
 * from `WeekendMonopolyUtil`, and local messages let a page switch the tab or leave the ranking.
 * `selTab` remembers the tab before the current one, and `leave` uses it to decide between going
 * back and closing.
 */
import type { AnyPanel } from '../../../app/PanelUILayer';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import type { BgComp } from '../../../boot/ui/BgComp';
import { getTitleStr } from '../../../common/uiFormat';
import { Badge } from '../../../ids/badges';
import { LocalMsg_WEEKENDMONOPOLY_CloseRank, LocalMsg_WEEKENDMONOPOLY_SelTab } from '../../../ids/localMessages';
import { NetMsg_WEEKENDMONOPOLY_onOpenOrCloseNty } from '../../../ids/netMessages';
import { Panel_SysDescScrollerUI } from '../../../ids/panels';
import type { Button, Label } from '../../../platform/ui/controls';
import { hidePaid } from '../../../shop/paid';
import { Tab_Board, Tab_Gifts, Tab_Rank } from './values';
import { WeekendMonopolyMgr } from './WeekendMonopolyMgr';
import { WeekendMonopolyUtil } from './WeekendMonopolyUtil';

/** The monopoly game of the weekend: its board, packs and ranking. */
export class WeekendMonopolyUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'weekendMonopolyUISkin';
  declare titleLabel: Label;
  declare monopolyBtn: Button;
  declare giftBtn: Button;
  declare rankBtn: Button;
  preTabType = 0;
  protected override readonly tabSound = false;
  protected override readonly descKey = 'weekend_monopoly_desc';
  protected override readonly descPanel = Panel_SysDescScrollerUI;
  protected override readonly descSound = 0;

  protected get firstTab(): number {
    // A `tabType` of 0 counts as none and opens the board, as does opening without data.
    return this.data?.tabType || Tab_Board;
  }
  protected createTabs(): Tab[] {
    // The class is looked up when the page is made. An id without an entry in the util's table
    // would throw at `new`.
    const page = (id: number) => (): AnyPanel => new (WeekendMonopolyUtil.subLayerId2Clazz(id)!)();
    hidePaid(this.giftBtn);
    const tab = (id: number, button: Button): Tab => ({ id, button, page: page(id), tellAgain: true });
    return [tab(Tab_Board, this.monopolyBtn), tab(Tab_Gifts, this.giftBtn), tab(Tab_Rank, this.rankBtn)];
  }
  protected override regDots(): void {
    super.regDots();
    this.regDot(Badge.WeekendMonopoly, this.monopolyBtn);
  }
  protected override regNetMsgHdlrs(): void {
    // The same message reports opening and closing, so the manager's status decides whether the
    // panel has to go.
    this.addNetMsgHdlr(NetMsg_WEEKENDMONOPOLY_onOpenOrCloseNty, () => {
      if (!WeekendMonopolyMgr.ins().isActivityOpen()) this.close();
    });
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_WEEKENDMONOPOLY_SelTab, (tab) => this.selTab(tab));
    this.addLocalMsgListener(LocalMsg_WEEKENDMONOPOLY_CloseRank, () => this.leave());
  }

  override selTab(tab: number): void {
    // This must run before `super.selTab` changes `tabType`. Going from 566 to 567 stores 566;
    // choosing the current tab again keeps the stored one. If no tab was chosen before, the new
    // tab is stored itself.
    if (tab !== this.tabType) this.preTabType = this.tabType || tab;
    super.selTab(tab);
    this.titleLabel.text = getTitleStr(WeekendMonopolyUtil.getTitleImgName(tab));
    for (const { button } of this.tabs) if (button) button.visible = tab !== Tab_Rank; // the ranking has a frame of its own
  }
  protected override bindFrame(frame: BgComp | undefined): void {
    super.bindFrame(frame, () => this.leave());
  }
  /** The ranking leads back to the tab from which the player came. */
  private leave(): void {
    // When the panel was opened straight on the ranking, `preTabType` is the ranking too. The
    // second condition then closes the panel instead of selecting the same tab for ever.
    if (this.tabType === Tab_Rank && this.preTabType !== Tab_Rank) this.selTab(this.preTabType);
    else this.close();
  }
}
