/*
 * Lists the type ids of the pets whose fly level is above zero and lets a scroller draw each with
 * `PetRecoverItem_IR`. The list is bound once to one collection, and a redraw only replaces that
 * collection's source.
 */
import { PanelUILayer } from '../app/PanelUILayer';
import { show } from '../common/item/cellParts';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../ids/auxTypes';
import { NetMsg_AUX2_onFlyInfoNty } from '../ids/netMessages';
import { ArrayCollection, type Label, type Scroller } from '../platform/ui/controls';
import { PetRecoverItem_IR } from './PetRecoverItem_IR';

/** The pets that can fly. One can be set back to the start, which returns the items spent on it. */
export class SubPetRecoverUI extends PanelUILayer {
  readonly pskinName = 'subPetRecoverUISkin';
  protected override readonly redrawsOn = [NetMsg_AUX2_onFlyInfoNty];
  declare petScroller: Scroller;
  declare emptyLabel: Label;
  private readonly pets = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindList(this.petScroller, { dp: this.pets, ir: PetRecoverItem_IR, irsn: 'pet_recoveritem01' });
  }
  protected override refresh(): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_pet);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_pet);
    // Each type id is first turned into its fly attribute id, by which the level is looked up; a
    // pet at level 0 is left out.
    this.pets.source = mgr.getInstIds().filter((typeId) => mgr.getFlyLv(cfg.getFlyAttrId(typeId)) > 0);
    show(!this.pets.length, this.emptyLabel);
  }
}
