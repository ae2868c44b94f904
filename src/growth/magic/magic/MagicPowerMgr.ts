import { DotUtil } from '../../../app/dot/DotUtil';
import { type AttrPair, type AttrPairs, sumAttrs } from '../../../common/growth/fcSums';
import { roundDown } from '../../../common/growth/roundDown';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import type { MasterTip } from '../../../role/equip/EquipMasterTipUI';
import type { AttrList } from '../../../role/fightingCapacity';
import { Dot_Kage, Dot_KagePoint } from './dotKinds';
import { kingTip } from './kingTip';
import { type Cost, MagicPowerCfg } from './MagicPowerCfg';

type Info = Messages['MagicPowerInfo'];
type Ball = Info['photosphereInfo'][number];
interface Kage {
  kageId: number;
  skillId: number;
  /** The level of the kage's skill; 0: not learnt. */
  skillLv: number;
  point2Lv: Map<number, number>;
}
export interface Attr {
  k: number;
  v: number;
}
export interface PercentAttr {
  k: number;
  v2: number;
}

/** Balls of a stage. */
export const BALLS = 10;

const nothing = () => ({
  lv: 0,
  /** The balls by their index from 1 on; empty before the first push. */
  balls: [] as (Ball | undefined)[],
  kages: new Map<number, Kage>(),
});
const toAttrs = (pairs: AttrPairs): Attr[] => Array.from(pairs, ([k, v]) => ({ k, v }));

/** The magic power: ten balls are awakened one after another, then it breaks through to the next stage. Beside them stand the kages, and above these their king. */
export class MagicPowerMgr {
  static ins = singleState(() => new MagicPowerMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  updateAllInfo({ lv, photosphereInfo, kageInfo }: Info): void {
    const balls: (Ball | undefined)[] = [undefined];
    for (const ball of photosphereInfo) balls[ball.index] = ball;
    this.fromServer = { lv, balls, kages: new Map(kageInfo.map((info) => [info.kageId, kageOf(info)])) };
  }

  /** The stage of the magic power. */
  getLv(): number {
    return this.fromServer.lv;
  }
  getBallInfo(index: number): Ball | undefined {
    return this.fromServer.balls[index];
  }
  isBallAwake(index: number): boolean {
    return (this.getBallInfo(index)?.lv ?? 0) > this.getLv();
  }
  /** The ball to be filled next; 0 when all are awake, and before the first push. */
  getCurBallIdx(): number {
    if (!this.hasInfo) return 0;
    for (let index = 1; index <= BALLS; index++) if (!this.isBallAwake(index)) return index;
    return 0;
  }
  /** All balls of the stage are awake, so a break is due. */
  isBreak(): boolean {
    return this.hasInfo && !this.getCurBallIdx();
  }
  /** The last stage is full. */
  isCannotUpgrade(): boolean {
    return this.isBreak() && this.getLv() >= MagicPowerCfg.ins().getMaxStage();
  }
  /** The exp that fills the current ball, or filled the last one. */
  getBallUpgradeExp(): number {
    return MagicPowerCfg.ins().getBallUpExp(MagicPowerCfg.ins().getBallCfgId(this.getCurBallIdx() || BALLS, this.getLv()));
  }
  /** The price of the next step, or of the break. */
  getBallCost(): Cost | undefined {
    const cfg = MagicPowerCfg.ins();
    const index = this.getCurBallIdx();
    if (!this.hasInfo) return undefined;
    if (!index) return [cfg.getBreakCostItemId(), cfg.getBreakCostNum(this.getLv())];
    return [cfg.getBallCostItemId(), cfg.getBallCostNum(cfg.getBallCfgId(index, this.getBallInfo(index)?.lv ?? this.getLv()))];
  }
  getAllBallAttrList(): Attr[] {
    return toAttrs(this.ballAttrs());
  }
  /** Attribute type to value, of balls, kages and king. */
  getPowerAttrKvs(): AttrList {
    return Object.fromEntries(sumAttrs([...this.ballAttrs(), ...this.kagesAndKing()]));
  }
  private get hasInfo(): boolean {
    return this.fromServer.balls.length > 0;
  }
  private ballAttrs(): AttrPair[] {
    const cfg = MagicPowerCfg.ins();
    return sumAttrs(this.fromServer.balls.flatMap((ball) => (ball ? cfg.getBallAttrs(cfg.getBallCfgId(ball.index, ball.lv)) : [])));
  }

  /** The level of a kage, which is that of its lowest point. */
  getKageLv(kageId: number): number {
    const levels = MagicPowerCfg.ins()
      .getPointIds()
      .map((pointId) => this.getPointLv(kageId, pointId));
    return levels.length ? Math.min(...levels) : 0;
  }
  getPointLv(kageId: number, pointId: number): number {
    return this.fromServer.kages.get(kageId)?.point2Lv.get(pointId) ?? 0;
  }
  /** What the next level of a point takes; nothing at the top, and before the first push. */
  getPointCost(kageId: number, pointId: number): Cost | undefined {
    if (!this.hasInfo || this.isCannotUpgradePoint(kageId, pointId)) return undefined;
    return MagicPowerCfg.ins().getPointCost(pointId, this.getPointLv(kageId, pointId));
  }
  isCannotUpgradePoint(kageId: number, pointId: number): boolean {
    return this.getPointLv(kageId, pointId) >= MagicPowerCfg.ins().getPointMaxLv(pointId);
  }
  getPointAttrList(kageId: number, pointId: number): Attr[] {
    return toAttrs(MagicPowerCfg.ins().getPointAttrs(pointId, this.getPointLv(kageId, pointId)));
  }
  getKageAttrList(kageId: number): Attr[] {
    return toAttrs(this.kageAttrs(kageId));
  }
  getKageAttrKvs(kageId: number): AttrList {
    return Object.fromEntries(this.kageAttrs(kageId));
  }
  /** What the points and the skill of a kage give. */
  private kageAttrs(kageId: number): AttrPair[] {
    const cfg = MagicPowerCfg.ins();
    const ofPoints = cfg.getPointIds().flatMap((pointId) => cfg.getPointAttrs(pointId, this.getPointLv(kageId, pointId)));
    return sumAttrs([...ofPoints, ...cfg.getSkillAttrs(kageId, this.getSkillLv(kageId))]);
  }
  getSkillLv(kageId: number): number {
    return this.fromServer.kages.get(kageId)?.skillLv ?? 0;
  }
  getSkillAttrList(kageId: number, lv = this.getSkillLv(kageId)): Attr[] {
    return toAttrs(MagicPowerCfg.ins().getSkillAttrs(kageId, lv));
  }

  getKageTotLv(): number {
    return MagicPowerCfg.ins()
      .getKageIds()
      .reduce((sum, kageId) => sum + this.getKageLv(kageId), 0);
  }
  /** The highest level whose demand the kages meet; 0: not active. */
  getKingLv(): number {
    const cfg = MagicPowerCfg.ins();
    const total = this.getKageTotLv();
    let lv = 0;
    while (lv < cfg.getKingMaxLv() && total >= cfg.getKingNeedTotLv(lv + 1)) lv++;
    return lv;
  }
  getKingAttrList(kingLv: number): PercentAttr[] {
    return Array.from(MagicPowerCfg.ins().getKingPercents(kingLv), ([k, v2]) => ({ k, v2 }));
  }
  /** What the king's percentages make of the kages' own attributes. */
  getKingAttrKvs(kingLv: number): AttrList {
    return Object.fromEntries(this.kingAttrs(kingLv));
  }
  private kingAttrs(kingLv: number): AttrPair[] {
    const own = new Map(this.allKageAttrs());
    return MagicPowerCfg.ins()
      .getKingPercents(kingLv)
      .map(([type, percent]) => [type, roundDown(((own.get(type) ?? 0) * percent) / 100)]);
  }
  getKagesAndKingAttrList(): Attr[] {
    return toAttrs(this.kagesAndKing());
  }
  private kagesAndKing(): AttrPair[] {
    return sumAttrs([...this.allKageAttrs(), ...this.kingAttrs(this.getKingLv())]);
  }
  private allKageAttrs(): AttrPair[] {
    return sumAttrs(
      MagicPowerCfg.ins()
        .getKageIds()
        .flatMap((kageId) => this.kageAttrs(kageId)),
    );
  }

  getKageDotType(kageId: number): number {
    return DotUtil.genMagicDotType(kageId, Dot_Kage);
  }
  getKagePointDotType(kageId: number, pointId: number): number {
    return DotUtil.genMagicDotType(kageId, Dot_KagePoint, pointId);
  }
  getKageKingTipData(): MasterTip {
    return kingTip(this);
  }
}

function kageOf({ kageId, skillInfo, cultivateInfo }: Info['kageInfo'][number]): Kage {
  const [skill] = skillInfo;
  return { kageId, skillId: skill?.ck ?? 0, skillLv: skill?.cv ?? 0, point2Lv: new Map(cultivateInfo.map(({ ck, cv }) => [ck, cv])) };
}
