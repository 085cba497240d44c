// What a table on the game server is. One file per game in games/ holds its record; client, stand-in and pack builder
// read it.
#pragma once

#include <vector>

#include "records/Assets.h"
#include "records/PackVersions.h"
#include "records/tables/Onlooker.h"

namespace multiplayer {

struct HostSpec {
    std::string_view id;
    PackVersions     versions = {};
    int              seats = 0;
    int              mostBet = 1;  // `maxbet`, in stakes; a stake is `minbet`
    std::string_view music = {}, background = "background";
    bool             turned = false;  // it is laid out upright, and the device is held so

    std::vector<Spot>  places = {};      // the middles of the seats' plates: the player's own, then in the order of play
    tables::Onlooker   companion = {};   // without a picture nobody sits there
    std::vector<Asset> moreAssets = {};  // that only this game's own code uses

    Extent extent() const { return turned ? Extent{640, 960} : Extent{960, 640}; }
};

const std::vector<const HostSpec*>& all();
const HostSpec*                     find(std::string_view id);  // null for any other

// In stakes.
inline constexpr int leastDeposit = 10, leastBuy = 20, mostBuy = 200, mostAgainstBank = 5;

// ---- What every table has in its pack

constexpr Picture tablePicture(std::string_view key, Extent size, Area slice = {}) { return {key, Media::Game, size, slice}; }

inline constexpr Picture seatPlate = tablePicture("table/seat", {176, 64}), ownPlate = tablePicture("table/own", {176, 64}),
                         emptySeat = tablePicture("table/empty", {72, 72}),
                         clockBar = tablePicture("table/clock", {160, 12}), clockTip = tablePicture("table/clockTip", {36, 36}),
                         alarmClock = tablePicture("table/alarm", {72, 72}),
                         tablePanel = tablePicture("table/panel", {120, 120}, {40, 40, 40, 40}),
                         tableTag = tablePicture("table/tag", {60, 34}, {17, 0, 26, 0}),
                         titleRibbon = tablePicture("table/ribbon", {240, 58}, {90, 0, 60, 0}),
                         incomeBoard = tablePicture("table/income", {236, 136}),
                         glory = tablePicture("table/glory", {440, 280}), winLight = tablePicture("table/light", {300, 180});

inline constexpr int faces = 12;  // a man's and a woman's in turn
inline constexpr Art face = {"table/face#", 64, 64};

enum class Hue { go, stop, calm };
inline constexpr Art hueButtons[] = {{"table/go", 120, 62}, {"table/stop", 120, 62}, {"table/calm", 120, 62}};
inline constexpr Area buttonSlice{36, 0, 48, 0};
inline constexpr Art backButton = {"table/back", 58, 58}, rulesButton = {"table/rules", 58, 58},
                     settingButton = {"table/setting", 58, 58};

inline constexpr std::string_view tableWords = "lang";  // JSON: each key's texts in this order
inline constexpr std::string_view wordOrder[] = {"zh-cn", "eng", "vi", "id", "th"};

namespace sfx {
inline constexpr std::string_view click = "click", deal = "deal", play = "play", chips = "chips", turn = "turn",
                                  hurry = "hurry", won = "won", lost = "lost";
}  // namespace sfx

std::vector<Asset> assetsOf(const HostSpec&);

// ---- For a game's `moreAssets`

inline constexpr Art cardBack = {"cards/back", 110, 154};
std::string          cardPicture(std::string_view name);  // the face of a card such as "AS", as large as `cardBack`
std::vector<Asset>   withCards(std::vector<Asset> own = {});

}  // namespace multiplayer
