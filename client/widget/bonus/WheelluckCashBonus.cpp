#include "client/widget/bonus/WheelluckCashBonus.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/put.h"
#include "client/widget/Score.h"

#include <algorithm>
#include <cmath>

namespace {

Area aroundWheel(const ClipArt& clip) {
    const auto [wide, high] = clip.size;
    return {bonusArt::centre.x - wide / 2, bonusArt::centre.y - high / 2, wide, high};
}

}  // namespace

WheelluckCashBonus::WheelluckCashBonus(const BonusSkin& skin)
    : TokenBonus(skin, {"initwheel", "spinwheel"}), turning(scope(), everyTick, 0, [this] { turn(); }) {}

Node* WheelluckCashBonus::buildGame(Node& into, const BonusReply& opening) {
    if (opening.arrangement.size() != bonusArt::sectors) return nullptr;
    arrangement = opening.arrangement;
    std::ranges::replace(arrangement, "", "0");

    const auto [x, y] = bonusArt::centre;
    putCentred(into, bonusArt::wheelBack, bonusArt::centre);
    wheel = &into.make<Node>();
    wheel->at(x, y);
    putSectors();
    put(into, bonusArt::wheelFrame, aroundWheel(bonusArt::wheelFrame), scope().clock());
    putCentred(into, bonusArt::glass, {x, y + 4});
    // The check box is added to the pop-up itself. In `into`, the light behind a prize would cover it, but the player
    // can tick the box at any time.
    putQuickStop(*this);
    return &putSpinButton(into);
}

void WheelluckCashBonus::putSectors() {
    std::vector<std::string> amounts;  // the different amounts on the wheel
    const auto colourOf = [&](const std::string& entry) {
        if (entry == "0") return bonusArt::blankColour;
        if (entry == "respin") return bonusArt::respinColour;
        const auto place = std::size_t(std::ranges::find(amounts, entry) - amounts.begin());
        if (place == amounts.size()) amounts.push_back(entry);
        return bonusArt::sectorColours[place % std::size(bonusArt::sectorColours)];
    };
    const auto [wide, radius] = bonusArt::sector;
    for (int i = 0; const std::string& entry : arrangement) {
        Node& slice = wheel->make<Node>();
        slice.rotation(Angle::degrees(-WheelRun::sectorAngle * i++));
        const std::string key = std::string(bonusArt::sectorPrefix).append(colourOf(entry));
        put(slice, Picture{key, bonusArt::pack}, {-wide / 2, -radius, wide, radius});
        if (entry == "respin") continue;

        Node& outwards = slice.make<Node>();
        outwards.rotation(Angle::degrees(-90));
        constexpr Spot middle{bonusArt::prizeRadius, 0};
        if (entry == "0") {
            putCentred(outwards, bonusArt::tryAgain, middle);
            continue;
        }
        auto& amount = outwards.make<Score>(bonusArt::prizeDigits);
        amount.value(numberOf(entry));
        amount.centreAt(middle, bonusArt::tryAgain.size.width - 14);
    }
}

void WheelluckCashBonus::putQuickStop(Node& into) {
    quickStop = &into.make<CheckBox>(langTranslate("quickstop"));
    quickStop->themed(false);
    Button::Look& look = quickStop->look();
    look.up = skinOf(bonusArt::checkBack);
    look.label = styleOf(Caption{.size = fontSize(20)});
    look.gap = 3;
    quickStop->marks() = {skinOf(bonusArt::checkBox), skinOf(bonusArt::tick)};
    quickStop->size(bonusArt::checkBack.size.width, bonusArt::checkBack.size.height);
    quickStop->at(bonusArt::checkAt.x, bonusArt::checkAt.y);
}

Node& WheelluckCashBonus::putSpinButton(Node& into) {
    const Area place = aroundWheel(bonusArt::wheelButton);
    auto& button = into.make<PictureButton>(PictureButton::Pair{});
    button.at(place.x, place.y);
    put(button, bonusArt::wheelButton, {0, 0, place.width, place.height}, scope().clock()).touchable(true);
    button.tapped.connect(scope(), [this] { play(); });
    return button;
}

void WheelluckCashBonus::start() {
    run.start();
    turning.start();
}

void WheelluckCashBonus::halt() {
    run.halt();
    turning.stop();
}

bool WheelluckCashBonus::aimAt(const BonusReply& result) {
    if (result.sector < 1 || result.sector > bonusArt::sectors) return false;
    sector = result.sector - 1;
    type = result.type;
    if (!quickStop->selected()) {
        run.aim(sector);
        return true;
    }
    run.stopAt(sector);
    turn();
    return true;
}

void WheelluckCashBonus::turn() {
    run.tick();
    wheel->rotation(Angle::degrees(run.angle()));
    const int passed = int(run.angle() / WheelRun::sectorAngle);
    ++sincePeg;
    if (passed != std::exchange(peg, passed) && assets.bonusAssetsManager.hasSound("peg")) {
        const double loudness = std::sqrt(std::min(1., std::exchange(sincePeg, 0) / 12.));  // quieter on a fast wheel
        assets.soundManager.playSfx(assets.bonusAssetsManager, "peg", {.loudness = loudness});
    }
    if (run.turning()) return;
    turning.stop();
    const std::string& entry = arrangement[std::size_t(sector)];
    if (type == "lose") return finish(bonusArt::tryAgainBox, "lose");
    if (entry == "respin") return finish(bonusArt::freeSpinBox, "won");
    finish(numberOf(entry));
}
