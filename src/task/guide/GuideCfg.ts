import { fromTables } from '../../common/cnfRows';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import { GuideUtil } from './GuideUtil';

const TABLE = 'guide';
const STEP = 'guidestep';

/** A control: the panel by its skin, the path of its part, and the row that is meant if the part is a list; -1 for none. */
export type Place = readonly [layerName: string, path: string, locator: number];
/** Its first element names the kind of step; all are taps. */
export type StepData = readonly [kind: number, ...place: Place];
/** A control, or in place of the panel a special type. */
export type GotoData = readonly [first: string | number, path?: string, locator?: number];
export interface GuideRow {
  id: number;
  cond: readonly (readonly [a: number, b: number])[];
  step_list: readonly number[];
}

/** The guides and their steps. */
export class GuideCfg extends TableCfg {
  static ins = single(() => new GuideCfg());
  private readonly byCond = fromTables(
    () => new Map(this.guides().flatMap((row) => row.cond.map((pair) => [GuideUtil.calcCompId(...pair), row] as const))),
  );

  /** The guide for a pair of condition and task; of several the last one holds. */
  getGuideCnfByCond(a: number, b: number): GuideRow | undefined {
    return this.byCond().get(GuideUtil.calcCompId(a, b));
  }
  private guides(): GuideRow[] {
    return this.ids(TABLE).map((id) => ({ ...this.row<GuideRow>(TABLE, id)!, id }));
  }
  getMaxGuideId = (): number => Math.max(0, ...this.ids(TABLE));
  hasGuide = (guideId: number): boolean => !!this.row(TABLE, guideId);
  getStepList = (guideId: number): readonly number[] => this.col(TABLE, guideId, 'step_list', []);
  getStepDataList = (guideId: number): StepData[] => this.getStepList(guideId).map((stepId) => this.getStepData(stepId));

  getStepData = (stepId: number): StepData => this.col(STEP, stepId, 'step', [0, '', '', -1]);
  /** The step that goes on after a tap on one of the places of the list; 0 for none, and one that the guide lacks ends it. */
  getGotoType1 = (stepId: number): number => this.col(STEP, stepId, 'goto_type1', 0);
  getGotoData1 = (stepId: number): readonly GotoData[] => this.col(STEP, stepId, 'goto_data1', []);
  getGotoType2 = (stepId: number): number => this.col(STEP, stepId, 'goto_type2', 0);
  getGotoData2 = (stepId: number): readonly GotoData[] => this.col(STEP, stepId, 'goto_data2', []);
  canGoto(stepId: number): boolean {
    const first = this.getGotoData1(stepId);
    const second = this.getGotoData2(stepId);
    return (!!this.getGotoType1(stepId) && first.length > 0) || (!!this.getGotoType2(stepId) && second.length > 0);
  }
  getSpType = (stepId: number): number => this.col(STEP, stepId, 'sp_type', 0);
  getSpParam = (stepId: number): number => this.col(STEP, stepId, 'sp_param', 0);
}
