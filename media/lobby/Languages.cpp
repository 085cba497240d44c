/*
 * Paints a round gold seal with a coloured, glossy face for one language, then sets its letters on
 * top. A table gives each row its letters, typeface, letter size and hue.
 */
#include "media/lobby/Languages.h"

#include "media/paint/Text.h"

namespace art {

namespace {

struct Seal {
    const char *letters, *face;
    double size;
    Hue hue;
};

const Seal seals[] = {
    {"EN", typeface::heavy, 13, hue::blue},    {"中", "Noto Sans CJK SC Bold", 17, hue::red},
    {"VI", typeface::heavy, 13.5, hue::amber}, {"ID", typeface::heavy, 13.5, hue::teal},
    {"TH", typeface::heavy, 13, hue::violet},
};

}  // namespace

void languageSeal(cairo_t* c, int row, Size size) {
    // `row` indexes the table directly, so it must lie in 0 to 4, and a new language needs its
    // entry at the place of its row.
    const Seal& seal = seals[row];
    const Point middle{size.w / 2, size.h / 2 - .5};
    const double radius = size.h / 2 - 1.5;
    Figure p(c, size);
    p.add(matter::forged(metal::gold, 2.4), disc(middle, radius));
    p.mark(disc(middle, radius - 2.2), glazed(middle.y - radius, middle.y + radius, seal.hue));
    p.mark(scaled(disc(middle + Point{0, -6}, radius - 4), middle, 1, .62),
           down(2, middle.y, {{0, {0xffffff, .5}}, {1, {0xffffff, .05}}}));
    place(c, p.canvas, 1);
    const Font font{seal.face, seal.size};
    label(c, seal.letters, font, centred(seal.letters, font, middle + Point{0, .2}),
          {.line = seal.hue.deep * .6, .lineWidth = 1.1, .shade = {0, .4}, .drop = .8});
}

}  // namespace art
