import { petBonds } from './families';
import { JibanMemberCell } from './JibanMemberCell';

/** A pet of a bond. */
export class PetJibanGroupItem_IR extends JibanMemberCell {
  protected readonly family = petBonds;
}
