// The fields for bets, with names and odds, and the banners of the winners.
#include "media/tables/Cards.h"
#include "media/tables/cards/CardArt.h"
#include "media/tables/cards/Crests.h"
#include "media/tables/SharedTables.h"
#include "rules/cards/baccarat.h"
#include "rules/cards/dragonTiger.h"

#include <utility>

namespace art::cardTable {

const BetWords& wordsOfBet(std::string_view id) {
    static_assert(rules::baccarat::tiePays == rules::dragonTiger::tiePays);
    const auto toOne = [](int pays) { return std::to_string(pays) + ":1"; };
    static const BetWords all[] = {
        {"player", {"PLAYER", "闲", "NHÀ CON", "PEMAIN", "เพลเยอร์"}, {}, toOne(1)},
        {"banker", {"BANKER", "庄", "NHÀ CÁI", "BANKIR", "แบงเกอร์"}, {}, "0." + toOne(rules::baccarat::bankerPercent)},
        {"player_pair", {"P. PAIR", "闲对", "CON ĐÔI", "PASANG P.", "เพลเยอร์ คู่"}, {}, toOne(rules::baccarat::pairPays)},
        {"banker_pair", {"B. PAIR", "庄对", "CÁI ĐÔI", "PASANG B.", "แบงเกอร์ คู่"}, {}, toOne(rules::baccarat::pairPays)},
        {"dragon", {"DRAGON", "龙", "RỒNG", "NAGA", "มังกร"}, {"DRAGON WINS", "龙赢", "RỒNG THẮNG", "NAGA MENANG", "มังกรชนะ"}, toOne(1)},
        {"tiger", {"TIGER", "虎", "HỔ", "MACAN", "เสือ"}, {"TIGER WINS", "虎赢", "HỔ THẮNG", "MACAN MENANG", "เสือชนะ"}, toOne(1)},
        {"tie", {"TIE", "和", "HÒA", "SERI", "เสมอ"}, {"TIE", "和局", "HÒA", "SERI", "เสมอ"}, toOne(rules::baccarat::tiePays)}};
    return *std::ranges::find(all, id, &BetWords::id);
}

void headline(cairo_t* c, const Game& game, const std::string& words, std::string_view language, Point middle, double size,
              double room) {
    // Larger, since Chinese titles have only one or two characters, with many strokes.
    if (language == "zh-cn") size *= 1.15;
    const Font font = fitted(words, game.look.table.face.at(size, size * .04, language), Size{room, size * 1.1});
    label(c, words, font, centred(words, font, middle),
          {.fill = {{0, white}, {1, 0xfff0d0}}, .line = {0x0c0818, .75}, .lineWidth = size * .036, .drop = size * .06});
}

namespace {

constexpr double areaCorner = 18;

void odds(cairo_t* c, const std::string& pays, Point middle, double size) {
    label(c, pays, {typeface::heavy, size}, middle, {.fill = {{0, 0xfffbe0}, {1, 0xffd75e}}, .line = {0x0c0818, .6}, .lineWidth = 1});
}

// The light of the lamp in the field's middle, and the shadow of the field's rim.
void inlaid(cairo_t* c, const Area& area) {
    const Area well = area.grown(-6);
    const Shape edge = plate(well, areaCorner - 5);
    Layer shade(c, area);
    drawn(plate(well.grown(3), areaCorner - 3), {0x04020c, .85}, 15)(shade);
    blur(shade, 5);
    shade.shift(0, int(2 * shade.scale()));
    fade(shade, painted(edge, white));
    shade.put(c);
    const Point lamp{area.middle().x, area.y + area.h * .38};
    painted(edge, fading(lamp, std::max(area.w * .55, area.h * .8), {0xfff0d0, .22}))(c);
}

// The field of a winner: the usual surface, but brighter and with golden light.
void litSurface(cairo_t* c, const CardLook& look, const Area& area, const Hue& hue) {
    look.surface(c, area, areaCorner, {mix(hue.light, hue.body, .2), saturated(mix(hue.body, hue.light, .16), 1.25), hue.deep});
    painted(plate(area.grown(-6), areaCorner - 5), fading({area.middle().x, area.y + area.h * .4}, std::max(area.w * .5, area.h * .7), {0xfff0d0, .16}))(c);
    goldLight(c, area, areaCorner);
}

// Embroiders a field with the crest of its side.
void embroider(cairo_t* c, const Game& game, std::string_view bet, Point middle, double size) {
    if (game.cards.game == tables::CardSpec::dragonTiger) return;
    stitch(c, bet == "player" ? crest::laurelAndSword : bet == "banker" ? crest::crownAndKey : crest::scales, middle, size, .95);
}

// For a field whose middle is covered by chips. The bet's name stands to the left of the chips, and the odds to the
// right.
void wordsBesideChips(cairo_t* c, const Game& game, const std::string& name, const std::string& pays, Size field, std::string_view language) {
    constexpr double edge = 12, room = 62, size = 25, pitch = 30;
    const Point before{edge + room / 2, field.h / 2}, behind{field.w - before.x, before.y};
    const Font font = game.look.table.face.at(size, 0, language);
    const std::vector<std::string> lines = wrapped(name, font, room);
    for (double y = before.y - pitch * double(lines.size() - 1) / 2; const std::string& line : lines)
        headline(c, game, line, language, {before.x, std::exchange(y, y + pitch)}, size, room);
    odds(c, pays, behind, fitted(pays, {typeface::heavy, 28}, room).size);
}

// Columns of chips grow upwards from the middle, and their amounts stand below them. So a tall field has its words at
// the lower edge, and a wide field at both sides.
void baccaratField(cairo_t* c, const Game& game, std::string_view id, const Wanted& wanted, bool lit) {
    const Area area{0, 0, wanted.size.w, wanted.size.h};
    if (lit) {
        litSurface(c, game.look, area, game.hueOf(id));
    } else {
        game.look.surface(c, area, areaCorner, game.hueOf(id));
        inlaid(c, area);
    }

    const BetWords& words = wordsOfBet(id);
    const std::string name = in(words.name, wanted.language);
    const auto [x, y] = area.middle();
    if (area.h > area.w * .8) {
        constexpr double gap = 10;
        const double oddsWidth = widthOf(words.odds, {typeface::heavy, 25}), room = area.w - 34 - gap - oddsWidth;
        const double wide = std::min(room, widthOf(name, game.look.table.face.at(29, 1, wanted.language)));
        const double left = x - (wide + gap + oddsWidth) / 2, foot = area.h - 29;
        embroider(c, game, id, {x, 92}, 148);
        headline(c, game, name, wanted.language, {left + wide / 2, foot}, 29, room);
        odds(c, words.odds, {left + wide + gap + oddsWidth / 2, foot}, 25);
    } else if (area.w > area.h * 3) {
        embroider(c, game, id, {x, y}, 94);
        headline(c, game, name, wanted.language, {x - 134, y - 4}, 44, 126);
        odds(c, words.odds, {x + 134, y - 4}, 34);
    } else {
        Layer pair(c);
        for (const auto& [aside, suit, turn] : {std::tuple{-11, Suit::spade, -.16}, {11, Suit::heart, .16}})
            card(pair, {x + aside, y}, 42, {8, suit}, turn);
        pair.put(c, .8);
        wordsBesideChips(c, game, name, words.odds, wanted.size, wanted.language);
    }
}

// Name and odds of a side, in one line on the field's upper rim. Columns of chips grow towards this line.
void fieldSign(cairo_t* c, const Game& game, const BetWords& words, const Wanted& wanted, const Area& inside) {
    if (game.look.blazon) placed([&](cairo_t* c) { game.look.blazon(c, words.id, {inside.w, inside.h}); }, {inside.x, inside.y})(c);
    constexpr double size = 28, gap = 12, room = 142;
    const std::string name = in(words.name, wanted.language);
    const double wide = std::min(room, widthOf(name, game.look.table.face.at(size, size * .04, wanted.language))),
        oddsWidth = widthOf(words.odds, {typeface::heavy, size}),
                 all = wide + gap + oddsWidth, x = (wanted.size.w - all) / 2;
    const double edge = std::max(16., (wanted.size.w - all) / 2 - 20);
    Layer sign(c);
    game.look.surface(sign, {edge, 1, wanted.size.w - 2 * edge, 37}, 18, game.hueOf(words.id));
    place(c, sign, 3);
    headline(c, game, name, wanted.language, {x + wide / 2, 19}, size, room);
    odds(c, words.odds, {x + wide + gap + oddsWidth / 2, 19}, size);
}

// Three similar fields. Each has a label in a place that the light of a win doesn't cover.
void addLabelledFields(Gallery& gallery, const Game& game, const tables::AreaRow& row) {
    const CardLook& look = game.look;
    gallery.add(row.ground.art.key, [&look](cairo_t* c, const Wanted& wanted) {
        const Area area{0, 0, wanted.size.w, wanted.size.h};
        look.surface(c, area, areaCorner, look.ground);
        inlaid(c, area);
    });
    gallery.add(row.light.art.key, [&look](cairo_t* c, const Wanted& wanted) {
        const Hue& hue = look.ground;
        litSurface(c, look, {0, 0, wanted.size.w, wanted.size.h}, {mix(hue.light, hue.body, .55), hue.body, hue.deep});
    });
    const Area inside = Area{-row.label.by.x, -row.label.by.y, row.box.width, row.box.height}.grown(-20);
    for (const std::string& id : row.ids)
        gallery.add(keyOf(row.label, id), [game, &words = wordsOfBet(id), inside](cairo_t* c, const Wanted& wanted) {
            fieldSign(c, game, words, wanted, inside);
        });
}

// A banner for the winner in dragon tiger. It lies so low in its picture that the dragon or the tiger is visible above
// it, but it doesn't cover the name of the field below.
void banner(cairo_t* c, const Game& game, std::string_view winner, const Wanted& wanted) {
    const Area area{48, wanted.size.h - 92, wanted.size.w - 96, 54};
    Layer board(c);
    game.look.surface(board, area, areaCorner, game.hueOf(winner));
    place(c, board, 3);
    headline(c, game, in(wordsOfBet(winner).wins, wanted.language), wanted.language, area.middle(), 34, area.w * .82);
}

}  // namespace

// Prints fields on the cloth. Their words stand where neither chips nor sums lie.
void printFields(cairo_t* c, const Game& game, std::string_view language) {
    for (const tables::AreaRow& row : game.spec.areas) {
        if (!row.ground.art.key.empty()) continue;
        const BetWords& words = wordsOfBet(row.ids.front());
        const Area field = areaOf(fieldOf(row, 0));
        const auto& [own, confirmed, others] = row.totals;
        const double high = own.y - field.y, top = field.y, x = field.middle().x;
        const double aside = row.zone.x - game.spec.chipStyle.size / 2 - field.x - 12;
        // Chips and sums leave no room for words inside the field.
        const bool eared = others.y >= own.y && field.w > field.h * 3 && aside < 40;
        if (eared)
            for (const double left : {field.x + 2, field.x + field.w - 144}) {
                Layer ear(c);
                game.look.surface(ear, {left, field.y - 37, 142, 58}, 10, game.hueOf(words.id));
                place(c, ear, 2);
            }
        Layer print(c, field.grown(3));
        game.look.surface(print, field, areaCorner, game.hueOf(words.id));
        inlaid(print, field);
        place(c, print, 4);
        if (game.look.blazon) placed([&](cairo_t* c) { game.look.blazon(c, words.id, {field.w, field.h}); }, {field.x, field.y})(c);
        if (others.y >= own.y && high > 90) embroider(c, game, words.id, {x, top + 38 + (high - 38) / 2}, std::min(high - 44, 140.));
        totalFields(c, row.totals, game.look.table);
        const std::string name = in(words.name, language);
        const auto tab = [&](double left, double top, double height) {
            const Area area{left, top, 142, height};
            game.look.surface(c, area, 10, game.hueOf(words.id));
            return area.middle();
        };
        // Chips cover the whole field, so its name stands beside it, towards the table's middle.
        if (others.y < own.y) {
            embroider(c, game, words.id, {x, field.middle().y}, 110);
            // Just below the board of past rounds.
            const Point middle = tab(x < 480 ? field.x + field.w + 7 : field.x - 149, field.y + 8, 54);
            headline(c, game, name, language, middle - Point{0, 11}, 26, 124);
            odds(c, words.odds, middle + Point{0, 13}, 21);
        } else if (eared) {
            headline(c, game, name, language, {field.x + 73, field.y - 18}, 26, 124);
            odds(c, words.odds, {field.x + field.w - 73, field.y - 18}, 25);
        } else if (field.w > field.h * 3) {  // words stand at both sides of the chips
            const double edge = 10 + aside / 2;
            headline(c, game, name, language, {field.x + edge, top + high * .55}, 38, aside);
            odds(c, words.odds, {field.x + field.w - edge, top + high * .55}, 30);
        } else if (high < 90) {  // words stand above the chips
            headline(c, game, name, language, {x - field.w * .15, top + 16}, 20, field.w * .54);
            odds(c, words.odds, {x + field.w * .31, top + 16}, 20);
        } else {
            constexpr double size = 29, gap = 10, oddsSize = 24;
            const double oddsWidth = widthOf(words.odds, {typeface::heavy, oddsSize}), room = field.w - 30 - gap - oddsWidth;
            const double wide = std::min(room, widthOf(name, game.look.table.face.at(size, 1, language))), left = x - (wide + gap + oddsWidth) / 2;
            headline(c, game, name, language, {left + wide / 2, top + 23}, size, room);
            odds(c, words.odds, {left + wide + gap + oddsWidth / 2, top + 23}, oddsSize);
        }
    }
}

void addAreas(Gallery& gallery, const Game& game) {
    if (game.spec.clock) addPlainPanels(gallery, {game.spec, game.look.table}, areaCorner);
    for (const tables::AreaRow& row : game.spec.areas) {
        if (row.ground.art.key.empty()) continue;
        if (!row.label.art.key.empty()) {
            addLabelledFields(gallery, game, row);
            continue;
        }
        for (const bool lit : {false, true})
            gallery.add((lit ? row.light : row.ground).art.key, [game, &id = row.ids.front(), lit](cairo_t* c, const Wanted& wanted) {
                baccaratField(c, game, id, wanted, lit);
            });
    }
    for (const tables::Winner& winner : game.cards.winners)
        gallery.add(winner.banner.key, [game, id = winner.id](cairo_t* c, const Wanted& wanted) { banner(c, game, id, wanted); });
}

}  // namespace art::cardTable
