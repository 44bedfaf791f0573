/*
 * Lays out the exchange window, with the cost on the left, an arrow and the prize on the right.
 * Yxxlh_exchange gets the names of the prize, the cost row and the remaining-times text.
 */
import { buttonSizes, Icon, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Yxxlh_exchange } from '@game/client/handle/layerScript/Activity/342/pages/Yxxlh_exchange';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';
import { NamedCell } from './parts/pieces';

/**
 * The cost row holds a points part, a goods part and an empty node named "more". The prize cell
 * replaces NamedCell's default name, so the award prop has to say "prize" too.
 */
export default (
  <node name="yxxlh_ExchangeView">
    <Yxxlh_exchange award="prize" exLayout="cost" timesLeft="timesLeft" />
    <EventPanel look={look} title="积分兑换" size={[600, 400]} onClose={call(Yxxlh_exchange, 'clickCloseCb')}>
      <layout name="cost" gap={8} at={[-140, 56]}>
        <node name="points" size={[110, 110]}>
          <Icon picture={`${look}/look/token`} side={84} at={[0, 14]} />
          <Text name="price" fontSize={24} at={[0, -44]} />
        </node>
        <node name="goods" size={[110, 110]}>
          <AwardCell side={100} />
        </node>
        <node name="more" />
      </layout>
      <Icon picture="theme/right" side={60} at={[34, 56]} />
      <NamedCell name="prize" side={100} width={170} at={[160, 64]} />
      <Text name="timesLeft" fontSize={22} at={[0, -40]} />
      <TextButton text="兑换" size={buttonSizes.large} at={[0, -96]} onClick={call(Yxxlh_exchange, 'clickBtnCb')} />
    </EventPanel>
  </node>
);
