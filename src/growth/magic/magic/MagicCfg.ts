import type { AttrPair } from '../../../common/growth/fcSums';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { single } from '../../../platform/single';
import { RingCfg } from '../ring/RingCfg';

const LEVELS = 'magic_level';
const ZHENFAS = 'magic_zhenfa';
const ZHENFA_LEVELS = 'magic_zhenfa_level';

interface LevelRow {
  exp?: number;
  /** Items for one step. */
  cost?: number;
  /** What each step inside the level gives. */
  per_attrs?: readonly AttrPair[];
}
interface ZhenfaLevelRow extends LevelRow {
  team_attr?: AttrPair;
}

/** The magic level, the formations (zhenfa) and, through its base, the rings. Past the last row of a table there is no price and no exp. */
export class MagicCfg extends RingCfg {
  static ins = single(() => new MagicCfg());

  getMagicUpItemId(): number {
    return GlobalUtil.ins().getValue('magic_upgrade_item_id');
  }
  /** Items for one step, 0 where there is none. */
  getMagicUpItemCost(lv: number): number {
    return this.level(lv)?.cost ?? 0;
  }
  getMagicUpExp(lv: number): number {
    return this.level(lv)?.exp ?? 0;
  }
  /** What each step inside the level gives. */
  getMagicPerAttrs(lv: number): readonly AttrPair[] {
    return this.level(lv)?.per_attrs ?? [];
  }
  getMagicMaxLv(): number {
    return this.ids(LEVELS).at(-1) ?? 0;
  }
  private level(lv: number): LevelRow | undefined {
    return this.row(LEVELS, lv);
  }

  getMagicZhenfaIds(): number[] {
    return this.ids(ZHENFAS);
  }
  getMagicZhenfaOrder(id: number): number {
    return this.col(ZHENFAS, id, 'order', 0);
  }
  getMagicZhenfaName(id: number): string {
    return this.col(ZHENFAS, id, 'name', '');
  }
  getMagicZhenfaQuality(id: number): number {
    return this.col(ZHENFAS, id, 'quality', 1);
  }
  getMagicZhenfaIconUrl(id: number): string {
    return this.image('item', this.col(ZHENFAS, id, 'icon'));
  }
  getMagicZhenfaResId(id: number): number {
    return this.col(ZHENFAS, id, 'res_id', 0);
  }
  getMagicZhenfaResKey(resId: number): string {
    return resId ? `UI_${resId}` : '';
  }
  /** Levels at which a formation waits for the others. */
  getMagicZhenfaCondLvs(id: number): readonly number[] {
    return this.col(ZHENFAS, id, 'cond_lvs', []);
  }
  getMagicZhenfaMaxLv(id: number): number {
    return this.top(ZHENFA_LEVELS, { type: id }, 'lv');
  }
  getMagicZhenfaUpItemId(): number {
    return GlobalUtil.ins().getValue('magic_zhenfa_upgrade_item_id');
  }
  getMagicZhenfaUpItemCost(id: number, lv: number): number {
    return this.zhenfaLevel(id, lv)?.cost ?? 0;
  }
  getMagicZhenfaUpExp(id: number, lv: number): number {
    return this.zhenfaLevel(id, lv)?.exp ?? 0;
  }
  getMagicZhenfaPerAttrs(id: number, lv: number): readonly AttrPair[] {
    return this.zhenfaLevel(id, lv)?.per_attrs ?? [];
  }
  /** A share of one of the role's own attributes, in ten thousandths. */
  getMagicZhenfaTeamAttr(id: number, lv: number): AttrPair {
    return this.zhenfaLevel(id, lv)?.team_attr ?? [0, 0];
  }
  private zhenfaLevel(type: number, lv: number): ZhenfaLevelRow | undefined {
    return this.at(ZHENFA_LEVELS, { type, lv });
  }
}
