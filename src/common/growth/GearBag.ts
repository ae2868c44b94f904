interface Gear<Thing> {
  /** All that the role owns, worn or not. */
  all(): readonly Thing[];
  byId(id: number): Thing | undefined;
  fits(thing: Thing, slot: number): boolean;
  /** Whether a spare one is worth wearing in place of what the slot has. */
  beats(spare: Thing, worn: Thing): boolean;
}

/** Which slot wears which of the role's things. The feature keeps the things themselves, and says what suits a slot. */
export class GearBag<Thing extends { id: number }> {
  /** Slot to id. Ids above 2^53 arrive as strings. */
  private readonly slots = new Map<number, number>();

  constructor(private readonly gear: Gear<Thing>) {}

  clear(): void {
    this.slots.clear();
  }
  /** Id 0 empties the slot; another slot that had the thing is empty afterwards. */
  wear(slot: number, id: number): void {
    for (const [other, worn] of this.slots) if (worn === id) this.slots.delete(other);
    if (id) this.slots.set(slot, id);
    else this.slots.delete(slot);
  }
  /** 0 for an empty slot. */
  wornId(slot: number): number {
    return this.slots.get(slot) ?? 0;
  }
  worn(slot: number): Thing | undefined {
    return this.gear.byId(this.wornId(slot));
  }
  isWorn(id: number): boolean {
    return [...this.slots.values()].includes(id);
  }
  /** What no slot wears; with a slot, only what fits it. */
  spare(slot?: number): Thing[] {
    const worn = new Set(this.slots.values());
    return this.gear.all().filter((thing) => !worn.has(thing.id) && (slot === undefined || this.gear.fits(thing, slot)));
  }
  /** Something spare is better than what the slot wears. For an empty slot anything is that fits. */
  hasBetter(slot: number): boolean {
    const worn = this.worn(slot);
    return this.spare(slot).some((thing) => !worn || this.gear.beats(thing, worn));
  }
}
