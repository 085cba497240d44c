// A button that shows the chosen item and opens a list to choose another.
#pragma once

#include "engine/ui/List.h"

#include <functional>
#include <memory>
#include <string>
#include <vector>

class Picker : public Control {
public:
    struct Item {
        std::string text;
        Texture icon = {};
        std::string id = {};  // identifies the item for its owner, and for rows that the owner creates
    };
    using ItemRow = List<Item>::ItemRow;
    enum class Opens { callout, upwards, downwards };  // `callout`: downwards, with a gap below the button

    struct Look {
        Opens opens = Opens::downwards;
        std::string button, row;  // style names
        Scroller::Look list;      // the open list
        double gap = 0;           // between rows
        Size leastList = {};      // the list is also at least as wide as the button
        Size largestList = {};    // 0: limited only by the stage
        double iconInset = 10;    // of the chosen item's icon, from the button's left edge
        double iconGap = 10;      // from the icon to the label
        double iconSide = 0;      // the icon is scaled to fit a square of this size; 0: keeps its own size
        // Dims everything beneath the open list, so that controls that it covers in part don't look cut off.
        bool veils = false;

        // Draws column headings above the open list, with the same width.
        double headHeight = 0;
        std::function<void(Node& head, double width)> head = {};
    };

    Picker();
    ~Picker() override;

    Signal<> changed;  // sent when another item is selected, also by items()
    Signal<> opened, closed;

    const Look& look() const;
    Look& look();
    Button& button();    // replaced by `renewButton`, and when the look names another style
    void renewButton();  // creates the button again, after a change of language

    const std::vector<Item>& items() const;
    void items(std::vector<Item>);  // selects the first
    // How to create rows of the open list; by default they show icon and text.
    void makeRowsWith(std::function<std::unique_ptr<ItemRow>()> make);
    int selected() const;  // -1: no item
    void select(int index);
    void open();
    void close();
    bool isOpen() const;
    ListRow* row(int index) const;  // null unless the list is open, and the row is visible

protected:
    const std::type_info& kind() const override { return typeid(Picker); }
    void resetLook() override { look() = {}; }
    void usePlainLook() override;
    Size measure(Size given) const override;
    void layOut() override;
    void hidden() override;

private:
    void placeList();

    struct State;
    std::unique_ptr<State> state;
};
