import type { AnyPanel } from '../src/app/PanelUILayer';
import { TabHubUI } from '../src/app/TabHubUI';
import { CommonActivityHubUI } from '../src/activity/base/CommonActivityHubUI';

/** A hub whose tabs are a row of icons. */
interface IconHub {
  tabIds: readonly number[];
  selTab(id: number): void;
}
const isIconHub = (panel: object): panel is IconHub => 'tabIds' in panel && 'selTab' in panel;

/** The tabs of a hub with what shows them, also those of its other groups; other panels have none. */
export function* tabsOf(panel: AnyPanel): Generator<[id: number, show: () => void]> {
  const groups = panel instanceof CommonActivityHubUI ? panel.groupIds : [];
  if (!groups.length) return yield* tabsShown(panel);
  for (const group of groups) {
    (panel as CommonActivityHubUI).selGroup(group);
    yield* tabsShown(panel);
  }
}
function* tabsShown(panel: AnyPanel): Generator<[id: number, show: () => void]> {
  const hub = panel instanceof TabHubUI ? { tabIds: panel.tabTypes, selTab: (id: number) => panel.selTab(id) } : panel;
  if (isIconHub(hub)) for (const id of Array.from(hub.tabIds)) yield [id, () => hub.selTab(id)];
}
/** Shows them one after the other. */
export function* hubTabs(panel: AnyPanel): Generator<number> {
  for (const [id, show] of tabsOf(panel)) {
    show();
    yield id;
  }
}
