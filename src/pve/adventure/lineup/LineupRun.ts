import { requestOnce } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import { askWhile, confirm } from '../../../common/tip/confirm';
import { payGold } from '../../../shop/pay';
import type { LineupRunMgr } from './LineupRunMgr';
import type { UnitSlot } from './unitSlots';

/** What a climb with a line-up has of its own; its panels are the same in each. */
export interface LineupRun {
  mgr(): LineupRunMgr;
  fightType: number;
  /** Draws a unit: `own` off for those of the other player. */
  fillSlot(slot: UnitSlot, objectType: number, unitId: number | null, wounds: boolean, index: number | null, own?: boolean): void;
  teamPanel: number;
  preparePanel: number;
  saveRequest: number;
  teamPush: number;
  /** Tells who guards the stage. */
  opponentPush: number;
  /** Local message: the player has changed the line-up, but not saved it. */
  displayChange: number;
  /** The text that asks before a fight with free places. */
  roomTip: string;
  /** Offers a revival when nobody can fight any more. */
  loadReviveTip(fight: () => void): void;
}

export const openTeam = ({ teamPanel }: LineupRun): void => openPanel(teamPanel);

/** Fights if the line-up is up to it, or after the player has been asked. */
export function fightWithLineup(run: LineupRun, fight: () => void): void {
  const mgr = run.mgr();
  if (!mgr.getLiveCount()) run.loadReviveTip(fight);
  else if (mgr.hasAnyRoom()) confirm({ msg: SN.GS(run.roomTip), btnCombType: 3, confirmFunc: () => openTeam(run), cancelFunc: fight });
  else fight();
}

/** Pays for one revival, however often the player is asked before the answer. */
export const reviveOnce = (request: number, fight?: () => void): void => requestOnce(request, undefined, fight);

interface Revival {
  msg: string;
  price: number | undefined;
  revive: () => void;
  /** Says why nobody can be revived any more. */
  refuse?: () => boolean;
}
/** Asks whether to change the line-up or to revive it, as long as nobody in it can fight. The second button pays; closing the question does nothing. */
export function askToRevive(run: LineupRun, revival: () => Revival): void {
  askWhile(undefined, () => {
    if (run.mgr().getLiveCount()) return;
    const { msg, price, revive, refuse } = revival();
    const pay = (): void => (refuse?.() ? undefined : payGold(price, revive));
    return { msg, btnCombType: 2, confirmFunc: () => openTeam(run), cancelFunc: pay };
  });
}
