/*
 * Paints a drum-like sun, a swaying tree in front of it, and a hill with grass and a name. One
 * phase drives all movement: it yields the beat that lengthens the sun's rays and the sway that
 * bends the tree. Each part is laid over the ones before it, so the order of calls in acacia
 * decides what hides what.
 */
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/cadrivex/Palette.h"
#include "media/slots/cadrivex/Symbols.h"

namespace art::cadrivex {

static const P sunCentre{75, 54};

// The sun is a drum: skin, copper hoop, beads.
static void drumSun(Figure& figure, double beat) {
    for (int i = 0; i < 16; i++) {
        // At beat 0 even rays reach 51 and odd ones 47, which is 7 and 3 beyond the hoop of radius
        // 44 that later covers their roots at 38.
        double angle = i * PI / 8, reach = (i & 1 ? 47 : 51) + 2 * beat;
        P left = polar(sunCentre, angle - .13, 38), right = polar(sunCentre, angle + .13, 38), tip = polar(sunCentre, angle, reach);
        figure.part(matter::metal(COPPER, 3), painted(facet({left, tip, right}), plain(hex(0xffffff))));
    }
    figure.part(matter::metal(COPPER, 4), painted(disc(sunCentre, 44), plain(hex(0xffffff))));
    // Radius 40.5 lies midway between the edge of the skin at 37 and that of the hoop at 44. Six
    // colours do not divide 32, but 32 is even, so ivory still takes every second place where the
    // circle closes.
    for (int i = 0; i < 32; i++) bead(figure, polar(sunCentre, i * PI / 16, 40.5), 2.7, beadColours[size_t(i) % beadColours.size()]);
    Stops skin{{0, hex(0xfffbd8)}, {.3, hex(0xffe070)}, {.6, hex(0xff9c28)}, {1, hex(0xe0400c)}};
    // The gradient sits 4 below the middle of the skin, so its radius of 41 just reaches the top
    // edge: 37 + 4.
    figure.part({.depth = .2, .amb = .95, .dif = .35, .spec = .1, .rim = 0}, painted(disc(sunCentre, 37), around({75, 58}, 41, skin)));
}

static void leaves(Figure& figure, double sway) {
    struct Cloud {
        double x, y, rx, ry;
    };
    const Cloud clouds[] = {{44, 56, 21, 6.5}, {107, 57, 20, 6.5}, {61, 49, 22, 6}, {90, 48, 23, 6}, {76, 43, 21, 5.5}};
    // A fixed seed gives the same leaves for each frame, so that only the sway moves them. The
    // clouds share the generator: another number of leaves in one changes all clouds after it.
    std::mt19937 random(9);
    std::uniform_real_distribution<double> share(-1, 1);
    for (auto& cloud : clouds) {
        double x = cloud.x + sway;
        figure.part({.depth = .55, .amb = .7, .dif = .6, .spec = .1, .rim = .7, .bump = 2}, [&](cairo_t* c) {
            for (int i = 0; i < 170; i++) {
                // The square root spreads the leaves evenly over the area instead of crowding them
                // in the middle; a share of .25 lands at half the radius.
                double angle = share(random) * PI, away = std::sqrt(std::abs(share(random)));
                P at{x + std::cos(angle) * away * cloud.rx, cloud.y + std::sin(angle) * away * cloud.ry};
                double light = .5 - .5 * (at.y - cloud.y) / cloud.ry;
                painted(oval(at, 3, 1.8, share(random)), plain(mix(hex(0x17483a), hex(0x9ad84a), light * (.6 + .4 * share(random)))))(c);
            }
        });
    }
}

static void tree(Figure& figure, double sway) {
    auto branch = [&](std::vector<P> line, double from, double to) {
        // The root stays put and the end takes the full sway, as the leaves do. With five points
        // and a sway of 2 the shifts are 0, .5, 1, 1.5 and 2.
        for (size_t i = 1; i < line.size(); i++) line[i].x += sway * double(i) / double(line.size() - 1);
        figure.part(matter::wood(), painted(strand(line, from, to), down(30, 104, {{0, hex(0x9a5a3a)}, {1, hex(0x3a1510)}})));
    };
    branch({{74, 102}, {72, 84}, {77, 68}, {67, 66}, {46, 57}}, 11, 3);
    branch({{76, 74}, {85, 68}, {105, 58}}, 6, 2.4);
    branch({{76, 70}, {76, 58}, {77, 48}}, 6, 2.4);
    leaves(figure, sway);
}

static void ground(Figure& figure) {
    Shape hill = blob({{24, 104}, {40, 94}, {62, 96}, {84, 93}, {110, 96}, {127, 104}, {124, 114, corner}, {26, 114, corner}});
    figure.part(matter::cloth(), painted(hill, down(92, 110, {{0, hex(0xc8742c)}, {1, hex(0x4a1c0c)}})));
    // Grass stands in tufts of five blades.
    for (double x : {34., 50., 98., 114.})
        for (int blade = -2; blade <= 2; blade++) {
            P root{x + blade, 103}, tip{x + blade * 4.6, 89 + 1.6 * std::abs(blade)};
            figure.part(
                matter::fur(), painted(leafShape(root, tip, 2, blade * .8), down(88, 104, {{0, hex(0xffe08a)}, {1, hex(0xb8641c)}})));
        }
}

Layer acacia(double scale, double phase) {
    Figure figure = cellFigure(scale);
    figure.li = duskLight();
    drumSun(figure, pulse(phase, 3));
    tree(figure, 2 * swing(phase, 2));
    // The hill comes after the tree because it has to cover the foot of the trunk, which starts at
    // y 102.
    ground(figure);
    nameplate(figure, "SCATTER", scatterViolet, COPPER);
    figure.outline(hex(0x260a06, .95), 1.1);
    halo(figure, sunCentre, 62, {{0, hex(0xffa040, .9)}, {.7, hex(0xff7a20, .5)}, {1, hex(0xff5a10, 0)}});
    return std::move(figure.acc);
}

}  // namespace art::cadrivex
