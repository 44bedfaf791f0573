/*
 * Builds the parts that the private-room dialogs share: a panel in the room's look, a block of
 * facts and a number field. The value labels start without text and the tip starts inactive;
 * nothing here fills or shows them.
 */
import { EventPanel, Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, LEFT, Outlined, RIGHT, TextField } from '@game/assets/theme';
import { type HandlerCall } from '@game/engine';

/**
 * The spread comes last and could replace the look, which is why the props type leaves it out.
 * Callers may give a size; without one the panel is 620 by 400.
 */
export const HousePanel = ({ size = [620, 400], ...props }: Omit<Parameters<typeof EventPanel>[0], 'look'>) => (
  <EventPanel look="fish/privateHouse" size={size} {...props} />
);

/** A room's "roomId", "multiple" and "time", beside its landlord. */
export const Facts = () => (
  <>
    <Figure look="fish/privateHouse" at={[-216, 56]} scale={0.66} />
    {Object.entries({ roomId: '房间ID', multiple: '炮倍', time: '时长' }).map(([name, text], index) => (
      <sprite spriteFrame="fish/privateHouse/res/off" size={[410, 60]} at={[106, 128 - 70 * index]}>
        <Outlined text={text} fontSize={24} anchor={LEFT} at={[-184, 0]} />
        <Outlined name={name} color={colors.gold} fontSize={index === 0 ? 40 : 28} anchor={RIGHT} at={[184, 0]} />
      </sprite>
    ))}
  </>
);

/** The "box" for a number, and the "tip" about it. */
export const IdField = ({
  caption,
  placeholder,
  onEnd,
}: {
  /**
   * Ends at x -124 and grows to the left. The field, 350 wide around 66, starts at -109, so 15
   * units stay between them whatever the caption's length.
   */
  caption: string;
  placeholder: string;
  /**
   * Handed to the field unchanged, so each dialog binds it to a method of its own view.
   */
  onEnd: HandlerCall;
}) => (
  <>
    <Outlined text={caption} fontSize={28} anchor={RIGHT} at={[-124, 80]} />
    <TextField
      name="box"
      placeholder={placeholder}
      inputMode="numeric"
      maxLength={9}
      size={[350, 60]}
      at={[66, 80]}
      onEnd={onEnd}
    />
    <Outlined
      name="tip"
      text="* 您输入的房间ID不存在"
      color={colors.gold}
      size={[520, 34]}
      at={[0, 8]}
      active={false}
    />
  </>
);
