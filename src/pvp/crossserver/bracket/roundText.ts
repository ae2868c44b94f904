import { NetTimer } from '../../../app/NetTimer';
import { SN } from '../../../boot/SN';
import { toCountDownTimeStr_Detail } from '../../../common/timeTexts';
import { fontTag } from '../../../common/uiRichText';
import { TXDYUtil } from '../txdy/TXDYUtil';
import type { CupMgr } from './CupMgr';
import { getStateCanBetCnt } from './cupStates';

const SOON = '0b9f00';

/** Which game of the stage is fought, or in how long the next one begins; markup, empty while bets are taken. */
export function roundText(mgr: CupMgr, gameName = (game: number): string => SN.GS(TXDYUtil.getRoundStr(game))): string {
  const game = mgr.getSecondState();
  const next = mgr.getNextStateTick();
  if (getStateCanBetCnt(mgr.getState())) return '';
  if (!next) return SN.GS(TXDYUtil.getRoundStr(game));
  const left = toCountDownTimeStr_Detail(Math.floor(next - NetTimer.ins().getServerTime()));
  return `${SN.GS('txdy_ju')}${gameName(game + 1)}：${fontTag(SOON, left)}`;
}
