// The look of a roulette table, and the functions that draw its parts.
#pragma once

#include "media/tables/TableArt.h"

namespace art::roulette {

// The fields of the numbers.
struct Numbers {
    Hue red{0xf83040, 0xc00c28, 0x640212}, black{0x343a52, 0x151824, 0x040508}, green{0x24c474, 0x08783e, 0x023c1e};
    void (*engraving)(cairo_t* c, const Area& field, int number) = nullptr;
    bool printed = false;                       // true: numbers are printed on the cloth; false: they are laid into it
    double aside = 0;                           // how far a number stands to the side of its field's middle
    Hue outside{0x48c88c, 0x128c50, 0x04522e};  // colours of the fields around the numbers

    const Hue& of(tables::Colour pocket) const { return pocket == tables::Colour::green ? green : pocket == tables::Colour::red ? red : black; }
};

struct Look : TableLook {
    Tones wood;                             // colours of the wheel's wood, from light to dark
    Drawing hub;                            // the wheel's hub, drawn around 0,0 and up to 50 units away
    // A figure in the left corner of the cloth, which reaches 50 units to the sides and down from its middle, and 112
    // up.
    Drawing companion = {};
    Numbers numbers = {};
    void (*clothPictures)(Layer& cloth) = nullptr;  // draws further pictures, which are woven into the cloth
    // True: smooth wood, with a ring of teak around the track; false: the wood's grain shows.
    bool lacquered = false;
    std::vector<Look> otherTables = {};     // the looks of a shared game's further tables
};

// Each file in games/ defines `Look look()`, in a namespace with the game's name.
const Look* lookOf(std::string_view id);  // null: the game has no look

struct Game {
    const tables::TableSpec& spec;
    const tables::WheelSpec& wheel;
    const Look& look;
    StageDrawing cloth = {};  // the cloth with its bets, which is also the background of the rules
};

void drawCloth(cairo_t* c, const Game& game, std::string_view language);
void inscribe(cairo_t* c, const Game& game, std::string_view language);  // draws only the names of the bets
void emblems(cairo_t* c, const Game& game);                              // draws ornaments in the two corners without bets

void addWheel(Gallery& gallery, const Game& game);
// Draws the wheel's hub and numbers, in a metal rim.
void heartOfWheel(cairo_t* c, const Game& game, Point middle, double radius);
void addStrip(Gallery& gallery, const Game& game);
void addRules(Gallery& gallery, const Game& game);

}  // namespace art::roulette
