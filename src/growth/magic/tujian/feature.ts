/*
 * Bundles the album's six panels, its message handler, its list cells and its badge rules into one
 * object that has the shape of a Feature. The panels are keyed by their panel ids, so a new panel
 * needs an entry here beside its id.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/tujian';
import type { LocalMsg_TUJIAN_SelCard } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { AlbumCell } from './AlbumCell';
import { TujianCardCell } from './TujianCardCell';
import { TujianCardTipUI } from './TujianCardTipUI';
import { TujianCardUI } from './TujianCardUI';
import { TujianSmallCell } from './TujianJibanItem_IR';
import { TujianJibanUI } from './TujianJibanUI';
import { TujianMsgHdlr } from './TujianMsgHdlr';
import { TujianRewardUI } from './TujianRewardUI';
import { TujianSuitTipUI } from './TujianSuitTipUI';
import { TujianUpStarUI } from './TujianUpStarUI';

/**
 * Declaration merging adds the payload type to the shared interface; it exists for the type
 * checker only and leaves nothing at run time.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_TUJIAN_SelCard]: { selectId: number };
  }
}

/**
 * With satisfies the shape is checked while the exact keys and classes stay in the type.
 */
export const tujian = {
  panels: {
    [Panel.Panel_TujianCardUI]: TujianCardUI,
    [Panel.Panel_TujianCardTipUI]: TujianCardTipUI,
    [Panel.Panel_TujianUpStarUI]: TujianUpStarUI,
    [Panel.Panel_TujianRewardUI]: TujianRewardUI,
    [Panel.Panel_TujianSuitTipUI]: TujianSuitTipUI,
    [Panel.Panel_TujianJibanUI]: TujianJibanUI,
  },
  handlers: [TujianMsgHdlr],
  cells: { AlbumCell, TujianCardCell, TujianSmallCell },
  dots,
} satisfies Feature;
