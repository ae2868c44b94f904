import { SN } from '../../boot/SN';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

/** How far the role is with the tasks of the guild's map. */
export class GuildMapTaskMgr {
  static ins = singleState(() => new GuildMapTaskMgr());
  private record = SN.PBMSG('GuildMapTaskNty');

  init(record: Messages['GuildMapTaskNty']): void {
    this.record = record;
  }
  clear(): void {
    this.record = SN.PBMSG('GuildMapTaskNty');
    this.auto.clear();
  }
  /** Tasks that the role does by itself, by their kind. */
  private readonly auto = new Set<number>();
  isAuto = (kind: number): boolean => this.auto.has(kind);
  setAuto(kind: number, on: boolean): void {
    if (on) this.auto.add(kind);
    else this.auto.delete(kind);
  }

  getCollectionCount = (): number => this.record.collectionCount ?? 0;
  getCollectionReset = (): number => this.record.collectionReset ?? 0;
  /** The reward of the finished task was taken. */
  isCollectionAward = (): boolean => this.record.isCollectionAward ?? false;
  getLittleMonsterCount = (): number => this.record.littleMonsterCount ?? 0;
  getLittleMonsterReset = (): number => this.record.littleMonsterReset ?? 0;
  isLittleAward = (): boolean => this.record.isLittleAward ?? false;
}
