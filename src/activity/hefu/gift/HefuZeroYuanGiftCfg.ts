import { AuxType_mount } from '../../../ids/auxTypes';
import { single } from '../../../platform/single';
import { ZeroYuanTable } from '../../../shop/gift/ZeroYuanGiftCfg';

/** Packs after a merge of servers whose price comes back in gold. */
export class HefuZeroYuanGiftCfg extends ZeroYuanTable {
  static ins = single(() => new HefuZeroYuanGiftCfg('hefu_zeroyuan_gift'));

  getAllIds = (): number[] => this.ids(this.table);
  getIdsByPlanId = (plan: number): number[] => this.getAllIds().filter((id) => this.col(this.table, id, 'plan') === plan);
  /** The slogans of packs that wait for a level, and of the others. */
  getBiaoyu1ImageUrl = (id: number): string => this.lettering(this.table, id, 'biaoyu1_image');
  getBiaoyu2ImageUrl = (id: number): string => this.lettering(this.table, id, 'biaoyu2_image');
  getRewardImageUrl = (id: number): string => this.lettering(this.table, id, 'reward_image');
  getModel = (id: number): string => this.col(this.table, id, 'model', '');
  /** The aux type of a mount's model, which has two clips; 0 for others. */
  getModelFirstType = (id: number): number => (this.getModel(id).includes('mount') ? AuxType_mount : 0);
  /** The picture that is shown in place of a model. */
  getShowImageUrl = (id: number): string => this.col(this.table, id, 'show_image', '');
  getYOffset = (id: number): number => this.col(this.table, id, 'y_offset', 0);
  /** The scale of the model, in tenths. */
  getScale = (id: number): number => this.col(this.table, id, 'scale', 10);
}
