/*
 * Joins the building and the resolving of hunyu in one panel with two tabs. The hub gets a button,
 * a badge and a function that makes the page for each tab; the work itself is done in the pages.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { Badge } from '../../../ids/badges';
import type { Button } from '../../../platform/ui/controls';
import { SubFmSystemBuildUI } from './SubFmSystemBuildUI';
import { SubFmSystemResolveUI } from './SubFmSystemResolveUI';
import { Tab_Build, Tab_Resolve } from './tabs';

/** Builds hunyu, and takes them apart. */
export class FmSystemLyUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'fmSystemLyUISkin';
  declare buildBtn: Button;
  declare resolveBtn: Button;
  protected override readonly descKey = 'fmsystem_build_resolve_desc';

  protected createTabs(): readonly Tab[] {
    return [
      { id: Tab_Build, button: this.buildBtn, dot: Badge.FmSystemMake, page: () => new SubFmSystemBuildUI(), tellAgain: true },
      { id: Tab_Resolve, button: this.resolveBtn, dot: Badge.FmSystemTakeApart, page: () => new SubFmSystemResolveUI(), tellAgain: true },
    ];
  }
  protected get firstTab(): number {
    // The panel may be opened without data, and then starts with building.
    return this.data?.tabType ?? Tab_Build;
  }
}
