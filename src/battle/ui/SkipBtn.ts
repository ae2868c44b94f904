/*
 * Controls the button that ends a battle early, and the automatic skip beside it. A battle start
 * hides the button, and each round start decides by fight kind, round and wave whether it comes
 * up. From then on a tap or the frame update tries the skip, which succeeds only if the role's VIP
 * or level allows it. The two flags are cleared by hiding, so they hold for one appearance of the
 * button.
 */
import { GmUI } from '../../app/GmUI';
import { SN } from '../../boot/SN';
import { extraHeight } from '../../boot/UILayerParam';
import { LocalMsg_GUAJI_refreshAutoFight } from '../../ids/localMessages';
import { Ev_Change } from '../../platform/events';
import { RoleMgr } from '../../role/RoleMgr';
import { BattlePlayer } from '../BattlePlayer';
import { BattleUtil } from '../BattleUtil';
import { fightRules } from '../fightRules';
import { FightTypeCfg } from '../FightTypeCfg';
import { FightTypeMgr } from '../FightTypeMgr';
import { FIELD_FIGHTS } from '../stage/fightKinds';
import { BattleState } from '../stage/PlayState';
import type { BattleHudParts } from './BattleHudParts';
import { SKIPBATTLEBTN_Y1, SKIPBATTLEBTN_Y2 } from './values';

/** Ends a battle early, by a tap or by itself, from the round on that its kind allows. */
export class SkipBtn {
  /** The player, or the automatic skip, has tried it since it came up. */
  private tapped = false;
  /**
   * True while the button is up in a fight that allows the automatic skip; update() does nothing
   * without it.
   */
  private offersAuto = false;

  constructor(private readonly hud: BattleHudParts) {}
  init(): void {
    const { skipBtn, autoSkipCheck } = this.hud;
    this.hud.bindTap(skipBtn, () => this.onSkipBtnTab());
    // The choice is kept in FightTypeMgr and not here, so it lasts beyond this battle.
    autoSkipCheck.selected = FightTypeMgr.isAutoSkip;
    autoSkipCheck.on(Ev_Change, () => {
      FightTypeMgr.isAutoSkip = autoSkipCheck.selected;
      // Only switching it on is announced; switching it off just stores the choice.
      if (autoSkipCheck.selected) SN.DLM(LocalMsg_GUAJI_refreshAutoFight);
    });
  }

  onBattleStart(): void {
    this.hide();
    if (GmUI.CAN_SKIP_BATTLE) this.show();
  }
  /** `round` counts from 1, `wave` from 0. */
  onStartRound(round: number, wave: number): void {
    const from = this.skipRound();
    if (from > 0) {
      // Hiding before showing clears the flags, so an automatic skip that was refused gets another
      // try next round.
      this.hide();
      // If the table asks for wave 2, wave 0 counts as 1 and waits, while wave 1 counts as 2 and
      // passes.
      if (round >= from && wave + 1 >= FightTypeCfg.ins().getSkipWave(this.hud.fight_type)) this.show();
    }
    // Comes after the normal rule, so that the developer switch wins over the hiding above.
    if (GmUI.CAN_SKIP_BATTLE) this.show();
  }
  /** 0 where the button stays as it is. */
  private skipRound(): number {
    const { fight_type, fight_param1 } = this.hud;
    if (FIELD_FIGHTS.includes(fight_type) || (BattleUtil.isInViewBarrage(fight_type) && !GmUI.IS_IN_BARRAGE)) return 0;
    // The rule beats the table: a stage that may be skipped at once gives 1, even if the table
    // says 9.
    return fightRules(fight_type).skipAtOnce?.(fight_param1) ? 1 : FightTypeCfg.ins().getSkipRound(fight_type);
  }
  private hide(): void {
    this.hud.skipBtn.visible = this.hud.autoSkipGrp.visible = this.tapped = this.offersAuto = false;
  }
  private show(): void {
    const { skipBtn, autoSkipGrp, fight_type } = this.hud;
    skipBtn.visible = true;
    this.offersAuto = autoSkipGrp.visible = FightTypeCfg.ins().canAutoSkip(fight_type);
    // The button has one height with the automatic choice beside it and another without.
    skipBtn.y = (this.offersAuto ? SKIPBATTLEBTN_Y1 : SKIPBATTLEBTN_Y2) + extraHeight() - this.hud.raised;
  }

  update(): void {
    // Runs each frame, but trySkip() sets the flag even when refused, so one appearance brings one
    // automatic try.
    if (this.offersAuto && FightTypeMgr.isAutoSkip && !this.tapped && isPlaying()) this.trySkip();
  }
  private onSkipBtnTab(): void {
    // Only a tap explains a refusal; the automatic try stays silent.
    if (isPlaying() && !this.trySkip()) this.tellCondition();
  }
  private trySkip(): boolean {
    this.tapped = true;
    const allowed = this.mayRoleSkip();
    if (allowed) BattlePlayer.ins().enterState_CLOSING();
    return allowed;
  }
  private mayRoleSkip(): boolean {
    const [vip, lv] = this.needed();
    const role = RoleMgr.ins();
    // A need of 0 is not set and must not count as met, or everyone would pass it. With VIP 5 and
    // level 30 either is enough, so a level 30 role without VIP may skip; with neither set, anyone
    // may.
    return GmUI.CAN_SKIP_BATTLE || (vip > 0 && role.getVip() >= vip) || (lv > 0 && role.getLv() >= lv) || (!vip && !lv);
  }
  private needed(): [vip: number, lv: number] {
    const cfg = FightTypeCfg.ins();
    return [cfg.getSkipVip(this.hud.fight_type), cfg.getSkipLv(this.hud.fight_type)];
  }
  private tellCondition(): void {
    const [vip, lv] = this.needed();
    // Reached only after a refusal, so at least one need is set.
    const key = vip > 0 ? (lv > 0 ? 'skipbattle_lv_or_vip_tip' : 'skipbattle_vip_tip') : 'skipbattle_lv_tip';
    SN.AMT(SN.GS(key).replace('[LV]', String(lv)).replace('[VIP]', String(vip)));
  }
}

const isPlaying = (): boolean => BattlePlayer.ins().getState() === BattleState.Playing;
