#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art::hall {

namespace club {

constexpr double floorAt = 520;

// Panelled in brown and gold, with a rising sun inlaid in the wall.
void room(Layer& picture) {
    filled(around({480, 360}, 660, {0xc47c28, 0x743c14, 0x2a120a}))(picture);
    for (int i = -11; i <= 11; ++i) {
        const Point heart{480, floorAt};
        painted(facet({heart, heart + dial(i * .14 - .035, 900), heart + dial(i * .14 + .035, 900)}), fading(heart, 820, {0xffd880, .3}))(picture);
    }
    for (int row = 0; row < 14; ++row)
        for (double x = row % 2 * 44; x < 1000; x += 88)
            for (const double reach : {42., 30., 18.}) drawn(arc({x, row * 40. + 20}, reach, pi, 2 * pi), {0xffd870, .2}, 1.3)(picture);
    for (const double side : {-1., 1.})
        for (const double off : {238., 250., 258.}) drawn(curve({{480 + side * off, 90}, {480 + side * off, floorAt}}), {0xf2c14e, .3},
                off == 250 ? 3 : 1.2)(picture);
    painted(plate(0, floorAt, 960, 130), down(floorAt, 640, {0xa8682a, 0x2a1408}))(picture);
    drawn(curve({{0, floorAt}, {960, floorAt}}), {0xffe08a, .8}, 2.4)(picture);
    reflect(picture, floorAt, .55, 0);
}

// Emerald velvet behind who plays, gathered by a golden cord; `way` points into the room.
void curtain(Layer& picture, double edge, double way) {
    const auto fold = [&](double in) {
        return Line{{edge + way * in, 60, corner}, {edge + way * in * .95, 190}, {edge + way * in * .62, 330}, {edge + way * in * .74, 440},
                    {edge + way * in * .8, 540, corner}};
    };
    Line cloth{{edge - way * 20, 60, corner}};
    for (const Node& at : fold(150)) cloth.push_back(at);
    cloth.push_back({edge - way * 20, 540, corner});
    Figure p(picture, {0, 60, 960, 500});
    p.add(matter::silk, blob(cloth), along({edge, 0}, {edge + way * 150, 0}, {0x06564c, 0x0e8e70, 0x1cb888}), [&](cairo_t* c) {
        for (double in = 8; in < 150; in += 19) {
            drawn(curve(fold(in)), {0x02302c, .55}, 8)(c);
            drawn(curve(fold(in + 8)), {0xa8ffd8, .32}, 3)(c);
        }
    });
    p.add(matter::cast(metal::gold), strand(fold(150), 7, 7));
    p.add(matter::cast(metal::gold), strand({{edge - way * 10, 318}, {edge + way * 50, 336}, {edge + way * 98, 326}}, 10, 10));
    p.outline({0x04201c, .9}, 1.1);
    shadow(picture, p.canvas, {0x1c0804, .6}, {way * 6, 4}, 9);
    place(picture, p.canvas, 4);
}

void spot(Layer& picture, Point lamp, Point foot, double half) {
    for (const double share : {1., .62}) beam(picture, lamp, 26 * share, foot + Point{0, 90}, half * 2.1 * share, {0xfff0d0, .3}, 5);
    placed(painted(disc({0, 0}, half), around({0, 0}, half, {{0, {0xfff8e0, .95}}, {.8, {0xffe8b0, .8}}, {1, {0xffd890, 0}}})), foot, 1, .2)(picture);
}

// The band is back in a minute: its drums wait on a lit podium.
void bandstand(Layer& picture, Point foot) {
    const auto at = [&](double x, double y) { return foot + Point{x, y}; };
    beam(picture, at(0, -460), 120, at(0, 10), 620, {0xffe0a0, .34}, 12);
    Figure p(picture, Area{foot.x - 300, foot.y - 280, 600, 320});
    for (const auto& [half, y] : {std::pair{250., 0.}, {206., -22.}}) {
        p.add(matter::lacquer(3), together({oval(at(0, y + 16), half, 22), plate(foot.x - half, foot.y + y, 2 * half, 16)}),
              along(at(-half, 0), at(half, 0), {0x3a1810, 0x8a3820, 0x2a100c}));
        p.add(matter::lacquer(2), oval(at(0, y), half, 22), around(at(0, y), half, {0xffd080, 0xa8582c}));
        for (int i = -9; i <= 9; ++i) {
            const double way = i * .155;
            p.lamp(at(std::sin(way) * half * .98, y + 9 + std::cos(way) * 21), 12, {0xffd060, .5});
            p.mark(disc(at(std::sin(way) * half * .98, y + 9 + std::cos(way) * 21), 4), 0xfff4c8);
        }
    }
    const auto drum = [&](Point rim, double half, double deep, double lean) {
        const auto on = [&](double x, double y) { return Node(polar(polar(rim, lean, x * half), lean + pi / 2, y), corner); };
        p.add(matter::lacquered, blob({on(-1, 0), on(1, 0), on(.94, deep), Node(polar(rim, lean + pi / 2, deep + half * .24)), on(-.94, deep)}),
              along(on(-1, 0), on(1, 0), {0x6ae0c0, 0x0e8e70, 0x04382e}));
        p.add(matter::cast(metal::gold), oval(rim, half + 3, half * .34, lean));
        p.add(matter::wax, oval(rim, half - 3, half * .28, lean), 0xfff4e0);
    };
    const auto cymbal = [&](Point middle, double half, double lean, Point stand) {
        p.add(matter::cast(metal::gold), wire({middle, stand}, 4));
        p.add(matter::cast(metal::gold), oval(middle, half, half * .2, lean), white, drawn(oval(middle, half * .6, half * .12, lean), {0x8a5010, .6}, 1.5));
        p.add(matter::cast(metal::gold), oval(middle - Point{0, 4}, half * .2, half * .11, lean));
    };
    cymbal(at(-150, -178), 56, .16, at(-122, -20));
    cymbal(at(150, -190), 60, -.18, at(122, -20));
    cymbal(at(-178, -112), 38, .04, at(-176, -16));
    drum(at(-52, -166), 44, 46, .12);
    drum(at(52, -166), 44, 46, -.12);
    p.add(matter::cast(metal::gold), disc(at(0, -86), 78));
    p.add(matter::lacquered, disc(at(0, -86), 71), 0x0e8e70);
    p.add(matter::wax, disc(at(0, -86), 63), around(at(-16, -110), 110, {0xfffaf0, 0xf0d8b0}), [&](cairo_t* c) {
        for (int i = -4; i <= 4; ++i) painted(leaf(at(0, -52), at(0, -52) + dial(i * .3, 70 - std::abs(i) * 5.), 8), i % 2 ? 0xc8183cu : 0xd89a28u)(c);
        painted(disc(at(0, -52), 11), 0x2a1418)(c);
    });
    drum(at(120, -92), 46, 62, 0);
    drum(at(-112, -84), 38, 24, 0);
    p.outline({0x1c0804, .9}, 1.2);
    place(picture, p.canvas, 6);
}

}  // namespace club

void twoSpotlights(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return decoBallroom(picture, scene);
    club::room(picture);
    shadedEdges(picture, 0x1c0804, .6);
    club::curtain(picture, 0, 1);
    club::curtain(picture, 960, -1);
    const bool listed = scene == Scene::lobby;  // then beside the tiles, and below the arrow
    if (listed) club::bandstand(picture, {480, 548});
    club::spot(picture, {-20, 96}, {listed ? 54. : 74., 578}, listed ? 62 : 82);
    club::spot(picture, {980, 96}, {listed ? 904. : 888., 578}, listed ? 62 : 82);
    motes(picture, 44, {0, 130}, {180, 540}, {0xffe8b0, white}, 3, 4);
    motes(picture, 44, {780, 130}, {960, 540}, {0xffe8b0, white}, 3, 9);
    enter(picture, greeter::jazzLady, {listed ? 45. : 74., 582}, listed ? .72 : .6, 0x0c0806, {0xffd880, .8});
    enter(picture, greeter::saxophonist, {listed ? 914. : 894., 582}, listed ? .5 : .62, 0x0c0806, {0xffd880, .8});
}

}  // namespace art::hall
