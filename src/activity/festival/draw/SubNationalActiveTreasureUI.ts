import { show } from '../../../common/item/cellParts';
import { sortBy } from '../../../common/lists/sortBy';
import type { FestivalActiveTreasureMgr } from '../../base/draw/FestivalActiveTreasureMgr';
import type { Place } from '../../base/draw/WheelBaseUI';
import { NationalActiveTreasureCfg } from './NationalActiveTreasureCfg';
import { NationalActiveTreasureMgr } from './NationalActiveTreasureMgr';
import { SubFestivalActiveTreasureUI } from './SubFestivalActiveTreasureUI';

/** The wheel for who plays every day, with a mark on each prize that was won already. */
export class SubNationalActiveTreasureUI extends SubFestivalActiveTreasureUI {
  protected override get mgr(): FestivalActiveTreasureMgr {
    return NationalActiveTreasureMgr.ins();
  }
  /** The rows of the prizes, in the order of the wheel. */
  private get rows(): number[] {
    const cfg = NationalActiveTreasureCfg.ins();
    return sortBy(cfg.getRewardIds(), (id) => cfg.cell(id, 'position') ?? 0).slice(0, this.cells.length);
  }
  protected override get places(): Place[] {
    const cfg = NationalActiveTreasureCfg.ins();
    return this.rows.map((id) => ({ reward: [cfg.getItemIdById(id), cfg.cell(id, 'item_count') ?? 0], light: cfg.cell(id, 'effect') ?? 0 }));
  }
  protected override refresh(): void {
    super.refresh();
    const rows = this.rows;
    const won = this.mgr.getGotItemIds(this.activityId);
    this.cells.forEach((cell, slot) => show(won.includes(rows[slot] ?? 0), cell.gotImg));
  }
}
