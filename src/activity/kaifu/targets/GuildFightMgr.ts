/*
 * Keeps the last notice about the guild fight rewards as two parts: the ids of claimed rows, and a
 * map from row id to a value. Whether a reward was claimed is read from the first part and whether
 * it can be claimed from the second, so callers that need both must ask both.
 */
import { PbUtil } from '../../../boot/PbUtil';
import { TakenList } from '../../../common/claim/TakenList';
import type { Messages } from '../../../ids/messages';
import { Activity_KaifuGuildFight } from '../../../ids/activities';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { GuildFightCfg } from './GuildFightCfg';

/** What the player's guild has reached in the fights of the server's opening. */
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
  /**
   * Builds new pairs from the map, so changing the result leaves the stored values alone.
   */
  getTaskInfo = (): Messages['KaifuGuildWarActivityNty']['taskInfo'] => [...this.tasks].map(([ck, cv]) => ({ ck, cv }));
  getCfgIds = (): number[] => this.taken.all();
  isGotAllGift(): boolean {
    // GuildFightCfg gives the same rows for each plan, so this checks the whole table.
    const plan = KaifuActivityMgr.ins().getKaifuActivityPlanId(Activity_KaifuGuildFight);
    return this.taken.hasAll(GuildFightCfg.ins().getAllIds(plan));
  }
  isGotGift = (id: number): boolean => this.taken.has(id);
  getInfoValue = (id: number): number | undefined => this.tasks.get(id);
  isCanGotGift = (id: number): boolean => this.getInfoValue(id) === 1;
}
