// A sunny bath hall, laid in small stones.
#include "records/fourd/FourDSkin.h"

const fourd::FourDSkin fourd::Tessory_Screen{
    .id = "tessory", .versions = {"5001002"}, .headerLeft = 20, .coinBar = {48, 11}, .coinIcon = {18, 4},
    .ways = {.back = 0x10626c, .headBack = 0x04303c, .cellBack = 0x0b5660, .chosenBack = 0x9440e0, .gap = 0.5, .margin = 1, .dimmed = 0.9}};
