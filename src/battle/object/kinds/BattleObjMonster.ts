import { modelScale } from '../../../common/model/fighters';
import { Look_Festival, lookKey } from '../../../common/model/lookKeys';
import { MathUtil } from '../../../engine/MathUtil';
import { FightType_HurtRankBoss, FightType_KuafuFisheryBoss } from '../../../ids/fightTypes';
import { MonsterCfg } from '../../MonsterCfg';
import { RecordKind } from '../../unitKinds';
import { BattleObject } from '../BattleObject';

/** Fights whose first monster is the boss of all who take part. */
const BOSS_FIGHTS: readonly number[] = [FightType_HurtRankBoss, FightType_KuafuFisheryBoss];

export class BattleObjMonster extends BattleObject {
  override getType(): RecordKind {
    return RecordKind.Monster;
  }
  override isBoss(): boolean {
    return !this.fenshen && this.group === 2 && this.standPos === 1 && BOSS_FIGHTS.includes(this._stage.fight_type);
  }
  /** Its look during a festival, 0 for its own. */
  getBattleSkinId(): number {
    return this.skin_data[Look_Festival] ?? 0;
  }
  protected override initSprite(): void {
    const [cfg, festive] = [MonsterCfg.ins(), this.getBattleSkinId()];
    const key = festive > 0 ? lookKey(Look_Festival, festive, { profession: 0 }) : cfg.getResKey(this.protoId);
    this.showFigure(key, modelScale(this.protoId) * (cfg.getScale(this.protoId) || 1));
  }
  override getHeight(): number {
    return MonsterCfg.ins().getModelHeightByMonsterId(this.protoId) * this.spriteScale || super.getHeight();
  }
  protected override postDieAct(atOnce: boolean): void {
    if (atOnce || MathUtil.randInRange(0, 100) < 50 || this.group === 1) return this.disappear();
    this.clearParticle();
    this.hideHpBar();
    this.beStrikedAway();
  }
}
