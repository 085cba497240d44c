// What the roulettes are made of.
#pragma once

#include "media/tables/TableArt.h"

namespace art::roulette {

struct Look : TableLook {
    Tones wood;                                  // of the wheel, from where light falls to the dark
    std::function<void(Figure& figure)> marker;  // what stands on the winning number, 55 x 55
    std::vector<Look> otherTables = {};          // of a shared game
    Drawing hub = {};                            // as in `RouletteLook`
};

// Each file in games/ has a `Look look()`, in a namespace of its name.
const Look* lookOf(std::string_view id);  // null: it has none

void foot(Figure& marker, const Tones& metal);

struct Game {
    const tables::TableSpec& spec;
    const tables::WheelSpec& wheel;
    const Look& look;
};

void drawCloth(cairo_t* c, const Game& game, std::string_view language);  // with its bets, in places on the stage

void addWheel(Gallery& gallery, const Game& game);
void heartOfWheel(cairo_t* c, const Game& game, Point middle, double radius);  // its hub and numbers, in a metal rim
void addStrip(Gallery& gallery, const Game& game);
void addRules(Gallery& gallery, const Game& game);

}  // namespace art::roulette
