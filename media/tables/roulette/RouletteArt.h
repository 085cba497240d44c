// What the roulettes are made of.
#pragma once

#include "media/tables/TableArt.h"

namespace art::roulette {

// The fields of the numbers.
struct Numbers {
    Hue red{0xf83040, 0xc00c28, 0x640212}, black{0x343a52, 0x151824, 0x040508}, green{0x24c474, 0x08783e, 0x023c1e};
    void (*engraving)(cairo_t* c, const Area& field, int number) = nullptr;
    bool printed = false;  // on the cloth, instead of laid into it
    double aside = 0;      // how far a number stands from the middle of its field
    Hue outside{0x48c88c, 0x128c50, 0x04522e};  // of the fields around them

    const Hue& of(tables::Colour pocket) const { return pocket == tables::Colour::green ? green : pocket == tables::Colour::red ? red : black; }
};

struct Look : TableLook {
    Tones wood;                             // of the wheel, from where light falls to the dark
    Drawing hub;                            // around 0,0, reaching 50 units
    Drawing companion = {};                 // in the left corner of the cloth, reaching 50 units aside and down from its middle, and 112 up
    Numbers numbers = {};
    void (*figured)(Layer& cloth) = nullptr;  // what else is woven into the cloth
    bool lacquered = false;                   // smooth, with teak around the track; false: the wood's grain shows
    std::vector<Look> otherTables = {};     // of a shared game
};

// Each file in games/ has a `Look look()`, in a namespace of its name.
const Look* lookOf(std::string_view id);  // null: it has none

struct Game {
    const tables::TableSpec& spec;
    const tables::WheelSpec& wheel;
    const Look& look;
    Sheetwide cloth = {};  // the cloth with its bets, on which the rules lie, too
};

void drawCloth(cairo_t* c, const Game& game, std::string_view language);
void inscribe(cairo_t* c, const Game& game, std::string_view language);   // the names of the bets alone
void emblems(cairo_t* c, const Game& game);  // in the two corners that no bet takes

void addWheel(Gallery& gallery, const Game& game);
void heartOfWheel(cairo_t* c, const Game& game, Point middle, double radius);  // its hub and numbers, in a metal rim
void addStrip(Gallery& gallery, const Game& game);
void addRules(Gallery& gallery, const Game& game);

}  // namespace art::roulette
