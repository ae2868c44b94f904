import { PanelUILayer } from '../app/PanelUILayer';
import { SysFuncSkipCfg } from '../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../app/sys/SysFuncSkipUtil';
import { show } from '../common/item/cellParts';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../ids/auxTypes';
import { ArrayCollection, type Image, type Label, type Scroller } from '../platform/ui/controls';
import { TileLayout } from '../platform/ui/layouts';
import { PetGroupItem_IR } from './PetGroupItem_IR';

const COLUMNS = 5;
const GAPS = { horizontalGap: 13, verticalGap: 5 };

const furtherRows = (tujianId: number): number => Math.ceil(Aux2Mgr.ins().getCfg(AuxType_pet).getIdsByTujianId(tujianId).length / COLUMNS) - 1;
/** The height of a group; 0 for one without pets. */
export function petGroupHeight(tujianId: number): number {
  const rows = furtherRows(tujianId);
  return rows < 0 ? 0 : PetGroupUI.PET_GROUP_MIN_HEIGH + rows * PetGroupUI.PET_ADD_HEIGH;
}

/** Pets that are found in the same way. */
export class PetGroupUI extends PanelUILayer<{ tujianId: number }> {
  readonly pskinName = 'petGroupUISkin';
  /** The height of a group with one row, and of each further row. */
  static readonly PET_GROUP_MIN_HEIGH = 180;
  static readonly PET_ADD_HEIGH = 115;
  declare bgImg: Image;
  declare descLabel: Label;
  declare srcLabel: Label;
  declare petScroller: Scroller;

  protected override initCommon(): void {
    const { tujianId } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_pet);
    const skipId = cfg.getTujianSkipId(tujianId);
    const dp = new ArrayCollection([...cfg.getIdsByTujianId(tujianId)]);
    this.bindList(this.petScroller, {
      dp,
      ir: PetGroupItem_IR,
      irsn: 'pet_item02',
      layout: new TileLayout({ requestedColumnCount: COLUMNS, ...GAPS }),
    });
    this.petScroller.scrollPolicyH = this.petScroller.scrollPolicyV = 'off';
    for (const part of [this.bgImg, this.petScroller, this]) part.height += furtherRows(tujianId) * PetGroupUI.PET_ADD_HEIGH;
    this.descLabel.text = cfg.getTujianDesc(tujianId);
    show(SysFuncSkipCfg.ins().getIsSkip(skipId) !== 0, this.srcLabel);
    this.bindLink(this.srcLabel, () => SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(skipId)));
  }
}
