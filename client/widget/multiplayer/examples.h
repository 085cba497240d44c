// Functions that add pictures which explain a game: examples above the text of the rules, and a fan of cards or tiles
// on an empty table.
#pragma once

#include "client/widget/multiplayer/tableParts.h"

namespace multiplayer {

struct Example {
    std::string name;
    Names pictures;  // the keys of the pictures in the pack
};

struct ExampleLook {
    Extent size{48, 67};  // the size of each picture
    double pitch = 23;
};

Names cardPictures(const Names& cards);

// Adds examples side by side, each with its name beneath. Returns their height.
double putExamples(Node& into, const Area& room, const std::vector<Example>&, const ExampleLook& = {});
double putPokerHands(Node& into, const Area& room);  // adds the highest poker hands; the pack must have their names
double putBulls(Node& into, const Area& room);       // adds hands of the game niu niu, with their sums

void putFan(Node& into, const Names& pictures, Extent size, Spot middle);
void putFanOfCards(Node& into, Spot middle, double scale = 0.86);

}  // namespace multiplayer
