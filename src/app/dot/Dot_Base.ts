/** A badge place: lit while the player has something to do there. A rule runs again only after one of its events. */
export class Dot_Base {
  protected _active = false;
  protected _dirty = true;
  protected _close_forever = false;
  protected readonly _reg_events = new Set<number>();
  protected _parent: Dot_Base | null = null;

  constructor(protected readonly _type: number) {}

  getType(): number {
    return this._type;
  }
  isActive(): boolean {
    if (this._close_forever) return false;
    if (this._dirty) {
      this._dirty = false; // before the rule runs: it may say that its answer is not to be kept
      this._active = this.#ask();
    }
    return this._active;
  }
  /** The rule itself. */
  checkActive(): boolean {
    return false;
  }
  setParent(parent: Dot_Base | null): void {
    this._parent = parent;
  }
  getParent(): Dot_Base | null {
    return this._parent;
  }
  markDirty(): void {
    this._dirty = true;
  }
  regEvent(event: number): void {
    this._reg_events.add(event);
  }
  hasEventReg(event: number, _p1 = 0, _p2 = 0, _p3 = 0): boolean {
    return this._reg_events.has(event);
  }
  markAllEvents(events: Set<number>): void {
    for (const event of this._reg_events) events.add(event);
  }
  closeForever(): void {
    this._close_forever = true;
  }
  cancelCloseForever(): void {
    this._close_forever = false;
  }

  /** One broken rule leaves the other badges alone. */
  #ask(): boolean {
    try {
      return this.checkActive();
    } catch (error) {
      console.error('Dot_Base.isActive', this._type, this.constructor.name, error);
      return false;
    }
  }
}
