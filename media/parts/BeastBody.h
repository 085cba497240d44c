// Beasts who cheer on their hind legs, modelled from the haunches up; each brings its own head.
#pragma once

#include "media/parts/BeastHead.h"

namespace art {

// On a sheet of 300 x 340 units, which they share with what is won at their left; for the other side, mirror the sheet.
struct BeastBody {
    Colour coat, belly, foot;
    double stout = 1;
    Vec left{134, 162, 34}, right{276, 152, 16};  // the paws
    std::function<Colour(Vec place, Colour before)> marks = {};
    Finish fur = finish::fur;
    bool claws = false;
};
inline constexpr Vec neckOfBeast{204, 178, 10};

Mass& beastBody(Sculpture& sculpture, const BeastBody& body);  // its trunk, on a joint at the hips

}  // namespace art
