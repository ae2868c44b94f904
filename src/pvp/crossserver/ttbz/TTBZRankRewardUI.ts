/*
 * Hosts three pages as tabs, the score ranking and two reward lists, and shows the role's own
 * place and score beside them. Opening the panel asks for the ranking once; the push that brings
 * it fills the own labels here, while the ranking page redraws itself from the same push.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { placeText } from '../../../common/rank/place';
import { NetMsg_TTBZ_TiantingViewRank, NetMsg_TTBZ_TiantingViewRankNty } from '../../../ids/netMessages';
import type { Button, Label } from '../../../platform/ui/controls';
import { MAX_RANK } from './resultPanels';
import { SubTTBZRewardViewUI, SubTTBZScoreRankUI, SubTTBZScoreRewardUI } from './rankPages';
import { TTBZMgr } from './TTBZMgr';

/**
 * Tab ids are also the keys under which the pages are found in _subLayers.
 */
const Tab_ScoreRank = 509;
const Tab_TeamReward = 510;
const Tab_OwnReward = 511;

/** The ranking of the qualifying rounds, and what its places bring. */
export class TTBZRankRewardUI extends TabHubUI {
  readonly pskinName = 'ttbzRankRewardUISkin';
  declare rankBtn: Button;
  declare teamRewardBtn: Button;
  declare ownRewardBtn: Button;
  declare selfRankLabel: Label;
  declare selfScoreLabel: Label;
  protected readonly firstTab = Tab_ScoreRank;

  protected override createTabs(): Tab[] {
    return [
      { id: Tab_ScoreRank, button: this.rankBtn, page: () => new SubTTBZScoreRankUI() },
      { id: Tab_TeamReward, button: this.teamRewardBtn, page: () => new SubTTBZRewardViewUI() },
      { id: Tab_OwnReward, button: this.ownRewardBtn, page: () => new SubTTBZScoreRewardUI() },
    ];
  }
  protected override initCommon(): void {
    super.initCommon();
    this.requestMsg(NetMsg_TTBZ_TiantingViewRank, undefined);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_TTBZ_TiantingViewRankNty, () => {
      // Places from 1 to MAX_RANK are shown as numbers. With MAX_RANK at 100, place 100 gives
      // "100", while 101 and 0 both give the text for not being listed.
      this.selfRankLabel.text = placeText(TTBZMgr.ins().getMyRank(), { to: MAX_RANK });
      this.selfScoreLabel.text = String(TTBZMgr.ins().getMyScore());
    });
  }
}
