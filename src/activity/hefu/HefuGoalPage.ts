import type { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { openPanel } from '../../common/openPanel';
import { Panel_SysDescUI } from '../../ids/panels';
import type { Label } from '../../platform/ui/controls';
import { ClaimTab } from '../base/ClaimTab';
import { HefuScoreStrip } from './HefuScoreStrip';

/** A page with rewards for goals; the pages after a merge of servers differ in little but their names. */
export abstract class HefuGoalPage extends ClaimTab {
  protected abstract readonly look: { skin: string; row: new () => ClaimRow_IR; rowSkin: string };

  protected override getSkinName(): string {
    return this.look.skin;
  }
  protected override getItemIR(): new () => ClaimRow_IR {
    return this.look.row;
  }
  protected override getItemSkinName(): string {
    return this.look.rowSkin;
  }
}

/** Its rewards raise the player's score. */
export abstract class HefuScorePage extends HefuGoalPage {
  /** Leads to the rules. */
  declare descLabel: Label;
  declare scoreLabel: Label;
  protected abstract get rulesKey(): string;
  /** Whether a claim can change the score. */
  protected get scores(): boolean {
    return true;
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.descLabel, () => openPanel(Panel_SysDescUI, { key: this.rulesKey }));
    new HefuScoreStrip(this, this.scoreLabel, () => this.scores);
  }
}
