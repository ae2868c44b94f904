/*
 * Shows two strips of prizes, supreme and top grade, each with a description and a link to its
 * rules. All of it comes from the config for the activity and plan fixed at construction; the
 * player's own progress plays no part.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { CommomBagItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { openPanel } from '../../../common/openPanel';
import { Activity_HefuLianyao } from '../../../ids/activities';
import { Panel_SysDescScrollerUI } from '../../../ids/panels';
import type { Label, Scroller } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import { HefuLianyaoCfg } from './HefuLianyaoCfg';

const COLUMNS = 5;

/** The prizes that the refining pot hides for the luckiest of all servers. */
export class HefuLianyaoKuafuUI extends PanelUILayer<{ activityId?: number } | void> {
  readonly pskinName = 'hefuLianyaoKuafuUISkin';
  declare bgComp: BgComp;
  declare bestScroller: Scroller;
  declare jipinScroller: Scroller;
  declare bestDescLabel: Label;
  declare jipinDescLabel: Label;
  /** The way to the rules for each kind. */
  declare bestDetailLabel: Label;
  declare jipinDetailLabel: Label;
  private readonly activityId = this.data?.activityId ?? Activity_HefuLianyao;
  /**
   * Needs activityId, so the order of these two fields matters.
   */
  private readonly plan = act(this.activityId).plan();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // Set as htmlText so that markup in the text takes effect instead of showing as characters.
    this.bestDescLabel.htmlText = SN.GS('hefu_lianyao_best_reward_tip');
    this.jipinDescLabel.htmlText = SN.GS('hefu_lianyao_jipin_reward_tip');
    this.bindRules(this.bestDetailLabel, 'zhizunbaowu_desc');
    this.bindRules(this.jipinDetailLabel, 'jipinbaowu_desc');
  }
  protected override refresh(): void {
    const { activityId, plan } = this;
    const cfg = HefuLianyaoCfg.ins();
    // Brings both kinds into the one shape that the strips take, with the name hidden.
    const entry = (itemId: number, itemCount: number) => ({ itemId, itemCount, hideName: true });
    const look = { ir: CommomBagItem_IR, irsn: 'reward_item25', columns: COLUMNS, gap: 8 };
    // The ids are rows of the display table, not items; item and amount are looked up for each.
    const best = cfg.getBestDisplayIds(plan, activityId).map((id) => entry(cfg.getBestItemId(id), cfg.getBestItemCount(id)));
    // Reads the same columns as the line above; only the type by which the ids were filtered sets
    // the two kinds apart.
    const jipin = cfg.getJipinDisplayIds(plan, activityId).map((id) => entry(cfg.getJipinItemId(id), cfg.getJipinItemCount(id)));
    rewardStrip(this.bestScroller, best, look);
    rewardStrip(this.jipinScroller, jipin, look);
  }
  /**
   * Links a label to the help text for the current plan and its days. Start jipinbaowu_desc, plan
   * 3 and first day 8 give the key jipinbaowu_desc3_8, so a text must exist under exactly that
   * name. The day is 1 when the plan has no prizes on show.
   */
  private bindRules(label: Label, start: string): void {
    const { activityId, plan } = this;
    // A function, so the day is looked up at the tap and not while the panel is being set up.
    const key = (): string => `${start}${plan}_${HefuLianyaoCfg.ins().getDisplayOpenDay(plan, activityId)}`;
    this.bindLink(label, () => openPanel(Panel_SysDescScrollerUI, { key: key() }));
  }
}
