/** What the player has chosen, by id, in the order of choosing; perhaps several units of one id. */
export class Selection {
  readonly #counts = new Map<number, number>();

  get ids(): number[] {
    return [...this.#counts.keys()];
  }
  /** Ids, whatever their units. */
  get size(): number {
    return this.#counts.size;
  }
  has(id: number): boolean {
    return this.#counts.has(id);
  }
  count(id: number): number {
    return this.#counts.get(id) ?? 0;
  }
  add(id: number, units = 1): void {
    this.#counts.set(id, this.count(id) + units);
  }
  /** All units of the id, unless a number is given. */
  del(id: number, units = Infinity): void {
    if (this.count(id) > units) this.add(id, -units);
    else this.#counts.delete(id);
  }
  /** For what is chosen whole or not at all. */
  put(id: number, chosen: boolean): void {
    this.del(id);
    if (chosen) this.add(id);
  }
  /** What is gone or locked does not stay chosen. */
  keep(isFree: (id: number) => boolean): void {
    for (const id of this.ids) if (!isFree(id)) this.del(id);
  }
  reset(): void {
    this.#counts.clear();
  }
  /** Of a value that each unit has: the experience that it gives, say. */
  sum(value: (id: number) => number): number {
    return this.ids.reduce((sum, id) => sum + value(id) * this.count(id), 0);
  }
}
