/*
 * Lists one ribbon picture for each value, with keys from "bull/0" to "bull/10".
 */
#include "records/Bulls.h"

std::string bullRibbon(int bull) { return "bull/" + std::to_string(bull); }

void addBullRibbons(AssetList& assets) {
    for (int bull = 0; bull < bullRibbons; ++bull) assets.add(Asset::picture, bullRibbon(bull), bullRibbonSize);
}
