/*
 * Paints a carnival street in one-point perspective as a lobby background, working from back to
 * front: sky, house fronts and road, lit windows, crowd, strings of bulbs, a crown of feathers and
 * two heroes. Scenes before the lobby go to carnival() instead. The steps share nothing but the
 * picture they are handed, so their order decides what covers what. Walls and windows take their
 * geometry from the same list of fronts, which keeps the panes on their walls.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Crowd.h"
#include "media/lobby/places/places.h"
#include "media/parts/Bulbs.h"
#include "media/parts/Gems.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"

namespace art::hall {

namespace crown {

constexpr Point vanishingPoint{480, 330};

// near and far are scales, not distances: 1 is the front of the picture and 0 the vanishing point,
// so near is the larger number. side is -1 on the left and 1 on the right.
struct Front {
    double near, far, side;
    int number;
    // Both offsets shrink with depth. On the right, depth .66 and y -330 give x = 480 + 520 * .66
    // = 823 and y = 330 - 218 = 112.
    Point at(double depth, double y) const { return vanishingPoint + Point{side * 520 * depth, y * depth}; }
};

// The fronts of the houses on both sides of the street, which run towards the vanishing point.
std::vector<Front> fronts() {
    std::vector<Front> all;
    // A house's far edge has the same scale as the next one's near edge, so the walls join without
    // gaps. The number runs from 0 to 4 and indexes the five wall colours in street().
    for (const double side : {-1., 1.})
        for (int i = 0; i < 5; ++i) all.push_back({std::pow(.66, i), std::pow(.66, i + 1), side, i});
    return all;
}

void street(Layer& picture) {
    constexpr std::uint32_t walls[] = {0xc03a98, 0xa843a8, 0xc04f9c, 0xb85ab0, 0xe07a98};
    for (const Front& f : fronts()) {
        const double high = 330 + 40 * (f.number % 2);
        painted(facet({f.at(f.near, -high), f.at(f.far, -high), f.at(f.far, 250), f.at(f.near, 250)}),
                down(60, 560, {{0, Colour(walls[f.number]) * .5}, {.5, walls[f.number]}, {1, Colour(walls[f.number]) * .4}}))(picture);
    }
    const Shape road = facet({vanishingPoint + Point{-52, 26}, vanishingPoint + Point{52, 26}, {1010, 600}, {-50, 600}});
    painted(road, down(350, 600, {0xb060b0, 0x4a2080}))(picture);
    clipped(road, cobbles({.horizon = 340, .bottom = 620, .light = {0xc080d8, .5}, .shade = {0x14062c, .6}, .size = 1}))(picture);
}

// Lit windows under round arches.
void windows(Layer& picture) {
    for (const Front& f : fronts()) {
        if (f.number > 0) continue;  // the lobby's game tiles hide the other houses
        for (const double y : {-170., -40., 90.})
            for (const double t : {.3, .7}) {
                // The pane is laid out along depth instead of x, so it narrows with its wall. At t
                // = .3 the middle has depth .898, and half is .34 * .075 = .0255, about 13 units
                // across the picture.
                const double depth = lerp(f.near, f.far, t), half = (f.near - f.far) * .075;
                const auto at = [&](double x, double up) { return f.at(depth + x * half, y + up); };
                const Shape pane = blob({{at(1, 34), corner}, at(1, -14), at(.6, -32), at(0, -39), at(-.6, -32), at(-1, -14), {at(-1, 34), corner}});
                glowSpot(picture, at(0, 0), 96 * depth, {0xff8a20, .6});
                painted(pane, down(at(0, -38).y, at(0, 34).y, {0xff9a28, 0xffd868, 0xfff4b8}))(picture);
                drawn(together({pane, curve({at(0, -38), at(0, 34)}), curve({at(-1, -6), at(1, -6)})}), 0x3a0c3c, 4 * depth)(picture);
            }
    }
}

// A crowd that fills the street right to the front of the picture, and confetti.
void parade(Layer& picture) {
    // Guests and confetti draw from one generator, so a change to the crowd also moves the
    // confetti.
    SeededRandom random(7);
    Layer crowd = picture.blank();
    // The small guests at the back come first, so that larger ones cover them: from row 0 to row 4
    // the size grows from 5 to 17.8 and y from about 352 to 512.
    for (int row = 0, who = 0; row < 5; ++row) {
        const double size = 5 + row * 3.2;
        for (double x = 440 - row * 110; x < 530 + row * 110; x += size * 4.3)
            guest(crowd, {{x + random.between(-4, 4), 352. + row * row * 10 + random.between(-5, 5)}, size, who++}, mix(0xa03c98, 0x2a0c48, row / 4.),
                  row < 3 ? 0xffc070 : 0xffb0e0);
    }
    // The shade goes on the crowd's own layer before that is put on the picture, so the street
    // behind isn't shaded with it.
    tint(crowd, painted(plate(0, 300, 960, 340), down(330, 560, {{0, {0x1c0434, .1}}, {1, {0x1c0434, .42}}})));
    crowd.put(picture);
    constexpr std::uint32_t paper[] = {0xffd84a, 0xff5ac0, 0x4af0ff, 0xffffff, 0x9a6aff};
    for (int i = 0; i < 150; ++i) {
        const Point at{random.between(0, 960), random.between(150, 560)};
        painted(turned(plate(at.x - 4, at.y - 2, random.between(5, 10), random.between(3, 5), 1), at, random.between(0, pi)), {paper[i % 5], .8})(picture);
    }
}

void headdress(Layer& picture) {
    constexpr Hue plumes[] = {{0xffc0e8, 0xf02a98, 0x7a0850}, {0xa8fff8, 0x10b8c8, 0x064a6a}, {0xe0b0ff, 0x9a34f0, 0x3c0c8a}, {0xfff4a0, 0xffb818, 0xa85408}};
    constexpr Point heart{480, 214};
    glowSpot(picture, {480, 150}, 430, {0xff5ac0, .2});
    Figure p(picture, {60, 0, 840, 330});
    // The feathers stand on a flat arc: angle 0 gives (480, 154), and the outermost, 6 * .19 =
    // 1.14, gives about (694, 189).
    const auto root = [&](double angle) { return heart + Point{std::sin(angle) * 236, -std::cos(angle) * 60}; };
    // The six shorter, odd feathers are drawn first, so the seven longer, even ones lie over them.
    for (const int odd : {1, 0})
        for (int i = -6; i <= 6; ++i) {  // a crown of feathers above the lobby's tiles
            if (std::abs(i) % 2 != odd) continue;
            const double angle = i * .19, reach = odd ? 128 : 164;
            // abs() mirrors the colours left and right. Even feathers get plumes 0 and 2, odd ones
            // 1 and 3, so neighbours differ.
            const Hue& hue = plumes[std::abs(i) % 4];
            const Point from = root(angle), tip = from + Point{std::sin(angle) * reach * 1.12, -std::cos(angle * .86) * reach * .86};
            feather(p, {from, tip, odd ? 24. : 29., hue.deep, hue.body, i * 4.});
            feather(p, {between(from, tip, .1), between(from, tip, .94), odd ? 13. : 16., hue.body, hue.light, i * 4.});
        }
    // The gems cover the feathers' roots, and the + 1 gives each a different hue from its own
    // feather.
    for (int i = -6; i <= 6; ++i) cabochon(p, root(i * .19) + Point{0, 4}, 9, 9, plumes[(std::abs(i) + 1) % 4].body, metal::gold);
    p.outline({0x2a0424, .9}, 1.1);
    place(picture, p.canvas, 7);
}

}  // namespace crown

void featherCrown(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return carnival(picture, scene);
    filled(down(60, 360, {0x3a1890, 0x9c2c9a, 0xe88a78}))(picture);
    crown::street(picture);
    jackpotLight(picture, 0x0e0424, .25);
    crown::windows(picture);
    crown::parade(picture);
    Figure strings(picture, {0, 180, 960, 160});
    bulbString(strings, {{-10, 210}, {70, 250}, {178, 300}}, 18, 4, {0xffd060, 0xff6ab0, 0x60e0ff});
    bulbString(strings, {{970, 210}, {890, 250}, {782, 300}}, 18, 4, {0xffd060, 0xff6ab0, 0x60e0ff});
    strings.outline({0x1c0424, .6}, .5);
    strings.canvas.put(picture);
    crown::headdress(picture);
    // A dark patch behind the title of the open page, which the client writes here.
    placed(painted(disc({0, 0}, 1), around({0, 0}, 1, {{0, {0x1c0424, .86}}, {.74, {0x1c0424, .74}}, {1, {0x1c0424, 0}}})),
           {480, 116}, 430, 66)(picture);
    putHero(picture, greeter::carnivalLlama, {66, 560}, .44, 0x1c0418, {0xffc060, .8});
    putHero(picture, greeter::capybara, {908, 560}, .4, 0x1c0418, {0xffc060, .8});
    grade(picture, .06, 1.08, 0);
}

}  // namespace art::hall
