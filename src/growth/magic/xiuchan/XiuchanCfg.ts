import type { AttrPair } from '../../../common/growth/fcSums';
import { single } from '../../../platform/single';
import { FuzhouCfg } from '../fuzhou/FuzhouCfg';

const STAGES = 'xc_track_stage';
const TRACKS = 'xc_track';
const TIZHI = 'xc_tizhi';
const TIZHI_LEVELS = 'xc_tizhi_level';

interface GradeRow {
  name?: string;
  cost?: number;
  dh_rate?: number;
}

/** Cultivation (xiuchan): daoheng is produced over time, raises two tracks, and physiques (tizhi) add to it. */
export class XiuchanCfg extends FuzhouCfg {
  static ins = single(() => new XiuchanCfg());

  /** The period in which daoheng is gained, in seconds. */
  getDaoHengProduceTime(): number {
    return this.base('daoheng_time', 0);
  }
  /** The daoheng of one period, without any bonus. */
  getDaoHengProduceSpeed(): readonly [min: number, max: number] {
    return this.base<readonly [number, number]>('daoheng_speed', [0, 0]);
  }

  getXXHSStageName(track: number, stage: number): string {
    return this.at<GradeRow>(STAGES, { track, stage })?.name ?? '';
  }
  getXXHSLevelName(track: number, stage: number, lv: number): string {
    return this.grade(track, stage, lv)?.name ?? '';
  }
  /** The daoheng that the track adds to each period. */
  getXXHSDHRate(track: number, stage: number, lv: number): number {
    return this.grade(track, stage, lv)?.dh_rate ?? 0;
  }
  /** Daoheng; 0 where no grade follows. */
  getXXHSCost(track: number, stage: number, lv: number): number {
    return this.grade(track, stage, lv)?.cost ?? 0;
  }
  /** All that the track gives at this stage and level. */
  getXXHSAttr(track: number, stage: number, lv: number): AttrPair[] {
    return this.given(this.grade(track, stage, lv));
  }
  getXXHSMaxStage(track: number): number {
    return this.top(TRACKS, { track }, 'stage');
  }
  getXXHSMaxLv(track: number, stage: number): number {
    return this.top(TRACKS, { track, stage }, 'lv');
  }
  private grade(track: number, stage: number, lv: number): GradeRow | undefined {
    return this.at(TRACKS, { track, stage, lv });
  }

  getAllTizhiIds(): number[] {
    return this.ids(TIZHI);
  }
  getTizhiOrder(id: number): number {
    return this.col(TIZHI, id, 'order', 0);
  }
  getTizhiName(id: number): string {
    return this.col(TIZHI, id, 'name', '');
  }
  getTizhiQuality(id: number): number {
    return this.col(TIZHI, id, 'quality', 1);
  }
  /** The picture of a physique, by its name in the table. */
  getTizhiIcon(id: number): string {
    return this.col(TIZHI, id, 'icon', '');
  }
  getTizhiIconUrl(id: number): string {
    return this.image('xiuchan', this.getTizhiIcon(id));
  }
  /** The item that activates the physique and raises it. */
  getTizhiItemId(id: number): number {
    return this.col(TIZHI, id, 'item_id', 0);
  }
  /** The one that it has when it is activated. */
  getTizhiMinLv(_id: number): number {
    return 1;
  }
  getTizhiMaxLv(id: number): number {
    return this.top(TIZHI_LEVELS, { type: id }, 'lv');
  }
  /** Items for the physique's next level; 0 where none follows. */
  getTizhiCost(id: number, lv: number): number {
    return this.tizhi(id, lv)?.cost ?? 0;
  }
  /** All that the physique gives at this level. */
  getTizhiAttr(id: number, lv: number): AttrPair[] {
    return this.given(this.tizhi(id, lv));
  }
  getTizhiNextAttr(id: number, lv: number): AttrPair[] {
    return this.getTizhiAttr(id, lv + 1);
  }
  /** The daoheng that the physique adds to each period. */
  getTizhiDHRate(id: number, lv: number): number {
    return this.tizhi(id, lv)?.dh_rate ?? 0;
  }
  private tizhi(type: number, lv: number): GradeRow | undefined {
    return this.at(TIZHI_LEVELS, { type, lv });
  }
}
