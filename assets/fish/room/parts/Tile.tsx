import { Outlined, type TextProps } from '@game/assets/theme';
import { type Children, Widget } from '@game/engine';
import { TILE_SIZE, tileLine } from '../tiles';
import { Float } from './motion';

/** The room that a tile's picture keeps around it for the shadow. */
const MARGIN = 6;
const HERO_SIDE = 170;

/** The scenery of a small tile, which grows with its parent: all else stands around its middle. */
export const TileFace = ({ name, picture, children }: { name: string; picture?: string; children?: Children }) => (
  <sprite name={name} spriteFrame={picture} size={[TILE_SIZE[0] + 2 * MARGIN, TILE_SIZE[1] + 2 * MARGIN]}>
    <Widget top={-MARGIN} bottom={-MARGIN} />
    {children}
  </sprite>
);

/** Stands at the tile's left, and leans over its edges. `isTall` is for a tile that never has to be low. */
export const TileHero = ({
  picture = '',
  isTall,
  children,
}: {
  picture?: string;
  isTall?: boolean;
  children?: Children;
}) => (
  <node name="hero" at={[-58, isTall ? 12 : 8]} scale={isTall ? 0.9 : 0.78}>
    <sprite spriteFrame={picture || undefined} size={[HERO_SIDE, HERO_SIDE]} sizeMode="contain">
      <Float seconds={2.6 + (picture.length % 7) * 0.2} breathes />
      {children}
    </sprite>
  </node>
);

export const TileTitle = ({ text, ...props }: TextProps) => (
  <Outlined name="title" text={text} fontSize={28} {...tileLine(18, 38)} {...props} />
);
