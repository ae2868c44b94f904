/*
 * Lets the player choose how fast battles play and shows the level as a picture. A tap moves the
 * stored setting one level on, or back to 1 if the next is not earned, then updates playback and
 * picture. Drawing also checks the stored level and may lower it, so refresh() can change the
 * setting.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { SN } from '../../boot/SN';
import { lettering } from '../../common/picture';
import { Privilege_BattleSpeed } from '../../ids/privileges';
import { FuliWeiDuanWeekCardMgr } from '../../shop/card/FuliWeiDuanWeekCardMgr';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { BattlePlayer } from '../BattlePlayer';
import { BattleUtil } from '../BattleUtil';
import type { BattleHudParts } from './BattleHudParts';

/**
 * Indexed by level; levels start at 1, so the first entry is only a filler.
 */
const pictures = ['', 'yibeisu', 'erbeisu', 'sanbeisu', 'sibeisu'];
const DEF_SPEED = 2;

/** How fast battles play, in four levels. */
export class SpeedBtn {
  constructor(private readonly hud: BattleHudParts) {}
  init(): void {
    this.hud.bindTap(this.hud.speedImg, () => this.onSpeedImgTab());
  }

  /** Who watches with others sees it at their speed. */
  refresh(): void {
    const { fight_type, speedImg } = this.hud;
    const watched = BattleUtil.isInViewBarrage(fight_type);
    // The speed belongs to the shared view, so the picture takes no taps while watching.
    speedImg.touchEnabled = !watched;
    const level = watched ? BattleUtil.getBarrageBattleSpeed(fight_type) : this.ownSpeed();
    speedImg.source = lettering(pictures[level]);
  }
  /** A speed that was lost with its privilege goes back. */
  private ownSpeed(): number {
    const level = SysSettingMgr.ins().getBattleSpeed();
    if (isEarned(level)) return level;
    SysSettingMgr.ins().setBattleSpeed(DEF_SPEED);
    return DEF_SPEED;
  }

  private onSpeedImgTab(): void {
    // The remainder wraps the cycle: 1 gives 2, 3 gives 4, and 4 gives 1.
    const next = (SysSettingMgr.ins().getBattleSpeed() % 4) + 1;
    if (!isEarned(next)) tellCondition(next);
    // A refused level falls to 1 and does not stay, so the cycle goes on below the locked levels.
    SysSettingMgr.ins().setBattleSpeed(isEarned(next) ? next : 1);
    BattlePlayer.ins().refreshPlaySpeedFactor();
    this.refresh();
  }
}

/**
 * Levels 1 and 2 are free, 3 needs the privilege, and 4 needs the privilege and the week card.
 */
const isEarned = (level: number): boolean =>
  level < 3 || (VipUtil.hasPrivilege(Privilege_BattleSpeed) && (level < 4 || FuliWeiDuanWeekCardMgr.ins().hasWeiDuanWeekCard()));
function tellCondition(level: number): void {
  // Level 4 is explained only where the card can be offered; elsewhere the speed drops to 1
  // without a tip.
  if (level === 3) SN.AMTK('vip_6_open_speed_3_cond');
  else if (FuncUtil.canShowFuliWeiDuanWeekCard()) SN.AMTK('vip_6_active_week_card_open_speed_4_cond');
}
