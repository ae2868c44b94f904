import { tapMeans } from '../../boot/tapMeans';
import { openPanel } from '../../common/openPanel';
import { SceneNode } from '../../platform/SceneNode';
import { CommonGiftUtil } from '../../shop/gift/CommonGiftUtil';
import { Ev_Scroll } from '../../platform/events';
import { FuncCfg } from '../../app/FuncCfg';
import { FuncUtil } from '../../app/FuncUtil';
import { TmpSettingMgr } from '../../app/sys/TmpSettingMgr';
import { refreshMcGrp } from '../attention';
import { type Countdown, tickCountdowns } from '../countdowns';
import { type Entry, inGrid, layoutVisible } from '../layoutVisible';
import type { MainTownUI } from '../MainTownUI';
import { fitScreen } from '../fit';
import { skipToActivity } from '../skipToActivity';
import { ICON_EFFECT_Y } from '../values';
import { dotsOf, funcOf, isIconShown, running } from './places';
import { endOf, type TownEntry, townIcons } from './townIcons';
import { TownIcon } from './TownIcon';

const COLUMNS = 7;
/** While they are folded. */
const ROWS = 2;
const STEP_X = 88;
const STEP_Y = 104;

/** The rows of activity icons. One that the skin does not bring is made when it first shows. */
export class TownActivities {
  private entries = townIcons();
  private readonly icons = new Map<TownEntry, SceneNode>();
  private countdowns: readonly Countdown[] = [];
  private columns = COLUMNS;
  private rows = ROWS;
  private unfolded = false;
  /** What has no place while the rows are folded. */
  private hidden: readonly TownEntry[] = [];

  constructor(private readonly town: MainTownUI) {}

  initTopSysGrp(): void {
    fitScreen((more) => this.widen(Math.floor(more / STEP_X)));
    this.refreshTopSysBtnInfos();
    for (const entry of townIcons()) {
      const part: unknown = Reflect.get(this.town, entry.part);
      if (part instanceof SceneNode) this.bindIcon(entry, part);
    }
    const { topSysMoreBtn: more, topSysScroller } = this.town;
    this.town.addDotImg(more);
    this.town.bindTap(more, () => {
      this.unfolded = !this.unfolded;
      this.refreshTopSysGrp();
    });
    topSysScroller?.viewport?.on(Ev_Scroll, () => this.placeMoreBtn());
  }
  /** The buildings of a wider screen stand higher and leave room for one row, which is longer. */
  private widen(columns: number): void {
    this.columns += columns;
    if (columns > 0) this.rows = 1;
  }
  /** It folds the rows again however far they are scrolled. */
  private placeMoreBtn(): void {
    const { topSysMoreBtn: more, topSysScroller } = this.town;
    if (more) more.y = (this.rows - 1) * STEP_Y + (topSysScroller?.viewport?.scrollV ?? 0);
  }
  /** The functions' table says which comes first. */
  refreshTopSysBtnInfos(): void {
    const order = ({ func = 0 }: TownEntry): number => FuncCfg.ins().getMainTownOrder(func);
    this.entries = townIcons().toSorted((a, b) => order(a) - order(b));
  }
  refreshTopSysGrp(): void {
    const { topSysGrp: group, topSysMoreBtn: more, topSysBgImg: veil } = this.town;
    const all = this.entries.filter(isIconShown);
    const places = this.rows * this.columns;
    const folds = !!more && all.length > places;
    const shown = folds && !this.unfolded ? all.slice(0, places - 1) : all;
    this.hidden = all.slice(shown.length);
    for (const icon of this.icons.values()) icon.visible = false;
    const cells: Entry[] = shown.map((entry) => ({ btn: this.iconOf(entry), shows: () => true }));
    cells.splice(places - 1, 0, { btn: more, shows: () => folds }); // it stays in its place
    const rows = Math.ceil(layoutVisible(cells, inGrid(this.columns, STEP_X, STEP_Y)) / this.columns);
    this.placeMoreBtn();
    if (more) group.setChildIndex(more, group.children.length); // the icons pass below it
    group.height = rows * STEP_Y - (veil?.y ?? 0);
    if (more) {
      more.selected = this.unfolded;
      tapMeans(more, this.unfolded);
    }
    if (veil) {
      veil.visible = folds && this.unfolded;
      veil.height = rows * STEP_Y - 2 * veil.y;
    }
    for (const entry of shown) {
      this.refreshPicture(entry);
      this.refreshAttention(entry);
    }
    this.countdowns = shown.map((entry) => this.countdownOf(entry));
    this.refreshTimeTick();
  }
  refreshTimeTick(): void {
    tickCountdowns(this.countdowns);
    const isLit = (entry: TownEntry): boolean => dotsOf(entry).some((dot) => this.town.isDotActive(dot));
    this.town.switchDotImg(this.town.topSysMoreBtn, this.hidden.some(isLit));
  }

  private iconOf(entry: TownEntry): SceneNode {
    return this.icons.get(entry) ?? this.bindIcon(entry, this.makeIcon(entry));
  }
  private makeIcon(entry: TownEntry): TownIcon {
    const icon = this.town.topSysGrp.addChild(new TownIcon());
    icon.buildSkin(); // the town may still be on its way to the stage
    icon.name = entry.part;
    Reflect.set(this.town, entry.part, icon); // like a part of the skin, for the guide
    return icon;
  }
  private bindIcon(entry: TownEntry, icon: SceneNode): SceneNode {
    const { town } = this;
    this.icons.set(entry, icon);
    town.bindTap(icon, () => this.open(entry));
    for (const dot of new Set(dotsOf(entry))) {
      town.regDot(dot, icon);
      town.refreshDot(dot);
    }
    return icon;
  }
  /** Another activity may run behind it by now, and some change their picture. */
  private refreshPicture(entry: TownEntry): void {
    const icon = this.iconOf(entry);
    if (!(icon instanceof TownIcon)) return;
    icon.icon = entry.icon ? `resource/ui/activityicon/${entry.icon}.png` : CommonGiftUtil.ActivityId2IconImgUrl(running(entry));
  }
  private refreshAttention(entry: TownEntry): void {
    refreshMcGrp(this.iconOf(entry), settingOf(entry), 0, ICON_EFFECT_Y);
  }
  private countdownOf(entry: TownEntry): Countdown {
    const icon = this.iconOf(entry);
    const made = icon instanceof TownIcon ? icon : undefined;
    const { end = () => endOf(running(entry)), timeless: hides, format } = entry;
    return { label: made?.timeLabel, image: made?.timeImg, end, hides, format };
  }

  /** A tap also ends the icon's attention effect and puts out its visit badge. */
  private open(entry: TownEntry): void {
    const func = funcOf(entry);
    if (func && !FuncUtil.checkFuncOpen(func)) return;
    const visitDot = entry.visitDot?.();
    if (visitDot && this.town.isDotActive(visitDot)) this.town.closeDotForever(visitDot);
    TmpSettingMgr.ins().setActivitySetting(settingOf(entry), true);
    this.refreshAttention(entry);
    if (entry.target) openPanel(...entry.target());
    else skipToActivity(running(entry));
  }
}

const settingOf = (entry: TownEntry): number => entry.setting ?? running(entry);
