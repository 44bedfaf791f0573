/*
 * Lays out the winners dialog as three columns, each with a time and a scrolling list. WinnersList
 * gets the column names and supplies one render handler per column, while all the lists share a
 * single row template.
 */
import { colors, Icon, LEFT, Row, Text } from '@game/assets/theme';
import { nameListLayer as WinnersList } from '@game/client/handle/layerScript/seaGodRoad/lottery/nameListLayer';
import { call } from '@game/engine';
import { EventPanel } from '../../../kit/parts/frames';
import { look } from '../../parts/look';

/**
 * Handler names on WinnersList. The position decides the column: the first belongs to "day0".
 */
const DAYS = ['renderEvent1', 'renderEvent2', 'renderEvent3'] as const;
/**
 * With lists 270 wide this leaves 16 between columns, and (day - 1) centres the middle one: -286,
 * 0, 286.
 */
const COLUMN = 286;

/**
 * The rank's picture and number share one spot, as alternatives. The mask's radius is half its
 * side, which makes the photo round.
 */
const winner = (
  <Row name="winner" size={[264, 66]}>
    <Icon name="rankSp" side={44} at={[-106, 0]} />
    <Text name="rankNum" fontSize={26} at={[-106, 0]} />
    <mask name="mask" size={[48, 48]} radius={24} at={[-56, 0]}>
      <Icon name="photo" side={48} />
    </mask>
    <Text name="name" fontSize={20} size={[146, 28]} anchor={LEFT} at={[-24, 0]} />
  </Row>
);

export default (
  <node name="winnersList">
    <WinnersList listNodeArr={DAYS.map((_, day) => `day${day}`)} />
    <EventPanel look={look} title="得奖名单" size={[920, 540]} onClose={call(WinnersList, 'onClickClose')}>
      {DAYS.map((render, day) => (
        <node name={`day${day}`} at={[(day - 1) * COLUMN, 0]}>
          <Text name="timeLab" fontSize={26} at={[0, 204]} />
          <list name="list" size={[270, 354]} gap={6} at={[0, 6]} row={winner} render={call(WinnersList, render)} />
        </node>
      ))}
      <Text text="只保留近3期记录" fontSize={20} color={colors.faded} at={[0, -202]} />
    </EventPanel>
  </node>
);
