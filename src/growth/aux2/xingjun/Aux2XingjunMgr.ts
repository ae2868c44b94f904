/*
 * Works out what each xingjun gives: its attributes, and the fc they are worth. Star and stage
 * parts are summed through sumOneAttr, from the levels that the base class keeps and the tables
 * behind `cfg`. Two methods then gather the sources: attrsInFight as a list of attributes,
 * getXingjunFc as one number. A new source of attributes has to go into both, or the fight and the
 * figure on screen would drift apart.
 */
import { type AttrPair, basicAttrs, fcOfEach, fcOfMerged } from '../../../common/growth/fcSums';
import { sumOneAttr } from '../../../common/growth/levelSums';
import { AttrType_DirectAtk, AttrType_DirectAtkDel } from '../../../ids/attrTypes';
import { AuxType_xingjun } from '../../../ids/auxTypes';
import { ArmourMgr } from '../../aux1/armour/ArmourMgr';
import { Aux2Mgr } from '../Aux2Mgr';
import { OwnLevelsMgr } from '../OwnLevelsMgr';
import { XjSbFulingCfg } from '../fuling/XjSbFulingCfg';
import { XjSbFulingMgr } from '../fuling/XjSbFulingMgr';
import type { Aux2XingjunCfg } from './Aux2XingjunCfg';
import { XingjunUtil } from './XingjunUtil';

/**
 * Endings of config method names: starPart and stagePart build names such as `getUpstarPerHp` from
 * them, so the config methods must keep this pattern.
 */
type Basic = 'Hp' | 'Atk' | 'Def';

/** The player's xingjun. The shenbing of each is as far as its aptitude was raised. */
export class Aux2XingjunMgr extends OwnLevelsMgr {
  /**
   * Stays -1 until setXingjunSuppress is called, which stores its argument unchecked.
   */
  private _xingjunSuppress = -1;

  protected override get cfg(): Aux2XingjunCfg {
    return Aux2Mgr.ins().getCfg(AuxType_xingjun);
  }
  get aux2BaseCfg(): Aux2XingjunCfg {
    return this.cfg;
  }
  setXingjunSuppress(side: number): void {
    this._xingjunSuppress = side;
  }
  override getXingjunSuppress(): number {
    return this._xingjunSuppress;
  }

  override getUpHp(typeId: number): number {
    return this.grown(typeId, super.getUpHp(typeId));
  }
  override getUpAtk(typeId: number): number {
    return this.grown(typeId, super.getUpAtk(typeId));
  }
  override getUpDef(typeId: number): number {
    return this.grown(typeId, super.getUpDef(typeId));
  }
  /** A value of the levels with what the star adds to it. */
  private grown(typeId: number, value: number): number {
    // The growth of a star lands in the values of the levels, not in starPart; adding it there too
    // would count it twice. A star without a row has a growth of 0.
    return XingjunUtil.calcGrowAttr(value, this.cfg.getUpstarBreakGrow(typeId, this.getStarLv(typeId)));
  }

  /** `next`: one star higher, without exp. */
  getUpstarHp(typeId: number, next = false): number {
    return this.starPart(typeId, 'Hp', next);
  }
  getUpstarAtk(typeId: number, next = false): number {
    return this.starPart(typeId, 'Atk', next);
  }
  getUpstarDef(typeId: number, next = false): number {
    return this.starPart(typeId, 'Def', next);
  }
  private starPart(typeId: number, attr: Basic, next: boolean): number {
    if (!this.isActive(typeId)) return 0;
    const { cfg } = this;
    // With `next` at star 3 the run goes to level 4 and leaves the exp out, so progress inside
    // star 3 is not carried over.
    const run = {
      from: cfg.getUpstarMinLv(typeId),
      level: this.getStarLv(typeId) + Number(next),
      exp: next ? undefined : this.getStarExp(typeId),
      need: (star: number) => cfg.getUpstarExp(typeId, star),
      steps: 'whole',
    } as const;
    return sumOneAttr(run, (star) => cfg[`getUpstarPer${attr}`](typeId, star));
  }

  /** `next`: one stage higher, without exp. */
  getUpstageHp(typeId: number, next = false): number {
    return this.stagePart(typeId, 'Hp', next);
  }
  getUpstageAtk(typeId: number, next = false): number {
    return this.stagePart(typeId, 'Atk', next);
  }
  getUpstageDef(typeId: number, next = false): number {
    return this.stagePart(typeId, 'Def', next);
  }
  private stagePart(typeId: number, attr: Basic, next: boolean): number {
    const { cfg } = this;
    // Stages give in two ways: an amount for a stage that is reached, and an amount for the steps
    // on the way.
    return this.sumStages(
      typeId,
      next,
      (stage) => cfg[`getUpstage${attr}`](typeId, stage),
      (stage) => cfg[`getUpstagePer${attr}`](typeId, stage),
    );
  }
  /**
   * Has no part per step, so exp gathered within a stage leaves it unchanged.
   */
  getUpstageDirectAtk(typeId: number, next = false): number {
    return this.sumStages(typeId, next, (stage) => this.cfg.getUpstageDirectAtk(typeId, stage));
  }
  getUpstageDirectAtkDel(typeId: number, next = false): number {
    return this.sumStages(typeId, next, (stage) => this.cfg.getUpstageDirectAtkDel(typeId, stage));
  }
  private sumStages(typeId: number, next: boolean, reached: (stage: number) => number, perStep: (stage: number) => number = () => 0): number {
    if (!this.isActive(typeId)) return 0;
    const run = {
      from: this.cfg.getUpstageMinLv(typeId),
      level: this.getStageLv(typeId) + Number(next),
      exp: next ? undefined : this.getStageExp(typeId),
      need: (stage: number) => this.cfg.getUpstageExp(typeId, stage),
      steps: 'whole',
    } as const;
    // sumOneAttr wants the step function before the one for reached stages, the reverse of this
    // method's parameters. Both have the same type, so a swap would still compile.
    return sumOneAttr(run, perStep, reached);
  }

  /** The attributes that the shenbing gives, added up by type. */
  getShenbingAttrs(typeId: number): Map<number, number> {
    const lv = this.getZiZhiPromoteCnt(typeId);
    if (lv < this.cfg.getShenbingMinLv(typeId)) return new Map();
    const places = Array.from({ length: XingjunUtil.SHENBING_ATTR_NUM }, (_, i) => this.cfg.getShenbingAttr(typeId, lv, i + 1));
    // Drops the empty places, which have type 0. The Map is new on each call, so a caller may add
    // to it, as the detail panel does.
    return new Map(places.filter(([attrType]) => attrType > 0));
  }
  private spiritAttrs(typeId: number): AttrPair[] {
    const cfg = XjSbFulingCfg.ins();
    const types = cfg.getSkillIds().map((skillId) => cfg.getSkillTypeById(skillId));
    // Skills without an attribute type are dropped; a type whose value is 0 stays in the list.
    return types.filter((type) => type > 0).map((type) => [type, XjSbFulingMgr.ins().getAttrValueSumByParams(typeId, type)]);
  }
  /** The spirits of the shenbing, and with them what the shenbing itself gives of the same attributes. */
  private getSpiritFc(typeId: number): number {
    const shenbing = this.getShenbingAttrs(typeId);
    // Adds before pricing: 30 from the spirits and 200 from the shenbing of one type count as 230.
    // Types that only the shenbing has add nothing here.
    return fcOfEach(this.spiritAttrs(typeId).map(([type, value]) => [type, value + (shenbing.get(type) ?? 0)]));
  }
  private starAttrs(typeId: number): AttrPair[] {
    return basicAttrs(this.getUpstarHp(typeId), this.getUpstarAtk(typeId), this.getUpstarDef(typeId));
  }
  private stageAttrs(typeId: number): AttrPair[] {
    return [
      ...basicAttrs(this.getUpstageHp(typeId), this.getUpstageAtk(typeId), this.getUpstageDef(typeId)),
      [AttrType_DirectAtk, this.getUpstageDirectAtk(typeId)],
      [AttrType_DirectAtkDel, this.getUpstageDirectAtkDel(typeId)],
    ];
  }
  override attrsInFight(typeId: number): AttrPair[] {
    // A type can occur several times, such as hp from star and from stage, so whoever reads the
    // list must add the values up.
    return [
      ...super.attrsInFight(typeId),
      ...this.starAttrs(typeId),
      ...this.stageAttrs(typeId),
      ...this.getShenbingAttrs(typeId),
      ...this.spiritAttrs(typeId),
      ...ArmourMgr.ins().getMgr(AuxType_xingjun).getArmourAttrs(typeId),
    ];
  }
  /** One xingjun with all that it has. */
  getXingjunFc(typeId: number): number {
    const grown = fcOfMerged(this.starAttrs(typeId)) + fcOfMerged(this.stageAttrs(typeId));
    return this.getFc(typeId) + grown + this.getSpiritFc(typeId) + ArmourMgr.ins().getMgr(AuxType_xingjun).getArmourFc(typeId);
  }
  getXingjunTotalFc(): number {
    return this.getInstIds().reduce((sum, typeId) => sum + this.getXingjunFc(typeId), 0);
  }
}
