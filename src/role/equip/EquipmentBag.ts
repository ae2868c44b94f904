import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

export type Equipment = Messages['ItemRecord'];

const key = (equipSrc: number, itemId: number): string => `${equipSrc}/${itemId}`;

/** The one bag for equipment of every source; worn pieces stay in it. */
export class EquipmentBag {
  static ins = singleState(() => new EquipmentBag());
  private list: Equipment[] = [];
  private counts = new Map<string, number>();

  clear(): void {
    this.list = [];
    this.counts = new Map();
  }
  get pieces(): readonly Equipment[] {
    return this.list;
  }
  add(piece: Equipment): void {
    this.list.push(piece);
    this.count(piece, 1);
  }
  remove(id: number): Equipment | undefined {
    const at = this.list.findIndex((piece) => sameId(piece.id, id));
    if (at < 0) return undefined;
    const [piece] = this.list.splice(at, 1);
    this.count(piece, -1);
    return piece;
  }
  getById(id: number): Equipment | null {
    return this.list.find((piece) => sameId(piece.id, id)) ?? null;
  }
  bySource(equipSrc: number): Equipment[] {
    return this.list.filter((piece) => piece.equipSrc === equipSrc);
  }
  /** How many of an item the bag holds. */
  getCount(equipSrc: number, itemId: number): number {
    return this.counts.get(key(equipSrc, itemId)) ?? 0;
  }

  /** A record without a count stands for one piece. */
  private count({ equipSrc, itemId, count }: Equipment, sign: number): void {
    const at = key(equipSrc, itemId);
    this.counts.set(at, (this.counts.get(at) ?? 0) + sign * (count || 1));
  }
}
