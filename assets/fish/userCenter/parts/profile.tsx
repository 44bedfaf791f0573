/*
 * Holds the portrait and the profile lines shared by the personal data page and the user centre.
 * The pages pass in the handlers, while their scripts find the nodes by the names set here, so a
 * rename must be carried into both pages. `Entry` sets the frame of a line; the ready-made lines
 * put values and buttons into it.
 */
import { Bar, Icon, LEFT, Outlined, Row, Text, TextButton, colors } from '@game/assets/theme';
import type { HandlerCall, NodeProps } from '@game/engine';

/** A head "photo" in its "border". */
export const Portrait = (props: NodeProps) => (
  <node name="portrait" {...props}>
    <sprite spriteFrame="theme/glow" size={[200, 200]} color={colors.gold} />
    <Icon name="photo" side={96} />
    <sprite name="border" />
  </node>
);

/** A line of the profile: its heading at the left, then what it holds. */
export const Entry = ({ heading, children, ...props }: NodeProps & { heading: string }) => (
  <Row size={[490, 66]} {...props}>
    <Text text={heading} color={colors.faded} anchor={LEFT} at={[-226, 0]} />
    {children}
  </Row>
);

/**
 * Its box runs from -150 to 90, which keeps it clear of an entry's button, whose left edge is at
 * 121.
 */
export const Value = ({ name }: { name: string }) => (
  <Text name={name} fontSize={24} anchor={LEFT} size={[240, 34]} at={[-150, 0]} />
);

/**
 * The caller's props come last, so tone, size and place are mere defaults.
 */
export const EntryButton = (props: Parameters<typeof TextButton>[0]) => (
  <TextButton tone="blue" size={[110, 46]} at={[176, 0]} {...props} />
);

/** Its place in a column is that of its top. */
export const Entries = (props: NodeProps) => <layout type="column" gap={4} anchor={[0.5, 1]} {...props} />;

/**
 * The bar spans -72 to 108, between the level and the button, which leaves the level's text 78
 * units.
 */
export const LevelEntry = ({ onRule }: { onRule: HandlerCall }) => (
  <Entry heading="等级">
    <Text name="level" fontSize={24} anchor={LEFT} at={[-150, 0]} />
    <Bar text="" size={[180, 24]} at={[18, 0]} />
    <EntryButton name="rule" text="说明" onClick={onRule} />
  </Entry>
);

/**
 * Number and award start at the same left edge, and the two buttons share one place, so each pair
 * is meant to be shown in turn. Award and buttons start hidden until the page's script chooses.
 */
export const PhoneEntry = ({ onBind, onLook }: Record<'onBind' | 'onLook', HandlerCall>) => (
  <Entry name="phoneEntry" heading="手机">
    <Value name="phone" />
    <node name="award" at={[-150, 0]} active={false}>
      <Icon picture="theme/coin" side={30} at={[15, 0]} />
      <Text name="awardText" color={colors.bad} anchor={LEFT} at={[36, 0]} />
    </node>
    <EntryButton name="bind" text="绑定" tone="go" onClick={onBind} active={false} />
    <EntryButton name="look" text="查看" onClick={onLook} active={false} />
  </Entry>
);

/**
 * The mark and the button both start visible; the page's script is given both names.
 */
export const RealNameEntry = ({ onVerify }: { onVerify: HandlerCall }) => (
  <Entry name="realNameEntry" heading="实名">
    <Text name="verified" text="已认证" fontSize={24} color={colors.good} anchor={LEFT} at={[-150, 0]} />
    <EntryButton name="verify" text="认证" tone="go" onClick={onVerify} />
  </Entry>
);

export const AgreementLink = (props: NodeProps & { onClick: HandlerCall }) => (
  <button name="agreement" size={[170, 44]} {...props}>
    <Outlined text="《用户协议》" fontSize={20} />
  </button>
);
