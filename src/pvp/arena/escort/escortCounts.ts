import { YabiaoMgr } from './YabiaoMgr';

const left = (used: number, allowed: number): string => `${Math.max(allowed - used, 0)}/${allowed}`;
/** How many escorts are left today, of how many. */
export const escortsLeft = (): string => left(YabiaoMgr.ins().getEscortCount(), YabiaoMgr.ins().getTotalEscortCount());
export const robberiesLeft = (): string => left(YabiaoMgr.ins().getSnatchCount(), YabiaoMgr.ins().getTotalSnatchCount());
