/*
 * Collects everything the xiantong feature offers into one object whose shape is checked against
 * Feature. Panels, skills and companions are keyed by the ids from the ids folder, so other code
 * can reach them by number instead of importing the classes. companionSkills and lineupAllies run
 * once while this module loads; the bag functions wait until they are called.
 */
import type { Feature } from '../../app/Feature';
import { SimKind } from '../../battle/unitKinds';
import { BagType_Xiantong } from '../../common/item/itemTypes';
import * as dots from '../../dot/rules/xiantong';
import { AuxType_xiantong } from '../../ids/auxTypes';
import { DotEvent_XiantongBagChange } from '../../ids/dotEvents';
import * as Panel from '../../ids/panels';
import { companionSkills } from '../aux2/companionSkills';
import { lineupAllies } from '../aux2/lineupAllies';
import { Aux2XiantongCfg } from './Aux2XiantongCfg';
import { Aux2XiantongMgr } from './Aux2XiantongMgr';
import { MijiSlotCell, XiantongPSkillCell, XiantongSkillCell, XiantongStarCell, YuhunSlotCell } from './cells';
import { XianTongBagMgr } from './XianTongBagMgr';
import { XiantongBattleUI } from './XiantongBattleUI';
import { XiantongDetailUI } from './XiantongDetailUI';
import { XiantongMsgHdlr } from './XiantongMsgHdlr';
import { XiantongRenameUI } from './XiantongRenameUI';
import { XiantongSkillXilianUI } from './XiantongSkillXilianUI';
import { XiantongStarItemSourceUI } from './XiantongStarItemSourceUI';
import { XiantongTotalAttrUI } from './XiantongTotalAttrUI';
import { XiantongUI } from './XiantongUI';
import { XiantongXilianTipUI } from './XiantongXilianTipUI';

/**
 * `satisfies` checks the object but keeps its exact type. A small panel is named twice, in
 * `panels` with its class and in `smallPanels` by its id. For `allies`, a xiantong without an
 * instance counts as star 0.
 */
export const xiantong = {
  panels: {
    [Panel.Panel_XiantongBattleUI]: XiantongBattleUI,
    [Panel.Panel_XiantongDetailUI]: XiantongDetailUI,
    [Panel.Panel_XiantongStarItemSourceUI]: XiantongStarItemSourceUI,
    [Panel.Panel_XiantongTotalAttrUI]: XiantongTotalAttrUI,
    [Panel.Panel_XiantongUI]: XiantongUI,
    [Panel.Panel_XiantongRenameUI]: XiantongRenameUI,
    [Panel.Panel_XiantongSkillXilianUI]: XiantongSkillXilianUI,
    [Panel.Panel_XiantongXilianTipUI]: XiantongXilianTipUI,
  },
  smallPanels: [Panel.Panel_XiantongBattleUI],
  cells: { MijiSlotCell, XiantongPSkillCell, XiantongSkillCell, XiantongStarCell, YuhunSlotCell },
  handlers: [XiantongMsgHdlr],
  companions: { [AuxType_xiantong]: { cfg: Aux2XiantongCfg, mgr: Aux2XiantongMgr } },
  skills: { [AuxType_xiantong]: companionSkills(AuxType_xiantong) },
  allies: lineupAllies(AuxType_xiantong, SimKind.Xiantong, (mgr, typeId) => mgr.getInstInfo(typeId)?.skillUpStar ?? 0),
  dots,
  bags: {
    [BagType_Xiantong]: {
      // Takes the whole list, while `change` takes a single item; both fetch the manager at the
      // time of the call, so none is created by loading this module.
      fill: (items) => XianTongBagMgr.ins().initXianTongBagData(items),
      change: (item) => XianTongBagMgr.ins().changeXianTongBagData(item),
      // Passes on the itemId, which names the kind of item, not the id of the single piece.
      dots: ({ itemId }) => [[DotEvent_XiantongBagChange, itemId]],
    },
  },
} satisfies Feature;
