// What each pack holds, by the records that the screens are laid out by: no key can be missing and no size wrong.
#pragma once

#include "records/Assets.h"
#include "records/Brand.h"
#include "records/skins/promotions.h"

#include <optional>
#include <string_view>
#include <vector>

std::vector<Asset> shippedMedia(const Brand&);  // what comes with the client
std::vector<Asset> lobbyPack(const Brand&);
std::vector<Asset> bonusPack(const BonusSkin&);
std::vector<Asset> gamePack(std::string_view pack);  // empty: no game has it

const std::vector<std::string_view>& tiledGames();  // all that a lobby may list
Asset tileOf(std::string_view game);
