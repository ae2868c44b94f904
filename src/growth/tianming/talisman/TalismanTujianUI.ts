/*
 * Offers three tabs that share one page class and differ in the quality group handed to it. Each
 * page is made by its own factory, and the opener may name the tab to begin with.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import type { Button } from '../../../platform/ui/controls';
import { Tab_Legend, Tab_Other, Tab_Perfect } from './tabs';
import { Album_Legend, Album_Other, Album_Perfect, TujianUI } from './TujianUI';

/** The album of all talismans, by quality. */
export class TalismanTujianUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'talismanTujianUISkin';
  declare legendBtn: Button;
  declare perfectBtn: Button;
  declare otherBtn: Button;

  protected createTabs(): readonly Tab[] {
    return [
      { id: Tab_Legend, button: this.legendBtn, page: () => new TujianUI({ qualityType: Album_Legend }), silent: true },
      { id: Tab_Perfect, button: this.perfectBtn, page: () => new TujianUI({ qualityType: Album_Perfect }) },
      { id: Tab_Other, button: this.otherBtn, page: () => new TujianUI({ qualityType: Album_Other }) },
    ];
  }
  protected get firstTab(): number {
    // With `||` a tabType of 0 leads to the legend tab too, just as opening without data does.
    return this.data?.tabType || Tab_Legend;
  }
}
