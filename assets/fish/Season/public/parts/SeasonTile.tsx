/*
 * Draws a season's face for the hall in one of two forms: a small tile that uses the hall's common
 * tile parts, or a tall door with a floating hero and a button face. Both take their pictures from
 * the "hall" folder of the season's look and share one name, and lanterns are added to either at
 * New Year. Neither form handles a tap itself.
 */
import { Float } from '@game/assets/fish/room/parts/motion';
import { TileFace, TileHero, TileTitle } from '@game/assets/fish/room/parts/Tile';
import { TILE_SIZE } from '@game/assets/fish/room/tiles';
import { Caption, Icon, Outlined } from '@game/assets/theme';
import { seasonLook, SEASONS } from '@game/common/data/seasons';
import { Widget } from '@game/engine';

interface Tile {
  id: number;
  size: 'min' | 'max';
  isNewYear: boolean;
}

/** Two seasons share this tile, so it bears neither's name. */
const SHARED = { id: 1005, name: '季前赛' };

/**
 * A mirrored pair: `x` is the distance of each lantern from the middle, so 90 puts them at -90 and
 * 90.
 */
const lanterns = (x: number, y: number, side: number) => (
  <>
    <Icon picture="fish/Season/public/lantern" side={side} at={[-x, y]} />
    <Icon picture="fish/Season/public/lantern" side={side} at={[x, y]} />
  </>
);

/** A season's face on the hall's tile. */
export function SeasonTile({ id, size, isNewYear }: Tile) {
  const art = `${seasonLook(id)}/hall`;
  // The shared id is tested first, so 1005 gets the common name whatever `SEASONS` holds. An id
  // that is not in `SEASONS` leaves the name undefined.
  const name = id === SHARED.id ? SHARED.name : SEASONS.find(season => season.id === id)?.name;
  if (size === 'min')
    return (
      <node name="seasonTile" size={TILE_SIZE}>
        <Widget top={0} bottom={0} />
        <TileFace name="face" picture={`${art}/tile`}>
          <TileHero picture={`${art}/hero`} />
          <TileTitle text={name} />
        </TileFace>
        {isNewYear && lanterns(90, 38, 34)}
      </node>
    );
  // The form for 'max'. The hero's y is given twice, to the sprite and to its `Float`, so change
  // both together.
  return (
    <node name="seasonTile">
      <sprite spriteFrame={`${art}/door0`} />
      <sprite spriteFrame={`${art}/hero`} at={[0, 56]}>
        <Float y={56} seconds={3} />
      </sprite>
      <Outlined text={name} fontSize={32} size={[172, 44]} at={[0, -62]} />
      <sprite spriteFrame="theme/button-go" size={[148, 56]} at={[0, -130]}>
        <Caption tone="go" text="进入" fontSize={26} at={[0, 3]} />
      </sprite>
      {isNewYear && lanterns(68, 128, 48)}
    </node>
  );
}
