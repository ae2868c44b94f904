/*
 * Fits the shared bond row to partners. Its condition text is the same for each bond, so no id is
 * taken.
 */
import { SN } from '../../boot/SN';
import { partnerBonds } from './families';
import { JibanGroupRow } from './JibanGroupRow';
import { PartnerJibanGroupItem_IR } from './PartnerJibanGroupItem_IR';

/** A bond of partners. */
export class PartnerJibanGroup_IR extends JibanGroupRow {
  protected readonly family = partnerBonds;
  protected readonly memberClass = PartnerJibanGroupItem_IR;

  protected condition(): string {
    return SN.GS('partner_jiban_act_cond');
  }
}
