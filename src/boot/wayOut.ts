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

/**
 * A button in the corner of a panel whose skin lacks all that it can be left by. `leave` is what the buttons of its frame would do, if it has one.
 * A page needs a way of its own only where the class gives it one: its hub has others.
 */
export function wayOut(panel: Component & { pskinName: string; bgComp?: object }, isPage: boolean, leave?: () => void): Button | undefined {
  const closes = [...bound(panel, CLOSES), ...bound(panel.bgComp, CLOSES)];
  const ways = closes.length || leave || isPage ? closes : bound(panel, ANSWERS);
  const isThere = (way: SceneNode): boolean => panel.contains(way);
  const shown = ways.filter(({ visible }) => visible);
  if (panel.hasListener(Ev_Tap) || shown.some(isThere)) return undefined;
  const [lacking] = shown;
  const act = lacking ? () => lacking.emit(Ev_Tap) : !isPage && !ways.length && leave;
  if (!act) return undefined;
  if (!lacking) tellLack('part', `closeBtn in ${panel.pskinName}`); // of what the class itself declares the log knows already
  const button = withProps(new Button(), CORNER);
  button.on(Ev_Tap, act);
  return button;
}
