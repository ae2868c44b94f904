import { partnerBonds } from './families';
import { JibanMemberCell } from './JibanMemberCell';

/** A partner of a bond. */
export class PartnerJibanGroupItem_IR extends JibanMemberCell {
  protected readonly family = partnerBonds;
}
