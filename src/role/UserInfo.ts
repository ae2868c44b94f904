import { SN } from '../boot/SN';
import type { Messages } from '../ids/messages';
import { RoleMgr } from './RoleMgr';

/** A role in short: in ranks, friend lists and detail panels. */
export type UserInfo = Messages['UserInfo'];

/** pending: looks, guild, cards and spouse */
export function selfUserInfo(): UserInfo {
  const role = RoleMgr.ins();
  return Object.assign(SN.PBMSG('UserInfo'), {
    id: role.getRoleId(),
    name: role.getName(),
    career: role.getProfession(),
    lv: role.getLv(),
    fighting: role.getFinalFC(),
    vipLv: role.getVip(),
    skins: [],
  });
}
