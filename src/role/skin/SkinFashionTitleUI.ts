/*
 * Puts the role's skin lists and the suits under one row of tabs. The lists come from skinTabs and
 * share one page class, told apart by type; the suits have a page of their own. A local message
 * can switch to a tab and name the fashion to select there.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { AuxType_fashion } from '../../ids/auxTypes';
import { LocalMsg_SKINSUIT_Skip } from '../../ids/localMessages';
import type { Button } from '../../platform/ui/controls';
import { SkinBaseUI } from './SkinBaseUI';
import { SkinSuitGongmingUI } from './SkinSuitGongmingUI';
import { skinTabs, Tab_Suit } from './skinTabs';

/** What the role can wear over its equipment: fashions, titles, footprints, and sets of them. */
export class SkinFashionTitleUI extends TabHubUI<{ type: number }> {
  readonly pskinName = 'skinFashionTitleUISkin';
  declare fashionBtn: Button;
  declare titleBtn: Button;
  declare footprintBtn: Button;
  declare suitBtn: Button;
  protected override readonly redrawsShownTab = true;
  /** The fashion that is chosen at first. */
  private skinId = 0;

  protected override get firstTab(): number {
    return this.data.type;
  }
  protected override createTabs(): Tab[] {
    const lists = skinTabs.map(({ id, button, dot, firstType, funcId }) => ({
      id,
      button: this[button],
      dot,
      guard: () => FuncUtil.checkFuncOpen(funcId),
      // Built when the page is asked for, so it picks up the latest skinId. Only fashions take it;
      // other types start with 0.
      page: () => new SkinBaseUI({ firstType, skinIdSel: firstType === AuxType_fashion ? this.skinId : 0 }),
    }));
    return [...lists, { id: Tab_Suit, button: this.suitBtn, page: () => new SkinSuitGongmingUI() }];
  }

  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_SKINSUIT_Skip, ({ tabType, skinId }) => {
      // Must be stored before the tab is selected, as the new page reads it while it is built.
      this.skinId = skinId;
      this.selTab(tabType);
    });
  }
}
