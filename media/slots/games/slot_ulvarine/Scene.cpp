// The stadium at sunset and, in free games, under floodlights and confetti.
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_ulvarine {

// Rows of heads, in blocks of the two teams' colours.
static void crowd(Layer& scene, double top, double bottom, double bow, double light) {
    const auto lifted = [&](double x, double y) { return Point{x, y - bow * std::pow((x - 480) / 480, 2) * (bottom - y) / (bottom - top)}; };
    const auto along = [&](double y) { return Line{lifted(-20, y), lifted(230, y), lifted(480, y), lifted(730, y), lifted(980, y)}; };
    painted(blob(joined({along(top), {{980, bottom}, {-20, bottom}}})), down(top, bottom, {0x0c1238, 0x1c2860}))(scene);
    Dice random(3);
    const Colour shirts[] = {0xf03840, 0xffffff, 0xffd030, 0x3888ff, 0xffffff, 0x58e048};
    const Colour skins[] = {0xf8c8a0, 0xd89868, 0x9c6440}, hair[] = {0x281410, 0x6c3818, 0xe0b050};
    for (double y = top + 6; y < bottom; y += lerp(8, 17, (y - top) / (bottom - top))) {
        const double near = (y - top) / (bottom - top), size = lerp(1.8, 5.4, near);  // of a head
        for (double x = random.between(-6, 4); x < 966; x += size * 3.3) {
            const Point at = lifted(x, y + random.between(-.5, .5) * size);
            const double glow = light * random.between(.62, 1) * lerp(.5, 1, near);
            const Colour shirt = shirts[int(x / 160) % 2 * 3 + int(random.between(0, 2.99))] * glow, skin = skins[int(random.between(0, 2.99))] * glow;
            if (random.between(0, 1) < .35 * near)  // arms in the air
                for (const double side : {-1., 1.}) drawn(curve({at + Point{side * 1.2, 1.6} * size, at + Point{side * 1.7, -1.5} * size}), skin,
                                                          size * .55)(scene);
            painted(plate(at.x - size * 1.4, at.y + size * .8, size * 2.8, size * 4, size), shirt)(scene);
            painted(disc(at, size), skin)(scene);
            if (near > .2) painted(blob({{at - Point{size, 0}, corner}, at - Point{0, size * 1.25}, {at + Point{size, 0}, corner}, at - Point{0, size * .4}}),
                                   hair[int(random.between(0, 2.99))] * glow)(scene);
        }
    }
    for (const double y : {top, lerp(top, bottom, .45)}) {
        drawn(curve(along(y)), 0x0a1030, 11)(scene);
        drawn(curve(along(y)), Colour(0x78b8ff) * light, 2.4)(scene);
    }
}

static void floodlight(Layer& scene, Point at, double strength) {
    added(painted(facet({at, {at.x + (480 - at.x) * 1.3, 480}, {at.x + (480 - at.x) * .1, 520}}), fading(at, 480, {0xd8ecff, .3 * strength})))(scene);
    Figure mast(scene, Area{at.x - 50, at.y - 30, 100, 150});
    mast.add(matter::cast(metal::steel), plate(at.x - 4, at.y, 8, 80));
    mast.add(matter::forged(metal::steel, 2), plate(at.x - 38, at.y - 20, 76, 40, 5));
    for (int i = 0; i < 8; i++) mast.mark(disc(at + Point{-27. + i % 4 * 18, -9. + i / 4 * 18}, 7), 0xfffef0);
    mast.canvas.put(scene);
    glowSpot(scene, at, 90, {0xd8ecff, .6 * strength});
}

static void stadium(Layer& scene, bool night, double roof, double touchline) {
    sky(scene, night ? Tones{0x040824, 0x142868, 0x142868} : Tones{0x5c48b8, 0xff9858, 0xffd888, 0xffd888, 0xffd888, 0xffd888, 0xffd888},
        {{480, roof}, night ? 0x4878e0u : 0xffe0a0u, .7}, {.colour = 0xffb8a0, .amount = night ? 0 : .35, .lowest = roof});
    if (night) stars(scene, 80, roof);
    crowd(scene, roof, touchline - 26, 44, night ? 1 : .85);
    for (int i = 0; i < 8; i++)
        painted(plate(i * 120, touchline - 28, 119, 28),
                down(touchline - 28, touchline, i % 2 ? Tones{0x3878f8, 0x142c90} : Tones{0xf84848, 0x901020}), [&](cairo_t* c) {
            for (const double x : {34., 60., 86.}) painted(star({i * 120 + x, touchline - 14}, 5, 8, 3.4), {0xffffff, .85})(c);
        })(scene);
    Layer turf(scene, {0, touchline, sceneWidth, sceneHeight - touchline});
    perPixel(turf, [&](double x, double y) {
        const double depth = std::sqrt((y - touchline) / (sceneHeight - touchline));
        return mix(0x58c83c, 0x1c8028, depth) * ((int(depth * 8) % 2 ? 1 : .87) * (.92 + .16 * noise(x / 1.6, y / 3, 2)));
    });
    turf.put(scene);
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    stadium(scene, freeGames, 84, 380);
    for (const double x : {250., 710.}) floodlight(scene, {x, 34}, freeGames ? 1 : .6);
    Dice random(5);
    for (int i = 0; freeGames && i < 700; i++) {
        const Point at{random.between(0, 960), random.between(0, 520)};
        painted(turned(plate(at.x, at.y, random.between(4, 9), 4), at, random.between(0, pi)),
                std::array{0xffd838u, 0xffffffu, 0xff4c78u, 0x58e8ffu}[std::size_t(i % 4)])(scene);
    }
    grade(scene, .15, 1.06, .3);
    scene.put(under);
}

// Wide enough for the six targets.
static void goal(Layer& scene) {
    constexpr double left = 186, right = 774, bar = 74, line = 426, backLeft = 240, backRight = 720, backTop = 104, backFoot = 340;
    const Shape mouth = plate(left, bar, right - left, line - bar), back = plate(backLeft, backTop, backRight - backLeft, backFoot - backTop);
    const auto depth = [&](double x, double y, double toX, double toY) { return curve({{x, y}, {toX, toY}}); };
    painted(mouth, {0x061430, .35}, [&](cairo_t* c) {
        for (double x = -180; x < 1140; x += 17)
            for (const double slant : {bar - line, line - bar}) drawn(curve({{x, bar}, {x + slant, line}}), {0xffffff, .34}, 1.1)(c);
        painted(facet({{left, line}, {backLeft, backFoot}, {backRight, backFoot}, {right, line}}), 0x2c9430)(c);
        drawn(together({back, depth(left, bar, backLeft, backTop), depth(right, bar, backRight, backTop),
                        depth(left, line, backLeft, backFoot), depth(right, line, backRight, backFoot)}), {0xe0e8f8, .8}, 2.4)(c);
    })(scene);
    drawn(together({curve({{-10, line}, {970, line}}), curve("96,426 -10,540"), curve("864,426 970,540")}), {0xffffff, .85}, 4)(scene);
    painted(oval({480, 468}, 26, 7), {0xffffff, .85})(scene);
    Figure frame(scene);
    frame.add(matter::porcelain, together({plate(left - 8, bar - 7, 15, line - bar + 10, 4),
                                           plate(right - 7, bar - 7, 15, line - bar + 10, 4), plate(left - 8, bar - 7, right - left + 16, 15, 5)}));
    place(scene, frame.canvas, 3);
}

void penaltySpot(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    stadium(scene, true, 80, 270);
    for (const double x : {90., 870.}) floodlight(scene, {x, 36}, 1);
    goal(scene);
    grade(scene, .15, 1.06, .3);
    scene.put(under);
}

}  // namespace art::slot_ulvarine
