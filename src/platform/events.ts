import type { Erased } from './untyped';

/** Event types of the display list and the UI kit. */
export const Ev_Tap = 'tap';
export const Ev_TouchBegin = 'touchBegin';
export const Ev_TouchMove = 'touchMove';
export const Ev_TouchEnd = 'touchEnd';
export const Ev_TouchCancel = 'touchCancel';
/** The finger went down on the node and up somewhere else. */
export const Ev_ReleaseOutside = 'touchReleaseOutside';
export const Ev_AddedToStage = 'addedToStage';
export const Ev_RemovedFromStage = 'removedFromStage';
/** A value changed: by the player in a control, by code in an `ArrayCollection`. */
export const Ev_Change = 'change';
/** `data` is the item's index. */
export const Ev_ItemTap = 'itemTap';
/** A link in a text was tapped; `data` is where it leads. */
export const Ev_Link = 'link';
export const Ev_FocusIn = 'focusIn';
export const Ev_FocusOut = 'focusOut';
/** The return key in a text input of one line. */
export const Ev_Submit = 'submit';
export const Ev_Complete = 'complete';
/** The scroll position of a viewport moved. */
export const Ev_Scroll = 'scroll';
/** The room that a group's content takes has changed. */
export const Ev_Resize = 'resize';

/** One event on its way through the tree. */
export class DisplayEvent<Data = Erased> {
  target: unknown = null;
  currentTarget: unknown = null;
  stopped = false;
  /** Touch events: the point on the stage. */
  stageX = 0;
  stageY = 0;
  /** Touch events: which of the fingers on the stage. */
  finger = 0;

  constructor(
    readonly type: string,
    readonly bubbles = false,
    readonly data: Data = undefined as Data,
  ) {}

  stopPropagation(): void {
    this.stopped = true;
  }
}
