/*
 * Shows the sign-in rewards as a list, with the picture above or beside it as greyed and lit
 * pieces. Rows come from two goal lines, one for the picture and one for the days, and the base
 * tab draws them. The messages in redrawsOn cover claims of both kinds and the full push, and each
 * leads to a refresh that reads the manager again.
 */
import type { BgComp } from '../../../boot/ui/BgComp';
import { type ClaimEntry, claimRows } from '../../../common/claim/GoalLine';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { openPanel } from '../../../common/openPanel';
import { setGrey } from '../../../common/uiTouch';
import { Activity_KaifuContinueSignIn } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { Panel_LilianUI } from '../../../ids/panels';
import type { Button, Image, Label, Parts } from '../../../platform/ui/controls';
import { ActivityListTab } from '../../base/ActivityListTab';
import { ContinueSignInCfg, SignIn_Final } from './ContinueSignInCfg';
import { ContinueSignInMgr } from './ContinueSignInMgr';
import { signInDays, signInPicture } from './signInLines';

export class CSignInItem_IR extends ClaimRow_IR {}

/** Signing in on several days brings rewards, and the pieces of a picture. */
export class ContinueSignInUI extends ActivityListTab<ClaimEntry, void> {
  declare bgComp: BgComp;
  /** The pieces of the picture, in their order. */
  declare pintuImgList: Parts<Image>;
  declare fcLabel: Label;
  declare detailBtn: Button;
  /** Leads to where one becomes active. */
  declare activeLabel: Label;
  protected readonly activityId = Activity_KaifuContinueSignIn;
  /**
   * Day rewards are claimed through the general activity message and the final one through its
   * own, so both are needed here beside the push.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_CONTINUESIGNIN_FinalRwd,
    Net.NetMsg_CONTINUESIGNIN_onSignInCollectTaskNty,
  ];

  protected override getSkinName(): string {
    return 'continueSignInUISkin';
  }
  protected getItemIR(): new () => CSignInItem_IR {
    return CSignInItem_IR;
  }
  protected getItemSkinName(): string {
    return 'continue_signin_item';
  }
  protected getRows(): ClaimEntry[] {
    // Puts the picture's row ahead of the day rows. Ids can repeat between the two lines, as both
    // may have a row 1, so an id alone does not identify a row.
    return [...claimRows(signInPicture), ...claimRows(signInDays)];
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    this.bindLink(this.activeLabel, () => openPanel(Panel_LilianUI));
    // Looks the final reward up at the tap. Without a final row the id is 0, and the reward falls
    // back to an empty list.
    this.bindTap(this.detailBtn, () =>
      RewardItemUtil.showItemDetail(ContinueSignInCfg.ins().getReward(ContinueSignInCfg.ins().getFinalId(), SignIn_Final), 0),
    );
  }
  protected override refresh(): void {
    super.refresh();
    this.fcLabel.text = String(ContinueSignInCfg.ins().getAddFc());
    const have = ContinueSignInMgr.ins().getPosArr();
    // Positions count from 1 and the image list from 0: with pieces 1 and 3 owned, the images at 0
    // and 2 keep their colour and the rest turn grey.
    this.pintuImgList.forEach((img, i) => setGrey(img, !have.includes(i + 1)));
  }
}
