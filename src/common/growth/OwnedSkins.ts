interface SkinAttrs {
  getSkinHp(skinId: number): number;
  getSkinAtk(skinId: number): number;
  getSkinDef(skinId: number): number;
}
export type HpAtkDef = readonly [hp: number, atk: number, def: number];

/** The skins that the role owns of one line, each with its level, and when the timed ones end. */
export class OwnedSkins {
  readonly #lvs = new Map<number, number>();
  readonly #endTimes = new Map<number, number>();

  setLvs(skins: readonly { ck: number; cv: number }[]): void {
    this.#lvs.clear();
    for (const { ck, cv } of skins) this.setLv(ck, cv);
  }

  get count(): number {
    return this.#lvs.size;
  }
  has(skinId: number): boolean {
    return this.#lvs.has(skinId);
  }
  /** 0 for a skin that is not owned. */
  getLv(skinId: number): number {
    return this.#lvs.get(skinId) ?? 0;
  }
  /** A new skin has level 1. */
  add(skinId: number): void {
    if (!this.has(skinId)) this.setLv(skinId, 1);
  }
  setLv(skinId: number, lv: number): void {
    this.#lvs.set(skinId, lv);
  }
  /** Server second, 0 for a skin that stays. */
  getEndTime(skinId: number): number {
    return this.#endTimes.get(skinId) ?? 0;
  }
  setEndTimes(infos: readonly { skinId: number; expiredTime: number }[]): void {
    this.#endTimes.clear();
    for (const { skinId, expiredTime } of infos) this.#endTimes.set(skinId, expiredTime);
  }

  /** Each level gives the attributes of the table once. */
  static attrsAt(cfg: SkinAttrs, skinId: number, lv: number): HpAtkDef {
    return [cfg.getSkinHp(skinId) * lv, cfg.getSkinAtk(skinId) * lv, cfg.getSkinDef(skinId) * lv];
  }
  total(cfg: SkinAttrs): HpAtkDef {
    const sum: [number, number, number] = [0, 0, 0];
    for (const [skinId, lv] of this.#lvs) OwnedSkins.attrsAt(cfg, skinId, lv).forEach((value, i) => (sum[i] += value));
    return sum;
  }
  /** Sum of a column over the owned skins. */
  sum(column: (skinId: number) => number): number {
    let sum = 0;
    for (const skinId of this.#lvs.keys()) sum += column(skinId);
    return sum;
  }
}
