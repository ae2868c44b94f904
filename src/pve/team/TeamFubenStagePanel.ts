import { PanelUILayer } from '../../app/PanelUILayer';
import { switchToBattleOn } from '../../common/event/switchToBattleOn';
import { IconStrip } from '../../common/lists/IconStrip';
import { openPanel } from '../../common/openPanel';
import { RewardType_Assist } from '../../common/reward/rewardKinds';
import * as Net from '../../ids/netMessages';
import { Panel_CommonRewardUI } from '../../ids/panels';
import type { Button, ItemRenderer, Label, Scroller } from '../../platform/ui/controls';
import type { Mode } from '../ChallengeClock';
import type { FubenEntry } from './TeamBossItem_IR';
import type { TeamGroup } from './TeamGroup';
import type { TeamFubenBaseMgr } from './TeamFubenBaseMgr';
import { TeamFubenMgr } from './TeamFubenMgr';

/** Seconds between two looks at the open teams of the chosen stage. */
const DEF_REQ_TEAM_BRIEF_INFO_TICK = 4;
/** Pixels between two bosses. */
const BOSS_ITEM_GAP = 8;
/** How many bosses have room side by side. */
const IN_VIEW = 3;

/** Stages for teams: a strip of bosses, what the chosen one brings, and the way to a team. */
export abstract class TeamFubenStagePanel<Data> extends PanelUILayer<Data> {
  protected override readonly redrawsOn: readonly number[] = [Net.NetMsg_DUNGEON_DungeonCleanout];
  declare bossScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare teamGrp: TeamGroup;
  /** A link to what helping in the chosen stage brings. */
  declare assistLabel: Label;
  private strip!: IconStrip<FubenEntry>;

  protected abstract readonly fightType: number;
  protected abstract readonly bossItem: { ir: new () => ItemRenderer<FubenEntry>; irsn: string };
  protected abstract readonly autoJoin: Mode;
  /** The push with the role's progress. */
  protected abstract readonly progress: number | 'TeamfubenInfoNty';
  protected readonly sweep?: Parameters<TeamGroup['init']>[1]['sweep'];
  protected readonly needsRoom: boolean = true;

  /** The stages, ascending. */
  protected abstract getFubenIds(): readonly number[];
  /** The stage that is chosen when the panel opens. */
  protected abstract getAutoSelFubenId(): number;
  /** Shows what the panel tells of the chosen stage, beside its teams. */
  protected abstract refreshFuben(): void;

  get mgr(): TeamFubenBaseMgr {
    return TeamFubenMgr.ins().getMgr(this.fightType)!;
  }
  /** The chosen stage. */
  get fubenId(): number {
    return this.strip.selected;
  }

  protected override initCommon(): void {
    const { fightType, autoJoin, sweep, needsRoom } = this;
    this.teamGrp.init(this, { fightType, fubenId: () => this.fubenId, autoJoin, sweep, needsRoom });
    this.strip = new IconStrip(this, {
      scroller: this.bossScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ...this.bossItem,
      gap: BOSS_ITEM_GAP,
      item: (id, sel) => ({ id, sel, fight_type: fightType }),
      picked: (id) => this.selFuben(id),
    });
    this.selAutomatically();
    this.poll(DEF_REQ_TEAM_BRIEF_INFO_TICK, () => this.reqTeams());
  }
  /** The chosen one stands second from the left. */
  private selAutomatically(): void {
    const ids = this.getFubenIds();
    const id = this.getAutoSelFubenId();
    this.strip.show(ids, id);
    if (ids.length > IN_VIEW) this.strip.scrollTo(ids[Math.max(ids.indexOf(id) - 1, 0)]);
    this.reqTeams();
  }
  private selFuben(id: number): void {
    if (id === this.fubenId) return;
    this.strip.selected = id;
    this.refreshSel();
    this.reqTeams();
  }
  private reqTeams(): void {
    if (this.mgr.isInTeam()) return;
    this.requestMsg(Net.NetMsg_TEAMFUBEN_TeamBriefInfo, { fightType: this.fightType, fubenId: this.fubenId });
  }
  protected bindAssist(assistType: number, fubenId = () => this.fubenId): void {
    this.bindLink(this.assistLabel, () => openPanel(Panel_CommonRewardUI, { rewardType: RewardType_Assist, assistType, rewardId: fubenId() }));
  }

  protected override refresh(): void {
    this.strip.show(this.getFubenIds());
    this.refreshSel();
  }
  private refreshSel(): void {
    this.refreshFuben();
    this.teamGrp.refresh();
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_BATTLE_onBattleStartNty, switchToBattleOn([this.fightType], { compound: true }));
    this.addNetMsgHdlr(Net.NetMsg_TEAMFUBEN_onTeamMemberInfoNty, () => this.refreshSel());
    for (const id of [Net.NetMsg_TEAMFUBEN_onTeamBriefInfoNty, Net.NetMsg_TEAMFUBEN_JoinTeam]) this.addNetMsgHdlr(id, () => this.teamGrp.refresh());
    this.addNetMsgHdlr(this.progress, () => this.refresh());
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.teamGrp.update_1s(dt);
  }
}
