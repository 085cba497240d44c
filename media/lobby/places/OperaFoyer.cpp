/*
 * Paints an opera stage seen from the hall: wallpaper, then the floor with footlights and guests,
 * then the open doors, columns and curtains. Side boxes follow after the finishing step, each an
 * arch with guests above and a singer below. The parts share one floor line, and both kinds of box
 * use the same function for their velvet front. Order carries the depth here, since whatever is
 * painted later covers what came before: singers go behind their rails, and the bear's paw goes
 * over his.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Crowd.h"
#include "media/lobby/places/places.h"
#include "media/parts/Architecture.h"
#include "media/parts/Cloth.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

const double floorAt = 452;

void wallpaper(Layer& picture) {
    painted(plate(0, 0, 960, floorAt),
            along({0, 0}, {960, 0}, {0x2a0614, 0x8a1c44, 0xb83a5c, 0x8a1c44, 0x2a0614}))(picture);
    // Odd rows shift by 22, half a step, so the leaves interlock. The last row reaches y 472,
    // below the floor line; the floor painted next covers that excess.
    for (double x = -10; x < 980; x += 44)  // damask
        for (int row = 0; row < 11; ++row)
            painted(leaf({x + row % 2 * 22, row * 44. - 4}, {x + row % 2 * 22, row * 44. + 32}, 9),
                    {0xf0a890, .10})(picture);
}

// What lies in front of the stage: footlights, and rows of guests in the half-dark.
void frontRows(Layer& picture) {
    painted(plate(0, floorAt, 960, 190), down(floorAt, 640, {0x7a2030, 0x3a0c1c, 0x14040c}))(picture);
    Figure p(picture, Area{0, 430, 960, 210});
    SeededRandom random(5);
    for (double x = 250; x < 740; x += 35) {
        // The glow goes on the picture itself and the lamp's shell into the figure, so the later
        // tint darkens the shell but leaves the light as it is.
        glowSpot(picture, {x, floorAt}, 44, {0xffd080, .6});
        p.add(matter::cast(metal::gold), blob({{x - 13, floorAt + 12, corner}, {x - 10, floorAt - 4}, {x, floorAt - 10}, {x + 10, floorAt - 4},
                                               {x + 13, floorAt + 12, corner}}));
    }
    // Rows run from back to front, each 34 lower and with larger heads, so nearer guests cover
    // those behind. Odd rows shift by half a seat and look through the gaps.
    for (int row = 0; row < 4; ++row)
        for (double x = 180 + row % 2 * 26; x < 790; x += 52) {
            const Point head{x + random.between(-5, 5), 508. + row * 34};
            guest(p.canvas, {head, 11 + row * 1.5, row * 5 + int(x) / 7, false}, 0x2a0614, 0xffb070);
        }
    tint(p.canvas, filled({0x1c0410, .5}));  // the guests sit in the shadow of the stage
    p.canvas.put(picture);
}

// One half of the stage's double door, which opens towards the viewer.
void door(Figure& p, bool right) {
    // Offsets count outwards from the stage's middle at x 480, so one set of numbers serves both
    // halves.
    const auto x = [&](double off) { return right ? 480 + off : 480 - off; };
    // The outer edge is taller than the inner one by the rise at top and foot, which makes the
    // leaf seem to swing forward. The door itself runs from -20 to 454 at the inner edge and from
    // -36 to 470 at the outer.
    const auto panel = [&](double in, double out, double top, double foot, double rise) {
        return facet({{x(in), top}, {x(out), top - rise}, {x(out), foot + rise}, {x(in), foot}});
    };
    const Paint wood = along({x(88), 0}, {x(166), 0}, {0x5a1810, 0xa8442c, 0x6a2014});
    p.add(matter::lacquer(4), panel(88, 166, -20, floorAt + 2, 16), wood);
    for (const auto& [top, foot] : {std::pair{20., 130.}, {150., 262.}, {284., 424.}}) {
        p.add(matter::forged(metal::gold, 2.4), panel(98, 156, top, foot, 9));
        p.add(matter::lacquer(3), panel(103, 151, top + 6, foot - 6, 8), wood);
    }
    p.add(matter::cast(metal::gold), ring({x(100), 276}, 10, 6));
}

void portal(Layer& picture) {
    // The lit opening is 90 wide on each side of the middle, and the doors start at 88, so the
    // overlap of 2 leaves no gap.
    painted(plate(390, 0, 180, floorAt), down(0, floorAt, {0x4a0c3c, 0xa82c50, 0xff9a58}))(picture);
    glowSpot(picture, {480, 340}, 330, {0xffc070, .5});
    Figure p(picture, {0, 0, 960, 640});
    roseWindow(p, {480, 330}, 92, {0xffd24a, 0xf0386a, 0x3ad0e0, 0xa85af0}, metal::gold);
    door(p, false);
    door(p, true);
    const Matter gold = matter::forged(metal::gold, 4);
    // The pillars' inner edges, at 314 and 646, meet the outer edges of the doors; change the
    // door's 166 and these must move too.
    for (double x : {296., 646.}) p.add(gold, plate(x, -20, 18, floorAt + 22, 3));
    place(picture, p.canvas, 5);
}

// The front of a singer's box: velvet under a gilded rail, as wide as the stage's side.
void boxFront(Figure& p, Point rail, double half, double foot) {
    // Here x counts in halves of the box's width and y in plain units below the rail, so the same
    // shape fits any size of box.
    const auto at = [&](double x, double y) { return Point{rail.x + x * half, rail.y + y}; };
    const double bow = half * .14, high = foot - rail.y;
    const auto across = [&](double y) { return Line{at(-1, y), at(-.5, y + bow * .75), at(0, y + bow), at(.5, y + bow * .75), at(1, y)}; };
    // The outline runs along the rail from left to right, then back along the foot, which is a
    // little narrower. The ends are marked as corners to keep them sharp, while the points between
    // bend into a sagging curve.
    Line front = across(0);
    front.front().corner = front.back().corner = true;
    front.push_back({at(.94, high), corner});
    front.push_back({at(0, high + bow * .6)});
    front.push_back({at(-.94, high), corner});
    p.add(matter::lacquer(4), blob(front), down(rail.y, foot + bow, {0xf8e4d0, 0xd8a890, 0x8a4a4c}));
    const double step = half / 3;
    for (int i = -2; i <= 2; ++i) {
        // The medallions follow the sag: the middle one drops by the full bow, the outermost by
        // .52 of it.
        const Point heart = at(i * step / half, high * .5 + bow * (1 - i * i * .12));
        p.add(matter::forged(metal::gold, 2.4), oval(heart, step * .4, high * .27));
        p.add(matter::silk, oval(heart, step * .3, high * .2), 0xc0183c);
        p.add(matter::cast(metal::gold), star(heart, 4, high * .14, high * .05));
    }
    // The trimmings come last, because the padded rail and its gold cord must lie over the
    // velvet's upper edge.
    p.add(matter::cast(metal::gold), strand(across(high - 3), 8, 8));
    p.add(matter::silk, strand(across(1), 17, 17), 0xc81840);
    p.add(matter::cast(metal::gold), strand(across(11), 5, 5));
}

// A row of guests in their box, who look dark in front of their lamps.
void tier(Layer& picture, Point rail, double half) {
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(rail.x + x * half, rail.y + y, sharp); };
    const Shape arch = blob({at(-.94, 26, corner), at(-.94, -60), at(-.6, -98), at(0, -112), at(.6, -98), at(.94, -60), at(.94, 26, corner)});
    painted(arch, around(rail - Point{0, 60}, half * 1.2, {0xffb060, 0x8a2430, 0x2a0614}))(picture);
    Figure p(picture, {-120, -60, 1200, 820});
    // The two boxes get different guests: a rail at (108, 150) starts at seat 3, one at (852, 150)
    // at seat 11, and each guest takes the next number.
    int seat = int(rail.x / 100 + rail.y / 60);
    for (const auto& [x, high] : {std::pair{-.6, 50.}, {.02, 62.}, {.62, 54.}}) 
        clipped(arch, [&, x = x, high = high](cairo_t* c) {
            guest(c, {rail + Point{x * half, -high}, 13, seat++, x > 0}, 0x3a0a1c, 0xffd890);
        })(p.canvas);
    // The tint comes before the frame and the velvet front, so the guests are dimmed while the
    // gold stays bright.
    tint(p.canvas, filled({0x2a0614, .62}));
    p.add(matter::cast(metal::gold), drawn(arch, white, 7));
    boxFront(p, rail, half, rail.y + 44);
    place(picture, p.canvas, 5);
}

void bringOn(Layer& picture, greeter::DrawHero& guest, Point rail, double zoom, double half) {
    // The hero's foot point lies 26 below the rail and the front reaches down 62, both scaled by
    // the zoom. The front, painted afterwards, therefore hides where the singer stands.
    putHero(picture, guest, rail + Point{0, 26 * zoom}, zoom, 0x1c0410, {0xffc880, .75});
    Figure p(picture, {-120, -60, 1200, 820});
    boxFront(p, rail, half * zoom, rail.y + 62 * zoom);
    place(picture, p.canvas, 7);
}

// Roses that fly to the stage, and gold paper that falls on everybody.
void bouquets(Layer& picture) {
    Figure p(picture, {0, 0, 960, 640});
    SeededRandom random(6);
    for (int i = 0; i < 60; ++i) {  // no paper falls in front of the guests
        const Point at{random.between(250, 710), random.between(0, 600)};
        p.mark(turned(plate(at.x - 4, at.y - 2, random.between(6, 10), random.between(3, 6), 1), at, random.between(0, pi)), i % 3 ? 0xffd050u : 0xfff4c0u);
    }
    for (const auto& [x, y, size, angle] : {std::tuple{244., 118., 13., .3}, 
                                            {722., 120., 13., -.4}, {306., 606., 17., 1.2}, {634., 606., 17., -1.2},
                                            {480., 612., 16., 1.5}}) {
        // The stalk is 2.6 times the rose's size, so a rose of 17 gets one of about 44; both
        // leaves grow from its middle.
        const Point at{x, y}, stalk = at + dial(pi + angle, size * 2.6);
        p.add(matter::leaf, strand({at, stalk}, 4, 3), 0x3c9a3c);
        for (const double side : {-.9, .9}) greenLeaf(p, between(at, stalk, .5), between(at, stalk, .5) + dial(pi + angle + side, size * .9), size * .26);
        // The roses at x 244 and 480 divide by 4 and turn out pink; the other three are red.
        rose(p, at, size, int(x) % 4 ? 0xff2a4au : 0xff8ab0u, x);
    }
    p.outline({0x2a0410, .8}, .9);
    place(picture, p.canvas, 5);
}

}  // namespace

void operaFoyer(Layer& picture, Scene scene) {
    wallpaper(picture);
    frontRows(picture);
    portal(picture);
    Figure p(picture, {-60, -60, 1080, 760});
    for (double x : {232., 728.}) column(p, {{x, floorAt + 30}, 440, 44, 0xffe4d4, 0xa85a54, &metal::gold});
    chandelier(p, {480, -70}, 64, 190, metal::gold);
    curtain(p, 226, 372, -30, floorAt + 10, 0xb0143c, false);
    curtain(p, 588, 734, -30, floorAt + 10, 0xb0143c, true);
    // The logo hangs in front of a smooth curtain.
    Line pelmet{{226, -40, corner}, {734, -40, corner}, {734, 206, corner}};
    // The outline has just come down the right edge, so the five scallops must be added from right
    // to left. Each is 101.6 wide, a fifth of the 508 between the edges.
    for (int i = 4; i >= 0; --i) {
        const double x = 226 + i * 101.6;
        pelmet.insert(pelmet.end(), {{x + 76, 230}, {x + 51, 237}, {x + 26, 230}, {x, 206, corner}});
    }
    p.add(matter::silk, blob(pelmet), down(-40, 238, {0x7a0a2c, 0xb81640, 0x6a0624}), folds({480, -900}, .52, 1100, 26, {0x4a0418, .5}, {0xff6a8a, .3}));
    // Skips the first two points, the top corners, so the gold trim follows the right edge and the
    // scallops but not the top.
    p.add(matter::cast(metal::gold), drawn(curve(Line(pelmet.begin() + 2, pelmet.end())), white, 7));
    // Six tassels for five scallops: one hangs at each point where scallops meet and one at either
    // end.
    for (int i = 0; i < 6; ++i) p.add(matter::cast(metal::gold), strand({{226 + i * 101.6, 204}, {226 + i * 101.6, 246}}, 7, 13));
    place(picture, p.canvas, 8);
    for (Point at : Line{"480,20"}) glowSpot(picture, at, 190, {0xffb060, .32});
    motes(picture, 70, {180, 40}, {780, 560}, {0xffe0a0, 0xffb890}, 3.6);
    finishPlace(picture, scene, 0x2a0614);
    for (const double x : {108., 852.}) tier(picture, {x, 150}, 104);
    if (scene == Scene::login) bouquets(picture);
    // The singers stand far enough from the login's form, and from the loading board.
    bringOn(picture, greeter::operaLady, {112, 556}, .96, 112);
    bringOn(picture, greeter::singingBear, {844, 556}, .92, 120);
    // The paw needs a figure of its own after the bear's box front, or the rail would cover it.
    // Its y of 556 is the rail's, so the two must change together.
    Figure paw(picture, {840, 500, 120, 120});
    laidPaw(paw, {902, 556}, 25, pi * .56, {0xffdc9c, 0xd88c44, 0x6a3414});  // the bear's paw on his rail
    paw.outline({0x1c0410, .95});
    place(picture, paw.canvas, 5);
}

}  // namespace art
