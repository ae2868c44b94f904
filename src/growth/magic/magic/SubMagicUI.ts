/*
 * Draws the page for the single level of magic and asks the server for steps on it. A redraw reads
 * level, exp and attributes from MagicMgr and the limits from MagicCfg, so the page keeps no copy
 * of them. Steps come through the inherited panel code, which reaches the server by way of send;
 * its reply is drawn before that code is told. A bag change redraws just the price, and only for
 * the item that magic costs.
 */
import { StepPanel } from '../../../common/growth/StepPanel';
import { show } from '../../../common/item/cellParts';
import { standOwnFigure } from '../../../common/model/ownFigure';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_magic } from '../../../ids/auxTypes';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import { Panel_AuxSkinUI, Panel_MagicDetailUI } from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import type { Button, Group, Image, Label, ProgressBar } from '../../../platform/ui/controls';
import { attrText } from './attrTexts';
import { magicLine } from './lines';
import { MagicCfg } from './MagicCfg';
import { MagicMgr } from './MagicMgr';
import { showExp } from './showExp';

/** Raises the magic level, and leads to the magic skins. */
export class SubMagicUI extends StepPanel {
  readonly pskinName = 'subMagicUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_MAGIC_onMagicInfoNty, Net.NetMsg_MAGIC_onMagicSkinInfoNty, Net.NetMsg_AUX_huanhuaSkin];
  declare descBtn: Button;
  declare detailBtn: Button;
  declare skinBtn: Button;
  declare mcGrp: Group;
  declare lvLabel: Label;
  declare attrLabel: Label;
  declare nextAttrLabel: Label;
  declare maxLvLabel: Label;
  declare expBar: ProgressBar;
  declare costGrp: Group;
  declare costLabel: Label;
  declare costImg: Image;
  protected override readonly descKey = 'magic_desc';
  protected override readonly descSound = Sound_BtnTap;
  protected readonly line = magicLine;
  /**
   * The value carries no meaning: magicLine ignores the id it is given.
   */
  protected readonly lineId = 0;
  protected override readonly buying = { backToBound: 'never' } as const;
  protected override readonly goldFirst = false;
  /**
   * Set in initCommon, so refresh must not run before that has finished.
   */
  private refreshFigure!: () => void;

  protected get costParts(): { label: Label; img: Image } {
    return { label: this.costLabel, img: this.costImg };
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.detailBtn, Panel_MagicDetailUI);
    this.bindPanel(this.skinBtn, Panel_AuxSkinUI, { auxType: AuxType_magic });
    this.refreshFigure = standOwnFigure(this.mcGrp);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => {
      if (itemId === MagicCfg.ins().getMagicUpItemId()) this.refreshCost();
    });
  }
  protected override regDots(): void {
    this.regDot(Badge.MagicSkin, this.skinBtn);
  }

  protected override refresh(): void {
    const cfg = MagicCfg.ins();
    const mgr = MagicMgr.ins();
    const lv = mgr.getMagicLv();
    // A level beyond the table counts as the top too, so no price or next level is offered for it.
    const isTop = lv >= cfg.getMagicMaxLv();
    this.lvLabel.text = String(lv);
    // False counts the exp gathered inside the level as well; true, used for the next level below,
    // counts only finished levels. The difference between both labels is thus what is still to be
    // gained.
    this.attrLabel.htmlText = attrText(mgr.getMagicAttrs(lv, false));
    this.nextAttrLabel.htmlText = isTop ? '' : attrText(mgr.getMagicAttrs(lv + 1, true));
    show(!isTop, this.nextAttrLabel, this.costGrp);
    show(isTop, this.maxLvLabel);
    showExp(this.expBar, mgr.getMagicExp(), cfg.getMagicUpExp(lv), isTop);
    this.refreshCost();
    this.refreshFigure();
  }

  protected send(_buysMissing: boolean, replied: (reply: { status?: unknown }) => void, refused: () => void): void {
    const done = (reply: { status?: unknown }): void => {
      // The redraw goes first, so the bar already shows the new exp when the effect plays on it
      // and when the step code goes on.
      this.refresh();
      if (reply.status) UIUtil.playupgradeExpEff(this.expBar);
      replied(reply);
    };
    this.requestMsg(Net.NetMsg_MAGIC_Up, { costType: this.steps.payment.kind }, done, refused);
  }
}
