import { show } from '../../../common/item/cellParts';
import { type Image, ItemRenderer } from '../../../platform/ui/controls';
import { Aux2Mgr } from '../Aux2Mgr';

/** A companion that can be called; a tap tells of it. */
export abstract class CalledCompanion_IR extends ItemRenderer<number> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare preciousImg: Image;
  protected abstract readonly auxType: number;

  /** Tells of the companion as it is when it has just been called. */
  protected abstract openTip(): void;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.iconImg.aett(() => this.openTip());
  }
  override dataChanged(): void {
    const cfg = Aux2Mgr.ins().getCfg(this.auxType);
    this.bgImg.source = cfg.getQualityImg(this.data);
    this.iconImg.source = cfg.getIconUrl(this.data);
    this.baseImg.source = cfg.getQualityBaseImg(this.data);
    show(cfg.isPrecious(this.data), this.preciousImg);
  }
}
