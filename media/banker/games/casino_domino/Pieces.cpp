// The places for bets, the banners, the table of bonuses, and the buttons.
#include "media/banker/games/casino_domino/CountingHouse.h"
#include "media/dominoes/Tiles.h"
#include "media/paint/Noise.h"
#include "media/parts/Buttons.h"
#include "rules/domino/BankerRound.h"

namespace art::casino_domino {

using rules::domino::Bonus;

// Built at the first call and kept until the program ends, so callers may hold on to the
// reference.
const TableLook& look() {
    static const TableLook house{"casino_domino", 0x2c9474, 0x0c4a3c, ivory, &metal::gold, {}, {}, typeface::saloon};
    return house;
}

// The value of the bonus is the index, so the rows must stand in the order of the enum's values
// and a new bonus needs its row here. The word for Bonus::normal is the plain heading that slate
// writes above the table.
std::string wordOf(Bonus bonus, std::string_view language) {
    constexpr Texts names[] = {{"BONUS", "奖励", "THƯỞNG", "BONUS", "โบนัส"},
                               {"SMALL", "小牌", "BÀI NHỎ", "KECIL", "แต้มต่ำ"},
                               {"BIG", "大牌", "BÀI LỚN", "BESAR", "แต้มสูง"},
                               {"4 DOUBLES", "四对子", "4 ĐÔI", "4 BALAK", "สี่คู่"},
                               {"SIXES", "四个六", "TOÀN SÁU", "SERBA ENAM", "หกล้วน"}};
    return in(names[int(bonus)], language);
}

namespace {

constexpr Texts anteWord{"ANTE", "底注", "CƯỢC ĐẦU", "ANTE", "เดิมพันแรก"};

void inscribe(cairo_t* c, const std::string& words, std::string_view language, Point middle, double size, double room, const Ink& ink) {
    // The font must be fitted before the words are centred, as their position depends on the final
    // size.
    const Font font = fitted(words, look().face.at(size, 0, language), Size{room, size * 1.1});
    label(c, words, font, centred(words, font, middle), ink);
}

// A place for bets, inlaid in the felt.
void spot(cairo_t* c, const Wanted& wanted, const std::string& word, const Hue& hue, bool lit) {
    // The margin of 10 leaves space for the glow of a lit spot and for the tab, which reaches
    // above the panel.
    const Area area = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-10);
    Layer inlay(c);
    panel(inlay, area, area.h * .42, lit ? Hue{mix(hue.light, white, .4), hue.light * .8, hue.body} : hue, look().rim(3));
    // The inner line is inset by 8 and its corner is smaller by the same 8, so it runs parallel to
    // the rim.
    drawn(plate(area.grown(-8), area.h * .42 - 8), alpha(ivory, .5), 1.2)(inlay);
    if (lit) shadow(c, inlay, 0xffe9a0, {0, 0}, 4.5, 2);
    inlay.put(c);
    // The word stands on a tab at the spot's upper rim, since a chip covers the middle and its amount the lower part.
    const Font font = fitted(word, look().face.at(19, 0, wanted.language), Size{area.w - 52, 20});
    // The tab follows the width of the word with 10 to spare on both sides. It spans the heights 1
    // to 25 and so straddles the panel's upper edge at 10.
    const double wide = widthOf(word, font) + 20;
    const Area tab{area.middle().x - wide / 2, 1, wide, 24};
    panel(c, tab, 10, {hue.body, hue.deep, hue.deep * .6}, look().rim(2));
    label(c, word, font, centred(word, font, tab.middle()), {.fill = {{0, white}, {1, ivory}}});
}

void banner(cairo_t* c, const Wanted& wanted, const std::string& words, const Hue& hue) {
    const double w = wanted.size.w, h = wanted.size.h - 8;  // the banner ends above the word on the spot for CALL
    Figure ribbon(c, wanted.size);
    // The fifth point cuts the notch into the tail. Its height, h / 2 + 3.5, is halfway between 11
    // and h - 4. The tails reach to 26 and the plate starts at 17, so their inner ends vanish
    // beneath it.
    const Shape tail = facet({{2, 11}, {26, 11}, {26, h - 4}, {2, h - 4}, {11, h / 2 + 3.5}});
    ribbon.add(matter::silk, together({tail, mirrored(tail, w / 2)}), hue.body * .75);
    ribbon.add(matter::forged(metal::gold, 2), plate(17, 1, w - 34, h - 5, 5));
    // Inset by 2.5 on all four sides, which leaves the gold visible as a rim. A change to the
    // plate above needs the same change here.
    ribbon.add(matter::lacquer(2), plate(19.5, 3.5, w - 39, h - 10, 3), glazed(-6, h, hue));
    ribbon.outline({0x14040c, .9}, .9);
    place(c, ribbon.canvas, 1);
    // h / 2 - 1.5 is the middle of the gold plate, which starts at 1 and is h - 5 high.
    inscribe(c, words, wanted.language, {w / 2, h / 2 - 1.5}, 23, w - 48, {.line = hue.deep * .5, .lineWidth = 1.8});
}

// Draws the whole table of bonuses with the row of one bonus lit. Rows and odds come from the
// rules, so the table shows what the game pays.
void slate(cairo_t* c, const Wanted& wanted, Bonus lit) {
    const Area area = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-3), board = area.grown(-7);
    Figure frame(c, wanted.size);
    frame.add(matter::lacquer(4), plate(area, 7), down(0, area.h, {0xb8742c, 0x7c421c}));
    frame.outline({0x140604, .9}, .9);
    place(c, frame.canvas, 1.5);
    Layer stone(c, board);
    // Dividing x by more than y stretches the noise sideways, which gives the stone its grain.
    perPixel(stone, [](double x, double y) { return mix(0x181c24, 0x38404c, fractalNoise(x / 46, y / 22, 4, 2)); });
    innerShadow(stone, {0, .8}, {0, 1.5}, 2.5);
    stone.put(c);

    inscribe(c, wordOf(Bonus::normal, wanted.language), wanted.language, {board.middle().x, board.y + 15}, 20, 180,
             {.fill = {{0, 0xfff3b8}, {1, 0xeaa832}}});
    drawn(curve({{board.x + 10, board.y + 29}, {board.x + board.w - 10, board.y + 29}}), alpha(ivory, .5), 1.4)(c);
    // The first row is centred 44 below the board's top, clear of the heading and its line at 29.
    // The rows follow at steps of 25.5, and the lit strip, 25 high, just fits into one.
    for (double y = board.y + 44; const Bonus bonus : rules::domino::bonuses) {
        if (bonus == lit) painted(plate(board.x + 3, y - 12.5, board.w - 6, 25, 5), glazed(y - 20, y + 40, hue::amber))(c);
        const Colour chalk = bonus == lit ? Colour(0x2a0f02) : Colour(0xf4f0e4);
        const Ink ink{.fill = {{0, chalk}, {1, chalk}}, .shade = {0, 0}};
        const std::string name = wordOf(bonus, wanted.language);
        label(c, name, fitted(name, {typeface::text, 18}, Size{138, 22}), {board.x + 10, y}, ink, 0);
        label(c, std::to_string(bonusPays(bonus)) + ":1", {typeface::heavy, 19}, {board.x + board.w - 10, y}, ink, 1);
        y += 25.5;
    }
}

void wideButton(cairo_t* c, banker::ButtonAct act, const Wanted& wanted, bool pressed) {
    const Area area{4, 4, wanted.size.w - 12, wanted.size.h - 12};
    // The qualified name is needed, since the wordOf for bonuses in this namespace hides the one
    // for buttons.
    button(c, area, {.hue = hueOf(act), .pressed = pressed, .corner = 16, .text = art::wordOf(act, wanted.language), .size = 27});
}

}  // namespace

// Registers the pictures of this table under the keys that the spec names. Several drawings keep
// references into the spec and run later, so the spec must outlive the gallery's use of them.
// std::get throws if the spec is for another game.
void addOwn(Gallery& gallery, const banker::BankerSpec& spec) {
    const auto& game = std::get<banker::DominoSpec>(spec.game);
    addBelowHeader(gallery, spec.background.key, [&game](cairo_t* c, std::string_view) { scene(c, game); });
    addRules(gallery, spec);
    // dealer() draws in stage coordinates, while this picture has its origin at the host's place.
    // Moving back by that place brings the dealer into the picture. The place is copied into the
    // drawing.
    addOnlooker(gallery, spec.host, [by = spec.host.place.at](cairo_t* c, Luck luck) {
        cairo_translate(c, -by.x, -by.y);
        dealer(c, luck);
    });
    addDominoes(gallery, backOfTiles);
    // The act is copied into the drawing, because control ends with its pass through the loop.
    for (const banker::BankerButton& control : spec.buttons)
        gallery.addButton(control.picture.key, [act = control.act](cairo_t* c, const Wanted& wanted, bool pressed) {
            wideButton(c, act, wanted, pressed);
        });
    // Two passes give four pictures: the ante and the call spot, both plain and lit. Plain and lit
    // differ just in the flag, so their shapes match when one replaces the other.
    for (const bool lit : {false, true}) {
        gallery.add((lit ? game.litAnte : game.ante).key, [lit](cairo_t* c, const Wanted& wanted) {
            spot(c, wanted, in(anteWord, wanted.language), {0xe8587c, 0x8c1c4c, 0x4c0c2c}, lit);
        });
        gallery.add((lit ? game.litCall : game.call).key, [lit](cairo_t* c, const Wanted& wanted) {
            spot(c, wanted, art::wordOf(banker::ButtonAct::call, wanted.language), backOfTiles, lit);
        });
    }
    gallery.add(game.setValue.key, [](cairo_t* c, const Wanted& wanted) {
        panel(c, Area{0, 0, wanted.size.w, wanted.size.h}.grown(-4), wanted.size.h / 2 - 4, look().panelHue(), look().rim(2.8));
    });
    gallery.add(game.won.key, [](cairo_t* c, const Wanted& wanted) { banner(c, wanted, in(wonWord, wanted.language), hue::amber); });
    gallery.add(game.lost.key, [](cairo_t* c, const Wanted& wanted) { banner(c, wanted, in(lostWord, wanted.language), hue::red); });
    // The banner takes its word from the FOLD button, so both read the same in every language.
    gallery.add(game.folded.key, [](cairo_t* c, const Wanted& wanted) {
        banner(c, wanted, art::wordOf(banker::ButtonAct::fold, wanted.language), hue::steel);
    });
    // A bonus gets two pictures: the table with its row lit, and a banner with its name. The name
    // from the spec is part of both keys and also selects the bonus.
    for (const std::string_view name : game.bonuses) {
        const Bonus bonus = rules::domino::bonusNamed(name);
        gallery.add(banker::named(game.paytable.picture.key, name), [bonus](cairo_t* c, const Wanted& wanted) { slate(c, wanted, bonus); });
        gallery.add(banker::named(game.bonus.key, name), [bonus](cairo_t* c, const Wanted& wanted) {
            banner(c, wanted, wordOf(bonus, wanted.language), hue::violet);
        });
    }
}

}  // namespace art::casino_domino
