/*
 * Gathers what magic adds to the client into one object: its panels by panel id, a cell, a message
 * handler, dot rules and the look of its skins. Nothing runs on loading beyond building the
 * object; the managers are asked inside the functions under looks.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/magic';
import { AuxType_magic } from '../../../ids/auxTypes';
import * as Panel from '../../../ids/panels';
import { AuxMgr } from '../../aux1/AuxMgr';
import { KagePointCell } from './KagePointCell';
import { MagicDetailUI } from './MagicDetailUI';
import { MagicMgr } from './MagicMgr';
import { MagicMsgHdlr } from './MagicMsgHdlr';
import { MagicPowerAttrDetailUI } from './MagicPowerAttrDetailUI';
import { MagicPowerKageAttrDetailUI } from './MagicPowerKageAttrDetailUI';
import { MagicPowerKageSkillUI } from './MagicPowerKageSkillUI';
import { MagicPowerKageUI } from './MagicPowerKageUI';
import { MagicPowerKageUpgradeUI } from './MagicPowerKageUpgradeUI';
import { MagicUI } from './MagicUI';
import { MagicZhenfaDetailUI } from './MagicZhenfaDetailUI';

/**
 * satisfies checks the shape against Feature but keeps the exact type of each entry, which a plain
 * annotation would widen.
 */
export const magic = {
  panels: {
    [Panel.Panel_MagicDetailUI]: MagicDetailUI,
    [Panel.Panel_MagicPowerAttrDetailUI]: MagicPowerAttrDetailUI,
    [Panel.Panel_MagicPowerKageAttrDetailUI]: MagicPowerKageAttrDetailUI,
    [Panel.Panel_MagicPowerKageSkillUI]: MagicPowerKageSkillUI,
    [Panel.Panel_MagicPowerKageUI]: MagicPowerKageUI,
    [Panel.Panel_MagicPowerKageUpgradeUI]: MagicPowerKageUpgradeUI,
    [Panel.Panel_MagicUI]: MagicUI,
    [Panel.Panel_MagicZhenfaDetailUI]: MagicZhenfaDetailUI,
  },
  cells: { KagePointCell },
  handlers: [MagicMsgHdlr],
  dots,
  looks: {
    [AuxType_magic]: {
      // Kept as functions so that the singletons are fetched at the call, and the skin worn is the
      // one of that moment.
      key: (skinId) => AuxMgr.ins().getCfg(AuxType_magic).getSkinResKey(skinId),
      own: () => MagicMgr.ins().getMagicSkinId(),
    },
  },
} satisfies Feature;
