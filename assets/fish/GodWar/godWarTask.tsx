/*
 * Builds the window of a god war task: a panel per camp behind one shared set of labels, progress
 * bar, awards and claim state. Both panels start inactive, as do the claim button and the "unget"
 * text, so what appears is decided at run time. Closing and claiming are passed on to GodWarTask.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Bar, colors, Divider, Rich, Text, TextButton } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { GodWarTask } from '@game/client/handle/layerScript/GodWar/GodWarTask';
import { call, type Pair } from '@game/engine';
import { ODIN, ZEUS } from './parts/look';

const SIZE: Pair = [620, 440];

/**
 * The camp nodes are called "ad" and "zs" here, not "view1" and "view2" as CampViews would name
 * them. The value of actTime has to match the text node "time" below.
 */
export default (
  <node name="godWarTask">
    <GodWarTask actTime="time" />
    <node name="camp">
      {[
        { name: 'ad', ...ODIN },
        { name: 'zs', ...ZEUS },
      ].map(({ name, look }) => (
        <node name={name} active={false}>
          <EventPanel look={look} title="诸神试炼" size={SIZE} onClose={call(GodWarTask, 'clickBtnCb')} />
        </node>
      ))}
    </node>
    <node name="labels">
      <Text name="taskName" fontSize={32} at={[0, 124]} />
      <Rich name="taskDesc" fontSize={26} at={[0, 46]} />
      <Text name="taskPer" fontSize={24} at={[196, 2]} />
    </node>
    <Text name="time" fontSize={20} at={[0, 88]} />
    <Bar size={[320, 26]} progress={0} at={[-20, 2]} />
    <Divider width={520} at={[0, -24]} />
    <AwardRow count={3} side={82} at={[0, -74]} />
    <node name="state" at={[0, -154]}>
      <TextButton name="get" text="领取" active={false} onClick={call(GodWarTask, 'clickTaskGetCb')} />
      <Text name="unget" text="未完成" fontSize={28} color={colors.faded} active={false} />
    </node>
  </node>
);
