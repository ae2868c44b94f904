import { Aux2BaseMgr } from '../growth/aux2/Aux2BaseMgr';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { FmSystemMgr } from '../growth/fly/fengmo/FmSystemMgr';
import * as State from '../ids/aux2BattleStates';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../ids/attrTypes';
import { AuxType_pet } from '../ids/auxTypes';
import { calculateFcByAttrList } from '../role/fightingCapacity';
import type { Aux2PetCfg } from './Aux2PetCfg';

/** The player's pets: beside their levels they have an aptitude, and skills that can wake top-grade attributes. */
export class Aux2PetMgr extends Aux2BaseMgr {
  protected override get cfg(): Aux2PetCfg {
    return Aux2Mgr.ins().getCfg(AuxType_pet);
  }

  getZizhiHp(quality: number, count: number): number {
    return this.cfg.getZizhiHp(quality, count);
  }
  getZizhiAtk(quality: number, count: number): number {
    return this.cfg.getZizhiAtk(quality, count);
  }
  getZizhiDef(quality: number, count: number): number {
    return this.cfg.getZizhiDef(quality, count);
  }
  getTotalZizhiHp(): number {
    return this.total((typeId) => this.aptitude(typeId)[0]);
  }
  getTotalZizhiAtk(): number {
    return this.total((typeId) => this.aptitude(typeId)[1]);
  }
  getTotalZizhiDef(): number {
    return this.total((typeId) => this.aptitude(typeId)[2]);
  }
  /** What the promotions of one pet have given so far. */
  aptitude(typeId: number): readonly [hp: number, atk: number, def: number] {
    const quality = this.cfg.getQuality(typeId);
    const count = this.getZiZhiPromoteCnt(typeId);
    return [this.getZizhiHp(quality, count), this.getZizhiAtk(quality, count), this.getZizhiDef(quality, count)];
  }

  /** The pet's skills wake the top-grade attributes of its kind ... */
  isJipinAttrActive(typeId: number): boolean {
    return this.wakesJipin(typeId, this.getPassiveSkillIds(typeId));
  }
  /** ... or would, if the player took what the last reroll gave. */
  isNextJipinAttrActive(typeId: number): boolean {
    return this.wakesJipin(typeId, this.getPassiveAvailableSkillIds(typeId));
  }
  private wakesJipin(typeId: number, skillIds: readonly number[]): boolean {
    const wanted = this.cfg.getJipinSkillList(typeId);
    return wanted.length > 0 && wanted.every((skillId) => skillIds.includes(skillId));
  }

  override getFc(typeId: number): number {
    return this.isActive(typeId) ? this.cachedFc(typeId, () => calculateFcByAttrList(this.attrsOf(typeId))) : super.getFc(typeId);
  }
  getFcNoJipinAttr(typeId: number): number {
    return this.isActive(typeId) ? calculateFcByAttrList(this.attrsOf(typeId, false)) : super.getFc(typeId);
  }
  /** The attributes of an owned pet, by type. */
  attrsOf(typeId: number, jipin = this.isJipinAttrActive(typeId)): Record<number, number> {
    const [hp, atk, def] = this.aptitude(typeId);
    const attrs: Record<number, number> = {
      [AttrType_Hp]: this.getUpHp(typeId) + hp,
      [AttrType_Atk]: this.getUpAtk(typeId) + atk,
      [AttrType_Defense]: this.getUpDef(typeId) + def,
    };
    if (jipin) for (const [type, value] of this.cfg.getJipinAttrs(typeId)) attrs[type] = (attrs[type] ?? 0) + value;
    return attrs;
  }

  /** Where a pet stands. With the active skill of the fengmo system the first who stands by fights too. */
  override getBattleState(typeId: number): number {
    const state = super.getBattleState(typeId);
    if (!FmSystemMgr.ins().hasActiveSkill()) return state;
    if (state === State.Aux2BattleState_Battle) return State.Aux2BattleState_Battle1;
    return this.isPrepare1st(typeId) ? State.Aux2BattleState_Battle2 : state;
  }
}
