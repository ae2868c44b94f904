/*
 * Edits one motion and plays it as a made-up battle of one attack. The motion arrives by message
 * from the panel that lists them; its values are read from the table into rows, and only the apply
 * buttons write them back. The rows for special actions depend on the chosen side list and on the
 * action selected in it, so a change in either one refreshes what hangs below it. Settings for
 * previews are static, which lets the settings panel change them and the scene read them without
 * holding this panel.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { UILayerParam } from '../../boot/UILayerParam';
import { LocalMsg_BEditor_ShowGrid, LocalMsg_BEditor_SkillActChange, LocalMsg_Battle_Start } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { Ev_Change } from '../../platform/events';
import { outside } from '../../platform/outside';
import { keepStatics } from '../../platform/single';
import {
  ArrayCollection,
  type Button,
  type Group,
  Label,
  type List,
  type Parts,
  type RadioButton,
  RadioButtonGroup,
  type TextInput,
} from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import type { Side } from '../battleRecord';
import { getPos } from '../standGrid';
import { RecordKind } from '../unitKinds';
import { PARTICLE_KEY, SKILL_NAME } from './attrDescs';
import { BEResultMaker } from './BEResultMaker';
import { type AttrData, BESkillSerialize } from './BESkillSerialize';
import { type AttrRow, BEditorUI_SkillAttr_IR } from './SkillAttrRow';

/**
 * Stand positions for each side, so a full grid has 30 labels.
 */
const PLACES = 15;

/** Changes how attacks look, and plays them. For developers. */
export class BEditorUI extends PanelUILayer {
  /** The side that attacks. */
  static group: Side = 1;
  /**
   * Units on the side that is attacked; the attacking side has one.
   */
  static tar_count = 3;
  /** So many of them are hit, from that position on. */
  static beatked_count = 1;
  /**
   * Counts from 1. With side 2 attacked, whose ids start at 11, position 2 and three hits strike
   * the ids 12, 13 and 14.
   */
  static tar_position = 1;
  /** Behind the stage, 0 for none. */
  static map_id = 1;
  static showgrid = false;
  static showmount = false;
  static showwing = false;
  /** Both lists of special actions, by the side whose attacks show them. */
  static readonly BESpActType = { PARTICLE_GRP_A: 1, PARTICLE_GRP_B: 2 } as const;

  readonly pskinName = 'beditorUISkin';
  declare skillBtn: Button;
  declare skillLabel: Label;
  declare actorTypeEdit: TextInput;
  declare actorIdEdit: TextInput;
  declare actorBtn: Button;
  declare actorGrp: Group;
  declare effectBtn: Button;
  declare settingBtn: Button;
  declare posBtn: Button;
  declare previewBtn: Button;
  declare exportBtn: Button;
  declare gridGrp: Group;
  declare showSkillAttrBtn: Button;
  declare showSpActBtn: Button;
  declare skillAttrGrp: Group;
  declare skillAttrList: List<AttrRow>;
  declare applySkillAttrBtn: Button;
  declare spActGrp: Group;
  declare spActRadioList: Parts<RadioButton, 2>;
  declare spActList: List<{ label: string }>;
  declare spActAttrList: List<AttrRow>;
  declare addSpActBtn: Button;
  declare delSpActBtn: Button;
  declare applySpActBtn: Button;
  /** The motion being edited, -1 for none. */
  skillActID = -1;
  actorType = RecordKind.Player;
  actorId = 1;
  /**
   * Which of the two lists is shown and edited; it is independent of the side that attacks in
   * previews.
   */
  spActType: number = BEditorUI.BESpActType.PARTICLE_GRP_A;

  protected override initCommon(): void {
    this.bindPanel(this.skillBtn, Panel.Panel_BESkillUI);
    this.bindPanel(this.effectBtn, Panel.Panel_BEEffectUI);
    this.bindPanel(this.settingBtn, Panel.Panel_BESettingUI);
    this.bindPanel(this.posBtn, Panel.Panel_BattlePosUI);
    this.bindTap(this.previewBtn, () => this.onPreviewBtnTab());
    // The text is made from the table, so values typed but not yet applied are not in the file.
    this.bindTap(this.exportBtn, () => outside.saveFile('skillact.json', BESkillSerialize.ins().exportText()));
    this.adaptScreen();
    this.initActor();
    this.initSkillAttrGrp();
    this.initSpActGrp();
    this.showGrid(BEditorUI.showgrid);
  }
  /**
   * Reads everything again from the table, so values that were typed but not applied are lost.
   */
  protected override refresh(): void {
    this.skillLabel.text = this.skillActID < 0 ? '' : `${this.skillActID}:${BESkillSerialize.ins().readSkillAttr(this.skillActID, SKILL_NAME)}`;
    this.refreshSkillAttrList();
    this.refreshSpActList();
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_BEditor_SkillActChange, ({ id }) => {
      // An id without a row, such as one just removed, turns into -1. The other methods then need
      // to test only for a negative number.
      this.skillActID = BESkillSerialize.ins().hasSkillAct(id) ? id : -1;
      this.refresh();
    });
    this.addLocalMsgListener(LocalMsg_BEditor_ShowGrid, ({ visible }) => this.showGrid(visible));
  }
  /** In the middle of a wide screen, as the stage is; the grid counts from the screen's corner. */
  override adaptScreen(): void {
    // With a width of 1600 and a default of 1280 the panel moves to 160, and the grid to -160
    // inside it, which puts the grid back at 0 on the screen.
    this.x = (UILayerParam.LOGIC_WIDTH - UILayerParam.DEF_LOGIC_WIDTH) / 2;
    this.gridGrp.x = -this.x;
  }

  /** The kind of the unit as battle records number it, and which one of the kind. */
  private initActor(): void {
    const { actorGrp, actorTypeEdit, actorIdEdit } = this;
    this.bindTap(this.actorBtn, () => (actorGrp.visible = !actorGrp.visible));
    actorGrp.visible = false;
    actorTypeEdit.text = String(this.actorType);
    actorIdEdit.text = String(this.actorId);
    actorTypeEdit.on(Ev_Change, () => (this.actorType = Number(actorTypeEdit.text)));
    actorIdEdit.on(Ev_Change, () => (this.actorId = Number(actorIdEdit.text)));
  }
  /** Stand positions with their numbers. */
  private showGrid(visible: boolean): void {
    // Starts from an empty group each time, so showing the grid twice does not double the labels.
    for (const old of this.gridGrp.children.slice()) old.removeSelf();
    if (visible) for (const side of [1, 2] as const) for (let pos = 1; pos <= PLACES; pos++) this.gridGrp.addChild(placeLabel(side, pos));
  }

  private initSkillAttrGrp(): void {
    useAttrRows(this.skillAttrList);
    this.bindTap(this.showSkillAttrBtn, () => this.showGrp(this.skillAttrGrp));
    this.bindTap(this.applySkillAttrBtn, () => {
      if (this.skillActID < 0) return;
      // Each row carries the record it was made from, and those records are what gets written.
      BESkillSerialize.ins().writeSkillAttrList(this.skillActID, edited(this.skillAttrList));
      this.refresh();
    });
    // Also hides the group of special actions, so the panel opens with just one of the two.
    this.showGrp(this.skillAttrGrp);
  }
  private initSpActGrp(): void {
    useAttrRows(this.spActAttrList);
    const kinds = new RadioButtonGroup();
    // The values 1 and 2 match BESpActType and are passed on as the side whose list is read.
    this.spActRadioList.forEach((radio, i) => withProps(radio, { value: i + 1, group: kinds }));
    // Set before the listener is added, so this first choice does not refresh lists that are still
    // being set up.
    kinds.selectedValue = this.spActType;
    kinds.on(Ev_Change, () => {
      this.spActType = Number(kinds.selectedValue);
      this.refreshSpActList();
    });
    this.spActList.irsn = 'beditor_skilllist01';
    this.spActList.on(Ev_Change, () => this.refreshSpActAttrList());
    this.bindTap(this.showSpActBtn, () => this.showGrp(this.spActGrp));
    this.bindTap(this.addSpActBtn, () => this.addSpAct());
    this.bindTap(this.delSpActBtn, () => this.delSpAct());
    this.bindTap(this.applySpActBtn, () => this.applySpAct());
  }
  /**
   * The two groups take turns; showing one hides the other.
   */
  private showGrp(shown: Group): void {
    for (const grp of [this.skillAttrGrp, this.spActGrp]) grp.visible = grp === shown;
  }

  private refreshSkillAttrList(): void {
    show(this.skillAttrList, this.skillActID < 0 ? [] : BESkillSerialize.ins().readSkillAttrList(this.skillActID));
  }
  private refreshSpActList(): void {
    const actions = this.skillActID < 0 ? [] : BESkillSerialize.ins().getParticles(this.skillActID, this.spActType);
    // An action without a particle name gets a dash, so its row can still be seen and tapped.
    this.spActList.dp = new ArrayCollection(actions.map((action) => ({ label: String(action[PARTICLE_KEY]) || '-' })));
    // The attributes below belong to the selected action, so they have to follow whenever the list
    // is replaced.
    this.refreshSpActAttrList();
  }
  private refreshSpActAttrList(): void {
    // Nothing selected means -1, and the attribute list is then emptied.
    const index = this.spActList.selectedIndex;
    show(this.spActAttrList, index < 0 ? [] : BESkillSerialize.ins().readParticleAttrList(this.skillActID, index, this.spActType));
  }

  private addSpAct(): void {
    if (this.skillActID < 0) return;
    BESkillSerialize.ins().addParticle(this.skillActID, this.spActType);
    this.refreshSpActList();
  }
  private delSpAct(): void {
    const index = this.spActList.selectedIndex;
    // Both checks are needed: without a motion there is no list, and an index of -1 would remove
    // the last action.
    if (this.skillActID < 0 || index < 0) return;
    BESkillSerialize.ins().delParticle(this.skillActID, index, this.spActType);
    this.refreshSpActList();
  }
  private applySpAct(): void {
    const index = this.spActList.selectedIndex;
    if (this.skillActID < 0 || index < 0) return;
    const values = edited(this.spActAttrList);
    BESkillSerialize.ins().writeParticleAttrList(this.skillActID, index, values, this.spActType);
    // Replaces just this row, not the whole collection as refreshSpActList does. The record is
    // found by using the key as an index, so the records have to be in the order of their keys.
    this.spActList.dp!.replaceItemAt({ label: values[PARTICLE_KEY].attrVal || '-' }, index);
    // Shows the values as the table now gives them, for example after text that is no number was
    // typed into a number field.
    this.refreshSpActAttrList();
  }

  onPreviewBtnTab(): void {
    // Without a motion there is nothing to play, so the user is told and no message is sent.
    if (this.skillActID < 0) return SN.AMT('please sel skill');
    const { group, tar_count, tar_position, beatked_count } = BEditorUI;
    const unit = { type: this.actorType, id: this.actorId };
    const opponent = { type: RecordKind.Monster, id: this.getDefMonId() };
    // The first place is for side 1, whoever attacks. The edited unit is the attacker, so it takes
    // the second place when side 2 attacks.
    const [own, other] = group === 1 ? [unit, opponent] : [opponent, unit];
    SN.DLM(LocalMsg_Battle_Start, BEResultMaker.genBattleResult(own, other, this.skillActID, group, tar_count, tar_position, beatked_count));
  }
  /** Whom previews attack. */
  private getDefMonId(): number {
    // Takes the first key that is a number other than 0, which passes over keys such as "tblkeys".
    // A table that is absent or has no such key gives 0.
    return Number(Object.keys(SN.CNF('monster') ?? {}).find(Number) ?? 0);
  }
}
keepStatics(BEditorUI);

function useAttrRows(list: List<AttrRow>): void {
  list.irsn = 'beditor_attrlist01';
  list.ir = BEditorUI_SkillAttr_IR;
}
/** Values of the same kind change in place, so that the list stays where it was scrolled to. */
function show(list: List<AttrRow>, values: readonly AttrData[]): void {
  // The record travels with its row, so that edited can later collect the same objects from the
  // list.
  const rows = values.map((attrData) => ({ key: attrData.attrDesc.name, val: attrData.attrVal, attrData }));
  // An equal number of rows counts as the same kind. The first call finds no collection yet and
  // therefore makes one.
  if (list.dp?.length !== rows.length) list.dp = new ArrayCollection(rows);
  else rows.forEach((row, i) => list.dp!.replaceItemAt(row, i));
}
/**
 * A list that was never filled gives no records.
 */
const edited = (list: List<AttrRow>): AttrData[] => (list.dp?.source ?? []).map(({ attrData }) => attrData);

function placeLabel(side: Side, pos: number): Label {
  // The label starts 20 left of and 10 above the stand position, which brings its text roughly
  // over it: a position at 300, 200 puts the label at 280, 190.
  const { x, y } = getPos(side, pos);
  return withProps(new Label(), {
    text: `${side}-${pos}`,
    size: 20,
    bold: true,
    stroke: 1,
    textColor: side === 1 ? 0x8fe8c6 : 0xffb36b,
    x: x - 20,
    y: y - 10,
  });
}
