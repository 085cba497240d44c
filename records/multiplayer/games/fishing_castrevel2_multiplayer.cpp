// Fishing in a sunken banquet hall. Four cannons shoot at fish, and each fish pays a multiple of the shot.
#include "records/multiplayer/Fishing.h"

namespace multiplayer {

namespace fishing {

// Each fish: name, size, how far the tail bends, and how many waves run along the body.
const std::vector<FishPicture> fishPictures{
    {"minnow", {60, 28}, 4, .6},      {"veiltail", {78, 56}, 4, .6}, {"puffer", {72, 66}},         {"seahorse", {56, 88}},
    {"squid", {120, 48}, 3, .8},      {"jellyfish", {84, 108}},      {"eel", {164, 56}, 15, 1.2},  {"swordfish", {184, 72}, 9, .6},
    {"ray", {160, 104}},              {"angler", {134, 104}, 4, .5}, {"nautilus", {112, 92}},      {"crab", {160, 112}},
    {"shark", {236, 118}, 13, .6},    {"narwhal", {260, 116}, 12, .6}, {"dragonturtle", {280, 200}}};

std::string fishPicture(std::string_view name) { return "sea_" + std::string(name) + "_"; }

}  // namespace fishing

static std::vector<Asset> fishingAssets() {
    using namespace fishing;
    AssetList assets;
    for (const FishPicture& fish : fishPictures) assets.add(Asset::clip, fishPicture(fish.name), fish.size);
    assets.addNumbered(Asset::picture, barrelPicture.key, barrels, {double(barrelPicture.width), double(barrelPicture.height)});
    assets.addNumbered(Asset::picture, shotPicture.key, 4, {double(shotPicture.width), double(shotPicture.height)});
    for (const Art& art : {cannonPicture, netPicture, flashPicture, namePicture, pricePicture, chandelierPicture, beamPicture, ripplePicture, glowPicture, bubblePicture, raysPicture}) assets.add(art);
    assets.add(Asset::clip, coinPicture.key, {double(coinPicture.width), double(coinPicture.height)});
    for (const char* sound : {"fishing_shot", "fishing_net", "fishing_catch", "fishing_bigcatch", "fishing_power"}) assets.add(Asset::sound, sound);
    return assets.list;
}

extern const MultiplayerSpec fishing_castrevel2_multiplayer_Screen{
    .id = "fishing_castrevel2_multiplayer",
    .versions = {"3001004", "3001004", "3001006", "5001001"},
    .seats = 4,
    .music = "fishing_bgm",
    .moreAssets = fishingAssets(),
};

}  // namespace multiplayer
