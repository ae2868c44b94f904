/*
 * Draws one bond of a list and sends the request that activates it. The data is only the bond's
 * id; texts, state and members are looked up from the family each time the data changes.
 * Subclasses supply the family, the member cell and the wording of the condition.
 */
import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import { show } from '../../common/item/cellParts';
import * as UIUtil from '../../common/UIUtil';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';
import { effectLines, effectText } from './effects';
import { canBond, isReady, type JibanFamily } from './families';
import type { JibanMember, JibanMemberCell } from './JibanMemberCell';

/** Pixels of the row without the words of its effects, and of each line of those. */
const HEAD = 222;
/**
 * Has to match the height of a line in effLabel, or rows with many effects overlap or gape.
 */
const LINE = 26;

/** A bond: its members, what it gives, and the button that activates it. */
export abstract class JibanGroupRow extends PanelRow<number> {
  declare nameLabel: Label;
  /** The item that stands for the bond. */
  declare itemImg: Image;
  declare fcLabel: Label;
  /** Tells how the bond is activated. */
  declare descLabel: Label;
  declare effLabel: Label;
  declare activeBtn: Button;
  declare hasActImg: Image;
  declare dotImg: Image;
  declare auxScroller: Scroller;
  protected abstract readonly family: JibanFamily;
  protected abstract readonly memberClass: new () => JibanMemberCell;
  private readonly members = new ArrayCollection<JibanMember>();

  /** All that the bond gives, as markup. */
  getActEffStr(jibanId: number): string {
    return effectText(this.family, jibanId);
  }

  protected override onUIComplete(): void {
    super.onUIComplete();
    // The id is read at the tap and not when binding, since a row can be given another bond later.
    this.bindTap(this.activeBtn, () => this.requestOnce(this.family.request, { jibanId: this.data }));
    const rows = { dp: this.members, ir: this.memberClass, irsn: 'jiban_member_item', layout: new HorizontalLayout({ gap: 8 }) };
    // Bound once; dataChanged then only replaces the source of the collection.
    this.bindList(this.auxScroller, rows);
  }
  override dataChanged(): void {
    const jibanId = this.data;
    const { family } = this;
    const cfg = family.cfg();
    const ready = isReady(family, jibanId);
    const active = family.mgr().isActiveById(jibanId);
    const itemId = cfg.getItemId(jibanId);
    this.nameLabel.text = cfg.getName(jibanId);
    this.fcLabel.text = `${SN.GS('fc')}+${cfg.getFc(jibanId)}`;
    // An item id of 0 means that the bond has no item, so no icon is looked up.
    this.itemImg.source = itemId ? BagCfg.ins().getItemIconUrl(itemId) : '';
    this.descLabel.text = this.condition(jibanId);
    this.effLabel.htmlText = this.getActEffStr(jibanId);
    // Three lines of effects give 222 + 26 * 3 = 300 pixels.
    this.height = HEAD + LINE * effectLines(family, jibanId);
    // Button and image share one flag, so just one of them shows.
    show(!active, this.activeBtn);
    show(active, this.hasActImg);
    show(ready, this.dotImg);
    this.activeBtn.touchEnabled = ready;
    // Touch and colour follow separate tests: isReady lets the button take taps, canBond keeps it
    // from being grey.
    UIUtil.setGrey(this.activeBtn, !canBond(family, jibanId));
    // Each member carries the bond's id too, because its cell judges the level against that bond.
    this.members.source = cfg.getMemberIds(jibanId).map((id) => ({ id, jibanId }));
  }
  protected abstract condition(jibanId: number): string;
}
