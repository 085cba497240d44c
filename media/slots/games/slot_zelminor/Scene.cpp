// Before the closed gate at midnight. In free games it stands open, and fireworks rain over the city behind it.
#include "media/parts/Eaves.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

static void firework(Layer& scene, Point middle, double radius, Colour colour) {
    glowSpot(scene, middle, radius * 1.6, alpha(colour, .55));
    for (int i = 0; i < 26; i++) {
        const double angle = i * pi / 13 + radius, reach = radius * (.78 + .22 * std::sin(i * 2.4));
        const Point tip = polar(middle, angle, reach) + Point{0, reach * .5};  // its sparks sink
        added(painted(strand({middle, polar(middle, angle, reach * .7), tip}, .2, 4.4),
                      around(middle, radius * 1.3, {{0, alpha(colour, 0)}, {.8, colour}, {1, mix(colour, white, .6)}})))(scene);
        painted(star(tip, 4, 4.6, 1.4), mix(colour, white, .8))(scene);
    }
}

static void city(Layer& scene) {
    sky(scene, {0x14083c, 0x5c1478, 0xf05880, 0xffb070}, {{480, 330}, 0xffa0a0, .7}, {.colour = 0x602070, .amount = .25, .lowest = 260});
    const Colour colours[] = {0xffd040, 0xff5898, 0x58e8ff, 0x98ff70, 0xffa040};
    for (int i = 0; const Point at : Line("52,66 196,22 348,30 612,26 770,20 908,70 24,214 936,218 70,330 892,336"))
        firework(scene, at, i > 5 ? 44 : 58, colours[i % 5]), i++;
    Figure roofs(scene);
    for (const Point at : Line("70,404 890,400 -10,446 970,446")) {
        roofs.add(matter::paper, plate(at.x - 50, at.y, 100, 170), 0x6c1848, [&](cairo_t* c) {
            for (double x = at.x - 38; x < at.x + 40; x += 20) painted(plate(x, at.y + 14, 12, 20, 2), 0xffd070)(c);
        });
        tiledRoof(roofs, at, 76, 34, 0x3c2868);
    }
    place(scene, roofs.canvas, 2);
}

void door(Figure& figure, const Line& corners, int columns, Colour lacquer) {
    const auto at = [&](double x, double y) { return between(between(corners[0], corners[1], x), between(corners[3], corners[2], x), y); };
    figure.add(matter::lacquer(3), facet(corners), down(60, 570, {{0, lacquer * .55}, {.4, lacquer}, {1, lacquer * .5}}), [&](cairo_t* c) {
        for (int seam = 1; seam < columns; seam++) {
            const double x = double(seam) / columns;
            drawn(curve({at(x, 0), at(x, 1)}), {0x28000c, .6}, 2.4)(c);
            drawn(curve({at(x, 0) + Point{2.2, 0}, at(x, 1) + Point{2.2, 0}}), {0xff9090, .25}, 1.4)(c);
        }
        drawn(facet(corners), 0xe0a030, 5)(c);
    });
    for (int column = 0; column < columns; column++)
        for (int row = 0; row < 9; row++) {
            const Point stud = at((column + .5) / columns, (row + .5) / 9);
            figure.add(matter::cast(metal::gold),
                       oval(stud, std::min(12., distance(at(0, .5), at(1, .5)) / columns * .32), std::min(12., distance(at(0, 0), at(0, 1)) / 9 * .2)));
        }
}

static void standingDrum(Figure& figure, Point middle) {
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, drum).put(c); }, middle - Point{60, 54}, .8));
}

void scene(cairo_t* under, bool open) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    if (open) {
        city(scene);
    } else {
        sky(scene, {0x080620, 0x2c0c48, 0x8c1c5c}, {{480, 20}, 0xff80c0, .4}, {.colour = 0x401850, .amount = .3, .lowest = 80});
        stars(scene, 90, 60);
    }
    Figure gate(scene);
    for (const double side : {-1., 1.}) {
        const auto x = [&](double fromMiddle) { return 480 + side * fromMiddle; };
        if (open)
            door(gate, {{x(480), 40}, {x(424), 84}, {x(424), 530}, {x(480), 570}}, 2, 0xd01838);
        else
            door(gate, {{x(452), 66}, {x(0), 66}, {x(0), 570}, {x(452), 570}}, 9, 0xc81434);
        gate.add(matter::lacquered, plate(x(466) - 17, 50, 34, 520), 0x18907c, drawn(rungs({{x(466), 60}, {x(466), 560}}, 34, 34, 5, .1), 0xffc840, 7));
    }
    if (!open) {
        gate.add(matter::lacquer(3), plate(-10, 44, 980, 30), 0x183c98, [](cairo_t* c) {
            for (double x = 20; x < 960; x += 40) all({painted(star({x, 59}, 4, 13, 7, 0), 0x28c0a0), painted(disc({x + 20, 59}, 5), 0xffc840)})(c);
        });
        tiledRoof(gate, {480, 46}, 560, 52, 0x1c7c88);
    }
    for (const double x : {34., 926.}) {
        for (const double y : open ? std::vector{150.} : std::vector{136., 246.}) {
            gate.mark(drawn(curve({{x, y - 60}, {x, y}}), 0x301008, 2));
            paperLamp(gate, {x, y}, 22, 0xff3020, true);
        }
        standingDrum(gate, {x, 420});
    }
    place(scene, gate.canvas, 3);
    motes(scene, 70, {0, 0}, {960, 520}, {0xffd060, 0xff70a0}, 3.4);
    grade(scene, .15, 1.08, .25);
    scene.put(under);
}

}  // namespace art::slot_zelminor
