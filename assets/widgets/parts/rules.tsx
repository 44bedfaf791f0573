/*
 * Lays out two rule dialogs around a scrolling page that fits the paper of a panel. The general
 * view mounts both a text page and a two-column chances page, all inactive at first, and hands
 * their names to `RuleViewScript`; the feature's view has just the text page, visible from the
 * start. Both send the panel's close button to the script mounted beside it, so script and panel
 * must stay under the same view.
 */
import { Panel, panelSizes, paperOf, Rich, Snug, Text, TitlePlate } from '@game/assets/theme';
import { newRulePlus as NewRulePlus } from '@game/client/util/Components/rules/newRulePlus';
import { RuleViewScript } from '@game/client/util/Components/rules/RuleViewScript';
import { call, type NodeProps, type Pair, type TagProps } from '@game/engine';

const PADDING = [28, 16] as const;

/** The paper of a panel of that size, less its rim. */
function pageOf(panelSize: Pair): { at: Pair; size: Pair } {
  const { at, size } = paperOf(panelSize);
  // Just the height shrinks, by 12; the place and the full width stay those of the paper, so
  // widths derived from this page match it.
  return { at, size: [size[0], size[1] - 12] };
}

/** The scrolling "text" on the paper of a panel of that size. */
export function RuleText({ panelSize, ...props }: TagProps<'scrollView'> & { panelSize: Pair }) {
  const page = pageOf(panelSize);
  return (
    <scrollView name="rulePage" {...page} {...props}>
      <Snug pages={['.']} />
      <layout name="content" type="column" padding={PADDING}>
        <Rich name="text" fontSize={22} lineHeight={36} align="left" size={[page.size[0] - 2 * PADDING[0], 0]} />
      </layout>
    </scrollView>
  );
}

/** A general rule view with its `RuleViewScript`: a text, or chances in two columns. */
export function RuleView({ size = panelSizes.medium, ...props }: NodeProps) {
  const page = pageOf(size);
  // Two columns, the gap of 24 between them and the padding on both sides fill the page exactly: a
  // page 800 wide gives 800 / 2 - 28 - 12 = 360, and 2 * 360 + 24 + 2 * 28 = 800. A change to the
  // gap or the padding has to be matched here.
  const columnWidth = page.size[0] / 2 - PADDING[0] - 12;
  // Both titles share this place, so they would cover each other if they were active together.
  const plate = { width: 410, at: [0, size[1] / 2 - 6], active: false } as const;
  return (
    <node {...props}>
      <RuleViewScript
        p_lb="text"
        p_lbPre={
          <sprite spriteFrame="widgets/chip" size={[columnWidth, 50]}>
            <Text font="font/body" size={[columnWidth - 28, 38]} />
          </sprite>
        }
        p_probabilityScrolView={['rulePage', 'chancePage']}
        p_probabilityTitleAry={['ruleTitle', 'chanceTitle']}
      />
      <Panel size={size} onClose={call(RuleViewScript, 'onClickClose')} />
      <TitlePlate name="ruleTitle" text="规则说明" {...plate} />
      <TitlePlate name="chanceTitle" text="概率公示" {...plate} />
      <RuleText panelSize={size} active={false} />
      <scrollView name="chancePage" {...page} active={false}>
        <Snug pages={['.']} />
        <layout name="content" padding={PADDING} gap={24} align="start">
          <layout name="left" type="column" gap={8} size={[columnWidth, 0]} />
          <layout name="right" type="column" gap={8} size={[columnWidth, 0]} />
        </layout>
      </scrollView>
    </node>
  );
}

/** A feature's own rule view with its `newRulePlus`. */
export const FeatureRuleView = ({
  title = '活动规则',
  size = panelSizes.medium,
  children,
  ...props
}: NodeProps & { title?: string }) => (
  <node name="ruleView" {...props}>
    <NewRulePlus text="text" />
    <Panel title={title} size={size} onClose={call(NewRulePlus, 'clickCloseCb')} />
    <RuleText panelSize={size} />
    {children}
  </node>
);
