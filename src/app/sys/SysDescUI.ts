import type { Image, Label } from '../../platform/ui/controls';
import { PanelUILayer } from '../PanelUILayer';
import { SysDescCfg } from './SysDescCfg';

/** A text by its key; without one the panel keeps what its skin says. */
abstract class DescPanel extends PanelUILayer<{ key: string }> {
  declare titleLabel: Label;
  declare descLabel: Label;
  protected abstract readonly maxLines: number;

  protected override initCommon(): void {
    const cfg = SysDescCfg.ins();
    const id = cfg.getSysDescIdByKey(this.data.key);
    if (!id) return;
    this.titleLabel.htmlText = cfg.getSysDescTitle(id);
    this.descLabel.htmlText = cfg.getLines(this.data.key, this.maxLines).join('\n');
    this.fitToText();
  }
  protected fitToText(): void {}
}

interface Frame {
  frame: number;
  /** Of the text. */
  height?: number;
  width?: number;
  /** How far it moves up, the frame itself perhaps less. */
  up: number;
  frameUp?: number;
}

/** The help of a panel in a frame as high as its text; a tap closes it. */
export class SysDescUI extends DescPanel {
  static readonly MAX_DESC_COUNT = 20;
  static readonly DESC_LINE_NUMBER = 10;
  static readonly BGIMG_MIN_HEIGHT = 401;
  static readonly GUILDWAR_REMOVE_DIS = 100;
  static readonly SHENYIN_REMOVE_DIS = 70;
  static readonly TXDY_REMOVE_DIS = 100;
  readonly pskinName = 'sysDescUISkin';
  protected readonly maxLines = SysDescUI.MAX_DESC_COUNT;
  declare bgImg: Image;
  declare leftImg: Image;
  declare rightImg: Image;

  protected override initCommon(): void {
    super.initCommon();
    this.closesOnTap(this);
  }
  protected override fitToText(): void {
    const frame = frames[this.data.key];
    if (frame) this.setFrame(frame);
    else this.growFrame();
  }
  private setFrame({ frame, height, width, up, frameUp = up }: Frame): void {
    this.bgImg.height = frame;
    if (height) this.descLabel.height = height;
    if (width) this.descLabel.width = width;
    this.bgImg.y -= frameUp;
    for (const part of [this.titleLabel, this.descLabel, this.leftImg, this.rightImg]) part.y -= up;
  }
  private growFrame(): void {
    const more = this.descLabel.numLines - SysDescUI.DESC_LINE_NUMBER;
    if (more > 0) this.bgImg.height = SysDescUI.BGIMG_MIN_HEIGHT + LINE_HEIGHT * more;
  }
}
const LINE_HEIGHT = 28;

const guildWar: Frame = { frame: 650, height: 530, up: SysDescUI.GUILDWAR_REMOVE_DIS };
/** Texts that need more room than the others. */
const frames: Readonly<Record<string, Frame>> = {
  kuafufight_desc: guildWar,
  guildwar_desc: guildWar,
  shenyin_shenzhen_desc: { frame: 520, width: 445, up: SysDescUI.SHENYIN_REMOVE_DIS, frameUp: SysDescUI.SHENYIN_REMOVE_DIS - 10 },
  txdy_desc: { frame: 700, height: 600, up: SysDescUI.TXDY_REMOVE_DIS },
};

/** The same for long texts, which scroll; a tap beside them closes it. */
export class SysDescScrollerUI extends DescPanel {
  static readonly MAX_DESC_COUNT = 84;
  readonly pskinName = 'sysDescScrollerUISkin';
  protected readonly maxLines = SysDescScrollerUI.MAX_DESC_COUNT;
  declare bkImg: Image;

  protected override initCommon(): void {
    super.initCommon();
    this.closesOnTap(this.bkImg);
  }
}
