/*
 * Holds the constant tables of bonuses and promotions, and works out which art a bonus pop-up
 * needs. Rows of promotions point to shared bonuses, so bonusOf leads from an id and a lobby's row
 * to one of them, and assetsOf then picks the art by that bonus's kind. Overloads of one helper
 * turn pictures, clips and digits into list entries, which lets a single call take a mixture.
 */
#include "records/skins/promotions.h"

#include <algorithm>

// goldrushBonus and RedPacketBonus have the same id, so an id alone doesn't identify a bonus. A
// row must not hold both, as a search by id would stop at the first.
constexpr BonusSkin WheelBonus{"market_luckwheel", BonusSkin::Kind::wheel, "luckywheel"},
    cashWheelBonus{"market_luckywheelvyd", BonusSkin::Kind::wheel, "cashwheel"},
    crownWheelBonus{"market_luckywheelqev", BonusSkin::Kind::wheel, "royalwheel"},
    goldrushBonus{"market_luckymoney", BonusSkin::Kind::draw, "goldrush", "tokenb"},
    RedPacketBonus{"market_luckymoney", BonusSkin::Kind::draw, "redpacket", "tokenb"},
    CashPrizeBonus{"market_luckydraw", BonusSkin::Kind::draw, "luckydraw", "tokenc"},
    treasureBoxBonus{"market_treasurebox", BonusSkin::Kind::chests, "congratulation"};

namespace {

constexpr const BonusSkin* everyBonus[] = {&WheelBonus,     &cashWheelBonus, &crownWheelBonus, &goldrushBonus,
                                           &RedPacketBonus, &CashPrizeBonus, &treasureBoxBonus};

constexpr ClipArt promotionIcon(std::string_view prefix) { return {prefix, Media::Lobby, 8_fps, {84, 84}}; }

constexpr Promotion luckyWheel{&WheelBonus, promotionIcon("activity/luckyWheel/luckyWheel")};

// The order matters beyond the display: stackedBrandSkins takes the first three entries, which
// leaves out the cash wheel.
constexpr Promotion pellorysRow[] = {
    luckyWheel,
    {&goldrushBonus, promotionIcon("activity/goldRush/etp_animation")},
    {.bonus = &CashPrizeBonus, .icon = promotionIcon("activity/weekBonus/luckyDraw"), .opensItself = true},
    {&cashWheelBonus, promotionIcon("activity/luckywheelvyd/market_luckywheelvyd_")},
};

constexpr Promotion orlentsRow[] = {
    {&RedPacketBonus, promotionIcon("Activity/market_luckymoney")},
    {&crownWheelBonus, promotionIcon("Activity/market_luckywheelqev")},
    {&cashWheelBonus, promotionIcon("Activity/market_luckywheelvyd")},
};

// A reference, not a copy, so its address equals that of WheelBonus.
constexpr const BonusSkin& WheelBonusvintrel = WheelBonus;

constexpr Promotion vintrelsRow[] = {{&WheelBonusvintrel, luckyWheel.icon},
                                     {&RedPacketBonus, promotionIcon("activity/angpow/redpacket")}};

constexpr Promotion still(const BonusSkin& bonus, std::string_view up, std::string_view down) {
    return {.bonus = &bonus, .still = {.up = {up, Media::Lobby, {84, 84}}, .down = down}};
}

constexpr const BonusSkin &WheellucknqBonus = WheelBonus, &AngpaoBonus = RedPacketBonus;
constexpr Promotion personalRow[] = {still(WheellucknqBonus, "activity/zhuanpan", "activity/zhuanpan1"),
                                     still(AngpaoBonus, "activity/hongbao", "activity/hongbao1")};

struct BonusAssets : AssetList {
    void put(const Picture& picture) { add(picture); }
    void put(const ClipArt& clip) { add(Asset::clip, clip.prefix, clip.size); }

    void put(const DigitArt& digits) { addDigits(*this, digits); }

    void putSector(std::string_view colour) {
        add(Asset::picture, std::string(bonusArt::sectorPrefix).append(colour), bonusArt::sector);
    }

    // The fold calls put from left to right, and each argument's type selects the overload.
    template <class... Parts>
    void all(const Parts&... parts) {
        (put(parts), ...);
    }
};

}  // namespace

constexpr std::span<const BonusSkin* const> allBonuses = everyBonus;

constexpr std::span<const Promotion> pelloryPromotions = pellorysRow, orlentPromotions = orlentsRow,
                                     vintrelPromotions = vintrelsRow;

constexpr std::span<const Promotion> personalPromotions = personalRow;

const BonusSkin* bonusOf(std::span<const Promotion> promotions, std::string_view id) {
    // Tested before the row, because no row lists the treasure box.
    if (id == treasureBoxBonus.id) return &treasureBoxBonus;
    // The projection dereferences p.bonus, so each promotion in the row needs a bonus.
    const auto found = std::ranges::find(promotions, id, [](const Promotion& p) { return p.bonus->id; });
    return found == promotions.end() ? nullptr : found->bonus;
}

void addDigits(AssetList& assets, const DigitArt& digits) {
    const std::string prefix(digits.prefix);
    for (char figure = '0'; figure <= '9'; ++figure) assets.add(Asset::picture, prefix + figure, digits.size);
    // The point is half as wide as a digit: for resultDigits, 23 by 78 instead of 46 by 78.
    assets.add(Asset::picture, prefix + "dot", {digits.size.width / 2, digits.size.height});
}

std::vector<Asset> assetsOf(const BonusSkin& bonus) {
    using namespace bonusArt;
    BonusAssets assets;
    // Chests share only the rays with the other kinds, so they return before the common background
    // and boxes are added.
    if (bonus.kind == BonusSkin::Kind::chests) {
        assets.all(chestTitle, chestFooter, leadChest, chest, chestDigits, resultRays);
        return assets.list;
    }
    assets.all(background, logo, requireBox, resultBox, resultTicket, resultRays, tokenBox.picture, resultDigits);
    if (bonus.kind == BonusSkin::Kind::draw) {
        // The pressed picture is just a name in TouchPictures. It takes its size from the raised
        // one.
        assets.all(drawHero, drawButton.up, Picture{drawButton.down, pack, drawButton.up.size});
        return assets.list;
    }
    assets.all(wheelBack, glass, tryAgain, tryAgainBox, freeSpinBox, checkBack, checkBox, tick, wheelFrame, wheelButton,
               prizeDigits);
    // Colours are given out by amount, so any of the eleven may appear, and each is listed.
    for (const std::string_view colour : sectorColours) assets.putSector(colour);
    assets.putSector(blankColour);
    assets.putSector(respinColour);
    return assets.list;
}
