/*
 * Works out the health, attack and defence that a companion has at its level, from tables kept for
 * each companion. The three public getters only choose the table columns and the base value;
 * `levelPart` describes the run of levels and leaves the adding up to `sumOneAttr`.
 */
import { sumOneAttr } from '../../common/growth/levelSums';
import { Aux2BaseMgr } from './Aux2BaseMgr';

/** The manager of a line in which each companion has a table of levels of its own. */
export class OwnLevelsMgr extends Aux2BaseMgr {
  override getUpHp(typeId: number, next = false, flatOnly = false, noBase = false): number {
    return this.levelPart(typeId, ['getUpgradeHp', 'getUpgradePerHp'], noBase ? 0 : this.cfg.getBaseHp(typeId), next, flatOnly);
  }
  override getUpAtk(typeId: number, next = false, flatOnly = false, noBase = false): number {
    return this.levelPart(typeId, ['getUpgradeAtk', 'getUpgradePerAtk'], noBase ? 0 : this.cfg.getBaseAtk(typeId), next, flatOnly);
  }
  override getUpDef(typeId: number, next = false, flatOnly = false, noBase = false): number {
    return this.levelPart(typeId, ['getUpgradeDef', 'getUpgradePerDef'], noBase ? 0 : this.cfg.getBaseDef(typeId), next, flatOnly);
  }
  private levelPart(
    typeId: number,
    [flat, perStep]: readonly ['getUpgradeHp' | 'getUpgradeAtk' | 'getUpgradeDef', 'getUpgradePerHp' | 'getUpgradePerAtk' | 'getUpgradePerDef'],
    base: number,
    next: boolean,
    flatOnly: boolean,
  ): number {
    // Ends before the base is added: a companion that is not active gives 0 even if its base is
    // 100.
    if (!this.isActive(typeId)) return 0;
    const { cfg } = this;
    // With `next`, level 12 is counted as 13, while the exp stays what it is now.
    const run = {
      from: cfg.getUpgradeMinLv(typeId),
      level: this.getLv(typeId) + (next ? 1 : 0),
      exp: this.getExp(typeId),
      need: (lv: number) => cfg.getUpgradeExp(typeId, lv),
      steps: 'whole',
    } as const;
    const step = (lv: number): number => (flatOnly ? 0 : cfg[perStep](typeId, lv));
    return base + sumOneAttr(run, step, (lv) => cfg[flat](typeId, lv));
  }
}
