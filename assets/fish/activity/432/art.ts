/*
 * Collects the event's pictures into one table from asset path to picture. The shared pack look
 * comes first, then the ticket's prop icon, then the drawings under the look folder and a lettered
 * name for each city. Layouts ask for these by path, so renaming a key here breaks the sprites
 * that use it.
 */
import { adjust, BACKDROP_SIZE, icon, layers, lettering, medallion, type Picture, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { CITIES } from '@game/client/handle/layerScript/Activity/432/cities';
import { props } from '@game/common/props/activity432';
import { packLook } from '../kit/packLook';
import { leaf, meadow, timber } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

/** The whole vehicle, for where its wheels don't turn. */
const onWheels = (body: Picture, wheel: Picture, y: number, ...xs: number[]) =>
  layers(...xs.map(x => adjust(wheel, { at: [x, y] })), body);

/**
 * The hubs lie 62 to either side and 76 below the middle, the same offsets the draw page gives its
 * turning wheels. Move them in both places.
 */
const bike = onWheels(draw.bicycle(), draw.wheel(), -76, -62, 62);
/**
 * Here the tyres come after the body in the layers, while onWheels puts the wheels before it.
 */
const car = layers(draw.convertible(), ...[-72, 76].map(x => adjust(draw.tyre(), { at: [x, -80] })));
const nameOf = (name: string) => lettering(name, 20, { fill: '#8a2c10', edge: '#fffaf0' });

/**
 * Spreads are merged in order, so a later entry replaces an earlier one with the same path. Two
 * cities sharing a placeName would likewise keep just the last name.
 */
export default {
  ...packLook(look, {
    title: '神州漫游',
    letters: { fill: ['#fffdf0', '#ffe07a', '#ff9a2c'], edge: '#6a2a08' },
    backdrop: draw.sunrise(BACKDROP_SIZE),
    ground: meadow('#d0a848', ['#ff7a3c', '#ffffff'], [draw.tyre(), 84, 62]),
    drift: leaf('#f08c3c'),
    stuff: timber,
    frame: { top: '#f08c44', bottom: '#a8481c', rim: '#ffe6b4', edge: '#5a2008', ink: '#ffffff' },
    paper: '#fff6e2',
    figure: draw.panda(),
    token: draw.ticket(),
  }),
  ...propIcons({ [props.TICKET.id]: icon(draw.ticket()) }),
  ...under(`${look}/`, {
    bike,
    car,
    smallBike: adjust(bike, { scale: 0.26, shadow: 2 }),
    smallCar: adjust(car, { scale: 0.25, shadow: 2 }),
    bicycle: draw.bicycle(),
    wheel: draw.wheel(),
    convertible: draw.convertible(),
    tyre: draw.tyre(),
    board: draw.board(),
    lake: draw.road(true),
    hills: draw.road(false),
    parcel: draw.parcel(),
    stop: draw.stop(),
    dash: draw.dash(),
    exp: medallion(lettering('经验', 30), 80, 'orange'),
    balloon: draw.balloon(['#ffb46a', '#e8582c'], '#6a2008'),
    todayBalloon: draw.balloon(['#fff07a', '#ffa81c'], '#8a4504'),
  }),
  ...under(`${look}/image/`, Object.fromEntries(CITIES.map(({ name, placeName }) => [placeName, nameOf(name)]))),
};
