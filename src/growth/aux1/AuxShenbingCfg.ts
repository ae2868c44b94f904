import { RoleUtil } from '../../role/RoleUtil';
import { AuxBaseCfg } from './AuxBaseCfg';

/** Every profession has a weapon of its own; lists hold one entry for each base profession. */
export class AuxShenbingCfg extends AuxBaseCfg {
  /** Without a weapon of this line. */
  getDefResKeyByProfession(profession: number): string {
    return this.clip(RoleUtil.calcOldProfession(profession));
  }
  getResKeyByProfession(stage: number, profession: number): string {
    return this.clip(this.ofProfession(this.col(this.stem, stage, 'res_ids', []), profession));
  }
  getSkinResKeyByProfession(skinId: number, profession: number): string {
    return this.clip(this.ofProfession(this.skin(skinId, 'res_ids', []), profession));
  }
  getNameByProfession(stage: number, profession: number): string {
    return String(this.ofProfession(this.col(this.stem, stage, 'names', []), profession));
  }

  private ofProfession(list: readonly (number | string)[], profession: number): number | string {
    return list[RoleUtil.calcOldProfession(profession) - 1] ?? '';
  }
}
