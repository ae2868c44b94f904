import { SN } from '../../boot/SN';
import { LocalMsg_Battle_ShowDlg } from '../../ids/localMessages';
import { Tween } from '../../platform/Tween';
import type * as Rec from '../battleRecord';
import { HitState } from '../hitStates';
import { SkillActCfg } from '../SkillActCfg';
import { motionOf } from '../skillSources';
import type { BattleLayer } from '../stage/BattleLayer';
import { BattleStatistics } from '../stage/BattleStatistics';
import type { Point } from '../standGrid';
import { pushBack, strikeAway } from './blows';
import { setHidden } from './DressedFigure';
import { EffectFigure } from './EffectFigure';
import { playback } from './playback';
import * as V from './values';

/** These throw a fighter back. */
const heavy: readonly HitState[] = [HitState.Plain, HitState.Crit, HitState.Soul, HitState.Xian, HitState.Magic];
/** Of changes by passive skills: these show a number and nothing else. */
const numberOnly: readonly HitState[] = [HitState.Gain, HitState.Drain, HitState.Hit13, HitState.Hit14, HitState.Delayed, HitState.Change16];
/** Something that a fighter does a little later. */
interface SpAct {
  /** Seconds. */
  left: number;
  run: () => void;
}

/** A figure that is hit, dodges, falls and gets up again. */
export class HitFigure extends EffectFigure {
  id = 0;
  /** Towards the other side. */
  protected dir: Point = { x: 0, y: 0 };
  isDead = false;
  /** It falls, but acts once more. */
  dead_actskill = false;
  protected _stage!: BattleLayer;
  private spActs: SpAct[] = [];
  /** The dead, and those who will get up again, don't stand. */
  private lies = false;

  override update(dt: number): void {
    super.update(dt);
    for (let i = 0; i < this.spActs.length; i++) {
      const act = this.spActs[i];
      if ((act.left -= dt) > 0) continue;
      this.spActs.splice(i--, 1);
      act.run();
    }
  }
  /** `seconds` at normal speed. */
  protected later(seconds: number, run: () => void): void {
    this.spActs.push({ left: seconds / playback().speed, run });
  }
  /** Back to the stand animation after a hit; of several hits the last one counts. */
  private addSpAct_STAND(ms: number): void {
    this.spActs = this.spActs.filter((act) => act.run !== this.getUp);
    this.later(ms / 1000, this.getUp);
  }
  private readonly getUp = (): void => {
    if (this.isBeAtkedAct) this.standAct();
  };
  override standAct(): void {
    if (!this.lies) super.standAct();
  }

  /** Takes a hit, or only buffs and changes when there is no entry for one. */
  beAtked(
    action: Rec.BattleRecorder_Action_ATTACK,
    def?: Rec.BattleRecorder_DefData,
    buffs: readonly Rec.BattleRecorder_BuffData[] = [],
    change?: Rec.BattleRecorder_PSkillAttrChangeData,
    def2?: Rec.BattleRecorder_DefData,
  ): void {
    if (def && !this.takeBlow(action, def, def2)) return;
    for (const buff of buffs) this.changeBuff(buff);
    this.refreshHpBar();
    if (this.hp <= 0) this.delayDie(def);
    else if (this.isDead) this.revive();
    this.playPSkillAttrChangeEff(change);
    this.onBeAtked();
  }
  private takeBlow(action: Rec.BattleRecorder_Action_ATTACK, def: Rec.BattleRecorder_DefData, def2?: Rec.BattleRecorder_DefData): boolean {
    this.dead_actskill ||= def.dead_actskill;
    if (!this._stage.getBattleObject(action.att_id)) {
      console.warn('BattleObject.beAtked invalid attacker', action.att_id);
      return false;
    }
    const particle = def.hit_status === HitState.Gain ? '' : SkillActCfg.ins().getBeAtkedParticle(motionOf(action));
    if (particle) this.createParticle(particle, 0, -this.getHeight() / 2, V.Z.top, -1, V.BLOW_SCALE, playback().speed);
    this._stage.playDefEff(def, this.createNumOffset());
    if (def2) this._stage.playDefEff(def2, this.createNumOffset());
    this.react(def);
    this.notifyBeAtked(def);
    if (def2) this.notifyBeAtked(def2);
    return true;
  }
  private react({ hit_status, dead_revive, dead_actskill }: Rec.BattleRecorder_DefData): void {
    if (dead_revive || dead_actskill) return this.delayDieAndReviveLater();
    if (this.hp <= 0) return this.flinch();
    if (hit_status === HitState.Dodged) return this.beMissBack();
    if (heavy.includes(hit_status)) {
      this.flinch();
      this.addSpAct_STAND(2 * V.BEATKEDBACK_TICK1 + V.BEATKEDBACK_TICK2);
    }
    this.onBeAtked();
    if (this.hp < this.maxHp * V.LOW_HP_FACTOR) this.onLowHp();
  }
  private flinch(): void {
    if (this.lies) return;
    this.beAtkedAct();
    this.beAtkedBack();
  }
  /** What the player's side does to the other one counts in the ranking. */
  private notifyBeAtked(def: Rec.BattleRecorder_DefData): void {
    if (this.group === 2) BattleStatistics.ins().statistics(def);
  }

  /** With all that are chained behind it. */
  playPSkillAttrChangeEff(change?: Rec.BattleRecorder_PSkillAttrChangeData): void {
    for (let one = change; one; one = one.next) this.playPSkillChange(one);
  }
  private playPSkillChange(change: Rec.BattleRecorder_PSkillAttrChangeData): void {
    const plain = numberOnly.includes(change.hit_status);
    if (!plain && !change.pskill_id) return;
    this._stage.playPSkillAttrChangeEff(change, this.createNumOffset());
    if (!plain) this._stage.getBattleObject(change.pskill_owner_id)?.playPSkillBattleName(change.pskill_id);
  }

  private get knock(): Point {
    return { x: -this.dir.x * V.BEATKEDBACK_DIST, y: -this.dir.y * V.BEATKEDBACK_DIST };
  }
  private beAtkedBack(): void {
    const { knock } = this;
    const move = V.BEATKEDBACK_TICK1 / playback().speed;
    const hold = V.BEATKEDBACK_TICK2 / playback().speed;
    pushBack(this._sprite_container, 0, knock, move, hold);
    pushBack(this.hpBar, this.getHpBarY(), knock, move, hold);
    pushBack(this.shieldHpBar, this.getShieldHpBarY(), knock, move, hold);
    pushBack(this.title, this.getTitleY(), knock, move, hold);
  }
  private beMissBack(): void {
    const { knock } = this;
    const move = V.BEATKEDBACK_TICK1 / playback().speed;
    pushBack(this._sprite_container, 0, knock, move, 0);
    pushBack(this.hpBar, this.getHpBarY(), knock, move, move);
    pushBack(this.title, this.getTitleY(), knock, move, move);
  }
  protected beStrikedAway(): void {
    this.beAtkedAct();
    strikeAway(this, this.dir, playback().speed);
  }

  /** A fighter that revives or casts a death skill goes through `delayDieAndReviveLater` instead. */
  private delayDie(def?: Rec.BattleRecorder_DefData): void {
    if (this.isDead || def?.dead_revive || this.dead_actskill) return;
    this.isDead = true;
    this.later(V.DELAY_DIE_TICK, () => {
      if (this.hp <= 0) this.die(def);
    });
  }
  /** `atOnce`: it just disappears. */
  die(_def?: Rec.BattleRecorder_DefData, atOnce = false): void {
    if (this.lies && this.isDead) return;
    this.isDead = this.lies = true;
    this.dead_actskill = false;
    this.hideHpBar();
    this.dieAct();
    this.onDie();
    this.postDieAct(atOnce);
  }
  private delayDieAndReviveLater(): void {
    this.later(V.DELAY_DIE_TICK, () => {
      this.lies = true;
      this.dieAct();
    });
    this.later(V.DELAY_DIE_TICK + V.REVIVE_TICK, () => this.revive());
  }
  protected revive(): void {
    Tween.removeTweens(this);
    this.isDead = this.lies = false;
    this.alpha = 1;
    setHidden(false, this, this.hpBar);
    this.refreshAuxVisible();
    this.standAct();
  }
  protected postDieAct(_atOnce: boolean): void {
    this.disappear();
  }
  protected disappear(): void {
    this.clearParticle();
    const { speed } = playback();
    Tween.get<HitFigure>(this)
      .wait((V.LIE_TIME * 1000) / speed)
      .to({ alpha: 0 }, (V.DISAPPEAR_TIME * 1000) / speed)
      .call(() => (this.visible = false));
  }
  /** `seconds` at normal speed. */
  fadeIn(seconds: number): void {
    this.fade(1, seconds);
  }
  fadeOut(seconds: number): void {
    this.fade(0, seconds);
  }
  private fade(alpha: number, seconds: number): void {
    Tween.removeTweens(this);
    Tween.get<HitFigure>(this).to({ alpha }, (1000 * seconds) / playback().speed);
  }

  /** A bubble over its head with that line of the dialogue table. */
  showDialog(dialogId: number): void {
    SN.DLM(LocalMsg_Battle_ShowDlg, { id: this.id, dialog_id: dialogId, offset_y: this.getHeight() + V.DIALOG_GAP });
  }

  // what a kind says or does when something happens to it
  onEnterStage(): void {}
  protected onAttack(): void {}
  protected onBeAtked(): void {}
  protected onDie(): void {}
  protected onLowHp(): void {}
  /** Its turn is over. */
  onAtkEnd(): void {}
}
