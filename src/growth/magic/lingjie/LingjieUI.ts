/*
 * Joins two pages under tabs, one for the rings and one for composing materials. Each page is
 * built by its own function, and the ring page receives the opening data, from which it takes the
 * ring to select.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { Badge } from '../../../ids/badges';
import type { Button } from '../../../platform/ui/controls';
import { Tab_Compose, Tab_Lingjie } from './modes';
import { SubLingjieComposeUI } from './SubLingjieComposeUI';
import { SubLingjieUI } from './SubLingjieUI';

/** The spirit rings, and the materials that raise them. */
export class LingjieUI extends TabHubUI<{ tabType?: number; lingjieId?: number } | void> {
  readonly pskinName = 'lingjieUISkin';
  declare lingjieBtn: Button;
  declare composeBtn: Button;

  protected createTabs(): readonly Tab[] {
    const descKey = 'lingjie_desc';
    return [
      { id: Tab_Lingjie, button: this.lingjieBtn, dot: Badge.Lingjie, page: () => new SubLingjieUI(this.data), descKey },
      { id: Tab_Compose, button: this.composeBtn, page: () => new SubLingjieComposeUI(), descKey },
    ];
  }
  protected get firstTab(): number {
    // A missing or zero tabType falls back to the rings' tab.
    return this.data?.tabType || Tab_Lingjie;
  }
}
