import { getModelFirstType, getModelId } from '../../common/roleLooks';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import { FuncCfg } from '../FuncCfg';
import { FuncUtil } from '../FuncUtil';

const TABLE = 'sysforenotice';

/** What is announced of a function before it opens, by function id. */
export class SysForenoticeCfg extends TableCfg {
  static ins = single(() => new SysForenoticeCfg());

  /** Those of this channel by the level at which they open, which each server may set anew. */
  getIdsSortedByLv(): number[] {
    return this.ids(TABLE).filter(FuncUtil.isFuncShowInSdk).sort(byOpenLv);
  }
  getName = (funcId: number): string => this.col(TABLE, funcId, 'name', '');
  /** What it is, and where the player finds it. */
  getDesc = (funcId: number): string => this.col(TABLE, funcId, 'desc', '');
  getParticleId = (funcId: number): string | number => this.col(TABLE, funcId, 'particle', '');
  getFc = (funcId: number): number => this.col(TABLE, funcId, 'fc', 0);
  getAwardItems = (funcId: number): readonly (readonly [itemId: number, count: number])[] => this.col(TABLE, funcId, 'awardItems', []);
  /** It opens its own panel when it unlocks, not the small tip. */
  getIsPopup = (funcId: number): boolean => !!this.col(TABLE, funcId, 'is_popup');
  getYOffset = (funcId: number): number => this.col(TABLE, funcId, 'y_offset', 0);
  /** Empty for one without a picture. */
  getShowImageUrl = (funcId: number): string => this.image('forenotice', this.col(TABLE, funcId, 'show_image'));
  getUiImageUrl = (funcId: number): string => this.lettering(TABLE, funcId, 'ui_image');

  getModel = (funcId: number): readonly [slot: number, look: number] | undefined => this.col(TABLE, funcId, 'model');
  getModelFirstType = (funcId: number): number => getModelFirstType(this.getModel(funcId));
  getModelId = (funcId: number): number => getModelId(this.getModel(funcId));
}
const byOpenLv = (a: number, b: number): number => FuncCfg.ins().getOpenLv(a) - FuncCfg.ins().getOpenLv(b);
