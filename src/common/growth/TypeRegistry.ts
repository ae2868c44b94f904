/** The special classes of some types, by number. */
type Of<Classes, Type, Any> = Type extends keyof Classes ? Classes[Type] : Any;

/** Growth lines by number: each has a reader of its tables and a manager. */
export class TypeRegistry<AnyCfg, AnyMgr extends { clear(): void }, Cfgs = object, Mgrs = object> {
  readonly #cfgs = new Map<number, AnyCfg>();
  readonly #mgrs = new Map<number, AnyMgr>();

  regCfg(type: number, cfg: AnyCfg): void {
    this.#cfgs.set(type, cfg);
  }
  regMgr(type: number, mgr: AnyMgr): void {
    this.#mgrs.set(type, mgr);
  }
  /** `undefined` for a type that is not registered: a caller with an arbitrary type asks `has` first. */
  getCfg<Type extends number>(type: Type): Of<Cfgs, Type, AnyCfg> {
    return this.#cfgs.get(type) as Of<Cfgs, Type, AnyCfg>;
  }
  getMgr<Type extends number>(type: Type): Of<Mgrs, Type, AnyMgr> {
    return this.#mgrs.get(type) as Of<Mgrs, Type, AnyMgr>;
  }
  has(type: number): boolean {
    return this.#mgrs.has(type);
  }
  getAllCfgs(): ReadonlyMap<number, AnyCfg> {
    return this.#cfgs;
  }
  clear(): void {
    for (const mgr of this.#mgrs.values()) mgr.clear();
  }
  /** In ascending order of their types. */
  protected get mgrs(): [type: number, mgr: AnyMgr][] {
    return [...this.#mgrs].sort(([a], [b]) => a - b);
  }
}
