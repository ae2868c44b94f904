/*
 * Keeps a scrolling list in which the levels of the chosen type are inserted right after its
 * button. init must run once before the rest, since it stores the panel and the callbacks and
 * makes the type buttons. show then rebuilds the order of the rows, and reveal relies on the gems
 * that show stored. Taps go out through the callbacks, and the owner answers by calling show
 * again.
 */
import type { AnyPanel } from '../../../app/PanelUILayer';
import { bindTap } from '../../../boot/touch';
import { revealRow, SCROLL_DIR_DOWN, scrollDirV } from '../../../common/uiScroll';
import { Ev_Scroll } from '../../../platform/events';
import { withProps } from '../../../platform/withProps';
import { Button, Component, type Group, Image, type Scroller } from '../../../platform/ui/controls';
import { ArmourGemCfg } from './ArmourGemCfg';

interface Parts {
  downBtn: Button;
  types: readonly number[];
  gems: (type: number) => readonly number[];
  /** The gem has something to do. */
  lit: (gem: number) => boolean;
  pickedType: (type: number) => void;
  pickedGem: (gem: number) => void;
}
/** Rows that the column shows at once. */
const IN_VIEW = 9;
/**
 * With a height of 60 and a STEP of 66, 6 remain between two buttons.
 */
const BUTTON = { width: 160, height: 60 };
/** From one button to the next. */
const STEP = 66;
const SET_MARK = { source: '276yixiangqian', x: -22, y: -18, width: 76, height: 47 };

/** The kinds of gems below each other; under the chosen one stand its levels. */
export class GemTypeColumn extends Component {
  declare scroller: Scroller;
  declare grp: Group;
  private panel!: AnyPanel;
  private parts!: Parts;
  private typeBtns: Button[] = [];
  /**
   * A pool by position, filled on demand and reused for whichever type is chosen.
   */
  private readonly levelBtns: Button[] = [];
  private shownGems: readonly number[] = [];
  private readonly setImg = new Image();

  init(panel: AnyPanel, parts: Parts): void {
    // Must be set before the buttons are made, because newBtn adds a dot through this.panel.
    this.panel = panel;
    this.parts = parts;
    this.typeBtns = parts.types.map((type) => {
      const button = this.newBtn('btnSkin02x26', () => parts.pickedType(type));
      button.label = ArmourGemCfg.ins().getNameByType(type);
      return button;
    });
    withProps(this.setImg, { ...SET_MARK, touchEnabled: false, includeInLayout: false });
    bindTap(parts.downBtn, () => scrollDirV(this.scroller, SCROLL_DIR_DOWN));
    panel.addDotImg(parts.downBtn);
    this.grp.on(Ev_Scroll, () => this.refreshDownDot());
  }
  private newBtn(skinName: string, tapped: () => void): Button {
    const button = withProps(new Button(), { skinName, ...BUTTON });
    bindTap(button, tapped);
    this.panel.addDotImg(button);
    return button;
  }
  private levelBtn(at: number): Button {
    // The handler looks the gem up at the time of the tap. A button made at position 2 for one
    // type thus picks the third gem of the type shown later.
    return (this.levelBtns[at] ??= this.newBtn('armour_gem_lv_btnSkin', () => this.parts.pickedGem(this.shownGems[at])));
  }

  /** `setGem`: the one in armour, 0 for none. */
  show(typeSel: number, gemSel: number, setGem: number): void {
    const { types, gems } = this.parts;
    this.shownGems = gems(typeSel);
    // Buttons are taken out and added again, as the levels have to stand between two types.
    this.grp.removeChildren();
    types.forEach((type, i) => {
      this.showType(this.typeBtns[i], type, type === typeSel);
      if (type === typeSel) this.shownGems.forEach((gem, at) => this.showLevel(this.levelBtn(at), gem, gem === gemSel));
    });
    this.markSet(setGem);
    this.refreshDownDot();
  }
  /** The chosen type comes into view, with those of its levels that fit below it. */
  reveal(typeSel: number): void {
    const rows = this.parts.types.length + this.shownGems.length;
    const at = this.parts.types.indexOf(typeSel);
    // The last level is revealed first and the type second, so the type wins when both do not fit.
    // With type 2 and 10 levels, row 12 is revealed, then row 2. Only the chosen type is unfolded,
    // so its row equals its index.
    revealRow(this.scroller, at + this.shownGems.length, rows);
    revealRow(this.scroller, at, rows);
  }
  private showType(button: Button, type: number, sel: boolean): void {
    button.enabled = !sel;
    this.grp.addChild(button);
    this.panel.switchDotImg(button, this.isTypeLit(type));
  }
  private showLevel(button: Button, gem: number, sel: boolean): void {
    button.label = ArmourGemCfg.ins().getName(gem);
    button.enabled = !sel;
    this.grp.addChild(button);
    this.panel.switchDotImg(button, this.parts.lit(gem));
  }
  /** The last level bears no mark. */
  private markSet(setGem: number): void {
    // The mark may still sit on a pooled button that now shows another gem.
    this.setImg.removeSelf();
    const at = this.shownGems.indexOf(setGem);
    if (at >= 0 && at < this.shownGems.length - 1) this.levelBtns[at].addChild(this.setImg);
  }
  private isTypeLit(type: number): boolean {
    return this.parts.gems(type).some(this.parts.lit);
  }

  /** Some kind below those in view has something to do. */
  private refreshDownDot(): void {
    // Scrolled by 140, first is 2, so the types from index 11 on are checked.
    const first = Math.floor(this.grp.scrollV / STEP);
    const below = this.parts.types.slice(first + IN_VIEW);
    this.panel.switchDotImg(
      this.parts.downBtn,
      below.some((one) => this.isTypeLit(one)),
    );
  }
}
