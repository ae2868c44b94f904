/*
 * Fits the shared bond tip to pets. The label is coloured by quality, which is looked up first
 * through the config of the family's aux type.
 */
import * as UIUtil from '../../common/UIUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { petBonds } from './families';
import { JibanTipUI } from './JibanTipUI';

/** A pet of a bond. */
export class PetJibanTipUI extends JibanTipUI {
  protected readonly family = petBonds;

  protected colourName(petId: number): void {
    UIUtil.initPetColourItemName(this.nameLabel, Aux2Mgr.ins().getCfg(this.family.auxType).getQuality(petId), true);
  }
}
