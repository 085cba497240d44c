// The record of the 4D lottery's screen with a bath hall full of mosaics.
#include "records/fourd/FourDSkin.h"

const fourd::FourDSkin fourd::Tessory_Screen{
    .id = "tessory", .versions = {"5001002"}, .headerLeft = 20, .coinBar = {48, 11}, .coinIcon = {18, 4},
    .ways = {.back = 0xe4d6b8, .headBack = 0x0a5a66, .cellBack = 0xfaf0da, .chosenBack = 0xffcf4a, .gap = 0.5, .margin = 1, .dimmed = 0.9}};
