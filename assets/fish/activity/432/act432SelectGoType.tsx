/*
 * Popup for choosing how to travel, by bicycle or by car. Both cards are made from one table, and
 * every press, closing included, goes to the same handler with a different code.
 */
import { Card, Icon, Outlined, Text } from '@game/assets/theme';
import {
  Activity432SelectGoType,
  GoButton,
} from '@game/client/handle/layerScript/Activity/432/Activity432SelectGoType';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

const press = (code: string) => call(Activity432SelectGoType, 'clickBtnCb', code);

/**
 * The name serves twice, as the node's name and as the picture's file under the look folder, so it
 * must match a key baked in art.ts. Cards 310 wide at -165 and 165 leave a gap of 20 between them.
 */
const WAYS = [
  { name: 'bike', text: '骑行', code: GoButton.BIKE, x: -165 },
  { name: 'car', text: '自驾', code: GoButton.CAR, x: 165 },
];

export default (
  <node name="act432SelectGoType">
    <Activity432SelectGoType />
    <DestroyUnLockPopViewList />
    <EventPanel look={look} title="选择出行方式" size={[720, 460]} onClose={press(GoButton.CLOSE)}>
      {WAYS.map(({ name, text, code, x }) => (
        <button name={name} size={[310, 330]} at={[x, 10]} onClick={press(code)}>
          <Card tone="orange" size={[310, 330]} />
          <Icon picture={`${look}/${name}`} size={[270, 230]} at={[0, 28]} />
          <sprite spriteFrame="theme/button-go" size={[170, 60]} at={[0, -124]} />
          <Outlined text={text} fontSize={30} outline="#0e5a22" at={[0, -121]} />
        </button>
      ))}
      <Text text="选定后即可踏上旅程" fontSize={20} at={[0, -176]} />
    </EventPanel>
  </node>
);
