/*
 * Shows the souls of one shenmo and raises the selected one, by single taps or in an automatic
 * run. The host supplies the controls, the soul cells and callbacks, and `use.auxId()` is asked
 * again at each use, so the view follows a host that switches to another shenmo. Both ways of
 * raising pass through `yhUp`, which checks the bag, sends one request and redraws on the reply;
 * `AutoUpgrade` repeats it as its step. The constructor binds taps and sets the run buttons but
 * draws no soul, so the host has to call `refresh` for the first picture.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { FuncUtil } from '../../../app/FuncUtil';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { requestWhile } from '../../../boot/NetMsgHdlr';
import { bindTap } from '../../../boot/touch';
import { AutoUpgrade } from '../../../common/growth/AutoUpgrade';
import { showEnd } from '../../../common/growth/showEnd';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { AutoUpState_Ready } from '../../../ids/autoUpStates';
import { AuxType_yijieshenmo } from '../../../ids/auxTypes';
import { NetMsg_AUX2_ShenmoYinghunUpgrade } from '../../../ids/netMessages';
import { Panel_Aux2PillUI, Panel_SubYinghunDetailUI, Panel_YijieshenmoTacticsUI } from '../../../ids/panels';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { Aux2Mgr } from '../Aux2Mgr';
import type { AttrVal } from '../attrVals';
import type { Aux2YiJieShenMoCfg } from './Aux2YiJieShenMoCfg';
import type { Aux2YiJieShenMoMgr } from './Aux2YiJieShenMoMgr';
import { Dot_Soul, Dot_TacticsPanel } from './dotKinds';
import type { YinghunCell } from './YinghunCell';

/**
 * Controls that the host must own under these names, since the view finds them by property and
 * creates none itself.
 */
export interface YinghunParts {
  yhUpgradeGrp: Group;
  /** Takes the place of the upgrade for a soul that the shenmo does not have yet. */
  notUnlockLabel: Label;
  /** The price with its caption. */
  yhCostGrp?: Group;
  costImg: Image;
  countLabel: Label;
  upBtn: Button;
  autoUpBtn: Button;
  cancelUpBtn: Button;
  souCntlLabel: Label;
  tacticsBtnGrp: Group;
  tacticsDotImg: Image;
  yhDetailBtn: Button;
  pillBtn: Button;
  yhFcComp: FcCell;
}
/**
 * What differs between hosts: which shenmo is meant, how attributes are laid out, and how the
 * raise buttons are lit.
 */
interface Use {
  auxId: () => number;
  /** Attributes now and at the next level; at the top the next ones are only there to say so. */
  showAttrs: (now: readonly AttrVal[], next: readonly AttrVal[], isTop: boolean) => void;
  /** The two buttons that raise the soul. */
  lightUpBtns: (lit: boolean) => void;
}

/** The souls of one shenmo, which rise with an item of their own, in a panel or on a tab. */
export class YinghunView {
  /**
   * Id of the selected soul, not its position in `souls`; it starts as the first id of the config.
   */
  selSoulId: number;
  private readonly auto: AutoUpgrade;

  constructor(
    private readonly panel: AnyPanel & YinghunParts,
    private readonly souls: readonly YinghunCell[],
    private readonly use: Use,
  ) {
    [this.selSoulId] = this.soulIds;
    // The first step of a run speaks up when items are short; later steps are quiet, so a run that
    // uses up the bag ends without a tip or a shop panel. `auto` has to be set before `bind`,
    // which reads `auto.running` through `refreshAutoBtns`.
    this.auto = new AutoUpgrade({ step: (first) => this.yhUp(!first), panel, changed: () => this.refreshAutoBtns() });
    this.bind();
  }
  private get cfg(): Aux2YiJieShenMoCfg {
    return Aux2Mgr.ins().getCfg(AuxType_yijieshenmo);
  }
  private get mgr(): Aux2YiJieShenMoMgr {
    return Aux2Mgr.ins().getMgr(AuxType_yijieshenmo);
  }
  private get soulIds(): readonly number[] {
    return this.cfg.getAllYingHunIds();
  }
  private get isTop(): boolean {
    return this.mgr.isYinghunMaxLevel(this.use.auxId(), this.selSoulId);
  }

  private bind(): void {
    const { panel, use } = this;
    bindTap(panel.upBtn, () => this.yhUp());
    bindTap(panel.autoUpBtn, () => this.auto.start());
    bindTap(panel.cancelUpBtn, () => this.auto.stop());
    bindTap(panel.tacticsBtnGrp, () => openPanel(Panel_YijieshenmoTacticsUI, { auxId: use.auxId() }));
    bindTap(panel.yhDetailBtn, () => openPanel(Panel_SubYinghunDetailUI, { auxId: use.auxId() }));
    bindTap(panel.pillBtn, () => FuncUtil.checkFuncOpenInShenhe() && openPanel(Panel_Aux2PillUI, { auxType: AuxType_yijieshenmo }));
    // Cells and ids are paired by position: the cell at index 1 selects the second id of the
    // config. The order of `souls` must therefore match `getAllYingHunIds`.
    this.souls.forEach((cell, i) => bindTap(cell, () => this.selSoulTab(this.soulIds[i])));
    this.refreshAutoBtns();
  }
  private selSoulTab(soulId: number): void {
    // A tap on the soul already selected must not end its running upgrade.
    if (soulId === this.selSoulId) return;
    this.selSoulId = soulId;
    // A run raises whatever `selSoulId` names, so without this stop it would go on with the newly
    // chosen soul and spend items on it.
    this.stop();
    this.refresh();
  }
  /** Ends an automatic run. */
  stop(): void {
    this.auto.stop();
  }

  /**
   * Redraws everything but the run buttons, which change through the `changed` callback of `auto`.
   * The upgrade group is filled even while the soul is locked; it is merely hidden then.
   */
  refresh(): void {
    const { panel, mgr, cfg, selSoulId: soulId } = this;
    const auxId = this.use.auxId();
    const isOpen = mgr.isYinghunUnlock(auxId, soulId);
    show(isOpen, panel.yhUpgradeGrp);
    show(!isOpen, panel.notUnlockLabel);
    panel.notUnlockLabel.text = SN.GS('yjsm_yinghun_limit').replace('NUM', String(cfg.getYinghunUnlockLevel(soulId)));
    panel.souCntlLabel.htmlText = UIUtil.fontTag(UIUtil.GREEN_COLOR1_STR, String(mgr.getYinghunTotalSoulCnt(auxId)));
    this.refreshSouls();
    this.refreshUpgradeGrp();
    this.refreshFc();
    this.refreshDots();
  }
  refreshFc(): void {
    UIUtil.setFcComp(this.panel.yhFcComp, this.mgr.getYinghunTotalFc(this.use.auxId()));
  }
  private refreshSouls(): void {
    this.souls.forEach((cell, i) => {
      const soulId = this.soulIds[i];
      const lv = this.mgr.getYinghunLv(this.use.auxId(), soulId);
      cell.soulImg.source = this.cfg.getYinghunIcon(soulId);
      // Stage and level within the stage are both derived from the one stored level `lv`.
      cell.lvLabel.text = this.cfg.getYinghunStage(soulId, lv) + SN.GS('chong') + this.cfg.getYinghunLevel(soulId, lv) + SN.GS('ji');
      show(soulId === this.selSoulId, cell.selImg);
    });
  }
  private refreshUpgradeGrp(): void {
    const { mgr, cfg, panel, selSoulId: soulId } = this;
    const auxId = this.use.auxId();
    const lv = mgr.getYinghunLv(auxId, soulId);
    const itemId = mgr.getYinghunUpgradeItemId();
    const held = BagMgr.ins().getItemCountByItemId(itemId);
    // The price belongs to the step from `lv` to `lv + 1`, so it is looked up with the present
    // level.
    const need = cfg.getYinghunCost(soulId, lv);
    // At the top `lv + 1` lies past the last level; `isTop` goes along so that the host can show a
    // notice in place of the next values.
    this.use.showAttrs(mgr.getYinghunAttrs(auxId, soulId, lv), mgr.getYinghunAttrs(auxId, soulId, lv + 1), this.isTop);
    panel.costImg.source = BagCfg.ins().getItemIconUrl(itemId);
    const text = `${held}/${need}`;
    // Green marks a price that is covered: 5 held of 5 gives a green "5/5", while 4 of 5 leaves
    // "4/5" in the label's own colour.
    panel.countLabel.htmlText = held >= need ? UIUtil.fontTag(UIUtil.GREEN_COLOR1_STR, text) : text;
    showEnd(this.isTop, [panel.yhCostGrp, panel.costImg, panel.countLabel], [panel.upBtn, panel.autoUpBtn]);
  }
  /**
   * Start and cancel share the state of the run, so exactly one of them is visible at a time.
   */
  private refreshAutoBtns(): void {
    show(!this.auto.running, this.panel.autoUpBtn);
    show(this.auto.running, this.panel.cancelUpBtn);
  }
  refreshDots(): void {
    const auxId = this.use.auxId();
    // While the panel pauses its badges each one counts as unlit, the light on the raise buttons
    // included. The tactics badge is asked for without a soul id because it concerns the shenmo as
    // a whole.
    const isLit = (kind: number, soulId?: number): boolean =>
      !this.panel.isPauseRefreshDots() && DotUtil.isYijieshenmoDotActive(auxId, kind, false, soulId);
    this.souls.forEach((cell, i) => show(isLit(Dot_Soul, this.soulIds[i]), cell.dotImg));
    show(isLit(Dot_TacticsPanel), this.panel.tacticsDotImg);
    this.use.lightUpBtns(isLit(Dot_Soul, this.selSoulId));
  }

  /** A push of the souls. Between two steps it ends a run. */
  settled(): void {
    // Only the ready state ends the run; a push that arrives in another state, such as while a
    // reply is awaited, just redraws.
    if (this.auto.state === AutoUpState_Ready) this.auto.stop();
    this.refresh();
  }
  /** One level; false when nothing was sent. */
  private yhUp(quiet = false): boolean {
    // Keeps a tap or a step from sending a second request while `auto` asks to wait.
    if (this.auto.makesWait) return false;
    const { mgr, cfg, selSoulId: index } = this;
    const typeId = this.use.auxId();
    const itemId = mgr.getYinghunUpgradeItemId();
    const need = cfg.getYinghunCost(index, mgr.getYinghunLv(typeId, index));
    // Zero or less means the price is covered. With a price of 5 and 3 in the bag, 2 are missing
    // and the source panel opens for 2; with 8 in the bag the result is -3 and the upgrade goes
    // on.
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    if (missing > 0) {
      if (quiet) return false;
      SN.AMT(BagCfg.ins().getItemName(itemId) + SN.GS('aux_item_count_not_enough'));
      ShopUtil.openItemSrcOrBuyUI(itemId, missing);
      return false;
    }
    // A price of 0 counts as the end too. It passes the check above with any number held, so it
    // has to be caught here before a request goes out.
    if (this.isTop || !need) {
      SN.AMTK('yjsm_yinghun_maxLv');
      return false;
    }
    // Taken before sending, so that `auto` already waits when the reply comes. Both outcomes below
    // must call `replied`.
    const replied = this.auto.awaitReply();
    const done = (): void => {
      // The top is judged after the reply: going from level 8 to 9 with a top of 10 lets a run
      // continue, reaching 10 ends it.
      replied(!this.isTop);
      this.refresh();
    };
    requestWhile(
      () => !this.panel.closed,
      NetMsg_AUX2_ShenmoYinghunUpgrade,
      { typeId, index },
      done,
      () => replied(false),
    );
    // Sets the pause before the next step of a run; a single tap passes here as well.
    this.auto.tick = UIUtil.AUTO_UPGRADE_INTERVAL;
    return true;
  }
}
