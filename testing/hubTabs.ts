import type { AnyPanel } from '../src/app/PanelUILayer';
import { TabHubUI } from '../src/app/TabHubUI';
import { CommonActivityHubUI } from '../src/activity/base/CommonActivityHubUI';

/** A hub whose tabs are a row of icons. */
interface IconHub {
  tabIds: readonly number[];
  selTab(id: number): void;
}
const isIconHub = (panel: object): panel is IconHub => 'tabIds' in panel && 'selTab' in panel;

/** Shows the tabs of a hub one after the other, also those of its other groups; other panels have none. */
export function* hubTabs(panel: AnyPanel): Generator<number> {
  const groups = panel instanceof CommonActivityHubUI ? panel.groupIds : [];
  if (!groups.length) return yield* tabsShown(panel);
  for (const group of groups) {
    (panel as CommonActivityHubUI).selGroup(group);
    yield* tabsShown(panel);
  }
}
function* tabsShown(panel: AnyPanel): Generator<number> {
  const hub = panel instanceof TabHubUI ? { tabIds: panel.tabTypes, selTab: (id: number) => panel.selTab(id) } : panel;
  if (!isIconHub(hub)) return;
  for (const id of Array.from(hub.tabIds)) {
    hub.selTab(id);
    yield id;
  }
}
