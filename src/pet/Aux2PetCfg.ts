import { SN } from '../boot/SN';
import type { AttrPair } from '../common/growth/fcSums';
import { BagCfg } from '../common/item/BagCfg';
import { getNameTextFlowByQuality } from '../common/uiRichText';
import { Aux2BaseCfg } from '../growth/aux2/Aux2BaseCfg';

const JIPIN = 'pet_jipinattr';
type Place = 1 | 2 | 3;

/** The tables of the pets. Beside what all companions have, some know top-grade attributes (jipin), a fly look, or an exclusive neidan. */
export class Aux2PetCfg extends Aux2BaseCfg {
  /** The size at which panels measure the word of a quality. */
  static readonly SR_FONT_SIZE = 28;
  static readonly PET_FLY_MAX_LV = 4;

  /** The word of the pet's quality with its name, as markup. */
  getColorQualityName(typeId: number): string {
    return getNameTextFlowByQuality(this.getQualityString(typeId) + this.getName(typeId), this.getQuality(typeId));
  }
  override getActiveContributeTip(typeId: number): string {
    return SN.GS('pet_act_contribute_tip') + this.getColorName(typeId);
  }
  getCaptureContributeTip(typeId: number): string {
    return SN.GS('pet_capture_contribute_tip') + this.getActItemColorName(typeId);
  }
  getActItemColorName(typeId: number): string {
    const itemId = this.getActItemId(typeId);
    return getNameTextFlowByQuality(BagCfg.ins().getItemName(itemId), BagCfg.ins().getItemQuality(itemId));
  }

  getJipinAttrId(typeId: number): number {
    return this.kind(typeId, 'jipin_attr_id', 0);
  }
  hasJipinAttr(typeId: number): boolean {
    return this.getJipinAttrId(typeId) !== 0;
  }
  getJipinAttrType1(typeId: number): number {
    return this.jipin(typeId, 1)[0];
  }
  getJipinAttrType2(typeId: number): number {
    return this.jipin(typeId, 2)[0];
  }
  getJipinAttrType3(typeId: number): number {
    return this.jipin(typeId, 3)[0];
  }
  getJipinAttrVal1(typeId: number): number {
    return this.jipin(typeId, 1)[1];
  }
  getJipinAttrVal2(typeId: number): number {
    return this.jipin(typeId, 2)[1];
  }
  getJipinAttrVal3(typeId: number): number {
    return this.jipin(typeId, 3)[1];
  }
  /** The top-grade attributes that the pet's row has. */
  getJipinAttrs(typeId: number): AttrPair[] {
    return ([1, 2, 3] as const).map((place) => this.jipin(typeId, place)).filter(([type, value]) => type && value);
  }
  /** The passive skills that wake the attributes when the pet has all of them. */
  getJipinSkillList(typeId: number): readonly number[] {
    return this.col(JIPIN, this.getJipinAttrId(typeId), 'skill_list', []);
  }
  private jipin(typeId: number, place: Place): AttrPair {
    return this.attrs(this.row(JIPIN, this.getJipinAttrId(typeId)), 3)[place - 1];
  }

  /** What so many promotions of its aptitude (zizhi) give a pet of that quality. */
  getZizhiHp(quality: number, count: number): number {
    return count * this.zizhi(quality, 'hp');
  }
  getZizhiAtk(quality: number, count: number): number {
    return count * this.zizhi(quality, 'atk');
  }
  getZizhiDef(quality: number, count: number): number {
    return count * this.zizhi(quality, 'defense');
  }
  private zizhi(quality: number, column: string): number {
    return this.col('pet_zizhi', quality, column, 0);
  }

  /** The neidan that only this pet can have, 0 for none. */
  getExcNeidanId(typeId: number): number {
    return this.kind(typeId, 'neidan_id', 0);
  }
  getAuxIdByExcNeidanId(neidanId: number): number {
    return (neidanId > 0 && this.getAllBaseCnfIds().find((typeId) => this.getExcNeidanId(typeId) === neidanId)) || 0;
  }
}
