// Pictures that explain a game: examples above the text of its rules, and a fan that invites to an empty table.
#pragma once

#include "client/widget/multiplayer/kit.h"

namespace multiplayer {

struct Example {
    std::string name;
    Names pictures;  // keys of the pack
};

struct Shown {
    Extent size{48, 67};  // of a picture
    double pitch = 23;
};

Names cardPictures(const Names& cards);

// Examples side by side, each with its name beneath. Returns how much of the room they take.
double putExamples(Node& into, const Area& room, const std::vector<Example>&, const Shown& = {});
double putPokerHands(Node& into, const Area& room);  // the highest poker hands, in a pack that has their names
double putBulls(Node& into, const Area& room);       // hands of niu niu, with their sums

void putFan(Node& into, const Names& pictures, Extent size, Spot middle);
void putFanOfCards(Node& into, Spot middle, double scale = 0.86);

}  // namespace multiplayer
