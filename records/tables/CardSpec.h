// The parts of a record that only card tables have: two sides that are dealt cards, and the roads of past rounds.
#pragma once

#include <array>
#include <optional>
#include <vector>

#include "records/Assets.h"
#include "records/tables/Onlooker.h"

namespace tables {

struct TableSpec;

// Both places are those of a card's middle.
struct CardPlace {
    Spot table, preview = {480, 320};  // on the table; and while the player squeezes the card
};

struct CardSide {
    std::string_view       id;                // the id of the bet that lets the player squeeze this side's cards
    std::vector<CardPlace> first;             // the cards that both sides get in every round, in turn
    CardPlace              third = {};        // used only if the server has drawn a third card
    double                 roomForThird = 0;  // how far `first` moves to the right, or to the left if negative
    double                 afterThird = 0.5;  // the pause after the third card has turned over by itself, in seconds
};

struct Winner {
    std::string_view id, sound;
    Art              banner = {};
    Spot             lamp = {};  // from here, light falls on the field that has won
};

struct CardSpec {
    enum Game { baccarat, dragonTiger } game;  // determines how the server's replies are read

    std::array<CardSide, 2> sides;
    std::vector<Winner>     winners;
    std::string_view        moveSound, flipSound;
    std::vector<Placed>     emblems = {};
    Caption                 ruleLine = {};
    bool                    showsPoints = false, showsShoe = false;
    // After a failed draw, true: new cards are dealt; false: the old ones stay.
    bool                    redeals = false;
    bool                    dealsAfterBets = false;
    struct {
        int first = 0, third = 0;
    } squeeze = {};  // the seconds after which cards turn over by themselves; 0: never
    std::vector<Onlooker>   onlookers = {};
    // The middle of the beam's upper edge lies on the winner's lamp.
    Art                     beam = {"winner_beam", 240, 320};
};

// One road of the board, with cells of 32 x 32 units.
struct RoadPane {
    Area window;   // the road's place on the board
    int  columns;  // the number of columns that are visible
};

struct RoadSign {
    std::string_view name;             // the name of a winner or of a pair
    Art              bead, ring = {};  // the signs on the bead road and on the big road
    std::string_view letter = {};      // the letter on the bead
    Spot             by = {};          // the place of a pair's mark, counted from the bead's corner
};

struct RoadCounter {
    std::string_view label, field;
    std::string_view outcome;  // which rounds it counts; empty: all
    std::uint32_t    colour;
    double           number;  // the distance from the label to the number
};

struct RoadSpec {
    Art                      board;
    // The name of the list in replies. A table for one player has its counters in a field with this name and "_data".
    std::string_view         list;
    int                      rows;
    RoadPane                 beads, big;
    std::vector<RoadSign>    winners;  // if an entry names two winners, the first of this list counts
    std::vector<RoadSign>    pairs = {};
    std::vector<RoadCounter> counters = {};
    Art                      tieMark = {"Tie_symbol", 30, 30};
    bool                     onFelt = false;  // true: the board is made of the table's own cloth; false: of paper
};

void addAssets(AssetList&, const CardSpec&, const TableSpec&);
void addAssets(AssetList&, const RoadSpec&, const TableSpec&);

}  // namespace tables
