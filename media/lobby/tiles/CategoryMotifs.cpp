// The categories of games, and the picture of each.
#include "media/lobby/tiles/Category.h"
#include "media/lobby/tiles/CloseUp.h"
#include "media/paint/Noise.h"
#include "media/paint/Text.h"
#include "media/parts/Cloth.h"
#include "media/parts/Coins.h"
#include "media/tables/Cards.h"
#include "media/tables/Chips.h"
#include "media/tables/RouletteWheel.h"

namespace art {

namespace {

// The cast gold that the arcade and the cup share. The other pictures make their gold where they
// need it, mostly forged with an edge of their own.
const Matter gold = matter::cast(metal::gold);

// ---------------------------------------------------------------- hot

Shape tongue(double zoom) {
    // The outline is drawn once at full size and shrunk towards 95,190, close to its lower end, so
    // tongues of different zoom stand on the same spot and differ in height. The top at y = 8
    // moves to 190 - 182 * .78 = 48 for the second tongue and to about 84 for the third. The
    // colour runs in flame() start near these heights and have to follow if a zoom changes.
    Shape flame = blob(
        "95,192 58,186 38,152 44,112 | 52,124 62,130 | 58,88 78,50 90,8 | 116,44 118,68 120,92 | "
        "132,82 134,64 | 156,100 160,140 136,182");
    return scaled(flame, {95, 190}, zoom, zoom);
}

// The motif of hot games: a seven in flames.
void flame(Figure& p, const Host&) {
    const Matter fire{
        .depth = .5, .ambient = .95, .diffuse = .42, .gloss = .35, .focus = 14, .rim = .5, .shade = .1, .soft = 1.4};
    const Matter facets{
        .relief = Relief::chiselled,   .edge = 12, .depth = .9, .ambient = .9, .diffuse = .62, .gloss = .7, .soft = .3};
    p.contact.strength = .25;
    // From the largest and darkest tongue to the smallest and brightest, since each is painted
    // over the one before it.
    p.add(fire, tongue(1), down(8, 192, {0xc81414, 0xff4a18, 0xff7a2a}));
    p.add(fire, tongue(.78), down(50, 192, {0xff5a14, 0xff8a1e, 0xffb43a}));
    p.add(fire, tongue(.58), down(84, 192, {0xff9a1a, 0xffc83a, 0xffe46a}));
    // The path ends on its first point, 56,104, so that the wire made from it goes all the way
    // round. The gold piece is the seven joined with that wire, which makes it wider than the red
    // seven laid on top, and the surplus shows as a frame.
    const Line seven = "56,104 | 140,98 | 142,117 | 114,187 | 84,187 | 110,124 | 79,126 | 78,135 | 57,137 | 56,104 |";
    p.add(matter::cast(metal::gold), together({facet(seven), wire(seven, 11)}));
    p.add(facets, facet(seven), down(98, 187, {0xff7a5a, 0xe8102c, 0x96001c}));
    // A fixed seed gives the same sparks at every drawing. Each spark takes three numbers: x, y,
    // then its size. The braces of Point make x come before y, and another call in between would
    // move all the sparks after it.
    SeededRandom random(3);
    for (int i = 0; i < 26; i++) {
        Point spark{random.between(24, 166), random.between(10, 170)};
        p.lamp(spark, random.between(2, 6), i % 2 ? 0xffd060 : 0xff8a2a);
    }
}

// ---------------------------------------------------------------- slot

void reels(Figure& p) {
    // The matter of the sevens. The windows are marked flat on the gold plate, and each seven is
    // then added in relief on its own window.
    const Matter figure{
        .relief = Relief::bevelled, .edge = 3, .depth = .8, .ambient = .8, .diffuse = .5, .gloss = .6, .soft = .3};
    p.add(matter::forged(metal::gold, 4), plate(30, 58, 118, 60, 9));
    // The windows are 34 wide and 35.6 apart, which leaves 1.6 of gold between them. The last one
    // ends at 107.2 + 34 = 141.2, inside the plate's right edge at 148. The middle of a window is
    // left + 17, 88, where its seven is set.
    for (double left : {36., 71.6, 107.2}) {
        // Dark at both ends and white in the middle, so that the flat window looks like a drum
        // turning away above and below.
        p.mark(plate(left, 64, 34, 48, 4), down(64, 112, {0x8a7a90, 0xfff8ee, 0xffffff, 0xfff8ee, 0x7a6a80}));
        p.add(figure, lettering("7", {typeface::heavy, 42}, {left + 17, 88}), down(72, 104, {0xff5a4a, 0xc00a2a}));
    }
}

// The dark hollow lies 4 units inside the gold plate on every side, and the coins come last so
// that they lie in it.
void coinTray(Figure& p) {
    p.add(matter::forged(metal::gold, 3), plate(46, 162, 86, 24, 9));
    p.mark(plate(50, 166, 78, 16, 6), down(166, 182, {0x12040c, 0x4a1420}));
    for (Point at : Line{"62,180 78,176 92,181 106,177 118,181"}) coin(p.canvas, {at.x, at.y}, 9.5);
}

// Built from back to front. The arm starts at 148,128, behind the body, whose right edge is at
// 156, so it has to be painted before the body. Reels, buttons, tray and bulbs lie on the body and
// follow it. The body takes its matter and colours from the host.
void slotMachine(Figure& p, const Host& host) {
    const Hue& shell = host.colour;
    p.add(matter::cast(metal::seaSilver), strand("148,128 166,118 170,74", 9, 7));
    p.add(matter::gem, disc({170, 64}, 13), around({166, 59}, 17, {0xff9a9a, 0xf02440, 0x9a0c2c}));
    p.add(host.shell, plate(28, 152, 128, 40, 9), down(150, 192, {{0, shell.body}, {1, shell.deep}}));
    p.add(host.shell, plate(22, 34, 134, 128, 24), down(34, 162, {{0, shell.light}, {.4, shell.body}, {1, shell.deep}}));
    if (host.hero) {
        // The clip ends at y = -10 + 62 = 52, the same height as the chin and as the lower end of
        // the room, 3 + 49. The gold ledge painted next spans 46 to 55 and hides the cut. If one
        // of these heights changes, the others must follow, or the figure ends in the open.
        p.stamp(clipped(plate(-24, -10, 240, 62), lookingOver(*host.hero, {89, 36}, 22, 52, {24, 3, 130, 49})));
        p.add(matter::forged(metal::gold, 3), plate(30, 46, 118, 9, 4));
    } else {
        // Without a hero, a crown with a star fills the same place above the reels.
        p.add(matter::forged(metal::gold, 5), blob("40,50 | 52,16 89,5 126,16 138,50 |"));
        p.add(matter::enamel, blob("49,45 | 59,22 89,13 119,22 129,45 |"), down(12, 46, {0xc48aff, 0x7a2ee0, 0x3a1090}));
        p.add(matter::chased(metal::gold, 6), star({89, 31}, 5, 13, 5.6));
    }
    reels(p);
    p.add(matter::gem, oval({58, 138}, 11, 8), 0x3fd84a);
    p.add(matter::gem, oval({89, 138}, 11, 8), 0xffc42a);
    p.add(matter::gem, oval({120, 138}, 11, 8), 0x3aa8ff);
    coinTray(p);
    for (int i = 0; i < 11; i++) {
        // Eleven bulbs from x = 36 to 36 + 10 * 10.6 = 142. White ones have even numbers, so the
        // row begins and ends with white.
        Point bulb{36 + i * 10.6, 124};
        p.add(matter::gem, disc(bulb, 2.6), i % 2 ? Paint(0xffe890) : Paint(0xffffff));
        p.lamp(bulb, 6, {0xffd060, .7});
    }
}

// ---------------------------------------------------------------- casino

void tableGames(Figure& p, const Host&) {
    // Wheel, cards and chips are drawn by functions that work on the cairo context itself, so they
    // go in as one stamp. Their order is their depth: the wheel at the back, the chips in front.
    p.stamp([](cairo_t* c) {
        rouletteWheel(c, {96, 84}, 76, salonRoulette(), .4, 25);
        card(c, {56, 128}, 72, {king, Suit::heart}, -.24);
        card(c, {100, 124}, 72, {ace, Suit::spade}, .08);
        chipStack(c, {148, 172}, 25, "100", ChipColour::black, 5);
        chipStack(c, {104, 178}, 22, "25", ChipColour::red, 3);
    });
}

// ---------------------------------------------------------------- online

void scales(cairo_t* c) {
    // A grid of 4 x 6 small arcs, 9 units apart both ways. The first starts at 68,30 and the last
    // at 113,57, so they stay behind the pale line that sets off the head.
    for (int row = 0; row < 4; row++)
        for (int i = 0; i < 6; i++)
            drawn(moved(curve("68,30 73,34 68,39"), {i * 9., row * 9.}), {0xb0480c, .5}, 1.2)(c);
    painted(strand("112,12 104,40 110,70", 7, 7), {0xffffff, .85})(c);
}

// Tail and fins come before the body, because their roots reach under it and are hidden by it. The
// face is marked on the body afterwards, and the drops come last.
void fish(Figure& p) {
    const Tones fin{0xff9a2a, 0xff5a1a};
    const Point eye{128, 37};
    p.add(matter::gem, blob("56,44 | 36,44 20,60 | 32,62 36,76 | 52,66 62,56 |"), along({62, 50}, {20, 60}, fin));
    p.add(matter::gem, leaf({92, 24}, {74, 2}, 14, 3), along({92, 24}, {74, 4}, fin));
    p.add(matter::gem, leaf({104, 58}, {88, 82}, 9, -3), along({104, 58}, {88, 82}, fin));
    Shape body = blob("50,54 | 76,22 112,16 146,38 | 130,60 96,68 66,64");
    // The scales are handed over together with the body, as a pattern for its surface, and not
    // added as a shape of their own.
    p.add(matter::gem, body, along({80, 16}, {96, 68}, {0xffe06a, 0xffa02a, 0xfff4d0}), scales);
    p.mark(disc(eye, 6.4), 0xffffff);
    p.mark(disc(eye + Point{1.5, 0}, 3.8), 0x1a1024);
    p.mark(disc(eye + Point{-.4, -1.8}, 1.5), 0xffffff);
    p.mark([](cairo_t* c) { drawn(curve("145,42 139,46 134,45"), 0x8a2c08, 1.8)(c); });
    for (Point drop : Line{"34,92 22,80 50,88 142,66 156,56"}) p.add(matter::gem, disc(drop, 3), 0xb8fbff);
}

// The stick is added after its dark socket and before its red knob, so the knob covers the upper
// end. The fish comes last and passes in front of the desk and the stick.
void arcade(Figure& p, const Host&) {
    Shape desk = blob("40,138 | 95,134 150,138 | 168,160 178,186 | 95,194 12,186 | 22,160");
    p.add(matter::lacquer(10), desk, down(134, 192, {0x6a8aff, 0x2a3cc8, 0x10145c}));
    p.add(gold, strand("14,184 95,191 176,184", 5, 5));
    p.mark(oval({62, 160}, 25, 12), around({62, 162}, 26, {0x05060f, 0x20243c}));
    p.add(matter::cast(metal::seaSilver), strand("62,162 60,136 56,112", 12, 9));
    p.add(matter::gem, disc({55, 102}, 22), around({49, 94}, 28, {0xffa0a0, 0xf01f3f, 0x900a28}));
    struct Key {
        Point at;
        uint32_t colour;
    };
    for (Key key :
         {Key{{108, 156}, 0xffd02a}, {{138, 152}, 0x3fe06a}, {{116, 174}, 0xff5ac8}, {{149, 171}, 0x3fd8ff}}) {
        // The socket is 2 units wider than the key and lies 3 lower, so most of it shows beneath.
        // For the key at 108,156 the socket ends at 159 + 9 = 168 and the key at 163.6, which
        // leaves 4.4 of dark below it.
        p.mark(oval(key.at + Point{0, 3}, 13.6, 9), 0x10143c);
        p.add(matter::gem, oval(key.at, 11.6, 7.6), key.colour);
    }
    fish(p);
}

// ---------------------------------------------------------------- p2p

// Two players nose to nose, with lightning between them.
void versus(Figure& p, const Host& host) {
    // Needs a host with a hero, which cup() checks before it calls. The hero must also have a
    // partner, as partnerOf() has to find one.
    constexpr Point middle{95, 117};
    constexpr double radius = 82;
    // One side of the disc, for side = -1 or 1. Both sides use the same zigzag, so they meet
    // without a gap. The outer edge at 95 - 130 or 95 + 130, and the heights 24 and 212, lie
    // beyond the disc, which clips them.
    const auto field = [](double side) {
        return facet({{116, 24}, {86, 106}, {106, 112}, {74, 212}, {95 + side * 130, 212}, {95 + side * 130, 24}});
    };
    p.add(matter::forged(metal::gold, 4), disc(middle, radius + 6));
    // Each face is clipped to its own side first and both to the disc afterwards, so neither
    // crosses the zigzag or the gold rim. The host looks right and the partner left. The partner's
    // floor of 200 lies just below the disc's end at 117 + 82 = 199, so that small partners don't
    // float: the duckling's feet would be at about 173, and are lowered to 200.
    p.stamp(clipped(disc(middle, radius), all({
        clipped(field(-1), all({filled(around(middle - Point{60, 20}, 130, {0x8ae0ff, 0x1c6ae0, 0x0a1c78})),
                                closeUp(*host.hero, {57, 104}, 34, false)})),
        clipped(field(1), all({filled(around(middle + Point{60, -20}, 130, {0xffd070, 0xf04a24, 0x7a0c1c})),
                               closeUp(partnerOf(*host.hero), {136, 102}, 34, true, 200)}))})));
    // The bolt covers the upper part of the zigzag. Light and blur go under it, so that its own
    // edge stays sharp.
    const Shape bolt = facet("117,38 82,108 101,110 86,160 114,102 95,100 124,42");
    p.lamp({95, 106}, 60, {0xfff0a0, .5});
    p.smudge(bolt, 0xffc020, 2.4);
    p.mark(bolt, down(20, 214, {0xffffff, 0xfffbd0, 0xffffff}));
    p.stamp([](cairo_t* c) { metalLabel(c, "VS", {typeface::heavy, 34}, {96, 133}, {.metal = &metal::silver, .line = 0x2a0414, .lineWidth = 5}); });
}

// The picture of games between players: two rivals. Small signs have no room for faces, and show a cup instead.
void cup(Figure& p, const Host& host) {
    if (host.hero) return versus(p, host);
    const Matter facets{
        .relief = Relief::chiselled, .edge = 12, .depth = .8, .ambient = .92, .diffuse = .6, .gloss = .6, .soft = .3};
    // The path describes the left handle, and the pair supplies the other. Both ends lie inside
    // the outline of the bowl, which is added later and covers them. The stem is likewise covered
    // by the bowl above and the foot below.
    p.addPair(gold, strand("66,40 30,36 32,84 78,104", 9, 7));
    p.add(gold, plate(87, 118, 16, 38, 4));
    p.add(gold, oval({95, 132}, 15, 6));
    p.add(matter::forged(metal::gold, 5), blob("66,166 | 74,150 95,146 116,150 124,166 |"));
    p.add(matter::lacquer(5), plate(58, 164, 74, 28, 5), down(164, 192, {0x8a4af0, 0x2a0f70}));
    p.add(matter::forged(metal::gold, 1.6), plate(72, 171, 46, 13, 3));
    p.add(gold, blob("50,20 | 140,20 | 138,74 120,112 95,124 70,112 52,74"));
    p.add(gold, plate(43, 12, 104, 12, 6));
    p.add(facets, star({95, 66}, 5, 27, 12), down(40, 92, {0xffffff, 0xffd24a}));
}

// ---------------------------------------------------------------- number

void ball(Figure& p, Point at, double size, const char* figure, uint32_t colour) {
    // All measures of a ball are shares of its size, so one drawing serves every ball. The matter
    // has no gloss, because the gleam is smudged on at the end, over the label. With size 39 the
    // label is a disc of 22.6, a little right of and below the ball's middle, and the gleam sits
    // up on the left.
    const Matter body{.depth = .9, .ambient = .75, .diffuse = .58, .gloss = 0, .rim = .9};
    const Colour k = colour;
    const Point label = at + Point{.04, .06} * size, gleam = at + Point{-.30, -.58} * size;
    const Tones shades{{0, mix(k, 0xffffff, .35)}, {.5, k}, {1, k * .5}};
    p.add(body, disc(at, size), around(at + Point{-.3, -.4} * size, size * 1.4, shades));
    p.mark(disc(label, size * .58), down(at.y - size * .5, at.y + size * .6, {0xffffff, 0xd8d8e8}));
    p.mark(lettering(figure, {typeface::heavy, size * .74}, label), 0x1c1e38);
    p.smudge(oval(gleam, size * .42, size * .2, -.5), {0xffffff, .8}, .8);
}

// The red ball is the largest and comes last: it covers the inner edges of 5 and 31. Its middle is
// 61 from that of the 5, less than the two radii, 39 + 28.
void balls(Figure& p, const Host&) {
    p.contact.strength = .6;
    ball(p, {95, 34}, 28, "12", 0xf0b41a);
    ball(p, {56, 82}, 32, "23", 0x2f8aff);
    ball(p, {136, 80}, 33, "9", 0x9a3cf0);
    ball(p, {34, 146}, 28, "5", 0x20b85a);
    ball(p, {157, 146}, 29, "31", 0xff7a1a);
    ball(p, {95, 144}, 39, "7", 0xe8203c);
}

// ---------------------------------------------------------------- to come

void giftToCome(Figure& p, const Host&) {
    // The glow comes first, so that box and lid stand in front of it. The lid is painted after the
    // box and its ribbon, overlaps them by 10 units, and then gets a ribbon of its own at the same
    // x.
    for (const double angle : {-.9, -.45, 0., .45, .9}) p.lamp(Point{95, 70} + dial(angle, 40), 34, {0xffe08a, .5});
    p.add(matter::lacquer(7), plate(34, 96, 122, 96, 8), down(96, 192, {0xff6a9a, 0xd81c5c, 0x7a0c3c}));
    p.add(matter::silk, plate(82, 96, 26, 96), 0xffd060);
    p.add(matter::lacquer(6), plate(24, 72, 142, 34, 8), down(72, 106, {0xff9ac0, 0xe83070}));
    p.add(matter::silk, plate(82, 72, 26, 34), 0xffe08a);
    // One loop of the bow for each side, mirrored about x = 95 by the sign. Both start at 95,72,
    // and the knot added after the loop covers that joint.
    for (const double side : {-1., 1.}) {
        p.add(matter::silk, blob({{95, 72, corner}, {95 + side * 16, 34}, {95 + side * 56, 24}, {95 + side * 62, 54}, {95 + side * 34, 70}}), 0xffc83a);
        p.mark(blob({{95 + side * 10, 66}, {95 + side * 26, 44}, {95 + side * 46, 40}, {95 + side * 44, 56}}), 0xb8740c);
    }
    p.add(matter::silk, disc({95, 68}, 13), 0xffe08a);
    p.add(matter::chased(metal::gold, 4), star({95, 146}, 5, 27, 12));
}

}  // namespace

// Kept apart from categories(), so that a walk through those doesn't meet it. It is made at the
// first call and lives until the program ends, so the reference may be kept.
const Category& categoryToCome() {
    static const Category one{"", hue::amber, giftToCome};
    return one;
}

// The span looks into a static array, so it stays valid for the whole run. A key is also part of
// the keys of the words: whoever renames "p2p" must rename "gameType_p2p" and "title_p2p" as well.
std::span<const Category> categories() {
    static const Category all[] = {
        {"hot", {0xffc850, 0xe2521a, 0x74140c}, flame},
        {"slot", hue::violet, slotMachine},
        {"casino", hue::green, tableGames},
        {"online", hue::teal, arcade},
        {"p2p", hue::blue, cup},
        {"number", hue::pink, balls},
    };
    return all;
}

}  // namespace art
