#include "rules/mahjong/Tile.h"

namespace rules::mahjong {

Tiles fullSet() {
    Tiles all;
    for (Tile tile = 0; tile < tileKinds; ++tile) all.insert(all.end(), isBonus(tile) ? 1 : 4, tile);
    return all;
}

std::string nameOf(Tile tile) {
    static constexpr const char *honours[] = {"east", "south", "west", "north", "red", "green", "white", "joker"},
                                *bonuses[] = {"flower", "season", "animal", "face"};
    if (isDot(tile)) return "dot" + std::to_string(tile + 1);
    if (!isBonus(tile)) return honours[tile - firstWind];
    return bonuses[(tile - firstBonus) / 4] + std::to_string((tile - firstBonus) % 4 + 1);
}

std::optional<Tile> tileNamed(std::string_view name) {
    for (Tile tile = 0; tile < tileKinds; ++tile)
        if (nameOf(tile) == name) return tile;
    return std::nullopt;
}

}  // namespace rules::mahjong
