/*
 * Lays out a panel that lists throws side by side, each as a hit or a miss, with a success or
 * failure title above it. The list builds its cells from one row template and hands them to
 * litsCall on Act440Record, which finds the list by the name "list".
 */
import { colors, Icon, Row, Text, TextButton } from '@game/assets/theme';
import { Act440Record } from '@game/client/handle/layerScript/Activity/440/Act440Record';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';
import { Verdict } from './parts/Verdict';

/**
 * Four cells fit the 540-wide list, since 4 * 120 + 3 * 10 = 510; a fifth would need 640.
 */
const SIZE = [120, 190] as const;

/**
 * Both faces fill the same cell and neither starts hidden, so rendering a row has to switch one of
 * them off by its name.
 */
const oneThrow = (
  <node name="throw" size={SIZE}>
    <Row name="success" look="chosen" size={SIZE}>
      <sprite spriteFrame={`${look}/arrow`} scale={0.6} angle={-14} at={[4, 54]} />
      <Icon picture={`${look}/pot`} side={96} at={[0, -4]} />
      <Text text="命中" fontSize={26} color={colors.good} at={[0, -72]} />
    </Row>
    <Row name="error" size={SIZE}>
      <Icon picture={`${look}/pot`} side={96} at={[0, -4]} grey opacity={150} />
      <sprite spriteFrame={`${look}/arrow`} scale={0.7} angle={80} at={[0, -42]} />
      <Text text="未命中" fontSize={26} color={colors.faded} at={[0, -72]} />
    </Row>
  </node>
);

/**
 * Shared by the panel's own close control and the confirm button, so both leave the same way.
 */
const close = call(Act440Record, 'clickCloseCb');

export default (
  <node name="act440Record">
    <Act440Record recordList="list" />
    <EventPanel look={look} size={[620, 400]} onClose={close}>
      <list
        name="list"
        direction="horizontal"
        size={[540, 196]}
        at={[0, 38]}
        gap={10}
        lackCenter
        row={oneThrow}
        render={call(Act440Record, 'litsCall')}
      />
      <TextButton name="ok" text="确定" at={[0, -112]} onClick={close} />
    </EventPanel>
    <Verdict name="title" at={[0, 182]} />
  </node>
);
