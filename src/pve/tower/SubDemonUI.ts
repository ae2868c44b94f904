import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import { showcase } from '../../common/model/showcase';
import { openPanel } from '../../common/openPanel';
import { RewardType_DemonFirstPass } from '../../common/reward/rewardKinds';
import { playFloatUpOrDownEff } from '../../common/uiMotion';
import { ShenqiCfg } from '../../growth/god/shenqi/ShenqiCfg';
import { FightType_Demon } from '../../ids/fightTypes';
import { NetMsg_DUNGEON_DemonDungeonAward, NetMsg_DUNGEON_onDemonDungeonInfoNty } from '../../ids/netMessages';
import { Panel_FuliUI } from '../../ids/panels';
import { RankType_Demon } from '../../ids/rankTypes';
import type { Button, Label } from '../../platform/ui/controls';
import { Tab_MoonCard } from '../../shop/fuli/tabIds';
import { hidePaid } from '../../shop/paid';
import { flagOf } from '../ChallengeClock';
import { BoxTowerTab } from '../BoxTowerTab';
import { pageOf, STAGES_PER_PAGE } from '../TowerTab';
import { DemonCfg } from './DemonCfg';
import { DemonMgr } from './DemonMgr';

/** How the model floats in the middle of its place. */
const MODEL = { scale: 0.6, frameRate: 12, y: -50 };
const FLOATS = { dy: 7, ms: 400 };

/** The demon tower. */
export class SubDemonUI extends BoxTowerTab {
  readonly pskinName = 'subDemonUISkin';
  declare oneKeyDrawBtn: Button;
  declare shopBtn: Button;
  declare monthCardLabel: Label;
  protected readonly fightType = FightType_Demon;
  protected readonly rankType = RankType_Demon;
  protected readonly rewardType = RewardType_DemonFirstPass;
  protected override readonly marksLastStage = false;
  protected readonly mode = flagOf(DemonMgr, 'isDemonAutoChallenge');

  protected get cfg(): DemonCfg {
    return DemonCfg.ins();
  }
  protected override get canSweep(): boolean {
    return DemonMgr.ins().isDemonCanCleanOut();
  }
  protected isGot(boxId: number): boolean {
    return DemonMgr.ins().isInBoxGotList(boxId);
  }
  protected get boxes(): readonly [number, number] {
    return [1, this.cfg.getAwardIdByMaxGuanqia(this.cfg.getMaxGuanqia())];
  }
  protected get lastPageBoxes(): number {
    return this.boxes[1] - STAGES_PER_PAGE * (this.maxIndex - 1);
  }
  protected stageName(layer: number): string {
    return this.cfg.getGuanqiaName(layer);
  }
  protected boxText(boxId: number): string {
    return SN.GS('di') + this.cfg.getAwardCondition(boxId) + SN.GS('guan');
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.oneKeyDrawBtn, () => this.drawAll());
    this.addDotImg(this.oneKeyDrawBtn);
    this.bindLink(this.monthCardLabel, () => openPanel(Panel_FuliUI, { tabType: Tab_MoonCard }));
    hidePaid(this.monthCardLabel);
    this.shopBtn.visible = false;
    if (PlatformUtil.isShenhe()) this.monthCardLabel.visible = false;
    playFloatUpOrDownEff(this.mcGrp, FLOATS.dy, FLOATS.ms);
  }
  private drawAll(): void {
    if (this.waits(...this.boxes)) this.requestOnce(NetMsg_DUNGEON_DemonDungeonAward, undefined, () => this.refreshBoxes());
    else SN.AMTK('not_box_draw');
  }

  protected refreshCurStatus(): void {
    this.curGuanqia = DemonMgr.ins().getDemonCurLayer();
    this.maxGuanqia = DemonMgr.ins().getDemonPassLayer();
  }
  protected refreshIndex(): void {
    this.maxIndex = Math.max(pageOf(this.boxes[1]), 1);
    this.index = pageOf(DemonMgr.ins().getDemonNextAwardId());
  }
  protected override refreshBoxes(): void {
    super.refreshBoxes();
    this.switchDotImg(this.oneKeyDrawBtn, this.waits(...this.boxes));
  }
  /** The artifact that the item brings. */
  protected refreshMcGrp(itemId: number): void {
    const cfg = ShenqiCfg.ins();
    showcase(this.mcGrp, { model: cfg.getResKey(cfg.getShenqiResId(cfg.getIdByItemId(itemId))) }, MODEL);
  }

  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(NetMsg_DUNGEON_onDemonDungeonInfoNty, () => this.refresh());
  }
}
