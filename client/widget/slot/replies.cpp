/*
 * Turns the JSON replies of the server into the records that the slot game shows. `decodeSetup`
 * comes first: its `Setup` holds the strips that `decodeDraw` needs to build windows. A draw is
 * read by `drawOf`, which sends the paid game and each of its free games through `decodeEntry`,
 * and that in turn through `windowOf` and `winsOf`. A window or a win that can't be read gives an
 * empty result, which the callers pass up until the whole reply is rejected, so that no half-read
 * draw is shown.
 */
#include "client/widget/slot/replies.h"

#include "records/skins/awards.h"

#include <algorithm>

namespace slots {
namespace {

constexpr Money largestCount = 10'000;  // the highest number of free games, and the highest multiplier

// Gives an empty list for anything that isn't an array; callers take that as missing.
std::vector<std::string> codesOf(const Json& list) {
    std::vector<std::string> codes;
    if (list.is_array())
        for (const Json& code : list) codes.push_back(textOf(code));
    return codes;
}

Ring ringOf(std::vector<std::string> codes) {
    return std::make_shared<const std::vector<std::string>>(std::move(codes));
}

// Reads one ring for each column, under the keys "1", "2" and so on. One column without symbols
// makes the whole result empty, so a result that isn't empty has a ring with symbols for each
// column.
std::vector<Ring> ringsOf(const Json& strips, const Grid& grid) {
    std::vector<Ring> rings;
    for (int column = 1; column <= grid.columns; ++column) {
        auto codes = codesOf(field(strips, std::to_string(column)));
        if (codes.empty()) return {};
        rings.push_back(ringOf(std::move(codes)));
    }
    return rings;
}

// Only the first index of each column is read: the other symbols follow it on the ring.
std::vector<Column> windowOnStrips(const Json& display, const std::vector<Ring>& rings) {
    std::vector<Column> window;
    for (const Ring& ring : rings) {
        // The window grows by one column in each round, so its size gives the number of the next
        // column.
        const Json& indexes = field(display, std::to_string(window.size() + 1));
        const Money first = indexes.is_array() && !indexes.empty() ? numberOf(indexes[0], -1) : -1;
        if (first < 0) return {};
        // An index past the end wraps around: 32 on a ring of 30 symbols becomes 2. The rings come
        // from `ringsOf`, which lets no empty one through, so the divisor isn't 0.
        window.push_back({ring, int(first % Money(ring->size()))});
    }
    return window;
}

// Returns the symbols that pass while a column turns: those of its strip or, without a strip, all symbols of the game.
// Each column begins with another symbol. Cells that turn by themselves share one strip.
std::vector<std::string> turningIn(int column, const SlotSpec& spec, const Setup& setup, std::string_view set) {
    const auto rings = setup.reels.find(set);
    // This is a copy, so the rotation below leaves the shared ring in `setup` as it is.
    std::vector<std::string> codes = rings == setup.reels.end() ? setup.strip : *rings->second[std::size_t(column - 1)];
    if (codes.empty())
        for (const Symbol& symbol : spec.symbols) codes.emplace_back(symbol.code);
    // With 10 symbols, column 4 begins at 12 % 10, which is index 2.
    std::ranges::rotate(codes, codes.begin() + 3 * column % std::ssize(codes));
    return codes;
}

// Builds a ring for each column from the codes sent, followed by the symbols that pass while it
// turns. The sent codes stay in front, so `top` remains a valid index for the result.
std::vector<Column> windowOfCodes(const Json& reels, const SlotSpec& spec, const Setup& setup, std::string_view set) {
    // A padded list has one more symbol above the visible rows. With 3 rows it needs at least 4
    // codes, and the result starts at index 1.
    const int top = spec.grid.window == WindowFormat::paddedCodes ? 1 : 0;
    std::vector<Column> window;
    for (int column = 1; column <= spec.grid.columns; ++column) {
        auto codes = codesOf(field(reels, std::to_string(column)));
        if (std::ssize(codes) < top + spec.grid.rows) return {};
        std::ranges::move(turningIn(column, spec, setup, set), std::back_inserter(codes));
        window.push_back({ringOf(std::move(codes)), top});
    }
    return window;
}

// Turns lists by row into lists by column: "1": [A, B] and "2": [C, D] become "1": [A, C] and "2":
// [B, D]. If a row is missing or short, some columns come out too short, and `windowOfCodes` then
// refuses the window.
Json transposed(const Json& rows, const Grid& grid) {
    Json columns;
    for (int row = 1; row <= grid.rows; ++row) {
        const Json& codes = listOf(field(rows, std::to_string(row)));
        for (std::size_t column = 1; column <= codes.size(); ++column)
            columns[std::to_string(column)].push_back(codes[column - 1]);
    }
    return columns;
}

std::vector<Column> windowOf(const Json& entry, const SlotSpec& spec, const Setup& setup, std::string_view set) {
    if (spec.grid.window == WindowFormat::codesByRow)
        return windowOfCodes(transposed(field(entry, "reels"), spec.grid), spec, setup, set);
    if (spec.grid.window != WindowFormat::indexes)
        return windowOfCodes(field(entry, windowField(spec.grid)), spec, setup, set);
    // Indexes mean nothing without the strips of their set, so an unknown set gives no window. The
    // formats with codes can do without strips.
    const auto rings = setup.reels.find(set);
    if (rings == setup.reels.end()) return {};
    return windowOnStrips(field(entry, "reelsdisplay"), rings->second);
}

// `listed` has the numbers of cells, counted row by row from 0. `counts` says for each index of this list whether the
// cell belongs to the win.
std::optional<std::vector<Cell>> listedCells(const Json& listed, const Grid& grid,
                                             const std::function<bool(int)>& counts) {
    std::vector<Cell> cells;
    for (int place = 0; const Json& number : listed) {
        // `place` also counts the entries that are passed over, so it stays in step with the
        // flags. The number of a cell is checked only if the cell counts.
        if (!counts(place++)) continue;
        const Money cell = numberOf(number, -1);
        if (cell < 0 || cell >= grid.columns * grid.rows) return {};
        // In a grid of 5 columns, number 7 is column 3 in row 2.
        cells.push_back(cellOf(grid, int(cell)));
    }
    return cells;
}

// For each column `rows` has the number of a row, and `pattern` a 1 if the cell in that row has won.
std::optional<std::vector<Cell>> cellsByColumn(const Json& rows, const Json& pattern, const Grid& grid) {
    std::vector<Cell> cells;
    // The shortest of the three limits the loop, so neither list is read past its end. Rows [2, 1,
    // 3] with the pattern [1, 0, 1] give row 2 in column 1 and row 3 in column 3.
    const int reached = int(std::min({rows.size(), pattern.size(), std::size_t(grid.columns)}));
    for (int column = 1; column <= reached; ++column) {
        if (numberOf(pattern[std::size_t(column - 1)]) != 1) continue;
        const Money row = numberOf(rows[std::size_t(column - 1)]);
        if (row < 1 || row > grid.rows) return {};
        cells.push_back({column, int(row)});
    }
    return cells;
}

std::optional<Win> winOf(const Json& entry, const SlotSpec& spec) {
    const Json& named = field(entry, "paylinenumber");
    // A line that is named but isn't a number becomes the largest count, which the check below
    // refuses if the game has fewer lines. A blank one becomes 0 and passes.
    const Money line = blank(named) ? 0 : numberOf(named, largestCount);
    const auto amount = amountOrZero(field(entry, "paylineamt"));
    // An entry may only name its line, or have a pattern that only its game can read. Such a win has no cells.
    const Json &position = listOf(field(entry, "paylineposition")), &pattern = listOf(field(entry, "paylinepattern"));
    std::optional<std::vector<Cell>> cells;
    if (spec.lines.count == 0) {  // the first `totalsymbols` cells count
        // If the number can't be read, the fallback lets all listed cells count.
        const Money most = numberOf(field(entry, "totalsymbols"), largestCount);
        cells = listedCells(position, spec.grid, [&](int place) { return place < most; });
    } else if (!spec.lines.lineCells.empty()) {  // there is a flag for each cell, or no flag if all cells count
        cells = listedCells(position, spec.grid, [&](int place) {
            return pattern.empty() ||
                   (std::size_t(place) < pattern.size() && numberOf(pattern[std::size_t(place)]) == 1);
        });
    } else {
        cells = cellsByColumn(position, pattern, spec.grid);
    }
    if (!cells || !amount || (spec.lines.count > 0 && line > spec.lines.count)) return {};
    // Line numbers below 0 are kept, but limited so that they fit an `int`; the check above has
    // limited the others.
    const int number = spec.lines.count == 0 ? 0 : int(std::max(line, -largestCount));
    return Win{number, std::move(*cells), *amount, textOf(field(entry, "paylinesymbol"))};
}

// The server has paid the wins already, so a list that is shorter than announced is shown as it is.
std::optional<std::vector<Win>> winsOf(const Json& entry, const SlotSpec& spec) {
    const auto announced = amountOrZero(field(entry, "totalwinpaylines"));
    if (!announced) return {};
    std::vector<Win> wins;
    for (const Json& listed : field(entry, "paylinedata")) {
        // The check comes before the entry is read, so entries beyond the announced number can't
        // spoil the list: with 2 announced and 5 listed, the last 3 are ignored.
        if (std::ssize(wins) >= *announced) break;
        auto win = winOf(listed, spec);
        // One unreadable win discards the whole list.
        if (!win) return {};
        wins.push_back(std::move(*win));
    }
    return wins;
}

// The server sends a bonus as a word, or as a number above 0.
std::string bonusOf(const Json& bonus) { return numberOf(bonus, 1) > 0 ? textOf(bonus) : ""; }

// An empty `Award` means that nothing was won, while no value at all makes `drawOf` reject the
// reply. That happens only for an item or cash award without a readable amount; in a game without
// cash, such an amount counts as 0 for the other kinds.
std::optional<Award> awardOf(const Json& jackpot, bool cash) {
    const Money kind = numberOf(field(jackpot, "awards"));
    if (kind <= 0) return Award{};
    const auto amount = amountOf(field(jackpot, "amount"));
    if (kind != ItemAwardSkin::kind && !cash) return Award{.amount = amount.value_or(0)};
    if (!amount) return {};
    return Award{kind == ItemAwardSkin::kind ? Award::item : Award::cash, *amount, int(std::min(kind, largestCount))};
}

std::optional<DrawResult> drawOf(const Json& reply, const SlotSpec& spec, const Setup& setup, const OwnReaders& own) {
    // Reads the paid game or a free game. The two keep their multiplier in different fields, and
    // the game's own reader runs last, so it finds the shared fields filled in and can still
    // refuse the entry.
    const auto read = [&](const Json& entry, bool free) {
        auto result = decodeEntry(entry, spec, setup, own.reelSet ? own.reelSet(entry, free) : usualSet(spec, free));
        if (!result) return result;
        result->multiplier = countOf(free ? field(entry, "bonus_multiplier") : field(entry, "bonusdata", "multiplier"));
        if (own.decodeOwn && !own.decodeOwn(entry, *result)) result.reset();
        return result;
    };
    const Json& game = field(reply, "game");
    auto draw = read(game, false);
    const auto award = awardOf(field(reply, "jackpot"), spec.cash);
    if (!draw || !award) return {};
    // The list of free games is ignored unless the draw has won some. One that can't be read
    // rejects the draw.
    if (draw->freeSpins > 0) {
        for (const Json& entry : field(game, "freespindata")) {
            auto free = read(entry, true);
            if (!free) return {};
            draw->freeGames.push_back(std::move(*free));
        }
    }
    // Must follow the loop, because the total may have to be summed from the free games.
    draw->freeTotal = freeTotalIn(game, draw->freeGames);
    draw->award = *award;
    draw->matchId = field(game, "matchid");
    draw->bonusId = field(game, "bonusid");
    return draw;
}

// Returns the amount at a path such as "random.m".
Money amountAt(const Json& jackpot, std::string_view path) {
    const auto dot = path.find('.');
    // "random.m" is split at the dot into the keys "random" and "m".
    return numberOf(field(jackpot, path.substr(0, dot), path.substr(dot + 1)));
}

}  // namespace

// Limits before the conversion, so that the result fits an `int`: -3 becomes 0 and 25,000 becomes
// 10,000.
int countOf(const Json& value) { return int(std::clamp<Money>(numberOf(value), 0, largestCount)); }

// Free games use the second set if there is one, otherwise the first, like paid games.
std::string usualSet(const SlotSpec& spec, bool free) {
    const auto& sets = spec.grid.sets;
    return sets.empty() ? "" : std::string(sets[free && sets.size() > 1 ? 1 : 0]);
}

// Flags [0, 1, 2] give columns 2 and 3. Flags beyond the grid are ignored.
std::vector<int> flaggedColumns(const Json& flags, const SlotSpec& spec) {
    std::vector<int> columns;
    for (int column = 1; column <= std::min(spec.grid.columns, int(listOf(flags).size())); ++column)
        if (numberOf(flags[std::size_t(column - 1)]) > 0) columns.push_back(column);
    return columns;
}

// The outer list goes by column and the inner one by row: [[0, 1], [1, 0]] gives row 2 in column 1
// and row 1 in column 2.
std::vector<Cell> flaggedCells(const Json& pattern, const SlotSpec& spec) {
    std::vector<Cell> cells;
    for (int column = 1; column <= std::min(spec.grid.columns, int(listOf(pattern).size())); ++column) {
        const Json& flags = listOf(pattern[std::size_t(column - 1)]);
        for (int row = 1; row <= std::min(spec.grid.rows, int(flags.size())); ++row)
            if (numberOf(flags[std::size_t(row - 1)]) > 0) cells.push_back({column, row});
    }
    return cells;
}

// The name isn't checked here. In the format with indexes, `windowOf` finds no strips for an
// unknown one and the entry is refused.
std::string namedSet(const Json& entry, const SlotSpec& spec, bool free) {
    const std::string named = textOf(field(entry, "reelset"));
    return named.empty() ? usualSet(spec, free) : named;
}

Money freeTotalIn(const Json& game, const std::vector<DrawResult>& freeGames) {
    Money listed = 0;
    for (const DrawResult& free : freeGames) listed += free.amount + free.bonusAmount;
    // The total that the server sends goes before the sum: the sum is used only if there is no
    // readable total. Free games with 50 and 30, the second with a bonus of 20, add up to 100.
    return amountOf(field(game, "freespintotalamount")).value_or(listed);
}

std::vector<Prize> decodePrizes(const Json& list) {
    std::vector<Prize> prizes;
    for (const std::string& text : codesOf(list)) {
        // Splits at the last `_`, so "big_win_20" becomes "big_win" and "20". Without one, `gap +
        // 1` wraps around to 0.
        const auto gap = text.rfind('_');
        const std::string word = text.substr(gap + 1);  // the whole text, if it has no `_`
        prizes.push_back({gap == text.npos ? "" : text.substr(0, gap), amountOf(word).value_or(0), word});
    }
    return prizes;
}

std::optional<DrawResult> decodeEntry(const Json& entry, const SlotSpec& spec, const Setup& setup,
                                      std::string_view set) {
    DrawResult result{.window = windowOf(entry, spec, setup, set), .wins = {}};
    auto wins = winsOf(entry, spec);
    if (result.window.empty() || !wins) return {};
    result.wins = std::move(*wins);

    const Json &own = field(entry, "winnormal"), &extra = field(entry, "bonusamt");
    const Json& won = blank(own) ? field(entry, "winamount") : own;
    // An entry with wins must have an amount. Without wins, a missing amount counts as 0.
    const auto amount = result.wins.empty() ? amountOrZero(won) : amountOf(won);
    // The bonus amount may come as a list, of which the first element is taken.
    const auto bonusAmount = amountOrZero(extra.is_array() && !extra.empty() ? extra[0] : extra);
    if (!amount || !bonusAmount || !amountOrZero(field(entry, "freespin"))) return {};
    result.amount = *amount;
    // A game without free games ignores the number, though it must have been readable above.
    result.freeSpins = hasFreeGames(spec) ? countOf(field(entry, "freespin")) : 0;
    result.bonus = bonusOf(field(entry, "bonus"));
    result.bonusAmount = *bonusAmount;
    result.prizes = decodePrizes(field(entry, "bonusdata", "display_pick"));
    return result;
}

// Without a pattern, all cells that show the symbol count.
std::optional<AllSameAward> decodeAllSame(const Json& entry, const DrawResult& result, const SlotSpec& spec,
                                          const Setup& setup) {
    const Json &data = field(entry, "bonusdata"), &pattern = field(data, "slotpattern");
    AllSameAward award{.symbol = textOf(field(data, "bonussymbol"))};
    auto wins = winsOf(data, spec);
    // A symbol that the game doesn't have would leave nothing to draw.
    if (!hasSymbol(spec, award.symbol) || !wins) return {};
    award.wins = std::move(*wins);
    award.cells = flaggedCells(pattern, spec);
    // The pattern is tested in the loop condition, so a pattern that was sent is never mixed with
    // the cells found by symbol.
    for (int column = 1; column <= spec.grid.columns && blank(pattern); ++column)
        for (int row = 1; row <= spec.grid.rows; ++row)
            if (result.at({column, row}) == award.symbol) award.cells.push_back({column, row});
    for (const Json& listed : field(data, "results")) {
        auto spin = decodeEntry(listed, spec, setup, {});
        if (!spin) return {};
        award.spins.push_back(std::move(*spin));
    }
    return award;
}

std::optional<Setup> decodeSetup(const Json& reply, const SlotSpec& spec) {
    const Json& game = field(reply, "game");
    Setup setup;
    if (windowField(spec.grid) == "reelsdisplay") {
        for (const Name set : spec.grid.sets) {
            auto rings = ringsOf(field(game, "reels", set), spec.grid);
            // A game with a single set may send its strips directly under "reels", without the
            // name of the set.
            if (rings.empty() && spec.grid.sets.size() == 1) rings = ringsOf(field(game, "reels"), spec.grid);
            if (rings.empty()) return {};
            setup.reels.emplace(set, std::move(rings));
        }
    }
    if (spec.grid.cells) setup.strip = codesOf(field(game, "imagedata"));
    const std::string set = usualSet(spec, false);
    // Needs the strips and the shared strip read above. With codes by row, only the draws list
    // rows: here the columns are listed already and must not be transposed.
    setup.window = spec.grid.window == WindowFormat::codesByRow ? windowOfCodes(field(game, "reels"), spec, setup, set)
                                                                : windowOf(game, spec, setup, set);
    if (setup.window.empty()) return {};

    const Money lines = numberOf(field(game, "dfpayline"), has(spec, Role::linePlus) ? 1 : spec.lines.count);
    // At least one line is played, even in a game that has none. With 20 lines, 50 becomes 20 and
    // 0 becomes 1.
    setup.lines = int(std::clamp<Money>(lines, 1, std::max(1, spec.lines.count)));
    // The jackpots are in the order of `spec.meters`, so both lists share their indexes.
    for (const Meter& meter : spec.meters) setup.jackpots.push_back(amountAt(field(reply, "jackpot"), meter.amount()));
    return setup;
}

std::optional<DrawResult> decodeDraw(const Json& reply, const SlotSpec& spec, const Setup& setup,
                                     const OwnReaders& own) {
    // A reply that failed or has no balance isn't decoded at all.
    return succeeded(reply) && balanceIn(reply) ? drawOf(reply, spec, setup, own) : std::nullopt;
}

}  // namespace slots
