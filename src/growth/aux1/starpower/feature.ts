/*
 * Gathers the star power's panels, cells, message handler, skill lookups and dot rules into one
 * object for the app to register. It also types the two local messages that the part selection
 * panel sends, so that sender and listener agree on the payload.
 */
import type { Feature } from '../../../app/Feature';
import { PSkillOwner_TiannvStarPower } from '../../../battle/skillOwners';
import * as dots from '../../../dot/rules/starpower';
import type { LocalMsg_TNSP_SELCHANGE, LocalMsg_TNSP_TargetChange } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { StarMapPointCell } from './StarMapPointCell';
import { StarSlotCell } from './StarSlotCell';
import { TiannvStarMapCfg } from './TiannvStarMapCfg';
import { TiannvStarPowerCfg } from './TiannvStarPowerCfg';
import { TiannvStarPowerMsgHdlr } from './TiannvStarPowerMsgHdlr';
import { TiannvStarPowerSelUI } from './TiannvStarPowerSelUI';
import { TiannvStarPowerTipUI } from './TiannvStarPowerTipUI';
import { TiannvStarSuitUI } from './TiannvStarSuitUI';

/**
 * Merges into the app's own interface; a new local message of this feature needs its payload added
 * here.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** The part at which the automatic draw ends. */
    [LocalMsg_TNSP_TargetChange]: { id: number };
    /** The part that the player looks at before he confirms it. */
    [LocalMsg_TNSP_SELCHANGE]: { id: number };
  }
}

/**
 * `satisfies` checks the object against Feature but keeps its exact type for those who import it.
 */
export const starpower = {
  panels: {
    [Panel.Panel_TiannvStarPowerTipUI]: TiannvStarPowerTipUI,
    [Panel.Panel_TiannvStarSuitUI]: TiannvStarSuitUI,
    [Panel.Panel_TiannvStarPowerSelUI]: TiannvStarPowerSelUI,
  },
  cells: { StarSlotCell, StarMapPointCell },
  handlers: [TiannvStarPowerMsgHdlr],
  // Wrapped in a function so that the configuration is set up at start and not on import.
  start: () => TiannvStarMapCfg.ins().init(),
  skills: {
    [PSkillOwner_TiannvStarPower]: {
      // The configuration is asked at each call, so building this object does not touch it.
      passiveType: (id) => TiannvStarPowerCfg.ins().getSuitSkillPassiveType(id),
      passiveNameUrl: (id) => TiannvStarPowerCfg.ins().getPSkillBattleNameUrl(id),
    },
  },
  dots,
} satisfies Feature;
