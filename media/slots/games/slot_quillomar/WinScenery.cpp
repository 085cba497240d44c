// The scenery of the win celebrations: the moon and passing mantas, seen from the sea floor through the waves.
#include "media/paint/Noise.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

// Builds the picture from back to front: water, rays, mantas, reef, motes. It is gathered in scene
// and put on the caller's canvas as the last step, so that grade changes the finished scene and
// not whatever already lies beneath it.
static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage), water(winStage, scene.scale());
    perPixel(water, [](double x, double y) {
        const Point off = Point{x, y} - winLight;
        const double far = std::hypot(off.x, off.y) + 1, angle = std::atan2(off.y, off.x);
        // The noise is sampled along a circle, by the cosine and sine of the angle. Sampled by the
        // angle itself, it would show a seam where atan2 jumps from pi to -pi. The next line keeps
        // to sin and cos for the same reason.
        const double swell = fractalNoise(7 + 3 * std::cos(angle) + far / 90, 7 + 3 * std::sin(angle) - far / 110, 4, 8);
        // Folding the noise about .5 makes thin bright ridges: a value of .5 gives 1, while .75
        // gives .5 to the fifth power, about .03. A higher power makes the rings finer.
        const double rings = std::pow(1 - std::abs(2 * noise(swell * 9 + far / 34, 9 + 2 * std::cos(angle) + std::sin(2 * angle), 5) - 1), 5);
        // The limits run downwards, so moon is 1 inside the disc and 0 outside. The swell makes
        // the edge tremble: a swell of .6 adds 1.6 to the distance and pulls the edge in by as
        // much.
        const double moon = smooth(172, 162, far + 16 * (swell - .5)), seas = smooth(.5, .6, fractalNoise(x / 90, y / 80, 4, 21));
        // The distance is capped, so that from 600 outwards the water keeps the last and darkest
        // tone. At 300 the value is .5, between the second and third tones.
        const Colour deep = toneAt({{0, 0x58d8f0}, {.3, 0x1890c8}, {.6, 0x0c4c94}, {1, 0x04143c}}, std::min(1., far / 600));
        Colour colour = mix(deep, mix(0xfff8dc, 0xb8d8d8, seas * .6), moon);
        // The rings fade with distance, at 330 to about .37 of their strength, and the factor 1 -
        // moon keeps them off the disc.
        return mix(colour, 0xd8fcff, rings * .55 * std::exp(-far / 330) * (1 - moon));
    });
    water.put(scene);
    rays(scene, winLight, 0xa0f4ff, .4, 620);
    const auto swimmer = [&](Point at, double wide, double turn, double phase, double far) {
        placed([&](cairo_t* c) {
            cairo_rotate(c, turn);
            // Cairo applies the transform set last first: this brings the middle of the drawing,
            // (75, 67), to the origin, so that the manta turns about itself and lands with its
            // middle on at.
            cairo_translate(c, -75, -67);
            Layer manta = drawnSymbol(c, [](Figure& figure, double beat) {
                figure.light = moonLight();
                quillomar(figure, beat);
                figure.outline({0x04082a, .95}, .8);
            }, phase);
            // The tint is laid on the manta's own layer before that joins the scene, so the water
            // around it keeps its colour.
            tint(manta, filled({0x1868b0, far}));
            manta.put(c);
        }, at, wide / 150)(scene);
    };
    // The two small mantas come first and take the stronger blue, .5 and .4 against .1, so they
    // seem farther off. The phases differ to keep the four from beating in step.
    swimmer({612, 84}, 92, .5, .2, .5);
    swimmer({318, 104}, 120, -.4, .6, .4);
    swimmer({820, 176}, 290, .34, .06, .1);
    swimmer({128, 196}, 250, -.4, .3, .1);
    // The rocks get a blank layer, so that carve works on them alone and not on the water and
    // mantas.
    Layer reef = scene.blank();
    sideRocks(reef, {.y = 640, .rise = 330, .free = 250, .width = 90, .crest = 0x0c3c74, .foot = 0x020c28, .seed = 6});
    carve(reef, {.width = 46, .ledge = 50, .light = 0x48b0d8, .shade = 0x020820, .strength = .4});
    reef.put(scene);
    motes(scene, 130, {10, 70}, {950, 620}, {seaGreen, white}, 5, 3);
    grade(scene, .1, 1.1, .08);
    scene.put(under);
}

// A piece of the halo: rings on water, each a little bent.
static void ripple(cairo_t* c, int number) {
    for (const auto& [far, wide, bright] : {std::tuple{26., 5., .34}, {44., 6., .26}, {65., 7., .18}, {88., 8., .1}}) {
        // Odd pieces bend outwards and even ones inwards. A piece spans pi / 12 to either side, so
        // twelve fill the wheel, and as twelve is even the bends still alternate where the wheel
        // closes.
        const double wave = number % 2 ? 4 : -4;
        drawn(curve({dial(-pi / 12, far), dial(0, far + wave), dial(pi / 12, far)}), {0xd8fcff, bright}, wide)(c);
    }
}

static void plankton(cairo_t* c) {
    painted(disc({0, 0}, 21), fading({0, 0}, 21, alpha(seaGreen, .8)))(c);
    painted(star({0, 0}, 8, 15, 4), {0xb8fff0, .9})(c);
    painted(disc({0, 0}, 5), white)(c);
}

// The board for the amount won: frosted glass with a bright rim.
static void moonlitGlass(Figure& board, const Area& field) {
    // The glow is blurred on a layer of its own and merged before the glass is added, which keeps
    // the rim itself sharp.
    Layer glow = board.canvas.blank();
    drawn(plate(field.grown(10), 34), seaGreen, 10)(glow);
    blur(glow, 4);
    board.canvas.merge(glow);
    board.add(matter::lacquer(6), plate(field.grown(9), 34), darkerAtEdges(field, 0x14548c));
    board.add(matter::forged(metal::seaSilver, 4), drawn(plate(field.grown(10), 34), white, 11));
    board.mark(drawn(plate(field.grown(3), 28), {0xa8f8ff, .5}, 2));
    for (const double side : {-1., 1.})
        for (const double end : {-1., 1.}) {
            const Point at = field.middle() + Point{side * (field.w / 2 - 2), end * (field.h / 2 - 2)};
            // The 2 taken off above is added again here, so the shell sits exactly on the field's
            // corner. The angle points it outwards along the diagonal: side 1 and end 1 give pi /
            // 4.
            scallop(board, at + Point{side * 2, end * 2}, 21, std::atan2(end, side), 0xc8f0ff);
        }
}

static void glowingAnemones(cairo_t* c) {
    Figure reef(c, Area{-30, -60, 480, 150});
    reef.light = moonLight();
    reef.add(matter::stone, slope(48), along({0, 40}, {400, 90}, {0x1c6c98, 0x0c2c5c}));
    coral(reef, {20, 60}, 92, 0xf06cb0, 3);
    // The first tuple fixes the types for the rest, hence the decimal points and the u. The last
    // anemone stands lowest and is painted over its neighbours.
    for (const auto& [x, y, size, colour] : {std::tuple{300., 86., 20., 0x58f0d0u}, {236., 76., 27., 0xff78b8u}, {160., 70., 33., 0x48e8ffu},
                                             {92., 58., 38., 0xc080ffu}, {34., 76., 40., 0x58f0a8u},
                                             {120., 92., 34., 0xff9870u}}) {
        anemone(reef, {x, y}, size, colour);
        reef.lamp({x, y - size}, size * 1.3, alpha(Colour(colour), .6));
    }
    reef.outline(0x041030, 1);
    place(c, reef.canvas, 2);
}

WinScenery winScenery() {
    // The scene and the ground go in as they are, since they need just a canvas. The ripple also
    // wants its number and the glass a field, so wheelOf and boardOf wrap them.
    return {.scene = festiveScene, .halo = wheelOf(12, ripple), .shower = tumbling(plankton), .board = boardOf(moonlitGlass),
            .jackpotOrnament = {ornament::fan(17, ornament::coral({{0x90f4ff, 0x20a0e0, 0x0c3c8a}, hue::violet})), signs::rounded},
            .ground = glowingAnemones};
}

}  // namespace art::slot_quillomar
