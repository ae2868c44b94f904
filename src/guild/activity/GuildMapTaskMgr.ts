import { SN } from '../../boot/SN';
import type { Messages } from '../../ids/messages';
import { singlePerRole, singleState } from '../../platform/single';

/** Tasks that the role does by itself, by their kind. */
const automatic = singlePerRole(() => new Set<number>());

/** How far the role is with the tasks of the guild's map. */
export class GuildMapTaskMgr {
  static ins = singleState(() => new GuildMapTaskMgr());
  private record = SN.PBMSG('GuildMapTaskNty');

  init(record: Messages['GuildMapTaskNty']): void {
    this.record = record;
  }
  clear(): void {
    this.record = SN.PBMSG('GuildMapTaskNty');
  }
  isAuto = (kind: number): boolean => automatic().has(kind);
  setAuto(kind: number, on: boolean): void {
    if (on) automatic().add(kind);
    else automatic().delete(kind);
  }

  getCollectionCount = (): number => this.record.collectionCount ?? 0;
  getCollectionReset = (): number => this.record.collectionReset ?? 0;
  /** The reward of the finished task was taken. */
  isCollectionAward = (): boolean => this.record.isCollectionAward ?? false;
  getLittleMonsterCount = (): number => this.record.littleMonsterCount ?? 0;
  getLittleMonsterReset = (): number => this.record.littleMonsterReset ?? 0;
  isLittleAward = (): boolean => this.record.isLittleAward ?? false;
}
