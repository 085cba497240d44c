// The record of the 4D lottery's screen with a draw studio.
#include "records/fourd/FourDSkin.h"

const fourd::FourDSkin fourd::FourD_Screen{
    .id = "4d", .versions = {"5001003"}, .headerLeft = 30, .coinBar = {34, 11}, .coinIcon = {14, 6}, .ways = {.chosenBack = 0xffcf4a, .gap = -1, .dimmed = 0.5}};
