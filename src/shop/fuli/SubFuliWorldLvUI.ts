/*
 * Shows the level of the world, the role's own level and practice, the practice rewards and a
 * ranking. GoalTabUI runs the reward list from worldLvLine, and this page adds the labels and a
 * second list out of FuliWorldLvMgr. One message brings practice and rewards taken, another the
 * world level and ranking, and either redraws the whole page.
 */
import { PanelRow } from '../../app/PanelRow';
import { paintPlace } from '../../common/rank/place';
import { fillRole } from '../../common/rank/person';
import { RewardType_WorldLv } from '../../common/reward/rewardKinds';
import type { Messages } from '../../ids/messages';
import { NetMsg_WELFARE_onWelfareWorldLevelNty, NetMsg_WELFARE_onWelfareWorldLevelRankInfoNty } from '../../ids/netMessages';
import { Panel_CommonRewardUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { RoleMgr } from '../../role/RoleMgr';
import { FuliWorldLvMgr, WORLD_LV_REWARDS } from './FuliWorldLvMgr';
import { GoalTabUI } from './GoalTabUI';
import { worldLvLine } from './goalLines';

type Ranked = Messages['WelfareWorldLevelRankInfoNty']['rankInfo'][number] & { place: number };

/** One of those who make the level of the world. */
export class FuliWorldLvRankItem_IR extends PanelRow<Ranked> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare scoreLabel: Label;

  override dataChanged(): void {
    const { place, lv } = this.data;
    fillRole(this, this.data);
    // The score in this ranking is the level of the ranked role.
    this.scoreLabel.text = String(lv);
    paintPlace(this, place);
  }
}

/** The level of the world, and rewards for practice that help those behind it. */
export class SubFuliWorldLvUI extends GoalTabUI {
  readonly pskinName = 'subFuliWorldLvUISkin';
  declare worldLvLabel: Label;
  declare lvLabel: Label;
  declare practiceLabel: Label;
  declare previewBtn: Button;
  declare rankScroller: Scroller;
  protected readonly line = worldLvLine;
  protected override readonly redrawsOn = [NetMsg_WELFARE_onWelfareWorldLevelNty, NetMsg_WELFARE_onWelfareWorldLevelRankInfoNty];
  private readonly ranks = new ArrayCollection<Ranked>();

  protected override initCommon(): void {
    // Binds the reward list. Without this call that list would have neither data nor rows, and
    // only the ranking would show.
    super.initCommon();
    this.bindPanel(this.previewBtn, Panel_CommonRewardUI, { rewardId: WORLD_LV_REWARDS, rewardType: RewardType_WorldLv });
    this.bindList(this.rankScroller, { dp: this.ranks, ir: FuliWorldLvRankItem_IR, irsn: 'rankRowSkin', layout: new VerticalLayout({ gap: 2 }) });
  }
  protected override refresh(): void {
    // Refills the reward rows, whose state may have changed with the practice.
    super.refresh();
    const world = FuliWorldLvMgr.ins();
    this.worldLvLabel.text = String(world.getWorldLv());
    this.lvLabel.text = String(RoleMgr.ins().getLv());
    this.practiceLabel.text = String(world.getParcticeVal());
    // Places come from the order in which the entries arrived: the first gets 1, the third gets 3.
    // Nothing is sorted here, and the spread makes new objects, so the entries in the manager stay
    // without a place.
    this.ranks.source = world.getRankInfos().map((info, i) => ({ ...info, place: i + 1 }));
  }
}
