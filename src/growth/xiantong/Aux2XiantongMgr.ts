/*
 * Adds to the shared companion manager what the star of a xiantong gives: health, attack and
 * defence, and through them fc. getFc and attrsInFight take the star from getActSkillLv, which is
 * at least 1, while the three totals take it straight from the player's records. Armour stays out
 * of getFc; getXiantongFc and attrsInFight add it.
 */
import { type AttrPair, basicAttrs, fcOfTotals } from '../../common/growth/fcSums';
import { AuxType_xiantong } from '../../ids/auxTypes';
import { ArmourMgr } from '../aux1/armour/ArmourMgr';
import { Aux2BaseMgr } from '../aux2/Aux2BaseMgr';
import { Aux2Mgr } from '../aux2/Aux2Mgr';
import type { Aux2XiantongCfg } from './Aux2XiantongCfg';

/** Gold that stands for a missing item of a reroll. */
const XILIAN_GOLD = 250;
const ADV_XILIAN_GOLD = 1000;

/**
 * The cfg methods that starTotal may call by name; each takes the star first and the type second.
 */
type StarColumn = 'getUpStarHp' | 'getUpStarAtk' | 'getUpStarDef';

/** The player's xiantong. */
export class Aux2XiantongMgr extends Aux2BaseMgr {
  protected override get cfg(): Aux2XiantongCfg {
    return Aux2Mgr.ins().getCfg(AuxType_xiantong);
  }
  /** Everybody begins with one star. */
  getUpSkillStarLv(typeId: number): number {
    // A missing record and a star of 0 both give 1, so the star can be asked for a xiantong the
    // player does not own.
    return Math.max(this.getInstInfo(typeId)?.skillUpStar ?? 0, 1);
  }
  getActSkillLv(typeId: number): number {
    return this.getUpSkillStarLv(typeId);
  }
  override getXilianItemGoldCost(): number {
    return XILIAN_GOLD;
  }
  override getAdvXilianItemGoldCost(): number {
    return ADV_XILIAN_GOLD;
  }

  getTotalUpStarHp(): number {
    return this.starTotal('getUpStarHp');
  }
  getTotalUpStarAtk(): number {
    return this.starTotal('getUpStarAtk');
  }
  getTotalUpStarDef(): number {
    return this.starTotal('getUpStarDef');
  }
  /** By the star as the server has it, which may be 0. */
  private starTotal(column: StarColumn): number {
    return this.getInstIds().reduce((sum, typeId) => sum + this.cfg[column](this.getInstInfo(typeId)!.skillUpStar, typeId), 0);
  }

  /** With what its star gives. */
  override getFc(typeId: number): number {
    // The star of one that is not active would still read as 1, so its bonus has to be kept out
    // here.
    if (!this.isActive(typeId)) return super.getFc(typeId);
    const { cfg } = this;
    const star = this.getActSkillLv(typeId);
    // Level and star values are summed before the fc is worked out: 500 health from levels and 200
    // from the star go in as 700.
    return this.cachedFc(typeId, () =>
      fcOfTotals(
        this.getUpHp(typeId) + cfg.getUpStarHp(star, typeId),
        this.getUpAtk(typeId) + cfg.getUpStarAtk(star, typeId),
        this.getUpDef(typeId) + cfg.getUpStarDef(star, typeId),
      ),
    );
  }
  /**
   * The parts are appended and not merged, so a type may occur more than once and a reader has to
   * add up its values. Unlike getFc, this does not ask whether the xiantong is active.
   */
  override attrsInFight(typeId: number): AttrPair[] {
    const { cfg } = this;
    const star = this.getActSkillLv(typeId);
    return [
      ...super.attrsInFight(typeId),
      ...basicAttrs(cfg.getUpStarHp(star, typeId), cfg.getUpStarAtk(star, typeId), cfg.getUpStarDef(star, typeId)),
      ...ArmourMgr.ins().getMgr(AuxType_xiantong).getArmourAttrs(typeId),
    ];
  }
  /** With its armour. */
  getXiantongFc(typeId: number): number {
    // Armour is added after getFc returns, so it never becomes part of the cached figure.
    return this.getFc(typeId) + ArmourMgr.ins().getMgr(AuxType_xiantong).getArmourFc(typeId);
  }
}
