import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { BattleUtil } from '../../battle/BattleUtil';
import { SN } from '../../boot/SN';
import { getServerIdPart } from '../../boot/serverIdPart';
import { toCountDownTimeStr } from '../../common/timeTexts';
import { ConfirmUI } from '../../common/tip/ConfirmUI';
import { NetMsg_MAP_LeaveScene } from '../../ids/netMessages';
import { Panel_ConfirmUI, Panel_TeamListUI, Panel_TeamUI } from '../../ids/panels';
import type { SceneNode } from '../../platform/SceneNode';
import type { Label, ProgressBar } from '../../platform/ui/controls';
import type { TeamFubenBaseMgr } from '../../pve/TeamFubenBaseMgr';
import { TeamFubenMgr } from '../../pve/TeamFubenMgr';
import type { SpecialMapOverlay } from './SpecialMapOverlay';

/** Seconds until a moment of the server's clock. */
export const secondsUntil = (time: number): number => time - NetTimer.ins().getServerTime();
export const isAhead = (time: number): boolean => time > 0 && secondsUntil(time) > 0;

/** A share as text; before the first push a maximum may be missing. */
export const percent = (value: number, max: number, decimals = 2): string => `${((value / Math.max(max, 1)) * 100).toFixed(decimals)}%`;
export function setHpBar(bar: ProgressBar | undefined, label: Label | undefined, hp: number, max: number): void {
  if (bar) {
    bar.maximum = Math.max(max, 1);
    bar.value = hp;
  }
  if (label) label.text = percent(hp, max);
}

/** Another player's or guild's name with the number of its server. */
export const withServer = (name: string, id: number, mark = '.S'): string => `${name}${mark}${getServerIdPart(id)}`;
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

/** True, with a tip, for who is in a team that somebody else leads: it moves as a whole. */
export function refuseNonLeader(team: TeamFubenBaseMgr | undefined, tipKey = 'guild_war_you_are_not_leader'): boolean {
  if (!team?.isInTeam() || team.isSelfTeamLeader()) return false;
  SN.AMTK(tipKey);
  return true;
}

interface Banner {
  openNameLabel: Label;
  openTimeLabel: Label;
}
/** What comes next in an event, and when. */
export function showPhase({ openNameLabel, openTimeLabel }: Banner, textKey: string, time: number): void {
  openNameLabel.text = SN.GS(textKey);
  openTimeLabel.text = toCountDownTimeStr(secondsUntil(time));
}

/** Back to the world, unless a battle holds the player. */
export function leaveSpecialMap(): void {
  if (BattleUtil.checkCanBattle()) SN.GNMH().requestMsg(NetMsg_MAP_LeaveScene, undefined);
}
export function askToLeave(textKey: string): void {
  UILayerMgr.ins().loadUILayer(Panel_ConfirmUI, ConfirmUI.toConfirmData(SN.GS(textKey), null, leaveSpecialMap));
}

/** The own team of an event, or those that one may join. */
export function openTeam(fightType: number): void {
  const isInTeam = TeamFubenMgr.ins().getMgr(fightType)?.isInTeam();
  UILayerMgr.ins().loadUILayer(isInTeam ? Panel_TeamUI : Panel_TeamListUI, { fight_type: fightType });
}
/** Taps that only open a panel. */
export function bindPanels(
  overlay: SpecialMapOverlay<any>,
  panels: readonly (readonly [control: SceneNode | undefined, panel: number, data?: object])[],
): void {
  for (const [control, panel, data] of panels) overlay.bindTap(control, () => UILayerMgr.ins().loadUILayer(panel, data));
}
