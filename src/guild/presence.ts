import { NetTimer } from '../app/NetTimer';
import { SN } from '../boot/SN';
import { toOfflineTimeStr } from '../common/timeTexts';
import type { Label } from '../platform/ui/controls';
import { GuildTmpMgr } from './GuildTmpMgr';

const OFFLINE = 0xcf1717;
const ONLINE = 0x00a708;

/** Whether a member plays just now; officers see how long somebody has been away. `away` is the text around that time. */
export function showPresence(label: Label, lastOnlineDate: number, away = 'TIME'): void {
  const isAway = lastOnlineDate > 0;
  label.textColor = isAway ? OFFLINE : ONLINE;
  if (!isAway) label.text = SN.GS('online');
  else if (!GuildTmpMgr.ins().isOfficer()) label.text = SN.GS('offline');
  else label.text = away.replace('TIME', toOfflineTimeStr(Math.max(NetTimer.ins().getServerTime() - lastOnlineDate, 1)));
}
