import { PanelRow } from '../../../app/PanelRow';
import { LocalMsgDispatcher } from '../../../boot/LocalMsgDispatcher';
import { show } from '../../../common/item/cellParts';
import { initTujianCardItem1, initTujianDecomposeCardItem1, type TujianCard } from '../../../common/item/uiTujianCell';
import { openPanel } from '../../../common/openPanel';
import { addParticleToGrp, removeParticleFromGrp } from '../../../common/uiEffect';
import { setGrey } from '../../../common/uiTouch';
import { LocalMsg_TUJIAN_SelCard } from '../../../ids/localMessages';
import { NetMsg_TUJIAN_TuJianActive } from '../../../ids/netMessages';
import { Panel_TujianCardTipUI, Panel_TujianUpStarUI } from '../../../ids/panels';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { Tab_Album, Tab_Decompose, Tab_UpStar } from './tabs';
import { TujianMgr } from './TujianMgr';

export interface CardEntry {
  id: number;
  tabType: number;
  /** The card's place in the list: the highest number stands first. */
  order: number;
  /** The card that has just been activated, until its effect has been played. */
  tmpActiveCardId: number;
  /** Cleared as soon as the effect has been played. */
  tmpDecompose?: boolean;
  alpha: number;
}

const ACTIVATED = 'UI_128';
const TAKEN_APART = 'UI_129';

/** A card on one of the album's pages. */
export class TujianCardItem_IR extends PanelRow<CardEntry> implements TujianCard {
  declare bgImg: Image;
  declare iconImg: Image;
  declare nameLabel: Label;
  declare fcLabel: Label;
  /** The word before it, where the skin has one. */
  declare fcTitleLabel?: Label;
  declare typeImg: Image;
  declare starImg: Image;
  declare starLabel: Label;
  declare titleImg: Image;
  declare selectImg: Image;
  declare activeBtn: Button;
  declare dotImg: Image;
  /** The card whose activation this cell has shown. */
  private playedId = 0;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bgImg.aett(() => this.choose());
    this.bindTap(this.activeBtn, () => this.requestOnce(NetMsg_TUJIAN_TuJianActive, { cardId: this.data.id }));
  }
  private choose(): void {
    const { id, tabType } = this.data;
    LocalMsgDispatcher.ins().dispatchMsg(LocalMsg_TUJIAN_SelCard, { selectId: id });
    if (tabType === Tab_Album) openPanel(Panel_TujianCardTipUI, { id });
    if (tabType === Tab_UpStar) openPanel(Panel_TujianUpStarUI, { id });
  }

  override dataChanged(): void {
    const { id, tabType } = this.data;
    show(id === TujianMgr.ins().getSelectCardId(), this.selectImg);
    this.playEffects();
    if (tabType === Tab_Decompose) initTujianDecomposeCardItem1(id, this);
    else initTujianCardItem1(id, this);
    this.refreshAlpha();
    this.refreshState();
  }
  /** Plays the effect of an activation. It goes on through the redraw that the spent items cause at once. */
  private playEffects(): void {
    const { data } = this;
    if (data.id !== this.playedId) removeParticleFromGrp(this, ACTIVATED);
    if (data.tabType === Tab_Album && data.tmpActiveCardId === data.id) {
      data.tmpActiveCardId = -1;
      this.playedId = data.id;
      addParticleToGrp(this, ACTIVATED, 0, 0, ACTIVATED);
    }
    if (data.tabType === Tab_Decompose && data.tmpDecompose) {
      data.tmpDecompose = undefined;
      addParticleToGrp(this, TAKEN_APART, 0, 0, TAKEN_APART);
    }
  }
  /** The effects of the cell stay as bright as they are. */
  private refreshAlpha(): void {
    const { iconImg, bgImg, nameLabel, fcLabel, typeImg, starImg, starLabel, activeBtn, dotImg, titleImg } = this;
    const alpha = this.data.tabType === Tab_Decompose ? this.data.alpha : 1;
    for (const part of [iconImg, bgImg, nameLabel, fcLabel, typeImg, starImg, starLabel, activeBtn, dotImg, titleImg]) part.alpha = alpha;
    if (this.fcTitleLabel) this.fcTitleLabel.alpha = alpha;
  }
  private refreshState(): void {
    const { id, tabType } = this.data;
    const inactive = tabType === Tab_Album && !TujianMgr.ins().isTujianActive(id);
    const canActivate = inactive && TujianMgr.ins().canTujianActive(id);
    show(!inactive, this.starLabel, this.starImg);
    setGrey(this.iconImg, inactive);
    show(canActivate, this.activeBtn);
    show(canActivate || (tabType === Tab_UpStar && TujianMgr.ins().canTujianUpStar(id)), this.dotImg);
  }
}
