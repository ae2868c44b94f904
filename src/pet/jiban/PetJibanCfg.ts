/*
 * Reads the bonds of pets from their tables, falling back to an empty list or text.
 */
import { single } from '../../platform/single';
import { JibanBaseCfg } from './JibanBaseCfg';

/** The bonds of pets. */
export class PetJibanCfg extends JibanBaseCfg {
  static ins = single(() => new PetJibanCfg());
  protected readonly table = 'pet_jiban';
  protected readonly skillTable = 'pet_jiban_passiveskill';

  getPetIds(jibanId: number): readonly number[] {
    return this.col(this.table, jibanId, 'pet_ids', []);
  }
  /**
   * The shared bond code asks for members by this name. `canBond` takes an empty list as a bond
   * that can't be made.
   */
  getMemberIds(jibanId: number): readonly number[] {
    return this.getPetIds(jibanId);
  }
  getPSSkillIds(jibanId: number): readonly number[] {
    return this.col(this.table, jibanId, 'passive_skill_id', []);
  }
  /** How the bond is activated, in words. */
  getActiveDesc(jibanId: number): string {
    return this.col(this.table, jibanId, 'act_desc', '');
  }
}
