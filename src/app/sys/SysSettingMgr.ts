import { BCUtil } from '../../boot/BCUtil';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import type { Messages } from '../../ids/messages';
import { NetMsg_PLAYER_SetSysOption } from '../../ids/netMessages';
import { Sound_MainMusic } from '../../ids/sounds';
import { outside } from '../../platform/outside';
import { singleState } from '../../platform/single';

/** Each stays on the device under its own name. */
const read = (name: string): string => outside.store.get(`setting_${name}`) ?? '';
const keep = (name: string, value: unknown): void => outside.store.set(`setting_${name}`, String(value));

/** What players may hide of themselves and of others. */
// oxfmt-ignore
export type Decoration = 'Title' | 'Wing' | 'Jingling' | 'Shenbing' | 'Xianwei' | 'Fazhen' | 'Tongling' | 'Shouhun' | 'Lingjie' | 'Magic' | 'Huakun' | 'Footprint' | 'OtherPlayer';
const keptHidden = (): Set<string> => new Set(read('hidden').match(/\w+/g));
const DEF_BATTLE_SPEED = 2;

/** The player's settings: numbered options that the server keeps, and how this device shows the game. */
export class SysSettingMgr {
  static ins = singleState(() => new SysSettingMgr());
  private options = new Map<number, number>();
  private readonly hidden = keptHidden();
  /** 1 to 4. */
  private battleSpeed = Number(read('battle_speed')) || DEF_BATTLE_SPEED;
  private savePower = read('save_power') !== 'false';
  private notShowActivity = read('not_show_activity') === 'true';

  initOptions(options: readonly Messages['CommonKV1'][]): void {
    for (const { ck, cv } of options) this.options.set(ck, cv);
  }
  getOptionVal(option: number): number {
    return this.options.get(option) ?? 0;
  }
  /** Holds at once: callers ask their badges again right after. */
  reqSetSysOption(value: number | boolean, option: number): void {
    this.options.set(option, Number(value));
    NetMsgHdlr.ins().requestMsg(NetMsg_PLAYER_SetSysOption, { options: [{ ck: option, cv: Number(value) }] });
  }

  getBattleSpeed = (): number => this.battleSpeed;
  setBattleSpeed = (level: number): void => keep('battle_speed', (this.battleSpeed = level));
  /** The world goes to sleep when nobody plays. */
  isSavePower = (): boolean => this.savePower;
  setSavePower = (flag: boolean): void => keep('save_power', (this.savePower = flag));
  /** Whether the activity show may open at log-in. */
  isNotShowActivity = (): boolean => this.notShowActivity;
  setNotShowActivity = (flag: boolean): void => keep('not_show_activity', (this.notShowActivity = flag));

  isSilent = (): boolean => IntfcProxy.getSoundMgr().isSilent();
  setSilent(flag: boolean): void {
    const sound = IntfcProxy.getSoundMgr();
    BCUtil.setSilent(flag);
    sound.setSilent(flag);
    if (flag) sound.stopBGMusic();
    else sound.playBGMusic(Sound_MainMusic);
  }

  isHidden = (what: Decoration): boolean => this.hidden.has(what);
  /** For this run only: a slow minute must not take for good what the settings have no switch for. */
  setHidden(what: Decoration, hide: boolean): void {
    toggle(this.hidden, what, hide);
  }
  /** The player's own choice, which stays on the device. */
  chooseHidden(what: Decoration, hide: boolean): void {
    this.setHidden(what, hide);
    keep('hidden', [...toggle(keptHidden(), what, hide)].join());
  }
  getHideTitle = (): boolean => this.isHidden('Title');
  getHideWing = (): boolean => this.isHidden('Wing');
  getHideJingling = (): boolean => this.isHidden('Jingling');
  getHideShenbing = (): boolean => this.isHidden('Shenbing');
  getHideXianwei = (): boolean => this.isHidden('Xianwei');
  /** The circle under a partner goes with his title, too. */
  getHideFazhen = (): boolean => this.isHidden('Fazhen') || this.getHideXianwei();
  getHideTongling = (): boolean => this.isHidden('Tongling');
  getHideShouhun = (): boolean => this.isHidden('Shouhun');
  getHideLingjie = (): boolean => this.isHidden('Lingjie');
  getHideMagic = (): boolean => this.isHidden('Magic');
  getHideHuakun = (): boolean => this.isHidden('Huakun');
  getHideFootprint = (): boolean => this.isHidden('Footprint');
  getHideOtherPlayer = (): boolean => this.isHidden('OtherPlayer');
  setHideTitle = (hide: boolean): void => this.setHidden('Title', hide);
  setHideWing = (hide: boolean): void => this.setHidden('Wing', hide);
  setHideJingling = (hide: boolean): void => this.setHidden('Jingling', hide);
  setHideShenbing = (hide: boolean): void => this.setHidden('Shenbing', hide);
  setHideXianwei = (hide: boolean): void => this.setHidden('Xianwei', hide);
  setHideFazhen = (hide: boolean): void => this.setHidden('Fazhen', hide);
  setHideTongling = (hide: boolean): void => this.setHidden('Tongling', hide);
  setHideShouhun = (hide: boolean): void => this.setHidden('Shouhun', hide);
  setHideLingjie = (hide: boolean): void => this.setHidden('Lingjie', hide);
  setHideMagic = (hide: boolean): void => this.setHidden('Magic', hide);
  setHideHuakun = (hide: boolean): void => this.setHidden('Huakun', hide);
  setHideFootprint = (hide: boolean): void => this.setHidden('Footprint', hide);
  setHideOtherPlayer = (hide: boolean): void => this.setHidden('OtherPlayer', hide);

  /** The options are the role's; the rest belongs to the device. */
  clear(): void {
    this.options = new Map();
  }
}

function toggle(set: Set<string>, what: string, on: boolean): Set<string> {
  if (on) set.add(what);
  else set.delete(what);
  return set;
}
