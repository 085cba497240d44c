/*
 * Steps through a fixed list of stakes and shows the current one. Both buttons and the constructor
 * go through `choose`, which wraps the index, updates the text and tells the listeners.
 */
#include "client/widget/poker/StakeSelector.h"

#include "client/widget/poker/barButton.h"
#include "records/skins/styles.h"
#include "records/tables/TableSpec.h"

namespace poker {

StakeSelector::StakeSelector(const BarSpec& spec, const Stakes& stakes) : betArr(stakes.values) {
    const auto [x, y, width, height] = spec.stake;
    put(*this, tables::amountFrame, spec.stakeFrame);
    put(*this, {.key = "bets", .at = {x, y + 3, width, 26}, .size = fontSize(20, 0), .side = Side::Centre});
    betTxt.emplace(*this, Area{x, y + 26, width, height - 30}, 30, 0xffe45c, Side::Centre);

    const auto stepper = [this](const Picture& icon, const Area& at, Fn step) {
        const TouchPictures look{
            .up = icon, .at = {at.x, at.y}, .themed = {at.width, at.height}, .style = styles::BLUE_BUTTON};
        return putBarButton(*this, look, std::move(step));
    };
    minusBtn = stepper(minusIcon, spec.minus, [this] {
        // While `goOn` returns true, minus stops at the lowest stake instead of jumping to the
        // highest. Adding the size less one steps back without going below zero: with five stakes,
        // 2 becomes 6 % 5 = 1, and 0 becomes 4.
        if (!minusTaps.goOn() || betSelect > 0) choose(betSelect + betArr.size() - 1);
    });
    plusBtn = stepper(plusIcon, spec.plus, [this] { choose(betSelect + 1); });
    // Needs `betTxt`, so it comes after the text is made. Nobody can be connected to `changed`
    // yet; an owner has to read the first stake itself.
    choose(stakes.first);
}

void StakeSelector::choose(std::size_t index) {
    // The list of stakes must not be empty, as the index is taken modulo its size.
    betSelect = index % betArr.size();
    betTxt->show(stake());
    changed();
}

void StakeSelector::unlock(bool on) {
    allow(*minusBtn, on);
    allow(*plusBtn, on);
}

}  // namespace poker
