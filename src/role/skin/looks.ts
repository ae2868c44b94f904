/*
 * Tells the model code which resource to draw for each look of the role, and which skin the role
 * wears now. An empty key means that the part is not drawn.
 */
import { RoleCfg } from '../../boot/RoleCfg';
import { hasBody, lookId, type LookSource, rider } from '../../common/model/lookKeys';
import * as Aux from '../../ids/auxTypes';
import { SkinMgr } from './SkinMgr';

/**
 * Looks are turned into skin ids by lookId before the registry is asked.
 */
const isImage = (look: number): boolean => SkinMgr.ins().getMgr(Aux.AuxType_title).isTitleImg(lookId(look));
function titleKey(look: number): string {
  const cfg = SkinMgr.ins().getCfg(Aux.AuxType_title);
  return isImage(look) ? cfg.getTitleResUrl(lookId(look)) : cfg.getTitleReskey(lookId(look));
}
const skinKey = (skinType: number, look: number, large?: boolean): string => SkinMgr.ins().getCfg(skinType).getSkinResKey(lookId(look), large);
/**
 * Returns a function, so the manager is fetched at the time of the question. The table below is
 * built on import, when the types need not be registered yet.
 */
const own = (skinType: number) => (): number => SkinMgr.ins().getMgr(skinType).getSkinId();

/** The body, and what the role itself wears. */
export const skinLooks: Record<number, LookSource> = {
  [Aux.AuxType_role]: { key: (profession, wearer) => (wearer.has_fashion ? '' : rider(RoleCfg.ins().getModelResKey(profession), wearer)) },
  [Aux.AuxType_fashion]: { key: (look, wearer) => rider(skinKey(Aux.AuxType_fashion, look, wearer.large), wearer), own: own(Aux.AuxType_fashion) },
  [Aux.AuxType_title]: { key: titleKey, own: own(Aux.AuxType_title), isImage },
  [Aux.AuxType_footprint]: {
    // The footprint gives way to a body: it has a key only for a wearer without one.
    key: (look, wearer) => (hasBody(wearer) ? '' : skinKey(Aux.AuxType_footprint, look)),
    own: own(Aux.AuxType_footprint),
  },
  [Aux.AuxType_change]: { key: (look) => skinKey(Aux.AuxType_change, look), own: own(Aux.AuxType_change) },
};
