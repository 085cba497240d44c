#include "media/lobby/Badges.h"

namespace lobby {

using namespace art;

Layer jackpotPlate(Size size) {
    const Hue enamel{hex(0xff9a84), hex(0xc81c34), hex(0x5a061c)};
    Layer l = sheet(size);
    panel(l.c, 2, 1.5, size.w - 4, size.h - 5, size.h * .38, enamel, metal::gold, 2.6);
    field(l.c, 7, 5.6, size.w - 14, size.h - 13.2, size.h * .26);
    return l;
}

Layer playersPill(Size size) {
    const Shape pill = plate(1, 1, size.w - 2, size.h - 2, size.h / 2);
    Layer l = sheet(size);
    fill(l.c, pill, down(0, size.h, {{0, hex(0x0a0c20, .92)}, {1, hex(0x1a2048, .92)}}));
    stroke(l.c, pill, plain(0x7cf0b0, .55), 1);
    Picture player(size.w, size.h);
    P head{size.h * .52, size.h * .34};
    player.add(matter::gem, moved(head, outline("-7,13 | -6,7 0,5 6,7 7,13 |")), plain(0x3fe07a));
    player.add(matter::gem, disc(head, 4.6), plain(0x6af09a));
    player.acc.put(l.c);
    return l;
}

Layer newSeal(Size size) {
    Layer l = sheet(size);
    badge(l.c, size.w / 2, size.h / 2 - 1, size.w * .44, "NEW", RED);
    return l;
}

Layer hotSeal(Size size) {
    const Size made{56, 56};
    return atSize(made, size, [&] {
        const Shape flame = outline("28,28 | 19,26 16,18 22,11 | 24,14 | 25,8 30,3 | 32,10 39,14 38,24");
        Picture p(made.w, made.h);
        p.add(matter::gem, flame, down(3, 28, {0xff3a1a, 0xff7a1e}));
        p.add(matter::gem, scaled(.56, .56, {28, 27}, flame), down(14, 28, {0xffc83a, 0xfffbd0}));
        Layer l = sheet(made);
        badge(l.c, 28, 27, 24.6, "", AMBER);
        place(l.c, p.finished(hex(0x5a1404), .8), {0, 1}, 1);
        label(l.c, "HOT", {UIB, 12.5}, 28, 36, {{{0, hex(0xffffff)}, {1, hex(0xfff0c0)}}, hex(0x5a1c02), 1.2, hex(0, .4), 1});
        return l;
    });
}

namespace {

// Signs around 0,0; a unit is a tenth of their height.
void hourglass(Picture& p, P at) {
    p.add(matter::gem, moved(at, facet("-6,-8 6,-8 1,0 6,8 -6,8 -1,0")), plain(0xe8f6ff));
    p.mark(moved(at, facet("-3.4,-4 3.4,-4 0,0")), plain(0xf0a02a));
    p.mark(moved(at, facet("-5,7.4 5,7.4 0,2.4")), plain(0xf0a02a));
    p.add(matter::cast(metal::gold), moved(at, together({wire("-7,-8.6 7,-8.6", 2.6), wire("-7,8.6 7,8.6", 2.6)})));
}

void spanner(Picture& p, P at) {
    Shape jaw = facet("-5,-11 -2,-11 -2,-7.2 2,-7.2 2,-11 5,-11 5,-6 2,-3 -2,-3 -5,-6");
    Shape tool = together({jaw, wire("0,-3 0,8", 3.6), disc({0, 8.4}, 3.4)});
    p.add(matter::forged(metal::silver, 1.4), moved(at, turned(PI / 4, {0, 0}, tool)));
}

// A ribbon with a sign at its left end and words behind it.
Layer ribbon(Size size, const Hue& hue, const std::string& words, void (*sign)(Picture&, P)) {
    const double top = size.h * .18, bottom = size.h * .84, middle = (top + bottom) / 2;
    const Ink ink{{{0, hex(0xffffff)}, {1, mix(hue.hi, hex(0xffffff), .5)}}, mul(hue.lo, .4), 1.6, hex(0, .5), 1.4};
    Picture p(size.w, size.h);
    Shape tail = facet({{0, top + 8}, {26, top + 8}, {26, bottom + 6}, {0, bottom + 6}, {9, middle + 7}});
    p.twins(matter::cloth, tail, plain(hue.lo));
    p.add(matter::forged(metal::gold, 2.4), plate(12, top, size.w - 24, bottom - top, 6));
    p.mark(plate(15, top + 3, size.w - 30, bottom - top - 6, 4), glazed(top, bottom, hue));
    sign(p, {30, middle});

    Layer l = sheet(size);
    place(l.c, p.acc, {0, 0}, 2);
    label(l.c, words, fitted(words, {UIB, size.h * .32, .2}, size.w - 78), size.w / 2 + 12, middle, ink);
    return l;
}

}  // namespace

Layer comingSoonRibbon(const std::string& words, Size size) {
    return ribbon(size, BLUE, words, hourglass);
}

Layer maintenancePlate(const std::string& words, Size size) {
    return ribbon(size, {hex(0xffe88a), hex(0xd8800c), hex(0x6a2c04)}, words, spanner);
}

}  // namespace lobby
