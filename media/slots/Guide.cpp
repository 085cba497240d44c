// The guide's four pages: what pays, the lines, free games, jackpots and the double-up. They are drawn from the pay
// table and the line shapes that the game itself uses, so that they promise what is paid.
#include "records/slots/payLines.h"
#include "records/slots/payTable.h"
#include "media/paint/Text.h"
#include "media/parts/Buttons.h"
#include "media/parts/Glyphs.h"
#include "media/slots/Machine.h"
#include "media/slots/words.h"
#include "media/tables/Cards.h"

namespace art {

namespace {

class Page {
public:
    Page(cairo_t* c, const SlotGame& game, std::string_view language)
        : c(c), game(game), look(game.look), language(language) {}

    void ground(const Texts& title) {
        filled(around({480, 180}, 640, {{0, look.base * 1.3}, {.5, look.base * .7}, {1, look.base * .2}}))(c);
        for (int row = 0; row < 7; row++)
            for (int i = 0; i < 10; i++)
                painted(look.pattern({i * 108. + (row & 1 ? 54 : 0), row * 92. + 10}, 34), {0xffffff, .06})(c);
        panel(c, {36, 40, 888, 452}, 30, look.glass(), look.rim(6), .93);
        headline(c, look, in(title, language), {480, 42}, 40, 620, language);
    }

    // Lines of text, broken to fit, around a middle; gives the height that they took.
    double text(const std::string& words, Point top, double room, double size = 21) {
        const Font font{typeface::text, size};
        const std::vector<std::string> lines = wrapped(words, font, room);
        double y = top.y;
        for (const std::string& line : lines) {
            label(c, line, font, {top.x, y},
                  {.fill = {{0, white}, {1, mix(look.glass().light, white, .6)}}, .drop = 1});
            y += size * 1.42;
        }
        return y - top.y;
    }

    void symbol(const slots::Symbol& symbol, Point middle, double height) {
        if (const SymbolArt art = game.artOf(symbol))
            placed([&](cairo_t* c) { drawnSymbol(c, art).put(c); },
                   middle - Point{75, 67} * (height / symbolHeight), height / symbolHeight)(c);
    }

    // What three, four and five of them pay, the most first.
    void payments(const slots::Symbol& symbol, Point at, double size) {
        double y = at.y;
        for (int count = 5; count >= 2; count--) {
            const int times = slots::pays(game.spec, symbol.code, count);
            if (times == 0) continue;
            label(c, std::to_string(count), {typeface::heavy, size}, {at.x, y},
                  {.fill = {{0, mix(look.accent, white, .3)}, {1, look.accent}}, .drop = 1});
            label(c, std::string("x").append(std::to_string(times)), {typeface::figures, size * 1.1},
                  {at.x + size * .9, y}, {.fill = {{0, 0xfffbe0}, {1, 0xffd75e}}, .drop = 1}, 0);
            y += size * 1.3;
        }
    }

    const slots::Symbol& named(std::string_view code) const {
        return *std::find_if(game.spec.symbols.begin(), game.spec.symbols.end(),
                             [&](const slots::Symbol& s) { return s.code == code; });
    }

    cairo_t* c;
    const SlotGame& game;
    const SlotLook& look;
    std::string_view language;
};

void payTable(Page& page) {
    page.ground(words::payTable);
    const auto& symbols = page.game.spec.symbols;
    // Scatter, wild and the five pictures in two rows, the six ranks below.
    for (std::size_t i = 0; i < 7 && i < symbols.size(); i++) {
        const double x = i < 4 ? 78 + double(i) * 212 : 184 + double(i - 4) * 212, y = i < 4 ? 146 : 270;
        page.symbol(symbols[i], {x + 50, y}, 108);
        page.payments(symbols[i], {x + 118, y - 34}, 19);
    }
    for (std::size_t i = 7; i < symbols.size(); i++) {
        const double x = 66 + double(i - 7) * 142;
        page.symbol(symbols[i], {x + 34, 390}, 74);
        page.payments(symbols[i], {x + 80, 364}, 15);
    }
    page.text(in(words::ruleScatter, page.language), {480, 460}, 820, 17);
}

void payLines(Page& page) {
    page.ground(words::payLines);
    const int count = page.game.spec.lines.count, columns = count > 20 ? 8 : 5, rows = (count + columns - 1) / columns;
    const double cell = count > 20 ? 16 : 22, wide = 848. / columns, high = std::min(90., 330. / rows);
    for (int line = 1; line <= count; line++) {
        const int place = line - 1, inRow = std::min(columns, count - place / columns * columns);
        const double left = 480 - inRow * wide / 2 + (place % columns) * wide + (wide - 5 * cell) / 2 + 8,
                     top = 92 + place / columns * high;
        const Colour hue = lineHue(line);
        Line way;
        for (int column = 0; column < 5; column++) {
            for (int row = 0; row < 3; row++)
                painted(plate(left + column * cell + 1, top + row * cell * .86 + 1, cell - 2, cell * .86 - 2, 2),
                        {0x000000, .4})(page.c);
            way.push_back({left + (column + .5) * cell,
                           top + (slots::payLines[place][std::size_t(column)] - .5) * cell * .86, corner});
        }
        drawn(curve(way), hue * .3, 5.4)(page.c);
        drawn(curve(way), hue, 3.4)(page.c);
        label(page.c, std::to_string(line), {typeface::heavy, cell * .74}, {left - cell * .62, top + cell * 1.3},
              {.fill = {{0, mix(hue, white, .6)}, {1, hue}}, .line = {0, .8}, .lineWidth = 1, .drop = .8});
    }
    page.text(in(words::ruleLines, page.language), {480, 440}, 800, 18);
}

void freeGames(Page& page) {
    const slots::FreeSpec& free = page.game.spec.free;
    page.ground(words::features);
    page.symbol(page.named(slots::scatter), {250, 180}, 190);
    page.symbol(page.named(slots::wild), {710, 180}, 190);
    double y = 312;
    auto rule = [&](const std::string& text) { y += page.text(text, {480, y}, 800) + 6; };
    rule(in(words::ruleFree, page.language, free.award));
    if (free.multiplier > 1) rule(in(words::ruleTripled, page.language, free.multiplier));
    if (!free.wildReels.empty()) rule(in(words::ruleWildReel, page.language));
    rule(in(words::ruleWild, page.language));
}

void jackpots(Page& page) {
    page.ground(words::jackpots);
    const Area reds{260, 180, 0, 0};
    cardBack(page.c, {250, 190}, 118, {page.look.base * 1.4, page.look.base * .8, page.look.base * .3}, -.16);
    card(page.c, {reds.x + 96, 190}, 118, {queen, Suit::heart}, .08);
    const bool meters = !page.game.spec.meters.empty();
    if (meters) {
        struct Plate {
            const char* name;
            Hue hue;
            double width;
        };
        double y = 110;
        for (const Plate& plate :
             {Plate{"GRAND", hue::red, 330}, {"MAJOR", hue::violet, 290}, {"MINOR", hue::blue, 250}}) {
            meter(page.c, {680 - plate.width / 2, y, plate.width, 46}, plate.name, plate.hue, page.look.rim(2.4),
                  page.look.fieldGlass());
            y += 58;
        }
    } else {
        page.symbol(page.named(slots::wild), {690, 186}, 180);
    }
    double y = 330;
    y += page.text(in(words::ruleGamble, page.language), {480, y}, 800) + 10;
    if (meters) page.text(in(words::ruleJackpots, page.language), {480, y}, 800);
}

constexpr void (*pages[])(Page&) = {payTable, payLines, freeGames, jackpots};

}  // namespace

void addGuide(Gallery& gallery, const SlotGame& game) {
    const slots::GuideSpec& guide = game.spec.guide;
    for (int number = 1; number <= std::min<int>(guide.pages, std::size(pages)); number++)
        gallery.add(numbered(guide.page, number), [game, number](cairo_t* c, const Wanted& wanted) {
            Page page(c, game, wanted.language);
            pages[number - 1](page);
        });
    addWordedButton(gallery, game.look, guide.back.key, words::goBack, hue::red);
    for (bool forward : {false, true})
        gallery.addButton(forward ? guide.forward.key : guide.backward.key,
                          [game, forward](cairo_t* c, const Wanted& wanted, bool pressed) {
                              const Area area{3, 4, wanted.size.w - 6, wanted.size.h - 12};
                              const Drawing arrow = [&](cairo_t* c) {
                                  sign(c, forward ? mirrored(glyph::chevron, 0) : glyph::chevron, area.middle(),
                                       area.h * .34);
                              };
                              button(c, area,
                                     {.hue = hue::blue,
                                      .pressed = pressed,
                                      .metal = game.look.metal,
                                      .corner = area.h * .28,
                                      .sign = arrow});
                          });
}

}  // namespace art
