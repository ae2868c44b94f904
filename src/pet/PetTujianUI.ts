/*
 * Hosts two pages and opens on the one that the caller asks for. The hub is given a button for
 * each page, but both buttons are hidden.
 */
import { type Tab, TabHubUI } from '../app/TabHubUI';
import { show } from '../common/item/cellParts';
import { SubGodEquipUI } from '../growth/god/equip/SubGodEquipUI';
import type { Button } from '../platform/ui/controls';
import { SubTujianUI } from './SubTujianUI';
import { Tab_GodPet, Tab_Tujian } from './tabs';

const God_Reroll = 1;

/** The book of all pets. It stays on the tab with which it was opened. */
export class PetTujianUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'petTujianUISkin';
  declare tujianBtn: Button;
  declare godPetBtn: Button;

  protected createTabs(): readonly Tab[] {
    return [
      { id: Tab_Tujian, button: this.tujianBtn, page: () => new SubTujianUI() },
      { id: Tab_GodPet, button: this.godPetBtn, page: () => new SubGodEquipUI({ type: God_Reroll }) },
    ];
  }
  protected get firstTab(): number {
    // Opening without data, or with a tab id other than Tab_GodPet, leads to Tab_Tujian.
    return this.data?.tabType === Tab_GodPet ? Tab_GodPet : Tab_Tujian;
  }
  protected override refresh(): void {
    // With both buttons hidden, the player has nothing to tap to change the page.
    show(false, this.tujianBtn, this.godPetBtn);
  }
}
