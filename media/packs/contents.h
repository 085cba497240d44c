// The assets of each pack. They come from the records by which the client lays out its screens, so no picture can be
// missing or have a wrong size.
#pragma once

#include "records/Assets.h"
#include "records/Brand.h"
#include "records/skins/promotions.h"

#include <optional>
#include <string_view>
#include <vector>

std::vector<Asset> shippedMedia(const Brand&);  // the files that are shipped with the client
std::vector<Asset> lobbyPack(const Brand&);
std::vector<Asset> bonusPack(const BonusSkin&);
std::vector<Asset> gamePack(std::string_view pack);  // empty: no game has a pack of that name

const std::vector<std::string_view>& tiledGames();  // all games that a lobby may list
Asset tileOf(std::string_view game);
