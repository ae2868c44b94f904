import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { ItemCell } from '../../common/item/ItemCell';
import { getAttrTypeImg } from '../../common/item/uiPrice';
import { McCompGrp } from '../../common/McCompGrp';
import { fillRole } from '../../common/rank/person';
import { userInfo2RoleSkinDatas } from '../../common/roleLooks';
import { sameId } from '../../engine/ids';
import { AuxJinglingCfg } from '../../growth/aux1/AuxJinglingCfg';
import { LocalMsg_MARRY_SelProposalTar } from '../../ids/localMessages';
import { NetMsg_MARRY_MarryInfoNty, NetMsg_MARRY_Proposal, NetMsg_USERINFO_UserInfo } from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { type Button, type Group, type Image, type Label, type Parts, type RadioButton, RadioButtonGroup } from '../../platform/ui/controls';
import type { UserInfo } from '../../role/UserInfo';
import { payMoney } from '../../shop/pay';
import { bindKindRewards, showKindRewards } from './kindRewards';
import { MarryCfg } from './MarryCfg';
import { MarryMgr, type ProposalTarInfo } from './MarryMgr';
import { MarryUtil } from './MarryUtil';

const FIGURE_SCALE = 1.5;

/** Who is single proposes here; a couple sees itself. */
export class SubMarryUI extends PanelUILayer {
  readonly pskinName = 'subMarryUISkin';
  protected override readonly redrawsOn = [NetMsg_MARRY_MarryInfoNty];
  declare proposalGrp: Group;
  declare remainderLabel: Label;
  declare modeImg: Image;
  declare rewardItemList: Parts<ItemCell, 2>;
  declare costImg: Image;
  declare costLabel: Label;
  declare preBtn: Button;
  declare nextBtn: Button;
  /** Chooses the place that the other one will have in the couple. */
  declare posRadioList: Parts<RadioButton, 2>;
  declare tarBtn: Button;
  declare tarAddImg: Image;
  declare tarHeadImg: Image;
  declare tarNameLabel: Label;
  declare proposalBtn: Button;
  declare coupleGrp: Group;
  declare mcGrpList: Parts<Group, 2>;
  declare nameLabelList: Parts<Label, 2>;
  declare flowerBtn: Button;
  declare certificateBtn: Button;
  declare divorceBtn: Button;
  private readonly kinds = MarryCfg.ins().getMarryIds();
  private kindIndex = this.kinds.length - 1;
  private readonly places = new RadioButtonGroup();
  private target?: ProposalTarInfo;
  /** The role that stands beside the player on the page. */
  private mateId = 0;
  private readonly figures = [new McCompGrp(), new McCompGrp()];

  private get kind(): number {
    return this.kinds[this.kindIndex] ?? 0;
  }
  protected override initCommon(): void {
    this.initProposalGrp();
    this.initCoupleGrp();
  }
  private initProposalGrp(): void {
    bindKindRewards(this.rewardItemList, () => this.kind);
    this.bindTap(this.preBtn, () => this.stepKind(-1));
    this.bindTap(this.nextBtn, () => this.stepKind(1));
    this.bindPanel(this.tarBtn, Panel.Panel_ProposalTarListUI);
    this.bindTap(this.proposalBtn, () => this.propose());
    this.posRadioList.forEach((radio, i) => {
      radio.value = i + 1;
      radio.group = this.places;
      this.bindTap(radio, () => {});
    });
    this.places.selectedValue = 1;
    this.showTarget();
  }
  private initCoupleGrp(): void {
    this.figures.forEach((figure, i) => {
      figure.setJinglingOffset(AuxJinglingCfg.JINGLING_OFFSET_X_UI2, AuxJinglingCfg.JINGLING_OFFSET_Y_UI2);
      figure.standIn(this.mcGrpList[i], FIGURE_SCALE);
    });
    this.bindPanel(this.flowerBtn, Panel.Panel_PresentFlowerUI);
    this.bindPanel(this.certificateBtn, Panel.Panel_MarryCertificateUI);
    this.bindPanel(this.divorceBtn, Panel.Panel_DivorceUI);
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_MARRY_SelProposalTar, ({ info }) => {
      this.target = info;
      this.showTarget();
    });
  }

  protected override refresh(): void {
    const mgr = MarryMgr.ins();
    const isMarried = mgr.hasMate();
    this.coupleGrp.visible = isMarried;
    this.proposalGrp.visible = !isMarried;
    if (!isMarried) this.refreshProposalGrp();
    else if (this.shown || !mgr.isMate(this.mateId)) this.askMate(); // each step of the house refreshes this page behind its tab
  }
  private refreshProposalGrp(): void {
    MarryUtil.showRemainder(this.remainderLabel);
    this.showKind();
  }
  private stepKind(by: number): void {
    const index = this.kindIndex + by;
    if (!(index in this.kinds)) return;
    this.kindIndex = index;
    this.showKind();
  }
  private showKind(): void {
    const cfg = MarryCfg.ins();
    this.modeImg.source = cfg.getMarryModeImg1(this.kind);
    showKindRewards(this.rewardItemList, this.kind);
    this.costImg.source = getAttrTypeImg(cfg.getMarryCostType(this.kind));
    this.costLabel.text = String(cfg.getMarryCost(this.kind) ?? '');
    this.preBtn.visible = this.kindIndex > 0;
    this.nextBtn.visible = this.kindIndex < this.kinds.length - 1;
  }
  private showTarget(): void {
    const info = this.target?.baseInfo;
    this.tarAddImg.visible = !info;
    this.tarHeadImg.visible = !!info;
    fillRole({ nameLabel: this.tarNameLabel, headImg: this.tarHeadImg }, info ?? { name: '' });
  }

  private propose(): void {
    const cfg = MarryCfg.ins();
    const { kind } = this;
    const mateId = this.target?.baseInfo?.id;
    if (!mateId) return SN.AMTK('marry_please_sel_proposal_tar');
    const selfPos = this.places.selectedValue === 1 ? 2 : 1;
    const send = (): void =>
      this.requestOnce(NetMsg_MARRY_Proposal, { mateId, marryId: kind, selfPos }, () => SN.AMTK('marry_proposal_success'), 'proposal');
    payMoney(cfg.getMarryCostType(kind), cfg.getMarryCost(kind), send);
  }

  private askMate(): void {
    const mateId = MarryMgr.ins().getMateId();
    this.requestMsg(NetMsg_USERINFO_UserInfo, { id: mateId }, ({ info }) => {
      if (info && sameId(mateId, MarryMgr.ins().getMateId())) this.showCouple(info);
    });
  }
  private showCouple(mate: UserInfo): void {
    this.mateId = mate.id;
    MarryUtil.inPlaces(mate).forEach((info, i) => {
      this.figures[i].setProfession(info.career);
      this.figures[i].refresh(userInfo2RoleSkinDatas(info));
      this.nameLabelList[i].text = info.name;
    });
  }
}
