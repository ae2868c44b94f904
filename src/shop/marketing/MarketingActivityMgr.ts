import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import type { Messages } from '../../ids/messages';
import { NetMsg_H5ACTIVITY_H5ActivityComplete } from '../../ids/netMessages';
import { singleState } from '../../platform/single';
import { H5Activity_BangPhone, H5Activity_FirstShare, H5Activity_Follow, H5Activity_Weiduan } from './activities';
import { MarketingActivityCfg } from './MarketingActivityCfg';

type Push<Name extends keyof Messages> = Messages[Name];
const makeState = () => ({
  follow: { isFollow: false, isDraw: false },
  share: { isShare: false, isDraw: false },
  isDrawCollection: false,
  isDrawActivation: false,
  invite: { num: 0, lv: 0 },
  inviteGifts: { numIds: [] as readonly number[], lvIds: [] as readonly number[] },
  infos: [] as Push<'H5ActivityNty'>['infos'],
  isShowShareDot: true,
});

/** What the player has done outside the game, and which gifts for it are taken. */
export class MarketingActivityMgr {
  static ins = singleState(() => new MarketingActivityMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  /** Nothing here passes with time; the application ticks all its managers alike. */
  update_1s(_dt: number): void {}

  isFollow = (): boolean => this.state.follow.isFollow;
  isDrawFollowGift = (): boolean => this.state.follow.isDraw;
  initFollowGift(follow: Push<'FollowGiftInfoNty'>): void {
    this.state.follow = follow;
  }
  /** Has the server look again whether the player follows the game's account. Its push comes before the callback. */
  getAttentData(callback: () => void, owner?: unknown): void {
    NetMsgHdlr.ins().requestMsg(NetMsg_H5ACTIVITY_H5ActivityComplete, { type: H5Activity_Follow }, callback, owner);
  }
  /** The player has shared the game today. */
  isShare = (): boolean => this.state.share.isShare;
  isDrawShareGift = (): boolean => this.state.share.isDraw;
  initShareGift(share: Push<'ShareGiftInfoNty'>): void {
    this.state.share = share;
  }
  /** The calendar's entry still asks for a visit. */
  isShowShareDot = (): boolean => this.state.isShowShareDot;
  setIsShowShareDot(flag: boolean): void {
    this.state.isShowShareDot = flag;
  }
  /** The gift for keeping the game among one’s favourites is taken. */
  isDrawCollectionGift = (): boolean => this.state.isDrawCollection;
  initCollectionGift({ isDraw }: Push<'CollectionGiftInfoNty'>): void {
    this.state.isDrawCollection = isDraw;
  }
  /** The gift for a code is taken. */
  isDrawActivationGift = (): boolean => this.state.isDrawActivation;
  initActivationGift({ isDraw }: Push<'ExchangeByCodeNty'>): void {
    this.state.isDrawActivation = isDraw;
  }

  /** Invited friends, and the level that they have reached. */
  getInviteNum = (): number => this.state.invite.num;
  getInviteLv = (): number => this.state.invite.lv;
  initInvite(invite: Push<'InviteInfoNty'>): void {
    this.state.invite = invite;
  }
  isDrawInviteNumReward = (id: number): boolean => this.state.inviteGifts.numIds.includes(id);
  isDrawInviteLvReward = (id: number): boolean => this.state.inviteGifts.lvIds.includes(id);
  initInviteGifts(gifts: Push<'InviteGiftListNty'>): void {
    this.state.inviteGifts = gifts;
  }
  hasDrawAllInviteReward(): boolean {
    const cfg = MarketingActivityCfg.ins();
    return cfg.getInviteNumRewardIds().every(this.isDrawInviteNumReward) && cfg.getInviteLvRewardIds().every(this.isDrawInviteLvReward);
  }

  setInfos(infos: Push<'H5ActivityNty'>['infos']): void {
    this.state.infos = infos;
  }
  private info(type: number): Push<'H5ActivityNty'>['infos'][number] | undefined {
    return this.state.infos.find((info) => info.type === type);
  }
  isBangPhone = (): boolean => !!this.info(H5Activity_BangPhone)?.isFinish;
  isDrawBangPhoneGift = (): boolean => !!this.info(H5Activity_BangPhone)?.isDraw;
  /** The player has been in the micro client. */
  isLoadWeiduan = (): boolean => !!this.info(H5Activity_Weiduan)?.isFinish;
  isDrawWeiduanGift = (): boolean => !!this.info(H5Activity_Weiduan)?.isDraw;
  isFirstShare = (): boolean => !!this.info(H5Activity_FirstShare)?.isFinish;
  isDrawFirstShareGift = (): boolean => !!this.info(H5Activity_FirstShare)?.isDraw;
}
