#include "media/lobby/Languages.h"

namespace lobby {

using namespace art;

namespace {

const Ink white{{{0, hex(0xffffff)}, {1, hex(0xe4dcff)}}, hex(0, 0), 0, hex(0, .6), 1.2};
const Size cloth{42, 30};
const double hem = 2;

// ---- flags

void band(cairo_t* c, double top, double bottom, uint32_t colour) {
    fill(c, plate(0, top, cloth.w, bottom - top, 0), plain(colour));
}

void crosses(cairo_t* c) {
    const uint32_t white = 0xffffff, red = 0xd01c34;
    band(c, 0, 30, 0x1c3c8c);
    for (auto [colour, width] : {std::pair{white, 6.}, {red, 2.4}}) {
        stroke(c, line("-3,-2.2 45,32.2"), plain(colour), width);
        stroke(c, line("-3,32.2 45,-2.2"), plain(colour), width);
    }
    for (auto [colour, width] : {std::pair{white, 10.}, {red, 6.}}) {
        stroke(c, line("21,-5 21,35"), plain(colour), width);
        stroke(c, line("-5,15 47,15"), plain(colour), width);
    }
}

void fiveStars(cairo_t* c) {
    const Paint yellow = plain(0xffde2a);
    band(c, 0, 30, 0xde2020);
    fill(c, spark({9.5, 10}, 5, 6.2, 2.5), yellow);
    for (P at : {P{19, 4.4}, {22.4, 8.4}, {22.4, 13.6}, {19, 17.4}}) fill(c, spark(at, 5, 2.3, .95, at.y), yellow);
}

void oneStar(cairo_t* c) {
    band(c, 0, 30, 0xda251d);
    fill(c, spark({21, 15.8}, 5, 10, 4), plain(0xffe22a));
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
    const C light = hex(0xffffff, .25), shade = hex(0x000000, .2);
    lin(c, 0, 0, cloth.w, 8, {{0, light}, {.2, shade}, {.42, light}, {.66, shade}, {.86, light}, {1, shade}});
    cairo_paint(c);
}

struct LanguageLook { const char* code; const char* name; void (*flag)(cairo_t*); };

const LanguageLook& look(Language language) {
    static const LanguageLook looks[] = {
        {"EN",   "ENGLISH",   crosses},
        {"中文", "简体中文",  fiveStars},
        {"VI",   "VIỆT",      oneStar},
        {"ID",   "INDONESIA", twoBands},
        {"TH",   "THAILAND",  fiveBands},
    };
    return looks[size_t(language)];
}

}  // namespace

Layer languageFlag(Language language, Size size) {
    const Size made{cloth.w + 2 * hem, cloth.h + 2 * hem};
    return atSize(made, size, [&] {
        Layer flag = sheet(made);
        cairo_translate(flag.c, hem, hem);
        clipped(flag.c, plate(0, 0, cloth.w, cloth.h, 5), [&](cairo_t* c) {
            look(language).flag(c);
            folds(c);
        });
        Layer rim = sheet(made);
        stroke(rim.c, plate(hem, hem, cloth.w, cloth.h, 5), plain(0xffffff), 2);
        lit(rim, matter::cast(metal::gold));

        Layer l = sheet(made);
        place(l.c, flag, {0, 0}, 1);
        rim.put(l.c);
        return l;
    });
}

Layer languageButton(const Brand& brand, Language language, bool chosen, Size size) {
    const double room = 2.5, corner = 12, wide = size.w * .66, high = wide * .74;
    Layer l = sheet(size);
    if (chosen) {
        Layer light = sheet(size);
        fill(light.c, plate(room, room, size.w - 2 * room, size.h - 2 * room, corner), plain(0xffffff));
        shadow(l.c, light, hex(brand.accent), 0, 0, 1.6, 1.6);
    }
    const Stops& rim = chosen ? metal::gold : metal::steel;
    panel(l.c, room, room, size.w - 2 * room, size.h - 2 * room, corner, chosen ? brand.ribbon() : brand.glass(), rim, 2.4);
    place(l.c, languageFlag(language, {wide, high}), {(size.w - wide) / 2, size.h * .15});
    label(l.c, look(language).code, {UIB, size.h * .235, .4}, size.w / 2, size.h * .78, white);
    return l;
}

Layer languagePicker(const Brand& brand, Language language, Size size) {
    const double room = 3;
    Layer l = sheet(size);
    panel(l.c, room, room, size.w - 2 * room, size.h - 2 * room, 14, brand.glass(), metal::gold, 2.6);
    place(l.c, languageFlag(language, {size.h * .84, size.h * .62}), {size.h * .26, size.h * .19});
    label(l.c, look(language).name, {UIB, size.h * .36, .6}, size.w / 2 + 6, size.h / 2, white);
    const double x = size.w - size.h * .55, y = size.h * .46;
    Picture arrow(size.w, size.h);
    arrow.add(matter::forged(metal::gold, 2), moved({x, y}, together({wire("-9,-3 0,7", 5), wire("0,7 9,-3", 5)})));
    place(l.c, arrow.acc, {0, 0}, 1);
    return l;
}

}  // namespace lobby
