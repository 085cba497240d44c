#include "media/lobby/Bars.h"

namespace lobby {

using namespace art;

namespace {

const Mat doll{.depth = .8, .amb = .78, .dif = .55, .spec = .8, .shin = 24, .rim = .9};

// A bar from beyond the stage's edge to its gold line, which runs from left to right.
Layer bar(const Brand& brand, Size size, const Run& line, double outside) {
    const Hue glass = brand.glass();
    const double away = outside < line[0].y ? 4 : -4;  // from the bar's edge towards the stage
    Run border = line;
    border.push_back({size.w + 20, outside});
    border.push_back({-20, outside});

    Layer l = sheet(size);
    Layer body = sheet(size);
    const Stops depth{{0, glass.lo}, {.45, glass.mid}, {1, mix(glass.mid, hex(brand.ground), .35)}};
    fill(body.c, facet(border), down(outside, line[0].y, depth));
    shadow(l.c, body, hex(0x01020a, .8), 0, away, 5);
    inner(body, al(glass.hi, .30), 0, -away, 5);
    body.put(l.c);

    Layer gold = sheet(size);
    stroke(gold.c, [&](cairo_t* c) {
        for (P point : line) cairo_line_to(c, point.x, point.y);
    }, plain(0xffffff), 3.4);
    lit(gold, matter::cast(metal::gold));
    gold.put(l.c);
    return l;
}

// A soft step of the gold line.
void step(Run& line, double x, double from, double to) {
    const int points = 16;
    for (int i = 0; i <= points; i++) line.push_back({x + i * 2., lerp(from, to, smooth(0, points, i))});
}

}  // namespace

Layer headerBar(const Brand& brand, Size size) {
    const double low = size.h - 8, high = size.h - 22;
    Run line{{-10, low}};
    step(line, size.w * .31, low, high);  // the word mark stands to the left of it
    line.push_back({size.w + 10, high});
    return bar(brand, size, line, -20);
}

Layer footerBar(const Brand& brand, Size size) {
    const double high = 8, low = 24;
    Run line{{-10, low}};
    step(line, size.w * .585, low, high);  // the podium stands between the steps
    step(line, size.w * .845, high, low);
    line.push_back({size.w + 10, low});
    return bar(brand, size, line, size.h + 20);
}

Layer valueBox(const Brand& brand, Size size) {
    Layer l = sheet(size);
    field(l.c, 1, 1, size.w - 2, size.h - 2, size.h * .45);
    stroke(l.c, plate(1.5, 1.5, size.w - 3, size.h - 3, size.h * .45), plain(al(brand.glass().hi, .55)), 1.2);
    return l;
}

Layer jackpotMeter(Size size) {
    const Size made{440, 84};
    return atSize(made, size, [&] {
        Layer l = sheet(made);
        panel(l.c, 6, 5, 428, 72, 30, {hex(0xffb0a0), hex(0xe0203a), hex(0x7a0a24)}, metal::gold, 7);
        Picture bulbs(made.w, made.h);
        for (int i = 0; i < 26; i++) {
            bool bright = i % 2;
            for (double y : {8.6, 73.4}) {
                P at{30 + i * 380. / 25, y};
                bulbs.add(matter::gem, disc(at, 3), plain(bright ? 0xfffbe0 : 0xffb84a));
                bulbs.lamp(at, bright ? 8 : 5, hex(0xffd060, .8));
            }
        }
        bulbs.finished(hex(0x3a0412), .4).put(l.c);
        field(l.c, 58, 18, 324, 46, 15);
        for (double x : {37., 403.}) coin(l.c, x, 41, 15);
        return l;
    });
}

Layer playerFigure(const Hue& hue, Size size) {
    const Size made{60, 74};
    return atSize(made, size, [&] {
        const Paint shaded = glazed(2, 72, hue);
        Picture p(made.w, made.h);
        p.add(doll, outline("3,72 | 5,48 18,38 30,37 42,38 55,48 57,72 |"), shaded);
        p.add(doll, disc({30, 20}, 17), shaded);
        return p.finished(mul(hue.lo, .35), 1);
    });
}

Layer prizeCup(const Stops& metal, Size size) {
    const Size made{44, 44};
    return atSize(made, size, [&] {
        const Mat cast = matter::cast(metal);
        Picture p(made.w, made.h);
        p.twins(cast, limb("11,9 2,12 5,21 16,24", 3.4, 2.6));
        p.add(cast, outline("20,26 | 24,26 | 26,34 34,41 | 10,41 | 18,34"));
        p.add(cast, outline("8,4 | 36,4 | 33,19 22,29 11,19"));
        p.add(matter::chased(metal::gold, 2.4), spark({22, 14}, 5, 8, 3.4));
        return p.finished(hex(0x1a0a14, .9), 1);
    });
}

Layer portrait(const Brand& brand, Size size) {
    const Size made{72, 72};
    return atSize(made, size, [&] {
        const P middle{36, 35};
        const Hue hue = brand.ribbon();
        const Mat pale{.depth = .7, .amb = .84, .dif = .46, .spec = .5, .shin = 20, .rim = .6};
        Picture p(made.w, made.h);
        p.add(matter::forged(metal::gold, 4), disc(middle, 32));
        p.mark(disc(middle, 27), glazed(8, 64, hue));
        p.add(pale, outline("15,53 | 20,44 36,40 52,44 57,53 | 48,60 36,62 24,60"), down(40, 62, {0xffffff, 0xb8a8e0}));
        p.add(pale, disc({36, 28}, 10.5), down(16, 40, {0xffffff, 0xd0c4f0}));
        Layer l = sheet(made);
        place(l.c, p.acc, {0, 0}, 2);
        return l;
    });
}

}  // namespace lobby
