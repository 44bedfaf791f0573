/*
 * Builds the dialog in which soul pearls are made into god bombs. It shows the pearl, an arrow and
 * the bomb in a row, with controls for the amount beneath them, and leaves the counting to the
 * handler.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Cell, Icon, Outlined, SignButton, Text, TextButton, Toast } from '@game/assets/theme';
import { RoseFinchWeaponStorageBom as Bombs } from '@game/client/handle/Game/roomPlay/fourSymbols/rosefinch/RoseFinchWeaponStorageBom';
import { call } from '@game/engine';
import { look, res } from './parts/look';

/**
 * Shared by the buttons for the least and the greatest amount, which flank the stepper evenly at
 * -224 and 224.
 */
const SMALL = [104, 52] as const;

/**
 * The column's name is the first part of the handler's paths, as in 'pearl/cell/icon'.
 */
const Material = ({ name, x }: { name: string; x: number }) => (
  <node name={name} at={[x, 92]}>
    <Text name="name" fontSize={26} at={[0, 80]} />
    <Cell name="cell" side={116} />
  </node>
);

/**
 * Both arrays list the pearl first and the bomb second, and must keep the same order. `count` and
 * `pearls` are looked up by bare name although they sit deeper in the panel, so these names should
 * stay unique here.
 */
export default (
  <node name="godBombs">
    <Bombs
      p_synthesisNumLb="count"
      p_featherNumLb="pearls"
      p_propIconAry={['pearl/cell/icon', 'bomb/cell/icon']}
      p_propNameAry={['pearl/name', 'bomb/name']}
    />
    <EventPanel look={look} title="合成神火弹" size={[660, 490]} onClose={call(Bombs, 'onClose')}>
      <Material name="pearl" x={-140} />
      <Icon picture={`${res}/arrow`} side={72} at={[0, 92]} />
      <Material name="bomb" x={140} />
      <Text name="pearls" fontSize={26} at={[-140, 12]} />
      <node at={[0, -54]}>
        <TextButton text="最少" tone="blue" size={SMALL} at={[-224, 0]} onClick={call(Bombs, 'onClickSynthesisMin')} />
        <SignButton sign="minus" side={54} at={[-120, 0]} onClick={call(Bombs, 'onClickSynthesisReduce')} />
        <Toast size={[150, 50]}>
          <Outlined name="count" fontSize={32} />
        </Toast>
        <SignButton sign="plus" side={54} at={[120, 0]} onClick={call(Bombs, 'onClickSynthesisAdd')} />
        <TextButton text="最多" tone="blue" size={SMALL} at={[224, 0]} onClick={call(Bombs, 'onClickSynthesisMax')} />
      </node>
      <TextButton
        name="composeBombs"
        text="合成"
        size={[200, 68]}
        at={[0, -150]}
        onClick={call(Bombs, 'onClickSynthesis')}
      />
    </EventPanel>
  </node>
);
