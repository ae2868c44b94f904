/*
 * Copies the current settings into check boxes and radio buttons when the panel opens, and
 * remembers them as the old values. While it is open, only the silent switch reaches the settings;
 * the other controls just hold the player's choice. On closing, apply compares each control with
 * its old value, stores the differences and tells the game which kind of hiding has changed.
 */
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { LocalMsg_Setting_RefreshAuxVisible, LocalMsg_Setting_RefreshOtherPlayerVisible } from '../../ids/localMessages';
import { Privilege_BattleSpeed } from '../../ids/privileges';
import { type DisplayEvent, Ev_Change } from '../../platform/events';
import { type CheckBox, type Parts, type RadioButton, RadioButtonGroup } from '../../platform/ui/controls';
import { FuliWeiDuanWeekCardMgr } from '../../shop/card/FuliWeiDuanWeekCardMgr';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { PanelUILayer } from '../PanelUILayer';
import { SysSettingMgr } from './SysSettingMgr';

/** What can be hidden. */
const hides = [
  ['hideTitleCheck', 'Title'],
  ['hideWingCheck', 'Wing'],
  ['hideJinglingCheck', 'Jingling'],
  ['hideXianweiCheck', 'Xianwei'],
  ['hideFazhenCheck', 'Fazhen'],
  ['hideTonglingCheck', 'Tongling'],
  ['hideShouhunCheck', 'Shouhun'],
  ['hideFootprintCheck', 'Footprint'],
  ['hideOtherPlayerCheck', 'OtherPlayer'],
] as const;

/** How this device shows the game. The sound changes at once, all else when the panel closes. */
export class SysSettingUI extends PanelUILayer {
  readonly pskinName = 'sysSettingUISkin';
  declare bgComp: BgComp;
  declare audioSilentCheck: CheckBox;
  declare savePowerCheck: CheckBox;
  declare hideTitleCheck: CheckBox;
  declare hideWingCheck: CheckBox;
  declare hideJinglingCheck: CheckBox;
  declare hideXianweiCheck: CheckBox;
  declare hideFazhenCheck: CheckBox;
  declare hideTonglingCheck: CheckBox;
  declare hideShouhunCheck: CheckBox;
  declare hideFootprintCheck: CheckBox;
  declare hideOtherPlayerCheck: CheckBox;
  declare battleSpeedRadioList: Parts<RadioButton, 4>;

  // as they were when the panel opened
  private readonly _hidden_old = hides.map(([, what]) => SysSettingMgr.ins().isHidden(what));
  /**
   * This and the two speeds below are only starting values; initSwitches and initBattleSpeed
   * replace them with the real settings before apply is bound to the closing.
   */
  private _save_power_old = true;
  private _battle_speed_old = 2;
  private _battle_speed_new = 2;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.initSwitches();
    this.initBattleSpeed();
    this.onClose(() => this.apply());
  }
  private initSwitches(): void {
    const setting = SysSettingMgr.ins();
    this.showSwitch(this.audioSilentCheck, setting.isSilent());
    this._save_power_old = this.showSwitch(this.savePowerCheck, setting.isSavePower());
    // The index ties a box to its old value, since _hidden_old is built from the same list in the
    // same order. apply relies on this too.
    hides.forEach(([box], i) => this.showSwitch(this[box], this._hidden_old[i]));
    this.audioSilentCheck.on(Ev_Change, () => setting.setSilent(this.audioSilentCheck.selected));
  }
  private showSwitch(box: CheckBox, on: boolean): boolean {
    // The tap itself has nothing to do: the state is read from the box later, on its change event
    // or in apply.
    this.bindTap(box, () => {});
    return (box.selected = on);
  }

  private initBattleSpeed(): void {
    const group = new RadioButtonGroup();
    this.battleSpeedRadioList.forEach((radio, i) => {
      // Speeds count from 1, so the four buttons stand for 1 to 4, the numbers that refusalOf
      // checks.
      radio.value = i + 1;
      radio.group = group;
      this.bindTap(radio, () => {});
    });
    // All three start equal, so a panel closed without a new choice stores no speed.
    group.selectedValue = this._battle_speed_old = this._battle_speed_new = SysSettingMgr.ins().getBattleSpeed();
    group.on(Ev_Change, (event) => this.onBattleSpeedRadioGroupChange(event));
  }
  /** The two fast speeds are earned; without that the old choice comes back. */
  onBattleSpeedRadioGroupChange({ currentTarget }: DisplayEvent): void {
    const group = currentTarget as RadioButtonGroup;
    const speed = Number(group.selectedValue);
    const refused = refusalOf(speed);
    if (!refused) return void (this._battle_speed_new = speed);
    // With 2 chosen, a refused 4 falls back to 2. With 4 chosen, a refused 3 leaves no button
    // selected, because 4 needs the same privilege and more. _battle_speed_new is untouched either
    // way, so a refused speed is never stored.
    group.selectedValue = this._battle_speed_new < speed ? this._battle_speed_new : undefined;
    SN.AMTK(refused);
  }

  private apply(): void {
    const setting = SysSettingMgr.ins();
    if (this.savePowerCheck.selected !== this._save_power_old) setting.setSavePower(this.savePowerCheck.selected);
    if (this._battle_speed_new !== this._battle_speed_old) setting.setBattleSpeed(this._battle_speed_new);
    // Only boxes that differ are stored. The old values include what is hidden for this run only,
    // and writing every box would make that permanent on the device.
    const changed = hides.filter(([box], i) => this[box].selected !== this._hidden_old[i]);
    for (const [box, what] of changed) setting.chooseHidden(what, this[box].selected);
    // Sent after the loop, so listeners that ask the settings find the new values, and once
    // however many boxes have changed. Other players have a message of their own.
    if (changed.some(([, what]) => what !== 'OtherPlayer')) SN.DLM(LocalMsg_Setting_RefreshAuxVisible);
    if (changed.some(([, what]) => what === 'OtherPlayer')) SN.DLM(LocalMsg_Setting_RefreshOtherPlayerVisible);
  }
}

/** The text that tells why a speed can't be chosen yet. */
function refusalOf(speed: number): string {
  const privileged = VipUtil.hasPrivilege(Privilege_BattleSpeed);
  if (speed === 3 && !privileged) return 'vip_6_open_speed_3_cond';
  const weekCard = FuliWeiDuanWeekCardMgr.ins().hasWeiDuanWeekCard();
  // An empty text means the speed is allowed, as it is for 1 and 2. With the privilege but no week
  // card, 3 passes and 4 is refused.
  return speed === 4 && !(privileged && weekCard) ? 'vip_6_active_week_card_open_speed_4_cond' : '';
}
