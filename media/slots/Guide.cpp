// Draws the guide, which explains the game to the player: the pay table, the lines, and the rules of everything else.
// Each subject is a block, and the blocks are spread over as many pages as the record names. The guide uses the same
// pay table and line shapes as the game, so it can't promise anything else.
#include "records/slots/payTable.h"
#include "media/paint/cachedDrawing.h"
#include "media/paint/Text.h"
#include "media/parts/Buttons.h"
#include "media/parts/Glyphs.h"
#include "media/slots/Logo.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/words.h"
#include "media/tables/Cards.h"

#include <span>

namespace art {

namespace {

// The scene of the game's celebrations, blurred and darkened, behind the guide's board.
void blurredScene(Layer& backdrop, const SlotLook& look) {
    placed(look.winScenery.scene, {0, -70})(backdrop);
    blur(backdrop, 1.5);
    filled(alpha(look.base * .3, .34))(backdrop);
}

class Guide {
public:
    Guide(const SlotGame& game, std::string_view language, const Drawing& backdrop)
        : game(game), spec(game.spec), look(game.look), language(language), backdrop(backdrop) {
        addPayTable();
        addPayLines();
        addFeatures();
        addExtras();
    }

    void drawPage(cairo_t* c, int number) const {
        if (spec.guide.back.key.empty()) return drawSheet(c);
        std::span<const Block> rest = blocks;
        const std::vector<std::size_t> lengths = dealt(rest, std::min<int>(spec.guide.pages, int(blocks.size()))).lengths;
        const std::size_t page = std::size_t(number - 1) % lengths.size();
        for (std::size_t before = 0; before < page; before++) rest = rest.subspan(lengths[before]);
        draw(c, rest.first(lengths[page]));
    }

private:
    struct Block {
        const Texts* topic;
        double height;
        Drawing draw;        // drawn from y 0 down, around x 0
        Drawing alone = {};  // how the block is drawn, around (0, 0), if it has a page to itself
    };
    static constexpr double top = 78, room = 404;  // the part of a page that blocks may fill

    // ------------------------------------------------------------ pages

    // Whether the guide has only two pages: the pay table and the lines on the first, all rules on the second. Blocks
    // are then low and use the whole width.
    bool tight() const { return spec.guide.pages == 2; }

    static double heightOf(std::span<const Block> some) {
        double height = 0;
        for (const Block& block : some) height += block.height;
        return height;
    }

    struct Deal {
        double flaw;
        std::vector<std::size_t> lengths;
    };

    // Spreads the blocks over pages of even height, with one topic on each page where that is possible.
    static Deal dealt(std::span<const Block> rest, int pages) {
        if (pages == 0) return {rest.empty() ? 0 : 1e9, {}};
        Deal best{1e9, {}};
        int topics = 0;
        for (std::size_t length = 1; length <= rest.size(); length++) {
            topics += length > 1 && rest[length - 1].topic != rest[length - 2].topic;
            Deal deal = dealt(rest.subspan(length), pages - 1);
            deal.flaw += std::pow(heightOf(rest.first(length)) / room, 3) + topics;
            deal.lengths.insert(deal.lengths.begin(), length);
            if (deal.flaw < best.flaw) best = deal;
        }
        return best;
    }

    // The scenery, and a board with its title. Below a low board there is room for the game's hero.
    void ground(cairo_t* c, const Texts& topic, double height) const {
        backdrop(c);
        const Area board{36, 40, 888, height};
        panel(c, board, 30, look.panelHue(), look.rim(6), .95);
        headline(c, look, in(topic, language), {480, 42}, 40, 620, language);
        const double foot = board.y + board.h;
        if (foot < 500 && !spec.guide.backInMiddle) heroOf(c, look, {390, foot - 12, 180, 86});
    }

    // The whole guide on one page: the pay table, the lines, and the symbols' rules side by side.
    void drawSheet(cairo_t* c) const {
        ground(c, words::payTable, 500);
        for (std::size_t i = 0; i < spec.symbols.size(); i++) {
            const Point at{102 + double(i % 6) * 142, 120 + double(i / 6) * 88};
            symbol(c, spec.symbols[i].code, at - Point{2, 0}, 62);
            payments(c, spec.symbols[i].code, at + Point{45, 0}, 17);
        }
        for (int line = 1; line <= spec.lines.count; line++) lineMap(c, line, {76 + (line - 1) * 846. / spec.lines.count, 268}, 14);
        text(c, in(words::ruleLines, language), {70, 312, 820, 50}, 16);
        // Each rule gets the width of at least this many letters, since its picture needs room, too.
        constexpr double least = 110;
        double x = 60, all = 0;
        for (const auto& [code, words] : symbolRules) all += std::max(least, double(words.size()));
        for (const auto& [code, words] : symbolRules) {
            const double wide = 840 * std::max(least, double(words.size())) / all;
            symbol(c, code, {x + 62, 436}, 112);
            text(c, words, {x + 134, 370, wide - 146, 132}, 18, 0);
            x += wide;
        }
        headline(c, look, in(words::touchToPlay, language), {480, 538}, 26, 420, language);
    }

    void draw(cairo_t* c, std::span<const Block> page) const {
        ground(c, *page.front().topic, 452);
        if (page.size() == 1 && page.front().alone) return placed(page.front().alone, {480, top + room / 2})(c);
        const double zoom = std::min(1., room / heightOf(page));
        const double gap = (room - zoom * heightOf(page)) / double(page.size() + 1);
        double y = top + gap;
        for (const Block& block : page) {
            placed(block.draw, {480, y}, zoom)(c);
            y += block.height * zoom + gap;
        }
    }

    // ------------------------------------------------------------ parts of blocks

    // Writes words in as many lines as they need, and smaller if they still don't fit. `anchor`: 0 aligns the lines to
    // the area's left edge, .5 centres them.
    void text(cairo_t* c, const std::string& words, const Area& area, double size, double anchor = .5) const {
        constexpr double leading = 1.42;
        const auto linesOf = [&] { return wrapped(words, {typeface::text, size}, area.w); };
        while (size > 10 && double(linesOf().size()) * size * leading > area.h) size -= 1;
        const std::vector<std::string> lines = linesOf();
        double y = area.middle().y - double(lines.size() - 1) * size * leading / 2;
        for (const std::string& line : lines) {
            label(c, line, {typeface::text, size}, {area.x + anchor * area.w, y},
                  {.fill = {{0, white}, {1, mix(look.panelHue().light, white, .6)}}, .drop = 1}, anchor);
            y += size * leading;
        }
    }

    void symbol(cairo_t* c, std::string_view code, Point middle, double height) const {
        if (const SymbolArt art = game.artOf({code, {}}))
            placed([&](cairo_t* c) { drawnSymbol(c, art).put(c); }, middle - Point{75, 67} * (height / symbolHeight),
                   height / symbolHeight)(c);
    }

    // Writes what a symbol pays for each number of cells in a line, the largest number first.
    void payments(cairo_t* c, std::string_view code, Point middle, double size) const {
        std::vector<int> counts;
        for (int count = spec.grid.columns; count >= 1; count--)
            if (slots::pays(spec, code, count) > 0) counts.push_back(count);
        double y = middle.y - double(counts.size() - 1) * size * .65;
        for (const int count : counts) {
            label(c, std::to_string(count), {typeface::heavy, size}, {middle.x, y},
                  {.fill = {{0, mix(look.accent, white, .3)}, {1, look.accent}}, .drop = 1});
            label(c, std::string("x").append(std::to_string(slots::pays(spec, code, count))), {typeface::figures, size * 1.1},
                  {middle.x + size * .9, y}, {.fill = {{0, 0xfffbe0}, {1, 0xffd75e}}, .drop = 1}, 0);
            y += size * 1.3;
        }
    }

    void lineMap(cairo_t* c, int line, Point corner, double cell) const {
        const Colour hue = lineHue(line);
        const double high = cell * .86;
        Line path;
        for (int column = 0; column < spec.grid.columns; column++)
            for (int row = 0; row < spec.grid.rows; row++)
                painted(plate(corner.x + column * cell + 1, corner.y + row * high + 1, cell - 2, high - 2, 2), {0xffffff, .13})(c);
        for (const auto [column, row] : slots::lineCellsOf(spec, line)) path.push_back({corner.x + (column - .5) * cell, corner.y + (row - .5) * high, true});
        const double wide = std::max(2.6, cell * .18);  // thick enough to be seen on a phone
        drawn(curve(path), hue * .3, wide * 1.5)(c);
        drawn(curve(path), mix(hue, white, .12), wide)(c);
        label(c, std::to_string(line), {typeface::heavy, std::max(18., cell * .95)}, {corner.x - 5, corner.y + spec.grid.rows * high / 2},
              {.fill = {{0, white}, {1, mix(hue, white, .45)}}, .line = {0, .8}, .lineWidth = 1.2, .drop = .8}, 1);
    }
    static constexpr double numberRoom = 32;  // room for a line's number, at the left of the line's map

    // ------------------------------------------------------------ blocks

    // Symbols and what they pay, in rows that are as even as can be.
    void addPayRows(std::span<const std::string_view> codes, std::size_t most, double size, double figures) {
        for (std::size_t rows = (codes.size() + most - 1) / most; rows > 0; rows--) {
            const auto some = codes.first((codes.size() + rows - 1) / rows);
            codes = codes.subspan(some.size());
            blocks.push_back({&words::payTable, size + 14, [this, row = std::vector(some.begin(), some.end()), most, size, figures](cairo_t* c) {
                // Amounts begin at the right of the widest symbol.
                const double wide = 848 / double(most), beside = size * .56 + figures * .5 + 1;
                double x = -wide * double(row.size()) / 2 + size * .56;
                for (const std::string_view code : row) {
                    symbol(c, code, {x, size / 2 + 7}, size);
                    payments(c, code, {x + beside, size / 2 + 7}, figures);
                    x += wide;
                }
            }});
        }
    }

    void addPayTable() {
        std::vector<std::string_view> paying;
        for (const slots::Symbol& each : spec.symbols)
            if (slots::pays(spec, each.code, spec.grid.columns) > 0) paying.push_back(each.code);
        if (tight()) return addPayRows(paying, 5, 72, 18);
        // The symbols after the pictures are letters.
        const std::size_t pictures = look.symbols.size() <= 8 ? look.symbols.size() : 7;
        const std::size_t large = paying.size() > 8 ? pictures : paying.size();
        const bool few = spec.grid.columns == 3;  // three columns: hardly any symbol has more than one amount beside it
        addPayRows(std::span(paying).first(large), few ? 3 : 4, few ? 132 : 108, few ? 36 : 21);
        addPayRows(std::span(paying).subspan(large), 6, 66, few ? 20 : 18);
    }

    void addPayLines() {
        const int count = spec.lines.count;
        if (count == 0) return;
        const int pagesToStandAlone = count > 10 ? 3 : spec.doubleUp && !spec.meters.empty() ? 4 : 0;
        // Height of the pay table if it shares a page with the lines.
        const double payTable = spec.guide.pages < pagesToStandAlone ? heightOf(blocks) : 0;
        // `tall` is the height of a line's map, in cells.
        const double words = payTable > 0 ? 26 : 60, tall = spec.grid.rows * .86 + .9;
        const double left = std::max(60., room - payTable - words - 12);
        const auto rowsOf = [&](int columns) { return (count + columns - 1) / columns; };
        const auto cellOf = [&](int columns) {
            return std::min({28., (848. / columns - numberRoom - 12) / spec.grid.columns, left / rowsOf(columns) / tall});
        };
        int columns = 10;
        for (int fewer = 9; fewer >= 3; fewer--)  // the number of columns with which maps are largest
            if (cellOf(fewer) > cellOf(columns)) columns = fewer;
        const int rows = rowsOf(columns);
        const double wide = 848. / columns, cell = cellOf(columns), high = cell * tall;
        blocks.push_back({&words::payLines, rows * high + words + 8, [=, this](cairo_t* c) {
            for (int place = 0; place < count; place++) {
                const int inRow = std::min(columns, count - place / columns * columns);
                const double middle = (place % columns + .5 - inRow / 2.) * wide;
                lineMap(c, place + 1, {middle + (numberRoom - spec.grid.columns * cell) / 2, 10 + place / columns * high}, cell);
            }
            text(c, in(spec.lines.lineCells.empty() ? words::ruleLines : words::ruleWholeLines, language), {-400, rows * high + 4, 800, words}, 20);
        }});
    }

    // Adds a block with a picture at the left, drawn around (0, 0), and words beside it.
    void addRule(const Texts& topic, double height, double width, const Drawing& picture, const std::string& words) {
        const double zoom = tight() ? .54 : 1;
        height *= zoom, width *= zoom;
        blocks.push_back({&topic, height, [=, this](cairo_t* c) {
            // If the page is shown smaller, words keep their size.
            const double wider = std::max(1., extentOf(c).w / sceneWidth);
            placed(picture, {-420 * wider + width / 2, height / 2}, zoom)(c);
            text(c, words, {-404 * wider + width, 2, 812 * wider - width, height - 4}, std::max(22., 19 * wider), 0);
        }, [=, this](cairo_t* c) {
            placed(picture, {0, -70}, 1.5)(c);
            text(c, words, {-380, 70, 760, 110}, 28);
        }});
    }

    // Adds the rules of the symbols, with one block for each symbol.
    void addFeatures() {
        const Name scatter = slots::scatterOf(spec);
        std::vector<SlotRule> rules;
        if (hasSymbol(spec, slots::wild))
            rules.push_back({slots::wild, !hasSymbol(spec, scatter) && hasSymbol(spec, "S2") ? words::ruleWildOnLines
                                          : hasSymbol(spec, "B1") || hasSymbol(spec, "S2") ? words::ruleWildButBonus
                                          : hasSymbol(spec, scatter) ? words::ruleWild
                                                                     : words::ruleWildForAll});
        if (hasSymbol(spec, scatter)) rules.push_back({scatter, words::ruleScatter});
        const bool picked = introducesBonus(spec);  // a bonus stage gives the first free games
        if (spec.free.award > 0 && !picked) rules.push_back({scatter, words::ruleFree, spec.free.award});
        if (spec.free.multiplier > 1) rules.push_back({scatter, words::ruleTripled, spec.free.multiplier});
        if (!spec.free.multipliers.empty()) rules.push_back({scatter, words::ruleOwnMultiplier, std::ranges::max(spec.free.multipliers)});
        std::ranges::copy(featuresOf(spec.id).rules, std::back_inserter(rules));
        if (spec.free.award > 0 && picked) rules.push_back({scatter, words::ruleFreeAgain, spec.free.award});
        if (hasFreeGames(spec)) rules.push_back({spec.scatterCode, words::ruleMostFree, slots::mostFreeGames});

        for (auto each = spec.symbols.rbegin(); each != spec.symbols.rend(); ++each) {
            std::string words;
            for (const SlotRule& rule : rules)
                if (rule.symbol == each->code) words += (words.empty() ? "" : " ") + in(rule.text, language, rule.number);
            if (words.empty()) continue;
            symbolRules.emplace_back(each->code, words);
            addRule(words::features, 180, 190, [this, code = each->code](cairo_t* c) { symbol(c, code, {0, 0}, 160); }, words);
        }
    }

    void addExtras() {
        const bool jackpots = spec.cash && !spec.meters.empty(), doubles = bool(spec.doubleUp);
        const Texts& topic = !doubles ? words::jackpots : jackpots ? words::jackpotsAndDoubleUp : words::doubleUp;
        const Drawing meters = [this](cairo_t* c) {
            double y = -26. * double(spec.meters.size()), wide = 290;
            for (const slots::Meter& each : spec.meters) {
                const auto [name, hue] = meterLook(each.role);
                meter(c, {-wide / 2, y + 4, wide, 44}, name, hue, look.rim(2.4), look.fieldHue());
                y += 52, wide -= 24;
            }
        };
        const Drawing cards = [this](cairo_t* c) {
            cardBack(c, {-50, 0}, 112, {look.base * 1.4, look.base * .8, look.base * .3}, -.16);
            card(c, {50, 0}, 112, {queen, Suit::heart}, .08);
        };
        if (jackpots) addRule(topic, 200, 320, meters, in(words::ruleJackpots, language));
        const Drawing coins = [](cairo_t* c) { tossedCoin(c, {-58, 0}, 66, "T"), tossedCoin(c, {58, 0}, 66, "H"); };
        const SlotFeatures features = featuresOf(spec.id);
        const Drawing own = [draw = features.doubleUpPicture](cairo_t* c) { placed([&](cairo_t* c) { draw(c, {300, 180}); }, {-150, -90})(c); };
        if (features.doubleUpPicture) return addRule(topic, 190, 320, own, in(features.doubleUp, language));
        const bool tossed = spec.doubleUp.toss();
        if (doubles)
            addRule(topic, 190, 320, tossed ? coins : cards,
                    in(tossed ? words::ruleToss : spec.doubleUp.ladder() ? words::ruleLadder : words::ruleGamble, language));
    }

    const SlotGame& game;
    const slots::SlotSpec& spec;
    const SlotLook& look;
    const std::string_view language;
    const Drawing& backdrop;
    std::vector<Block> blocks;
    std::vector<std::pair<std::string_view, std::string>> symbolRules;  // the rules of each symbol that has any
};

}  // namespace

void addGuide(Gallery& gallery, const SlotGame& game) {
    const slots::GuideSpec& guide = game.spec.guide;
    const Drawing backdrop = cachedDrawing([&look = game.look](Layer& sheet) { blurredScene(sheet, look); });
    for (int number = 1; number <= guide.pages; number++)
        gallery.add(numbered(guide.page, number), [game, number, backdrop](cairo_t* c, const Wanted& wanted) {
            Guide(game, wanted.language, backdrop).drawPage(c, number);
        });
    addWordedButton(gallery, game.look, guide.back.key, words::goBack, act::stop, guide.back.ending);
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
                          }, forward ? guide.forward.ending : guide.backward.ending);
}

}  // namespace art
