// Shows the mystery symbol of free games. The server draws this symbol, a scroll announces it, and later it expands
// over whole columns and pays once more.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/MysterySpec.h"

#include <optional>

struct Mystery {         // what a reply says about the mystery symbol
    std::string symbol;  // the symbol that was drawn together with the free games
    // The symbols on the scroll, with `symbol` as the one on which it stops; empty: the scroll can't be shown.
    std::optional<slots::Column> scroll;
    // The win by the expanded symbol. The symbol fills each column that has a cell of this win.
    std::optional<slots::Win> expansion;
};

// Reads the reply, and moves the win of the expanded symbol out of the result's other wins, so that only wins by lines
// and scatters remain.
Mystery decodeMystery(const Json& entry, slots::DrawResult&);

class MysterySymbol {
public:
    MysterySymbol(const Playfield& field, const slots::MysterySpec& spec) : field(field), spec(spec) {}

    void playScatterClips();                           // plays the clips of the scatters that have won the free games
    void announce(const Mystery&, Node* below, Done);  // shows the announcement beneath `below`; null: above everything
    // Shows on the bar of free games what the symbol pays, and marks the symbol on the reels. Returns the picture on
    // the bar, or null if the game doesn't have that symbol.
    Image* showOnBar(const std::string& symbol, Node& bar);
    void forget();
    void expand(const slots::Win&, Done);  // expands the symbol cell by cell; then every line flashes

private:
    void show(const slots::MysteryPart&, Node& scene);
    void scroll(slots::Column, Node& into, Done);
    const slots::Symbol* findSymbol(Name code) const;

    const Playfield field;
    const slots::MysterySpec& spec;
    slots::ReelSpec scrollReel{
        .pitch = {0, spec.scroll.cell.height}, .cell = spec.scroll.cell, .runIn = {5, 1, slots::Landing::glides, 1}};
    const slots::Symbol* currentSymbol = nullptr;
    Node* barPicture = nullptr;  // the symbol's picture on the bar
};
