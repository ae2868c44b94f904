import { Look_ExcNeidan, Look_Fly, Look_Lingjie } from '../../common/model/slots';
import * as Aux from '../../ids/auxTypes';
import * as Func from '../../ids/functions';
import type { Partner } from './Partner';
import type { Pet } from './Pet';
import type { Player } from './Player';

/** Slots that only the server fills. */
export const Look_SpModel = -1;
export const Look_SpTopInfo = -2;
export const Look_SceneTitle = -3;
/** Of `Look_SpModel`: the fishing figure. Every other id is a chariot. */
export const SpModel_Angler = 1001;
/** Of `Look_SpTopInfo`: over whoever holds the key that opens every chest. */
export const SpTopInfo_UniversalKey = 2001;

interface Slot<Field, Who> {
  /** Where the look stands in the actor's init data. */
  field: Field;
  /** Puts the look on. */
  set?: (who: Who, look: number) => void;
  /** With this function the role gets its first look of the kind. */
  funcId?: number;
}
type Slots<Field, Who> = Readonly<Record<number, Slot<Field, Who>>>;
type PlayerLook =
  | `${'mount' | 'shenbing' | 'wing' | 'shouhun' | 'fashion' | 'title' | 'spmodel' | 'footprint' | 'lingjie' | 'magic' | 'huakun'}_id`
  | 'fly_lv';

/** What the slots of a role's look map show, on the role itself and on its companions. */
export const playerSlots: Slots<PlayerLook, Player> = {
  [Aux.AuxType_mount]: { field: 'mount_id', set: (player, look) => player.setMount(look), funcId: Func.Func_Mount },
  [Aux.AuxType_shenbing]: { field: 'shenbing_id', set: (player, look) => player.setShenbing(look), funcId: Func.Func_Shenbing },
  [Aux.AuxType_wing]: { field: 'wing_id', set: (player, look) => player.setWing(look), funcId: Func.Func_Wing },
  [Aux.AuxType_jingling]: { field: 'shouhun_id', set: (player, look) => player.setShouhun(look), funcId: Func.Func_Jingling },
  [Aux.AuxType_fashion]: { field: 'fashion_id', set: (player, look) => player.setFashion(look) },
  [Aux.AuxType_title]: { field: 'title_id', set: (player, look) => player.setTitle(look) },
  [Aux.AuxType_change]: { field: 'spmodel_id', set: (player, skin) => player.setChangeSkin(skin) },
  [Aux.AuxType_footprint]: { field: 'footprint_id', set: (player, look) => player.setFootprint(look) },
  [Look_Lingjie]: { field: 'lingjie_id', set: (player, look) => player.setLingjie(look) },
  [Look_Fly]: { field: 'fly_lv', set: (player, lv) => player.setFlyLv(lv) },
  [Aux.AuxType_magic]: { field: 'magic_id', set: (player, look) => player.setMagic(look) },
  [Aux.AuxType_the_kun_skin]: { field: 'huakun_id', set: (player, look) => player.setHuakun(look) },
};
export const petSlots: Slots<'shouhun_id' | 'fazhen_id' | 'neidan_id', Pet> = {
  [Aux.AuxType_shouhun]: { field: 'shouhun_id', set: (pet, look) => pet.setShouhun(look), funcId: Func.Func_Shouhun },
  [Aux.AuxType_tongling]: { field: 'fazhen_id', set: (pet, look) => pet.setFazhen(look), funcId: Func.Func_Tongling },
  [Look_ExcNeidan]: { field: 'neidan_id' }, // a new figure: the pet is made anew
};
export const partnerSlots: Slots<'fazhen_id' | 'title_id', Partner> = {
  [Aux.AuxType_fazhen]: { field: 'fazhen_id', set: (partner, look) => partner.setFazhen(look), funcId: Func.Func_Fazhen },
  [Aux.AuxType_xianwei]: { field: 'title_id', set: (partner, look) => partner.setTitle(look), funcId: Func.Func_Xianwei },
};
