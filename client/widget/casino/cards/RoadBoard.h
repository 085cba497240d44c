// A board that slides in from the right and shows who won the past rounds of a card table, in two grids called roads.
// The bead road has a bead for each round. The big road begins a new column whenever the other side wins. A tap opens
// or closes the board, and a drag scrolls a road. The board shows the server's lists, and counts nothing itself.
#pragma once

#include "client/widget/casino/History.h"
#include "rules/cards/roads.h"

#include <span>

class Text;

namespace tables {

class RoadBoard : public History {
public:
    explicit RoadBoard(const RoadSpec&);

    void show(const PastRounds&) override;
    void open() override;
    void close() override;

protected:
    void touched(std::span<const Touch>) override;

private:
    struct Pane {
        const RoadPane& spec;
        Node& layer;  // the part that scrolls
        int overflow = 0;
    };
    struct Drag {
        int finger;
        Pane* pane;  // null: the touch began beside the roads
        double from;
        bool moved = false;
    };

    void putCounters();
    void drawGrid(Pane&, const rules::Road&);
    void drawBeads(const rules::Road&, std::span<const std::vector<std::string>> rounds);
    void drawBigRoad(const rules::Road&);
    const RoadSign& signOf(const rules::RoadCell&) const;
    Drag beginDrag(const Touch&);
    void slide(bool in, double x, double seconds);

    const RoadSpec& spec;
    Pane beads, big;
    std::vector<Text*> counts;
    std::optional<Drag> drag;
    bool historyOpened = false;
};

}  // namespace tables
