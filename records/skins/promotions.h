// The promotions that lobbies offer, and the looks of the pop-ups in which players take part.
#pragma once

#include <span>
#include <vector>

#include "records/Assets.h"
#include "records/skins/Picture.h"

struct BonusSkin {
    enum class Kind { wheel, draw, chests };

    std::string_view id;  // the id in the lobby's `market` list, and of the promotion's pack and requests
    Kind             kind;
    std::string_view title;            // a key of the language file
    std::string_view token = "token";  // the field of a reply that says how often the player can still take part
};

struct Promotion {
    const BonusSkin* bonus = nullptr;
    ClipArt          icon = {};
    bool             opensItself = false;  // whether it opens with the lobby, if the login's reply contains "showlist"
    TouchPictures    still = {};           // a still picture instead of the icon
};

extern const BonusSkin WheelBonus, cashWheelBonus, crownWheelBonus, goldrushBonus, RedPacketBonus, CashPrizeBonus,
    treasureBoxBonus;

extern const std::span<const BonusSkin* const> allBonuses;

// In the order in which the lobby shows them. Other brands with Pellory's lobby offer only the first three.
extern const std::span<const Promotion> pelloryPromotions, orlentPromotions, vintrelPromotions;
extern const std::span<const Promotion> personalPromotions;

// The pop-up of the promotion with that id. Null if the lobby has no such promotion; every lobby has the treasure box.
const BonusSkin* bonusOf(std::span<const Promotion>, std::string_view id);

std::vector<Asset> assetsOf(const BonusSkin&);  // without the sounds

// Pictures of digits. The key is the prefix and the digit, or "dot" for the decimal point.
struct DigitArt {
    std::string_view prefix;
    Media            pack;
    Extent           size;
    double           gap = 0;
};

void addDigits(AssetList&, const DigitArt&);

// The pictures of the pop-ups, and their places, which are counted from the pop-up's corner.
namespace bonusArt {

inline constexpr Media  pack = Media::Bonus;
inline constexpr Extent size{860, 540};

inline constexpr TouchPictures close{{"closeBtn", Media::Default, {54, 54}}, "closeBtn_down", {818, -12}};

// Parts that both wheels and lucky draws have:
inline constexpr Spot    centre{297, 305};
inline constexpr Area    hall{10, 10, 566, 520};  // the area within the frame, beside the list of winners
inline constexpr Picture background{"wheelBonus_bg", pack, size}, logo{"wheelBonus_logo", pack, {440, 110}},
    requireBox{"requireBox", pack, {380, 170}}, resultBox{"resultBox", pack, {552, 440}},
    resultTicket{"resultTicket", pack, {350, 112}}, resultRays{"resultRays", pack, {700, 700}};
inline constexpr Placed   tokenBox{{"tokenBox", pack, {150, 62}}, {16, 466}};
inline constexpr DigitArt resultDigits{"resultNum/num_", pack, {46, 78}};
inline constexpr Area     winners{590, 80, 240, 44};  // the first row of the list of winners
inline constexpr int      winnerRows = 10;

// Parts of the wheel:
inline constexpr int     sectors = 15;
inline constexpr Picture wheelBack{"wheel_bg", pack, {470, 470}}, glass{"wheelGlass", pack, {410, 410}},
    tryAgain{"prize_tryAgain", pack, {116, 44}}, tryAgainBox{"tryAgainBox", pack, {380, 170}},
    freeSpinBox{"freeSpinBox", pack, {380, 170}};
inline constexpr Picture  checkBack{"bg", pack, {176, 48}}, checkBox{"tickbg", pack, {30, 30}}, tick{"tick", pack, {30, 30}};
inline constexpr Spot     checkAt{402, 478};
inline constexpr Extent   sector{90, 205};
inline constexpr double   prizeRadius = 131;  // from the hub to the middle of the text on a sector
inline constexpr ClipArt  wheelFrame{"wheelFrame_", pack, 6_fps, {480, 480}},
    wheelButton{"wheelBtn_", pack, 12_fps, {132, 132}};
inline constexpr DigitArt prizeDigits{.prefix = "prizeNum/pNum_", .pack = pack, .size = {20, 32}, .gap = -1};

// The colours of the sectors. Sectors with the same amount have the same colour. Each new amount gets the next colour.
inline constexpr std::string_view sectorColours[] = {"green",   "blue", "purple", "orange",     "lightGreen", "lightBlue",
                                                     "darkred", "pink", "yellow", "darkPurple", "white"};
inline constexpr std::string_view sectorPrefix = "prizeBg_", blankColour = "brown", respinColour = "red";

// Parts of a draw:
inline constexpr ClipArt       drawHero{"drawHero_", pack, 8_fps, {400, 370}};
inline constexpr TouchPictures drawButton{{"drawBtn", pack, {260, 76}}, "drawBtn_down", {184, 450}};

// Parts of the treasure box:
inline constexpr Picture  chestTitle{"congras", pack, {620, 120}}, chestFooter{"openChestChange", pack, {620, 48}},
    leadChest{"chestBox/goldChestGrey", pack, {252, 232}};
inline constexpr ClipArt  chest{"chestBox/goldChest_", pack, 12_fps, leadChest.size};
inline constexpr Area     chestTouch{58, 82, 144, 147};
inline constexpr DigitArt chestDigits{"num/num_0", pack, {28, 46}};

}  // namespace bonusArt
