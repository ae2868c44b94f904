/*
 * Shows what comes and goes around a figure: timed effects, buffs, and the names and marks that
 * pop up. Effects with a limited life go into `effects`, and `update` drops them as they expire;
 * lasting buffs stay in `buffs` until they are removed. Buff records enter through `changeBuff`,
 * which adds, refreshes or removes, and shield buffs also drive the shield bar of the base class.
 * Pop-ups belong to neither store: their tween removes them at its end. Subclasses that override
 * `update` have to call this one, or effects stay and the window for passive names does not close.
 */
import { SN } from '../../boot/SN';
import { shenyinImage } from '../../common/model/fighters';
import { setImageAndAnchor } from '../../common/uiLayout';
import { DEF_ANIM } from '../../common/uiValues';
import type { MCAdv } from '../../engine/mc/MCAdv';
import type { PSParticleSystem } from '../../engine/particle/PSParticleSystem';
import { Clock } from '../../platform/Clock';
import { SceneNode } from '../../platform/SceneNode';
import { Tween } from '../../platform/Tween';
import { Image } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import type { BattleRecorder_BuffData } from '../battleRecord';
import { BuffCfg, BuffRes_Particle } from '../BuffCfg';
import { activeSkill, skillSources } from '../skillSources';
import { pskillId2FirstType } from '../skillOwners';
import * as Buff from './buffTypes';
import { DressedFigure } from './DressedFigure';
import * as Effects from './effects';
import { playback } from './playback';
import * as V from './values';

type BuffEffect = MCAdv | PSParticleSystem;

/** A figure with what happens around it for a while: effects, buffs, names of skills. */
export class EffectFigure extends DressedFigure {
  shenyinId = 0;
  /** Particles and clips alike. */
  private readonly effects = new Effects.TimedEffects();
  /** What is drawn of each buff, if anything. */
  private readonly buffs = new Map<number, SceneNode | null>();
  /**
   * Seconds left in the current window for names of passive skills; `pskill_cnt` is how many have
   * come in it.
   */
  protected pskill_tick = 0;
  protected pskill_cnt = 0;
  /**
   * Starting at -Infinity makes the first number open a new burst whatever the clock says.
   */
  private num = { since: -Infinity, index: -1 };

  update(dt: number): void {
    this.effects.dropExpired(dt);
    // The time runs only while names are counted. It is taken off unscaled, so the window lasts
    // equally long at any playback speed.
    if (this.pskill_cnt && (this.pskill_tick -= dt) <= 0) this.pskill_cnt = 0;
  }

  createParticle(...args: Effects.EffectArgs): PSParticleSystem {
    return this.addChild(this.effects.add(Effects.makeParticle(args)));
  }
  createMcEff(...args: Effects.EffectArgs): MCAdv {
    return this.addChild(this.effects.add(Effects.makeMcEff(args)));
  }
  clearParticle(): void {
    this.effects.clear();
  }

  /** What the server says of a buff: it comes, changes or goes. */
  changeBuff(entry: BattleRecorder_BuffData): void {
    const id = BuffCfg.ins().calcBuffId(entry.buffid);
    if (entry.status === Buff.Status_Removed) return this.removeBuff(id);
    // A change to a shield that is already held only sets new numbers. Any other change goes to
    // `addBuff`, which ignores a known buff and treats an unknown one as newly come.
    if (entry.status === Buff.Status_Changed && this.buffs.has(id) && Buff.shields.includes(BuffCfg.ins().getType(id))) this.setShield(entry);
    else this.addBuff(id, entry);
  }
  /** One that it has already changes nothing. */
  addBuff(buffId: number, entry: BattleRecorder_BuffData): void {
    const id = BuffCfg.ins().calcBuffId(buffId);
    // Buffs that play once are not stored, so they pass this test and play again each time they
    // come.
    if (this.buffs.has(id)) return;
    const type = BuffCfg.ins().getType(id);
    const effect = this.showBuff(id, type);
    // Stored even when the effect is null: a buff without a picture still counts as held, which
    // `hasShield` and the test above rely on.
    if (!Buff.playedOnce.includes(type)) this.buffs.set(id, effect);
    else if (effect) this.effects.add({ node: effect, life: lifeOf(effect), scaleTime: 1 });
    if (Buff.shields.includes(type)) this.setShield(entry);
    if (type === Buff.Type_Huashen) this.setHuashen(id);
  }
  private removeBuff(id: number): void {
    this.buffs.get(id)?.removeSelf();
    // Has to happen before `hasShield` is asked, or the shield that is going would count itself
    // and its bar would stay.
    this.buffs.delete(id);
    const type = BuffCfg.ins().getType(id);
    if (type === Buff.Type_Huashen) this.releaseHuashen();
    if (Buff.shields.includes(type) && !this.hasShield()) this.showShieldHpBar(false);
  }
  private hasShield(): boolean {
    return [...this.buffs.keys()].some((id) => Buff.shields.includes(BuffCfg.ins().getType(id)));
  }
  private setShield({ tipsValue1, tipsValue2 }: BattleRecorder_BuffData): void {
    // The first value is the maximum and the second what is left: 1000 and 400 give a bar at 400
    // of 1000. All shields share this one pair, so the entry that came last is the one shown.
    this.shieldMaxHp = tipsValue1;
    this.shieldHp = tipsValue2;
    this.showShieldHpBar(true);
  }
  private showBuff(id: number, type: number): BuffEffect | null {
    const cfg = BuffCfg.ins();
    const key = cfg.getResKey(id);
    if (!key) return null;
    const effect = cfg.getResType(id) === BuffRes_Particle ? SN.PSC(key) : buffClip(key, Buff.playedOnce.includes(type));
    const [y, zorder] = this.placeOfBuff(cfg.getResPos(id));
    // Offsets are written for group 1 and mirrored for the other side: 20 puts the effect at x 20
    // or at -20.
    const x = cfg.getOffsetX(id) * (this.group === 1 ? 1 : -1);
    withProps(effect, { x, y: y + cfg.getOffsetY(id), zorder: zorder + cfg.getOffsetZ(id) });
    const scale = cfg.getScale(id);
    // A scale of 0 means that none is configured, and the effect keeps its own.
    if (scale) effect.scaleX = effect.scaleY = scale;
    return this.addChild(effect);
  }
  private placeOfBuff(resPos: number): [y: number, zorder: number] {
    // For a height of 160 this gives -160 at the head, -80 in the middle and 0 for any other
    // position.
    if (resPos === Buff.Pos_Head) return [-this.getHeight(), V.Z.buffAtHead];
    return [resPos === Buff.Pos_Middle ? -this.getHeight() / 2 : 0, V.Z.buff];
  }
  /** A buff turns a player into something else. */
  protected setHuashen(_buffId: number): void {}
  protected releaseHuashen(): void {}

  /** Pictures one over the other that pop up over the head; empty ones are left out. These times are real ones at any speed. */
  protected popUp(y: number, ...sources: string[]): void {
    // The pictures share one node, so they fade, grow and leave together. Being a direct child of
    // the figure, it also has its tween stopped by `release`. Both rise and leave are measured
    // from the starting y, not from each other.
    const group = this.put(withProps(new SceneNode(), { alpha: 0, scaleX: V.POP.scale, scaleY: V.POP.scale }), V.Z.top, [0, y]);
    for (const source of sources) if (source) setImageAndAnchor(group.addChild(new Image()), source, 0.5, 0.5);
    Tween.get(group)
      .to({ alpha: 1, scaleX: 1, scaleY: 1, y: y - V.POP.rise }, V.POP.in)
      .wait(V.POP.stay)
      .to({ alpha: 0, y: y - V.POP.leave }, V.POP.out)
      .call(() => group.removeSelf());
  }
  playSkillBattleName(skillId: number): void {
    const source = this.getActSkillBattleNameUrl(skillId);
    // Without a name nothing pops up, not even the background.
    if (source) this.popUp(-this.getHeight() - V.POP.gap, this.getActSkillBattleNameBgUrl(), source);
  }
  protected getActSkillBattleNameUrl(skillId: number): string {
    return activeSkill(skillId).activeNameUrl?.(skillId) ?? '';
  }
  protected getActSkillBattleNameBgUrl(): string {
    return '09jinengdi';
  }
  playPSkillBattleName(pskillId: number): void {
    this.popPSkillName(skillSources()[pskillId2FirstType(pskillId)]?.passiveNameUrl?.(pskillId) ?? '');
  }
  /** Names that come within one window stand over each other. */
  protected popPSkillName(source: string): void {
    // The first name opens the window and later ones do not extend it. The count goes up even when
    // the source is empty, so a skill without a picture still takes a step. The third name in a
    // window stands two steps above the first.
    if (this.pskill_tick <= 0) this.pskill_tick = V.PSKILL_TICK;
    this.pskill_cnt++;
    if (source) this.popUp(-this.getHeight() - V.POP.gap - V.POP.step * (this.pskill_cnt - 1), source);
  }

  playShenyinEff(): void {
    const source = this.shenyinId ? shenyinImage(this.shenyinId) : '';
    if (!source) return;
    const mark = this.put(withProps(new Image(), { alpha: 0, scaleX: 0.2, scaleY: 0.2 }), V.Z.top, [0, 30 - this.getHeight()]);
    setImageAndAnchor(mark, source, 0.5, 0.5);
    Tween.get(mark)
      .to({ alpha: 1, scaleX: 0.5, scaleY: 0.4 }, 200)
      .wait(100)
      .to({ alpha: 0, scaleX: 0.3, scaleY: 0.2 }, 200)
      .call(() => mark.removeSelf());
  }

  /** It calls somebody, or comes when called. */
  summon(): void {
    this.playSummonMc('UI_122');
  }
  summoned(): void {
    this.playSummonMc('UI_123');
  }
  private playSummonMc(key: string): void {
    this.playMc(key, 0, V.SUMMON_MC_FRAME_RATE, V.SUMMON_MC_ANIM_TIME).scaleX = this.mirror;
  }
  /** A clip over everything else, once; it goes after so many seconds. */
  protected playMc(key: string, y: number, frameRate: number, life: number): MCAdv {
    const clip = SN.MCC(key);
    clip.playAnimation(DEF_ANIM, 1);
    // Rate and life are both given the speed at this moment, so that a faster clip also goes
    // sooner: at speed 2 a rate of 12 runs at 24.
    clip.frameRate = frameRate * playback().speed;
    this.effects.add({ node: clip, life, scaleTime: playback().speed });
    return this.put(clip, V.Z.top, [0, y]);
  }

  /** Where the next number appears over the fighter: those of one burst stack upwards. */
  createNumOffset(): { offset_x: number; offset_y: number } {
    const { now } = Clock.ins();
    // `since` is the time of the first number in the burst, so a steady stream starts again at the
    // bottom once that time is over. The index goes from -1 to 0 before use: the first number gets
    // no offset, the third two steps up.
    if (now - this.num.since > V.BURST_TIME) this.num = { since: now, index: -1 };
    return { offset_x: 0, offset_y: -V.BURST_STEP * ++this.num.index };
  }
}

/** Seconds in which it plays once. */
const lifeOf = (effect: BuffEffect): number =>
  Effects.cycleTime('getAniFrmCount' in effect ? effect.getAniFrmCount(DEF_ANIM) / Buff.FRAME_RATE : effect.getCycleTotalTime());

function buffClip(key: string, once: boolean): MCAdv {
  const clip = SN.MCC(key);
  // Not scaled by the playback speed. `lifeOf` divides by the same rate, and a buff played once is
  // stored with a `scaleTime` of 1, so these have to change together or the clip is cut short or
  // lingers.
  clip.frameRate = Buff.FRAME_RATE;
  clip.playAnimation(DEF_ANIM, once ? 1 : -1);
  return clip;
}
