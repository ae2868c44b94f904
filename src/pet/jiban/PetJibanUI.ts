/*
 * Fits the shared bond tab to pets with its skin and row class. The static helpers work from the
 * id of a bond alone, without an open tab.
 */
import { effectLines } from './effects';
import { canBond, petBonds } from './families';
import { JibanTab } from './JibanTab';
import { PetJibanGroup_IR } from './PetJibanGroup_IR';

/** The bonds of pets. */
export class PetJibanUI extends JibanTab {
  readonly pskinName = 'petJibanUISkin';
  protected readonly family = petBonds;
  protected readonly row = { ir: PetJibanGroup_IR, irsn: 'petJibanGroupUISkin' };

  static isCanActive(jibanId: number): boolean {
    return canBond(petBonds, jibanId);
  }
  static getRowNum(jibanId: number): number {
    return effectLines(petBonds, jibanId);
  }
}
