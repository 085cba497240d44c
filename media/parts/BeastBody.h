// Beasts who cheer on their hind legs, modelled from the haunches up; each brings its own head.
#pragma once

#include "media/parts/BeastHead.h"

namespace art {

struct BeastBody {
    Colour coat = white, belly = white, foot = white;
    double stout = 1, turn = -.2;
    Vec neck{204, 178, 0};                          // on a sheet of 300 x 340 units, on the right of what is won
    Vec left{-70, -16, 34}, right{72, -26, 16};     // the paws, from the neck
    Vec leftWay{0, -1, 0}, rightWay{0, -1, 0};      // there their toes point
    double droop = 6;                               // how far the elbows hang
    std::function<Colour(Vec place, Colour before)> marks = {};
    Finish fur = finish::fur;
    bool claws = false;
};
Mass& beastBody(Sculpture& sculpture, const BeastBody& body);  // the trunk, whose joint lies 72 units below the neck

}  // namespace art
