import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import { McCompGrp } from '../../common/McCompGrp';
import { showcase } from '../../common/model/showcase';
import { RewardType_FirstPass } from '../../common/reward/rewardKinds';
import type { Looks } from '../../common/roleLooks';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxType_fashion, AuxType_mount, AuxType_role, AuxType_shenbing } from '../../ids/auxTypes';
import { FightType_EightyOne } from '../../ids/fightTypes';
import { NetMsg_DUNGEON_onEightyOneInfoNty } from '../../ids/netMessages';
import { RankType_EightyOne } from '../../ids/rankTypes';
import type { Button, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { flagOf } from '../ChallengeClock';
import { BoxTowerTab } from '../BoxTowerTab';
import { DungeonMgr } from '../dungeon/DungeonMgr';
import { pageOf, STAGES_PER_PAGE } from '../TowerTab';
import { EightyOneCfg } from './EightyOneCfg';

/** The eighty-one trials, whose later part is a mode of its own. */
export class SubEightyOneUI extends BoxTowerTab {
  readonly pskinName = 'subEightyOneUISkin';
  declare maxGuanqiaLabel: Label;
  declare simpleBtn: Button;
  declare difficultBtn: Button;
  protected readonly fightType = FightType_EightyOne;
  protected readonly rankType = RankType_EightyOne;
  protected readonly rewardType = RewardType_FirstPass;
  protected readonly mode = flagOf(DungeonMgr, 'isEightyAutoChallenge');
  private isSimple = true;
  private isOpenDifficult = false;

  protected get cfg(): EightyOneCfg {
    return EightyOneCfg.ins();
  }
  protected isGot(boxId: number): boolean {
    return DungeonMgr.ins().isInBoxGotList(boxId);
  }
  private get boundary(): number {
    return DungeonMgr.ins().getEightyOneMaxSimpleGuanqia();
  }
  private get lastSimpleBox(): number {
    return this.cfg.getAwardIdByMaxGuanqia(this.boundary);
  }
  protected get boxes(): readonly [number, number] {
    return this.isSimple ? [1, this.lastSimpleBox] : [this.lastSimpleBox + 1, this.cfg.getMaxAwardId()];
  }
  protected get lastPageBoxes(): number {
    return (this.isSimple ? this.boundary : this.cfg.getMaxAwardId()) % STAGES_PER_PAGE || STAGES_PER_PAGE;
  }
  protected stageName(stage: number): string {
    return this.cfg.getGuanqiaName(stage);
  }
  protected boxText(boxId: number): string {
    return this.stageName(this.cfg.getAwardCondition(boxId));
  }

  protected override initCommon(): void {
    super.initCommon();
    for (const button of [this.simpleBtn, this.difficultBtn]) {
      this.bindTap(button, () => this.onSimpleOrDifficultBtnTab(button === this.simpleBtn));
      this.addDotImg(button);
    }
  }
  private onSimpleOrDifficultBtnTab(isSimple: boolean): void {
    this.isSimple = isSimple;
    this.refreshIndex();
    this.refreshBoxes();
  }

  protected refreshCurStatus(): void {
    this.curGuanqia = DungeonMgr.ins().getEightyOneCurLayer();
    this.maxGuanqia = DungeonMgr.ins().getEightyOnePassLayer();
    this.maxGuanqiaLabel.text = this.maxGuanqia ? this.stageName(this.maxGuanqia) : `0${SN.GS('guan')}`;
    if (this.boundary && this.curGuanqia >= this.boundary) {
      this.isOpenDifficult = true;
      this.isSimple = false;
    }
  }
  protected refreshIndex(): void {
    const { reached, lastSimpleBox: simple } = this;
    const lastSimplePage = pageOf(simple);
    if (this.isSimple) {
      const next = DungeonMgr.ins().getSimpleEightyOneNextAward();
      this.minIndex = 1;
      this.maxIndex = Math.max(lastSimplePage, 1);
      this.index = simple >= next + STAGES_PER_PAGE ? pageOf(next) : lastSimplePage;
    } else {
      const next = DungeonMgr.ins().getDifficultEightyOneNextAward();
      this.minIndex = lastSimplePage + 1;
      this.maxIndex = Math.max(pageOf(this.cfg.getMaxAwardId()), lastSimplePage + 1);
      this.index = pageOf(reached >= next ? next : reached + 1);
    }
  }
  protected override refreshBoxes(): void {
    super.refreshBoxes();
    const { isSimple, lastSimpleBox } = this;
    this.simpleBtn.visible = !isSimple;
    this.difficultBtn.visible = isSimple && this.isOpenDifficult;
    this.switchDotImg(this.difficultBtn, isSimple && this.waits(lastSimpleBox + 1, this.reached));
    this.switchDotImg(this.simpleBtn, !isSimple && this.waits(1, lastSimpleBox));
  }

  /** The role, wearing what the item activates. */
  protected refreshMcGrp(itemId: number): void {
    const profession = RoleMgr.ins().getProfession();
    const auxType = BagCfg.ins().getAuxActItemFirstType(itemId);
    const mount = AuxMgr.ins().getMgr(AuxType_mount).calcCompSkinId();
    const looks: Looks = { [auxType]: BagCfg.ins().getAuxActItemAuxId(itemId) };
    if (auxType === AuxType_shenbing) looks[AuxType_role] = profession;
    if (auxType === AuxType_fashion || auxType === AuxType_shenbing) looks[AuxType_mount] = mount;
    const figure = new McCompGrp(profession, true);
    figure.refresh(looks);
    showcase(this.mcGrp, { figure });
  }

  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(NetMsg_DUNGEON_onEightyOneInfoNty, () => this.onNetMsg_DUNGEON_onEightyOneInfoNty());
  }
  private onNetMsg_DUNGEON_onEightyOneInfoNty(): void {
    this.refresh();
  }
}
