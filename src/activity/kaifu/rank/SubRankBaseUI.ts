import { PanelUILayer } from '../../../app/PanelUILayer';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import type { RewardList } from '../../../common/item/records';
import { RewardAuxItem_IR, type RewardEntry } from '../../../common/item/rewardCells';
import { McCompGrp } from '../../../common/McCompGrp';
import { openPanel } from '../../../common/openPanel';
import { ordinal } from '../../../common/rank/place';
import { RankBetterCfg } from '../../../common/rank/RankBetterCfg';
import { RankUtil } from '../../../common/rank/RankUtil';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { setFcComp } from '../../../common/uiFormat';
import { LocalMsg_CloseFullScreenUI } from '../../../ids/localMessages';
import { NetMsg_RANK_GetRankInfo, NetMsg_RANK_RankInfo } from '../../../ids/netMessages';
import { Panel_MinggeRankDetailedUI, Panel_SysDescUI } from '../../../ids/panels';
import { ArrayCollection, type Group, type Label, type List, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout, VerticalLayout } from '../../../platform/ui/layouts';
import type { FcCell } from '../../../role/FcCell';
import type { Messages } from '../../../ids/messages';
import { RankMgr } from '../../../social/rank/RankMgr';
import { act } from '../../base/act';
import type { RankBand_IR } from '../../base/RankBand_IR';
import { needOfPlace, RankRewardItem } from '../../base/RankRewardItem';
import type { PlaceTable } from './FamilyTable';

interface Runner {
  rank: number;
  name: string;
  param1: number;
}
export interface Band {
  /** A row of the table of places. */
  id: number;
  metadatas: readonly Runner[];
  activityId: number;
}
/** The players in a race, as the server told of them last. */
export interface Standings {
  rows: readonly Runner[];
  leader: Messages['UserInfo'] | null;
  /** The own place, 0 for none, and what it goes by. */
  own: readonly [place: number, value: number];
}
/** The places that the page tells by name. */
const TOLD = 3;
/** Seconds after which others may have overtaken the player. */
const ASKED_EVERY = 60;

/** Some places of a family's race. */
export abstract class PlaceItem_IR extends RankRewardItem<Band> {
  protected abstract readonly cfg: PlaceTable;
  protected getReward(id: number): RewardList {
    return this.cfg.getReward(id);
  }
  protected getRanking(id: number): readonly [from: number, to: number] {
    return this.cfg.getRanking(id);
  }
}

/** The race of an activity: who leads and what the first place wins, the own place, and what the others win. */
export abstract class SubRankBaseUI<Data = number | void> extends PanelUILayer<Data> {
  declare timeTickLabel: Label;
  declare goUpLabel: Label;
  /** A link to the rules, which only some races have. */
  declare showInfoLabel?: Label;
  declare viewRankLabel: Label;
  declare mcGrp: Group;
  declare firstNameLabel: Label;
  declare firstTipLabel: Label;
  declare fcComp?: FcCell;
  declare firstRewardList: List<RewardEntry>;
  declare curLvLabel: Label;
  declare selfRankLabel: Label;
  declare rewardScroller: Scroller;
  abstract readonly rankType: number;
  abstract readonly activityId: number;
  /** The key of the race's rules. */
  protected readonly infoKey: string = '';
  /** Opens with the type of the ranking and the activity. */
  protected readonly detailPanel: number = Panel_MinggeRankDetailedUI;
  private readonly firstRewards = new ArrayCollection<RewardEntry>();
  private readonly bands = new ArrayCollection<Band>();
  private readonly figure = new McCompGrp();

  get pskinName(): string {
    return 'subRankBaseUISkin';
  }
  protected get detailData(): { rankType: number; activityId?: number; typeDesc?: string } {
    return { rankType: this.rankType, activityId: this.activityId };
  }
  /** The link to where the player gets on; skins that call it otherwise override this. */
  protected get goLabel(): Label {
    return this.goUpLabel;
  }
  /** Races that have no type of ranking get theirs elsewhere. */
  protected get standings(): Standings {
    const ranks = RankMgr.ins();
    const { rankType } = this;
    return {
      rows: ranks.getRankMetadata(rankType),
      leader: ranks.getUserInfo1st(rankType),
      own: [ranks.getSelfRank(rankType), ranks.getSelfParam1(rankType)],
    };
  }
  /** Leads to where the player gets on in the race. */
  protected abstract goUp(): void;
  protected abstract getItemRender(): new () => RankBand_IR<Band>;
  protected abstract getReward(id: number): RewardList;
  /** The rows of the places without that of the first. */
  protected abstract getAllIds(): readonly number[];
  /** The row of the first place. */
  protected abstract getFirstId(): number | undefined;
  protected isFcCompVisible(): boolean {
    return true;
  }

  protected override initCommon(): void {
    this.initLinks();
    this.figure.standIn(this.mcGrp);
    this.bindList(this.firstRewardList, {
      dp: this.firstRewards,
      ir: RewardAuxItem_IR,
      irsn: 'reward_auxitem08',
      layout: new HorizontalLayout({ gap: 8 }),
    });
    this.bindList(this.rewardScroller, { dp: this.bands, ir: this.getItemRender(), irsn: 'rankBandSkin', layout: new VerticalLayout({ gap: 6 }) });
    this.rewardScroller.scrollPolicyH = 'off';
    this.askAll();
    this.poll(ASKED_EVERY, () => this.askAll());
  }
  /** Also when the player comes back from where he got on. */
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_CloseFullScreenUI, () => this.shown && this.askAll());
  }
  private askAll(): void {
    this.reqRankInfo();
    this.reqSelfRankInfo();
  }
  private initLinks(): void {
    this.initGoUpLabel();
    this.bindLink(this.goLabel, () => this.goUp());
    this.bindLink(this.viewRankLabel, () => openPanel(this.detailPanel, this.detailData));
    this.initInfoLabel();
  }
  /** Writes other words on the link than the skin has. */
  protected initGoUpLabel(): void {}
  protected initInfoLabel(): void {
    if (this.showInfoLabel) this.showInfoLabel.visible = !!this.infoKey;
    if (this.infoKey) this.bindLink(this.showInfoLabel, () => openPanel(Panel_SysDescUI, { key: this.infoKey }));
  }
  protected reqRankInfo(): void {
    const places = { rankType: this.rankType, startIndex: 1, endIndex: TOLD };
    this.requestMsg(NetMsg_RANK_RankInfo, places, () => this.refresh());
  }
  protected reqSelfRankInfo(): void {
    this.requestMsg(NetMsg_RANK_GetRankInfo, { rankType: this.rankType }, () => this.refresh());
  }

  protected override refresh(): void {
    this.refreshFirst();
    this.refreshFirstRewardScroller();
    this.refreshSelf();
    const { activityId, standings } = this;
    this.bands.replaceAll(this.getAllIds().map((id) => ({ id, metadatas: standings.rows, activityId })));
    this.countdown(
      this.timeTickLabel,
      () => act(activityId).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  private refreshFirst(): void {
    const first = RankUtil.getRankMeta(this.standings.rows, 1);
    this.firstNameLabel.text = first?.name || RankBetterCfg.ins().getName();
    if (this.fcComp) this.fcComp.visible = !!first && this.isFcCompVisible();
    setFcComp(this.fcComp, first?.param1 ?? 0);
    this.firstTipLabel.htmlText = this.getFirstTip();
    this.refreshMcGrp();
  }
  /** What the first place asks for, as markup. */
  protected getFirstTip(): string {
    const cfg = RankBetterCfg.ins();
    const { rankType } = this;
    return needOfPlace(1, cfg.getTypeName(rankType), `${cfg.getRankFc(rankType, 1) ?? ''}${cfg.getUnit(rankType)}`);
  }
  /** The leader's figure; none while the first place is vacant. */
  protected refreshMcGrp(): void {
    const { rankType, figure, standings } = this;
    const { leader } = standings;
    const first = RankUtil.getRankMeta(standings.rows, 1);
    if (!leader || !first) return figure.clear();
    figure.setProfession(leader.career);
    figure.refresh(RankUtil.toSkinData(rankType, leader, RankMgr.ins().getCfgId(rankType), first));
  }
  protected refreshFirstRewardScroller(): void {
    const id = this.getFirstId();
    this.firstRewards.replaceAll(id === undefined ? [] : [...this.getReward(id)]);
  }
  protected refreshSelf(): void {
    const [place, value] = this.standings.own;
    this.selfRankLabel.text = RankUtil.isOutOfRank(place) ? SN.GS('rank_out_of_rank') : ordinal(place);
    this.curLvLabel.htmlText = this.getOwnText(value);
  }
  /** The player's own value, as markup. */
  protected getOwnText(value: number): string {
    return `${SN.GS('dangqian')}${RankBetterCfg.ins().getTypeName(this.rankType)}: ${value}`;
  }
}

/** The race of a family, over its table of places. */
export abstract class RacePage extends SubRankBaseUI {
  protected abstract readonly cfg: PlaceTable;
  protected abstract readonly row: new () => PlaceItem_IR;
  protected abstract readonly skip: number;

  protected goUp(): void {
    SysFuncSkipUtil.sysFuncSkipToUILayer(this.skip);
  }
  protected getItemRender(): new () => PlaceItem_IR {
    return this.row;
  }
  protected getReward(id: number): RewardList {
    return this.cfg.getReward(id);
  }
  protected getAllIds(): readonly number[] {
    return this.cfg.getAllIds();
  }
  protected getFirstId(): number | undefined {
    return this.cfg.getFirstId();
  }
}
