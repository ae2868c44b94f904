/*
 * Hosts a single tab that has no button and whose page is created through a factory.
 */
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { SubChangeProfessionUI } from './SubChangeProfessionUI';

const Tab_ChangeProfession = 499;

/** What opens with the change of profession. */
export class ChangeProfessionUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'changeProfessionUISkin';

  protected override get firstTab(): number {
    // With || a tabType of 0 falls back to the default tab just as a missing one does.
    return this.data?.tabType || Tab_ChangeProfession;
  }
  protected override createTabs(): Tab[] {
    return [{ id: Tab_ChangeProfession, button: undefined, page: () => new SubChangeProfessionUI() }];
  }
}
