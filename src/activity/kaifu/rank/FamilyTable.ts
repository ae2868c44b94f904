import { SysFuncSkipCfg } from '../../../app/sys/SysFuncSkipCfg';
import type { RewardList } from '../../../common/item/records';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** The kind of the task, on which the meaning of its conditions depends. */
  task_type: number;
  condition: number;
  condition1: number;
  condition2: number;
  condition3: number;
  /** Markup. */
  descStr: string;
  reward: RewardList;
  /** Where the task is done: a row of the table of sources. */
  skip_id: number;
  /** Yuan. */
  money: number;
  /** The first and the last place. */
  ranking: readonly [from: number, to: number];
  open_day: readonly number[];
}

/** A table of targets or of places, for one activity of a family. A row without its goal can't be reached. */
export class FamilyTable extends PlanTable<Row> {
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getDescStr = (id: number): string => this.cell(id, 'descStr') ?? '';
  getTaskType = (id: number): number => this.cell(id, 'task_type') ?? 0;
}

/** Targets of limited time: each has a kind, and a day on which it counts. */
export class LimitTable extends FamilyTable {
  override getAllIds(plan?: number, day?: number): number[] {
    return super.getAllIds(plan, day).filter((id) => !SysFuncSkipCfg.ins().isHidden(this.getSkipId(id)));
  }
  getSkipId = (id: number): number => this.cell(id, 'skip_id') ?? 0;
  /** The number that the task has to reach. */
  getParam(id: number): number | undefined {
    return this.cell(id, 'condition');
  }
  getExtraParam(id: number): number {
    return this.cell(id, 'condition2') ?? 0;
  }
  /** The last day of the targets of today, from the activity's first on; nothing while there are none. */
  getEndDay(): number | undefined {
    const [first] = this.getAllIds();
    return first === undefined ? undefined : this.cell(first, 'open_day')?.at(-1);
  }
}

export class UpTable extends FamilyTable {
  getCond(id: number): number | undefined {
    return this.cell(id, 'condition');
  }
}

export class RechargeTable extends FamilyTable {
  getMoney = (id: number): number | undefined => this.cell(id, 'money');
}

/** What the places of a race win. The first place is no row of its list: it is shown apart. */
export class PlaceTable extends FamilyTable {
  override getAllIds(plan?: number): number[] {
    return this.getAllIdsByPlan(plan).filter((id) => !this.getRanking(id).includes(1));
  }
  getRanking = (id: number): readonly [from: number, to: number] => this.cell(id, 'ranking') ?? [0, 0];
  /** The row of the first place. */
  getFirstId(): number | undefined {
    return this.getAllIdsByPlan().find((id) => this.getRanking(id)[0] === 1);
  }
  /** The row of the first place, where it stands just before the others of its plan. */
  getIdBeforeOthers(): number | undefined {
    const [first] = this.getAllIds();
    return first === undefined ? undefined : first - 1;
  }
}
