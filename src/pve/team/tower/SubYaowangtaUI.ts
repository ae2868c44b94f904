import { PanelUILayer } from '../../../app/PanelUILayer';
import { FuncCfg } from '../../../app/FuncCfg';
import { openPanel } from '../../../common/openPanel';
import { Ev_Resize } from '../../../platform/events';
import { clamp } from '../../../platform/math';
import { Func_Yaoshendian } from '../../../ids/functions';
import { Panel_YaoshendianUI, Panel_YaowangtaTeamUI } from '../../../ids/panels';
import type { Button, Group, Scroller } from '../../../platform/ui/controls';
import { Tab_Yaowangta } from '../../adventure/adventureTabs';
import { SubYaowangtaTowerDifficultUI, SubYaowangtaTowerUI } from './SubYaowangtaTowerUI';
import { YaoshendianMgr } from './YaoshendianMgr';
import { YaowangtaCfg } from './YaowangtaCfg';
import { YaowangtaMgr } from './YaowangtaMgr';

const EASY = 1;
const DIFFICULT = 2;

/** The towers of the demon kings one above the other, and the way to their shrine. */
export class SubYaowangtaUI extends PanelUILayer<{ tabType?: number; guanqiaId?: number } | void> {
  readonly pskinName = 'subYaowangtaUISkin';
  declare towerScroller: Scroller;
  declare towerGrp: Group;
  declare yaoshendianBtn: Button;
  private totalHeight = 0;

  protected override initCommon(): void {
    this.towerScroller.scrollPolicyH = 'off';
    this.initTowers();
    this.yaoshendianBtn.visible = FuncCfg.ins().isVisible(Func_Yaoshendian);
    this.bindTap(this.yaoshendianBtn, () => {
      if (YaoshendianMgr.ins().checkCanYSDBattle()) openPanel(Panel_YaoshendianUI, {});
    });
    this.after(0, () => this.autoOpen());
  }
  /** The difficult towers stand on top of the easy ones once those are passed. */
  private initTowers(): void {
    const difficult = YaowangtaMgr.ins().isDifGuanqiaOpen() ? this.put(DIFFICULT, new SubYaowangtaTowerDifficultUI()) : undefined;
    const easy = this.put(EASY, new SubYaowangtaTowerUI());
    this.towerGrp.on(Ev_Resize, () => this.placeTowers(easy, difficult));
    this.towerScroller.validateNow();
  }
  /** Places the towers; as soon as their skins are there the role's own tower comes into view. */
  private placeTowers(easy: SubYaowangtaTowerUI, difficult?: SubYaowangtaTowerDifficultUI): void {
    const above = difficult?.getTotalHeight() ?? 0;
    const total = above + easy.getTotalHeight();
    if (this.totalHeight === total) return;
    this.totalHeight = total;
    easy.y = above;
    const tower = YaowangtaMgr.ins().getCurBigId();
    const page = (tower > YaowangtaCfg.EASY_GUANQIA_COUNT && difficult) || easy;
    const { height } = this.towerScroller;
    this.towerGrp.scrollV = clamp(page.y + page.getTowerItemPosY(tower) - height / 2, 0, Math.max(total - height, 0));
  }
  private put<Page extends SubYaowangtaTowerUI | SubYaowangtaTowerDifficultUI>(tabType: number, page: Page): Page {
    this._subLayers.set(tabType, page);
    this.towerGrp.addChild(page);
    page.buildSkin(); // it tells its height
    return page;
  }
  /** Leads back to the tower of the last fight. */
  private autoOpen(): void {
    const { tabType, guanqiaId } = this.data ?? {};
    if (tabType === Tab_Yaowangta && guanqiaId) openPanel(Panel_YaowangtaTeamUI, { big_id: YaowangtaMgr.ins().getBigIdAfter(guanqiaId) });
  }
}
