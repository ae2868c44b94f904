/*
 * Shows a dead player the seconds until revival and the price of reviving sooner.
 * LocalMsg_PlayerDie sets the countdown and the price, update_1s() lowers it, and
 * LocalMsg_PlayerRevive clears it and hides the panel. Battles hide the panel for their duration,
 * and what is left in `_revive_tick` decides whether it comes back.
 */
import { BattleUtil } from '../battle/BattleUtil';
import { SN } from '../boot/SN';
import { GlobalUtil } from '../common/GlobalUtil';
import { GuildWarCfg } from '../guild/war/GuildWarCfg';
import { GuildWarMgr } from '../guild/war/GuildWarMgr';
import * as Local from '../ids/localMessages';
import * as Revive from '../ids/reviveTypes';
import type { Button, Group, Label } from '../platform/ui/controls';
import { PanelUILayer } from '../app/PanelUILayer';
import { fitScreen, move } from './fit';

/** The global constant with the price, by the kind of event. */
const costKeys: Readonly<Record<number, string>> = {
  [Revive.Revive_KuafuBoss]: 'kuafu_boss_revive_cost',
  [Revive.Revive_GuildBoss]: 'guild_boss_revive_cost',
  [Revive.Revive_JindiBoss]: 'jindi_boss_revive_cost',
  [Revive.Revive_KuafuFight]: 'kuafu_fight_revive_cost',
  [Revive.Revive_XLSL]: 'xlsl_revive_cost',
  [Revive.Revive_LingjieBoss]: 'lingjie_boss_revive_cost',
  [Revive.Revive_TTBZ]: 'ttbz_revive_cost',
  [Revive.Revive_BLCX]: 'blcx_revive_cost',
};

/** Counts down to the revival on special maps and sells an earlier one. */
export class MainReviveUI extends PanelUILayer<{ type: number } | void> {
  readonly pskinName = 'mainReviveUISkin';
  declare reviveGrp: Group;
  declare reviveBtn: Button;
  declare goldLabel: Label;
  declare timeLabel: Label;
  /**
   * Read once at construction; opened without data, the type is 0.
   */
  private readonly _reviveType = this.data?.type ?? 0;
  /** Seconds. */
  private _revive_tick = 0;

  protected override initCommon(): void {
    this.adaptScreen();
    // The tap just announces the wish by a local message; no price is deducted here. The `false`
    // turns off the tap sound.
    this.bindTap(this.reviveBtn, () => SN.DLM(Local.LocalMsg_RequestRevive), false);
  }
  override adaptScreen(): void {
    fitScreen((more) => move('x', more / 2, this.reviveGrp));
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(Local.LocalMsg_PlayerDie, ({ revive_tick }) => this.onDie(revive_tick));
    this.addLocalMsgListener(Local.LocalMsg_PlayerRevive, () => {
      this.visible = false;
      // Without this reset the end of a later battle would find time left and show the panel to a
      // living player.
      this.setReviveTick(0);
    });
    this.addLocalMsgListener(Local.LocalMsg_Battle_Start, () => (this.visible = false));
    this.addLocalMsgListener(Local.LocalMsg_Battle_End, () => (this.visible = this._revive_tick > 0));
  }
  /**
   * The price is redrawn at each death because in the guild war it depends on the revivals so far.
   * In a battle that cannot be broken off the panel stays hidden until LocalMsg_Battle_End.
   */
  private onDie(seconds: number): void {
    this._revive_tick = seconds;
    this.refresh();
    this.visible = !BattleUtil.isInBattleCannotBreak();
  }

  /**
   * A type with neither a rule nor a key leaves the label as it was.
   */
  protected override refresh(): void {
    const costKey = costKeys[this._reviveType];
    if (this._reviveType === Revive.Revive_GuildWar)
      this.goldLabel.text = String(GuildWarCfg.ins().getNextReviveCost(GuildWarMgr.ins().getReviveCount()) ?? '');
    else if (costKey) this.goldLabel.text = String(GlobalUtil.ins().getValue(costKey));
    this.refreshTime();
  }
  private refreshTime(): void {
    // Rounds down, so 4.7 shows as 4. Before the skin is complete the label is left alone, and the
    // next second tries again.
    if (this.skinComplete) this.timeLabel.text = String(Math.floor(this._revive_tick));
  }
  setReviveTick(seconds: number): void {
    this._revive_tick = seconds;
    this.refreshTime();
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // Stops at 0 but does not hide the panel; that waits for LocalMsg_PlayerRevive.
    this.setReviveTick(Math.max(this._revive_tick - dt, 0));
  }
}
