import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const AREAS = 'relics_adventure_big_guanqia';
const QUARTERS = 'relics_adventure_small_guanqia';
const BOXES = 'relics_adventure_box_reward';

interface Quarter {
  /** The explorations that complete the quarter. */
  area_time?: number;
  /** The price of one exploration in gold. */
  each_cost?: number;
}

/** The ruins: areas, each of four quarters and with a box. Quarters are told by their rows, or by area and number. */
export class RelicExplorCfg extends TableCfg {
  static ins = single(() => new RelicExplorCfg());

  getAllIds = (plan: number): number[] => this.ids(AREAS).filter((id) => this.col(AREAS, id, 'plan') === plan);
  getAllSmallIds = (area: number): number[] => this.ids(QUARTERS).filter((id) => this.col(QUARTERS, id, 'big_id') === area);
  getName = (area: number): string => this.col(AREAS, area, 'name', '');
  getRewardDisplay = (area: number): RewardList => this.col(BOXES, this.getBoxId(area), 'display_reward', []);
  /** The box of an area; -1 without one. */
  getBoxId = (area: number): number => this.ids(BOXES).find((id) => this.col(BOXES, id, 'big_id') === area) ?? -1;
  getAreaTime = (area: number, quarter: number): number | undefined => this.quarter(area, quarter)?.area_time;
  getEachCost = (area: number, quarter: number): number | undefined => this.quarter(area, quarter)?.each_cost;
  /** The row of a quarter; 0 for a quarter that the area does not have. */
  getId = (area: number, quarter: number): number => this.getAllSmallIds(area).find((id) => this.col(QUARTERS, id, 'small_id') === quarter) ?? 0;
  /** The area that a quarter's row belongs to. */
  getAreaOf = (id: number): number => this.col(QUARTERS, id, 'big_id', 0);
  getSmallId = (id: number): number => this.col(QUARTERS, id, 'small_id', 0);

  private quarter = (area: number, quarter: number): Quarter | undefined => this.row(QUARTERS, this.getId(area, quarter));
}
