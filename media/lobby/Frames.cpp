#include "media/lobby/Frames.h"

namespace lobby {

using namespace art;

namespace {

const double room = 7;  // for the shadow

// A thin gold line that steps back from each corner.
void innerLine(cairo_t* c, Size size, double inset, double step) {
    const double right = size.w - inset, bottom = size.h - inset;
    Shape line = [=](cairo_t* c) {
        cairo_arc_negative(c, inset, inset, step, PI / 2, 0);
        cairo_arc_negative(c, right, inset, step, PI, PI / 2);
        cairo_arc_negative(c, right, bottom, step, -PI / 2, -PI);
        cairo_arc_negative(c, inset, bottom, step, 0, -PI / 2);
        cairo_close_path(c);
    };
    Layer l = sheet(size);
    stroke(l.c, line, plain(0xffffff), 1.8);
    lit(l, matter::cast(metal::gold));
    place(c, l, {0, 0}, .8);
}

// A four-pointed star with a jewel in each corner; `arms` is the length of the lines that leave it.
void cornerStars(cairo_t* c, Size size, double inset, double arms, const Brand& brand) {
    const Mat gold = matter::cast(metal::gold);
    Picture p(size.w, size.h);
    for (double toX : {1., -1.}) {
        for (double toY : {1., -1.}) {
            P at{toX > 0 ? inset : size.w - inset, toY > 0 ? inset : size.h - inset};
            if (arms > 0) {
                p.add(gold, limb({{at.x + toX * 6, at.y - toY * 2}, {at.x + toX * arms, at.y - toY * 3}}, 2.8, .6));
                p.add(gold, limb({{at.x - toX * 2, at.y + toY * 6}, {at.x - toX * 3, at.y + toY * arms}}, 2.8, .6));
            }
            p.add(matter::chased(metal::gold, 4), spark(at, 4, 13, 6));
            p.add(matter::gem, disc(at, 4.2), plain(mix(hex(brand.accent), hex(brand.ground), .2)));
        }
    }
    place(c, p.acc, {0, 0}, 1.2);
}

// Light that falls on the glass from above.
void sheen(cairo_t* c, Size size, const Brand& brand) {
    clipped(c, plate(room + 7, room + 7, size.w - 2 * room - 14, size.h - 2 * room - 14, 19), [&](cairo_t* c) {
        rad(c, size.w / 2, -size.h * .2, 0, size.w * .7, {{0, al(brand.glass().hi, .34)}, {1, al(brand.glass().hi, 0)}});
        cairo_paint(c);
    });
}

}  // namespace

// ---------------------------------------------------------------- login

Layer loginBoard(const Brand& brand, Size size) {
    Layer l = sheet(size);
    panel(l.c, room, room, size.w - 2 * room, size.h - 2 * room, 26, brand.glass(), metal::gold, 5.4, .94);
    sheen(l.c, size, brand);
    innerLine(l.c, size, room + 14, 15);
    cornerStars(l.c, size, room + 15, 0, brand);
    return l;
}

Layer textField(const Brand& brand, bool focused, Size size) {
    const double edge = 3, corner = 13;
    const Shape box = plate(edge, edge, size.w - 2 * edge, size.h - 2 * edge, corner);
    Layer l = sheet(size);
    if (!focused) {
        field(l.c, edge, edge, size.w - 2 * edge, size.h - 2 * edge, corner);
        stroke(l.c, box, plain(al(brand.glass().hi, .5)), 1.2);
        return l;
    }
    Layer light = sheet(size);
    fill(light.c, box, plain(0xffffff));
    shadow(l.c, light, hex(brand.accent, .9), 0, 0, 1.6, 1.4);
    field(l.c, edge, edge, size.w - 2 * edge, size.h - 2 * edge, corner);
    fill(l.c, box, down(0, size.h, {{0, hex(brand.ground, .10)}, {1, mix(hex(brand.ground), hex(brand.accent), .30)}}));
    Layer rim = sheet(size);
    stroke(rim.c, box, plain(0xffffff), 2.2);
    lit(rim, matter::cast(metal::gold));
    rim.put(l.c);
    return l;
}

// ---------------------------------------------------------------- pop-ups

Layer popupFrame(const Brand& brand, Size size) {
    Layer l = sheet(size);
    panel(l.c, room, room, size.w - 2 * room, size.h - 2 * room, 26, brand.glass(), metal::gold, 6, .97);
    sheen(l.c, size, brand);
    cornerStars(l.c, size, room + 15, 27, brand);
    return l;
}

Layer volumeTrack(const Brand& brand, Size size) {
    Layer l = sheet(size);
    field(l.c, 1, 1, size.w - 2, size.h - 2, size.h / 2);
    stroke(l.c, plate(1, 1, size.w - 2, size.h - 2, size.h / 2), plain(al(brand.glass().hi, .6)), 1.2);
    return l;
}

Layer volumeKnob(Size size) {
    const Size made{46, 46};
    return atSize(made, size, [&] {
        Picture p(made.w, made.h);
        p.add(matter::forged(metal::gold, 5), disc({23, 23}, 18));
        p.add(matter::gem, disc({23, 23}, 11), round({20, 19}, 14, {0xfff4c0, 0xffb82a, 0xa85a08}));
        Layer l = sheet(made);
        place(l.c, p.finished(hex(0x1a0a02, .8), .8), {0, 0}, 2);
        return l;
    });
}

// ---------------------------------------------------------------- room chooser

Layer roomCard(const Brand& brand, Size size) {
    const Hue glass = brand.glass();
    Layer l = sheet(size);
    panel(l.c, 4, 3, size.w - 8, size.h - 9, 15, {glass.hi, mix(glass.mid, hex(brand.ground), .45), glass.lo}, metal::gold, 2.4);
    return l;
}

Layer roomChip(int rank, Size size) {
    const int white = 0, red = 1, blue = 2, green = 3, black = 4, violet = 5;  // places in the toolkit's CHIP
    const int byStake[] = {white, green, blue, violet, red, black};
    Layer l = sheet(size);
    chip(l.c, size.w / 2, size.h * .46, size.w * .42, "", byStake[std::clamp(rank, 1, 6) - 1]);
    return l;
}

Layer reconnectTag(Size size) {
    const double x = size.w / 2, y = size.h * .45;
    Layer l = sheet(size);
    panel(l.c, 2, 1, size.w - 4, size.h - 4, size.h * .4, GREEN, metal::gold, 2);
    Picture p(size.w, size.h);
    p.twins(matter::cast(metal::silver), wire({{x - 44, y}, {x - 20, y}}, 3.4));
    p.twins(matter::porcelain, plate(x - 22, y - 6.5, 15, 13, 4));
    for (double side : {-3., 3.}) p.add(matter::cast(metal::gold), plate(x - 8, y + side - 1.2, 8, 2.4, 1));
    place(l.c, p.acc, {0, 0}, 1);
    return l;
}

// ---------------------------------------------------------------- loading

Layer loadingBoard(const Brand& brand, Size size) {
    Layer l = sheet(size);
    panel(l.c, room, room, size.w - 2 * room, size.h - 2 * room, 24, brand.glass(), metal::gold, 4, .92);
    innerLine(l.c, size, room + 10, 9);
    return l;
}

Layer progressTrack(const Brand& brand, Size size) {
    Layer l = sheet(size);
    panel(l.c, 1, 1, size.w - 2, size.h - 2, size.h / 2, brand.glass(), metal::gold, 2.2);
    field(l.c, 3, 3, size.w - 6, size.h - 6, size.h / 2);
    return l;
}

Layer progressFill(const Brand& brand, Size size) {
    const C accent = hex(brand.accent);
    const Shape bar = plate(0, 0, size.w, size.h, size.h / 2);
    Layer l = sheet(size);
    fill(l.c, bar, down(0, size.h, {{0, mix(accent, hex(0xffffff), .65)}, {.4, accent}, {1, mul(accent, .62)}}));
    fill(l.c, plate(2, 1.4, size.w - 4, size.h * .36, size.h * .18), plain(0xffffff, .45));
    inner(l, mul(accent, .3), 0, 0, 1.2, .9);
    return l;
}

Layer progressStripe(Size size) {
    Layer l = sheet(size);
    fill(l.c, facet({{0, size.h}, {size.h, 0}, {size.w, 0}, {size.w - size.h, size.h}}), plain(0xffffff, .28));
    return l;
}

}  // namespace lobby
