/*
 * Draws an acacia in front of a sun made as a drum, with grass at its foot and a nameplate reading
 * SCATTER. `acacia` turns the phase into two movements: a beat that lengthens the sun's rays and a
 * sway that bends branches and foliage together. The parts are added from back to front, sun,
 * tree, ground and plate, and the outline and halo follow once all of them are there.
 */
#include "media/paint/Noise.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"

namespace art::slot_cadrivex {

static const Point sunCentre{75, 54};

// The sun is a drum: skin, copper hoop, beads.
static void drumSun(Figure& figure, double beat) {
    for (int i = 0; i < 16; i++) {
        // Sixteen rays, pi / 8 apart, alternate between 51 and 47 long. Their feet at 38 lie under
        // the hoop of radius 44, so only the points show, and the beat moves just the tips.
        double angle = i * pi / 8, reach = (i & 1 ? 47 : 51) + 2 * beat;
        Point left = polar(sunCentre, angle - .13, 38), right = polar(sunCentre, angle + .13, 38),
              tip = polar(sunCentre, angle, reach);
        figure.add(matter::forged(metal::copper, 3), facet({left, tip, right}));
    }
    figure.add(matter::forged(metal::copper, 4), disc(sunCentre, 44));
    // Beads of 2.7 at radius 40.5 fill 37.8 to 43.2, between the edge of the skin at 37 and that
    // of the hoop at 44.
    for (int i = 0; i < 32; i++)
        bead(figure, polar(sunCentre, i * pi / 16, 40.5), 2.7, beadColours[size_t(i) % beadColours.size()]);
    Tones skin{{0, 0xfffbd8}, {.3, 0xffe070}, {.6, 0xff9c28}, {1, 0xe0400c}};
    figure.add({.depth = .2, .ambient = .95, .diffuse = .35, .gloss = .1, .rim = 0}, disc(sunCentre, 37),
               around({75, 58}, 41, skin));
}

static void leaves(Figure& figure, double sway) {
    struct Cloud {
        double x, y, rx, ry;
    };
    const Cloud clouds[] = {{44, 56, 21, 6.5}, {107, 57, 20, 6.5}, {61, 49, 22, 6}, {90, 48, 23, 6}, {76, 43, 21, 5.5}};
    // A fixed seed puts the leaves in the same places in every frame. Otherwise the foliage would
    // flicker instead of swaying.
    SeededRandom random(9);
    for (auto& cloud : clouds) {
        double x = cloud.x + sway;
        figure.add({.depth = .55, .ambient = .7, .diffuse = .6, .gloss = .1, .rim = .7, .bump = 2}, [&](cairo_t* c) {
            for (int i = 0; i < 170; i++) {
                // The square root spreads the leaves evenly over the area; without it they would
                // crowd in the middle. A draw of .25 gives .5, so a quarter of them fall in the
                // inner half of the radius, which holds a quarter of the area.
                double angle = random.between(-1, 1) * pi, away = std::sqrt(std::abs(random.between(-1, 1)));
                Point at{x + std::cos(angle) * away * cloud.rx, cloud.y + std::sin(angle) * away * cloud.ry};
                // Runs from 1 at the top of a cloud to 0 at its bottom, so leaves are brighter
                // above.
                double light = .5 - .5 * (at.y - cloud.y) / cloud.ry;
                painted(oval(at, 3, 1.8, random.between(-1, 1)),
                        mix(0x17483a, 0x9ad84a, light * (.6 + .4 * random.between(-1, 1))))(c);
            }
        });
    }
}

static void tree(Figure& figure, double sway) {
    auto branch = [&](Line line, double from, double to) {
        // The root stays still and the shift grows to the full sway at the last point, where the
        // foliage moves by the same amount. The third of five points moves by half.
        for (size_t i = 1; i < line.size(); i++) line[i].x += sway * double(i) / double(line.size() - 1);
        figure.add(matter::wood, strand(line, from, to), down(30, 104, {{0, 0x9a5a3a}, {1, 0x3a1510}}));
    };
    branch({{74, 102}, {72, 84}, {77, 68}, {67, 66}, {46, 57}}, 11, 3);
    branch({{76, 74}, {85, 68}, {105, 58}}, 6, 2.4);
    branch({{76, 70}, {76, 58}, {77, 48}}, 6, 2.4);
    leaves(figure, sway);
}

static void ground(Figure& figure) {
    Shape hill = blob("24,104 40,94 62,96 84,93 110,96 127,104 124,114 | 26,114 |");
    figure.add(matter::cloth, hill, down(92, 110, {{0, 0xc8742c}, {1, 0x4a1c0c}}));
    // Grass stands in tufts of five blades.
    for (double x : {34., 50., 98., 114.})
        for (int blade = -2; blade <= 2; blade++) {
            Point root{x + blade, 103}, tip{x + blade * 4.6, 89 + 1.6 * std::abs(blade)};
            figure.add(matter::fur, leaf(root, tip, 2, blade * .8), down(88, 104, {{0, 0xffe08a}, {1, 0xb8641c}}));
        }
}

void acacia(Figure& figure, double phase) {
    figure.light = duskLight();
    drumSun(figure, pulse(phase, 3));
    tree(figure, 2 * swing(phase, 2));
    ground(figure);
    nameplate(figure, "SCATTER", scatterViolet, metal::copper);
    figure.outline({0x260a06, .95}, 1.1);
    figure.halo(sunCentre, 62, {{0, {0xffa040, .9}}, {.7, {0xff7a20, .5}}, {1, {0xff5a10, 0}}});
}

}  // namespace art::slot_cadrivex
