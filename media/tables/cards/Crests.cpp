#include "media/tables/cards/Crests.h"

#include "media/tables/cards/Props.h"

namespace art {

namespace crest {

namespace {

const Matter gold = matter::forged(metal::gold, 2.4), wired = matter::cast(metal::gold);

// A beast's limb comes out of it.
void cloud(Figure& figure) {
    for (const auto& [x, y, size] : {std::tuple{16., 14., 9.}, {84., 14., 9.}, {33., 10., 11.}, {67., 10., 11.}, {50., 12., 12.}})
        figure.add(gold, disc({x, y}, size), white, drawn(arc({x, y}, size * .45, 0, 1.5 * pi), {0x6a3804, .6}, 1.4));
}

}  // namespace

void laurelAndSword(Figure& figure) {
    constexpr Point heart{50, 52};
    for (const bool left : {false, true})
        for (int i = 0; i < 9; i++) {
            const double angle = pi / 2 - .28 - i * .27;
            const Point stalk = polar(heart, angle, 38);
            for (const double side : {-.62, .5}) {
                const Shape blade = leaf(stalk, polar(stalk, angle - pi / 2 + side, 17 - i * .5), 3.8);
                figure.add(gold, left ? mirrored(blade, 50) : blade);
            }
        }
    figure.add(gold, facet("50,4 55,12 55,64 45,64 45,12"), white, drawn(curve("50,10 50,62"), {0x5a3004, .7}, 1.6));
    figure.add(wired, together({wire("31,67 50,64 69,67", 6), strand("50,66 50,86", 6, 5), disc({50, 90}, 5.5), disc({31, 67}, 4), disc({69, 67}, 4)}));
}

void crownAndKey(Figure& figure) {
    figure.add(gold, blob("20,52 | 12,20 | 33,36 | 50,8 | 67,36 | 88,20 | 80,52 | 50,56"));
    for (const Point tip : {Point{12, 19}, {50, 8}, {88, 19}}) figure.add(wired, disc(tip, 5));
    figure.add(gold, blob("19,54 | 50,58 81,54 | 80,65 | 50,69 20,65 |"));
    for (const Point at : {Point{32, 60}, {50, 62}, {68, 60}}) figure.add(matter::gem, disc(at, 3.6), at.x == 50 ? 0xe0203c : 0x2f8ae0);
    figure.add(wired, together({ring({17, 84}, 10, 5.5), wire("26,84 84,84", 5), wire("70,84 70,94", 5), wire("80,84 80,96", 5)}));
}

void scales(Figure& figure) {
    figure.add(wired, together({strand("50,14 50,86", 5, 8), oval({50, 90}, 20, 5), disc({50, 12}, 5.5)}));
    figure.add(wired, wire("14,27 34,22 50,24 66,22 86,27", 5));
    for (const double x : {14., 86.}) {
        for (const double side : {-13., 13.}) figure.add(wired, wire({{x, 28}, {x + side, 60}}, 1.8));
        figure.add(gold, blob({{x - 17, 60, corner}, {x, 62}, {x + 17, 60, corner}, {x + 9, 70}, {x - 9, 70}}));
    }
}

void clawAndPearl(Figure& figure) {
    const auto talon = [&](const char* line, double width) {
        const Line bones(line);
        figure.add(gold, strand(bones, width, width * .6), white, drawn(rungs(bones, width, width * .6, 6), {0x6a3804, .6}, 1.2));
        figure.add(matter::horn, strand({bones.back(), between(bones[bones.size() - 2], bones.back(), 1.42),
            between(bones[bones.size() - 2], bones.back(), 1.7)}, width * .56, 1), 0xfff6dc);
    };
    figure.add(matter::pearl, disc({50, 67}, 29), around({39, 54}, 46, {0xffffff, 0xffe8f0, 0xb8d8ff, 0x6a8cd0}));
    figure.mark(oval({36, 56}, 8, 5, -.6), white);
    talon("34,24 18,40 24,60", 15);
    talon("66,24 82,40 76,60", 15);
    talon("50,26 50,42 50,60", 16);
    figure.add(gold, blob("28,6 | 72,6 | 78,28 66,37 50,39 34,37 22,28"), white, [](cairo_t* c) {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 6; i++) drawn(arc({26 + i * 10. + row % 2 * 5, 15 + row * 7.}, 5, 0, pi), {0x6a3804, .6}, 1.2)(c);
    });
    cloud(figure);
}

void paw(Figure& figure) {
    figure.add(gold, blob("26,4 | 74,4 | 84,30 88,52 82,70 50,76 18,70 12,52 16,30"), white, [](cairo_t* c) {
        for (const char* stripe : {"14,22 30,26 38,34", "12,38 26,40 34,48", "86,22 70,26 62,34", "88,38 74,40 66,48", "42,6 50,22 46,30", "58,6 56,16 58,22"})
            painted(strand(stripe, 7, 1), {0x4a2404, .8})(c);
    });
    for (const double x : {20., 40., 60., 80.}) {
        const double y = x == 20 || x == 80 ? 64 : 71;
        figure.add(matter::horn, strand({{x, y + 8}, {x + (x - 50) * .04, y + 19}, {x - (x - 50) * .06, y + 28}}, 8, 1), 0xfff6dc);
        figure.add(gold, oval({x, y}, 11.5, 13));
    }
    cloud(figure);
}

}  // namespace crest

void stitch(cairo_t* c, void (*crest)(Figure&), Point middle, double size, double strength, const Tones* metal) {
    Layer sheet(c);
    const Drawing relief = [=](cairo_t* c) {
        Figure figure(c, Area{-3, -3, 106, 106});
        crest(figure);
        figure.outline({0x2a1404, .7}, 1.2);
        place(c, figure.canvas, 2);
    };
    placed(metal ? toned(relief, *metal) : relief, middle - Point{size, size} * .5, size / 100)(sheet);
    sheet.put(c, strength);
}

}  // namespace art
