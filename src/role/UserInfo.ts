import { SN } from '../boot/SN';
import { Look_ExcNeidan, Look_Fly, Look_Lingjie, selfLook } from '../common/model/lookKeys';
import * as Aux from '../ids/auxTypes';
import type { Messages } from '../ids/messages';
import { single } from '../platform/single';
import { withProps } from '../platform/withProps';
import { RoleMgr } from './RoleMgr';

/** A role in short: in ranks, friend lists and detail panels. */
export type UserInfo = Messages['UserInfo'];

/** The slots of its looks, in the order of the record. */
const SLOTS = [
  Aux.AuxType_mount,
  Aux.AuxType_wing,
  Aux.AuxType_jingling,
  Aux.AuxType_shenbing,
  Aux.AuxType_fashion,
  Aux.AuxType_title,
  Aux.AuxType_footprint,
  Aux.AuxType_change,
  Aux.AuxType_shouhun,
  Aux.AuxType_tongling,
  Aux.AuxType_fazhen,
  Aux.AuxType_xianwei,
  Look_Lingjie,
  Look_Fly,
  Aux.AuxType_magic,
  Look_ExcNeidan,
  Aux.AuxType_the_kun_skin,
];

/** What a feature adds to the player's own record. */
export type SelfInfo = () => Partial<UserInfo>;
export const selfInfos = single((): SelfInfo[] => []);

export function selfUserInfo(): UserInfo {
  const role = RoleMgr.ins();
  const info: UserInfo = {
    ...SN.PBMSG('UserInfo'),
    id: role.getRoleId(),
    name: role.getName(),
    career: role.getProfession(),
    lv: role.getLv(),
    fighting: role.getFinalFC(),
    vipLv: role.getVip(),
    skins: SLOTS.map((slot) => ({ ck: slot, cv: selfLook(slot) })),
  };
  for (const more of selfInfos()) withProps(info, more());
  return info;
}
