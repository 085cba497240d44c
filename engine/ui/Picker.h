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
        std::string id = {};  // by which its owner, and rows of the owner's making, know it
    };
    using Row = List<Item>::Row;
    enum class Opens { callout, upwards, downwards };

    struct Look {
        Opens opens = Opens::downwards;
        std::string button, row;  // style names
        Scroller::Look list;      // the open list
        double gap = 0;           // between rows
        Size leastList = {};      // it is at least as wide as the button
        Size largestList = {};    // 0: what the stage has room for
        double iconInset = 10;    // of the chosen item's icon, from the button's left edge
        double iconGap = 10;      // from the icon to the label
        double iconSide = 0;      // of the square that it is fitted into; 0: its own size
        bool veils = false;       // all beneath the open list is dimmed, so that nothing looks cut in two

        // What stands on top of the open list, as wide as that: the heads of its columns.
        double headHeight = 0;
        std::function<void(Node& head, double width)> head = {};
    };

    Picker();
    ~Picker() override;

    Signal<> changed;  // whenever another item is selected, new items included
    Signal<> opened, closed;

    const Look& look() const;
    Look& look();
    Button& button();    // another one after `renewButton`, or once the look names another style
    void renewButton();  // styled anew, after a change of language

    const std::vector<Item>& items() const;
    void items(std::vector<Item>);                          // selects the first
    void rows(std::function<std::unique_ptr<Row>()> make);  // of the open list; the usual ones show icon and text
    int selected() const;                                   // -1: none
    void select(int index);
    void open();
    void close();
    bool isOpen() const;
    ListRow* row(int index) const;  // while it is open

protected:
    const std::type_info& kind() const override { return typeid(Picker); }
    void resetLook() override { look() = {}; }
    void plain() override;
    Size measure(Size given) const override;
    void layOut() override;
    void hidden() override;

private:
    void placeList();

    struct State;
    std::unique_ptr<State> state;
};
