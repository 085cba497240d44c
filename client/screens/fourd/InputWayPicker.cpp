/*
 * Builds the list of ways to enter bets as a table of cells, with way 0 as its heading. An item's
 * id is the way's number as text, and a row turns it back into a number to build its cells. A
 * choice in the list is written to the shared `FourDData`; `update` goes the other way and selects
 * what is stored there.
 */
#include "client/screens/fourd/InputWayPicker.h"

#include "client/screens/fourd/Slip.h"

namespace fourd {

namespace {

constexpr int wayCells = 5;
constexpr Extent wayCell{100, 48};

// Returns one text for each column. A way from 1 on asks for amounts of its first `way - 1` kinds
// of stake: way 1 for none, way 3 for "B" and "S" but not "SA", whose cell stays empty.
std::array<std::string, wayCells> cellsOfWay(int way) {
    std::array<std::string, wayCells> cells{"+" + translate("quick_input") + (way > 0 ? std::to_string(way) : ""),
                                            translate("numberofbetting")};
    for (int kind = 0; kind < std::ssize(stakeKinds); ++kind)
        cells[std::size_t(2 + kind)] = way == 0         ? translate(stakeKinds[std::size_t(kind)])
                                       : kind < way - 1 ? translate("money_num") + "+"
                                                        : "";
    return cells;
}

class InputWayItem : public Picker::ItemRow {
public:
    explicit InputWayItem(const FourDSkin::Ways& look) : ways(look), cells(make<Node>()) {
        themed(false);
        leastSize({wayCells * (wayCell.width + ways.gap) - ways.gap, wayCell.height});
    }

private:
    void show(const std::shared_ptr<Picker::Item>& item) override {
        const int way = std::stoi(item->id);
        head = way == 0;
        touchable(!head);
        cells.clear();
        const Style style = head ? style::title : copyWith(style::value, [](Style& s) { s.size = 18; });
        for (double x = 0; const std::string& text : cellsOfWay(way)) {
            cells.make<Cell>(style, Area{x, 0, wayCell.width, wayCell.height}, text);
            x += wayCell.width + ways.gap;
        }
    }

    // Only the background shows which way is chosen: with paler texts, the other ways would look disabled.
    void layOut() override {
        const auto colour = head ? ways.headBack : selected() ? ways.chosenBack : ways.cellBack;
        for (const auto& cell : cells.children())
            static_cast<Cell&>(*cell).setBackground(colour, head || selected() ? 1 : ways.dimmed);
        Picker::ItemRow::layOut();
    }

    // Kept by reference, so the skin must outlive the rows.
    const FourDSkin::Ways& ways;
    Node& cells;
    bool head = false;
};

}  // namespace

InputWayPicker::InputWayPicker(FourDData& data, const FourDSkin::Ways& ways, const Area& at) : data(data) {
    stylePicker(*this, at, true);
    look().veils = true;
    look().gap = ways.gap;
    look().list.padding = Padding::all(ways.margin);
    look().leastList.width = wayCells * (wayCell.width + ways.gap) - ways.gap + 2 * ways.margin;
    if (ways.back != unfilled) look().list.background = plainSkin(ways.back);
    // `stylePicker` has set a maker of plain rows, so this call must follow it.
    makeRowsWith([&ways] { return std::make_unique<InputWayItem>(ways); });
    // Plain `data` would name the constructor's parameter here, not the member.
    changed.connect(scope(), [this] { this->data.inputType = selected(); });

    std::vector<Item> all;
    for (int way = 0; way < inputWays; ++way) all.push_back({cellsOfWay(way).front(), {}, std::to_string(way)});
    items(std::move(all));
}

}  // namespace fourd
