// All reels of a slot. They start together and stop ("land") one after another, in any order. Usually a reel is a whole
// column. In some slots each cell is a reel of its own.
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
        bool covered = false;   // true: the column is covered, so the reel lands without a sound
        bool suspense = false;  // true: the reel turns longer than the others, in a glow
        int row = 0;            // if the cell has a reel of its own, its row; `result` begins there; 0: a whole column
        Name sound = {};        // replaces the sound in the record
        const slots::RunIn* runIn = nullptr;  // replaces the way of landing in the record

        slots::Cell cell() const { return {column, row}; }
    };

    Signal<slots::Cell> rests;  // sent when a reel rests on its result; row 0: a whole column
    Signal<> suspenseBegins;    // sent when the next reel to land turns longer than the others

    // Starts the reels of these columns. Cells that are held (`hold`) keep their symbols until `release`.
    void spinReels(const std::vector<int>& columns);
    void hold(slots::Cell cell) { heldCells.insert(cell); }
    bool holds(slots::Cell cell) const { return heldCells.contains(cell); }
    void release() { heldCells.clear(); }
    void clipPace(double pace) {
        for (Reel* reel : reels) reel->clipPace(pace);
    }
    void spinStop(std::vector<Stop>, Done rested);  // `rested` is called a moment after the last reel has stopped
    void instanceSpinStop();
    bool turns() const { return turning.running(); }
    void abandonSpin();  // ends a spin for which no result has come
    // Shows another symbol in one cell, which must have a reel of its own.
    void replaceSymbol(slots::Cell cell, const slots::Column& column) { reel(cell).showAtOnce(column.from(cell.row)); }
    void mark(Name code, std::optional<Texture>);  // marks this symbol in all cells, and no other symbol
    const Reel::Pictures& symbols() const { return pictures; }
    void updatePicture(const slots::Symbol&);  // gives a new picture to the symbol with this code
    void showFreeBacks(bool);  // shows the backgrounds of the columns for free games (true) or for paid spins

    void hide(slots::Cell cell, bool on) { reel(cell).hide(rowOn(cell), on); }
    bool hides(slots::Cell cell) const { return reel(cell).hides(rowOn(cell)); }
    void flare(slots::Cell cell, bool on) { reel(cell).flare(rowOn(cell), on); }
    bool flares(slots::Cell cell) const { return reel(cell).flares(rowOn(cell)); }
    void light(std::span<const slots::Cell>);         // lights the background of these cells, and of no others
    void dimAllBut(const std::vector<slots::Cell>&);  // only for cells with reels of their own; lasts until they spin
    void undim();
    const std::string& shownAt(slots::Cell cell) const { return reel(cell).shownAt(rowOn(cell)); }
    // The codes of the symbols that are drawn now, column by column.
    std::vector<std::vector<std::string>> window() const;

    Area column(int number) const;
    Area cell(slots::Cell) const;

private:
    Reel& reel(slots::Cell) const;  // returns the reel to which this cell belongs
    int rowOn(slots::Cell cell) const { return spec.grid.cells ? 1 : cell.row; }  // the row of the cell on its reel
    void addReel(slots::Cell, const slots::Column&);
    void playLandingSound(const Stop&, const Stop* next) const;  // `next`: the next reel to land; null: there is none
    void glowOn(const Stop*);                                    // null: no reel glows

    const slots::SlotSpec& spec;
    Reel::Pictures pictures;
    std::vector<Reel*> reels;  // column by column
    std::set<slots::Cell> heldCells;
    Node* backs[2] = {};     // the backgrounds for paid spins and for free games
    Node* lights = nullptr;  // in front of the backgrounds
    Clip* glow = nullptr;
    Timer turning;
    std::vector<Stop> plan;  // the stops of this spin, in the order in which the reels land
    std::size_t landed = 0;  // how many stops of the plan have landed
};
