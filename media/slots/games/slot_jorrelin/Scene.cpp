// The background of the reels: ships off a palm coast at sunset and, in free games, the glow of a battle by night.
#include "media/parts/Cheering.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"

namespace art::slot_jorrelin {

// The trunk's middle is pushed a fifth of the sideways lean back towards the foot, which bends it:
// from foot x 930 to top x 880 the middle lies at 915 instead of 905.
static void palm(cairo_t* c, Point foot, Point top, Colour dark) {
    painted(strand({foot, between(foot, top, .5) + Point{(foot.x - top.x) * .2, 0}, top}, 15, 7), dark)(c);
    const double reach = distance(foot, top) * .42;
    for (int i = 0; i < 9; i++) {
        const double angle = (i - 4) * .48;
        const Line rib{top, top + dial(angle, reach * .55), top + dial(angle * 1.15, reach) + Point{0, reach * .3}};
        const Line places = placesAlong(rib, 5);
        // Starts at 1 because a leaflet takes its direction from the place before it. The length
        // factor falls along the rib but stays above .15, as k never reaches the number of places.
        for (std::size_t k = 1; k < places.size(); k++)
            for (double side : {-.9, .9})
                painted(leaf(places[k], polar(places[k], angleOf(places[k - 1], places[k]) + side,
                                              reach * .24 * (1.15 - double(k) / places.size())) + Point{0, 5}, 2), dark)(c);
    }
}

// The point at is the middle of the picture's lower edge, which makes it easy to set a ship on the
// water: at {340, 372} with size .9 the picture starts at {272.5, 267.6}. The ship has a canvas of
// its own, so the haze tints her and not the sky behind.
static void farShip(Layer& scene, Point at, double size, Colour haze) {
    placed([&](cairo_t* c) {
        Figure ship(c, Size{150, 116});
        shipUnderSail(ship, 0);
        tint(ship.canvas, filled(haze));
        ship.canvas.put(c);
    }, at - Point{75, 116} * size, size)(scene);
}

// The lantern is built around a point inside the glass and reaches from 58 above it to 32 below.
// Callers that want another size draw it at {0, 0} and zoom.
void sternLantern(Figure& figure, Point at, double glow) {
    figure.lamp(at, glow, {0xffa838, .34});
    figure.add(matter::cast(metal::gold), wire({at - Point{0, 58}, at - Point{0, 34}}, 4));
    figure.add(matter::glass, blob({{at.x - 17, at.y - 22, corner}, {at.x + 17, at.y - 22, corner}, {at.x + 21, at.y + 4}, {at.x + 14, at.y + 26, corner},
                                    {at.x - 14, at.y + 26, corner}, {at.x - 21, at.y + 4}}), around(at, 30, {0xffffe8, 0xffd860, 0xe87818}));
    figure.add(matter::forged(metal::gold, 2), together({blob({{at.x - 22, at.y - 20, corner}, {at.x, at.y - 42}, {at.x + 22, at.y - 20, corner}}),
                                                         plate(at.x - 18, at.y + 24, 36, 8, 3), plate(at.x - 2, at.y - 20, 4, 46)}));
}

static void deck(Layer& scene, Colour shade) {
    Figure figure(scene);
    for (double side : {-1., 1.}) {
        const auto x = [&](double out) { return 480 + side * out; };
        // The inner ends move outwards less and less going down, to follow the inner shroud below:
        // at y 60 the line ends 455.4 from the middle, where that shroud is at about 455.5.
        for (double y = 60; y < 500; y += 44) rope(figure, {{x(490), y}, {x(462 - y * .11), y}}, 4);
        for (double out : {400., 444.}) rope(figure, {{x(out), 520}, {x(440 + out * .06), -10}}, 7);
    }
    for (double x = 20; x < 960; x += 64) figure.add(matter::lacquered, moved(blob("-8,0 | 8,0 | 6,14 14,36 7,60 | -7,60 | -14,36 -6,14"), {x, 516}),
        0x7a3818);
    figure.add(matter::lacquer(6), plate(-10, 496, 980, 24), down(496, 520, {0xc8703c, 0x5a2410}));
    // The tint falls on what the figure holds so far. The lanterns have to come after it, or they
    // would be dimmed along with the ropes and the rail.
    tint(figure.canvas, filled(shade));
    // Stern lanterns hang in the rigging on either side, brighter than everything around them.
    for (double side : {-1., 1.})
        for (const double y : {190., 380.})
            zoomed(figure, {0, 0}, {480 + side * 461, y}, .8, [](Figure& figure) { sternLantern(figure, {0, 0}); });
    figure.outline({0, 0}, 0);
    place(scene, figure.canvas, 3);
}

// Builds the picture from back to front on a layer: sky, sun or moon, sea, ships, coast, and the
// deck nearest to the viewer. The one light feeds the sky, the disc and the sea, so its reflection
// stays below it when it is moved.
void scene(cairo_t* under, bool night) {
    const SunOrMoon light = night ? SunOrMoon{{640, 110}, 0x78c8e8, .6} : SunOrMoon{{480, 320}, 0xffb050};
    const Colour shore = night ? 0x040c18 : 0x3c0c18;
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x0c0824, 0x301438, 0x7c2830, 0x7c2830} : Tones{0x7830a0, 0xff5068, 0xffc058, 0xffc058}, light,
        {.colour = night ? 0x401c30u : 0xff9070u, .amount = .55, .stretch = 5, .lowest = 320});
    if (night) stars(scene, 120, 280);
    night ? fullMoon(scene, light.at, 34) : painted(disc(light.at, 52), 0xfff4c0)(scene);
    sea(scene, {.horizon = 340, .bottom = sceneHeight, .far = night ? 0x143c58u : 0xff9060u, .near = night ? 0x04141cu : 0x1898a8u,
                .lamp = light.at, .light = light.halo});
    // The smaller ship goes first and gets the heavier haze, .7 against .45, which sets her
    // farther off.
    farShip(scene, {340, 372}, .9, alpha(shore, .7));
    farShip(scene, {610, 430}, 1.5, alpha(shore, .45));
    for (double side : {-1., 1.}) {
        const auto at = [&](double out, double y) { return Point{480 + side * out, y}; };
        painted(blob({{at(250, 420), corner}, at(340, 392), at(420, 366), {at(490, 356), corner}, {at(490, 440), corner}}), shore)(scene);
        if (night) break;
        palm(scene, at(450, 380), at(400, 150), shore);
        palm(scene, at(370, 396), at(316, 250), shore);
    }
    if (night)  // a burning ship far away
        for (const double x : {20., 940.}) glowSpot(scene, {x, 350}, 330, {0xff7820, .6});
    deck(scene, alpha(shore, night ? .16 : .04));
    // Grading comes after the deck so that it binds the whole picture together, and nothing
    // reaches the caller's canvas until the layer is put there.
    grade(scene, night ? .22 : .1, 1.08, .36);
    scene.put(under);
}

}  // namespace art::slot_jorrelin
