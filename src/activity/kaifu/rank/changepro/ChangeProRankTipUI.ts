/*
 * Fills five labels with the fc of five growth systems and a sixth with their sum. Nothing is
 * kept: initCommon asks each system once and writes the texts, so the numbers are those of that
 * moment.
 */
import { PanelUILayer } from '../../../../app/PanelUILayer';
import { getFcValueStr } from '../../../../common/uiFormat';
import { FaxiangUtil } from '../../../../growth/aux2/faxiang/FaxiangUtil';
import { GodEquipMgr } from '../../../../growth/god/equip/GodEquipMgr';
import type { Label } from '../../../../platform/ui/controls';
import { AwakeGoldEquipUtil } from '../../../../role/profession/AwakeGoldEquipUtil';
import { FuyinUtil } from '../../../../role/profession/FuyinUtil';
import { XiulianUtil } from '../../../../role/profession/XiulianUtil';

/** What the score in the race of the changed professions is made of. */
export class ChangeProRankTipUI extends PanelUILayer {
  readonly pskinName = 'changeProRankTipUISkin';
  /**
   * The labels are declared without being initialised, so these lines create no fields that could
   * overwrite what is already stored under the names.
   */
  declare faxiangFcLabel: Label;
  declare awakeEquipFcLabel: Label;
  declare godEquipFcLabel: Label;
  declare fuyinFcLabel: Label;
  declare xiulianFcLabel: Label;
  declare totalScoreLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
    const parts = [
      [this.faxiangFcLabel, FaxiangUtil.getFaxiangTotalFc()],
      [this.awakeEquipFcLabel, AwakeGoldEquipUtil.getAwakeGoldEquipFc()],
      [this.godEquipFcLabel, GodEquipMgr.ins().getGodEquipAwakeTotalFc()],
      [this.fuyinFcLabel, FuyinUtil.calFc()],
      [this.xiulianFcLabel, XiulianUtil.calFc()],
    ] as const;
    for (const [label, fc] of parts) label.text = getFcValueStr(fc);
    // Adds the raw numbers, not the formatted texts; a further pair in the list above enters its
    // label and this sum alike.
    this.totalScoreLabel.text = getFcValueStr(parts.reduce((sum, [, fc]) => sum + fc, 0));
  }
}
