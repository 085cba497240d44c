// The look of the lottery's screen with a mosaic of the sun on the wall of an old bath.
#include "media/fourd/FourDLook.h"
#include "media/parts/Scenery.h"

#include <algorithm>

namespace art {

// Turns a picture into a mosaic. Each stone takes the colour of the picture at the stone's middle; grout shows between
// stones.
static void inStones(Layer& picture, double stone) {
    // Colours are read from this copy, since the loop below lays grout and stones on `picture`
    // while it is still sampling. Reading from `picture` itself would mix in stones that are
    // already laid.
    const Layer drawn = picture;
    const Point origin = drawn.unitsAt(0, 0);
    const auto colourAt = [&](Point at) {
        // Turns units into pixels, counted from the layer's own corner. The clamps are needed
        // because the middle of a stone at the edge can lie up to half a stone outside the layer.
        const int column = std::clamp(int((at.x - origin.x) * drawn.scale()), 0, drawn.columns() - 1);
        const std::uint32_t pixel = drawn.row(std::clamp(int((at.y - origin.y) * drawn.scale()), 0, drawn.rows() - 1))[column];
        return Colour(pixel & 0xffffff, (pixel >> 24) / 255.);
    };
    const Point end = drawn.unitsAt(drawn.columns(), drawn.rows());
    // The grout has to come before the stones, as it is the part that stays visible in the gaps.
    tint(picture, filled(Colour(0x3a3a34, .55)));
    // A fixed seed gives the same mosaic at every drawing. Brightness and tilt are drawn even for
    // stones that are then left out, so a change in the picture's content doesn't shift the
    // pattern of the rest.
    SeededRandom random(7);
    // Every row starts up to one stone left of the edge, by a new random amount, so upright joints
    // don't line up and no gap opens at the left.
    for (double y = origin.y; y < end.y; y += stone)
        for (double x = origin.x - random.between(0, stone); x < end.x; x += stone) {
            const Point middle{x + stone / 2, y + stone / 2};
            const Colour colour = colourAt(middle) * random.between(.9, 1.1);
            // The gap is one unit whatever the stone's size: stones of 8 are 7 wide, stones of 4.4
            // only 3.4, so small stones show relatively more grout.
            const Shape shape = turned(plate(x + .5, y + .5, stone - 1, stone - 1, stone * .16), middle, random.between(-.08, .08));
            // A stone is laid only where the picture is nearly opaque at its middle, and then
            // fully opaque. Soft edges thus become an outline of whole stones rather than
            // translucent ones.
            if (colourAt(middle).a > .9) painted(shape, alpha(colour, 1))(picture);
        }
}

// Shared by the wall and the face, so that the wall's rays spread from behind the face. Move both
// through this point.
constexpr Point sunAt{480, 118};

// A sun whose rays run to all edges, above the sea.
static void sunWall(cairo_t* c) {
    Layer wall(c);
    filled(0xe8883c)(wall);
    constexpr std::uint32_t rays[] = {0xffc848, 0xe86a24, 0xffe8b0, 0xd8501c};
    for (int ray = 0; ray < 36; ++ray) {
        // Each ray is 10 degrees wide and the next begins where it ends, so 36 close the circle.
        // The length of 1100 passes the farthest corner of a stage of 960 x 640, which is about
        // 709 away.
        const double angle = (ray + .5) * pi / 18;
        painted(facet({sunAt, polar(sunAt, angle - pi / 36, 1100), polar(sunAt, angle + pi / 36, 1100)}), rays[ray % 4])(wall);
    }
    // Darkens the wall towards its edges. It comes before the sea, which would otherwise be
    // darkened too.
    filled(around(sunAt, 200, 760, {{0, {0x5a1408, 0}}, {1, {0x5a1408, .62}}}))(wall);
    painted(plate(0, 548, 960, 92), down(548, 640, {0x0c6a74, 0x063a48}))(wall);
    for (int crest = 0; crest < 26; ++crest) drawn(arc({crest * 40. - 10, 560}, 15, pi + .3, 2 * pi - .3), 0x9af0e0, 6)(wall);
    // Everything painted on the layer so far is cut into stones, crests included. The glints below
    // go straight to `c` after the wall, so they stay smooth stars.
    inStones(wall, 8);
    wall.put(c);
    SeededRandom random(3);
    for (int glint = 0; glint < 34; ++glint) {  // some of the gold catches the light
        const Point at = polar(sunAt, random.between(0, 2 * pi), random.between(230, 620));
        // The sea begins at 548, so glints that fall lower than 540 are dropped and fewer than 34
        // may appear.
        if (at.y < 540) painted(star(at, 4, random.between(5, 10), 1.5), {0xfffbe0, .9})(c);
    }
}

// A sun with a face, small enough for its rays to show above the board.
static void smilingSun(cairo_t* c) {
    // Scales about the sun's middle, so `sunAt` stays in place while lengths shrink: ray tips at
    // 214 end about 124 from the middle.
    cairo_translate(c, sunAt.x, sunAt.y);
    cairo_scale(c, .58, .58);
    cairo_translate(c, -sunAt.x, -sunAt.y);
    // Ray tips reach 214; the margin up to 226 leaves room around them.
    Layer face(c, Area{sunAt.x, sunAt.y, 0, 0}.grown(226));
    for (int ray = 0; ray < 24; ++ray) {
        // The feet of the rays lie at 130, hidden below the disc of 146 that is painted next.
        const double angle = ray * pi / 12;
        painted(facet({polar(sunAt, angle - .1, 130), polar(sunAt, angle, 214), polar(sunAt, angle + .1, 130)}), ray % 2 ? 0xffe070u : 0xff9a2cu)(face);
    }
    painted(disc(sunAt, 146), 0xc84814)(face), painted(disc(sunAt, 138), 0xffe888)(face), painted(disc(sunAt, 116), 0xffc03c)(face);
    for (const double x : {-44., 44.}) {
        painted(oval(sunAt + Point{x, -62}, 13, 11), 0x6a2410)(face);
        // Since y grows downwards, angles from pi to 2 pi give the upper half of a circle, a brow.
        // The mouth below uses 0 to pi, the lower half.
        drawn(arc(sunAt + Point{x, -68}, 24, pi + .5, 2 * pi - .5), 0xc84814, 7)(face);
        painted(disc(sunAt + Point{x * 1.7, -34}, 16), 0xff7a3c)(face);
    }
    drawn(arc(sunAt + Point{0, -54}, 40, .5, pi - .5), 0x8a2c10, 9)(face);
    // The stones come after all features and before the shadow, which is taken from the finished
    // outline of the mosaic.
    inStones(face, 6.4);
    shadow(c, face, {0x5a1408, .7}, {0, 0}, 8, 1.4);
    face.put(c);
}

static void waveMeander(cairo_t* c, const Area& band) {
    painted(plate(band), 0xfff4dc)(c);
    const double h = band.h, foot = band.y + h;
    // One wave is 1.8 times the band's height wide and its last foot is the next one's first, so
    // the waves join. The last wave may run past the band's right end.
    for (double x = band.x; x < band.x + band.w; x += h * 1.8)
        painted(blob({{x, foot, corner}, {x + h * .6, band.y + h * .3}, {x + h * 1.2, band.y + h * .12}, {x + h * 1.5, band.y + h * .45, corner},
                      {x + h * 1.1, band.y + h * .55}, {x + h * 1.8, foot, corner}}), 0xe8642a)(c);
}

static void stoneBorder(cairo_t* c, const Area& a) {
    // The first corner is repeated at the end; without it the left side would get neither groove
    // nor stones.
    const Line path{{a.x, a.y, corner}, {a.x + a.w, a.y, corner}, {a.x + a.w, a.y + a.h, corner}, {a.x, a.y + a.h, corner}, {a.x, a.y, corner}};
    drawn(curve(path), 0x4a4438, 12)(c);
    // Stones of 9 at a spacing of 10.5 leave 1.5 of the dark groove between them. The colours
    // change in pairs, two pale and two orange, and the shade depends on the place alone.
    for (int i = 0; const Point at : placesAlong(path, 10.5))
        painted(plate(at.x - 4.5, at.y - 4.5, 9, 9, 1.6), Colour(i++ % 4 < 2 ? 0xfff4dc : 0xff8f42) * (.88 + .2 * noise(at.x, at.y)))(c);
}

// A leaping dolphin, bent like a bow. It leaps to the left, or to the right if `facing` is -1.
static void dolphin(cairo_t* c, Point at, double size, double facing = 1) {
    // The shapes below are in the dolphin's own units around {0, 0}. They are scaled first and
    // moved afterwards, because the other order would scale the place as well. A negative `facing`
    // mirrors them.
    const auto laid = [=](const Shape& shape) { return moved(scaled(shape, {}, facing * size, size), at); };
    const Paint skin = along(at - Point{0, 46 * size}, at + Point{0, 60 * size}, {0x8af0ff, 0x2a8ce0, 0x0c3c8c});
    // Tail and back fin come first so that the body covers their roots; belly, side fin and face
    // lie on top of it.
    painted(laid(blob("58,50 | 64,60 82,62 96,54 | 84,48 72,38 | 76,28 88,18 | 70,18 56,28 50,40 |")), 0x1560b0)(c);
    painted(laid(blob("-6,-34 | 4,-54 24,-60 | 20,-44 26,-28 |")), 0x1c74c4)(c);
    painted(laid(blob("-92,16 | -84,8 -70,4 | -62,-14 -44,-30 -16,-38 16,-34 42,-16 58,12 64,42 | 54,46 | 40,28 18,18 -10,18 -40,22 -62,20 |")), skin)(c);
    painted(laid(blob("-90,17 | -70,13 -50,8 -20,4 14,8 36,24 | 16,19 -10,19 -40,24 -66,23 |")), 0xf4fff8)(c);
    painted(laid(blob("-30,8 | -26,26 -10,44 6,48 | 4,30 -6,12 |")), 0x1560b0)(c);
    // The scaling in `laid` applies to the path, so the pen's width has to be multiplied by `size`
    // separately.
    drawn(laid(curve("-88,14 -70,11 -58,5 -51,-1")), 0x0c3c70, 2.6 * size)(c);
    painted(laid(disc({-50, -8}, 7)), white)(c), painted(laid(disc({-51, -8}, 4.6)), 0x101c30)(c);
}

// The sun rises out of the sea, between two leaping dolphins.
static void sunriseSea(Layer& stage, const Area& area) {
    const Point sun{area.x + area.w / 2, area.y + area.h * .62};
    // The clip cuts off whatever runs past the area, such as the outer crests and the sea, whose
    // height of 200 is only a generous amount.
    clipped(plate(area, 12), [&](cairo_t* c) {
        for (int ray = 0; ray < 28; ++ray) {
            const double angle = ray * pi / 14;
            painted(facet({sun, polar(sun, angle - .06, ray % 2 ? 162 : 148), polar(sun, angle + .06, ray % 2 ? 162 : 148)}),
                ray % 2 ? 0xffd860u : 0xff8a2cu)(c);
        }
        painted(disc(sun, 116), 0xd85a1c)(c), painted(disc(sun, 108), 0xffe070)(c), painted(disc(sun, 84), 0xffb83c)(c);
        for (const double x : {-34., 34.}) {
            painted(oval(sun + Point{x, -48}, 9, 11), 0x7a2c10)(c);
            painted(disc(sun + Point{x * 1.7, -26}, 12), 0xff7a3c)(c);
        }
        drawn(arc(sun + Point{0, -38}, 42, .4, pi - .4), 0x7a2c10, 9)(c);
        // The sea hides the sun from 26 below its middle. The mouth ends about 8 below the middle,
        // so the face stays above the water.
        painted(plate(area.x, sun.y + 26, area.w, 200), down(sun.y + 26, area.y + area.h, {0x2ac4d8, 0x0c5a90}))(c);
        // Odd rows start half a spacing further right, 24 of 48, so crests lie between those of
        // the row above.
        for (int row = 0; row < 4; ++row)
            for (double x = area.x + 24 * (row % 2); x < area.x + area.w; x += 48) drawn(arc({x, sun.y + 40 + 22. * row}, 17, pi + .3, 2 * pi - .3), 0xd8fff4,
                6)(c);
        SeededRandom random(4);
        for (const double side : {-1., 1.}) {
            const Point leap = sun + Point{side * 268, -54};
            // The left dolphin gets `facing` 1 and the right one -1, so both leap away from the
            // sun. Their tails then hang about 143 to 193 from its middle, which is where the
            // splashes are strewn.
            dolphin(c, leap, 1.3, -side);
            for (int i = 0; i < 14; ++i)  // splashes where the dolphin left the water
                painted(disc(sun + Point{side * random.between(142, 196), random.between(8, 34)}, random.between(4, 7)), i % 3 ? 0xd8fff4u : 0x7ae8f8u)(c);
        }
    })(stage);
}

FourDLook mosaicLook() {
    // Designated initializers must keep the order in which FourDLook declares its members. The
    // emblem gets stones of 4.4, about half the wall's 8, so finer shapes remain recognizable.
    return {.panelHue = {0x9af4ec, 0x12828e, 0x084a58},
            .button = {0x8afff0, 0x14a0a8, 0x064a5c},
            .accent = {0xe4b8ff, 0x9440e0, 0x3e1480},
            .metal = &metal::bronze,
            .scene = sunWall,
            .band = waveMeander,
            .border = stoneBorder,
            .paper = {0xffffff, 0xf0e6d0, 0x8a8070},
            .host = smilingSun,
            .show = sunriseSea,
            .finish = [](Layer& emblem) { inStones(emblem, 4.4); }};
}

}  // namespace art
