/*
 * Fits the shared bond tab to partners with its skin and row class. The static helpers need just
 * the id of a bond, so they can be asked while no tab is open.
 */
import { effectLines } from './effects';
import { canBond, partnerBonds } from './families';
import { JibanTab } from './JibanTab';
import { PartnerJibanGroup_IR } from './PartnerJibanGroup_IR';

/** The bonds of partners. */
export class PartnerJibanUI extends JibanTab {
  readonly pskinName = 'partnerJibanUISkin';
  protected readonly family = partnerBonds;
  protected readonly row = { ir: PartnerJibanGroup_IR, irsn: 'partnerJibanGroupUISkin' };

  static isCanActive(jibanId: number): boolean {
    return canBond(partnerBonds, jibanId);
  }
  static getRowNum(jibanId: number): number {
    return effectLines(partnerBonds, jibanId);
  }
}
