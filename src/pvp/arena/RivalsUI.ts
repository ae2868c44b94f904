import { PanelUILayer } from '../../app/PanelUILayer';
import { McCompGrp } from '../../common/McCompGrp';
import { userInfo2RoleSkinDatas } from '../../common/roleLooks';
import { fillRole, serverName } from '../../common/rank/person';
import type { Group, Label } from '../../platform/ui/controls';
import { selfUserInfo, type UserInfo } from '../../role/UserInfo';

const FIGURE_SCALE = 0.85;
/** Two share the stage: the kun swims over its role's title, not beside it. */
const KUN = { x: -80, y: 200 };

/** The role, and whom it meets. */
export abstract class RivalsUI<Data = void> extends PanelUILayer<Data> {
  declare selfGrp: Group;
  declare selfNameLabel: Label;
  declare selfFcLabel: Label;
  declare opponentGrp: Group;
  declare opponentInfoGrp: Group;
  declare opponentNameLabel: Label;
  declare opponentFcLabel: Label;
  /** Shown in place of an opponent who is not found yet. */
  declare unknownLabel: Label;
  private readonly self = new McCompGrp();
  private readonly opponent = new McCompGrp();

  protected override initCommon(): void {
    this.self.standIn(this.selfGrp, FIGURE_SCALE);
    this.opponent.standIn(this.opponentGrp, FIGURE_SCALE);
    for (const figure of [this.self, this.opponent]) figure.setKunOffset(KUN.x, KUN.y);
  }
  protected showRivals(found: UserInfo | null | undefined): void {
    showFighter(this.self, { nameLabel: this.selfNameLabel, fcLabel: this.selfFcLabel }, selfUserInfo());
    if (found) showFighter(this.opponent, { nameLabel: this.opponentNameLabel, fcLabel: this.opponentFcLabel }, found);
    this.opponentGrp.visible = this.opponentInfoGrp.visible = !!found;
    this.unknownLabel.visible = !found;
  }
}

function showFighter(figure: McCompGrp, parts: { nameLabel: Label; fcLabel: Label }, info: UserInfo): void {
  const { name, id, career, fighting } = info;
  fillRole(parts, { name: serverName(name, id), fc: fighting });
  figure.setProfession(career);
  figure.refresh(userInfo2RoleSkinDatas(info));
}
