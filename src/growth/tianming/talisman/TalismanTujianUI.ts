import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import type { Button } from '../../../platform/ui/controls';
import { Quality_Legend, Quality_Perfect, Tab_Legend, Tab_Other, Tab_Perfect } from './tabs';
import { TujianUI } from './TujianUI';

const OTHER_QUALITIES = [1, 2, 3, 4];

/** The album of all talismans, by quality. */
export class TalismanTujianUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'talismanTujianUISkin';
  declare legendBtn: Button;
  declare perfectBtn: Button;
  declare otherBtn: Button;

  protected createTabs(): readonly Tab[] {
    return [
      { id: Tab_Legend, button: this.legendBtn, page: () => new TujianUI({ qualities: [Quality_Legend] }), silent: true },
      { id: Tab_Perfect, button: this.perfectBtn, page: () => new TujianUI({ qualities: [Quality_Perfect] }) },
      { id: Tab_Other, button: this.otherBtn, page: () => new TujianUI({ qualities: OTHER_QUALITIES }) },
    ];
  }
  protected get firstTab(): number {
    return this.data?.tabType || Tab_Legend;
  }
}
