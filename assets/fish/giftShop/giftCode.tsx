/*
 * Lays out the dialog where a player enters an invite code or a gift code. Two chips choose the
 * kind of code, one text field serves both, and the buttons below exchange the code or open the
 * records. The Codes script handles the clicks and is told which chip nodes make up the look of
 * each choice.
 */
import { colors, Panel, Text, TextButton, TextField } from '@game/assets/theme';
import { GiftCodeLayerScript as Codes } from '@game/client/handle/layerScript/giftShop/codes/GiftCodeLayerScript';
import { NOTICES_IN_WORDS } from '@game/common/data/notices';
import { call } from '@game/engine';
import { ART } from './parts/stall';

/**
 * Each side yields two buttons, its name with On and with Off. The resulting four names are those
 * listed in inviteLook and giftCodeLook, so a rename has to reach both places.
 */
const SIDES = [
  { name: 'invite', text: '邀请码', x: -96, isOnAtFirst: true },
  { name: 'giftCode', text: '礼包码', x: 96, isOnAtFirst: false },
];

/**
 * Both looks of a side share one place, and a button starts active when isOn equals isOnAtFirst.
 * That shows inviteOn and giftCodeOff, the same pair as inviteLook, so the dialog opens on the
 * invite code. The four chips call the same handler without an argument.
 */
export default (
  <node name="giftCodeLayer">
    <Codes
      codeEdit="code"
      switchNode="switch"
      hint="hint"
      inviteLook={['inviteOn', 'giftCodeOff']}
      giftCodeLook={['inviteOff', 'giftCodeOn']}
    />
    <Panel title="兑换礼包" size={[780, 440]} onClose={call(Codes, 'onClickClose')} />
    <sprite spriteFrame={`${ART}giftBox`} at={[-236, -10]} />
    <node at={[122, 0]}>
      <node name="switch">
        {SIDES.map(({ name, text, x, isOnAtFirst }) =>
          [true, false].map(isOn => (
            <button
              name={name + (isOn ? 'On' : 'Off')}
              spriteFrame={isOn ? 'widgets/chip-chosen' : 'widgets/chip'}
              size={[180, 52]}
              at={[x, 98]}
              active={isOn === isOnAtFirst}
              onClick={call(Codes, 'onClickSelect')}
            >
              <Text text={text} fontSize={26} color={isOn ? colors.ink : colors.faded} />
            </button>
          )),
        )}
      </node>
      <TextField name="code" placeholder="请输入兑换码" maxLength={32} fontSize={26} size={[420, 62]} at={[0, 14]} />
      <Text
        name="hint"
        text={`邀请码向好友索取，礼包码见${NOTICES_IN_WORDS}`}
        fontSize={20}
        color={colors.faded}
        at={[0, -46]}
      />
      <TextButton name="record" text="兑换记录" tone="gold" at={[-104, -126]} onClick={call(Codes, 'onClickRecord')} />
      <TextButton name="exchange" text="兑换" at={[104, -126]} onClick={call(Codes, 'onClickExchange')} />
    </node>
  </node>
);
