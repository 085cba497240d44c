#include "media/lobby/Frames.h"

#include "media/parts/Panels.h"
#include "media/tables/Chips.h"

namespace art {

constexpr double room = 7;  // for the shadow

static Area within(Size size, double edge) { return {edge, edge, size.w - 2 * edge, size.h - 2 * edge}; }

// A thin gold line that steps back from each corner.
static void innerLine(cairo_t* c, Size size, double inset, double step) {
    const double right = size.w - inset, bottom = size.h - inset;
    const Shape line{[=](cairo_t* c) {
        cairo_arc_negative(c, inset, inset, step, pi / 2, 0);
        cairo_arc_negative(c, right, inset, step, pi, pi / 2);
        cairo_arc_negative(c, right, bottom, step, -pi / 2, -pi);
        cairo_arc_negative(c, inset, bottom, step, 0, -pi / 2);
        cairo_close_path(c);
    }};
    Figure figure(c, size);
    figure.add(matter::cast(metal::gold), drawn(line, white, 1.8));
    place(c, figure.canvas, .8);
}

// A four-pointed star with a jewel in each corner; `arms` is the length of the lines that leave it.
static void cornerStars(cairo_t* c, Size size, double inset, double arms, const BrandLook& brand) {
    const Matter gold = matter::cast(metal::gold);
    Figure p(c, size);
    for (double right : {1., -1.})
        for (double down : {1., -1.}) {
            const Point at{right > 0 ? inset : size.w - inset, down > 0 ? inset : size.h - inset};
            if (arms > 0) {
                p.add(gold, strand({at + Point{right * 6, -down * 2}, at + Point{right * arms, -down * 3}}, 2.8, .6));
                p.add(gold, strand({at + Point{-right * 2, down * 6}, at + Point{-right * 3, down * arms}}, 2.8, .6));
            }
            p.add(matter::chased(metal::gold, 4), star(at, 4, 13, 6));
            p.add(matter::gem, disc(at, 4.2), mix(brand.accent, brand.ground, .2));
        }
    place(c, p.canvas, 1.2);
}

// Light that falls on the glass from above.
static void sheen(cairo_t* c, Size size, const BrandLook& brand) {
    const Colour light = brand.glass().light;
    painted(plate(within(size, room + 7), 19),
            around({size.w / 2, -size.h * .2}, size.w * .7, {{0, alpha(light, .34)}, {1, alpha(light, 0)}}))(c);
}

// ---------------------------------------------------------------- login

void loginBoard(cairo_t* c, const BrandLook& brand, Size size) {
    panel(c, within(size, room), 26, brand.glass(), {.width = 5.4}, .94);
    sheen(c, size, brand);
    innerLine(c, size, room + 14, 15);
    cornerStars(c, size, room + 15, 0, brand);
}

void textField(cairo_t* c, const BrandLook& brand, bool focused, Size size) {
    const Area area = within(size, 3);
    const Shape box = plate(area, 13);
    if (!focused) {
        field(c, area, 13);
        drawn(box, alpha(brand.glass().light, .5), 1.2)(c);
        return;
    }
    Layer light(c, area), rim(c, area.grown(2));
    painted(box, white)(light);
    shadow(c, light, {brand.accent, .9}, {0, 0}, 1.6, 1.4);
    field(c, area, 13);
    painted(box, down(0, size.h, {{0, {brand.ground, .10}}, {1, mix(brand.ground, brand.accent, .30)}}))(c);
    drawn(box, white, 2.2)(rim);
    lit(rim, matter::cast(metal::gold));
    rim.put(c);
}

// ---------------------------------------------------------------- pop-ups

void popupFrame(cairo_t* c, const BrandLook& brand, Size size) {
    panel(c, within(size, room), 26, brand.glass(), {.width = 6}, .97);
    sheen(c, size, brand);
    cornerStars(c, size, room + 15, 27, brand);
}

void volumeTrack(cairo_t* c, const BrandLook& brand, Size size) {
    field(c, within(size, 1), size.h / 2);
    drawn(plate(within(size, 1), size.h / 2), alpha(brand.glass().light, .6), 1.2)(c);
}

void volumeKnob(cairo_t* c, Size size) {
    const Size made{46, 46};
    fit(c, made, size, [&](cairo_t* c) {
        Figure p(c, made);
        p.add(matter::forged(metal::gold, 5), disc({23, 23}, 18));
        p.add(matter::gem, disc({23, 23}, 11), around({20, 19}, 14, {0xfff4c0, 0xffb82a, 0xa85a08}));
        p.outline({0x1a0a02, .8}, .8);
        place(c, p.canvas, 2);
    });
}

// ---------------------------------------------------------------- room chooser

void roomCard(cairo_t* c, const BrandLook& brand, Size size) {
    const Hue glass = brand.glass();
    panel(c, {4, 3, size.w - 8, size.h - 9}, 15, {glass.light, mix(glass.body, brand.ground, .45), glass.deep},
          {.width = 2.4});
}

void roomChip(cairo_t* c, int rank, Size size) {
    using enum ChipColour;
    constexpr ChipColour byStake[] = {white, green, blue, violet, red, black};
    chip(c, {size.w / 2, size.h * .46}, size.w * .42, "", byStake[std::clamp(rank, 1, 6) - 1]);
}

void reconnectTag(cairo_t* c, Size size) {
    const double x = size.w / 2, y = size.h * .45;
    panel(c, {2, 1, size.w - 4, size.h - 4}, size.h * .4, hue::green, {.width = 2});
    Figure p(c, size);
    p.twins(matter::cast(metal::seaSilver), wire({{x - 44, y}, {x - 20, y}}, 3.4));
    p.twins(matter::porcelain, plate(x - 22, y - 6.5, 15, 13, 4));
    for (double side : {-3., 3.}) p.add(matter::cast(metal::gold), plate(x - 8, y + side - 1.2, 8, 2.4, 1));
    place(c, p.canvas, 1);
}

// ---------------------------------------------------------------- loading

void loadingBoard(cairo_t* c, const BrandLook& brand, Size size) {
    panel(c, within(size, room), 24, brand.glass(), {.width = 4}, .92);
    innerLine(c, size, room + 10, 9);
}

void progressTrack(cairo_t* c, const BrandLook& brand, Size size) {
    panel(c, within(size, 1), size.h / 2, brand.glass(), {.width = 2.2});
    field(c, within(size, 3), size.h / 2);
}

void progressFill(cairo_t* c, const BrandLook& brand, Size size) {
    const Colour accent = brand.accent;
    Layer bar(c, {0, 0, size.w, size.h});
    painted(plate(0, 0, size.w, size.h, size.h / 2),
            down(0, size.h, {{0, mix(accent, white, .65)}, {.4, accent}, {1, accent * .62}}))(bar);
    painted(plate(2, 1.4, size.w - 4, size.h * .36, size.h * .18), {0xffffff, .45})(bar);
    innerShadow(bar, accent * .3, {0, 0}, 1.2, .9);
    bar.put(c);
}

void progressStripe(cairo_t* c, Size size) {
    painted(facet({{0, size.h}, {size.h, 0}, {size.w, 0}, {size.w - size.h, size.h}}), {0xffffff, .28})(c);
}

}  // namespace art
