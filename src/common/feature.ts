/*
 * Gathers the shared panels, message handlers and cells into one record, with each panel class
 * under its panel id; it only lists the classes and creates none of them.
 */
import type { Feature } from '../app/Feature';
import * as Panel from '../ids/panels';
import { BagMsgHdlr } from './item/BagMsgHdlr';
import { ItemCell } from './item/ItemCell';
import { McPreviewUI } from './McPreviewUI';
import { CommonRecordUI } from './record/CommonRecordUI';
import { CommonRewardUI } from './reward/CommonRewardUI';
import { GainRewardUI } from './reward/GainRewardUI';
import { CoinNotEnoughUI } from './source/CoinNotEnoughUI';
import { ItemQuickBuyUI } from './source/ItemQuickBuyUI';
import { ItemSrcLongUI } from './source/ItemSrcLongUI';
import { BuffTipUI } from './tip/BuffTipUI';
import { ConfirmUI } from './tip/ConfirmUI';
import { SysTipMsgHdlr } from './tip/SysTipMsgHdlr';
import { UnlockNewFormUI } from './UnlockNewFormUI';

/**
 * `satisfies` checks the record against `Feature` yet keeps its exact keys and classes in the
 * type. The panel ids must differ, since a later entry with the same id would replace the earlier
 * one. The shorthand makes the class's name the key in `cells`, so renaming the import changes
 * that key.
 */
export const common = {
  panels: {
    [Panel.Panel_ConfirmUI]: ConfirmUI,
    [Panel.Panel_BuffTipUI]: BuffTipUI,
    [Panel.Panel_McPreviewUI]: McPreviewUI,
    [Panel.Panel_ItemSource]: ItemSrcLongUI,
    [Panel.Panel_ItemQuickBuy]: ItemQuickBuyUI,
    [Panel.Panel_CoinNotEnough]: CoinNotEnoughUI,
    [Panel.Panel_CommonRewardUI]: CommonRewardUI,
    [Panel.Panel_BattleGainReward]: GainRewardUI,
    [Panel.Panel_CommonRecordUI]: CommonRecordUI,
    [Panel.Panel_UnlockNewFormUI]: UnlockNewFormUI,
  },
  handlers: [BagMsgHdlr, SysTipMsgHdlr],
  cells: { ItemCell },
} satisfies Feature;
