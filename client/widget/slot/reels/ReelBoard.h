// All columns of a slot: they start together and land one after another, in any order. Where the record says that each
// cell turns alone, every cell is a reel, and a column is what its cells have in common.
#pragma once

#include "client/widget/slot/reels/StripReel.h"
#include "engine/motion/Signal.h"
#include "engine/motion/Timer.h"

#include <set>
#include <vector>

class ReelBoard : public Node {
public:
    ReelBoard(const slots::SlotSpec&, const std::vector<slots::Column>& window);

    struct Stop {
        int column;
        slots::Column result;
        double due;  // seconds from now, at the earliest
        int scattersBefore = 0;
        bool covered = false;                 // lands unseen and unheard
        bool suspense = false;                // turns longer than the others, in a glow
        int row = 0;                          // of a cell that turns alone, with the column's result from that row on
        Name sound = {};                      // in place of the record's
        const slots::RunIn* runIn = nullptr;  // in place of the record's

        slots::Cell cell() const { return {column, row}; }
    };

    Signal<slots::Cell> rests;  // on its result; row 0: a whole column
    Signal<> slows;             // the next to land turns longer than the others

    void spinReels(const std::vector<int>& columns);  // all but the cells that are held
    void hold(slots::Cell cell) { heldCells.insert(cell); }
    bool holds(slots::Cell cell) const { return heldCells.contains(cell); }
    void release() { heldCells.clear(); }
    void spinStop(std::vector<Stop>, Done rested);  // `rested` comes some time after the last of them rests
    void instanceSpinStop();
    bool turns() const { return turning.running(); }
    void stopReels();  // no result came
    void turnInto(slots::Cell cell, const slots::Column& column) { reel(cell).stand(column.from(cell.row)); }  // alone
    void mark(Name code, std::optional<Texture>);  // marks that symbol wherever it is, and no other
    const Reel::Pictures& symbols() const { return pictures; }
    void dress(const slots::Symbol&);  // all symbols with that one's code take its picture
    void freeLook(bool);               // the columns' backs

    void hide(slots::Cell cell, bool on) { reel(cell).hide(rowOn(cell), on); }
    bool hides(slots::Cell cell) const { return reel(cell).hides(rowOn(cell)); }
    void flare(slots::Cell cell, bool on) { reel(cell).flare(rowOn(cell), on); }
    bool flares(slots::Cell cell) const { return reel(cell).flares(rowOn(cell)); }
    void light(std::span<const slots::Cell>);         // lights the ground behind these cells, and no other
    void dimAllBut(const std::vector<slots::Cell>&);  // cells that turn alone, until they spin again
    void undim();
    const std::string& shownAt(slots::Cell cell) const { return reel(cell).shownAt(rowOn(cell)); }
    std::vector<std::vector<std::string>> window() const;  // column by column, as it is drawn now

    Area column(int number) const;
    Area cell(slots::Cell) const;

private:
    Reel& reel(slots::Cell) const;                                                // of a whole column, any of its cells
    int rowOn(slots::Cell cell) const { return spec.grid.cells ? 1 : cell.row; }  // on the cell's reel
    void addReel(slots::Cell, const slots::Column&);
    void sound(const Stop&, const Stop* next) const;  // next: to land; null: it is the last
    void glowOn(const Stop*);                         // null: on none

    const slots::SlotSpec& spec;
    Reel::Pictures pictures;
    std::vector<Reel*> reels;  // column by column
    std::set<slots::Cell> heldCells;
    Node* backs[2] = {};     // of paid spins, of free games
    Node* lights = nullptr;  // before the backs
    Clip* glow = nullptr;
    Timer turning;
    std::vector<Stop> plan;  // of this spin, in the order in which they land
    std::size_t landed = 0;  // how many stops of the plan have landed
};
