/*
 * Lays out two stage pages that share a frame: a head, a milestone track and a list of stage
 * tasks, with the event's own show at the left. Both hand `track` to Milestones and `button` to
 * StageTasks unchanged, so an event can vary these without touching the layout. The node tables
 * extend MILESTONE_NODES with what each page adds.
 */
import { colors, Glow, Icon, Row, Text, TextButton } from '@game/assets/theme';
import { AwardCell, awardNames } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import type { Track } from '@game/client/handle/layerScript/Activity/kit/MilestonePage';
import { DumplingPage } from '@game/client/handle/layerScript/Activity/dragonBoats/stagePages';
import { call, type Children } from '@game/engine';
import { type Looks, PageHead } from '../../kit/parts/frames';
import { MILESTONE_NODES, Milestones, StageTasks } from '../../kit/parts/milestones';

interface StageProps extends Looks {
  track: Track;
  /** That of each task. */
  button: Children;
}

/**
 * Own entries come after the spread and would win over a shared key of the same name. `prizes` is
 * a grid of eight cells: five of 62 with gaps of 6 take 334 of its 336, so three go to a second
 * row, and both rows take 130 of the 132 in height.
 */
export const DUMPLING_NODES = {
  ...MILESTONE_NODES,
  p_leftAward: 'prizes',
  p_leftEatLb: 'hint',
  p_buyBtn: 'buyBtn',
  p_coinLb: 'coins',
};

/** The page of a `DumplingPage`: the dumplings and their prizes at the left, what they lead to at the right. */
export const DumplingTable = ({
  look,
  track,
  button,
  picture,
  verb,
  packIcon,
  children,
}: StageProps & { picture: string; verb: string; packIcon: string; children?: Children }) => (
  <>
    <PageHead look={look} />
    <Glow size={[400, 300]} at={[-188, 62]} />
    <sprite name="dumplings" spriteFrame={picture} at={[-188, 66]} />
    <layout name="prizes" type="grid" gap={6} justify="center" size={[336, 132]} at={[-188, -104]}>
      {awardNames(8).map(name => (
        <AwardCell name={name} side={62} />
      ))}
    </layout>
    <TextButton name="eat" text={verb} size={[210, 60]} at={[-188, -206]} onClick={call(DumplingPage, 'onEatZongZi')} />
    <Milestones track={track} at={[0, 106]} />
    <Row look="chosen" size={[364, 62]} at={[190, 42]}>
      <Icon picture={packIcon} side={52} at={[-150, 0]} />
      <layout gap={4} anchor={[0, 0.5]} at={[-116, 12]}>
        <Text text="内含幸运豆" fontSize={20} />
        <Text name="coins" fontSize={20} color="#d2521b" />
      </layout>
      <Text text="并解锁累计奖励" fontSize={20} color={colors.faded} anchor={[0, 0.5]} at={[-116, -14]} />
      <BuyButton icon="theme/ticket" size={[112, 48]} at={[120, 0]} />
    </Row>
    <StageTasks button={button} size={[368, 240]} at={[190, -114]} />
    {children}
  </>
);

/**
 * `current` stands right behind the caption in the head, moved on by 25 for each character: a
 * caption of four puts it at x -206. TrainingGround writes no `spine` itself; its required
 * `children`, clipped by the `water` mask, are the place for it.
 */
export const TRAINING_NODES = { ...MILESTONE_NODES, p_currentLb: 'current', p_spine: 'spine' };

/** The page of a `TrainingPage`: the way at the left, and beside it the tasks. */
export const TrainingGround = ({
  look,
  track,
  button,
  caption,
  water,
  children,
}: StageProps & { caption: string; water: string; children: Children }) => (
  <>
    <PageHead look={look} text={caption}>
      <Text name="current" fontSize={28} color={colors.gold} anchor={[0, 0.5]} at={[-306 + caption.length * 25, 2]} />
    </PageHead>
    <mask name="water" size={[362, 274]} radius={18} at={[-188, 28]}>
      <sprite spriteFrame={water} />
      {children}
    </mask>
    <Milestones track={track} at={[0, -190]} />
    <StageTasks button={button} size={[368, 400]} at={[190, -36]} />
  </>
);
