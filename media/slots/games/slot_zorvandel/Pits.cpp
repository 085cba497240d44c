// The background of the bonus: a workshop on the night before the race. Each tool box that the player can pick has a
// lit stand.
#include "media/parts/Bulbs.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_zorvandel/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_zorvandel {

// Here the wall ends and the floor begins. The gate, the floor, its clip and the mirror line
// depend on this height.
constexpr double doorstep = 322;
constexpr Area gate{150, 26, 540, doorstep - 26};
// The x is the middle of the gate, 150 + 540 / 2. The village, the light on the wall and the
// converging lines of the floor are centred on it.
constexpr Point tub{420, 210};

static void villageByNight(Layer& scene) {
    Layer outside = scene.blank();
    // The shift comes before the scale and so counts in units of the scene: 420 - 480 * .62 brings
    // the street's x 480 to the middle of the gate.
    cairo_translate(outside, tub.x - 480 * .62, 46);
    cairo_scale(outside, .62, .62);
    Layer village(outside, {0, 0, sceneWidth, sceneHeight});
    street(village, true);
    tint(village, filled(down(0, 460, {{0, {0x281070, .35}}, {.4, {0x401868, .46}}, {1, {0x180c48, .62}}})));
    village.put(outside);
    clipped(plate(gate), [&](cairo_t* c) {
        outside.put(c);
        glowSpot(c, {tub.x, 130}, 190, {0xffa050, .5});
        for (const Point lit : Line("236,190 304,170 604,190 536,170 190,240 650,240")) glowSpot(c, lit, 40, {0xff9020, .6});
    })(scene);
}

static void workshop(Layer& scene) {
    painted(plate(0, 0, sceneWidth, doorstep), around(tub, 560, {{0, 0x5868c8}, {.5, 0x343c90}, {1, 0x181c50}}), [](cairo_t* c) {
        // The row height of 27 is odd, so y is even and odd in turn (26, 53, 80) and its parity
        // shifts alternate rows by half a brick. An even height would line up the joints.
        for (double y = 26; y < doorstep; y += 27)
            for (double x = int(y) % 2 * 30. - 30; x < sceneWidth; x += 60) {
                painted(plate(x + 1, y + 1, 57, 24, 3), alpha(mix(0x202868, 0x8898f8, noise(x, y, 4)), .3))(c);
                drawn(curve({{x + 3, y + 2}, {x + 55, y + 2}}), {0xc0d0ff, .22}, 1.4)(c);
            }
    })(scene);
}

// Polished tiles, light and dark in turn.
static void pitFloor(Layer& scene) {
    // With each row farther away, distances shrink by a factor of 1.32, so the columns converge on
    // (420, 190). Row 0 lies on the scene's lower edge.
    constexpr double horizon = 190, near = sceneHeight - horizon;
    const auto at = [](double column, double row) {
        const double depth = std::pow(1.32, row);
        return Point{tub.x + column * 150 / depth, horizon + near / depth};
    };
    painted(plate(0, doorstep, sceneWidth, sceneHeight - doorstep), {0x10143c, .62})(scene);
    // A negative odd sum leaves -1, which also counts as true, so the pattern runs on unbroken to
    // the left of column 0. The clip keeps tiles off the wall.
    for (int row = -1; row < 5; row++)
        for (int column = -9; column < 10; column++)
            if ((row + column) % 2)
                clipped(plate(0, doorstep, sceneWidth, 400), painted(facet({at(column, row), at(column + 1, row), at(column + 1, row + 1), at(column, row + 1)}),
                                                                     {0x7088f0, .36}))(scene);
}

static void stand(Layer& scene, Point foot, Colour light) {
    constexpr double wide = 91, deep = 15;
    contactShade(foot + Point{0, 8}, wide * 1.16, deep * 1.3, {0x04041c, .8})(scene);
    Figure disc(scene);
    disc.add(matter::forged(metal::chrome, 3), together({oval(foot + Point{0, 5}, wide, deep), oval(foot, wide, deep)}));
    disc.mark(oval(foot, wide - 4, deep - 2.4), light);
    disc.mark(oval(foot, wide - 11, deep - 5), around(foot, wide, {{0, mix(light, white, .5)}, {1, light * .5}}));
    place(scene, disc.canvas, 2);
    // The beam is added to the scene as light. It widens from 83 either side at the foot to 105 at
    // a height of 150, where it has faded to nothing.
    added(painted(facet({foot + Point{-wide + 8, 0}, foot + Point{-wide - 14, -150}, foot + Point{wide + 14, -150}, foot + Point{wide - 8, 0}}),
                  down(foot.y - 150, foot.y, {{0, alpha(light, 0)}, {1, alpha(light, .75)}})))(scene);
    glowSpot(scene, foot, 130, alpha(light, .4));
}

void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    workshop(scene);
    villageByNight(scene);
    Figure wall(scene);
    wall.add(matter::lacquer(4), drawn(curve({{gate.x, doorstep}, {gate.x, gate.y, corner}, {gate.x + gate.w, gate.y, corner}, {gate.x + gate.w, doorstep}}),
                                       0xe83020, 18));
    wall.add(matter::cloth, plate(gate.x - 12, 8, gate.w + 24, 40, 4), white, chequers({gate.x - 12, 8, gate.w + 24, 40}, 20));
    for (const auto& [hub, size] : {std::pair{Point{66, 128}, 50.}, {Point{70, 250}, 54.}}) spokedWheel(wall, hub, size, hub.x);
    place(scene, wall.canvas, 6);
    Figure lamps(scene);
    bulbString(lamps, "-10,60 150,74 280,96 420,64 560,96 690,74 970,50", 34, 6, {0xffd850, 0xff5038, 0x50c8ff, 0xffffff});
    shineOut(scene, lamps.canvas, 16);
    painted(plate(0, doorstep, sceneWidth, sceneHeight - doorstep), 0x10143c)(scene);
    // Wall, gate and lamps have to be in the scene by now to be mirrored; carts and stands come
    // later and aren't. The floor then goes over the mirror image half transparent.
    reflect(scene, doorstep, .8, 4);
    pitFloor(scene);
    // The bathtub and the barrel, which will race against each other.
    for (const auto& [cart, corner, size] : {std::tuple{&barrelCart, Point{762, 178}, 1.3}, {&bathtubCart, {274, 90}, 1.94}}) {
        // The point (75, 127) of the cart's own drawing is where it meets the ground. For the
        // barrel, at size 1.3, that gives (859.5, 343.1).
        const Point foot = corner + Point{75, 127} * size;
        contactShade(foot, 66 * size, 9 * size, {0x04041c, .75})(scene);
        Figure racer(scene);
        racer.stamp(placed([cart](cairo_t* c) { drawnSymbol(c, cart).put(c); }, corner, size));
        place(scene, racer.canvas, 5);
    }
    constexpr std::uint32_t lights[] = {0x28c0ff, 0xffb020, 0xff50c0, 0x50e868, 0xa070ff};
    // Colours are taken in step with the boxes, so there must be at least as many as points in the
    // line, now five. A stand lies 40 below its box's point.
    for (int i = 0; const Point box : Line("467,384 700,369 109,433 868,505 309,510")) stand(scene, box + Point{0, 40}, lights[i++]);
    motes(scene, 40, {0, 300}, {960, 560}, {0xffe8a0, 0xa0d8ff}, 3);
    grade(scene, .15, 1.08, .08);
    scene.put(under);
}

}  // namespace art::slot_zorvandel
