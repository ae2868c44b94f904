import { BagCfg } from '../../../common/item/BagCfg';
import { ItemType_PetExcNeidan } from '../../../common/item/itemTypes';
import type { Looks } from '../../../common/roleLooks';
import { Aux2Mgr } from '../../../growth/aux2/Aux2Mgr';
import { AuxType_mount, AuxType_pet, AuxType_wing } from '../../../ids/auxTypes';
import { excNeidanLooks } from '../../../pet/neidan/excNeidanLooks';

/** How the first reward of a tier is presented. */
export interface Headline {
  looks: Looks;
  /** The look fills the place by itself. */
  large: boolean;
  /** The number of the title's lettering. */
  title: number;
  /** The item is described; otherwise the skill of the pet. */
  asItem: boolean;
}
const Title = { Pet: 0, Mount: 1, Wing: 2 };

/** `petId`: who stands there for rewards that have no look. */
export function headlineOf(itemId: number, petId: number): Headline {
  const type = BagCfg.ins().getAuxActItemFirstType(itemId);
  const id = BagCfg.ins().getAuxActItemAuxId(itemId);
  if (BagCfg.ins().getItemType(itemId) === ItemType_PetExcNeidan) {
    const owner = Aux2Mgr.ins().getCfg(AuxType_pet).getAuxIdByExcNeidanId(itemId);
    return { looks: owner ? excNeidanLooks(owner) : {}, large: false, title: Title.Pet, asItem: true };
  }
  const looks = { [type]: id };
  if (type === AuxType_mount) return { looks, large: false, title: Title.Mount, asItem: true };
  if (type === AuxType_wing) return { looks, large: true, title: Title.Wing, asItem: true };
  return { looks: type ? looks : { [AuxType_pet]: petId }, large: false, title: Title.Pet, asItem: false };
}
/** Markup as one plain line. */
export const asLine = (markup: string): string => markup.replaceAll('<br>', '. ').replace(/<font[^>]*>|<\/font>/g, '');
