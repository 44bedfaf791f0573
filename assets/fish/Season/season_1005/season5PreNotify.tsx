/*
 * Shows the notice that a province now belongs to a camp, with the camp's icon, the province's
 * name and one button that calls clickSure.
 */
import { BACKDROP_SIZE, Icon, Outlined, panelSizes, Rays, Text, TextButton } from '@game/assets/theme';
import { Season5PreNotify } from '@game/client/handle/Season/season_5_pre/Season5PreNotify';
import { call } from '@game/engine';
import { EventPanel } from '../../activity/kit/parts/frames';
import { look } from './parts/look';

/**
 * The pictures in placeSps stand in camp order, wei, shu, wu, as in CAMP_NAMES without han;
 * reordering them would pair a camp with another's emblem. The node mask has the backdrop's size
 * but no picture of its own.
 */
export default (
  <node name="season5PreNotify">
    <Season5PreNotify
      camps={['winner']}
      places={['place']}
      placeSps={[`${look}/wei`, `${look}/shu`, `${look}/wu`]}
      bg="panel"
    />
    <node name="mask" size={BACKDROP_SIZE} />
    <EventPanel look={look} title="捷报" size={panelSizes.small}>
      <Rays size={[270, 270]} at={[0, 24]} />
      <Icon name="winner" side={150} at={[0, 78]} />
      <Outlined name="place" fontSize={54} color="#ffe680" outline="#7a1410" at={[0, -30]} />
      <Text text="已归入该阵营麾下！" fontSize={24} at={[0, -78]} />
      <TextButton text="知道了" at={[0, -130]} onClick={call(Season5PreNotify, 'clickSure')} />
    </EventPanel>
  </node>
);
