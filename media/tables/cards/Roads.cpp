// The board with the results of past rounds, and its signs. In every game their colours are those of real casinos.
#include "media/parts/Glyphs.h"
#include "media/tables/cards/CardArt.h"
#include "media/tables/Felt.h"

namespace art::cardTable {

namespace {

constexpr Point cellMiddle{15, 15};
constexpr double cardsReach = 8;  // how far the last card of a full hand reaches over the closed board

Hue roadHue(std::string_view name) {
    if (name.starts_with("player")) return {0x5a9af8, 0x1c50d0, 0x0c2c88};
    if (name == "tiger") return {0xffc850, 0xf0980c, 0xb05c04};
    return name == "tie" ? Hue{0x58d068, 0x149830, 0x08581c} : Hue{0xf86060, 0xd01828, 0x800814};
}

// The board's background: darkened felt, from which the beads stand out.
void feltSheet(Layer& sheet, const Game& game, const Area& area) {
    const TableLook& look = game.look.table;
    const Colour ground = mix(look.cloth, look.shade, .6);
    painted(plate(area, 7), around({area.w * .42, area.h * .2}, area.w * .62, {{0, ground * .72}, {.5, ground * .56}, {1, ground * .4}}),
            painted(plate(0, 0, game.roads.big.window.x - 5, area.y + area.h), {0xffffff, .07}))(sheet);
    weave(sheet);
}

void paperSheet(Layer& sheet, const Game& game, const Area& area) {
    const ::Area &beads = game.roads.beads.window, &big = game.roads.big.window;
    const double foot = beads.height + 4;
    painted(plate(area, 7), around({area.w * .42, area.h * .2}, area.w * .62, {0xfffdf4, 0xfbf3e0, 0xeee0c4}), [&](cairo_t* c) {
        painted(plate(0, 0, big.x - 5, foot), {0xb08c50, .2})(c);
        if (!game.roads.counters.empty()) painted(plate(0, foot, area.x + area.w, area.h), down(beads.height, area.y + area.h, {0xfff0b8, 0xf0cc78, 0xd8a448}))(c);
    })(sheet);
}

void board(cairo_t* c, const Game& game, const Wanted& wanted) {
    const Size size = wanted.size;
    const TableLook& look = game.look.table;
    panel(c, {cardsReach, 0, size.w + 30, size.h}, 16, look.panelHue(), look.rim(4));
    const Area sheet{43, 8, size.w - 53, size.h - 14};
    const ::Area &beads = game.roads.beads.window, &big = game.roads.big.window;
    Layer ground(c, sheet.grown(2));
    (game.roads.onFelt ? feltSheet : paperSheet)(ground, game, sheet);
    innerShadow(ground, {0x201008, .75}, {0, 3}, 4);
    ground.put(c);

    const Paint divider = toneAt(*look.metal, .45);
    painted(plate(big.x - 7, sheet.y, 4, beads.height - 4), divider)(c);
    if (!game.roads.counters.empty()) painted(plate(sheet.x, beads.height + 3, sheet.w, 2.5), divider)(c);

    // The board's handle, the only visible part when the board is closed.
    const double y = size.h / 2;
    sign(c, glyph::chevron, {25, y - 78}, 9);
    sign(c, mirrored(glyph::chevron, 0), {27, y + 78}, 9);
    for (int i = 0; i < 3; i++) placed([&](cairo_t* c) { bead(c, game, game.roads.winners[std::size_t(i)], wanted.language); }, {13, y - 44 + i * 31}, .86)(c);
}

}  // namespace

// The sign for a result on the board. If the client writes no letter on it, this function draws the first letter of the
// result's name. A tie gets the sign = instead, since in many languages "tie" and "tiger" begin with the same letter.
void bead(cairo_t* c, const Game& game, const tables::RoadSign& sign, std::string_view language) {
    game.look.surface(c, Area{cellMiddle.x, cellMiddle.y, 0, 0}.grown(13.6), 13.6, roadHue(sign.name));
    if (!sign.letter.empty()) return;
    const std::string name = in(wordsOfBet(sign.name).name, language);
    const bool chinese = language == "zh-cn";
    const std::size_t sounded = name.starts_with("เ") ? 3 : 0;  // skips a Thai vowel before its consonant
    const std::string letter = chinese ? name : sign.name == "tie" ? "=" : name.substr(sounded, language == "th" ? 3 : 1);
    const Font font{chinese ? "Noto Sans CJK SC Bold" : typeface::heavy, 18};
    label(c, letter, font, centred(letter, font, cellMiddle), {.drop = .8});
}

void roadRing(cairo_t* c, const tables::RoadSign& sign) {
    painted(ring(cellMiddle, 14, 7.8), white)(c);
    painted(ring(cellMiddle, 13, 8.8), glazed(-6, 42, roadHue(sign.name)))(c);
}

// The mark of a tie. Its middle is free for the number of ties.
void tieMark(cairo_t* c) {
    const Shape stroke = together({curve("3.5,26.5 10,20"), curve("20,10 26.5,3.5")});
    drawn(stroke, white, 5.4)(c);
    drawn(stroke, roadHue("tie").body, 3.6)(c);
    drawn(curve("10,20 20,10"), alpha(roadHue("tie").light, .6), 3.6)(c);
}

void pairMark(cairo_t* c, const tables::RoadSign& sign) {
    painted(disc({5.5, 5.5}, 5.4), white)(c);
    painted(disc({5.5, 5.5}, 4.1), roadHue(sign.name).body)(c);
}

void addRoads(Gallery& gallery, const Game& game) {
    const tables::RoadSpec& roads = game.roads;
    gallery.add(roads.board.key, [game](cairo_t* c, const Wanted& wanted) { board(c, game, wanted); });
    gallery.add(roads.tieMark.key, [](cairo_t* c, const Wanted&) { tieMark(c); });
    for (const tables::RoadSign& sign : roads.winners) {
        gallery.add(sign.bead.key, [game, &sign](cairo_t* c, const Wanted& wanted) { bead(c, game, sign, wanted.language); });
        gallery.add(sign.ring.key, [&sign](cairo_t* c, const Wanted&) { roadRing(c, sign); });
    }
    for (const tables::RoadSign& sign : roads.pairs)
        gallery.add(sign.bead.key, [&sign](cairo_t* c, const Wanted&) { pairMark(c, sign); });
}

}  // namespace art::cardTable
