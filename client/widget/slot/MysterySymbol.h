// The mystery symbol of free games: its announcement with the scroll that draws it, and its expansion over the reels.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/MysterySpec.h"

#include <optional>

struct Mystery {                          // what one result tells of the mystery symbol
    std::string symbol;                   // the symbol that is drawn with free games
    std::optional<slots::Column> scroll;  // at rest with `symbol` on top; none: it can't be shown
    std::optional<slots::Win> expansion;  // the cells name the columns
};

// Takes the expansion out of the result's wins, which are those of lines and scatters then.
Mystery decodeMystery(const Json& entry, slots::DrawResult&);

class MysterySymbol {
public:
    MysterySymbol(const Playfield& field, const slots::MysterySpec& spec) : field(field), spec(spec) {}

    void trigger();                                    // the framed scatters have won free games
    void announce(const Mystery&, Node* below, Done);  // `below` null: above everything
    // Names the symbol on the bar by what it pays, whose picture may be missing, and marks it on the reels.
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
