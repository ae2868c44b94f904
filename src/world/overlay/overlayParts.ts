import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { BattleUtil } from '../../battle/BattleUtil';
import { SN } from '../../boot/SN';
import { getServerIdPart } from '../../boot/serverIdPart';
import { toCountDownTimeStr, toCountDownTimeStr_Detail } from '../../common/timeTexts';
import { ConfirmUI } from '../../common/tip/ConfirmUI';
import { NetMsg_MAP_LeaveScene } from '../../ids/netMessages';
import { Panel_ConfirmUI, Panel_TeamListUI, Panel_TeamUI } from '../../ids/panels';
import type { Label, ProgressBar } from '../../platform/ui/controls';
import { TeamFubenMgr } from '../../pve/TeamFubenMgr';

/** Seconds until a moment of the server's clock. */
export const secondsUntil = (time: number): number => time - NetTimer.ins().getServerTime();
export const isAhead = (time: number): boolean => time > 0 && secondsUntil(time) > 0;
export const countdownTo = (time: number): string => toCountDownTimeStr(secondsUntil(time));

/** The clip on a button whose action can be taken now. */
export const READY_CLIP = 'UI_179';

/** Before the first push a maximum may be missing. */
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
/** Counts down to the boss while nothing is known of it, and then to the event's end. */
export function bossOrEndCountdown(mgr: LateBoss, bossKey: string, endKey: string): string {
  const waits = isAhead(mgr.getBossAppearTime()) && mgr.getBossHp() <= 0 && mgr.getBossMaxHp() <= 1;
  const [key, time] = waits ? [bossKey, mgr.getBossAppearTime()] : [endKey, mgr.getCloseTime()];
  return `${SN.GS(key)}：${toCountDownTimeStr_Detail(secondsUntil(time))}`;
}

/** Another player's or guild's name with the number of its server. */
export const withServer = (name: string, id: number): string => `${name}.${serverOf(id)}`;
export const serverOf = (id: number): string => `S${getServerIdPart(id)}`;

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
/** The same, with a tip: a team moves as a whole. */
export function refuseNonLeader(fightType: number, tipKey = 'guild_war_you_are_not_leader'): boolean {
  const refused = isLedByOther(fightType);
  if (refused) SN.AMTK(tipKey);
  return refused;
}

interface Banner {
  openNameLabel: Label;
  openTimeLabel: Label;
}
/** What comes next in an event, and when. */
export function showPhase({ openNameLabel, openTimeLabel }: Banner, textKey: string, time: number): void {
  openNameLabel.text = SN.GS(textKey);
  openTimeLabel.text = countdownTo(time);
}

/** Back to the world, unless a battle holds the player. */
export function leaveSpecialMap(): void {
  if (BattleUtil.checkCanBattle()) SN.GNMH().requestMsg(NetMsg_MAP_LeaveScene, undefined);
}
export function ask(text: string, confirm: () => void): void {
  UILayerMgr.ins().loadUILayer(Panel_ConfirmUI, ConfirmUI.toConfirmData(text, null, confirm));
}

/** The own team of an event, or those that one may join. */
export function openTeam(fightType: number): void {
  const isInTeam = TeamFubenMgr.ins().getMgr(fightType)?.isInTeam();
  UILayerMgr.ins().loadUILayer(isInTeam ? Panel_TeamUI : Panel_TeamListUI, { fight_type: fightType });
}
