import { TableCfg } from '../common/TableCfg';
import { single } from '../platform/single';

const TABLE = 'guaji_tuitu_base';

/** The idle fights of each map. */
export class GuajiCfg extends TableCfg {
  static ins = single(() => new GuajiCfg());
  static readonly GUILD_MAP_ID = 1101;
  init(): void {}

  getGuajiSceneName = (mapId: number): string => this.col(TABLE, mapId, 'name', '');
  getGuajiSceneLv(mapId: number): number {
    const lv = this.col<number>(TABLE, mapId, 'scene_lv');
    if (lv === undefined) console.warn('GuajiCfg.getGuajiSceneLv mapId invalid', mapId);
    return lv ?? 1;
  }
  /** The monster group. */
  getGuajiMineMonId = (mapId: number): number => this.col(TABLE, mapId, 'mine_mon_id', 0);
  /** Waves before the stage fight, and seconds between them. */
  getGuajiBo = (mapId: number): number => this.col(TABLE, mapId, 'bo', 0);
  getGuajiBoTime = (mapId: number): number => this.col(TABLE, mapId, 'bo_time', 0);
  getGuajiNameImgId = (mapId: number): number => this.col(TABLE, mapId, 'res_id', 0);
  getMaxMapId = (): number => this.ids(TABLE).findLast((id) => id < GuajiCfg.GUILD_MAP_ID) ?? 0;
}
