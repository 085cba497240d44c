#include "media/lobby/tiles/Category.h"

#include "media/lobby/tiles/Board.h"
#include "media/paint/Text.h"

#include <algorithm>

namespace art {

namespace {

const Board categoryBoard{.size = {190, 270}, .edge = 5, .corner = 20, .heart = {95, 104}};
const Size motifs{190, 200};  // the field that they are drawn on

void ground(cairo_t* c, const Board& board, const Hue& hue) {
    Layer layer(c, {0, 0, board.size.w, board.size.h});
    board.ground({{0, hue.body * .95}, {.55, hue.deep}, {1, hue.deep * .5}},
                 {.ray = alpha(hue.light, .6), .light = alpha(mix(hue.light, white, .35), .9), .reach = 104})(layer);
    // The motif stands on something.
    placed(painted(disc({0, 0}, 76), fading({0, 0}, 76, {0x040210, .9})), {95, 194}, 1, .21)(layer);
    innerShadow(layer, {0x040210, .85}, {0, 0}, 7, 1.1);
    place(c, layer, 3);
}

void namePlate(cairo_t* c, const Words& words, const Hue& hue) {
    const double top = 211, bottom = 255;
    Figure p(c, categoryBoard.size);
    p.add(matter::forged(metal::gold, 3.2), blob("10,215 | 95,208 180,215 | 184,233 180,253 | 95,259 10,253 | 6,233"));
    Layer enamel = p.canvas.blank();
    painted(
        blob("14.5,219 | 95,212.5 175.5,219 | 179,233 175.5,249 | 95,254.5 14.5,249 | 11,233"),
        down(top, bottom,
             {{0, mix(hue.body, hue.light, .25)}, {.5, hue.body * .8}, {.55, hue.body * .62}, {1, hue.deep}}))(enamel);
    innerShadow(enamel, hue.deep * .3, {0, 1}, 2, 1.2);
    enamel.put(p.canvas);
    place(c, p.canvas, 3);
    const Font font = fitted(words.text, {words.heavy, 25, .4}, {152, 29});
    label(
        c, words.text, font, words.place(font, {95, (top + bottom) / 2 + .5}),
        {.fill = {0xffffff, 0xfff8e0, 0xffd060}, .line = hue.deep * .3, .lineWidth = 2, .shade = {0, .6}, .drop = 1.8});
}

}  // namespace

void categoryMotif(cairo_t* c, const Category& category, Point at, Size size, double drop) {
    placed(
        [&](cairo_t* c) {
            fit(c, motifs, size, [&](cairo_t* c) {
                Figure p(c, motifs);
                category.motif(p);
                p.outline(alpha(category.hue.deep * .3, .9), 1);
                place(c, p.canvas, drop * motifs.w / size.w);
            });
        },
        at)(c);
}

void categoryTile(cairo_t* c, const Category& category, const Words& words, Size size) {
    fit(c, categoryBoard.size, size, [&](cairo_t* c) {
        ground(c, categoryBoard, category.hue);
        categoryBoard.frame(c, metal::gold, 4.8);
        categoryMotif(c, category, {0, 10}, motifs, 4);
        namePlate(c, words, category.hue);
    });
}

void categoryMedallion(cairo_t* c, const Category& category, const Words& words, const Tones& metal, Size size) {
    const Board round{.size = {160, 160}, .edge = 5, .corner = 75, .heart = {80, 74}};
    fit(c, {220, 170}, size, [&](cairo_t* c) {
        placed(
            [&](cairo_t* c) {
                ground(c, round, category.hue);
                round.frame(c, metal, 5.4);
            },
            {30, 2})(c);
        categoryMotif(c, category, {49, 3}, {122, 128}, 3);
        placed([&](cairo_t* c) { namePlate(c, words, category.hue); }, {15, -82}, 1, .96)(c);
    });
}

void categoryPoster(cairo_t* c, const Category& category, const Words& slogan, const Typeface& face, Size size) {
    const Hue& hue = category.hue;
    const bool upright = size.h > size.w;
    const Board sheet{.size = size, .edge = -2, .corner = 2, .heart = upright ? Point{size.w / 2, 110} : Point{76, size.h / 2}};
    sheet.ground({{0, hue.body * .8}, {1, hue.deep * .6}},
                 {.ray = alpha(hue.light, .5), .light = alpha(mix(hue.light, white, .35), .9), .reach = 120})(c);
    categoryMotif(c, category, upright ? Point{size.w / 2 - 95, 10} : Point{12, 8}, upright ? motifs : Size{128, 135}, 3);

    const Area room = upright ? Area{12, 216, size.w - 24, size.h - 226} : Area{148, 14, size.w - 158, size.h - 40};
    Font font = slogan.in(face, 32, .5);
    const auto fits = [&](const std::vector<std::string>& lines) {
        return double(lines.size()) * font.size * 1.25 <= room.h &&
               std::ranges::all_of(lines, [&](const std::string& line) { return widthOf(line, font) <= room.w; });
    };
    while (!fits(wrapped(slogan.text, font, room.w))) font.size -= 1;
    const auto lines = wrapped(slogan.text, font, room.w);
    for (double y = room.middle().y - double(lines.size() - 1) * font.size * .625; const std::string& line : lines) {
        label(c, line, font, {room.middle().x, y},
              {.fill = {0xffffff, 0xfff4c0, 0xffd060}, .line = hue.deep * .3, .lineWidth = 2.2, .drop = 2});
        y += font.size * 1.25;
    }
}

void categoryTitle(cairo_t* c, const Category& category, const Words& words, const Typeface& face, Size size) {
    const Size made{420, 72};
    fit(c, made, size, [&](cairo_t* c) {
        const Font font = fitted(words.text, words.in(face, 50, 2), {320, 58});
        const double left = made.w / 2 - (widthOf(words.text, font) + 66) / 2;
        categoryMotif(c, category, {left, 3}, {62, 65}, 2);
        castLabel(c, words.text, font, words.place(font, {left + 70, 37}),
                  {.line = category.hue.deep * .4, .lineWidth = 3.4, .edge = words.marked ? 1.4 : 3.}, 0);  // thin letters
    });
}

}  // namespace art
