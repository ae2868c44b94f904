import { common } from '../common/feature';
import { aux1 } from '../growth/aux1/feature';
import { role } from '../role/feature';
import { social } from '../social/feature';
import { DotMgr } from './dot/DotMgr';
import { MsgHdlr } from '../boot/MsgHdlr';
import { GuideMgr } from '../task/GuideMgr';
import { FuncMgr } from './FuncMgr';
import { shell } from './shell';
import { SavePowerMgr } from './sys/SavePowerMgr';
import { up } from './up';

/** In the order in which they start. */
export const features = [shell, common, role, aux1, social] as const;
Object.assign(up, { GuideMgr, FuncMgr, SavePowerMgr });
MsgHdlr.raiseDots = (dots) => dots.forEach((dot) => DotMgr.ins().triggerDotEvent(...dot));
