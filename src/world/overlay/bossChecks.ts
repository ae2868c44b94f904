import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { NetMsg_PLAYER_onGoldChange } from '../../ids/netMessages';
import { Ev_Change } from '../../platform/events';
import type { CheckBox } from '../../platform/ui/controls';
import type { EventMgr } from '../../common/event/EventMgr';
import { hasGold, type Sale, sellWhile } from '../../shop/pay';
import type { SpecialMapOverlay } from './SpecialMapOverlay';

interface Boxes extends SpecialMapOverlay<unknown> {
  hideBossCheck?: CheckBox;
  hidePlayerCheck: CheckBox;
  autoChallengeCheck: CheckBox;
  autoReviveCheck: CheckBox;
}
export interface BossChecks {
  mgr: EventMgr;
  /** Local messages that tell the map layer. */
  hideBoss?: number;
  hidePlayer: number;
  /** The start of its string keys: `<prefix>_open_autochallenge` and so on. */
  prefix: string;
  /** The global constant with the price of a revival. */
  costKey: string;
  /** The local message that says the map has switched auto revive off. */
  cancel?: number;
}

/** The boxes of a boss map, which show and set the switches of the event's manager. */
export function bindBossChecks(overlay: Boxes, checks: BossChecks): void {
  const { mgr, prefix, hideBoss, hidePlayer, cancel } = checks;
  const { hideBossCheck, hidePlayerCheck, autoChallengeCheck } = overlay;
  bindCheck(hideBossCheck, mgr.getHideBoss(), (on) => {
    mgr.setHideBoss(on);
    if (hideBoss) SN.DLM(hideBoss);
  });
  bindCheck(hidePlayerCheck, mgr.getHidePlayer(), (on) => {
    mgr.setHidePlayer(on);
    SN.DLM(hidePlayer);
  });
  bindCheck(autoChallengeCheck, mgr.getAutoChallenge(), (on) => {
    SN.AMTK(`${prefix}_${on ? 'open' : 'cancel'}_autochallenge`);
    mgr.setAutoChallenge(on);
  });
  bindAutoRevive(overlay.autoReviveCheck, checks);
  const refresh = (): void => refreshAutoRevive(overlay.autoReviveCheck, checks);
  refresh();
  overlay.addNetMsgHdlr(NetMsg_PLAYER_onGoldChange, refresh);
  if (cancel) overlay.addLocalMsgListener(cancel, refresh);
}
function bindCheck(box: CheckBox | undefined, on: boolean, change: (on: boolean) => void): void {
  if (!box) return;
  box.selected = on;
  box.on(Ev_Change, () => change(box.selected));
}

const cost = ({ costKey }: BossChecks): number | undefined => GlobalUtil.ins().getPrice(costKey);
/** Switches auto revive off when the role cannot pay for a revival. */
function refreshAutoRevive(box: CheckBox, checks: BossChecks): void {
  if (!hasGold(cost(checks))) checks.mgr.setAutoRevive(false);
  box.selected = checks.mgr.getAutoRevive();
}
/** Auto revive spends gold, so the box is ticked only after a confirmation. */
function bindAutoRevive(box: CheckBox, checks: BossChecks): void {
  const set = (on: boolean): void => {
    checks.mgr.setAutoRevive(on);
    box.selected = on;
    SN.AMTK(`${checks.prefix}_${on ? 'open' : 'cancel'}_autorevive`);
  };
  const offer = (): Sale => {
    const price = cost(checks);
    return { ask: SN.GS(`${checks.prefix}_autorevivie_tip`).replace('GOLD', String(price ?? '')), price, send: () => set(true) };
  };
  box.on(Ev_Change, () => {
    if (!box.selected) return set(false);
    box.selected = false;
    sellWhile(box, offer);
  });
}
