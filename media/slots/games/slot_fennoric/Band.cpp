// Those who play at the ball.
#include "media/parts/Cloth.h"
#include "media/parts/Eyes.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_fennoric/Symbols.h"

namespace art::slot_fennoric {

void frogsHead(Figure& figure, Point mouth, double size, double puff, double blink) {
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), mouth); };
    const Paint skin = down(mouth.y - 44 * size, mouth.y + 22 * size, {0xa8f048, 0x58b828, 0x2c8828});
    figure.add(matter::wax, put(together({oval({0, -3}, 40, 26), disc({-19, -28}, 14), disc({19, -28}, 14)})), skin,
               painted(put(blob("-42,-2 | 0,8 42,-2 | 30,28 -30,28")), 0xfff4b0));
    for (const double side : {-1., 1.}) {
        figure.add(matter::wax, put(disc({side * 31, 1}, 8 + 5 * puff)), mix(0xa8e048, 0xffa888, .4 + .5 * puff));
        const Point at = mouth + Point{side * 19, -29} * size;
        eyeIn(figure, {.centre = at + Point{-side, 1} * size, .radius = 7 * size, .bright = 0xffe060, .dark = 0xc87010, .lid = 0x78d038,
                       .pupil = .62, .closed = blink}, disc(at, 10 * size));
    }
    figure.mark(drawn(put(curve("-25,0 0,8 25,0")), 0x184810, 2.2 * size));
    figure.mark(put(together({disc({-5, -11}, 1.5), disc({5, -11}, 1.5)})), 0x184810);
}

void bullfrog(Figure& figure, double phase) {
    const double blow = pulse(phase, 2);
    const Matter brass = matter::cast(metal::gold);
    figure.add(matter::wax, together({oval({20, 112}, 17, 12, .5), oval({58, 98}, 40, 30)}), 0x48a828);
    figure.add(matter::silk, oval({58, 96}, 38, 29), 0xc82868, painted(facet("42,66 74,66 58,122"), white));
    figure.add(brass, strand("70,100 90,116 114,106 118,70 117,40", 10, 25));
    figure.add(brass, blob({{105, 56, corner}, {102, 36}, {88 - 2 * blow, 20, corner}, {146 + 2 * blow, 26, corner}, {132, 40}, {130, 58, corner}}));
    figure.add(brass, oval({117, 21}, 30 + 2 * blow, 13 + blow, .1));
    figure.mark(oval({117, 21}, 24 + 2 * blow, 8 + blow, .1), down(12, 30, {0x3c1c04, 0xb8741c}));
    frogsHead(figure, {52, 56}, 1.02, blow, moment(phase, .5, .3));
    bow(figure, {52, 82}, 11, 0x302040);
    figure.add(brass, wire("58,64 76,70 84,84 78,100", 5));
    for (int valve = 0; valve < 3; valve++) {
        const double x = 88 + valve * 7, y = 72 + 3 * pulse(phase, 2 + valve);
        figure.add(matter::cast(metal::silver), together({wire({{x, y}, {x, 102}}, 5), oval({x, y - 2}, 3.6, 2.4)}));
    }
    for (const double y : {88., 94., 100.}) figure.add(matter::wax, together({wire({{82, 98}, {98, y}}, 4.6), disc({99, y}, 3.6)}), 0x78d038);
}

void tubaPlayer(Figure& figure, double phase) {
    bullfrog(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x102008, .95});
}

void heron(Figure& figure, double) {
    const Paint plumes = down(10, 130, {0xffffff, 0xc0d8f8, 0x7898d0});
    for (int i = 0; i < 3; i++) feather(figure, {{82, 24}, {134. - i * 5, 14. + i * 14}, 5, 0x203878, 0x5878e0, -5});
    figure.add(matter::feather, together({wire("80,34 92,54 76,78 72,104", 21), blob("52,130 | 54,104 80,94 116,102 136,130 |")}), plumes);
    for (int i = 0; i < 5; i++) feather(figure, {{88. - i * 2, 102. + i * 3}, {142. - i * 9, 112. + i * 5}, 7, 0x5878c0, 0xb0d0f8});
    figure.add(matter::horn, facet("60,24 60,41 5,42"), down(24, 42, {0xffe058, 0xf08818}), drawn(curve("62,34 8,42"), 0x8a4008, 1.2));
    figure.add(matter::feather, oval({73, 30}, 21, 16, -.1), plumes, painted(blob("52,20 | 72,8 98,18 | 92,26 74,20"), 0x284090));
    roundEye(figure, {.centre = {68, 30}, .radius = 6.4, .bright = 0xfff080, .dark = 0xe09818, .lid = 0xb070e0, .closed = .35});
    figure.mark(drawn(together({curve("73,26 79,23"), curve("74,29 81,28")}), 0x140c20, 1.4));
    figure.smudge(oval({75, 39}, 6, 3), {0xff7898, .6}, 1.5);
    for (const char* row : {"73,62 82,70 95,68", "64,78 72,88 87,86", "60,88 58,108 72,116 86,104 86,92"}) beadString(figure, row, 3.8, {0xffe0f0});
    cabochon(figure, {70, 120}, 6, 8, 0xf02868, metal::gold);
    figure.outline({0x101838, .95});
}

void cricket(Figure& figure, double) {
    const Paint shell = down(10, 128, {0xffd058, 0xd88820, 0x985014});
    figure.add(matter::horn, together({strand("56,22 44,6 22,8", 3, 1.6), strand("66,20 76,4 98,6", 3, 1.6)}), 0xe8b040);
    figure.add(matter::lacquered, together({strand("48,96 18,72", 15, 7), wire("18,72 26,124 | 12,127", 4.6), strand("64,100 88,98", 13, 7),
                                            wire("88,98 78,124 | 94,127", 4.6)}), shell);
    figure.add(matter::silk, blob("48,52 | 70,54 | 72,92 52,108 30,124 | 36,86"), 0x189890, painted(facet("54,52 70,52 68,88"), white));
    figure.add(matter::lacquered, oval({61, 37}, 20, 21), shell);
    for (const double x : {54., 72.})
        eyeIn(figure, {.centre = {x + 1.5, 34}, .radius = 5.4, .bright = 0x70e060, .dark = 0x186820, .lid = 0xd88820}, oval({x, 33}, 7.4, 9));
    figure.mark(drawn(curve("55,47 63,51 71,47"), 0x4a2008, 1.8));
    const auto put = [](const Shape& shape) { return moved(turned(shape, {0, 0}, -.2), {94, 68}); };
    const Shape half = blob("-30,-.2 | -27,12 -14,17 -6,11 | 2,10 | 12,13 20,-.2 |");
    figure.add(matter::lacquered, put(together({half, scaled(half, {0, 0}, 1, -1)})), 0xd83818);
    figure.add(matter::lacquer(1), put(together({wire("-4,0 42,0", 5), disc({46, -1}, 5), wire("-26,0 -18,0", 6)})), 0x301810);
    figure.mark(drawn(put(together({curve("-22,-1.2 42,-1.2"), curve("-22,1.2 42,1.2")})), 0xfff0d0, .7));
    figure.add(matter::wood, wire("62,104 104,30", 2.8), 0xfff0c8);
    figure.add(matter::lacquered, together({wire("48,64 46,86 | 66,97", 6), wire("104,84 120,80 126,64", 5)}), shell);
    figure.outline({0x281004, .95});
}

void dragonfly(Figure& figure, double) {
    const auto put = [](const Shape& shape) { return turned(shape, {75, 64}, .35); };
    for (const Shape& wing : {blob("73,54 | 44,54 12,68 18,80 50,72"), blob("73,46 | 44,24 10,22 8,36 40,48")})
        for (const Shape& side : {put(wing), put(mirrored(wing))})
            figure.add(matter::glass, side, around({75, 52}, 72, {0xffffff, 0x98f0ff, 0xf098ff}), [&](cairo_t* c) {
                const Shape veins = together({curve("73,46 40,34 8,28"), curve("73,54 44,62 14,74"), rungs("73,46 40,34 8,28", 24, 24, 6),
                                              rungs("73,54 44,62 14,74", 22, 22, 6)});
                drawn(put(together({veins, mirrored(veins)})), {0x3858b0, .5}, 1)(c);
            });
    for (int i = 6; i >= 0; i--) figure.add(matter::gem, put(oval({75 + i * i * .12, 68. + i * 9.4}, 7 - i * .45, 7)), i % 2 ? 0x18c8e8 : 0x2868f0);
    figure.add(matter::gem, put(oval({75, 49}, 11, 16)), 0x18d8a8);
    figure.add(matter::gem, put(oval({75, 29}, 11, 9)), 0x18b8d8);
    for (const double x : {67., 83.}) {
        figure.add(matter::gem, put(disc({x, 23}, 8)), 0xf8fcff);
        figure.mark(put(disc({lerp(x, 75, .15), 24}, 4)), 0x101838);
    }
    figure.outline({0x0c1438, .95});
}

}  // namespace art::slot_fennoric
