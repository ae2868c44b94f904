import { fromTables } from '../../common/cnfRows';
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';

/** A ladder of stages for teams: the table of its chapters, each with a few stages, and that of the stages. Their ids rise in the order of play. */
export abstract class TeamLadderCfg extends TableCfg {
  protected abstract readonly stages: string;
  protected abstract readonly chapters: string;
  /** The stages of each chapter, ascending. */
  private readonly byChapter = fromTables(() => {
    const byChapter = new Map<number, number[]>();
    for (const id of this.getAllSmallGuanqiaIds()) byChapter.set(this.getBigId(id), [...(byChapter.get(this.getBigId(id)) ?? []), id]);
    return byChapter;
  });

  /** Sorts the stages by chapters before anybody asks. */
  init(): void {
    this.byChapter();
  }

  getAllSmallGuanqiaIds(): number[] {
    return this.ids(this.stages);
  }
  getMaxGuanqiaId(): number {
    return this.getAllSmallGuanqiaIds().at(-1) ?? 0;
  }
  /** How many stages come before that one. */
  getGuanqiaCount(id: number): number {
    return this.getAllSmallGuanqiaIds().filter((stage) => stage < id).length;
  }
  /** The chapter; stage 0 stands for the last one. */
  getBigId(id: number): number {
    return this.col(this.stages, id || this.getMaxGuanqiaId(), 'big_id', 0);
  }
  /** The place in its chapter, from 1. */
  getSmallId(id: number): number {
    return this.col(this.stages, id, 'small_id', 0);
  }
  getName(id: number): string {
    return this.col(this.stages, id, 'name', '');
  }
  getMonsterId(id: number): number {
    return this.col(this.stages, id, 'monster_id', 0);
  }
  getFirstPassRewards(id: number): RewardList {
    return this.col<RewardList>(this.stages, id, 'reward', []);
  }
  /** The rewards of a further win. */
  getPassRewards(id: number): RewardList {
    return this.col<RewardList>(this.stages, id, 'pass_reward', []);
  }
  getDisplayPassRewards(id: number): RewardList {
    return this.col<RewardList>(this.stages, id, 'display_pass_reward', []);
  }
  getAssistReward(id: number): RewardList {
    return this.col<RewardList>(this.stages, id, 'assist_reward', []);
  }

  getSmallGuanqiaIds(bigId: number): readonly number[] {
    return this.byChapter().get(bigId) ?? [];
  }
  getSmallGuanqiaCnt(bigId: number): number {
    return this.getSmallGuanqiaIds(bigId).length;
  }
  /** -1: the chapter has no such place. */
  getGuanqiaId(bigId: number, smallId: number): number {
    return this.getSmallGuanqiaIds(bigId).find((id) => this.getSmallId(id) === smallId) ?? -1;
  }
  /** The stage that is played before it, -1 for the first. */
  getPreGuanqiaId(id: number): number {
    const bigId = this.getBigId(id);
    const smallId = this.getSmallId(id);
    if (smallId > 1) return this.getGuanqiaId(bigId, smallId - 1);
    return bigId === 1 ? -1 : this.getGuanqiaId(bigId - 1, this.getSmallGuanqiaCnt(bigId - 1));
  }

  getBigGuanqiaIds(): number[] {
    return this.ids(this.chapters);
  }
  getBigGuanqiaName(bigId: number): string {
    return this.col(this.chapters, bigId, 'name', '');
  }
  getMaxBigGuanqiaId(): number {
    return this.getBigGuanqiaIds().at(-1) ?? 0;
  }
}
