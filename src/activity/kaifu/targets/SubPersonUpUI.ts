/*
 * Shows the rewards of one growth line in two tabs: one for stages the player reaches himself, and
 * one for stages that enough players of the server reach. The second tab extends the first and
 * swaps the goal line, the skins, the rows and the source of the growth type. Player counts are
 * asked for when the tab is set up; they land in PersonUpMgr, and the rows read them from there at
 * a redraw.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { toCountDownTimeStr_Kaifu } from '../../../common/timeTexts';
import { followLabel } from '../../../common/uiLayout';
import * as Net from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { hidePaid } from '../../../shop/paid';
import { RechargeMgr } from '../../../shop/recharge/RechargeMgr';
import { ClaimTab } from '../../base/ClaimTab';
import { goToLineOf } from '../growthRoutes';
import { PersonUpCfg } from './PersonUpCfg';
import { PersonUpMgr } from './PersonUpMgr';
import { allUp, personUp, stageOf } from './upLines';

/** Seconds after which others may have got there. */
const ASK_AGAIN = 60;

/**
 * A row for the player's own stage; the count of players stays hidden, and the subclass shows it
 * again.
 */
export class PersonUpItem_IR extends ClaimRow_IR {
  declare gradingLabel: Label;
  declare personNumLabel: Label;
  declare descLabel?: undefined;
  protected override readonly opensPacks = true;
  protected override get goalLabel(): Label {
    return this.gradingLabel;
  }
  protected override refresh(): void {
    super.refresh();
    this.personNumLabel.visible = false;
  }
}
/** Tells how many players of the server have got there. */
export class AllUpItem_IR extends PersonUpItem_IR {
  protected override refresh(): void {
    super.refresh();
    const { id } = this.data;
    // Counts are kept by stage and not by row id, so the row's level is looked up first. With 7
    // players at that stage and 10 asked for, the label reads (7/10).
    const count = PersonUpMgr.ins().getAllRechargeCount(PersonUpCfg.ins().getAllLevel(id));
    this.personNumLabel.visible = true;
    this.personNumLabel.text = `(${count}/${PersonUpCfg.ins().getAllCount(id) ?? 0})`;
    // Comes after both texts are set, so the placement goes by what the labels now hold.
    followLabel(this.gradingLabel, this.personNumLabel);
  }
}

/** Rewards for the player's own stages in the growth line that has its turn. */
export class SubPersonUpUI extends ClaimTab {
  declare goUpLabel: Label;
  declare curGradeLabel: Label;
  declare rechargeLabel: Label;
  /**
   * Typed as the interface and not by its value, so that the subclass can put another line in its
   * place.
   */
  protected readonly line: GoalLine = personUp;
  protected override readonly redrawsOn: readonly number[] = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_AUX_onUpgrade,
    Net.NetMsg_KAIFUACTIVITY_KaifuUniversalUpgrade,
    Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty,
    Net.NetMsg_RECHARGE_RechargeRmbNty,
  ];

  protected override getSkinName(): string {
    return 'subPersonUpUISkin';
  }
  protected override getItemIR(): new () => PersonUpItem_IR {
    return PersonUpItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'personup_item';
  }
  protected get activityId(): number {
    return this.data.activityId;
  }
  protected override getTimeText(seconds: number): string {
    return toCountDownTimeStr_Kaifu(seconds);
  }
  /** The growth line of its first reward; 0 without any. */
  protected getAuxType(): number {
    // One row speaks for the whole activity, which relies on all rows of an activity having the
    // same type.
    const [first] = PersonUpCfg.ins().getPersonUpIds(this.activityId);
    return first === undefined ? 0 : PersonUpCfg.ins().getPersonType(first);
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.goUpLabel, () => goToLineOf(this.activityId));
    hidePaid(this.rechargeLabel);
    // Asked here for both tabs, since the subclass runs this method through super.
    this.askCounts();
  }
  protected askCounts(): void {
    this.requestMsg(Net.NetMsg_KAIFUACTIVITY_KaifuUniversalUpgrade, undefined);
  }
  protected override refresh(): void {
    super.refresh();
    const auxType = this.getAuxType();
    // Without a reward row the type is 0 and the label is hidden, though its text is still set.
    this.curGradeLabel.visible = auxType > 0;
    this.curGradeLabel.text = stageOf(auxType) + SN.GS('jie');
    this.rechargeLabel.text = String(RechargeMgr.ins().getDailyRmb());
  }
}

/** The same for stages that enough players of the server have reached. */
export class SubAllUpUI extends SubPersonUpUI {
  protected override readonly line = allUp;

  protected override getSkinName(): string {
    return 'subAllUpUISkin';
  }
  protected override getItemIR(): new () => AllUpItem_IR {
    return AllUpItem_IR;
  }
  protected override initCommon(): void {
    super.initCommon();
    // The base has already asked once, so this repeats the question every 60 seconds. The answer's
    // message is in redrawsOn, which brings new counts onto the page.
    this.poll(ASK_AGAIN, () => this.askCounts());
  }
  /**
   * Has to read the server-wide table, because the base looks for the type among the player's own
   * stages.
   */
  protected override getAuxType(): number {
    const [first] = PersonUpCfg.ins().getAllUpIds(this.activityId);
    return first === undefined ? 0 : PersonUpCfg.ins().getAllType(first);
  }
}
