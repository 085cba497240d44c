/*
 * Deals shuffled dominoes in equal hands, one for each player, and lists tiles by name, which is
 * also how they are shuffled.
 */
#include "operator/multiplayer/dominoes.h"

namespace standin::multiplayer {
std::vector<rules::domino::Tiles> dealTiles(Deal& deal, int each) {
    const auto names = deal.shuffled(namesOf(rules::domino::allTiles()).get<std::vector<std::string>>());
    std::vector<rules::domino::Tiles> hands(deal.players.size());
    // Each player gets a run of consecutive tiles: with 7 each, tiles 0 to 6 go to the first
    // player and 7 to 13 to the second.
    for (int tile = 0; tile < each * deal.count(); ++tile)
        hands[std::size_t(tile / each)].push_back(*rules::domino::tileNamed(names[std::size_t(tile)]));
    return hands;
}

Json namesOf(std::span<const rules::domino::Tile> tiles) {
    Json names = Json::array();
    for (const rules::domino::Tile tile : tiles) names.push_back(nameOf(tile));
    return names;
}
}  // namespace standin::multiplayer
