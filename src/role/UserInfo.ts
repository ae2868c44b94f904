import { SN } from '../boot/SN';
import { Look_ExcNeidan, Look_Fly, Look_Lingjie } from '../common/model/slots';
import { AuxMgr } from '../growth/aux1/AuxMgr';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { FlyMgr } from '../growth/fly/FlyMgr';
import { TheKunMgr } from '../growth/god/kun/TheKunMgr';
import { LingjieMgr } from '../growth/magic/lingjie/LingjieMgr';
import { MagicMgr } from '../growth/magic/magic/MagicMgr';
import { GuildMgr } from '../guild/GuildMgr';
import * as Aux from '../ids/auxTypes';
import type { Messages } from '../ids/messages';
import { PetExcNeidanMgr } from '../pet/neidan/PetExcNeidanMgr';
import { FuliMoonCardMgr } from '../shop/card/FuliMoonCardMgr';
import { FuliWeekCardMgr } from '../shop/card/FuliWeekCardMgr';
import { MarryMgr } from '../social/marry/MarryMgr';
import { RoleMgr } from './RoleMgr';
import { SkinMgr } from './skin/SkinMgr';

/** A role in short: in ranks, friend lists and detail panels. */
export type UserInfo = Messages['UserInfo'];

const auxLook = (auxType: number): number => AuxMgr.ins().getMgr(auxType).calcCompSkinId();
const skin = (skinType: number): number => SkinMgr.ins().getMgr(skinType).getSkinId();

/** What the role shows, slot by slot. */
const looks: readonly (readonly [slot: number, look: (slot: number) => number])[] = [
  [Aux.AuxType_mount, auxLook],
  [Aux.AuxType_wing, auxLook],
  [Aux.AuxType_jingling, auxLook],
  [Aux.AuxType_shenbing, auxLook],
  [Aux.AuxType_fashion, skin],
  [Aux.AuxType_title, skin],
  [Aux.AuxType_footprint, skin],
  [Aux.AuxType_change, skin],
  [Aux.AuxType_shouhun, auxLook],
  [Aux.AuxType_tongling, auxLook],
  [Aux.AuxType_fazhen, auxLook],
  [Aux.AuxType_xianwei, auxLook],
  [Look_Lingjie, () => LingjieMgr.ins().getHuanhuaId()],
  [Look_Fly, () => FlyMgr.ins().getLv()],
  [Aux.AuxType_magic, () => MagicMgr.ins().getMagicSkinId()],
  [Look_ExcNeidan, () => PetExcNeidanMgr.ins().getExcNeidanId(Aux2Mgr.ins().getMgr(Aux.AuxType_pet).getBattleId1st())],
  [Aux.AuxType_the_kun_skin, () => TheKunMgr.ins().getHuanhuaId()],
];
/** What the role shows in one slot now, 0 for nothing. */
export const selfLook = (slot: number): number => looks.find(([one]) => one === slot)?.[1](slot) ?? 0;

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
    guildName: GuildMgr.ins().getGuildName(),
    skins: looks.map(([slot, look]) => ({ ck: slot, cv: look(slot) })),
    weekcard: Number(FuliWeekCardMgr.ins().hasWeekCard()),
    monthcard: Number(FuliMoonCardMgr.ins().hasMoonCard()),
  };
  if (MarryMgr.ins().hasMate()) info.mateName = MarryMgr.ins().getMateName();
  return info;
}
