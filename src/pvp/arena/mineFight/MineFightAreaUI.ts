/*
 * Shows the mines of one kind and lets the player unlock them, send out their carts and draw what
 * these bring. A message from the server or a drawn reward leads to refresh, which sets every mine
 * up from MineFightMgr. It ends in refreshMines, which also runs each second for what changes by
 * time alone. Taps go to dig and unlock, which check their conditions before they send a request
 * or open a further panel.
 */
import { NetTimer } from '../../../app/NetTimer';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { openPanel } from '../../../common/openPanel';
import { toTimeHMS } from '../../../common/timeTexts';
import { askWhile, type Question } from '../../../common/tip/confirm';
import * as UIUtil from '../../../common/UIUtil';
import { LocalMsg_MINEFIGHT_DigRewardDrawn } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import { type Button, Component, type Group, type Label, type Parts } from '../../../platform/ui/controls';
import { MineFightCfg } from './MineFightCfg';
import { MineFightMgr } from './MineFightMgr';
import { MineFightUtil } from './MineFightUtil';

const DIGGING = 'UI_129';
const DIG = '开始探索';
const DRAW = '领 取';

/** A mine with its cart. */
export class MineCell extends Component {
  declare unlockGrp: Group;
  declare unlockBtn: Button;
  declare stateGrp: Group;
  declare stateLabel: Label;
  declare digBtn: Button;
  declare mcGrp: Group;
}

/** The three mines of a kind. */
export class MineFightAreaUI extends PanelUILayer<{ mineFightType: number }> {
  readonly pskinName = 'mineFightAreaUISkin';
  protected override readonly descKey = 'minefight_area_desc';
  protected override readonly descSound = Sound_BtnTap;
  protected override readonly redrawsOn = [Net.NetMsg_MINEFIGHT_Nty30477];
  /**
   * A reward drawn in the reward panel arrives as this local message. A draw made here doesn't
   * send it, and dig sets the label itself.
   */
  protected override readonly redrawsOnLocal = [LocalMsg_MINEFIGHT_DigRewardDrawn];
  declare bgComp: BgComp;
  declare titleLabel: Label;
  declare mineCompList: Parts<MineCell, 3>;
  declare rewardBtn: Button;
  declare teamBtn: Button;
  private readonly mgr = MineFightMgr.ins();
  /**
   * This initialiser reads the panel's data, so the base class must have set it by the end of its
   * constructor.
   */
  private readonly kind = this.data.mineFightType;

  /**
   * A cart counts as home whether or not a reward waits in it. The label of the button tells the
   * two cases apart.
   */
  private isHome = (index: number): boolean => this.mgr.isUnlock(this.kind, index) && !this.mgr.isThisMineDigging(this.kind, index);

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.titleLabel.text = UIUtil.getTitleStr(MineFightUtil.getMineSkinTitleByType(this.kind) ?? '');
    this.mineCompList.forEach((mine, index) => {
      this.bindTap(mine.unlockBtn, () => this.unlock(index));
      this.bindTap(mine.digBtn, () => this.dig(index));
      this.addDotImg(mine.digBtn);
    });
    this.bindPanel(this.rewardBtn, Panel.Panel_MineFightDigRewardUI, { type: this.kind });
    this.bindPanel(this.teamBtn, Panel.Panel_MineFightInTeamUI, { type: this.kind, isDig: true });
  }

  protected override refresh(): void {
    this.mineCompList.forEach((mine, index) => {
      mine.stateGrp.visible = this.mgr.isUnlock(this.kind, index);
      mine.unlockGrp.visible = !mine.stateGrp.visible;
      mine.digBtn.visible = this.isHome(index);
      this.switchDotImg(mine.digBtn, this.isHome(index) && this.mgr.isHasOtherPersonsCanUPByType(this.kind));
      this.showState(mine, index);
    });
    // The label of the dig button is set only in there, so this call is needed for mines whose
    // button is already visible too.
    this.refreshMines();
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refreshMines();
  }
  /** A cart that has come back while the panel is open brings its button. */
  private refreshMines(): void {
    this.mineCompList.forEach((mine, index) => {
      const hasReward = this.mgr.isThisMineHasReward(this.kind, index);
      mine.digBtn.label = SN.GS(hasReward ? DRAW : DIG);
      // A visible button means that the cart is home, so there is no countdown to move on. The
      // return skips this one mine, not the loop. Only refresh hides the button again when a cart
      // leaves.
      if (mine.digBtn.visible) return;
      // Locked mines come by here every second too, as their button is hidden. For them isHome
      // stays false and so does the button.
      mine.digBtn.visible = this.isHome(index);
      this.switchDotImg(mine.digBtn, this.isHome(index) && (hasReward || this.mgr.isHasOtherPersonsCanUPByType(this.kind)));
      this.showState(mine, index);
    });
  }
  private showState({ mcGrp, stateLabel }: MineCell, index: number): void {
    const isDigging = this.mgr.isThisMineDigging(this.kind, index);
    // The clip is added and removed under the same name, so that the removal finds what an earlier
    // call has added.
    if (isDigging) UIUtil.addMcToGrp(mcGrp, DIGGING, 0, 0, DIGGING, -1, false);
    else UIUtil.removeMcFromGrp(mcGrp, DIGGING);
    // Measured against the server's clock: an end of 5000 at server time 4400 leaves 600. For a
    // cart that is home the difference is worked out but not shown.
    const left = this.mgr.getThisMineEndTime(this.kind, index) - NetTimer.ins().getServerTime();
    stateLabel.text = isDigging ? SN.GS('minefight_backtime_key') + toTimeHMS(left) : SN.GS('minefight_carback_key');
  }

  private dig(index: number): void {
    const { kind } = this;
    // A waiting reward comes first: the same button draws it, and only a later tap can start the
    // next trip.
    if (this.mgr.isThisMineHasReward(kind, index)) {
      const drawn = (): void => void (this.mineCompList[index].digBtn.label = SN.GS(DIG));
      return this.requestOnce(Net.NetMsg_MINEFIGHT_DigDraw, { type: kind, index }, drawn);
    }
    // A team is needed first, then at least one plan for it. Without the second check the plan
    // panel would open with an empty list.
    if (!this.mgr.getMineInTeamByType(kind, index, true).length) return SN.AMTK('minefight_please_setteam_frist_key');
    if (!MineFightUtil.plansOf(kind, index).length) return SN.AMTK('当前队伍战力未满足最低战力需求');
    openPanel(Panel.Panel_MineFightDigPlanUI, { type: kind, mine: index });
  }
  private unlock(index: number): void {
    const { kind } = this;
    // Mines open in order. If the next one to unlock is 1, a tap on 2 is refused here, while a tap
    // on 1 goes on to the question.
    if (index > this.mgr.getNowUnlockIndex(kind)) return SN.AMTK('minefight_please_unlock_pre_key');
    // The question is handed over as a function, so its conditions can be tested again after the
    // tap.
    askWhile(this, () => this.unlocking(kind, index));
  }
  /** The question before the next mine of a kind is unlocked. */
  private unlocking(kind: number, index: number): Question | void {
    // There is no question when the mine isn't the next one any more or when the table has no
    // price for it.
    if (index !== this.mgr.getNowUnlockIndex(kind) || !MineFightCfg.ins().hasUnlockCost(kind)) return;
    // The manager must learn of the unlocked mine before the redraw, because refresh reads the
    // state from there.
    const unlocked = (): void => {
      this.mgr.setUnlockInfoChange(kind, index);
      this.refresh();
    };
    return {
      msg: SN.GS('minefight_cost_money_tip_key').replace('PARAM1', String(MineFightCfg.ins().getUnlockCost(kind))),
      // The request names only the kind, so the index check above is what ties the purchase to the
      // mine that was tapped.
      confirmFunc: () => this.requestOnce(Net.NetMsg_MINEFIGHT_UnlockMine, { type: kind }, unlocked),
    };
  }
}
