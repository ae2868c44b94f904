/*
 * Shows the advice as a tree in one scrolled column. The topics stand in tree, and a single list
 * of entries in childGrp is moved below whichever topic is open. A tap on a topic refills and
 * moves that list, and a tap on an entry replaces the items whose open flag changes, which redraws
 * their rows. openTopic and lastIndex carry the state between taps.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { Ev_Tap } from '../../platform/events';
import { ArrayCollection, Group, List, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { type SecondEntry, StrategySecondItem_IR } from './StrategySecondItem_IR';
import { SubStrategyItem } from './SubStrategyItem';
import { SubStrategyTreeCfg } from './SubStrategyTreeCfg';

const NONE = -1;
const GAP = 6;

/** Advice for the game: topics that open, and entries in them of which one is open at a time. */
export class SubStrategyTreeUI extends PanelUILayer {
  readonly pskinName = 'strategyTreeUISkin';
  declare treeScroller: Scroller;
  private readonly tree = new Group();
  private readonly childGrp = new Group();
  private topics: SubStrategyItem[] = [];
  private openTopic: SubStrategyItem | null = null;
  private readonly entries = new ArrayCollection<SecondEntry>();
  /** The entry that was tapped last. */
  private lastIndex = NONE;

  protected override initCommon(): void {
    this.tree.layout = new VerticalLayout({ gap: GAP });
    this.topics = SubStrategyTreeCfg.ins()
      .getFirstData()
      .map((row) => this.tree.addChild(new SubStrategyItem(row)));
    for (const topic of this.topics) topic.on(Ev_Tap, () => this.tapTopic(topic));
    this.bindList(this.childGrp.addChild(new List<SecondEntry>()), {
      dp: this.entries,
      ir: StrategySecondItem_IR,
      irsn: 'strategyTree_second_item',
      layout: new VerticalLayout({ gap: GAP }),
      picked: (_entry, index) => this.tapEntry(index),
    });
    this.treeScroller.viewport = this.tree;
    this.treeScroller.scrollPolicyH = 'off';
  }

  /** The open one closes; any other one takes its place. */
  private tapTopic(topic: SubStrategyItem): void {
    // The list is taken out first, so a closing topic leaves nothing behind and the position found
    // below counts topics only.
    this.childGrp.removeSelf();
    this.openTopic = topic === this.openTopic ? null : topic;
    // The index belonged to the entries of the former topic and means nothing in the new ones.
    this.lastIndex = NONE;
    for (const one of this.topics) one.showSelected(one === this.openTopic);
    if (!this.openTopic) return;
    this.entries.source = SubStrategyTreeCfg.ins()
      .getSecondData(topic.row.id)
      .map((row) => ({ row, open: false }));
    // For the topic at position 1 the list goes in at 2 and pushes the later topics down.
    this.tree.addChildAt(this.childGrp, this.tree.children.indexOf(topic) + 1);
  }
  private tapEntry(index: number): void {
    const { source } = this.entries;
    const wasOpen = index === this.lastIndex && source[index].open;
    // An entry without lines does not open, but tapping it still closes the one that was open.
    const opens = !wasOpen && SubStrategyTreeCfg.ins().getThirdData(source[index].row.id).length > 0;
    this.lastIndex = index;
    source.forEach(({ row, open }, i) => {
      // Only items that change are replaced. With entry 0 open, a tap on entry 2 that has lines
      // closes 0, opens 2 and leaves 1 alone.
      if (open !== (opens && i === index)) this.entries.replaceItemAt({ row, open: !open }, i);
    });
  }
}
