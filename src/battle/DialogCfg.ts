import { fromTables } from '../common/cnfRows';
import { TableCfg } from '../common/TableCfg';
import { single } from '../platform/single';

const MONSTER_LINES = 'monsterdialog';

interface MonsterLine {
  standPos: number;
  round: number;
  dialogId: number;
}

/** What fighters say. */
export class DialogCfg extends TableCfg {
  static ins = single(() => new DialogCfg());
  readonly #byStage = fromTables(() => this.groupByStage());

  getDialog = (id: number): string => this.col('dialogmsg', id, 'dialog', '');

  /** The lines of monsters by stage, in table order; grouped once. */
  initGuanqiaDialog(): ReadonlyMap<number, readonly MonsterLine[]> {
    return this.#byStage();
  }
  hasGuanqiaDialog = (stageId: number): boolean => this.initGuanqiaDialog().has(stageId);
  /** What the monster at that place says in that round (from 1), -1 for nothing. */
  getMonsterDialogId(stageId: number, standPos: number, round: number): number {
    const lines = stageId < 0 ? undefined : this.initGuanqiaDialog().get(stageId);
    return lines?.find((line) => line.standPos === standPos && line.round === round)?.dialogId ?? -1;
  }

  /** How likely a companion of that level says something, 0 to 1. */
  getPetDialogProb = (lv: number): number => this.col('petdialogprob', lv, 'probability', 0);
  getPartnerDialogProb = (lv: number): number => this.col('partnerdialogprob', lv, 'probability', 0);

  private groupByStage(): Map<number, MonsterLine[]> {
    const groups = new Map<number, MonsterLine[]>();
    for (const id of this.ids(MONSTER_LINES)) {
      const line = this.row<MonsterLine & { guanqiaId: number }>(MONSTER_LINES, id)!;
      groups.set(line.guanqiaId, [...(groups.get(line.guanqiaId) ?? []), line]);
    }
    return groups;
  }
}
