/*
 * Builds the 52 names with the suits as the inner loop; ten is "T", so each name has two
 * characters.
 */
#include "records/Cards.h"

std::vector<std::string> allCards() {
    std::vector<std::string> cards;
    for (const char rank : {'2', '3', '4', '5', '6', '7', '8', '9', 'T', 'J', 'Q', 'K', 'A'}) {
        for (const char suit : {'S', 'H', 'C', 'D'}) cards.push_back({rank, suit});
    }
    return cards;
}
