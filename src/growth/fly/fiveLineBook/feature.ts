/*
 * Registers the book feature with the app as one object that ties panel ids to their classes and
 * lists the cells, the message handler, the dot rules and a town icon. Its bag entry passes items
 * on to FiveLineBookMgr, a list through initBooks and a single item through changeBook. The
 * payload of the feature's local message is declared here too.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import { BagType_FiveLineBook } from '../../../common/item/itemTypes';
import * as dots from '../../../dot/rules/fiveLineBook';
import { Activity_KaifuTianshuTreasure } from '../../../ids/activities';
import { DotEvent_BagItemChange, DotEvent_TianShu } from '../../../ids/dotEvents';
import type { LocalMsg_WUXINGBOOK_RESOLVE_FiveLineBook } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { FiveLineBookAttrCell } from './FiveLineBookAttrCell';
import { FiveLineBookDetailUI } from './FiveLineBookDetailUI';
import { FiveLineBookMaterialCell } from './FiveLineBookMaterialCell';
import { FiveLineBookMaterialUI } from './FiveLineBookMaterialUI';
import { FiveLineBookMgr } from './FiveLineBookMgr';
import { FiveLineBookMsgHdlr } from './FiveLineBookMsgHdlr';
import { FiveLineBookSelUI } from './FiveLineBookSelUI';
import { FiveLineBookSlotCell } from './FiveLineBookSlotCell';
import { FiveLineBookSyntheticUI } from './FiveLineBookSyntheticUI';
import { FiveLineBookTipUI } from './FiveLineBookTipUI';
import { FiveLineSkillCell } from './FiveLineSkillCell';
import { FiveLineSkillTipUI } from './FiveLineSkillTipUI';
import { TianshuTreasureUI } from './TianshuTreasureUI';

/**
 * Declaration merging adds this key to the shared interface. The message id is needed only as a
 * type here, so a type-only import is enough.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** A book is ticked to be taken apart, or no longer. */
    [LocalMsg_WUXINGBOOK_RESOLVE_FiveLineBook]: { id: number; isSelect: boolean };
  }
}

/**
 * satisfies checks the object against Feature yet keeps its own inferred type, so a wrong entry
 * fails to compile without the rest being widened.
 */
export const fiveLineBook = {
  panels: {
    [Panel.Panel_FiveLineBookDetailUI]: FiveLineBookDetailUI,
    [Panel.Panel_FiveLineBookMaterialUI]: FiveLineBookMaterialUI,
    [Panel.Panel_FiveLineBookSelUI]: FiveLineBookSelUI,
    [Panel.Panel_FiveLineBookSyntheticUI]: FiveLineBookSyntheticUI,
    [Panel.Panel_FiveLineBookTipUI]: FiveLineBookTipUI,
    [Panel.Panel_FiveLineSkillTipUI]: FiveLineSkillTipUI,
    [Panel.Panel_TianshuTreasureUI]: TianshuTreasureUI,
  },
  smallPanels: [Panel.Panel_FiveLineBookTipUI],
  cells: { FiveLineBookAttrCell, FiveLineBookMaterialCell, FiveLineBookSlotCell, FiveLineSkillCell },
  handlers: [FiveLineBookMsgHdlr],
  bags: {
    [BagType_FiveLineBook]: {
      fill: (items) => FiveLineBookMgr.ins().initBooks(items),
      change: (item) => FiveLineBookMgr.ins().changeBook(item),
      // Gives two events for an item: for itemId 7 the first is [DotEvent_BagItemChange, 7], while
      // the second carries no argument.
      dots: ({ itemId }) => [[DotEvent_BagItemChange, itemId], [DotEvent_TianShu]],
    },
  },
  townIcons: {
    draws: [icon('tianshuTreasureGrp', Activity_KaifuTianshuTreasure, Panel.Panel_TianshuTreasureUI)],
  },
  dots,
} satisfies Feature;
