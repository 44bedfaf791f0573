import { Caption, Outlined, type SpriteProps, tones } from '@game/assets/theme';
import { Float } from './motion';

export const POSTER_SIZE = [188, 344] as const;

export interface PosterLook {
  tone: 'teal' | 'blue' | 'purple' | 'orange' | 'red' | 'navy';
  /** Names the picture that floats in it. */
  hero?: string;
  title: string;
}

/** The face of a big entrance: a sea in its tone, a floating hero, its title and an invitation. */
export const Poster = ({ tone, hero, title, children, ...props }: PosterLook & SpriteProps) => (
  <sprite name="poster" spriteFrame={`fish/room/res/card-${tone}`} {...props}>
    {hero !== undefined && (
      <node at={[0, 88]} scale={1.12}>
        <sprite name="hero" spriteFrame={`fish/room/res/hero-${hero}`}>
          <Float seconds={2.6 + (hero.charCodeAt(0) % 7) * 0.2} breathes />
        </sprite>
      </node>
    )}
    <Outlined name="title" text={title} fontSize={36} outline={tones[tone].edge} at={[0, -20]} />
    <sprite name="enter" spriteFrame="theme/button-go" size={[148, 56]} at={[0, -130]}>
      <Caption tone="go" text="进入" fontSize={26} at={[0, 3]} />
    </sprite>
    {children}
  </sprite>
);
