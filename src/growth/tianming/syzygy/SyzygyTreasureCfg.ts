import { GlobalUtil } from '../../../common/GlobalUtil';
import type { AttrPair } from '../../../common/growth/fcSums';
import { SyzygySkillCfg } from './SyzygySkillCfg';

export const BEASTS = 'heti';
const HUFU = 'heti_hufu';
const HUFU_SLOTS = 'heti_hufu_slot';
const HUFU_ATTRS = 'heti_hufu_attr';
const FABAO = 'heti_fabao';

interface FabaoRow {
  exp?: number;
  cost?: number;
  tupo_cost?: number;
  /** What each step inside the level gives, and the breakthrough at its end. */
  per_attrs?: readonly AttrPair[];
  tupo_attrs?: readonly AttrPair[];
  /** On all that the fabao gives, in ten thousandths. */
  add_percent?: number;
}

/** The amulet (hufu) and the fabao of each beast. Levels past the last one cost nothing that could be paid. */
export abstract class SyzygyTreasureCfg extends SyzygySkillCfg {
  getHufuUpgradeItemId(): number {
    return GlobalUtil.ins().getValue('heti_hufu_upgrade_item_id');
  }
  /** The item that rolls the slots anew. */
  geHufuXilianItemId(): number {
    return GlobalUtil.ins().getValue('heti_hufu_xilian_item_id');
  }
  getHufuMaxLvById(id: number): number {
    return this.col(BEASTS, id, 'hufu_max_lv', 0);
  }
  getHufuUpgradeCostNumByLv(lv: number): number {
    return this.col(HUFU, lv, 'cost', 0);
  }
  getHufuSlotOpenCountByLv(lv: number): number {
    return this.ids(HUFU_SLOTS).filter((slot) => this.getHufuSlotOpenLv(slot) <= lv).length;
  }
  getHufuSlotOpenLv(slot: number): number {
    return this.col(HUFU_SLOTS, slot, 'open_lv', 0);
  }
  getHufuAttrsByLv(lv: number): readonly AttrPair[] {
    return this.col<readonly AttrPair[]>(HUFU, lv, 'attrs', []);
  }
  getAttrDescById(hufuAttrId: number): string {
    return this.col(HUFU_ATTRS, hufuAttrId, 'name', '');
  }
  /** Otherwise its value is a percentage, times 100. */
  getAttrIsAbsTypeById(hufuAttrId: number): boolean {
    return !!this.col(HUFU_ATTRS, hufuAttrId, 'is_abs', 0);
  }
  /** It counts for the role. */
  getAttrIsAttrById(hufuAttrId: number): boolean {
    return this.getAttrTypeById(hufuAttrId) > 0;
  }
  getAttrTypeById(hufuAttrId: number): number {
    return this.col(HUFU_ATTRS, hufuAttrId, 'attr_type', 0);
  }
  /** The best amulet that the beast can have: its slots by attribute of amulets. */
  getJipinHufuPerview(id: number): readonly AttrPair[] {
    return this.col<readonly AttrPair[]>(BEASTS, id, 'best_hufu', []);
  }

  getFabaoUpgradeItemId(): number {
    return GlobalUtil.ins().getValue('heti_fabao_upgrade_item_id');
  }
  getFabaoTupoItemId(): number {
    return GlobalUtil.ins().getValue('heti_fabao_tupo_item_id');
  }
  getFabaoMinLvById(_id: number): number {
    return 1;
  }
  getFabaoMaxLvById(id: number): number {
    return this.top(FABAO, { type: id }, 'lv');
  }
  getFabaoAttrsById(id: number): readonly AttrPair[] {
    return this.col<readonly AttrPair[]>(BEASTS, id, 'fabao_attrs', []);
  }
  getFabaoLvUpNeedExpById(id: number, lv: number): number {
    return this.fabao(id, lv)?.exp ?? 0;
  }
  getFabaoLvUpCostNumById(id: number, lv: number): number {
    return this.fabao(id, lv)?.cost ?? 0;
  }
  getFabaoTupoCostNumById(id: number, lv: number): number {
    return this.fabao(id, lv)?.tupo_cost ?? 0;
  }
  getFabaoLvUpAttrsById(id: number, lv: number): readonly AttrPair[] {
    return this.fabao(id, lv)?.per_attrs ?? [];
  }
  getFabaoTupoAttrsById(id: number, lv: number): readonly AttrPair[] {
    return this.fabao(id, lv)?.tupo_attrs ?? [];
  }
  getFabaoTupoAddPerentById(id: number, lv: number): number {
    return this.fabao(id, lv)?.add_percent ?? 0;
  }
  private fabao(type: number, lv: number): FabaoRow | undefined {
    return this.at(FABAO, { type, lv });
  }
}
