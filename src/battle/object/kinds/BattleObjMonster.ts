/*
 * Picks the figure, scale and height of a monster from its configuration, with a festival look
 * taking precedence, and decides how its body leaves the stage.
 */
import { modelScale } from '../../../common/model/fighters';
import { Look_Festival, lookKey } from '../../../common/model/lookKeys';
import { MathUtil } from '../../../engine/MathUtil';
import { MonsterCfg } from '../../MonsterCfg';
import { RANKED_FIGHTS } from '../../stage/fightKinds';
import { RecordKind } from '../../unitKinds';
import { BattleObject } from '../BattleObject';

/** In per cent; the other dead monsters are struck off the stage. */
const DISAPPEAR_CHANCE = 50;

export class BattleObjMonster extends BattleObject {
  override getType(): RecordKind {
    return RecordKind.Monster;
  }
  override isBoss(): boolean {
    return !this.fenshen && this.group === 2 && this.standPos === 1 && RANKED_FIGHTS.includes(this._stage.fight_type);
  }
  /** Its look during a festival, 0 for its own. */
  getBattleSkinId(): number {
    return this.lookOf(Look_Festival);
  }
  protected override initSprite(): void {
    const cfg = MonsterCfg.ins();
    const festive = this.getBattleSkinId();
    const key = festive > 0 ? lookKey(Look_Festival, festive, { profession: 0 }) : cfg.getResKey(this.protoId);
    // A configured scale of 0 counts as 1: a model scale of 1.2 then stays 1.2 instead of making
    // the figure vanish.
    this.showFigure(key, modelScale(this.protoId) * (cfg.getScale(this.protoId) || 1));
  }
  override getHeight(): number {
    // A height of 0 falls through to the inherited one.
    return MonsterCfg.ins().getModelHeightByMonsterId(this.protoId) * this.spriteScale || super.getHeight();
  }
  protected override postDieAct(atOnce: boolean): void {
    // A draw of 49 fades out and 50 flies off; group 1 and deaths at once never fly.
    if (atOnce || MathUtil.randInRange(0, 100) < DISAPPEAR_CHANCE || this.group === 1) return this.disappear();
    this.clearParticle();
    this.hideHpBar();
    this.beStrikedAway();
  }
}
