import type { Feature } from '../app/Feature';
import * as dots from '../dot/rules/pet';
import type { Aux2BaseCfg } from '../growth/aux2/Aux2BaseCfg';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../ids/auxTypes';
import { FightType_PetCapture } from '../ids/fightTypes';
import { PetCaptureMsgHdlr } from './PetCaptureMsgHdlr';

const cfg = (): Aux2BaseCfg => Aux2Mgr.ins().getCfg(AuxType_pet);

export const pet = {
  // pending: `skills` of `AuxType_pet` and `SkillOwner_PetFly`: `activeRow`, `targets`, `dmgRate`, `dmgAdd` of the active ones, `passiveType`, `passiveNameUrl` of the passive ones
  // pending: `allies`: the pets of the line-up; those behind the first wait as substitutes
  dots,
  handlers: [PetCaptureMsgHdlr],
  fights: { [FightType_PetCapture]: { opponentName: (petId) => cfg().getName(petId), prize: (petId) => cfg().getActItemId(petId) } },
  /** A negative id is the pet in its fly look. */
  looks: { [AuxType_pet]: { key: (petId) => (petId > 0 ? cfg().getResKey(petId) : cfg().getFlyResKey(cfg().getFlyAttrId(-petId))) } },
} satisfies Feature;
