/** What the player has taken or bought, by row id. */
export class TakenList {
  private ids = new Set<number>();

  /** The whole list, as a push has it. */
  init(ids: Iterable<number> | null | undefined): void {
    this.ids = new Set(ids);
  }
  add(id: number): void {
    this.ids.add(id);
  }
  has(id: number): boolean {
    return this.ids.has(id);
  }
  hasAll(ids: readonly number[]): boolean {
    return ids.every((id) => this.ids.has(id));
  }
  all(): number[] {
    return [...this.ids];
  }
  clear(): void {
    this.ids.clear();
  }
}
