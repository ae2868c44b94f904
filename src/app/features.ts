import { activity } from '../activity/feature';
import { battle } from '../battle/feature';
import { common } from '../common/feature';
import { aux1 } from '../growth/aux1/feature';
import { aux2 } from '../growth/aux2/feature';
import { xiantong } from '../growth/xiantong/feature';
import { pet } from '../pet/feature';
import { guild } from '../guild/feature';
import { fly } from '../growth/fly/feature';
import { god } from '../growth/god/feature';
import { tianming } from '../growth/tianming/feature';
import { magic } from '../growth/magic/feature';
import { withProps } from '../platform/withProps';
import { pve } from '../pve/feature';
import { pvp } from '../pvp/feature';
import { equipment } from '../role/equip/feature';
import { profession } from '../role/profession/feature';
import { role } from '../role/feature';
import { shop } from '../shop/feature';
import { social } from '../social/feature';
import { task } from '../task/feature';
import { world } from '../world/feature';
import { DotMgr } from './dot/DotMgr';
import { MsgHdlr } from '../boot/MsgHdlr';
import { GuideMgr } from '../task/guide/GuideMgr';
import { FuncMgr } from './FuncMgr';
import { shell } from './shell';
import { SavePowerMgr } from './sys/SavePowerMgr';
import { up } from './up';

/** In the order in which they start. */
export const features = [
  shell,
  common,
  role,
  equipment,
  profession,
  aux1,
  aux2,
  xiantong,
  pet,
  fly,
  god,
  tianming,
  magic,
  shop,
  social,
  guild,
  world,
  battle,
  pve,
  pvp,
  task,
  activity,
] as const;
withProps(up, { GuideMgr, FuncMgr, SavePowerMgr });
MsgHdlr.raiseDots = (dots) => dots.forEach((dot) => DotMgr.ins().triggerDotEvent(...dot));
