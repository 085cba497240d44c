// A card's name is said by the server and is the name of its picture.
#pragma once

#include <string>
#include <vector>

// "2S" to "AD": the rank, then the suit (S, H, C or D). Ranks rise, each in its four suits.
std::vector<std::string> allCards();
