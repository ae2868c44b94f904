import { Ev_Tap } from '../platform/events';
import { tellLack } from '../platform/lacks';
import type { SceneNode } from '../platform/SceneNode';
import { Button } from '../platform/ui/buttons';
import type { Component } from '../platform/ui/Component';
import { withProps } from '../platform/withProps';

/** What players leave a panel by; its frame can have them too. */
const CLOSES = ['closeBtn', 'returnBtn', 'bkImg', 'bgImg'];
/** The same where a panel has none of those. Elsewhere they may leave a team, or buy. */
const ANSWERS = ['exitBtn', 'cancelBtn', 'confirmBtn'];
const CORNER = { label: '×', right: 8, top: 8, width: 60, height: 60 };

const bound = (owner: object | undefined, names: readonly string[]): SceneNode[] =>
  names
    .map((name) => (owner as Record<string, SceneNode | undefined> | undefined)?.[name])
    .filter((part) => !!part?.hasListener(Ev_Tap)) as SceneNode[];

type Leavable = Component & { pskinName: string; bgComp?: object };

/** The controls that leave the panel. What its skin lacks is among them, as a part that stands nowhere in it. */
function waysOf(panel: Leavable, hasOthers: boolean): SceneNode[] {
  const closes = [...bound(panel, CLOSES), ...bound(panel.bgComp, CLOSES)];
  return closes.length || hasOthers ? closes : bound(panel, ANSWERS);
}
function cornerButton(tapped: () => void): Button {
  const button = withProps(new Button(), CORNER);
  button.on(Ev_Tap, tapped);
  return button;
}

/**
 * A button in the corner of a panel whose skin lacks all that it can be left by. `leave` is what the buttons of its frame would do, if it has one.
 * A page needs a way of its own only where the class gives it one: its hub has others.
 */
export function wayOut(panel: Leavable, isPage: boolean, leave?: () => void): Button | undefined {
  if (panel.hasListener(Ev_Tap)) return undefined; // a tap anywhere leaves it
  const ways = waysOf(panel, isPage || !!leave);
  if (!ways.length) {
    if (isPage || !leave) return undefined;
    tellLack('part', `closeBtn in ${panel.pskinName}`);
    return cornerButton(leave);
  }
  const shown = ways.filter(({ visible }) => visible);
  const [first] = shown;
  return !first || shown.some((way) => panel.contains(way)) ? undefined : cornerButton(() => first.emit(Ev_Tap));
}
