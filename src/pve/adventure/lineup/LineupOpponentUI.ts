/*
 * Shows the line-up that guards the current stage and starts the fight against it. `refresh` reads
 * the header and the units anew from the manager of `run`, and runs again whenever `opponentPush`
 * arrives. A tap on the challenge button goes through `fightWithLineup`, so a question about free
 * places or a revival may come before the fight. Subclasses supply the climb and the row class.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { BattleUtil } from '../../../battle/BattleUtil';
import { RoleCfg } from '../../../boot/RoleCfg';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { Group_Role } from './groups';
import type { LineupPlayerItem_IR, OpponentUnit } from './LineupPlayerItem_IR';
import { fightWithLineup, type LineupRun } from './LineupRun';

/** Whom of the other line-up the panel shows, in this order. */
const SHOWN_GROUPS = [Group_Role, 2, 11, 13, 15];
/** Pixels by which the cells overlap. */
const OVERLAP = 13;
/** Seconds in which a second tap does nothing. */
const LOCKED = 0.3;

/** The player's image who guards the stage. */
export abstract class LineupOpponentUI extends PanelUILayer {
  declare bgComp: BgComp;
  declare headImg: Image;
  declare frameImg: Image;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare lvLabel: Label;
  declare unitScroller: Scroller;
  declare challengeBtn: Button;
  protected abstract readonly run: LineupRun;
  protected abstract readonly row: new () => LineupPlayerItem_IR;
  private readonly rows = new ArrayCollection<OpponentUnit>();
  /**
   * Seconds until a tap counts again. It runs on below zero, so only a value above 0 means locked.
   */
  private lock = 0;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // While the lock runs, `||` stops at its left side and the tap is dropped.
    this.bindTap(this.challengeBtn, () => this.lock > 0 || this.challenge());
    const layout = new HorizontalLayout({ gap: -OVERLAP });
    this.bindList(this.unitScroller, { dp: this.rows, ir: this.row, irsn: 'expedition_item01', layout });
  }
  protected override refresh(): void {
    this.showHeader();
    this.rows.source = this.units;
  }
  private showHeader(): void {
    const image = this.run.mgr().getImageInfo();
    // Without an image the header keeps what it last showed; the list is still filled.
    if (!image) return;
    this.headImg.source = RoleCfg.ins().getHeadUrlByProfession(image.career);
    this.frameImg.source = '65huangkuang';
    this.nameLabel.text = image.name;
    this.fcLabel.text = `${SN.GS('fc')} : ${image.fc}`;
    this.lvLabel.text = `${SN.GS('level')} : ${image.lv}`;
  }
  private get units(): OpponentUnit[] {
    const mgr = this.run.mgr();
    return SHOWN_GROUPS.flatMap((gameObjectType) => {
      // The role is not looked up in the image: its type alone says who is meant, so it gets one
      // fixed entry with id 0, even before an image has come.
      if (gameObjectType === Group_Role) return [{ typeId: 0, gameObjectType, index: 0 }];
      // `index` starts again for each type: two units of type 2 and one of type 11 get 0, 1 and 0.
      return mgr.getImageUnitInfosByType(gameObjectType).map(({ id }, index) => ({ typeId: id, gameObjectType, index }));
    });
  }

  private challenge(): void {
    const { run } = this;
    // Read at the tap, so the fight is for this stage even if the player answers a question first.
    const stage = run.mgr().getCurGuanqiaId();
    fightWithLineup(run, () => {
      // Set only when the fight is really asked for. A tap that ends in a question leaves the
      // button free.
      this.lock = LOCKED;
      BattleUtil.challengeByHand(run.fightType, stage);
    });
  }
  override update(dt: number): void {
    super.update(dt);
    this.lock -= dt;
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(this.run.opponentPush, () => this.refresh());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([this.run.fightType]));
  }
}
