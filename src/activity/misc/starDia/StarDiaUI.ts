/*
 * Shows a map of 16 stars next to a list of tasks, and sends the requests that light a star or
 * move a lit one. StarDiaMgr holds the state; refresh copies it into the two collections and the
 * labels, while the selected star is kept by the panel alone. Taps on the light and move buttons
 * first pass local checks, then may put a question, and only then send a request. The map rows
 * read from the manager whether they are lit, so they follow a push only because refresh gives
 * them new records.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SysFuncSkipCfg } from '../../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillMarkup } from '../../../common/fillMarkup';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { show } from '../../../common/item/cellParts';
import { sortBy } from '../../../common/lists/sortBy';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { askWhile, type Question } from '../../../common/tip/confirm';
import { Activity_TreasureStarDia } from '../../../ids/activities';
import * as Func from '../../../ids/functions';
import * as Net from '../../../ids/netMessages';
import { Panel_ActivityHallUI, Panel_StarRewardShowUI, Panel_SysDescScrollerUI } from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import type { SceneNode } from '../../../platform/SceneNode';
import { ArrayCollection, type Button, type Image, type Label, type List, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { Tab_OwnServer } from '../../../task/play/hallTabs';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { StarDiaCfg } from './StarDiaCfg';
import { StarDiaMgr, STARS_NEEDED, type StarTask } from './StarDiaMgr';
import { StarDiaUtil } from './StarDiaUtil';

/**
 * Must match the square of four by four in StarDiaUtil, which reads index 6 as row 1, column 2,
 * both counted from 0.
 */
const POINTS = 16;
const COLUMNS = 4;
const TASK_COLUMNS = 3;
/** Added to the place of a task that is done. */
const DONE_LAST = 1000;
/** Daily events: where no route is told, their tab is the way. */
const EVENTS: readonly number[] = [Func.Func_ActivityHall53, Func.Func_QuizShop, Func.Func_Yabiao];

/**
 * The index counts from 0, whereas the server counts stars from 1. The sel flag is fixed when the
 * record is made, so a change of selection needs a new record.
 */
interface StarPoint {
  index: number;
  sel: boolean;
}

/** Tasks bring stars, which are lit on a map; lines of them open better rewards. */
export class StarDiaUI extends PanelUILayer {
  readonly pskinName = 'StarDiaUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_STARDIA_onXingtubaozangNty];
  declare bgComp: BgComp;
  declare starList: List;
  declare taskScroller: Scroller;
  declare timeLabel: Label;
  declare lightLabel: Label;
  declare taskLabel: Label;
  /** How many stars can still be lit. */
  declare leftLabel: Label;
  declare showRewardBtn: Button;
  declare getRewardBtn: Button;
  declare lightBtn: Button;
  declare relightBtn: Button;
  protected override readonly descKey = 'xingtu_baozang_desc';
  protected override readonly descPanel = Panel_SysDescScrollerUI;
  protected override readonly descSound = Sound_BtnTap;
  private readonly stars = new ArrayCollection<StarPoint>();
  private readonly tasks = new ArrayCollection<StarTask>();
  /** The selected star, -1 for none. */
  private selected = -1;
  /** The number of lit stars up to which they can still be moved. */
  private readonly relightIn = GlobalUtil.ins().getValue('xingtubaozang_relight_in_x');

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_TreasureStarDia));
    const board = new TileLayout({ requestedColumnCount: COLUMNS, horizontalGap: 0, verticalGap: 0 });
    this.bindList(this.starList, {
      dp: this.stars,
      ir: StarDiaLight_IR,
      irsn: 'stardia_light_item',
      layout: board,
      picked: ({ index }) => this.select(index),
    });
    const layout = new TileLayout({ requestedColumnCount: TASK_COLUMNS, horizontalGap: 4, verticalGap: 4 });
    this.bindList(this.taskScroller, { dp: this.tasks, ir: StarDiaTask_IR, irsn: 'stardia_task_item', layout });
    // No isGetReward is passed here, unlike in onGetRewardTap; without it the panel lets the
    // player look at the tiers but not choose.
    this.bindPanel(this.showRewardBtn, Panel_StarRewardShowUI);
    this.bindTap(this.getRewardBtn, () => this.onGetRewardTap());
    this.bindTap(this.lightBtn, () => this.onLightTap());
    this.bindTap(this.relightBtn, () => this.onRelightTap());
    for (const button of [this.getRewardBtn, this.lightBtn]) this.addDotImg(button);
    this.countdown(this.timeLabel, StarDiaMgr.ins().getResetTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
  }

  protected override refresh(): void {
    const mgr = StarDiaMgr.ins();
    // All records are made anew on each refresh, with sel taken from the selected field, so the
    // selection outlives a push.
    this.stars.replaceAll(Array.from({ length: POINTS }, (_, index) => ({ index, sel: index === this.selected })));
    // Tasks whose way is hidden are dropped from the list only; the count in taskLabel comes from
    // the manager and does not go through this filter.
    const tasks = mgr.getTaskInfo().filter(({ id }) => !SysFuncSkipCfg.ins().isHidden(StarDiaCfg.ins().getSkipId(id)));
    // The key is the place in the filtered list, plus 1000 when done. With the second of three
    // tasks open, the keys are 1000, 1 and 1002, so the second comes first and the others keep
    // their order. This holds while there are fewer than 1000 tasks.
    this.tasks.replaceAll(sortBy(tasks, (task) => tasks.indexOf(task) + (task.cnt >= task.num ? DONE_LAST : 0)));
    this.lightLabel.text = String(mgr.getCurLight());
    this.taskLabel.text = `${mgr.getTaskNum()}/${STARS_NEEDED}`;
    this.leftLabel.text = String(mgr.getLeftStar());
    this.switchDotImg(this.getRewardBtn, mgr.canGetReward());
    this.switchDotImg(this.lightBtn, mgr.canLight());
  }
  /**
   * Moves the selection by replacing just the two records concerned, not the whole list. It serves
   * both a tap on the map and the answer to a move, so the index may be one that the player never
   * tapped.
   */
  private select(index: number): void {
    if (index === this.selected) return;
    const former = this.selected;
    this.selected = index;
    tapMeans(this.relightBtn, index); // where a star has been moved to, it is chosen
    // At the first selection the former index is -1, which has no record to replace.
    if (former >= 0) this.stars.replaceItemAt({ index: former, sel: false }, former);
    if (index >= 0) this.stars.replaceItemAt({ index, sel: true }, index);
  }

  private onLightTap(): void {
    // Checked before anything is asked, so the player never confirms a star that is not there to
    // be lit.
    if (StarDiaMgr.ins().getLeftStar() <= 0) return SN.AMTK('light_star_not_enough');
    const light = (): void => this.requestOnce(Net.NetMsg_STARDIA_XtbzLight, undefined, undefined, this.stars);
    // A function and not a value, because the number of lit stars can change while the question is
    // open.
    const isLast = (): boolean => StarDiaMgr.ins().getCurLight() === this.relightIn;
    if (!isLast()) return light();
    // The text names the number of stars that lighting would lead to: with a limit of 4 it says 5,
    // the first number at which moving is refused.
    const question = { msg: fillMarkup(SN.GS('is_confirm_st_light'), [this.relightIn + 1]), confirmFunc: light };
    // Gives no question once the number of lit stars is no longer the limit.
    askWhile(this, () => (isLast() ? question : undefined));
  }
  private onRelightTap(): void {
    // The star is noted at the tap, so a confirmation moves that one even if another is selected
    // in the meantime.
    const { selected } = this;
    askWhile(this, () => this.relighting(selected));
  }
  /**
   * Returns the question to put before a move, or nothing when there is none to put: then it has
   * either shown a tip or, for a player who wants no more questions, already sent the move.
   */
  private relighting(star: number): Question | void {
    const mgr = StarDiaMgr.ins();
    const price = StarDiaCfg.ins().getRelightPrice(mgr.getRelightNum());
    // The limit itself still allows a move, one star more does not. A missing price refuses too,
    // so a move count that the table does not cover cannot pass as free.
    if (mgr.getCurLight() > this.relightIn || price === undefined) return SN.AMTK('you_cant_relight');
    // Has to come before the check of the selected star, which would otherwise answer for an empty
    // map with the tip about selecting.
    if (mgr.getCurLight() === 0) return SN.AMTK('has_no_light_star');
    if (!mgr.isLight(star)) return SN.AMTK('not_select_star_desu');
    // This sends the request from within the function that looks for a question, and returns
    // nothing, so no question follows.
    if (mgr.isNotShow()) return this.relight(star);
    return {
      msg: fillMarkup(SN.GS('cost_gold_to_relight'), [price]),
      confirmFunc: () => this.relight(star),
      // Stores the tick in the manager, where isNotShow finds it at the next move, even from a
      // newly opened panel.
      noTipFunc: (ticked) => mgr.setNotShow(ticked),
      noTipCheckStr: SN.GS('cur_login_no_pop'),
    };
  }
  private relight(star: number): void {
    // Converts between the two ways of counting: index 2 goes out as point 3, and an answer of 9
    // selects index 8. The selection thus follows the star to its new place.
    this.requestOnce(Net.NetMsg_STARDIA_XtbzRelight, { point: star + 1 }, ({ newPoint }) => this.select(newPoint - 1), this.stars);
  }
  /**
   * The reward panel opens for choosing only with nine stars lit and no reward taken yet. The
   * number is checked first, so with fewer stars the tip is about these, whatever was taken.
   */
  private onGetRewardTap(): void {
    if (StarDiaMgr.ins().getCurLight() < STARS_NEEDED) SN.AMTK('nine_star_get_reward');
    else if (StarDiaMgr.ins().isGotReward()) SN.AMTK('has_got_star_reward');
    else openPanel(Panel_StarRewardShowUI, { isGetReward: true });
  }
}

/** A place of the map. */
export class StarDiaLight_IR extends PanelRow<StarPoint> {
  declare pointImg: Image;
  declare selectImg: Image;

  /**
   * Whether the star is lit comes from the manager, not from the record, so this must run again
   * after each push. An unlit star has its picture hidden, but can still carry the selection
   * frame.
   */
  override dataChanged(): void {
    const { index, sel } = this.data;
    this.pointImg.source = StarDiaUtil.getPointImg(index);
    show(StarDiaMgr.ins().isLight(index), this.pointImg);
    show(sel, this.selectImg);
  }
}

export class StarDiaTask_IR extends PanelRow<StarTask> {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;
  /** The word for what is counted. */
  declare unitLabel: Label;
  declare goBtn: Button;
  declare finishImg: SceneNode;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // Bound once for the row; go reads the data at the time of the tap, so a row that has been
    // given another task leads to the right place.
    this.bindTap(this.goBtn, () => this.go());
  }
  override dataChanged(): void {
    const { id, cnt, num } = this.data;
    const cfg = StarDiaCfg.ins();
    this.iconImg.source = cfg.getIcon(id);
    this.nameLabel.text = cfg.getDesc(id);
    this.cntLabel.text = `${cnt}/${num}`;
    this.unitLabel.text = SN.GS(cfg.getFuncId(id) === Func.Func_DGTB ? 'ceng' : 'ci');
    // The two conditions exclude each other, so a row shows either the button or the finished
    // mark. A count equal to the target is finished.
    show(cnt < num, this.goBtn);
    show(cnt >= num, this.finishImg);
  }
  /**
   * A skip id decides the way if there is one. Without it, the three functions in EVENTS lead to
   * their tab in the activity hall, and for any other task the tap does nothing.
   */
  private go(): void {
    const { id } = this.data;
    const cfg = StarDiaCfg.ins();
    if (cfg.getSkipId(id)) SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(cfg.getSkipId(id)));
    else if (EVENTS.includes(cfg.getFuncId(id))) openPanel(Panel_ActivityHallUI, { tabType: Tab_OwnServer });
  }
}
