/*
 * Puts the dials for god equipment, luck and god pets behind one row of tabs. createTabs ties each
 * tab to its page, its function and the activities that make it turn. refresh then uses those ties
 * to decide which buttons show and lays the row out, while selTab also puts out the dot that asks
 * for a first visit.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { FuncUtil } from '../../../app/FuncUtil';
import { layoutVisible, inRow } from '../../../hud/layoutVisible';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Func_GodEquipDial, Func_GodPetDial, Func_LuckyDial } from '../../../ids/functions';
import type { Button } from '../../../platform/ui/controls';
import { act } from '../act';
import { openChanges } from '../CommonActivityHubUI';
import { SubGodEquipDialUI } from './SubGodEquipDialUI';
import { SubGodPetDialUI } from './SubGodPetDialUI';
import { SubLuckyDialUI } from './SubLuckyDialUI';
import { Tab_GodEquipDial, Tab_GodPetDial, Tab_LuckyDial } from './treasureTabs';

const GAP = 2;

interface DialTab extends Tab {
  button: Button;
  func: number;
  /**
   * The type demands at least one id, since the list is spread into act(). The lucky dial names
   * two, its everyday activity and the one that can take its place.
   */
  activities: readonly [number, ...number[]];
  /** Lit until the player has looked at the dial. */
  visitDot: number;
}

/** The dials of the gods. Each has a button while it turns. */
export class GodTreasureUI extends TabHubUI<{ tabType: number } | void, DialTab> {
  readonly pskinName = 'godTreasureUISkin';
  protected override readonly redrawsOn = openChanges;
  declare treasureBtn: Button;
  declare luckyDialBtn: Button;
  declare godPetDialBtn: Button;

  protected override createTabs(): DialTab[] {
    return [
      {
        id: Tab_GodEquipDial,
        button: this.treasureBtn,
        // A function rather than a page, so building the list of tabs creates none of the pages.
        page: () => new SubGodEquipDialUI(),
        tellAgain: true,
        func: Func_GodEquipDial,
        guard: () => FuncUtil.checkFuncOpen(Func_GodEquipDial),
        activities: [Activity.Activity_TreasureGodEquipDial],
        dot: Badge.GodEquipDial,
        visitDot: Badge.GodEquipDialVisit,
      },
      {
        id: Tab_LuckyDial,
        button: this.luckyDialBtn,
        page: () => new SubLuckyDialUI(),
        tellAgain: true,
        func: Func_LuckyDial,
        activities: [Activity.Activity_TreasureLuckyDial, Activity.Activity_WonderfulLuckyDial],
        dot: Badge.LuckyDial,
        visitDot: Badge.LuckyDialVisit,
      },
      {
        id: Tab_GodPetDial,
        button: this.godPetDialBtn,
        page: () => new SubGodPetDialUI(),
        tellAgain: true,
        func: Func_GodPetDial,
        guard: () => FuncUtil.checkFuncOpen(Func_GodPetDial),
        activities: [Activity.Activity_TreasureGodPetDial],
        dot: Badge.GodPetDial,
        visitDot: Badge.GodPetDialVisit,
      },
    ];
  }
  protected override get firstTab(): number {
    // An opener may name the tab it wants; without data the god equipment dial comes first.
    return this.data?.tabType ?? Tab_GodEquipDial;
  }
  override selTab(tabType: number): void {
    super.selTab(tabType);
    // Read after the base class has switched, so this is the tab on show, not merely the one asked
    // for. Without a shown tab the dot falls back to 0.
    const { visitDot = 0 } = this.shownTab ?? {};
    if (this.isDotActive(visitDot)) this.closeDotForever(visitDot);
  }
  protected override refresh(): void {
    const entries = this.tabs.map(({ button, func, activities }) => ({
      btn: button,
      // A button needs both: its function open for the player and its activity running.
      shows: () => FuncMgr.ins().isFuncOpen(func) && act(...activities).isOpen(),
    }));
    // Neighbouring buttons are spaced by the width of the first plus the gap: 100 wide gives steps
    // of 102.
    layoutVisible(entries, inRow(this.treasureBtn.width + GAP));
  }
}
