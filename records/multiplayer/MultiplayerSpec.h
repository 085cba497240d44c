// The record of a table on the game server. Each game has a file in games/ with its record, which the client, the
// stand-in and the pack builder read.
#pragma once

#include <vector>

#include "records/Assets.h"
#include "records/PackVersions.h"
#include "records/tables/Onlooker.h"

namespace multiplayer {

struct MultiplayerSpec {
    std::string_view id;
    PackVersions     versions = {};
    int              seats = 0;
    int              mostBet = 1;  // the highest bet (`maxbet`), as a multiple of the stake (`minbet`)
    std::string_view music = {}, background = "background";
    bool             turned = false;  // true: the table is laid out upright, for a device that is held upright

    // The middles of the seats' plates: first the player's own, then the others in the order of play.
    std::vector<Spot>  places = {};
    tables::Onlooker   companion = {};   // a figure that watches beside the table; without a picture there is none
    std::vector<Asset> moreAssets = {};  // assets that only this game's own code uses

    Extent extent() const { return turned ? Extent{640, 960} : Extent{960, 640}; }
};

const std::vector<const MultiplayerSpec*>& all();
const MultiplayerSpec*                     find(std::string_view id);  // null if there is no such game

// Amounts of money, as multiples of the table's stake.
inline constexpr int leastDeposit = 10, leastBuy = 20, mostBuy = 200, mostAgainstBank = 5;

// ---- Pictures that every table needs

constexpr Picture tablePicture(std::string_view key, Extent size, Area slice = {}) { return {key, Media::Game, size, slice}; }

inline constexpr Picture seatPlate = tablePicture("table/seat", {176, 64}), ownPlate = tablePicture("table/own", {176, 64}),
                         emptySeat = tablePicture("table/empty", {72, 72}),
                         clockBar = tablePicture("table/clock", {160, 12}), clockTip = tablePicture("table/clockTip", {36, 36}),
                         alarmClock = tablePicture("table/alarm", {72, 72}),
                         tablePanel = tablePicture("table/panel", {120, 120}, {40, 40, 40, 40}),
                         tableTag = tablePicture("table/tag", {60, 34}, {17, 0, 26, 0}),
                         titleRibbon = tablePicture("table/ribbon", {240, 58}, {90, 0, 60, 0}),
                         incomeBoard = tablePicture("table/income", {236, 136}),
                         triumphRays = tablePicture("table/glory", {440, 280}), winLight = tablePicture("table/light", {300, 180});

inline constexpr int faces = 12;  // the number of portraits; men and women take turns
inline constexpr Art face = {"table/face#", 64, 64};

enum class Hue { go, stop, calm };
inline constexpr Art hueButtons[] = {{"table/go", 120, 62}, {"table/stop", 120, 62}, {"table/calm", 120, 62}};
inline constexpr Area buttonSlice{36, 0, 48, 0};
inline constexpr Art backButton = {"table/back", 58, 58}, rulesButton = {"table/rules", 58, 58},
                     settingButton = {"table/setting", 58, 58};

// A JSON file with the texts of each key, in the order of `wordOrder`.
inline constexpr std::string_view tableWords = "lang";
inline constexpr std::string_view wordOrder[] = {"zh-cn", "eng", "vi", "id", "th"};

namespace sfx {
inline constexpr std::string_view click = "click", deal = "deal", play = "play", chips = "chips", turn = "turn",
                                  hurry = "hurry", won = "won", lost = "lost";
}  // namespace sfx

std::vector<Asset> assetsOf(const MultiplayerSpec&);

// ---- Helpers for `moreAssets`

inline constexpr Art cardBack = {"cards/back", 110, 154};
// The key of the face of a card such as "AS"; faces have the same size as `cardBack`.
std::string          cardPicture(std::string_view name);
std::vector<Asset>   withCards(std::vector<Asset> own = {});

}  // namespace multiplayer
