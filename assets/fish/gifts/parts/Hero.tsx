import { Card, Icon, Outlined, Rays, Title, type ToneName } from '@game/assets/theme';

export type HeroProps = { picture: string; tone: ToneName; slogan: string; note: string };

/** The poster on the left of a large panel that sells packs. */
export const Hero = ({ picture, tone, slogan, note }: HeroProps) => (
  <Card name="hero" tone={tone} size={[270, 430]} at={[-286, -18]}>
    <Rays size={[260, 260]} opacity={170} />
    <Title text={slogan} fontSize={40} at={[0, 162]} />
    <Icon picture={`fish/gifts/packs/${picture}`} side={244} />
    <Outlined text={note} fontSize={24} at={[0, -166]} />
  </Card>
);
