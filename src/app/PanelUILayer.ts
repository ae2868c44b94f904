import { NetMsgHdlr } from '../boot/NetMsgHdlr';
import { PanelBase } from '../boot/PanelBase';
import { SN } from '../boot/SN';
import type { BgComp } from '../boot/ui/BgComp';
import { openPanel } from '../common/openPanel';
import type { Badge } from '../ids/badges';
import { LocalMsg_DotTypesChanged } from '../ids/localMessages';
import { type Panel_SysDescScrollerUI, Panel_SysDescUI } from '../ids/panels';
import { Sound_DescBtn } from '../ids/sounds';
import type { SceneNode } from '../platform/SceneNode';
import type { Button, Label } from '../platform/ui/controls';
import { Image } from '../platform/ui/Image';
import type { Erased } from '../platform/untyped';
import type { OpenArgs } from './contracts';
import { DotMgr } from './dot/DotMgr';
import type { Payload } from './localPayloads';
import { NetTimer } from './NetTimer';
import { UILayerMgr } from './UILayerMgr';

interface BadgeView {
  /** 0: the panel switches it itself. */
  dotType: number;
  control: SceneNode;
  img: Image;
  dx: number;
  dy: number;
}
/** As its last tick found it: a server second, and the seconds until then. */
interface Countdown {
  end: number;
  left: number;
  tick: () => void;
}
const BADGE = { source: 'dotImg', size: 24, inside: 20, above: 4 };

/** What a panel does by itself, frame by frame; `dt` in seconds. */
export interface PanelRun {
  update(dt: number): void;
  stop(): void;
}

/** The key of a help text, or what tells it at each tap. */
export type DescKey = string | (() => string);

/** A panel, whatever it is opened with. */
export type AnyPanel = PanelUILayer<Erased>;

/** The base of every panel of the main module: windows, tab pages, HUD panels. */
export abstract class PanelUILayer<Data = void> extends PanelBase<Data> {
  /** Kept by the UI cache across scenes. */
  uicache = false;
  readonly _subLayers = new Map<number, AnyPanel>();
  /** The text behind the help button: the panel's own `descBtn`, or that of its frame, which hides without one. */
  protected readonly descKey: DescKey = '';
  /** Where it is shown: long texts scroll. */
  protected readonly descPanel: typeof Panel_SysDescUI | typeof Panel_SysDescScrollerUI = Panel_SysDescUI;
  /** 0 for none. */
  protected readonly descSound: number = Sound_DescBtn;
  /** By their labels. */
  readonly #countdowns = new Map<unknown, Countdown>();
  readonly #polls: ((dt: number) => void)[] = [];
  readonly #runs: PanelRun[] = [];
  /** Each sends a request once more that was refused when the panel opened. */
  readonly #refusals: (() => void)[] = [];
  #badges: BadgeView[] = [];
  #dotsPaused = false;
  #newDay = (): void => this.refresh();
  readonly #onDotTypesChanged = ({ dot_types }: Payload<typeof LocalMsg_DotTypesChanged>): void => {
    if (!this.skinComplete || this.#dotsPaused) return;
    for (const type of dot_types) this.onDotChange(type);
    this.onDotsChanged();
  };

  protected override onUIComplete(): void {
    if (this.descKey) this.#bindDescBtn();
    super.onUIComplete();
    this.refreshDescBtn();
    this.regDots();
    this.refreshDots();
  }
  protected regDots(): void {}
  /** A badge answer may have changed. Hundreds can be told at once. */
  protected onDotChange(dotType: number): void {
    this.refreshDot(dotType);
  }
  /** After the last of them: who shows badges in list rows redraws those. */
  protected onDotsChanged(): void {}

  override close(): void {
    UILayerMgr.ins().releaseUILayer(this);
  }
  /** The panel came onto the stage, or leaves it with all it has. */
  onEnter(): void {}
  onExit(): void {}

  override update(dt: number): void {
    for (const run of this.#runs) run.update(dt);
    for (const sub of this._subLayers.values()) if (sub.skinComplete) sub.update(dt);
  }
  override update_1s(dt: number): void {
    for (const run of [...[...this.#countdowns.values()].map(({ tick }) => tick), ...this.#polls]) if (!this.closed) run(dt);
    for (const sub of this._subLayers.values()) if (sub.skinComplete) sub.update_1s(dt);
  }
  override update_1min(dt: number): void {
    for (const sub of this._subLayers.values()) if (sub.skinComplete) sub.update_1min(dt);
  }

  /** Prizes, prices and what is open hang on the day of the server and of its activities. */
  newDay(): void {
    for (const sub of this._subLayers.values()) if (sub.skinComplete) sub.newDay();
    try {
      this.#newDay();
    } catch (error) {
      console.error('new day', this.pskinName, error); // the other panels show it
    }
  }
  /** What a new day does in place of `refresh`: where that would disturb a play or take back the player's choice, or where more changes. */
  onNewDay(redraw: () => void): void {
    this.#newDay = redraw;
  }

  /**
   * Shows the seconds that are left until `end`, a moment of the server's clock; `over` runs when they run out while the panel is open.
   * Called again for a label it redraws that at once and takes the former's place, so it may stand in `refresh`.
   */
  protected countdown(label: { text: string } | undefined, end: () => number, text: (seconds: number) => string, over?: () => void): void {
    const show = (): number => {
      const left = Math.max(end() - NetTimer.ins().getServerTime(), 0);
      if (label) label.text = text(left);
      return left;
    };
    const former = this.#countdowns.get(label);
    const unheard = former?.end === end() ? former.left : 0; // the end may lie between the last tick and this call
    const countdown: Countdown = {
      end: end(),
      left: Math.max(show(), unheard),
      tick: () => {
        if (this.#countdowns.get(label) !== countdown) return; // the end of another one has redrawn the panel
        const before = countdown.left;
        countdown.end = end();
        countdown.left = show();
        if (before > 0 && countdown.left === 0) over?.();
      },
    };
    this.#countdowns.set(label, countdown);
  }
  /** Asks again and again while the player sees the panel; not at once. */
  protected poll(seconds: number, ask: () => void): void {
    let passed = 0;
    this.#polls.push((dt) => {
      if (!this.shown || (passed += dt) < seconds) return;
      passed = 0;
      ask();
    });
  }
  /** The player sees it, and has opened nothing over it that a fight would close. */
  protected get isInFront(): boolean {
    return this.shown && !UILayerMgr.ins().isBusyAbove(this);
  }
  /** A tap on the control opens the panel. */
  protected bindPanel<Id extends number>(control: SceneNode | undefined, panel: Id, ...args: OpenArgs<Id>): void {
    this.bindTap(control, () => openPanel(panel, ...args));
  }
  /** The label is underlined, and a tap on it leads on. */
  protected bindLink(label: Label | undefined, fn: () => void, sound = true): void {
    if (label) label.underline = true;
    this.bindTap(label, fn, sound);
  }
  /** After the text behind the frame's help button has changed. */
  protected refreshDescBtn(): void {
    const { bgComp } = this as HelpParts;
    if (bgComp?.descBtn) bgComp.descBtn.visible = !!keyOf(this.descKey);
  }
  #bindDescBtn(): void {
    const { descBtn, bgComp } = this as HelpParts;
    const open = (): void => {
      if (this.descSound) SN.playEffect(this.descSound);
      openPanel(this.descPanel, { key: keyOf(this.descKey) });
    };
    this.bindTap(descBtn ?? bgComp?.descBtn, open, false);
  }

  /** The run has the panel's frames, and stops when its tab is left. */
  addRun(run: PanelRun): void {
    this.#runs.push(run);
  }
  protected endRuns(): void {
    for (const run of this.#runs) run.stop();
  }

  /** The panel became the visible tab of its hub, or stopped being it. */
  onSubTabIn(): void {}
  onSubTabOut(): void {
    this.endRuns();
  }
  regSubLayer(tabType: number, panel: AnyPanel): void {
    this._subLayers.set(tabType, panel);
    this.addChild(panel);
  }
  hasSubLayer(tabType: number): boolean {
    return this._subLayers.has(tabType);
  }
  unregSubLayer(tabType: number): void {
    const panel = this._subLayers.get(tabType);
    this._subLayers.delete(tabType);
    panel?.removeSelf();
    panel?.clearBaseData();
  }
  /** Changes the tab of a hub; a page is made when it is first shown and kept until the hub closes. `tellAgain` off: it hears of its tab only then. */
  protected showSubLayer(tabType: number, make: () => AnyPanel, tellAgain = true): void {
    this.hideSubLayers();
    const first = !this.hasSubLayer(tabType);
    if (first) this.regSubLayer(tabType, make());
    const shown = this._subLayers.get(tabType)!;
    shown.visible = true;
    shown.#askAgain();
    if (tellAgain) shown.onSubTabIn();
    else if (first) shown.#keepRefusals(() => shown.onSubTabIn());
  }
  /** Of the requests that `open` sends, whoever sends them, those that are refused are sent once more when the page is shown again. */
  #keepRefusals(open: () => void): void {
    NetMsgHdlr.ins().keepRefusals(this.#refusals, open);
  }
  #askAgain(): void {
    const refusals = this.#refusals.splice(0);
    this.#keepRefusals(() => refusals.forEach((ask) => ask()));
    for (const sub of this._subLayers.values()) if (sub.visible) sub.#askAgain();
  }
  protected hideSubLayers(): void {
    for (const sub of this._subLayers.values()) {
      sub.visible = false;
      sub.onSubTabOut();
    }
  }

  /** A badge on the control's upper right corner, shown while the dot type is active. */
  protected regDot(dotType: Badge, control: SceneNode | undefined, dx = 0, dy = 0): void {
    if (control) this.#addBadge(dotType, control, dx, dy);
  }
  refreshDots(): void {
    if (!this.#dotsPaused) for (const badge of this.#badges) this.#refresh(badge);
  }
  refreshDot(dotType: number): void {
    for (const badge of this.#badges) if (badge.dotType === dotType) this.#refresh(badge);
  }
  /** After the controls have changed their size. */
  repositionDots(): void {
    this.#badges.forEach(place);
  }
  isDotActive(dotType: Badge, flag = false): boolean {
    return DotMgr.ins().isDotActive(dotType, flag);
  }
  closeDotForever(dotType: Badge): void {
    DotMgr.ins().closeDotForever(dotType);
  }
  pauseRefreshDots(): void {
    this.#dotsPaused = true;
  }
  resumeRefreshDots(): void {
    this.#dotsPaused = false;
    this.refreshDots();
    this.onDotsChanged();
  }
  isPauseRefreshDots(): boolean {
    return this.#dotsPaused;
  }
  /** A badge without a rule: the panel switches it itself. */
  addDotImg(control: SceneNode | undefined, dx = 0, dy = 0): void {
    if (control) this.#addBadge(0, control, dx, dy);
  }
  protected showDotImg(control: SceneNode | undefined): void {
    this.#switch(control, true);
  }
  switchDotImg(control: SceneNode | undefined, on: boolean): void {
    this.#switch(control, on);
  }
  protected hideDotImg(control: SceneNode | undefined): void {
    this.#switch(control, false);
  }

  override clearBaseData(): void {
    super.clearBaseData();
    for (const badge of this.#badges.splice(0)) badge.img.removeSelf();
    for (const tabType of Array.from(this._subLayers.keys())) this.unregSubLayer(tabType);
  }
  override get keepsWhenLeaving(): boolean {
    return (this.uicache && !this.closed) || (this.parent instanceof PanelUILayer && this.parent.keepsWhenLeaving);
  }
  protected override enterStage(): void {
    this.addLocalMsgListener(LocalMsg_DotTypesChanged, this.#onDotTypesChanged); // here, for a panel may have its own `onUIComplete`
    this.#keepRefusals(() => {
      super.enterStage();
      this.onEnter();
    });
  }
  protected override leaveStage(): void {
    this.onExit();
    super.leaveStage();
  }

  #addBadge(dotType: number, control: SceneNode, dx: number, dy: number): void {
    const img = new Image();
    img.source = BADGE.source;
    img.width = img.height = BADGE.size;
    img.visible = img.touchEnabled = img.includeInLayout = false;
    const badge = { dotType, control, img, dx, dy };
    this.#badges.push(badge);
    control.addChild(img);
    place(badge);
  }
  #refresh(badge: BadgeView): void {
    if (badge.dotType) show(badge, this.isDotActive(badge.dotType));
  }
  #switch(control: SceneNode | undefined, on: boolean): void {
    for (const badge of this.#badges) if (badge.control === control && !badge.dotType) show(badge, on);
  }
}

interface HelpParts {
  descBtn?: Button;
  bgComp?: BgComp;
}
const keyOf = (key: DescKey): string => (typeof key === 'string' ? key : key());

/** Its control may have another size by now. */
function show(badge: BadgeView, on: boolean): void {
  badge.img.visible = on;
  if (on) place(badge);
}
function place({ control, img, dx, dy }: BadgeView): void {
  img.x = control.width - BADGE.inside + dx;
  img.y = dy - BADGE.above;
}
