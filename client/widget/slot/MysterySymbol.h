// Shows the mystery symbol of free games: its announcement, in which a scroll stops on the drawn symbol, and its
// expansion over the reels.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/MysterySpec.h"

#include <optional>

struct Mystery {                          // what one result says about the mystery symbol
    std::string symbol;                   // the symbol that is drawn with free games
    std::optional<slots::Column> scroll;  // the scroll at rest, with `symbol` on top; empty if it can't be shown
    std::optional<slots::Win> expansion;  // the win by the expanded symbol, which fills the columns of these cells
};

// Moves the expansion out of the result's wins, so that only wins by lines and scatters remain.
Mystery decodeMystery(const Json& entry, slots::DrawResult&);

class MysterySymbol {
public:
    MysterySymbol(const Playfield& field, const slots::MysterySpec& spec) : field(field), spec(spec) {}

    void trigger();                                    // the framed scatters move, since they have won free games
    void announce(const Mystery&, Node* below, Done);  // beneath `below`; null: above everything
    // Shows on the bar what the symbol pays, and marks the symbol on the reels. Returns the picture on the bar, or null
    // if the game doesn't have that symbol.
    Image* name(const std::string& symbol, Node& bar);
    void forget();
    void expand(const slots::Win&, Done);  // cell by cell; then every line flashes

private:
    void show(const slots::MysteryAct&, Node& scene);
    void scroll(slots::Column, Node& into, Done);
    const slots::Symbol* kindOf(Name code) const;

    const Playfield field;
    const slots::MysterySpec& spec;
    slots::ReelSpec scrollReel{
        .pitch = {0, spec.scroll.cell.height}, .cell = spec.scroll.cell, .runIn = {5, 1, slots::Landing::glides, 1}};
    const slots::Symbol* drawn = nullptr;
    Node* named = nullptr;  // the symbol's picture on the bar
};
