/*
 * Gives the HUD's code typed names for the controls of its skin and opens some panel methods to
 * the sections. The fields use `declare`, so they emit no initialiser that could reset a control
 * to undefined once it is set. `fitHud` and the badge tables take these fields by name, so a
 * rename must reach the skin and them alike. A field with a question mark may be absent and needs
 * a check before use. The overrides hand straight on to `PanelUILayer`; being public, they can be
 * called by sections, which hold the HUD without extending it.
 */
import type { Button, Group, Image, Label, ProgressBar, Scroller, TextInput } from '../../../platform/ui/controls';
import type { MsgId } from '../../../boot/Listeners';
import type { Timer } from '../../../platform/Clock';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Answer } from '../../contracts';
import type { Payload } from '../../localPayloads';
import { PanelUILayer } from '../../PanelUILayer';

/** What the skin of the field HUD is made of, by which the guide also finds it, and what its sections use of the panel. */
export abstract class HudParts extends PanelUILayer {
  // behind panels that fill the screen
  declare blackBgImg: Image;
  /**
   * On a wider screen it is stretched by the width ratio and moved down; on a taller one it is
   * only moved.
   */
  declare townBgGrp: Group;
  // where the player is
  declare mapGrp: Group;
  declare mapLabel: Label;
  /**
   * Carries the dot of type `DOT_MAP` from the badge table.
   */
  declare mapImg: Image;
  declare guanqiaLabel: Label;
  declare guanqiaBgImg: Image;
  // the stage that comes next
  declare battleGrp: Group;
  declare guanqiaGrp: Group;
  declare guajiBar: ProgressBar;
  declare guanqiaImg: Image;
  declare UI_113_Grp: Group;
  declare switchMapGrp: Group;
  declare switchMapBtn: Button;
  declare switchMapLvLabel: Label;
  declare autoFightImg: Image;
  // the task of the main line
  declare taskGrp: Group;
  declare taskStaticGrp: Group;
  declare taskTitleLabel: Label;
  declare taskStateLabel: Label;
  declare taskRewardLabel: Label;
  // what opens next
  declare forenoticeGrp: Group;
  declare forenoticeLvLabel: Label;
  declare forenoticeNameLabel: Label;
  declare forenoticeImg: Image;
  declare forenoticeMcGrp: Group;
  declare forenoticeParticleGrp: Group;
  declare forenoticeParticleGrp2: Group;

  // chat
  declare chatGrp: Group;
  /**
   * Gets the full logical width together with `chatGrp`; the two must stay equal, or the strip's
   * background would end before its edge.
   */
  declare chatBgImg: Image;
  declare chatBtnGrp: Group;
  declare chatAllBtn: Button;
  declare chatWorldBtn: Button;
  declare chatGuildBtn: Button;
  declare chatSysBtn: Button;
  declare chatCrossBtn: Button;
  /**
   * Grows by the added width instead of moving. Whatever fills it has to measure again afterwards,
   * as `ChatPreview.resize` does for its own scroller.
   */
  declare chatScroller: Scroller;
  declare chatSendGrp: Group;
  /**
   * Widened by the same amount as `chatEdit`, so that the field and its background keep matching.
   */
  declare chatEditBgImg: Image;
  declare chatEdit: TextInput;
  /**
   * Keeps its distance to the right edge: on a wider screen it moves by the whole added width, as
   * `chatSendBtn` does.
   */
  declare chatFaceBtn: Button;
  declare chatSendBtn: Button;
  declare chatExpandBtn: Button;
  /**
   * Tied to the bottom right: it follows the added width in one scale mode and the added height in
   * the other.
   */
  declare privateChatGrp: Group;
  declare privateChatBtn: Button;

  // what the role has and is offered
  declare leftSysGrp: Group;
  declare bagImg: Image;
  declare lilianBtn: Button;
  declare loginGiftBtn: Button;
  /**
   * Two dot types point here, 460 and 82, so one dot going out does not mean that the other has.
   */
  declare rechargeGrp: Group;
  declare firstRchgGiftGrp: Group;
  declare fiveTimesRchgGrp: Group;
  declare rechargeDirectlyGrp: Group;
  /**
   * Optional although its group is not: the group can show without a countdown, so code that
   * writes the time must allow for undefined.
   */
  declare rechargeDirectlyTickLabel?: Label;
  declare oneGoldGiftBtnGrp: Group;
  declare dailyBuyGrp: Group;
  declare optionalFashionGrp: Group;
  declare optionalFashionTickLabel: Label;
  declare opfashionImg: Image;
  declare exclusiveGiftGrp: Group;
  declare exclusiveGiftTickLabel?: Label;
  declare exclusiveRechargeGiftGrp: Group;
  declare exclusiveRechargeGiftTickLabel?: Label;
  declare weekActivityGrp: Group;
  declare weekActivityTickLabel?: Label;
  declare firstShareGrp: Group;
  /**
   * Group and label are both optional here, so a skin without this offer still fits the class;
   * check the group before showing or binding it.
   */
  declare fengmoGiftGrp?: Group;
  declare fengmoGiftTickLabel?: Label;
  declare shengqiGiftGrp?: Group;
  declare shengqiGiftTickLabel?: Label;
  declare magicDeviceGiftGrp?: Group;
  declare magicDeviceGiftTickLabel?: Label;

  // ranks and ways to grow
  declare rightTopGrp: Group;
  /**
   * Goes with the right edge on a wider screen. Unlike `rightTopGrp` it is not scaled down when
   * the screen is shorter than the design.
   */
  declare rightSysGrp: Group;
  declare kaifuRankGrp: Group;
  declare kaifuRankImg: Image;
  declare nationalRankGrp: Group;
  declare nationalRankImg: Image;
  declare shenqiRankGrp: Group;
  declare xiantongRankGrp: Group;
  declare minggeRankGrp: Group;
  declare xingjunRankGrp: Group;
  declare flyRankGrp: Group;
  declare tianxianRankGrp: Group;
  declare changeProRankGrp: Group;
  declare animalsAwakeGrp: Group;
  declare animalsAwakeTickLabel?: Label;
  declare onlineGiftGrp: Group;
  declare onlineGiftTickLabel: Label;
  declare strengthenGrp: Group;
  declare strengthenImg: Image;

  // activities
  declare actGrp: Group;
  /**
   * The four numbered sets of group, picture, time label and time image below belong together by
   * their last digit.
   */
  declare mainTownActivityGrp: Group;
  declare limitActivityGrp: Group;
  declare limitActivityTickLabel?: Label;
  declare mainTownActivityGrp1: Group;
  declare mainTownActivityGrp2: Group;
  declare mainTownActivityGrp3: Group;
  declare mainTownActivityGrp4: Group;
  declare mainTownActivityImg1: Image;
  declare mainTownActivityImg2: Image;
  declare mainTownActivityImg3: Image;
  declare mainTownActivityImg4: Image;
  declare mainTownActivityTimeLabel1: Label;
  declare mainTownActivityTimeLabel2: Label;
  declare mainTownActivityTimeLabel3: Label;
  declare mainTownActivityTimeLabel4: Label;
  declare mainTownActivityTimeImg1: Image;
  declare mainTownActivityTimeImg2: Image;
  declare mainTownActivityTimeImg3: Image;
  declare mainTownActivityTimeImg4: Image;
  declare activityGrp: Group;
  declare CQZDGrp: Group;
  declare CQZDLabel?: Label;
  declare kuafuBossGrp: Group;
  declare kuafuBossLabel?: Label;
  declare ZQZDGrp: Group;
  declare ZQZDLabel?: Label;
  declare guildWarGrp: Group;
  declare guildWarLabel?: Label;
  declare kuafuFightGrp: Group;
  declare kuafuFightLabel?: Label;
  declare XLSLGrp: Group;
  declare XLSLLabel?: Label;
  declare kuafuFisheryGrp: Group;
  declare kuafuFisheryLabel?: Label;
  declare HJXBGrp: Group;
  declare HJXBLabel?: Label;
  declare TTBZGrp: Group;
  declare TTBZLabel?: Label;
  declare guildEliteGrp: Group;
  declare guildEliteLabel?: Label;
  declare KFBZGrp: Group;
  declare KFBZLabel?: Label;
  declare BLCXGrp: Group;
  declare BLCXLabel?: Label;
  declare flyTrailActGrp?: Group;
  declare flyTrailActLabel?: Label;
  declare guildBarbecueGrp?: Group;
  declare guildBarbecueLabel?: Label;
  declare TXDYGrp?: Group;
  declare TXDYLabel?: Label;
  declare seckillBuyGrp?: Group;
  declare seckillBuyLabel?: Label;
  declare seckillBuyTickImg: Image;
  declare fuliLvLimitShopGrp: Group;
  declare attendGiftGrp: Group;
  declare collectionGiftGrp?: Group;
  declare achievementGrp?: Group;
  declare bangPhoneGrp: Group;
  declare weiduanGrp: Group;

  // what waits for the player
  declare tipBtnGrp1: Group;
  declare petCaptureBtn: Button;
  declare petCaptureAutoGrp: Group;
  declare petCaptureTickLabel: Label;
  declare houseUpDrawBtn: Button;
  declare jieBaiHouseUpDrawBtn: Button;
  declare recvFlowerTipGrp: Group;
  declare recvFlowerTipCntLabel: Label;
  declare guildBossShopBtn: Button;
  declare guildEliteShopGrp: Group;
  declare paimaiGrp: Group;
  declare paimaiTimeLabel: Label;
  declare teamGrp: Group;
  declare convoyRewardGrp: Group;
  declare convoyLanjieGrp: Group;
  /**
   * Moves by half of the added width, so it keeps its place relative to the middle, and by the
   * whole added height. `tipBtnGrp1` gets the same moves.
   */
  declare tipBtnGrp2: Group;
  declare mailBtn: Button;
  declare proposalTipGrp: Group;
  declare proposalTipCntLabel: Label;
  declare marryCardTipGrp: Group;
  declare marryCardTipCntLabel: Label;
  declare jiebaiInviteGrp: Group;
  declare jiebaiInviteLabel: Label;
  /**
   * Hidden by `onJieBaiFormalGrpTab` when a tap finds no ceremony, or one with too few members.
   */
  declare jiebaiFormalGrp: Group;
  declare strongestTeamGrp: Group;
  declare guildBossBtn: Button;
  declare doubleConvoyGrp: Group;
  declare guildCallGrp: Group;
  declare lingjieBossGrp: Group;
  declare flyTrailGrp: Group;
  declare flyTrailTimeLabel: Label;
  declare smallGuildBarbecueGrp: Group;
  declare smallGuildBarbecueLab: Label;
  declare festivalBossGrp: Group;
  declare miniSeckillBuyGrp: Group;
  declare hefuBossGrp: Group;
  declare TXDYTipGrp: Group;
  declare TXDYTipTimeLabel: Label;
  declare KFBZActGrp: Group;
  /**
   * `BossTip` hides it at the start, on a tap and when its time is up. The whole group takes the
   * tap, not only the icon.
   */
  declare bossTipGrp: Group;
  declare bossTipIconImg: Image;
  declare bossTipLabel: Label;

  /**
   * The default for `sound` is repeated because callers of this class see this signature; without
   * it they would have to pass the argument.
   */
  override bindTap(control: SceneNode | undefined, fn: () => void, sound = true): void {
    super.bindTap(control, fn, sound);
  }
  /**
   * Hands back the timer, so a section can keep hold of what it started.
   */
  override after(ms: number, fn: () => void): Timer {
    return super.after(ms, fn);
  }
  /**
   * `Id` ties the handler's argument to the message: a handler for one id that expects the data of
   * another does not compile.
   */
  override addNetMsgHdlr<Id extends MsgId>(id: Id, fn: (data: Answer<Id>) => void): void {
    super.addNetMsgHdlr(id, fn);
  }
  /**
   * Local messages take their data type from `Payload`, net messages from `Answer`; the two kinds
   * of id are not interchangeable.
   */
  override addLocalMsgListener<Id extends number>(id: Id, fn: (data: Payload<Id>) => void): void {
    super.addLocalMsgListener(id, fn);
  }
}
