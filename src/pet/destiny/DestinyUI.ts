import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { Badge } from '../../ids/badges';
import type { Button } from '../../platform/ui/controls';
import { SubPetDestinyUI } from './SubPetDestinyUI';

const Tab_PetDestiny = 1;

/** What destiny holds for the player's companions; so far that of the pets. */
export class DestinyUI extends TabHubUI {
  readonly pskinName = 'destinyUISkin';
  declare petDestinyBtn: Button;
  protected override readonly descKey = 'pet_destiny_desc';
  protected readonly firstTab = Tab_PetDestiny;

  protected createTabs(): readonly Tab[] {
    return [{ id: Tab_PetDestiny, button: this.petDestinyBtn, dot: Badge.PetDestiny, page: () => new SubPetDestinyUI() }];
  }
}
