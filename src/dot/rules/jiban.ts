/*
 * One rule serves two families of bonds, and the auxiliary type passed in picks the family, the
 * function and the activation event. The registrations at the end fix that type for each page, so
 * both lead to the same rule under different badges.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { dot } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { AuxType_partner, AuxType_pet } from '../../ids/auxTypes';
import { DotEvent_ActivityPartnerJiban, DotEvent_ActivityPetJiban, DotEvent_Aux2Change, DotEvent_Aux2Upgrade } from '../../ids/dotEvents';
import { Func_Jiban, Func_PetJiban } from '../../ids/functions';
import { isReady, listedBonds, partnerBonds, petBonds } from '../../pet/jiban/families';

/** Some bond of the family can be activated. */
export const Dot_jiban_active = rule((auxType: number) => {
  // Any type other than the pet one is treated as partner, so a third type would need a branch of
  // its own.
  const isPet = auxType === AuxType_pet;
  const family = isPet ? petBonds : partnerBonds;
  return {
    func: isPet ? Func_PetJiban : Func_Jiban,
    events: [isPet ? DotEvent_ActivityPetJiban : DotEvent_ActivityPartnerJiban, DotEvent_Aux2Change, DotEvent_Aux2Upgrade],
    own: [auxType],
    // The search covers listed bonds only; a ready bond outside that list lights nothing.
    test: () => listedBonds(family).some((id) => isReady(family, id)),
  };
});
const ofLine = (auxType: number) => () => [dot('Dot_jiban_active', DotUtil.genJibanDotType(auxType), auxType)];
export const reg_jibanUI_petJibanUI = ofLine(AuxType_pet);
export const reg_jibanUI_partnerJibanUI = ofLine(AuxType_partner);
