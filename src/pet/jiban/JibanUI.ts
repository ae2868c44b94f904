/*
 * Joins the bonds of pets and of partners as two tabs of one panel, each with its own button and
 * badge. The data may name the tab to open with.
 */
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { Badge } from '../../ids/badges';
import type { Button } from '../../platform/ui/controls';
import { Tab_JibanPartner } from '../partner/tabs';
import { Tab_JibanPet } from '../tabs';
import { PartnerJibanUI } from './PartnerJibanUI';
import { PetJibanUI } from './PetJibanUI';

/** The bonds of pets and of partners. */
export class JibanUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'jibanUISkin';
  declare petBtn: Button;
  declare partnerBtn: Button;
  protected override readonly tabSound = false;

  protected createTabs(): readonly Tab[] {
    // Pages are given as functions, so building this list creates none of them.
    return [
      { id: Tab_JibanPet, button: this.petBtn, dot: Badge.PetJiban, page: () => new PetJibanUI() },
      { id: Tab_JibanPartner, button: this.partnerBtn, dot: Badge.PartnerJiban, page: () => new PartnerJibanUI() },
    ];
  }
  protected get firstTab(): number {
    // Opening without data, or with an unknown tab, leads to the pets.
    return this.data?.tabType === Tab_JibanPartner ? Tab_JibanPartner : Tab_JibanPet;
  }
}
