// The pictures of card tables. Each function adds its pictures under the names in the game's record.
#pragma once

#include "media/paint/Texts.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/TableArt.h"

namespace art::cardTable {

struct Game {
    const tables::TableSpec& spec;
    const tables::CardSpec& cards;
    const tables::RoadSpec& roads;
    const CardLook& look;
    Drawing stage = {};  // room and cloth, which are also the background of the rules

    const Hue& hueOf(std::string_view bet) const;
};

struct BetWords {
    std::string_view id;
    Texts name, wins;
    std::string odds;
};
const BetWords& wordsOfBet(std::string_view id);

void printFields(cairo_t* c, const Game&, std::string_view language);  // draws the fields that are a part of the cloth

void addAreas(Gallery&, const Game&);
void addDeck(Gallery&, const Game&);
void addRoads(Gallery&, const Game&);
void addRules(Gallery&, const Game&);

// Signs on the boards of past rounds, each on 30 x 30 units.
void bead(cairo_t* c, const Game&, const tables::RoadSign&, std::string_view language);
void roadRing(cairo_t* c, const tables::RoadSign&);
void tieMark(cairo_t* c);
void pairMark(cairo_t* c, const tables::RoadSign&);  // drawn on a field of 11 x 11 units

void cutCard(cairo_t* c, double width);

// White words with a dark line around them, in the game's typeface, as large as possible.
void headline(cairo_t* c, const Game&, const std::string& words, std::string_view language, Point middle, double size, double room);

}  // namespace art::cardTable
