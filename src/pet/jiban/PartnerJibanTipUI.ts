/*
 * Fits the shared bond tip to partners; the name label is coloured from the partner's id and the
 * family's aux type.
 */
import * as UIUtil from '../../common/UIUtil';
import { partnerBonds } from './families';
import { JibanTipUI } from './JibanTipUI';

/** A partner of a bond. */
export class PartnerJibanTipUI extends JibanTipUI {
  protected readonly family = partnerBonds;

  protected colourName(partnerId: number): void {
    UIUtil.initAuxColourItemName(this.nameLabel, partnerId, this.family.auxType, true);
  }
}
