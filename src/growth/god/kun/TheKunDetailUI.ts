/*
 * Shows what one kun gives, split by source, together with its total capacity. `refresh` asks
 * TheKunMgr and TheKunCfg for the attribute pairs of each source, and `listed` turns them into one
 * text. The panel keeps no numbers of its own, so a redraw is enough to bring it up to date.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { attrLine } from '../../../common/growth/attrLines';
import { type AttrPair, sumAttrs } from '../../../common/growth/fcSums';
import { SN } from '../../../boot/SN';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_THEKUN_onKunInfoNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { TheKunCfg } from './TheKunCfg';
import { TheKunMgr } from './TheKunMgr';

/** What a kun gives, by where it comes from. */
export class TheKunDetailUI extends PanelUILayer<{ kunId: number }> {
  readonly pskinName = 'theKunDetailUISkin';
  protected override readonly redrawsOn = [NetMsg_THEKUN_onKunInfoNty, 'KunPillNty'];
  declare bgComp?: BgComp;
  declare nameLabel: Label;
  declare fcComp: FcCell;
  declare puzzleLabel: Label;
  declare lvLabel: Label;
  declare abilityLabel: Label;
  declare skillLabel: Label;
  declare illusLabel: Label;
  declare pillLabel: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
  }
  protected override refresh(): void {
    const cfg = TheKunCfg.ins();
    const mgr = TheKunMgr.ins();
    const { kunId } = this.data;
    // For an inactive illusion getSkinAttrs answers with what activating it would give, so without
    // this filter the list would show attributes that the player does not have yet.
    const skins = cfg.getSkinIds(kunId).filter((skinId) => mgr.isSkinActive(kunId, skinId));
    this.nameLabel.text = cfg.getKunNameById(kunId);
    UIUtil.setFcComp(this.fcComp, mgr.getTotalFc(kunId));
    this.puzzleLabel.htmlText = listed(mgr.getPuzzleAttrs(kunId));
    this.lvLabel.htmlText = listed(mgr.getLvAttrs(kunId));
    this.abilityLabel.htmlText = listed(mgr.getAbilityAttrs(kunId));
    // The same condition as in getSkillFc, so the line and the total capacity agree on a kun that
    // is not active.
    this.skillLabel.htmlText = listed(mgr.isActive(kunId) ? [cfg.getSkillAttr(kunId, mgr.getAbilityLv(kunId))] : []);
    this.illusLabel.htmlText = listed(skins.flatMap((skinId) => mgr.getSkinAttrs(kunId, skinId)));
    this.pillLabel.htmlText = listed(mgr.getPillAttrs(kunId));
  }
}

/** The attributes as lines, each type once. */
function listed(attrs: readonly AttrPair[]): string {
  // The filter drops pairs without a type or value, such as the [0, 0] of a level without a skill,
  // or the three pill pairs while no pill is eaten. If nothing is left, the joined text is empty
  // and the word for none takes its place.
  const lines = sumAttrs(attrs)
    .filter(([type, value]) => type && value)
    .map((attr) => attrLine(attr, { sep: '+' }));
  return lines.join('　') || SN.GS('wu');
}
