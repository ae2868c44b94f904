/*
 * Shows the goals of one kind of fight and how far the player is in it. The tab's activityId picks
 * the kind from challengeKinds, while challengeGuanqia supplies the rows and their states.
 * Progress lives in several managers, so the tab redraws on the messages of each of those fights,
 * whichever kind is on show.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { toCountDownTimeStr_Kaifu } from '../../../common/timeTexts';
import { fontTag } from '../../../common/uiRichText';
import * as Fight from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { ClaimTab } from '../../base/ClaimTab';
import { challengeGuanqia, challengeText } from './challengeGuanqia';
import { challengeKinds } from './challengeKinds';

const HIGHLIGHT = 'FFF600';
/**
 * Fight types handed to switchToBattleOn for the start of a battle.
 */
const FIGHTS = [
  Fight.FightType_Guanqia,
  Fight.FightType_GuanqiaClient,
  Fight.FightType_MaterialFuben,
  Fight.FightType_XiaoLeiYinSi,
  Fight.FightType_EightyOne,
  Fight.FightType_LongWang,
  Fight.FightType_Arena,
];

/** The page stays open while the player fights, and is there again after that. */
const progressPushes = [
  Net.NetMsg_DUNGEON_onDungeonInfoNty,
  Net.NetMsg_DUNGEON_onMaterialDungeonInfoNty,
  Net.NetMsg_DUNGEON_onTempleDungeonInfoNty,
  Net.NetMsg_DUNGEON_onEightyOneInfoNty,
  Net.NetMsg_DUNGEON_onDragonDungeonInfoNty,
  Net.NetMsg_ARENA_ArenaInfoNty,
  Net.NetMsg_AUX2_onAux2InstanceInfoNty,
];

/**
 * Adds nothing to the base row, but gives this tab a row class of its own to return from
 * getItemIR.
 */
export class ChallengeGuanqiaItem_IR extends ClaimRow_IR {}

/** Rewards for getting far in the kind of fight that has its turn. */
export class SubChallengeGuanqiaUI extends ClaimTab {
  declare goLabel: Label;
  declare curGuanqiaLabel: Label;
  protected readonly line = challengeGuanqia;
  protected override readonly redrawsOn: readonly number[] = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty,
    ...progressPushes,
  ];

  protected override getSkinName(): string {
    return 'subChallengeGuanqiaUISkin';
  }
  protected override getItemIR(): new () => ChallengeGuanqiaItem_IR {
    return ChallengeGuanqiaItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'challengeguanqia_item';
  }
  protected get activityId(): number {
    return this.data.activityId;
  }
  protected override getTimeText(seconds: number): string {
    return toCountDownTimeStr_Kaifu(seconds);
  }

  protected override initCommon(): void {
    super.initCommon();
    // The kind is looked up at the tap, so the link follows the current activityId; an activity
    // without a kind makes the tap do nothing.
    this.bindLink(this.goLabel, () => challengeKinds[this.activityId]?.go());
  }
  protected override refresh(): void {
    super.refresh();
    // The -1 makes challengeText use the player's own progress in place of a goal's limit. The
    // highlight covers the leading words and the colon, not the progress after them.
    this.curGuanqiaLabel.htmlText = fontTag(HIGHLIGHT, `${SN.GS('dangqian')}: `) + challengeText(this.activityId, -1);
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn(FIGHTS));
  }
}
