#include "media/lobby/tiles/Category.h"

#include "media/lobby/tiles/Board.h"

namespace lobby {

using namespace art;

namespace {

const Board board{.size = {190, 270}, .edge = 5, .corner = 20, .heart = {95, 104}};
const Size motifs{190, 200};  // the field that they are drawn on

struct CategoryLook { const char* name; Hue hue; };

const CategoryLook& look(Category category) {
    static const CategoryLook looks[] = {
        {"HOT",          {hex(0xffc850), hex(0xe2521a), hex(0x74140c)}},
        {"SLOTS",        VIOLET},
        {"TABLE GAMES",  GREEN},
        {"ARCADE",       TEAL},
        {"MULTIPLAYER",  BLUE},
        {"NUMBERS",      PINK},
        {"COMING SOON",  {hex(0xc8d8ee), hex(0x5a7396), hex(0x1f2c44)}},
    };
    return looks[size_t(category)];
}

Layer ground(const Hue& hue) {
    const P foot{95, 194};
    const Stops depth{{0, mul(hue.mid, .95)}, {.55, hue.lo}, {1, mul(hue.lo, .5)}};
    const Board::Light light{.ray = al(hue.hi, .6), .glow = al(mix(hue.hi, hex(0xffffff), .35), .9), .reach = 104};
    Layer l = board.ground(depth, light);
    // The motif stands on something.
    cairo_save(l.c);
    cairo_translate(l.c, foot.x, foot.y);
    cairo_scale(l.c, 1, .21);
    fill(l.c, disc({0, 0}, 76), fading({0, 0}, 76, hex(0x040210, .9)));
    cairo_restore(l.c);
    inner(l, hex(0x040210, .85), 0, 0, 7, 1.1);
    return l;
}

void namePlate(cairo_t* c, const std::string& words, const Hue& hue) {
    const double top = 211, bottom = 255;
    const Stops glaze{{0, mix(hue.mid, hue.hi, .25)}, {.5, mul(hue.mid, .8)}, {.55, mul(hue.mid, .62)}, {1, hue.lo}};
    const Stops letters{{0, hex(0xffffff)}, {.5, hex(0xfff8e0)}, {1, hex(0xffd060)}};
    Shape rim = outline("10,215 | 95,208 180,215 | 184,233 180,253 | 95,259 10,253 | 6,233");
    Shape inside = outline("14.5,219 | 95,212.5 175.5,219 | 179,233 175.5,249 | 95,254.5 14.5,249 | 11,233");
    Layer enamel = sheet(board.size);
    fill(enamel.c, inside, down(top, bottom, glaze));
    inner(enamel, mul(hue.lo, .3), 0, 1, 2, 1.2);

    Picture p(board.size.w, board.size.h);
    p.add(matter::forged(metal::gold, 3.2), rim);
    enamel.put(p.acc.c);
    place(c, p.acc, {0, 0}, 3);
    const Ink ink{letters, mul(hue.lo, .3), 2, hex(0, .6), 1.8};
    label(c, words, fitted(words, {UIB, 25, .4}, 152), 95, (top + bottom) / 2 + .5, ink);
}

Layer motif(Category category, Size size) {
    return atSize(motifs, size, [&] {
        Picture p(motifs.w, motifs.h);
        drawMotif(p, category);
        return p.finished(al(mul(look(category).hue.lo, .3), .9), 1);
    });
}

}  // namespace

std::string englishName(Category category) {
    return look(category).name;
}

Layer categoryTile(Category category, const std::string& words, Size size) {
    return atSize(board.size, size, [&] {
        const Hue& hue = look(category).hue;
        Layer l = sheet(board.size);
        place(l.c, ground(hue), {0, 0}, 3);
        place(l.c, board.frame(metal::gold, 4.8), {0, 0});
        place(l.c, motif(category, motifs), {0, 10}, 4);
        namePlate(l.c, words, hue);
        return l;
    });
}

Layer categoryTitle(Category category, const std::string& words, Size size) {
    const Size made{420, 72};
    return atSize(made, size, [&] {
        Font font = fitted(words, {DISPLAY, 50, 2}, 320);
        double left = made.w / 2 - (textWidth(words, font) + 66) / 2;
        Layer l = sheet(made);
        place(l.c, motif(category, {62, 65}), {left, 3}, 2);
        goldText(l.c, words, font, left + 70, 38, GOLD, mul(look(category).hue.lo, .4), 3.4, 3, 0);
        return l;
    });
}

}  // namespace lobby
