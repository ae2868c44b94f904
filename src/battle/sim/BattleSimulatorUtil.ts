/*
 * Turns the attributes of an attacker and its target into chances, factors and amounts of damage.
 * Nothing is kept between calls, but the plain, xian and magic damage each draw from MathUtil, so
 * their results depend on how many numbers were drawn before.
 */
import { GlobalUtil } from '../../common/GlobalUtil';
import { MathUtil } from '../../engine/MathUtil';
import { clamp } from '../../platform/math';

/** The formulas of fights that the client computes. */
export class BattleSimulatorUtil {
  /** The chance that an attack lands. */
  static calcFinalHit(hit: number, dodge: number): number {
    // Hit 0 against dodge 69999 gives 70000 / 140000, so 0.5. However large dodge grows, 0.2
    // remains.
    return clamp((hit + 70000) / (hit + 70000 + dodge + 1), 0.2, 1);
  }
  /** The chance of a critical hit. */
  static calcFinalCrit(crit: number, critDef: number): number {
    return clamp((crit + 1) / (crit + 1 + critDef + 15000), 0, 1);
  }
  /** What the damage of a critical hit is multiplied with. */
  static calcFinalCritFactor(critAdd: number, critDel: number): number {
    // In ten-thousandths: a lead of 5000 raises the factor by 0.5.
    return GlobalUtil.ins().getBaseCritFactor() + (critAdd - critDel) / 10000;
  }
  static calcFinalDmgAdd(add: number, del: number): number {
    return add - del;
  }
  static calcFinalDef(def: number, a: number, b: number): number {
    // A larger a takes more of the defence away, a larger b protects it.
    return Math.max(0, def * (1 - (a + 1) / (a + 1 + b + 35000)));
  }
  static calcFinalAttrVal(base: number, _x: number, _y: number, percent: number, flat: number): number {
    return base * (1 + percent) + flat;
  }

  static calcFinalDmg(atk: number, def: number, critFactor: number, rate: number, added: number, percent: number, flat: number): number {
    const damage = (((atk - def) * rate + added) * critFactor + flat) * (1 + percent);
    const spread = Math.floor(damage * MathUtil.randInRangeFloat(0.95, 1.05));
    // The minimum also holds when def exceeds atk and spread is negative.
    return Math.ceil(Math.max(spread, atk * GlobalUtil.ins().getMinDmgFactor()));
  }
  static calcFinalXian(atk: number, minAtk: number, def: number, rate: number): number {
    // The outer Math.min caps the draw at atk, even if minAtk is the larger one.
    const drawn = Math.min(MathUtil.randInRange(minAtk, atk), atk);
    return Math.ceil(Math.max(0, drawn - def) * 1.25 * rate);
  }
  static calcFinalMagic(atk: number, hit: number, dodge: number, rate: number): number {
    // In percent, unlike the other chances: never below 40, and one point more for each 10,000,000
    // by which hit exceeds dodge.
    const chance = Math.max(40, 40 + (hit - dodge) / 10_000_000);
    return MathUtil.randInRange(0, 100) > chance ? 0 : Math.ceil(Math.max(0, atk * 2) * rate);
  }
}
