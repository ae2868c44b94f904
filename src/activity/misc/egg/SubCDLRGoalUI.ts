/*
 * Gives ClaimTab what it needs for the rewards of breaking eggs: the activity, the line of goals,
 * the messages that call for a new drawing, and the class and skin of the rows. It has no flow of
 * its own; goals and claims come from `eggGoals`.
 */
import { TitledRow_IR } from '../../../common/claim/TitledRow_IR';
import { Activity_KaifuCDLR_1154 } from '../../../ids/activities';
import { NetMsg_CDLR_Nty30559, NetMsg_KAIFUACTIVITY_KaifuActivityGet } from '../../../ids/netMessages';
import { ClaimTab } from '../../base/ClaimTab';
import { eggGoals } from './eggLines';

export class SubCDLRGoalItem_IR extends TitledRow_IR {}

/** Rewards for breaking eggs. */
export class SubCDLRGoalUI extends ClaimTab {
  protected readonly activityId = Activity_KaifuCDLR_1154;
  protected readonly line = eggGoals;
  protected override readonly redrawsOn = [NetMsg_KAIFUACTIVITY_KaifuActivityGet, NetMsg_CDLR_Nty30559];

  protected override getSkinName(): string {
    return 'subCDLRGoalUISkin';
  }
  protected override getItemIR(): new () => SubCDLRGoalItem_IR {
    return SubCDLRGoalItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'fuli_onlinegiftitem01';
  }
}
