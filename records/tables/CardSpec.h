// What only the card tables have: two sides that are dealt cards, and the roads of their past rounds.
#pragma once

#include <array>
#include <optional>
#include <vector>

#include "records/Assets.h"
#include "records/tables/Onlooker.h"

namespace tables {

struct TableSpec;

// Places are a card's middle.
struct CardPlace {
    Spot table, preview = {480, 320};  // where it lies; where the player squeezes it
};

struct CardSide {
    std::string_view       id;           // of the bet that lets the player squeeze its cards
    std::vector<CardPlace> first;        // dealt face down before the bets, to the sides in turn
    CardPlace              third = {};   // if the server has drawn one
    double                 makeRoom = 0;  // how far the first cards move to the right for the third
    double                 afterThird = 0.5;  // seconds after the third card has turned over by itself
};

struct Winner {
    std::string_view id, sound;
    Art              banner = {};
    Spot             lamp = {};  // from there light falls on the field that has won
};

struct CardSpec {
    enum Game { baccarat, dragonTiger } game;  // how its replies read

    std::array<CardSide, 2> sides;
    std::vector<Winner>     winners;
    std::string_view        moveSound, flipSound;
    std::vector<Placed>     emblems = {};
    Caption                 ruleLine = {};
    bool                    showsPoints = false, showsShoe = false;
    bool                    redeals = false;  // after a failed draw; else the cards stay
    bool                    dealsAfterBets = false;
    struct {
        int first = 0, third = 0;
    } squeeze = {};  // seconds, after which cards turn over by themselves; 0: they wait without end
    std::vector<Onlooker>   onlookers = {};
    Art                     beam = {"winner_beam", 240, 320};  // from a winner's lamp at its upper edge's middle
};

// One road of the board. Its cells are 32 x 32.
struct RoadPane {
    Area window;   // on the board
    int  columns;  // how many are in sight
};

struct RoadSign {
    std::string_view name;           // of a winner, or of a pair
    Art              bead, ring = {};  // on the bead road and on the big road
    std::string_view letter = {};    // on the bead
    Spot             by = {};        // a pair's mark, from the bead's corner
};

struct RoadCounter {
    std::string_view label, field;
    std::uint32_t    colour;
    double           number;  // how far right of its label the number stands
};

struct RoadSpec {
    Art                      board;
    std::string_view         list;  // in replies; the counters stand in this name with "_data"
    int                      rows;
    RoadPane                 beads, big;
    std::vector<RoadSign>    winners;  // if an entry names two of them, the first counts
    std::vector<RoadSign>    pairs = {};
    std::vector<RoadCounter> counters = {};
    Art                      tieMark = {"Tie_symbol", 30, 30};
    bool                     onFelt = false;  // the board is of the table's own cloth; else of paper
};

void addAssets(AssetList&, const CardSpec&, const TableSpec&);
void addAssets(AssetList&, const RoadSpec&, const TableSpec&);

}  // namespace tables
