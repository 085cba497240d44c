/*
 * Paints a railway station at night in one-point perspective, with tracks, houses, platforms,
 * trains and streaks of light drawn towards the point end. Most helpers define their own small
 * function, at, which turns a position in the scene into a place in the picture, so their shapes
 * are written without perspective. lightTunnel draws city, platforms and trails, calls
 * finishPlace, and then adds what must stay in front. In the lobby scene it takes a path of its
 * own, with a small train and a balcony, and returns early.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/lobby/tiles/CloseUp.h"
#include "media/parts/Coins.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

// Shapes in every part of the scene are laid out from this point, so moving it moves the whole
// station. Trains and figures placed by picture coordinates stay where they are.
const Point end{480, 262};  // the point in the distance to which the rails run

// A city at night on both sides of the track, with lit windows. The sun has just set at the end of the rails.
void city(Layer& picture) {
    sky(picture, {{0, 0x040a38}, {.2, 0x0c2c8a}, {.36, 0x3a6ae0}, {.43, 0xffb070}, {.5, 0x1c2c6a}, {1, 0x040a2c}}, {end, 0xffc890, .8},
        {.colour = 0x4a6ad0, .amount = .4, .stretch = 5, .lowest = 240});
    stars(picture, 200, 170);
    painted(plate(0, end.y + 14, 960, 380), down(end.y + 14, 640, {0x2a4aa8, 0x0c1c5c, 0x040a2c}))(picture);
    for (int i = 0; i < 26; ++i) {  // sleepers of the middle track
        // Each sleeper is .82 times as far from the vanishing point as the one before, which gives
        // the perspective. The first lies at y = 672, below the picture, the second at 600 and the
        // last near 275.
        const double near = std::pow(.82, i), half = 190 * near;
        painted(plate(end.x - half, end.y + 10 + 400 * near, 2 * half, 17 * near, 2 * near), {0x6a8af8, .4})(picture);
    }
    for (const double side : {-1., 1.}) painted(strand({end + Point{0, 10}, end + Point{side * 140, 420}}, .6, 11), {0xb8dcff, .85})(picture);
    // near runs from 0 in the distance to 1 at the viewer, and high is a height above the street.
    // Heights are scaled too: 100 units measure 5 in the distance and 150 in front, where the foot
    // is 560 to the side of end.
    const auto at = [](double side, double near, double high) { return end + Point{side * lerp(30, 560, near), lerp(14, 330, near) - high * lerp(.05, 1.5,
            near)}; };
    SeededRandom random(7);
    // Houses are painted from far to near so that near ones cover far ones. The power 1.7 packs
    // the far ones closely, and .86 leaves an alley before the next house.
    for (int i = 0; i < 13; ++i)
        for (const double side : {-1., 1.}) {
            const double from = .02 + std::pow(i / 13., 1.7) * .98, to = .02 + std::pow((i + .86) / 13., 1.7) * .98, high = random.between(170, 420);
            const Colour wall = mix(0x0c1c68, 0x2a4cc0, random.between(0, .7));
            // column is one over a whole number, so whole windows fill the front. With column .25
            // and wide .6 the first goes from .05 to .2, with equal margins in its column.
            const double storey = random.between(17, 32), column = 1 / std::floor(random.between(3, 6)), wide = random.between(.45, .8);
            const Shape front = facet({at(side, from, 0), at(side, to, 0), at(side, to, high), at(side, from, high)});
            painted(front, along(at(side, from, high), at(side, to, 0), {{0, mix(wall, 0xff9a6a, .35)}, {1, wall * .5}}), [&](cairo_t* c) {
                for (double y = 14; y < high - storey; y += storey)
                    for (double share = column * (1 - wide) / 2; share < .99; share += column) {
                        // lot is drawn for each window: below .16 it is warm, from there to .22
                        // bluish, otherwise dark.
                        const double a = lerp(from, to, share), b = lerp(from, to, share + column * wide), lot = random.between(0, 1), top = y + storey * .6;
                        painted(facet({at(side, a, y), at(side, b, y), at(side, b, top), at(side, a, top)}),
                                lot < .16 ? alpha(0xffd080, .9) : lot < .22 ? alpha(0xa8e0ff, .7) : alpha(0x081448, .45))(c);
                    }
            })(picture);
            // The houses 4, 7 and 10 on each side get a sign. The farthest ones are too small for
            // it.
            if (i > 3 && i % 3 == 1) {  // a neon sign hangs down the house's front
                const Colour neon = side < 0 ? 0xff5aa0 : 0x4af0e0;
                const double left = lerp(from, to, .36), right = lerp(from, to, .62);
                const auto sign = [&](double low, double top) { return facet({at(side, left, low), at(side, right, low), at(side, right, top), at(side, left, top)}); };
                glowSpot(picture, at(side, left, high * .6), 260 * to, alpha(neon, .3));
                painted(sign(high * .4, high * .8), 0x0c1440)(picture);
                // The four letters span .42 to .765 of the house's height and so stay on the
                // board, which spans .4 to .8.
                for (int letter = 0; letter < 4; ++letter) painted(sign(high * (.42 + letter * .095), high * (.48 + letter * .095)), neon)(picture);
            }
            // The house's light falls on the street.
            const Point foot = at(side, from, 0), next = at(side, to, 0), out = polar({0, 0}, angleOf(foot, next) + side * pi / 2, 16 + 100 * to);
            // The light ends in a colour with alpha 0, so the far edge of this shape doesn't show
            // on the street.
            painted(facet({foot, next, next + out, foot + out}),
                    along(foot, foot + out, {{0, {0xffc088, .5}}, {.3, {0x6a8af0, .3}}, {1, {0x2a4cc0, 0}}}))(picture);
        }
    for (const double side : {-1., 1.}) painted(strand({at(side, 0, 0), at(side, 1.1, 0)}, .6, 6), 0xffdca8)(picture);
}

// Trails of light, as in a photograph of lamps that move fast.
void trails(cairo_t* c, int count) {
    SeededRandom random(9);
    for (int i = 0; i < count; ++i) {
        // Trails farther out are longer on average, since length is a share of from. That gives
        // the impression of speed towards the edges.
        const double angle = random.between(0, 2 * pi), from = random.between(50, 420), length = from * random.between(.25, .9);
        // The circle is stretched sideways by 1.35 to fill a picture wider than it is high. At
        // angle 0, from 200 and length 100 give x = 750 and 885.
        const Point near = end + Point{std::cos(angle) * 1.35, std::sin(angle)} * (from + length),
                    far = end + Point{std::cos(angle) * 1.35, std::sin(angle)} * from;
        const double width = (from + length) / 420 * random.between(1.2, 6);
        const Colour colour = i % 5 ? Colour(0xc8f2ff) : Colour(0x5affe8);
        // The trail is transparent at its far end and brightest at the near one, where a round
        // glow closes it.
        added(painted(strand({far, (far + near) * .5, near}, .3, width),
                      along(far, near, {{0, alpha(colour, 0)}, {.7, alpha(colour, .5)}, {1, alpha(white, .95)}})))(c);
        added(painted(disc(near, width * 2.4), fading(near, width * 2.4, {0x8ad8ff, .7})))(c);
    }
}

// Coins with tails of light, which fly towards the viewer.
void comets(Layer& picture) {
    for (const auto& [x, y, radius] : {std::tuple{236., 92., 18.}, {352., 66., 13.}, {470., 40., 15.}, {604., 60., 14.}, {742., 84., 19.}, {596., 612., 17.}}) {
        // The tail ends a third of the way to the vanishing point, so all the coins seem to come
        // from there. The coin at 236,92 has its tail's end near 319,150.
        const Point at{x, y}, tail = between(at, end, .34);
        added(painted(strand({tail, between(tail, at, .5), at}, .4, radius * 1.1), along(tail, at, {{0, {0xff9a10, 0}}, {1, {0xffb830, .8}}})))(picture);
        glowSpot(picture, at, radius * 2.4, {0xffc040, .8});
        starCoin(picture, at, radius, {.2, x, y});
    }
}

// Describes a train for coaches, which draws everything behind the nose, and front, which draws
// the face. Sizes in both are multiples of size, so a train can be drawn at any scale.
struct Train {
    // In picture coordinates. The platform trains have theirs at x = -170 and 1130, outside the
    // picture, so only their coaches need drawing.
    Point nose;   // the middle of the train's front
    double size;  // half the width of the train's front
    Hue livery;
};

// The train's coaches, from its nose back to the distance: their roofs, and the wall on this side.
void coaches(Layer& picture, const Train& of) {
    // The visible long wall faces the middle of the picture: the right one for a train on the
    // left, the left one otherwise. A nose exactly at end.x counts as otherwise.
    const double side = of.nose.x < end.x ? 1 : -1, last = 30;
    // on is a point of the cross-section in units of size, with x = 1 on the visible wall. back is
    // the depth behind the nose, and the distance to end shrinks by 1 / (1 + back). For the left
    // train, the wall is at x = -12 at depth 0 and at 234 at depth 1.
    const auto at = [&](double back, Point on) { return end + (of.nose + Point{on.x * side, on.y} * of.size - end) * (1 / (1 + back)); };
    const auto band = [&](double from, double to, Point upper, Point lower) {
        return facet({at(from, upper), at(to, upper), at(to, lower), at(from, lower)});
    };
    // Colours fade with distance, from the livery at the nose to a dusk tone at depth 30.
    const auto away = [&](Colour near, Colour far) { return along(at(0, {1, 0}), at(last, {1, 0}), {{0, near}, {.7, mix(near, far, .4)}, {1, far}}); };
    const Colour dusk = 0xffc8a0, roofs = 0x8c78b8;
    // The train is collected in its own layer so that shadow gets the finished body and is painted
    // beneath it.
    Layer body = picture.blank();
    painted(band(0, last, {-1, -.7}, {-.6, -1.04}), away(of.livery.deep, dusk))(body);
    painted(band(0, last, {-.6, -1.04}, {.6, -1.04}), away(mix(of.livery.deep, 0x1c2c6a, .5), roofs))(body);
    painted(band(0, last, {.6, -1.04}, {.98, -.66}), away(mix(of.livery.light, 0x9cb4f0, .55), roofs))(body);
    // The sky's light along the edge of the roofs.
    painted(band(0, last, {.86, -.8}, {.93, -.72}), away({0xffffff, .9}, {0xffd8b0, .9}))(body);
    // The wall comes before its stripes and windows, which are painted on top.
    painted(band(0, last, {.98, -.66}, {1, .86}), away(0xe8eefc, dusk))(body);
    painted(band(0, last, {1, .28}, {1, .5}), away(of.livery.body, mix(of.livery.body, dusk, .6)))(body);
    painted(band(0, last, {1, .58}, {1, .64}), away(of.livery.deep, dusk))(body);
    painted(band(0, last, {1, .86}, {.94, 1.1}), away(0x141c40, 0x6a5a80))(body);
    // A coach is .6 long and the next starts after .62. The strips at the end of the loop fill the
    // gap of .02. Twelve coaches reach a depth of 7.42; beyond that the train goes on as plain
    // bands.
    for (int coach = 0; coach < 12; ++coach) {
        const double from = coach * .62, to = from + .6;
        painted(band(from + .02, to - .02, {.99, -.46}, {1, .12}), 0x0c1a4c)(body);
        for (int window = 0; window < 5; ++window) {
            // The fifth window ends at .559 behind the coach's start, just inside the dark band
            // that ends at .58.
            const double left = from + .035 + window * .109, right = left + .088;
            painted(band(left, right, {.99, -.4}, {1, .06}), along(at(left, {1, -.4}), at(left, {1, .1}), {0xfff8d8, 0xffc860, 0xe88a3a}))(body);
            // noise takes coach, window and the nose's x instead of a running random source. So
            // the passengers don't depend on the drawing order, and the two platform trains can be
            // filled differently.
            if (noise(coach * 3.7, window * 2.3, int(of.nose.x)) > .46) {  // a passenger at the window
                // Head and shoulders are bands as well and shrink with the coach. Both fit within
                // the window's width of .088.
                const double seat = left + .03;
                painted(band(seat, seat + .028, {1, -.2}, {1, -.08}), {0x6a3038, .75})(body);
                painted(band(seat - .012, seat + .042, {1, -.09}, {1, .06}), {0x4a2850, .75})(body);
            }
        }
        painted(band(to, to + .02, {-.6, -1.04}, {.98, -.66}), 0x0a1030)(body);
        painted(band(to, to + .02, {.98, -.66}, {1, 1.06}), 0x0a1030)(body);
    }
    shadow(picture, body, {0x000a2c, .8}, {0, 6}, 8);
    body.put(picture);
}

void front(Layer& picture, const Train& of) {
    Figure p(picture, Area{of.nose.x, of.nose.y, 0, 0}.grown(of.size * 1.7));
    // The shapes below are written for a front that spans -1 to 1 with the nose at 0,0. This
    // scales them and then moves them into place.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, of.size, of.size), of.nose); };
    // Gradients made here span the whole front, so parts painted with them are shaded by their
    // height on the train and not each from its own top.
    const auto fromTop = [&](const Tones& tones) { return down(of.nose.y - of.size * 1.1, of.nose.y + of.size * 1.1, tones); };
    p.add(matter::lacquer(of.size * .06), laid(blob("-.86,.7 | .86,.7 | .8,1.18 | .5,1.26 -.5,1.26 -.8,1.18 |")), {0x3a4878});
    p.add(matter::lacquered, laid(blob("0,-1.1 -.62,-1.02 -.94,-.66 -1,.1 -.98,.66 -.76,.96 0,1.04 .76,.96 .98,.66 1,.1 .94,-.66 .62,-1.02")),
          fromTop({{0, white}, {.3, 0xf4faff}, {.62, 0xd0dff4}, {1, 0x7a90c0}}));
    const Paint livery = fromTop({{0, of.livery.light}, {.5, of.livery.body}, {1, of.livery.deep}});
    p.add(matter::lacquer(of.size * .04), laid(blob("-1,.2 | -.5,.34 0,.38 .5,.34 1,.2 | .99,.58 | .5,.8 0,.86 -.5,.8 -.99,.58 |")), livery);
    const Shape glass = laid(blob("-.84,.06 | -.8,-.5 -.54,-.86 0,-.94 .54,-.86 .8,-.5 .84,.06 | .4,.2 0,.23 -.4,.2"));
    // The chrome is the window's shape enlarged around its own middle, not around the nose, which
    // would push the rim upwards. The glass then covers all but the edge.
    p.add(matter::forged(metal::chrome, of.size * .05), scaled(glass, of.nose - Point{0, of.size * .35}, 1.06, 1.07));
    p.mark(glass, fromTop({{0, 0x2a6ac0}, {.3, 0x143c8a}, {.62, 0x0a1848}}));
    // The driver.
    p.mark(clipped(glass, closeUp(greeter::blueDriver, of.nose + Point{.2, -.28} * of.size, of.size * .6, false)));
    // These streaks come after the driver, so the driver appears to sit behind the glass. The clip
    // keeps both inside the window.
    p.mark(clipped(glass, all({painted(laid(facet("-.5,-1 -.3,-1 -.62,.3 -.9,.3")), {0xffffff, .22}), painted(laid(facet(".5,-1 .58,-1 .34,.3 .26,.3")), {0xffffff, .18})})));
    for (const double side : {-1., 1.}) {
        // Scaling by side mirrors the right lamp to make the left one, so only one outline needs
        // care.
        const Shape lamp = laid(scaled(blob(".4,.5 | .62,.45 .92,.28 | .92,.42 .7,.6 .44,.64 |"), {0, 0}, side, 1));
        p.add(matter::forged(metal::chrome, of.size * .03), scaled(lamp, of.nose + Point{side * .68, .47} * of.size, 1.16, 1.3));
        p.mark(lamp, 0xfffbe8);
        p.lamp(of.nose + Point{side * .7, .47} * of.size, of.size * .5, {0xffe8b0, .95});
    }
    p.add(matter::chased(metal::gold, of.size * .05), laid(star({0, .6}, 5, .19, .085)));
    for (const double y : {.93, 1.05, 1.15}) p.mark(drawn(laid(curve({{-.56, y}, {0, y + .05}, {.56, y}})), {0x0a1030, .7}, of.size * .022));
    p.outline({0x04082c, .95}, 1.4);
    // The shade goes straight onto the picture before the Figure is placed, and so ends up under
    // the train.
    contactShade(of.nose + Point{0, of.size * 1.24}, of.size * 1.3, of.size * .16, {0x00041c, .9})(picture);
    place(picture, p.canvas, 5);
}

// The platforms on both sides of the middle track. A train waits at each, unless `empty` is set.
void platforms(Layer& picture, bool empty) {
    // The trains come before the platforms, so the floors cover whatever of the coaches reaches
    // below the platform edge.
    if (!empty) {
        coaches(picture, {{-170, 386}, 158, hue::blue});
        coaches(picture, {{1130, 386}, 158, {0xffb07a, 0xf0401c, 0x7a1014}});
    }
    for (const double side : {-1., 1.}) {
        // x counts outwards from the middle on both sides, so one set of numbers serves both
        // platforms.
        const auto at = [&](double x, double y) { return end + Point{side * x, y}; };
        const Shape floor = facet({at(2, 4), at(214, 440), at(900, 440), at(490, 288)});
        painted(floor, down(end.y, 640, {0xc8a8b8, 0x6a84c8, 0x4a64b0, 0x30458a}), [&](cairo_t* c) {
            // The joints across the floor move closer together by .84 each time and get thinner
            // too: 2.1 wide at 420, less than .1 near the end. The loop stops at 12 since the
            // factor would never reach 0.
            for (double near = 420; near > 12; near *= .84) drawn(curve({at(0, near), at(900, near)}), {0x1c2c6a, .45}, near / 200)(c);
            for (const double x : {330., 460., 620., 820.}) drawn(curve({at(0, 0), at(x, 440)}), {0x1c2c6a, .4}, 1.4)(c);
            painted(facet({at(0, 0), at(236, 440), at(256, 440)}), 0xffd23c)(c);
        })(picture);
        painted(facet({at(2, 4), at(214, 440), at(196, 470), at(2, 6)}), {0x0a1440})(picture);
        // These are depths, listed from far to near so that a near lamp covers a far one.
        for (const double near : {.1, .15, .23, .35, .54, .84}) {  // lamps, and their light on the floor
            // Offset, height and thickness all grow with near, so the lamps stand in a line
            // towards end. At .54 on the right the foot is at 658,490 and the globe 135 higher.
            const Point foot = at(330 * near, 12 + 400 * near), globe = foot - Point{0, 250 * near};
            // A round glow of radius 1 is stretched to 130 by 26 and so lies flat on the floor.
            placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, {0xffd890, .6})), foot, 130 * near, 26 * near)(picture);
            painted(strand({foot, globe}, 9 * near, 6 * near), along(foot - Point{5 * near, 0}, foot + Point{5 * near, 0}, {0x9cb8f0, 0x1c2c6a}))(picture);
            glowSpot(picture, globe, 90 * near, {0xffc060, .8});
            painted(disc(globe, 15 * near), around(globe, 16 * near, {0xffffff, 0xfff0b8, 0xffc860}))(picture);
        }
    }
}

// A balcony from which the driver sees every track. `floor` is the place where the driver stands.
void signalBalcony(Layer& picture, Point floor) {
    const auto at = [&](double x, double y) { return floor + Point{x, y}; };
    Figure strut(picture, {-20, floor.y - 10, 200, 90});
    // The strut runs down to the left past the picture's edge: for a floor at 84,268 from 130,268
    // to -16,320. The balcony therefore has to stay near the left side.
    strut.add(matter::forged(metal::chrome, 2), strand({at(46, 0), at(-100, 52)}, 8, 10), 0x5a78c8);
    strut.outline({0x04082c, .9}, 1);
    place(picture, strut.canvas, 4);
    // The driver's feet are 30 below the floor, and the clip cuts the figure at floor.y - 4, the
    // parapet's lower edge. Without it the legs would show under the balcony. The parapet is
    // placed afterwards and covers the rest of the cut.
    clipped(plate(0, 0, 960, floor.y - 4), [&](cairo_t*) { putHero(picture, greeter::blueDriver, at(0, 30), .46, 0x04082c, {0xb8ecff, .8}); })(picture);
    Figure p(picture, {-30, floor.y - 70, floor.x + 140, 90});
    p.add(matter::lacquer(3), plate(-20, floor.y - 38, floor.x + 94, 34, 4), down(floor.y - 38, floor.y - 4, {0x6aa0ff, 0x1c50d0, 0x0c2478}));
    p.add(matter::chased(metal::gold, 2), star(at(0, -21), 5, 13, 6));
    for (const double y : {-42., -2.}) p.add(matter::cast(metal::gold), strand({{-20, floor.y + y}, at(78, y)}, 7, 7));
    p.outline({0x04082c, .95}, 1.1);
    place(picture, p.canvas, 4);
}

}  // namespace

void lightTunnel(Layer& picture, Scene scene) {
    city(picture);
    const bool tiled = scene == Scene::lobby;
    platforms(picture, tiled);
    // The lobby has neither the trails nor, through the flag above, the platform trains.
    if (!tiled) trails(picture, 60);
    finishPlace(picture, scene, 0x04204f);
    const auto stands = [&](greeter::DrawHero& who, Point foot, double zoom) {
        // A negative zoom is allowed for the figure, but the shadow needs a positive size, hence
        // std::abs. For -1.12 it is 89.6 by 11.2.
        contactShade(foot + Point{0, 2}, 80 * std::abs(zoom), 10 * std::abs(zoom), {0x020620, .8})(picture);
        putHero(picture, who, foot, zoom, 0x04082c, {0xb8ecff, .8});
    };
    if (tiled) {
        // The train is no larger than a tile. So tiles hide it, unless the last page has only a few.
        front(picture, {{480, 456}, 51, hue::blue});
        signalBalcony(picture, {84, 268});  // above the first card or, in a list, left of the tiles
        // The return keeps the drivers and coins of the other scenes out of the lobby.
        return stands(greeter::redDriver, {872, 510}, -.32);  // behind the last card or, in a list, below the arrow
    }
    if (scene == Scene::loading) {
        const Train express{{480, 337}, 50, hue::blue};  // the train appears above the loading board
        coaches(picture, express);
        // The front comes after the coaches, because it covers their near end.
        front(picture, express);
    }
    const bool loading = scene == Scene::loading;  // during loading, the drivers stand beside the loading board
    stands(greeter::redDriver, {loading ? 870. : 810., 622}, loading ? -.68 : -1.12);
    stands(greeter::blueDriver, {loading ? 88. : 148., 622}, loading ? .68 : 1.12);
    if (!loading) comets(picture);
}

}  // namespace art
