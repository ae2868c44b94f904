/*
 * Shows the names of the particle systems in a list and plays the selected one in the middle of a
 * group. A tap on a row and a search both end in the same display step. With a value to replace,
 * the panel first searches for the current one, and confirming puts the chosen name into its text
 * field and its record. Without such data it only lets one look, and confirming just closes it.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { Ev_Change } from '../../platform/events';
import { ArrayCollection, type Button, type Group, type List, type TextInput } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import type { AttrData } from './BESkillSerialize';

/** The value that the chosen effect replaces. */
interface Wanted {
  val: string;
  edit: TextInput;
  attrData: AttrData;
}
const ROW_HEIGHT = 30;
const SEARCH_DELAY = 100;

/** All particle systems, to look at or to pick one. */
export class BEEffectUI extends PanelUILayer<Wanted | void> {
  readonly pskinName = 'beeffectUISkin';
  declare closeBtn: Button;
  declare confirmBtn: Button;
  declare searchEdit: TextInput;
  declare searchBtn: Button;
  declare effectList: List<string>;
  declare effectGrp: Group;
  /**
   * Sorted once and used both as the rows and for searching, so an index found here is also the
   * row's index in the list.
   */
  private readonly names = [...IntfcProxy.getPSFtry().getManifest()].toSorted();

  protected override initCommon(): void {
    this.bindTap(this.closeBtn, () => this.close());
    this.bindTap(this.confirmBtn, () => this.confirm());
    this.bindTap(this.searchBtn, () => this.search(this.searchEdit.text));
    this.effectList.irsn = 'beditor_effectlist01';
    this.effectList.dp = new ArrayCollection(this.names);
    this.effectList.on(Ev_Change, () => this.showEffect());
    const { data } = this;
    if (!data) return;
    this.after(SEARCH_DELAY, () => {
      this.searchEdit.text = data.val;
      this.search(data.val);
    });
  }
  /**
   * Takes the first name that contains the text, with upper and lower case distinct. An empty text
   * or one without a match leaves the selection and the shown effect as they are.
   */
  private search(text: string): void {
    const index = text ? this.names.findIndex((name) => name.includes(text)) : -1;
    if (index < 0) return;
    // Row 12 starts at 30 * 12 = 360; the height of the content caps the result.
    this.effectList.scrollV = Math.min(ROW_HEIGHT * index, this.effectList.contentHeight);
    this.effectList.selectedIndex = index;
    this.showEffect();
  }
  private showEffect(): void {
    const { effectGrp, effectList } = this;
    // Goes through a copy, because removing a child changes the list being walked.
    for (const old of effectGrp.children.slice()) old.removeSelf();
    const effect = SN.PSC(effectList.selectedItem!);
    effectGrp.addChild(withProps(effect, { x: effectGrp.width / 2, y: effectGrp.height / 2 }));
  }
  private confirm(): void {
    const { selectedItem: name } = this.effectList;
    this.close();
    if (this.data && name) this.data.edit.text = this.data.attrData.attrVal = name;
  }
}
