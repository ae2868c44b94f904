import { DotUtil } from '../../../app/dot/DotUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { openPanel } from '../../../common/openPanel';
import { playFloatUpOrDownEff } from '../../../common/uiMotion';
import { NetMsg_DUNGEON_onYaoshenShrinesNty } from '../../../ids/netMessages';
import { Panel_Shop, Panel_YaoshendianTeamUI } from '../../../ids/panels';
import { Shop_Yaoshendian } from '../../../ids/shops';
import type { Button, Parts } from '../../../platform/ui/controls';
import { HJXBUtil } from '../../../pvp/crossserver/hjxb/HJXBUtil';
import { RoleMgr } from '../../../role/RoleMgr';
import { ShopTab_Yaoshendian } from '../../../shop/base/playShopTabs';
import type { ShrineChapterCell } from './ShrineChapterCell';
import { YaoshendianCfg } from './YaoshendianCfg';
import { YaoshendianMgr } from './YaoshendianMgr';

/** How the role's mark goes up and down. */
const BOB = { dy: 10, ms: 600 };

/** The chapters of the demon shrine. */
export class YaoshendianUI extends PanelUILayer<{ guanqia_id?: number; after_view_report?: boolean } | void> {
  readonly pskinName = 'yaoshendianUISkin';
  protected override readonly redrawsOn = [NetMsg_DUNGEON_onYaoshenShrinesNty];
  declare bgComp: BgComp;
  declare shopBtn: Button;
  declare chapterItemList: Parts<ShrineChapterCell>;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.addDotImg(this.shopBtn);
    this.switchDotImg(this.shopBtn, DotUtil.isPlayShopDotActive(Shop_Yaoshendian));
    this.bindTap(this.shopBtn, () => {
      this.hideDotImg(this.shopBtn);
      openPanel(Panel_Shop, { tabType: ShopTab_Yaoshendian });
    });
    this.chapterItemList.forEach((chapter, i) => {
      playFloatUpOrDownEff(chapter.curGrp, BOB.dy, BOB.ms);
      this.bindTap(chapter, () => this.enter(i + 1));
    });
    this.after(0, () => this.autoOpen());
  }
  protected override refresh(): void {
    const current = YaoshendianMgr.ins().getCurBigId();
    this.chapterItemList.forEach((chapter, i) => {
      const isCurrent = i + 1 === current && !YaoshendianMgr.ins().hasPassAllGuanqia();
      chapter.nameLabel.text = YaoshendianCfg.ins().getBigGuanqiaName(i + 1);
      chapter.passImg.visible = i + 1 <= current && !isCurrent;
      chapter.lockGrp.visible = i + 1 > current;
      chapter.curGrp.visible = isCurrent;
      chapter.roleImg.source = HJXBUtil.getMiniMapRoleImgStr(RoleMgr.ins().getProfession());
    });
  }

  private enter(bigId: number): void {
    const name = YaoshendianCfg.ins().getBigGuanqiaName(bigId - 1);
    if (bigId > YaoshendianMgr.ins().getCurBigId()) SN.AMT(SN.GS('ysd_enter_tip').replace('PARAM', () => name));
    else openPanel(Panel_YaoshendianTeamUI, { big_id: bigId });
  }
  /** Leads on after a fight to the next stages, after a report to the one that it was about. */
  private autoOpen(): void {
    const { guanqia_id, after_view_report } = this.data ?? {};
    if (!guanqia_id) return;
    if (after_view_report) openPanel(Panel_YaoshendianTeamUI, { big_id: YaoshendianCfg.ins().getBigId(guanqia_id), guanqia_id });
    else openPanel(Panel_YaoshendianTeamUI, { big_id: YaoshendianMgr.ins().getBigIdAfter(guanqia_id) });
  }
}
