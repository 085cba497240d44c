#include "client/widget/poker/StakeSelector.h"

#include "engine/display/Stage.h"
#include "records/skins/styles.h"
#include "records/tables/TableSpec.h"

#include <algorithm>

namespace poker {

StakeSelector::StakeSelector(const BarSpec& spec, std::vector<Money> ladder, Money usual) : betArr(std::move(ladder)) {
    const auto [x, y, width, height] = spec.stake;
    put(*this, tables::amountFrame, spec.stakeFrame);
    put(*this, {.key = "bets", .at = {x, y + 3, width, 26}, .size = fontSize(20, 0), .side = Side::Centre});
    betTxt.emplace(*this, Area{x, y + 26, width, height - 30}, 30, 0xffe45c, Side::Centre);

    const auto stepper = [this](const Picture& icon, const Area& at, std::size_t by) {
        const TouchPictures look{
            .up = icon, .at = {at.x, at.y}, .themed = {at.width, at.height}, .style = styles::BLUE_BUTTON};
        return &putButton(*this, look, [this, by] { choose(betSelect + by); });
    };
    minusBtn = stepper(minusIcon, spec.minus, betArr.size() - 1);
    plusBtn = stepper(plusIcon, spec.plus, 1);
    choose(std::size_t(std::ranges::find(betArr, usual) - betArr.begin()));
}

void StakeSelector::choose(std::size_t index) {
    betSelect = index % betArr.size();
    // The next tap on MINUS would choose the highest stake. A player who taps until he has the lowest mustn't pay it.
    if (betSelect == 0 && stage()) stage()->treatAsNew(*minusBtn);
    betTxt->show(stake());
    changed();
}

void StakeSelector::unlock(bool on) {
    allow(*minusBtn, on);
    allow(*plusBtn, on);
}

}  // namespace poker
