import { type Button, Component, type Label } from '../../platform/ui/controls';

/** An open team that the player can join. */
export class TeamRowCell extends Component {
  declare leaderNameLabel: Label;
  declare cntLabel: Label;
  declare joinBtn: Button;
}
