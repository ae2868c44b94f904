/*
 * Fits the shared bond row to pets. Here the condition text belongs to the single bond and is read
 * from its table row.
 */
import { petBonds } from './families';
import { JibanGroupRow } from './JibanGroupRow';
import { PetJibanCfg } from './PetJibanCfg';
import { PetJibanGroupItem_IR } from './PetJibanGroupItem_IR';

/** A bond of pets. */
export class PetJibanGroup_IR extends JibanGroupRow {
  protected readonly family = petBonds;
  protected readonly memberClass = PetJibanGroupItem_IR;

  protected condition(jibanId: number): string {
    return PetJibanCfg.ins().getActiveDesc(jibanId);
  }
}
