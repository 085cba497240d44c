#include "media/lobby/Languages.h"

#include "media/parts/Panels.h"

namespace art {

namespace {

const Ink pale{.fill = {{0, white}, {1, 0xe4dcff}}, .shade = {0, .6}};
const Size cloth{42, 30};
const double hem = 2;

// ---- flags

void band(cairo_t* c, double top, double bottom, uint32_t colour) {
    painted(plate(0, top, cloth.w, bottom - top, 0), colour)(c);
}

void crosses(cairo_t* c) {
    const uint32_t white = 0xffffff, red = 0xd01c34;
    band(c, 0, 30, 0x1c3c8c);
    for (auto [colour, width] : {std::pair{white, 6.}, {red, 2.4}}) {
        drawn(curve("-3,-2.2 45,32.2"), colour, width)(c);
        drawn(curve("-3,32.2 45,-2.2"), colour, width)(c);
    }
    for (auto [colour, width] : {std::pair{white, 10.}, {red, 6.}}) {
        drawn(curve("21,-5 21,35"), colour, width)(c);
        drawn(curve("-5,15 47,15"), colour, width)(c);
    }
}

void fiveStars(cairo_t* c) {
    const Paint yellow = 0xffde2a;
    band(c, 0, 30, 0xde2020);
    painted(star({9.5, 10}, 5, 6.2, 2.5), yellow)(c);
    for (Point at : {Point{19, 4.4}, {22.4, 8.4}, {22.4, 13.6}, {19, 17.4}})
        painted(star(at, 5, 2.3, .95, at.y), yellow)(c);
}

void oneStar(cairo_t* c) {
    band(c, 0, 30, 0xda251d);
    painted(star({21, 15.8}, 5, 10, 4), 0xffe22a)(c);
}

void twoBands(cairo_t* c) {
    band(c, 0, 15, 0xe0202c);
    band(c, 15, 30, 0xffffff);
}

void fiveBands(cairo_t* c) {
    band(c, 0, 30, 0xd8202c);
    band(c, 5, 25, 0xffffff);
    band(c, 10, 20, 0x2a2c66);
}

// Light and shade, as if a light wind went through the cloth.
void folds(cairo_t* c) {
    const Colour light = {0xffffff, .25}, shade = {0x000000, .2};
    along({0, 0}, {cloth.w, 8}, {{0, light}, {.2, shade}, {.42, light}, {.66, shade}, {.86, light}, {1, shade}})(c);
    cairo_paint(c);
}

struct LanguageLook {
    const char* code;
    const char* name;
    void (*flag)(cairo_t*);
};

const LanguageLook& look(Language language) {
    static const LanguageLook looks[] = {
        {"EN", "ENGLISH", crosses},    {"中文", "简体中文", fiveStars}, {"VI", "VIỆT", oneStar},
        {"ID", "INDONESIA", twoBands}, {"TH", "THAILAND", fiveBands},
    };
    return looks[size_t(language)];
}

}  // namespace

void languageFlag(cairo_t* c, Language language, Size size) {
    const Size made{cloth.w + 2 * hem, cloth.h + 2 * hem};
    fit(c, made, size, [&](cairo_t* c) {
        Figure flag(c, made);
        const Shape edge = plate(hem, hem, cloth.w, cloth.h, 5);
        flag.mark(clipped(edge, placed(all({look(language).flag, folds}), {hem, hem})));
        flag.contact.strength = 0;
        flag.add(matter::cast(metal::gold), drawn(edge, white, 2));
        place(c, flag.canvas, 1);
    });
}

static void flagAt(cairo_t* c, Language language, const Area& area) {
    placed([&](cairo_t* c) { languageFlag(c, language, {area.w, area.h}); }, {area.x, area.y})(c);
}

void languageButton(cairo_t* c, const BrandLook& brand, Language language, bool chosen, Size size) {
    const double wide = size.w * .66;
    const Area area = Area{0, 0, size.w, size.h}.grown(-2.5);
    if (chosen) {
        Layer light(c, area);
        painted(plate(area, 12), white)(light);
        shadow(c, light, brand.accent, {0, 0}, 1.6, 1.6);
    }
    panel(c, area, 12, chosen ? brand.ribbon() : brand.glass(), {chosen ? &metal::gold : &metal::steel, 2.4});
    flagAt(c, language, {(size.w - wide) / 2, size.h * .15, wide, wide * .74});
    label(c, look(language).code, {typeface::heavy, size.h * .235, .4}, {size.w / 2, size.h * .78}, pale);
}

void languagePicker(cairo_t* c, const BrandLook& brand, Language language, Size size) {
    panel(c, Area{0, 0, size.w, size.h}.grown(-3), 14, brand.glass(), {.width = 2.6});
    flagAt(c, language, {size.h * .26, size.h * .19, size.h * .84, size.h * .62});
    label(c, look(language).name, {typeface::heavy, size.h * .36, .6}, {size.w / 2 + 6, size.h / 2}, pale);
    Figure arrow(c, size);
    arrow.add(matter::forged(metal::gold, 2),
              moved(together({wire("-9,-3 0,7", 5), wire("0,7 9,-3", 5)}), {size.w - size.h * .55, size.h * .46}));
    place(c, arrow.canvas, 1);
}

}  // namespace art
