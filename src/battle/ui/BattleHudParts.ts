import { PanelUILayer } from '../../app/PanelUILayer';
import type { Payload } from '../../app/localPayloads';
import type { SceneNode } from '../../platform/SceneNode';
import type { Button, CheckBox, Group, Image, Label, ProgressBar, TextInput } from '../../platform/ui/controls';

/** What the skin of the battle HUD is made of, and what its sections use of the panel. */
export abstract class BattleHudParts extends PanelUILayer {
  /** Of the battle that is shown; -1 before the first one. */
  fight_type = -1;
  fight_param1 = 0;
  /** How far what stands at the lower edge has given way to the open chat strip. */
  raised = 0;

  declare topGrp: Group;
  declare roundGrp: Group;
  declare roundLabel: Label;
  declare speedImg: Image;
  declare effectGrp: Group;
  // what is fought for
  declare descGrp: Group;
  declare titleLabel: Label;
  declare descLabel: Label;
  declare timeGrp: Group;
  declare timeLabel: Label;
  // a boss that many hurt, or a town's wall
  declare bossGrp: Group;
  declare bossHpBar: ProgressBar;
  declare bossImg: Image;
  declare townNameImg: Image;
  declare rankGrp: Group;
  declare rankNameLabel1: Label;
  declare rankNameLabel2: Label;
  declare rankNameLabel3: Label;
  declare rankNameLabel4: Label;
  declare rankNameLabel5: Label;
  declare rankHurtLabel1: Label;
  declare rankHurtLabel2: Label;
  declare rankHurtLabel3: Label;
  declare rankHurtLabel4: Label;
  declare rankHurtLabel5: Label;
  declare selfHurtLabel: Label;
  declare selfRankLabel: Label;
  // stars for a quick win
  declare starGrp: Group;
  declare starBar: ProgressBar;
  declare starImg1: Image;
  declare starImg2: Image;
  declare starImg3: Image;
  declare starImg4: Image;
  declare starImg5: Image;
  declare starImg6: Image;
  // ways out, and on
  declare skipBtn: Button;
  declare autoSkipGrp: Group;
  declare autoSkipCheck: CheckBox;
  declare exitBtn: Button;
  declare petCaptureBtn: Button;
  // what viewers say
  declare barrageBtn: Button;
  declare barrageGrp: Group;
  declare msgGrp: Group;
  declare barrageCheck: CheckBox;
  declare chatEdit: TextInput;
  declare chatSendBtn: Button;
  declare chatFaceBtn: Button;
  declare chatCloseBtn: Button;

  override bindTap(control: SceneNode | undefined, fn: () => void, sound = true): void {
    super.bindTap(control, fn, sound);
  }
  override addLocalMsgListener<Id extends number>(id: Id, fn: (data: Payload<Id>) => void): void {
    super.addLocalMsgListener(id, fn);
  }
}
