// All reels of a slot. They start together and land one after another, in any order. A reel is a whole column, or a
// single cell where the record says that each cell turns by itself.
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
        int row = 0;                          // of a cell that turns by itself; `result` begins with this row then
        Name sound = {};                      // in place of the record's
        const slots::RunIn* runIn = nullptr;  // in place of the record's

        slots::Cell cell() const { return {column, row}; }
    };

    Signal<slots::Cell> rests;  // sent when a reel rests on its result; row 0: a whole column
    Signal<> slows;             // sent when the next reel to land turns longer than the others

    void spinReels(const std::vector<int>& columns);  // all but the cells that are held
    void hold(slots::Cell cell) { heldCells.insert(cell); }
    bool holds(slots::Cell cell) const { return heldCells.contains(cell); }
    void release() { heldCells.clear(); }
    void spinStop(std::vector<Stop>, Done rested);  // `rested` is called some time after the last reel has come to rest
    void instanceSpinStop();
    bool turns() const { return turning.running(); }
    void stopReels();  // ends a spin that has no result
    // Shows another symbol in one cell. Only for cells that turn by themselves.
    void turnInto(slots::Cell cell, const slots::Column& column) { reel(cell).stand(column.from(cell.row)); }
    void mark(Name code, std::optional<Texture>);  // marks this symbol wherever it is, and no other
    const Reel::Pictures& symbols() const { return pictures; }
    void updatePicture(const slots::Symbol&);  // all symbols with this symbol's code take its picture
    void showFreeBacks(bool);                  // shows the columns' backs of free games or of paid spins

    void hide(slots::Cell cell, bool on) { reel(cell).hide(rowOn(cell), on); }
    bool hides(slots::Cell cell) const { return reel(cell).hides(rowOn(cell)); }
    void flare(slots::Cell cell, bool on) { reel(cell).flare(rowOn(cell), on); }
    bool flares(slots::Cell cell) const { return reel(cell).flares(rowOn(cell)); }
    void light(std::span<const slots::Cell>);         // lights the ground behind these cells, and no other
    void dimAllBut(const std::vector<slots::Cell>&);  // for cells that turn by themselves, until they spin
    void undim();
    const std::string& shownAt(slots::Cell cell) const { return reel(cell).shownAt(rowOn(cell)); }
    std::vector<std::vector<std::string>> window() const;  // column by column, as it is drawn now

    Area column(int number) const;
    Area cell(slots::Cell) const;

private:
    Reel& reel(slots::Cell) const;  // if the reel is a whole column, any of its cells will do
    int rowOn(slots::Cell cell) const { return spec.grid.cells ? 1 : cell.row; }  // the cell's row on its reel
    void addReel(slots::Cell, const slots::Column&);
    void sound(const Stop&, const Stop* next) const;  // next: the next reel to land; null: there is none
    void glowOn(const Stop*);                         // null: no reel glows

    const slots::SlotSpec& spec;
    Reel::Pictures pictures;
    std::vector<Reel*> reels;  // column by column
    std::set<slots::Cell> heldCells;
    Node* backs[2] = {};     // those of paid spins and those of free games
    Node* lights = nullptr;  // in front of the backs
    Clip* glow = nullptr;
    Timer turning;
    std::vector<Stop> plan;  // of this spin, in the order in which they land
    std::size_t landed = 0;  // how many stops of the plan have landed
};
