/*
 * Turns spins and strips into the JSON of replies, and reads cells and codes back out of it.
 * drawJson writes the paid spin and its free games through spinJson, which combines the window,
 * the wins and the members that belong to one game only. The record's window format and its kind
 * of lines decide the layout, so a change in windowJson or winsJson needs the matching change in
 * codeIn or cellsIn.
 */
#include "operator/slots/wire.h"

#include <algorithm>

namespace standin {
namespace {
template <class OfColumn>
Json byColumn(const slots::SlotSpec& spec, OfColumn ofColumn) {
    // The keys start at "1", but the function receives columns from 0.
    Json columns;
    for (int column = 0; column < spec.grid.columns; ++column) columns[std::to_string(column + 1)] = ofColumn(column);
    return columns;
}

Json windowJson(const SlotMachine& machine, const SlotSpin& spin) {
    const slots::SlotSpec& spec = machine.spec;
    const slots::WindowFormat window = spec.grid.window;
    const Json columns = byColumn(spec, [&](int column) {
        const std::vector<int>& strip = machine.sets[spin.terms.set][column];
        // The comparison becomes a number: 1 for padded windows, which show one more cell above
        // and below, otherwise 0.
        const int length = static_cast<int>(strip.size()), padding = window == slots::WindowFormat::paddedCodes;
        Json cells;
        for (int row = -padding; row < spec.grid.rows + padding; ++row) {
            // Adding the length keeps the index from becoming negative. With the top at 0 on a
            // strip of 20, the row above is (0 - 1 + 20) % 20 = 19.
            const int index = (spin.top[column] + row + length) % length;
            // `landed` covers just the visible rows, so the padding is read from the strip.
            const int symbol = row >= 0 && row < spec.grid.rows ? spin.landed[column][row] : strip[index];
            cells.push_back(window == slots::WindowFormat::indexes ? Json(index) : Json(spec.symbols[symbol].code));
        }
        return cells;
    });
    return {{std::string(windowField(spec.grid)), columns}};
}

// Turns columns of rows into rows of columns: {"1": [a, b], "2": [c, d]} becomes {"1": [a, c],
// "2": [b, d]}.
Json transposed(const Json& columns) {
    Json rows;
    for (const Json& column : columns)
        for (std::size_t row = 0; row < column.size(); ++row) rows[std::to_string(row + 1)].push_back(column[row]);
    return rows;
}

// The codes of all symbols. Those of plain symbols are the shortest, and come first.
Json cellStrip(const slots::SlotSpec& spec) {
    std::vector<Name> codes;
    for (const slots::Symbol& symbol : spec.symbols) codes.push_back(symbol.code);
    // Codes of equal length are ordered by their letters, so the record's order has no influence.
    std::ranges::sort(codes, {}, [](Name code) { return std::pair(code.size(), code); });
    return codes;
}
}  // namespace

Json tableJson(const SlotMachine& machine, const SlotSpin& atRest) {
    const slots::SlotSpec& spec = machine.spec;
    Json table = windowJson(machine, atRest);
    if (spec.grid.cells) table["imagedata"] = cellStrip(spec);
    if (table.contains("reels")) return table;  // in this game `reels` is the window
    for (std::size_t set = 0; set < spec.grid.sets.size(); ++set)
        table["reels"][std::string(spec.grid.sets[set])] = byColumn(spec, [&](int column) {
            Json codes;
            for (const int symbol : machine.sets[set][column]) codes.push_back(spec.symbols[symbol].code);
            return codes;
        });
    if (spec.grid.sets.size() == 1) table["reels"] = Json(table["reels"].front());  // a single set needs no name
    return table;
}

// A key "1" can only be a column here, which means that the level with the names of sets was left
// out. The name is then ignored, otherwise an unknown one throws.
const Json& stripsIn(const Json& table, const std::string& set) {
    const Json& reels = table.at("reels");
    return reels.contains("1") ? reels : reels.at(set);
}

std::vector<slots::Cell> cellsIn(const Json& win, const slots::SlotSpec& spec) {
    // A missing or empty pattern means that all positions belong to the win.
    const Json flags = win.value("paylinepattern", Json::array());
    // In games whose lines are not given as cells, the list holds a row for each column. Positions
    // 2, 1, 2 with the pattern 1, 1, 0 then stand for column 1 row 2 and column 2 row 1. In other
    // games a position is the number of a cell.
    const bool byColumn = spec.lines.count > 0 && spec.lines.lineCells.empty();
    std::vector<slots::Cell> cells;
    for (int place = 0; const int position : win.at("paylineposition")) {
        const bool counts = flags.empty() || flags.at(place) == 1;
        // The pattern is indexed from 0 and the columns of a cell from 1, so this step belongs
        // between the two uses.
        ++place;
        if (counts) cells.push_back(byColumn ? slots::Cell{place, position} : cellOf(spec.grid, position));
    }
    return cells;
}

std::string codeIn(const Json& spin, const slots::SlotSpec& spec, slots::Cell cell) {
    const Json& window = spin.at(std::string(windowField(spec.grid)));
    const auto [column, row] = cell;
    // Columns and rows of a cell start at 1. By row, the row is the key and the column the index,
    // otherwise the reverse.
    if (spec.grid.window == slots::WindowFormat::codesByRow) return window.at(std::to_string(row)).at(column - 1);
    // In a padded window, index 0 is the cell above the first row, so row 1 is at index 1 instead
    // of 0.
    return window.at(std::to_string(column)).at(row - (spec.grid.window != slots::WindowFormat::paddedCodes));
}

namespace {
// The cells of a win as numbers, whether the win contains `cells`, or `rows` and `won`.
std::vector<int> numbersOf(const SlotWin& win, int columns) {
    if (!win.cells.empty()) return win.cells;
    std::vector<int> numbers;
    for (int column = 0; column < columns; ++column)
        if (win.won[column]) numbers.push_back((win.rows[column] - 1) * columns + column);
    return numbers;
}
}  // namespace

Json winsJson(const slots::SlotSpec& spec, const std::vector<SlotWin>& wins) {
    // The arrays can be longer than the grid is wide, so they are cut to its columns.
    const auto listOf = [&](const PerColumn& all) { return std::vector(all.begin(), all.begin() + spec.grid.columns); };
    // Without wins the reply then has an empty list instead of null.
    Json list = Json::array();
    for (const SlotWin& win : wins) {
        const Name symbol = win.nameInReply.empty() ? spec.symbols[win.symbol].code : win.nameInReply;
        Json& entry = list.emplace_back(Json{{"paylineamt", win.amount}, {"paylinesymbol", symbol}});
        // Games without lines list cells, games with lines as cells list numbers and a pattern,
        // and the others list a row per column. A win without a line number above 0 gets an empty
        // pattern in the second case, which cellsIn reads as a win of all its positions.
        if (spec.lines.count == 0)
            entry.update({{"paylineposition", win.cells}, {"totalsymbols", win.cells.size()}});
        else if (!spec.lines.lineCells.empty())
            entry.update({{"paylinenumber", win.line},
                          {"paylineposition", numbersOf(win, spec.grid.columns)},
                          {"paylinepattern", win.line > 0 ? Json(listOf(win.won)) : Json::array()}});
        else
            entry.update({{"paylinenumber", win.line},
                          {"paylineposition", listOf(win.rows)},
                          {"paylinepattern", listOf(win.won)}});
    }
    return list;
}

Json spinJson(const SlotMachine& machine, const SlotSpin& spin) {
    const slots::SlotSpec& spec = machine.spec;
    Json json = windowJson(machine, spin);
    if (spec.grid.window == slots::WindowFormat::codesByRow) json["reels"] = transposed(json["reels"]);
    // The multiplier of a paid spin is the one for the free games to come, while a free game shows
    // the one it is played with. The bonus always has its own member, and is part of `winamount`
    // only if the machine says so.
    json.update({{"totalwinpaylines", spin.wins.size()},
                 {"paylinedata", winsJson(spec, spin.wins)},
                 {"winamount", spin.amount + (machine.bonusInWin() ? spin.bonusAmount : 0)},
                 {"freespin", spin.freeGames},
                 {"bonus", spin.bonus},
                 {"bonusamt", spin.bonusAmount},
                 {"bonusdata", {{"multiplier", (spin.game == 0 ? spin.next : spin.terms).multiplier}}}});
    // Positions on strips mean nothing without the set they refer to.
    if (spec.grid.window == slots::WindowFormat::indexes) json["reelset"] = spec.grid.sets[spin.terms.set];
    if (!spin.respins.empty()) {
        Json& respins = json["respindata"] = Json::array();
        // Respins are written by the same function, so each has all the members of a spin.
        for (const SlotSpin& respin : spin.respins) respins.push_back(spinJson(machine, respin));
        json["respin"] = respins.size();
        json["respintotalamount"] = spin.total() - spin.amount - spin.bonusAmount;
    }
    // The game's own members come last, so they win over the general ones. Merging goes into
    // nested objects: a `display_pick` in `bonusdata` joins the multiplier there instead of
    // replacing it.
    if (spin.own.is_object()) json.merge_patch(spin.own);
    return json;
}

Json drawJson(const SlotMachine& machine, const SlotDraw& draw) {
    Json game = spinJson(machine, draw.paid);
    // A draw without free games still gets an empty list.
    Json& free = game["freespindata"] = Json::array();
    for (const SlotSpin& spin : draw.free) free.push_back(spinJson(machine, spin));
    game["freespintotalamount"] = draw.freeAmount();
    return game;
}
}  // namespace standin
