/*
 * Shows the team that holds a town and the log of fights for it, with buttons to switch towns and
 * one to leave the town that the role defends. Each selection clears the lists, asks the server
 * for the town and fills them when the answer comes. The holding camp is not taken from that
 * answer but from KuafuFightMgr, which the pushes keep up to date. When a push changes the holder
 * of the shown town, the town is selected anew.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { RoleCfg } from '../../../boot/RoleCfg';
import { timestampStr } from '../../../common/dateTexts';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Image, ItemRenderer, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { KuafuFightCfg } from './KuafuFightCfg';
import { KuafuFightMgr } from './KuafuFightMgr';
import { KuafuFightUtil } from './KuafuFightUtil';

type TownInfo = Messages['KFHegemonyTownInfoRes'];
/**
 * Without `roleInfo` the place is free. `campId` is the camp that holds the town, the same in all
 * places.
 */
interface RoleSlot {
  roleInfo?: TownInfo['roles'][number];
  campId: number;
}
/** Places for the team that holds the town. */
const SLOTS = 3;

/** Who holds a town, and the latest fights for it. */
export class KuafuFightTownUI extends PanelUILayer<{ townId: number } | void> {
  readonly pskinName = 'kuafuFightTownUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_KUAFUFIGHT_onKFHegemonyInfoNty];
  declare bgComp?: BgComp;
  declare townBtnList: Parts<Button, 2>;
  declare roleScroller: Scroller;
  declare recordScroller: Scroller;
  declare noRecordLabel: Label;
  declare leaveBtn: Button;
  private town = this.data?.townId ?? KuafuFightUtil.ROYAL_CITY;
  /** The camp that is shown as its holder. */
  private holder = 0;
  private readonly roles = new ArrayCollection<RoleSlot>();
  private readonly records = new ArrayCollection<TownInfo['records'][number]>();

  /**
   * The lists are bound once to the two collections; later only the `source` of these is replaced.
   */
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.roleScroller, {
      dp: this.roles,
      ir: KuafuFightRoleItem_IR,
      irsn: 'kuafufight_role_item',
      layout: new HorizontalLayout({ gap: 8 }),
    });
    this.bindList(this.recordScroller, { dp: this.records, ir: KuafuFightRecord_IR, irsn: 'kuafufight_record_item' });
    // Town ids start at 1 and the buttons at 0, so the first button stands for town 1, the royal
    // city.
    this.townBtnList.forEach((button, i) => {
      button.label = KuafuFightCfg.ins().getTownName(i + 1);
      this.bindTap(button, () => this.selTown(i + 1));
    });
    // Once the server has answered, the town is loaded again, as its team has changed.
    this.bindTap(this.leaveBtn, () => this.requestOnce(Net.NetMsg_KUAFUFIGHT_KFHegemonyLeaveTown, undefined, () => this.selTown(this.town)));
    this.selTown(this.town);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_KUAFUFIGHT_onKFHegemonyTownInfoNty, () => {
      // Pushes also come for other towns and for mere changes of hp; those leave the camp as it is
      // and cause no new request. The manager must have stored the push before this runs.
      if (KuafuFightMgr.ins().getTownCamp(this.town) !== this.holder) this.selTown(this.town);
    });
  }
  protected override refresh(): void {
    // Depends on the guarded town, which comes with the info push; that is why the panel redraws
    // on it.
    this.leaveBtn.visible = KuafuFightMgr.ins().getGuardId() === this.town;
  }

  private selTown(townId: number): void {
    this.town = townId;
    this.townBtnList.forEach((button, i) => (button.enabled = i + 1 !== townId));
    // Empties both lists at once, so that the former town's team is not seen under the new
    // selection.
    this.showTown(undefined);
    this.refresh();
    this.requestMsg(Net.NetMsg_KUAFUFIGHT_KFHegemonyTownInfo, { townId }, (info) => {
      // The player may have switched while the request was under way: an answer for town 1 is
      // dropped if town 2 is selected by then.
      if (this.town === townId) this.showTown(info);
    });
  }
  private showTown(info: TownInfo | undefined): void {
    const campId = KuafuFightMgr.ins().getTownCamp(this.town);
    this.holder = campId;
    // Always makes three places: with one role in the answer, the other two are free, and without
    // an answer all three are.
    this.roles.source = Array.from({ length: SLOTS }, (_, i) => ({ roleInfo: info?.roles[i], campId }));
    this.records.source = [...(info?.records ?? [])];
    // Stays hidden while the answer is awaited, since the empty list says nothing yet.
    this.noRecordLabel.visible = !!info && !info.records.length;
  }
}

/** One of the team that holds a town, or a free place in it. */
export class KuafuFightRoleItem_IR extends ItemRenderer<RoleSlot> {
  declare headImg: Image;
  declare nameLabel: Label;
  declare campBgImg: Image;
  declare campLabel: Label;
  declare campImg: Image;
  declare deadImg: Image;

  override dataChanged(): void {
    const { roleInfo, campId } = this.data;
    // A free place has no hp and does not count as dead.
    this.deadImg.visible = !!roleInfo && roleInfo.hp <= 0;
    this.headImg.source = roleInfo ? RoleCfg.ins().getHeadUrlByProfession(roleInfo.career) : '';
    this.nameLabel.text = roleInfo?.name ?? SN.GS('weekendmonopoly_rank_wait');
    this.campBgImg.visible = this.campLabel.visible = this.campImg.visible = !!roleInfo;
    this.campLabel.text = SN.GS(KuafuFightUtil.getCampNameStr(campId));
    this.campImg.source = KuafuFightUtil.getCampImgStr(campId);
  }
}

export class KuafuFightRecord_IR extends ItemRenderer<TownInfo['records'][number]> {
  declare recordLabel: Label;

  override dataChanged(): void {
    const { timeTick, camp, name, round, hurt } = this.data;
    // The line is set as markup, so the player's name has to be escaped; `logFormat` sees to that.
    this.recordLabel.htmlText = `${timestampStr(timeTick)} ${KuafuFightUtil.logFormat(camp, name, round, hurt)}`;
  }
}
