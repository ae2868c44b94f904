import { NetTimer } from '../../app/NetTimer';
import { BattleUtil } from '../../battle/BattleUtil';
import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { toCountDownTimeStr, toCountDownTimeStr_Detail } from '../../common/timeTexts';
import { confirm } from '../../common/tip/confirm';
import { NetMsg_MAP_LeaveScene } from '../../ids/netMessages';
import { Panel_TeamListUI, Panel_TeamUI } from '../../ids/panels';
import type { Label, ProgressBar } from '../../platform/ui/controls';
import { TeamFubenMgr } from '../../pve/team/TeamFubenMgr';

/** Seconds until a moment of the server's clock. */
export const secondsUntil = (time: number): number => time - NetTimer.ins().getServerTime();
export const isAhead = (time: number): boolean => time > 0 && secondsUntil(time) > 0;
export const countdownTo = (time: number): string => toCountDownTimeStr(secondsUntil(time));
/** A caption and the time left, in words. */
export const captionedCountdown = (captionKey: string, time: number): string =>
  `${SN.GS(captionKey)}：${toCountDownTimeStr_Detail(secondsUntil(time))}`;
export const floorText = (floor: number): string => `${SN.GS('di')}${floor}${SN.GS('ceng')}`;

/** The highlight of a button whose action is ready. */
export const READY_CLIP = 'UI_179';

/** A maximum below 1, as before the first push, counts as 1. */
export const percentOf = (value: number, max: number): number => (value * 100) / Math.max(max, 1);
export function setHpBar(bar: ProgressBar | undefined, label: Label | undefined, hp: number, max: number): void {
  if (bar) {
    bar.maximum = Math.max(max, 1);
    bar.value = hp;
  }
  if (label) label.text = `${percentOf(hp, max).toFixed(2)}%`;
}

/** An event whose boss comes some time after its start; the times are the server's. */
interface LateBoss {
  getBossAppearTime(): number;
  getCloseTime(): number;
  getBossHp(): number;
  getBossMaxHp(): number;
}
export const isBossThere = (mgr: LateBoss): boolean => !isAhead(mgr.getBossAppearTime()) && mgr.getBossHp() > 0;
/** Counts down to the boss until its hit points are known, and then to the event's end. */
export function bossOrEndCountdown(mgr: LateBoss, bossKey: string, endKey: string): string {
  const waits = isAhead(mgr.getBossAppearTime()) && mgr.getBossHp() <= 0 && mgr.getBossMaxHp() <= 1;
  return waits ? captionedCountdown(bossKey, mgr.getBossAppearTime()) : captionedCountdown(endKey, mgr.getCloseTime());
}

export const TOP_THREE = [1, 2, 3] as const;
type Column = readonly (Label | undefined)[];
/** One list of labels a column; rows without an entry stay empty. */
export function fillRows<T>(
  columns: readonly Column[],
  entries: readonly (T | undefined)[],
  texts: (entry: T) => readonly (string | number)[],
): void {
  const rows = Math.max(...columns.map((column) => column.length));
  for (let row = 0; row < rows; row++) {
    const entry = entries[row];
    const cells = entry === undefined ? [] : texts(entry);
    columns.forEach((column, at) => {
      const label = column[row];
      if (label) label.text = String(cells[at] ?? '');
    });
  }
}

/** The role is in a team of that event which somebody else leads. */
export function isLedByOther(fightType: number): boolean {
  const team = TeamFubenMgr.ins().getMgr(fightType);
  return !!team?.isInTeam() && !team.isSelfTeamLeader();
}
/** Like `isLedByOther`, and shows the tip if so. For actions that move the whole team. */
export function refuseNonLeader(fightType: number, tipKey = 'guild_war_you_are_not_leader'): boolean {
  const refused = isLedByOther(fightType);
  if (refused) SN.AMTK(tipKey);
  return refused;
}

interface Banner {
  openNameLabel: Label;
  openTimeLabel: Label;
}
/** Fills the banner with the next phase's name and the countdown to it. */
export function showPhase({ openNameLabel, openTimeLabel }: Banner, textKey: string, time: number): void {
  openNameLabel.text = SN.GS(textKey);
  openTimeLabel.text = countdownTo(time);
}

/** Back to the world, unless a battle holds the player. */
export function leaveSpecialMap(): void {
  if (BattleUtil.checkCanBattle()) requestOnce(NetMsg_MAP_LeaveScene, undefined);
}
export function ask(msg: string, confirmFunc: () => void): void {
  confirm({ msg, confirmFunc });
}
export const askToLeaveWedding = (): void => ask(SN.GS('kuafu_marry_exit_tip'), leaveSpecialMap);

/** Opens the role's team of an event or, without one, the list of teams to join. */
export function openTeam(fightType: number): void {
  const isInTeam = TeamFubenMgr.ins().getMgr(fightType)?.isInTeam();
  openPanel(isInTeam ? Panel_TeamUI : Panel_TeamListUI, { fight_type: fightType });
}
