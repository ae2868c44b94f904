/*
 * Collects what pets contribute to the program in one object: screens, cells, the companion
 * classes, skill lookups, allies, badge rules, a message handler, the texts and prize of one kind
 * of fight, and looks. Entries are keyed by ids, and the lookups written here fetch the pet table
 * through one small helper when they are called. The payload type of a local message is declared
 * here as well.
 */
import type { Feature } from '../app/Feature';
import { SkillOwner_PetFly } from '../battle/skillOwners';
import { SimKind } from '../battle/unitKinds';
import * as dots from '../dot/rules/pet';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { companionSkills, wideSkills } from '../growth/aux2/companionSkills';
import { lineupAllies } from '../growth/aux2/lineupAllies';
import { AuxType_pet } from '../ids/auxTypes';
import { FightType_PetCapture } from '../ids/fightTypes';
import * as Panel from '../ids/panels';
import type { LocalMsg_PETJIBAN_GotoPet } from '../ids/localMessages';
import { Aux2PetCfg } from './Aux2PetCfg';
import { Aux2PetMgr } from './Aux2PetMgr';
import { PetBattleUI } from './PetBattleUI';
import { PetCaptureMsgHdlr } from './PetCaptureMsgHdlr';
import { PetDetailTipUI } from './PetDetailTipUI';
import { PetDetailUI } from './PetDetailUI';
import { PetFlyDetailUI } from './PetFlyDetailUI';
import { PetFlyUI } from './PetFlyUI';
import { petInFight } from './petInFight';
import { PetBaseItemIR } from './PetBaseItemIR';
import { PetJipinAttrUI } from './PetJipinAttrUI';
import { PetRenameUI } from './PetRenameUI';
import { PetSkillCell } from './PetSkillCell';
import { PetSkillXilianUI } from './PetSkillXilianUI';
import { PetTotalAttrUI } from './PetTotalAttrUI';
import { PetTujianUI } from './PetTujianUI';
import { PetUI } from './PetUI';
import { PetXilianTipUI } from './PetXilianTipUI';

/**
 * Merges into the interface declared in that module, so that code using this message id gets its
 * payload type checked. It exists for the compiler only.
 */
declare module '../app/localPayloads' {
  interface LocalPayloads {
    /** The pet that the pet panel is to show. */
    [LocalMsg_PETJIBAN_GotoPet]: { typeId: number };
  }
}

/**
 * A function and not a constant, so Aux2Mgr is asked when a lookup runs and not while this module
 * loads.
 */
const cfg = (): Aux2PetCfg => Aux2Mgr.ins().getCfg(AuxType_pet);

/**
 * In looks the sign of the id picks the form: 12 asks getResKey(12), while -12 is turned back into
 * 12 to find the fly attribute id, which then gives the key.
 */
export const pet = {
  panels: {
    [Panel.Panel_PetBattleUI]: PetBattleUI,
    [Panel.Panel_PetDetailTipUI]: PetDetailTipUI,
    [Panel.Panel_PetDetailUI]: PetDetailUI,
    [Panel.Panel_PetFlyDetailUI]: PetFlyDetailUI,
    [Panel.Panel_PetFlyUI]: PetFlyUI,
    [Panel.Panel_PetJipinAttr]: PetJipinAttrUI,
    [Panel.Panel_PetRenameUI]: PetRenameUI,
    [Panel.Panel_PetSkillXilianUI]: PetSkillXilianUI,
    [Panel.Panel_PetTotalAttrUI]: PetTotalAttrUI,
    [Panel.Panel_PetTujianUI]: PetTujianUI,
    [Panel.Panel_PetUI]: PetUI,
    [Panel.Panel_PetXilianTipUI]: PetXilianTipUI,
  },
  smallPanels: [Panel.Panel_PetBattleUI, Panel.Panel_PetRenameUI],
  cells: { PetBaseItemIR, PetSkillCell },
  companions: { [AuxType_pet]: { cfg: Aux2PetCfg, mgr: Aux2PetMgr } },
  skills: {
    [AuxType_pet]: {
      ...companionSkills(AuxType_pet),
      ...wideSkills(AuxType_pet),
      // Stands after the two spreads, so it wins over an entry of the same name from them; keep
      // that order.
      dmgRate: (id) => cfg().getActSkillDmgRate(id),
      dmgAdd: (id) => cfg().getActSkillDmgAdd(id),
    },
    [SkillOwner_PetFly]: {
      // Flying skills have an owner kind of their own, yet are read from the same pet table
      // object.
      activeRow: (id) => cfg().getFlyActSkillCnf(id),
      passiveType: (id) => cfg().getFlyPSkillPassiveType(id),
      passiveNameUrl: (id) => cfg().getFlyPSkillBattleNameUrl(id),
    },
  },
  allies: lineupAllies(AuxType_pet, SimKind.Pet, () => 1, petInFight),
  dots,
  handlers: [PetCaptureMsgHdlr],
  fights: { [FightType_PetCapture]: { opponentName: (petId) => cfg().getName(petId), prize: (petId) => cfg().getActItemId(petId) } },
  /** A negative id is the pet in its fly look. */
  looks: { [AuxType_pet]: { key: (petId) => (petId > 0 ? cfg().getResKey(petId) : cfg().getFlyResKey(cfg().getFlyAttrId(-petId))) } },
} satisfies Feature;
