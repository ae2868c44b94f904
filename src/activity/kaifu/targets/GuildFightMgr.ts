import { PbUtil } from '../../../boot/PbUtil';
import { TakenList } from '../../../common/claim/TakenList';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** What the player's guild has reached in the fights of the server's opening. pending: whether all is taken, by its table */
export class GuildFightMgr {
  static ins = singleState(() => new GuildFightMgr());
  private readonly taken = new TakenList();
  private tasks = new Map<number, number>();

  clear(): void {
    this.taken.clear();
    this.tasks.clear();
  }
  initInfo({ cfgIds, taskInfo }: Messages['KaifuGuildWarActivityNty']): void {
    this.taken.init(cfgIds);
    this.tasks = PbUtil.KvArray2Map(taskInfo);
  }
  isGotGift = (id: number): boolean => this.taken.has(id);
  getInfoValue = (id: number): number | undefined => this.tasks.get(id);
  isCanGotGift = (id: number): boolean => this.getInfoValue(id) === 1;
}
