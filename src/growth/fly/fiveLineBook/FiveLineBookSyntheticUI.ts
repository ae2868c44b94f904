/*
 * Joins two pages under tabs, one for composing books and one for taking them apart, each with its
 * own button and badge. It opens on the tab asked for in `data`, or else on composing.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { Badge } from '../../../ids/badges';
import type { Button } from '../../../platform/ui/controls';
import { SubFiveLineBookResolveUI } from './SubFiveLineBookResolveUI';
import { SubFiveLineBookSyntheticUI } from './SubFiveLineBookSyntheticUI';

export const Tab_BookCompose = 636;
export const Tab_BookResolve = 637;

/** Makes books of chips, and chips of books. */
export class FiveLineBookSyntheticUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'fiveLineBookSyntheticUISkin';
  declare composeBtn: Button;
  declare resolveBtn: Button;

  /**
   * The panel may be opened without data, hence the `?.`.
   */
  protected get firstTab(): number {
    return this.data?.tabType ?? Tab_BookCompose;
  }
  /**
   * Each page is given as a function, so it is built only when that function is called.
   */
  protected createTabs(): Tab[] {
    return [
      { id: Tab_BookCompose, button: this.composeBtn, dot: Badge.FiveLineBookMake, page: () => new SubFiveLineBookSyntheticUI(), tellAgain: true },
      { id: Tab_BookResolve, button: this.resolveBtn, dot: Badge.FiveLineBookTakeApart, page: () => new SubFiveLineBookResolveUI(), tellAgain: true },
    ];
  }
}
