import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

export type Equipment = Messages['ItemRecord'];

const calcCompItemId = (equipSrc: number, itemId: number): string => `${equipSrc}/${itemId}`;

/** The one bag for equipment of every source; worn pieces stay in it. */
export class EquipmentBag {
  static ins = singleState(() => new EquipmentBag());
  private list: Equipment[] = [];
  /** The pieces by their ids; as texts, since ids can arrive as digits. */
  private byId = new Map<string, Equipment>();
  private counts = new Map<string, number>();

  clear(): void {
    this.list = [];
    this.byId = new Map();
    this.counts = new Map();
  }
  /** The pieces in the order in which they came. */
  get pieces(): readonly Equipment[] {
    return this.list;
  }
  /** A piece that is there already gives way to its new record. */
  add(piece: Equipment): void {
    this.remove(piece.id);
    this.list.push(piece);
    this.byId.set(String(piece.id), piece);
    this.count(piece, 1);
  }
  remove(id: number): Equipment | null {
    const piece = this.getById(id);
    if (!piece) return null;
    this.list.splice(this.list.indexOf(piece), 1);
    this.byId.delete(String(id));
    this.count(piece, -1);
    return piece;
  }
  getById(id: number): Equipment | null {
    return this.byId.get(String(id)) ?? null;
  }
  bySource(equipSrc: number): Equipment[] {
    return this.list.filter((piece) => piece.equipSrc === equipSrc);
  }
  /** How many of an item the bag holds. */
  getCount(equipSrc: number, itemId: number): number {
    return this.counts.get(calcCompItemId(equipSrc, itemId)) ?? 0;
  }

  /** A record without a count stands for one piece. */
  private count({ equipSrc, itemId, count }: Equipment, sign: number): void {
    this.counts.set(calcCompItemId(equipSrc, itemId), this.getCount(equipSrc, itemId) + sign * (count || 1));
  }
}
