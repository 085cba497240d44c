/*
 * Draws the rows of a table list and the title row above it from the same column widths, so that
 * titles and values stay aligned. What a row shows comes from expressions in the game's options:
 * names of the server's fields, joined by a separator, are replaced by the table's values. The
 * frames and texts are made once in compose, and show then changes only the texts and the row's
 * opacity.
 */
#include "client/widget/lobby/TableItem.h"

#include "client/global.h"
#include "client/widget/put.h"
#include "records/split.h"

#include <limits>

namespace {

constexpr double cellGap = TablePickerSkin::gap, cellHeight = TablePickerSkin::rowHeight - 2 * cellGap;

Area cellAt(const TablePickerSkin& skin, std::size_t column) {
    double x = cellGap;
    // There is a gap before the first column and after each one: column 2 begins after three gaps
    // and the widths of columns 0 and 1.
    for (std::size_t i = 0; i < column; ++i) x += skin.columns[i] + cellGap;
    return {x, cellGap, skin.columns[column], cellHeight};
}

Caption cellText(const TablePickerSkin& skin, std::size_t column) {
    const Area cell = cellAt(skin, column);
    return {.at = {cell.x + 8, cell.y, cell.width - 16, cell.height}, .size = fontSize(26), .side = Side::Centre};
}

// Splits the expression at the separator, and replaces each piece that is the name of a table's field by the value of
// that field.
template <class Show>
std::string expressValue(std::string_view expression, char separator, const GameTable& table, Show show) {
    std::string text;
    for (const std::string_view piece : split(expression, separator)) {
        // The first piece begins where the expression does, so every other piece gets a separator
        // before it. This relies on `split` returning views into the expression, not copies. For
        // example, "onlineuser/6" becomes "3/6" if the field `onlineuser` is "3".
        if (piece.data() != expression.data()) text += separator;
        const auto found = table.fields.find(piece);
        text += show(found == table.fields.end() ? std::string(piece) : found->second);
    }
    return text;
}

std::string amountsOf(std::string_view expression, const GameTable& table) {
    return expressValue(expression, '-', table, [](const std::string& value) {
        // The lowest possible amount marks a piece that isn't a number. Using 0 for this would
        // make a real amount of 0 look like a missing one.
        constexpr Money none = std::numeric_limits<Money>::min();
        const Money amount = numberOf(value, none);
        return shownMoney(amount == none ? std::nullopt : std::optional(amount));
    });
}

std::string countsOf(std::string_view expression, const GameTable& table) {
    return expressValue(expression, '/', table, [](const std::string& value) { return value; });
}

}  // namespace

TableItem::TableItem(const TablePickerSkin& skin, const GameTitleOption* option) : skin(skin), option(option) {
    themed(false);
    look().selected = skinOf(skin.chosen);
}

double TableItem::rowWidth(const TablePickerSkin& skin) {
    const Area last = cellAt(skin, std::size(skin.columns) - 1);
    return last.x + last.width + cellGap;
}

void TableItem::compose() {
    for (std::size_t i = 0; i < std::size(skin.columns); ++i) put(*this, skin.cell, cellAt(skin, i));
    // The texts come after all frames, and their order is that of the columns, on which `show`
    // relies.
    for (std::size_t i = 0; i < std::size(skin.columns); ++i) cells.push_back(&put(*this, cellText(skin, i), ""));
}

void TableItem::show(const List<GameTable>::Item& table) {
    alpha(table->canEnter ? 1 : 0.5);
    if (!option) return;
    // The values stand in the order of the columns. There are four, so the skin can't have more
    // columns without another value here.
    const std::string values[] = {table->tableid, amountsOf(option->blinkExpress, *table),
                                  amountsOf(option->buyInExpress, *table), countsOf(option->onlineuserExpress, *table)};
    for (std::size_t i = 0; i < cells.size(); ++i) showFitted(*cells[i], cellText(skin, i), values[i]);
}

Node& TableItem::putTitle(Node& into, const TablePickerSkin& skin, const GameTitleOption& option) {
    Node& row = into.make<Node>();
    for (std::size_t i = 0; i < std::size(skin.columns); ++i) put(row, skin.headCell, cellAt(skin, i));
    const Area players = cellAt(skin, 3);
    const auto [width, height] = skin.playersIcon.size;
    put(row, {skin.playersIcon, {players.x + (players.width - width) / 2, players.y + (players.height - height) / 2}});

    std::size_t column = 0;
    // These are the titles of columns 0 to 2. Column 3 has the players icon, centred in its cell,
    // instead of a title.
    for (const std::string_view key : {std::string_view("tableid"), option.blinkTitle, option.buyInTitle})
        shrinkToBox(put(row, cellText(skin, column++), langTranslate(key)));
    return row;
}
