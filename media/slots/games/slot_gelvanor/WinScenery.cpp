// The scenery of the win celebrations: a fleet that comes home at sunset. Amounts are written on a sail between two
// yards.
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_gelvanor/Palette.h"
#include "media/slots/games/slot_gelvanor/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_gelvanor {

// The sky's glow, the disc and the light on the water all use this point and so stay in line.
constexpr Point sun{480, 336};
constexpr Area harbour{0, 0, 960, 640};

static void festiveScene(cairo_t* under) {
    // Everything is gathered in a layer of its own, so that mist and grade work on the whole
    // picture before it is put on the target.
    Layer scene(under, harbour);
    sky(scene, {{0, 0x2a1c5c}, {.3, 0xb83c6c}, {.56, 0xffa04a}, {1, 0xffd88a}}, {sun, 0xfff0b0, 1},
        {.colour = 0xff7a5a, .amount = .4, .stretch = 4.5, .lowest = 330, .seed = 12});
    // The disc reaches down to 486, well below the horizon at 378. The sea has to follow it to cut
    // it off.
    painted(disc(sun, 150), around(sun, 150, {{0, 0xfffce0}, {.86, 0xffe08a}, {1, {0xffc860, 0}}}))(scene);
    sea(scene, {.horizon = 378, .bottom = 640, .far = 0x9870a8, .near = 0x143070, .lamp = sun, .light = 0xffe8a0, .strength = 1});
    // The ships are dark against the light; the nearer ones are larger.
    for (const auto& [x, foot, zoom, turned] : {std::tuple{300., 392., .55, false}, {668., 398., .68, true}, {92., 470., 1.9, false}, {872., 452., 1.6, true}})
        placed([&](cairo_t* c) {
            // Cairo applies the later call to the drawing first. The translation brings the ship's
            // point (75, 120), at its waterline, to the origin, and only then is it mirrored, so a
            // turned ship keeps its place. The ships left of the sun face right and the others
            // face left, so all of them head for the middle.
            if (turned) cairo_scale(c, -1, 1);
            cairo_translate(c, -75, -120);
            // The ship is drawn apart from the scene, so that the tint darkens only its own
            // pixels.
            Layer galley = drawnSymbol(c, ship);
            tint(galley, filled({0x30184c, .82}));
            shadow(c, galley, {0xffb060, .9}, {turned ? 1.6 : -1.6, -1}, 1.4);
            galley.put(c);
        }, {x, foot}, zoom)(scene);
    mist(scene, 350, 420, 0xffc890, .35, 5);
    motes(scene, 70, {20, 60}, {940, 520}, {0xffe8a0, white}, 5, 3);
    grade(scene, .1, 1.1, .08);
    scene.put(under);
}

// A sun whose rays are bent by the wind.
static void bentRay(cairo_t* c, int number) {
    // Odd rays are narrower, and shorter at 74 instead of 97.
    const double wide = number % 2 ? .11 : .19;
    // The angle grows with the distance, which gives the bend: .204 is added at 34 and .396 at 66.
    // The long tip's .58 continues that line.
    const auto edge = [&](double half, double far) { return LinePoint(dial(half + far * .006, far)); };
    painted(blob({{0, 0, corner}, edge(-wide, 34), edge(-wide, 66), LinePoint(dial(.58, number % 2 ? 74 : 97), corner), edge(wide, 66), edge(wide, 34)}),
            around({0, 0}, 98, {{0, {0xfff8d0, .55}}, {.5, {0xffd070, .38}}, {1, {0xff8a40, 0}}}))(c);
}

static void pinkPetal(cairo_t* c) {
    painted(leaf({-18, 3}, {18, -3}, 9, 3), along({-18, -6}, {18, 6}, {0xffa0d0, 0xff3c94, 0xa01458}))(c);
    drawn(curve({{-15, 2.6}, {0, 1.6}, {15, -2.4}}), {0xffe0f0, .8}, 1.2)(c);
}

static void sailBoard(cairo_t* c, const Area& field) {
    // The cloth is larger than the field by 13 at the sides and 4 above and below. belly draws the
    // sides and the foot inwards by 3.
    const double left = field.x - 13, right = field.x + field.w + 13, top = field.y - 4, foot = field.y + field.h + 4, belly = 3;
    const Point middle = field.middle();
    const Shape cloth = blob({{left, top, corner}, {right, top, corner}, {right - belly, middle.y}, {right, foot, corner}, {middle.x, foot - belly},
                              {left, foot, corner}, {left + belly, middle.y}});
    // The end caps reach 22 beyond the field at the sides and 19 above and below; growing it by 34
    // leaves room for them and the outline.
    Figure board(c, field.grown(34));
    board.light = seaLight();
    board.add(matter::cloth, cloth, around(middle, field.w * .62, {{0, 0x1c5c9c}, {.6, 0x0c2c5c}, {1, 0x061838}}), [&](cairo_t* c) {
        for (const double edge : {left, right - 14}) {  // the sail's outer stripes are white, as on the ship
            painted(plate(edge, top, 14, field.h + 10), along({edge, 0}, {edge + 14, 0}, {0xfff8e4, 0xd8c4a0}))(c);
            painted(plate(edge + 5, top, 4, field.h + 10), 0x1c88d0)(c);
        }
        // Each fold's foot is moved by -6 to 6 from left to right, so the folds spread slightly
        // and the middle one hangs straight.
        for (int fold = 1; fold < 6; fold++)
            drawn(curve({{left + fold * field.w / 6, top}, {left + fold * field.w / 6 + (fold - 3) * 3, foot}}), {0x02081c, .35}, 7)(c);
    });
    for (const double yard : {top - 5, foot + 5}) {
        // A yard is 16 high and centred 5 outside the cloth's edge, so it stops 1 unit short of
        // the field and never covers the amount.
        board.add(matter::wood, plate(left - 7, yard - 8, right - left + 14, 16, 8), down(yard - 8, yard + 8, {0xe0a058, 0x8a4a1c, 0x4a2410}));
        for (const double end : {left - 9, right - 3}) board.add(matter::cast(metal::oldBronze), plate(end, yard - 10, 12, 20, 5));
        // Lashings split the yard into nine equal steps: a field 300 wide gives 30.2. If the board
        // is 54 wide or less, the start is already past the end and the loop does not run, so a
        // step of zero or less does no harm.
        for (double x = left + 34; x < right - 20; x += (right - left - 54) / 9)
            board.add(matter::cloth, wire({{x - 4, yard - 9}, {x + 4, yard + 9}}, 4.4), 0xf4e4c0);
    }
    board.outline(ink, 1.4);
    place(c, board.canvas, 6);
}

static void surfAround(cairo_t* c) {
    Figure water(c, Area{0, 0, 440, 90});
    water.light = seaLight();
    const auto wave = [&](double high, double far, const Tones& tones, int seed) {
        // The heights fall from left to right, down to 1 unit at far. The foam uses the same
        // points and therefore sits on the crest.
        const Line crest{{-20, 90 - high}, {far * .22, 90 - high * .72}, {far * .45, 90 - high * .6}, {far * .72, 90 - high * .24}, {far, 89, corner}};
        water.add(matter::glass, blob(joined({crest, {{far, 110}, {-20, 110}}})), down(90 - high, 92, tones));
        foam(water, crest, high * .1, seed);
    };
    // The high, long wave comes first, so that the lower one breaks in front of it.
    wave(78, 430, {0x60e0e8, 0x1474b8, 0x0c3c7c}, 3);
    wave(46, 330, {0x98f4f0, 0x1c90cc, 0x10508c}, 8);
    place(c, water.canvas, 2);
}

// The number of rays is even because bentRay alternates by odd and even; an odd wheel would put
// two rays of one kind side by side.
WinScenery winScenery() { return {.scene = festiveScene, .halo = wheelOf(12, bentRay), .shower = tumbling(pinkPetal), .board = sailBoard,
                                  .jackpotOrnament = {ornament::fan(17, ornament::broadLeaf({{0xfff0a0, 0xd8a020, 0x7a4a08}})), signs::pointed},
                                  .ground = surfAround}; }

}  // namespace art::slot_gelvanor
