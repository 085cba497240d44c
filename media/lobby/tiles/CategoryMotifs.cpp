// The seven motifs of the categories, each on a field of 190 x 200 with its foot at y = 192.
#include "media/lobby/tiles/Category.h"

namespace lobby {

using namespace art;

namespace {

const Mat gold = matter::cast(metal::gold);

// ---------------------------------------------------------------- hot

Shape tongue(double zoom) {
    Shape flame = outline("95,192 58,186 38,152 44,112 | 52,124 62,130 | 58,88 78,50 90,8 | 116,44 118,68 120,92 | "
                          "132,82 134,64 | 156,100 160,140 136,182");
    return scaled(zoom, zoom, {95, 190}, flame);
}

void flame(Picture& p) {
    const Mat fire{.depth = .5, .amb = .95, .dif = .42, .spec = .35, .shin = 14, .rim = .5, .occ = .1, .soft = 1.4};
    p.occA = .25;
    p.add(fire, tongue(1), down(8, 192, {0xc81414, 0xff4a18, 0xff7a2a}));
    p.add(fire, tongue(.78), down(50, 192, {0xff5a14, 0xff8a1e, 0xffb43a}));
    p.add(fire, tongue(.56), down(90, 192, {0xff9a1a, 0xffc83a, 0xffe46a}));
    p.add(fire, tongue(.34), down(130, 192, {0xffe060, 0xfff6b0, 0xffffff}));
    Dice dice(3);
    for (int i = 0; i < 26; i++) {
        P spark{dice.between(24, 166), dice.between(10, 170)};
        p.lamp(spark, dice.between(2, 6), i % 2 ? hex(0xffd060) : hex(0xff8a2a));
    }
}

// ---------------------------------------------------------------- slot

void reels(Picture& p) {
    const Mat figure{.body = Body::Bevel, .width = 3, .depth = .8, .amb = .8, .dif = .5, .spec = .6, .soft = .3};
    p.add(matter::forged(metal::gold, 4), plate(30, 58, 118, 60, 9));
    for (double left : {36., 71.6, 107.2}) {
        p.mark(plate(left, 64, 34, 48, 4), down(64, 112, {0x8a7a90, 0xfff8ee, 0xffffff, 0xfff8ee, 0x7a6a80}));
        p.add(figure, lettering("7", {UIB, 42}, {left + 17, 88}), down(72, 104, {0xff5a4a, 0xc00a2a}));
    }
}

void coinTray(Picture& p) {
    p.add(matter::forged(metal::gold, 3), plate(46, 162, 86, 24, 9));
    p.mark(plate(50, 166, 78, 16, 6), down(166, 182, {0x12040c, 0x4a1420}));
    for (P at : Run{"62,180 78,176 92,181 106,177 118,181"}) coin(p.acc.c, at.x, at.y, 9.5);
}

void slotMachine(Picture& p) {
    p.add(matter::cast(metal::silver), limb("148,128 166,118 170,74", 9, 7));
    p.add(matter::gem, disc({170, 64}, 13), round({166, 59}, 17, {0xff9a9a, 0xf02440, 0x9a0c2c}));
    p.add(matter::lacquer(9), plate(28, 152, 128, 40, 9), down(150, 192, {0xc81838, 0x6a0620}));
    p.add(matter::lacquer(9), plate(22, 34, 134, 128, 24), down(34, 162, {0xf83a50, 0xd01434, 0x7a0824}));
    p.add(matter::forged(metal::gold, 5), outline("40,50 | 52,16 89,5 126,16 138,50 |"));
    p.add(matter::enamel, outline("49,45 | 59,22 89,13 119,22 129,45 |"), down(12, 46, {0xc48aff, 0x7a2ee0, 0x3a1090}));
    p.add(matter::chased(metal::gold, 6), spark({89, 31}, 5, 13, 5.6));
    reels(p);
    p.add(matter::gem, oval({58, 138}, 11, 8), plain(0x3fd84a));
    p.add(matter::gem, oval({89, 138}, 11, 8), plain(0xffc42a));
    p.add(matter::gem, oval({120, 138}, 11, 8), plain(0x3aa8ff));
    coinTray(p);
    for (int i = 0; i < 11; i++) {
        P bulb{36 + i * 10.6, 124};
        p.add(matter::gem, disc(bulb, 2.6), i % 2 ? plain(0xffe890) : plain(0xffffff));
        p.lamp(bulb, 6, hex(0xffd060, .7));
    }
}

// ---------------------------------------------------------------- casino

void tableGames(Picture& p) {
    const int spade = 0, heart = 1, ace = 1, king = 13, red = 1, black = 4;
    p.stamp([](cairo_t* c) {
        wheel(c, 96, 84, 76, .4);
        card(c, 20, 78, 72, king, heart, -.24);
        card(c, 64, 74, 72, ace, spade, .08);
        for (int i = 0; i < 5; i++) chip(c, 148, 172 - i * 7.4, 25, "100", black);
        for (int i = 0; i < 3; i++) chip(c, 104, 178 - i * 7, 22, "25", red);
    });
}

// ---------------------------------------------------------------- online

void scales(cairo_t* c) {
    for (int row = 0; row < 4; row++)
        for (int i = 0; i < 6; i++) stroke(c, moved({i * 9., row * 9.}, line("68,30 73,34 68,39")), plain(0xb0480c, .5), 1.2);
    fill(c, limb("112,12 104,40 110,70", 7, 7), plain(0xffffff, .85));
}

void fish(Picture& p) {
    const Tones fin{0xff9a2a, 0xff5a1a};
    const P eye{128, 37};
    p.add(matter::gem, outline("56,44 | 36,44 20,60 | 32,62 36,76 | 52,66 62,56 |"), along({62, 50}, {20, 60}, fin));
    p.add(matter::gem, blade({92, 24}, {74, 2}, 14, 3), along({92, 24}, {74, 4}, fin));
    p.add(matter::gem, blade({104, 58}, {88, 82}, 9, -3), along({104, 58}, {88, 82}, fin));
    Shape body = outline("50,54 | 76,22 112,16 146,38 | 130,60 96,68 66,64");
    p.add(matter::gem, body, along({80, 16}, {96, 68}, {0xffe06a, 0xffa02a, 0xfff4d0}), scales);
    p.mark(disc(eye, 6.4), plain(0xffffff));
    p.mark(disc(eye + P{1.5, 0}, 3.8), plain(0x1a1024));
    p.mark(disc(eye + P{-.4, -1.8}, 1.5), plain(0xffffff));
    p.flat([](cairo_t* c) { stroke(c, line("145,42 139,46 134,45"), plain(0x8a2c08), 1.8); });
    for (P drop : Run{"34,92 22,80 50,88 142,66 156,56"}) p.add(matter::gem, disc(drop, 3), plain(0xb8fbff));
}

void arcade(Picture& p) {
    Shape desk = outline("40,138 | 95,134 150,138 | 168,160 178,186 | 95,194 12,186 | 22,160");
    p.add(matter::lacquer(10), desk, down(134, 192, {0x6a8aff, 0x2a3cc8, 0x10145c}));
    p.add(gold, limb("14,184 95,191 176,184", 5, 5));
    p.mark(oval({62, 160}, 25, 12), round({62, 162}, 26, {0x05060f, 0x20243c}));
    p.add(matter::cast(metal::silver), limb("62,162 60,136 56,112", 12, 9));
    p.add(matter::gem, disc({55, 102}, 22), round({49, 94}, 28, {0xffa0a0, 0xf01f3f, 0x900a28}));
    struct Key { P at; uint32_t colour; };
    for (Key key : {Key{{108, 156}, 0xffd02a}, {{138, 152}, 0x3fe06a}, {{116, 174}, 0xff5ac8}, {{149, 171}, 0x3fd8ff}}) {
        p.mark(oval(key.at + P{0, 3}, 13.6, 9), plain(0x10143c));
        p.add(matter::gem, oval(key.at, 11.6, 7.6), plain(key.colour));
    }
    fish(p);
}

// ---------------------------------------------------------------- p2p

void player(Picture& p, double x, Tones tones) {
    Shape shoulders = outline("-35,190 | -33,150 -17,131 0,129 17,131 33,150 35,190 |");
    p.add(matter::doll, moved({x, 0}, shoulders), down(128, 190, tones));
    p.add(matter::doll, disc({x, 104}, 24), down(76, 128, tones));
}

void cup(Picture& p) {
    const Mat facets{.body = Body::Chisel, .width = 12, .depth = .8, .amb = .92, .dif = .6, .spec = .6, .soft = .3};
    player(p, 48, {0x6ab4ff, 0x1f6af0, 0x0c2a80});
    player(p, 142, {0xffa0d0, 0xf02a80, 0x80104a});
    p.twins(gold, limb("66,40 30,36 32,84 78,104", 9, 7));
    p.add(gold, plate(87, 118, 16, 38, 4));
    p.add(gold, oval({95, 132}, 15, 6));
    p.add(matter::forged(metal::gold, 5), outline("66,166 | 74,150 95,146 116,150 124,166 |"));
    p.add(matter::lacquer(5), plate(58, 164, 74, 28, 5), down(164, 192, {0x8a4af0, 0x2a0f70}));
    p.add(matter::forged(metal::gold, 1.6), plate(72, 171, 46, 13, 3));
    p.add(gold, outline("50,20 | 140,20 | 138,74 120,112 95,124 70,112 52,74"));
    p.add(gold, plate(43, 12, 104, 12, 6));
    p.add(facets, spark({95, 66}, 5, 27, 12), down(40, 92, {0xffffff, 0xffd24a}));
}

// ---------------------------------------------------------------- number

void ball(Picture& p, P at, double size, const char* figure, uint32_t colour) {
    const Mat body{.depth = .9, .amb = .75, .dif = .58, .spec = 0, .rim = .9};
    const C k = hex(colour);
    const P label = at + P{.04, .06} * size, gleam = at + P{-.30, -.58} * size;
    const Stops shades{{0, mix(k, hex(0xffffff), .35)}, {.5, k}, {1, mul(k, .5)}};
    p.add(body, disc(at, size), round(at + P{-.3, -.4} * size, size * 1.4, shades));
    p.mark(disc(label, size * .58), down(at.y - size * .5, at.y + size * .6, {0xffffff, 0xd8d8e8}));
    p.mark(lettering(figure, {UIB, size * .74}, label), plain(0x1c1e38));
    p.mark(oval(gleam, size * .42, size * .2, -.5), plain(0xffffff, .8), .8);
}

void balls(Picture& p) {
    p.occA = .6;
    ball(p, {95, 34}, 28, "12", 0xf0b41a);
    ball(p, {56, 82}, 32, "23", 0x2f8aff);
    ball(p, {136, 80}, 33, "9", 0x9a3cf0);
    ball(p, {42, 142}, 29, "5", 0x20b85a);
    ball(p, {149, 142}, 30, "31", 0xff7a1a);
    ball(p, {95, 142}, 46, "7", 0xe8203c);
}

// ---------------------------------------------------------------- coming soon

void clock(Picture& p, P at) {
    p.add(matter::forged(metal::gold, 5), disc(at, 33));
    p.add(matter::porcelain, disc(at, 26), round(at + P{-6, -8}, 36, {0xffffff, 0xf4f6fc, 0xb8c4d8}));
    p.flat([&](cairo_t* c) {
        for (int hour = 0; hour < 12; hour++) {
            double a = hour * PI / 6;
            bool quarter = hour % 3 == 0;
            stroke(c, line({at + polar(a, quarter ? 18 : 21), at + polar(a, 23.5)}), plain(0x2a3450), quarter ? 2.8 : 1.4);
        }
        stroke(c, line({at, at + P{0, -17}}), plain(0x1c2440), 3);
        stroke(c, line({at, at + P{11, 6}}), plain(0x1c2440), 3.6);
    });
    p.add(gold, disc(at, 3.6));
}

void box(Picture& p) {
    p.add(matter::lacquer(5), plate(32, 108, 126, 84, 6), down(108, 192, {0x7aa8ff, 0x2a5cc8, 0x12286a}));
    p.add(matter::cloth, plate(86, 108, 18, 84, 0), down(108, 192, {0xffe08a, 0xd89020}));
}

void bow(Picture& p) {
    const Tones satin{0xfff0b0, 0xf0b02a, 0xa8640c};
    p.twins(matter::enamel, outline("97,158 | 109,168 119,184 | 107,182 | 101,172 95,160 |"), down(156, 184, satin));
    p.twins(matter::enamel, outline("95,156 109,141 128,142 131,158 117,166"), down(140, 166, satin));
    p.twinMarks([](cairo_t* c) { fill(c, outline("105,154 113,148 122,149 123,157 114,160"), plain(0x8a4c06, .55)); });
    p.add(matter::enamel, disc({95, 156}, 7.5), down(148, 164, satin));
}

// It hangs over the lid, its hem in waves.
void cloth(Picture& p) {
    Run lid{"24,134 27,112 32,96 95,91 158,96 163,112 166,134"};
    Run hem{"166,134 152,143 138,133 124,143 110,133 95,142 80,133 66,143 52,133 38,143 24,134"};
    p.add(matter::cloth, cut({lid, hem}), down(90, 144, {0xffffff, 0xc4d2e6, 0x7f93b4}), [](cairo_t* c) {
        for (int i = 0; i < 9; i++) {
            double x = 38 + i * 14.2;
            stroke(c, line({{x, 104}, {x * 1.04 - 3.8, 142}}), i % 2 ? plain(0x3a4c6c, .30) : plain(0xffffff, .65), 4);
        }
    });
    p.flat([&](cairo_t* c) { stroke(c, moved({0, -3}, line(hem)), plain(0xf0b83a), 2); });
}

void giftUnderCloth(Picture& p) {
    box(p);
    cloth(p);
    bow(p);
    clock(p, {95, 58});
    for (P star : Run{"34,58 156,60 146,22 44,20"}) {
        p.add(matter::chased(metal::gold, 3), spark(star, 4, 9, 3));
        p.lamp(star, 10, hex(0xffe8a0, .5));
    }
}

}  // namespace

void drawMotif(Picture& p, Category category) {
    switch (category) {
        case Category::hot:        return flame(p);
        case Category::slot:       return slotMachine(p);
        case Category::casino:     return tableGames(p);
        case Category::online:     return arcade(p);
        case Category::p2p:        return cup(p);
        case Category::number:     return balls(p);
        case Category::comingSoon: return giftUnderCloth(p);
    }
}

}  // namespace lobby
