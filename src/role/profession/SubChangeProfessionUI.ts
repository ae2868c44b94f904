/*
 * Shows the figure, the title, the capacity and the slots of awakened equipment, with buttons into
 * four other systems. A full refresh redraws figure and title and ends in refreshEquips; the many
 * messages that affect only equipment or capacity call refreshEquips directly. Taps on a slot are
 * routed by openSlot, while equipAll gathers a piece for each slot that has one and sends them in
 * a single request. The worn pieces are read from AwakeGoldEquipMgr each time, so this page keeps
 * no copy that could go stale.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import * as CommonUtil from '../../common/CommonUtil';
import { flash } from '../../common/growth/flash';
import { McCompGrp } from '../../common/McCompGrp';
import { openPanel } from '../../common/openPanel';
import { lettering } from '../../common/picture';
import * as UIUtil from '../../common/UIUtil';
import { AuxJinglingCfg } from '../../growth/aux1/AuxJinglingCfg';
import { Tab_Awake } from '../../growth/god/equip/tabs';
import { Badge } from '../../ids/badges';
import { Func_Faxiang, Func_Fuyin, Func_GodEquip, Func_Xiulian } from '../../ids/functions';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { Skip_ChangeProfessionSrc, Skip_ChangeProUp } from '../../ids/skips';
import type { Button, Group, Image, Label, Parts } from '../../platform/ui/controls';
import { EquipmentTypeList } from '../equip/slots';
import type { FcCell } from '../FcCell';
import { RoleMgr } from '../RoleMgr';
import { AwakeGoldEquipMgr } from './AwakeGoldEquipMgr';
import { AwakeGoldEquipUtil } from './AwakeGoldEquipUtil';
import type { AwakeSlotCell } from './AwakeSlotCell';

const FIGURE_SCALE = 1.2;
/** The stage is narrow and high: the kun swims over the title. */
const KUN = { x: -80, y: 200 };
/**
 * Each entry names its button by the field on the page, and both the tap binding and the dot
 * registration look it up that way. A new system therefore needs a field of the same name declared
 * below. Only the entry with data opens its panel at a certain tab.
 */
const systems = [
  { button: 'fuyinBtn', func: Func_Fuyin, panel: Panel.Panel_FuyinUI, dotType: Badge.Fuyin, data: undefined },
  {
    button: 'godEquipBtn',
    func: Func_GodEquip,
    panel: Panel.Panel_GodEquipUI,
    dotType: Badge.ProfessionGodEquip,
    data: { tabType: Tab_Awake },
  },
  { button: 'faxiangBtn', func: Func_Faxiang, panel: Panel.Panel_FaxiangUI, dotType: Badge.Faxiang, data: undefined },
  { button: 'xiulianBtn', func: Func_Xiulian, panel: Panel.Panel_XiulianUI, dotType: Badge.Xiulian, data: undefined },
] as const;
/**
 * The check runs at the tap, so a system that opens while the page is up can be entered without
 * binding again.
 */
function openSystem({ func, panel, data }: (typeof systems)[number]): void {
  if (FuncUtil.checkFuncOpen(func)) openPanel(panel, data);
}

/** Whatever moves the capacity or fills the slots. */
const EQUIPS_CHANGE = [
  Net.NetMsg_PLAYER_onPlayerUpgrade,
  Net.NetMsg_EQUIPMENT_onEquipmentCreate,
  Net.NetMsg_AUX2_Active,
  Net.NetMsg_AUX2_FaxiangComprehend,
  Net.NetMsg_AUX2_Upgrade,
  Net.NetMsg_FUYIN_onFuyinInfoNty,
  Net.NetMsg_XIULIAN_Upgrade,
  Net.NetMsg_XIULIAN_onXiulianNty,
  Net.NetMsg_AUX2_onAux2InfoNty,
  Net.NetMsg_AUX2_onFaxiangBookNty,
  Net.NetMsg_GODEQUIP_onGodEquipInfoNty,
  Net.NetMsg_BAG_onItemChange,
  Net.NetMsg_GODEQUIP_GodEquipAwakeUp,
  'AwakeGoldEquipNty',
] as const;

/** The awakened equipment of the role, and the ways to the other systems that its new profession opens. */
export class SubChangeProfessionUI extends PanelUILayer {
  readonly pskinName = 'subChangeProfessionUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_CHANGEPROFESSION_RoleTransfer]; // on a special map the page outlives the change
  declare titleImg: Image;
  declare mcGrp: Group;
  declare equipCompList: Parts<AwakeSlotCell, 10>;
  declare fcComp?: FcCell;
  /** Shown while no awakened piece is worn. */
  declare noEquipGrp: Group;
  /** Part of that group; shown until the role has changed its profession. */
  declare transferBtn?: Button;
  declare equipAllBtn: Button;
  declare fuyinBtn: Button;
  declare godEquipBtn: Button;
  declare faxiangBtn: Button;
  declare xiulianBtn: Button;
  declare sourceLabel1: Label;
  declare sourceLabel2: Label;
  private readonly figure = new McCompGrp(RoleMgr.ins().getProfession());

  protected override initCommon(): void {
    this.bindTap(this.equipAllBtn, () => this.equipAll());
    this.bindPanel(this.transferBtn, Panel.Panel_ChangeProfessionSelUI);
    for (const system of systems) this.bindTap(this[system.button], () => openSystem(system));
    this.bindLink(this.sourceLabel1, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_ChangeProUp), false);
    this.bindLink(this.sourceLabel2, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_ChangeProfessionSrc), false);
    // Slots count from 1 and the component list from 0, so slot 1 uses index 0. The same shift is
    // needed wherever a slot is looked up here.
    for (const slot of EquipmentTypeList) this.bindTap(this.equipCompList[slot - 1], () => this.openSlot(slot), false);
    this.figure.setJinglingOffset(AuxJinglingCfg.JINGLING_OFFSET_X_UI5, AuxJinglingCfg.JINGLING_OFFSET_Y_UI5);
    this.figure.setKunOffset(KUN.x, KUN.y);
    this.figure.standIn(this.mcGrp, FIGURE_SCALE);
  }

  protected override regNetMsgHdlrs(): void {
    // These handlers skip the figure and the title. A message that should alter those belongs in
    // redrawsOn instead.
    for (const id of EQUIPS_CHANGE) this.addNetMsgHdlr(id, () => this.refreshEquips()); // on a special map the page outlives the change
  }
  protected override regDots(): void {
    this.regDot(Badge.ChangeProfessionEquipAll, this.equipAllBtn);
    for (const { button, dotType } of systems) this.regDot(dotType, this[button]);
  }

  protected override refresh(): void {
    // The title depends on the profession, so it is set here and not in refreshEquips.
    this.titleImg.source = lettering(AwakeGoldEquipUtil.getChangeProfessionTitleImgStr(RoleMgr.ins().getProfession()));
    this.figure.refresh(CommonUtil.userInfo2RoleSkinDatas(RoleMgr.ins().getSelfUserInfo()));
    this.refreshEquips();
  }
  private refreshEquips(): void {
    for (const slot of EquipmentTypeList) this.equipCompList[slot - 1].show(slot);
    UIUtil.setFcComp(this.fcComp, AwakeGoldEquipUtil.calcChangeProfessionFc());
    // This also brings back the button that equipAll hides, but only while some piece can still be
    // put on.
    this.equipAllBtn.visible = AwakeGoldEquipUtil.canEquipAny();
    // The group shows at a count of 0 and goes away with the first worn piece, and the transfer
    // button inside it goes with it.
    this.noEquipGrp.visible = !AwakeGoldEquipMgr.ins().getAwakeGoldEquipedCount();
    // The button is optional in the skin, hence the check.
    if (this.transferBtn) this.transferBtn.visible = !RoleMgr.ins().hasChangeProfession();
  }

  /** The worn piece, else one that waits in the bag, else where pieces come from. */
  private openSlot(slot: number): void {
    const worn = AwakeGoldEquipMgr.ins().getEquipedByType(slot);
    const waiting = AwakeGoldEquipMgr.ins().getStrongestEquipByType(slot);
    if (worn) openPanel(Panel.Panel_AwakeGoldEquipDetailedTipUI, { itemId: worn.itemId });
    else if (waiting) openPanel(Panel.Panel_AwakeGoldEquipTipUI, { itemId: waiting.itemId });
    else SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_ChangeProfessionSrc);
  }
  equipAll(): void {
    // Hidden straight away, so that a second tap does not send the same pieces again; the next
    // refreshEquips decides whether it returns.
    this.equipAllBtn.visible = false;
    const infos = [];
    for (const slot of EquipmentTypeList) {
      const piece = AwakeGoldEquipMgr.ins().getCanEquipable(slot);
      // Slots without a suitable piece are left out of the request and do not flash.
      if (!piece) continue;
      // The key is the slot, counted from 1, and the value is the id of the piece itself, not the
      // itemId that the tip panels take.
      infos.push({ ck: slot, cv: piece.id });
      flash(this.equipCompList[slot - 1]);
    }
    const answered = (): void => this.refreshEquips();
    // The same callback is passed twice, so that either way of ending redraws the slots and
    // settles whether the hidden button shows again.
    this.requestMsg(Net.NetMsg_EQUIP_ChangeProfessionEquipAll, { infos }, answered, answered);
  }
}
