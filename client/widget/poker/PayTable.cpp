/*
 * Draws the pay table and keeps its figures and lights in step with the stake and the hand.
 * `setOdds` computes the amounts, `setPayline` lights a row steadily, and `setWinResult` makes the
 * winning lights blink. Blinking has no end of its own: `restartGame` stops it and brings the
 * table back to the state before a deal.
 */
#include "client/widget/poker/PayTable.h"

#include <algorithm>

namespace poker {

// The pays are copied, but the layout is only referred to, so the `PokerSpec` must outlive the
// table. It needs an area in `spec.rows` for each entry of `pays`.
PayTable::PayTable(const PokerSpec& game, const std::vector<Pays>& pays) : spec(game.payTable), pays(pays) {
    touchable(false);
    for (std::size_t i = 0; i < pays.size(); ++i)
        rows.push_back({put(lights, rowLight, spec.rows[i]), putNamed("pay_" + pays[i].hand, spec.rows[i])});
    if (spec.figures) {
        total = putNamed("totalbets", spec.figures->total);
        const auto [x, y, width, height] = spec.figures->win;
        const auto [wide, high] = winBoard.size;
        // The board keeps its own size and is centred on the area: one of 100 by 40 in an area of
        // 120 by 50 is moved by 10 and 5.
        winLight = &put(lights, Placed{winBoard, {x + (width - wide) / 2, y + (height - high) / 2}});
        win = putNamed("win", spec.figures->win, 36);
    }
    if (game.bonus) putBonuses(*game.bonus);
}

AmountText PayTable::putNamed(std::string_view name, const Area& at, int size) {
    constexpr double margin = 12;
    // The amount gets a width in proportion to its font size, and the name gets the rest. At size
    // 23 in an area 300 wide, that is 108.1 for the amount and 300 - 24 - 108.1 = 167.9 for the
    // name.
    const double amountWidth = 4.7 * size, nameWidth = at.width - 2 * margin - amountWidth;
    shrinkToBox(put(names, {.key = name,
                            .at = {at.x + margin, at.y, nameWidth, at.height},
                            .size = fontSize(21, 0, 0, 0),
                            .colour = spec.names}));
    return {amounts, {at.x + margin + nameWidth, at.y, amountWidth, at.height}, size, spec.amounts, Side::Right};
}

void PayTable::putBonuses(const BonusSpec& bonus) {
    shrinkToBox(put(names, {.key = "fulbonus", .at = bonus.title, .size = fontSize(23), .side = Side::Centre}));
    bonusRank = &put(
        amounts, {.at = bonus.rank, .size = {22}, .colour = spec.names, .side = Side::Centre, .font = "chineseFont"});
    for (const Area& at : bonus.lights) {
        const auto [width, height] = bonusLight.size;
        bonuses.push_back(
            {put(lights, Placed{bonusLight, {at.x, at.y + (at.height - height) / 2}}),
             {amounts, {at.x + width, at.y, at.width - width - 12, at.height}, 23, spec.amounts, Side::Right}});
    }
}

void PayTable::setOdds(Money stake, std::size_t stakesPaid) {
    // Before any stake is paid, the rows show the pay for one. A hand that pays 5 times shows 50
    // at a stake of 10, and 150 with three stakes paid, while the total below is 0 and 30.
    for (std::size_t i = 0; i < rows.size(); ++i)
        rows[i].amount.show(pays[i].times * stake * std::max<Money>(1, Money(stakesPaid)));
    for (std::size_t i = 0; i < bonuses.size(); ++i) {
        bonuses[i].light.visible(i + 1 == stakesPaid);
        // There may be fewer bonuses than boxes, or none yet; the remaining boxes keep what they
        // show.
        if (i < bonusTimes.size()) bonuses[i].amount.show(bonusTimes[i] * stake);
    }
    setTotalBetAmount(stake * Money(stakesPaid));
}

void PayTable::setBonuses(std::vector<Money> times) {
    // An empty list leaves the former bonuses in force.
    if (!times.empty()) bonusTimes = std::move(times);
}

void PayTable::showBonusRank(std::string_view rank) {
    const std::string one(rank.empty() ? "?" : rank);
    if (bonusRank) bonusRank->text(one + "  " + one + "  " + one);
}

void PayTable::setPayline(std::size_t row) {
    for (std::size_t i = 0; i < rows.size(); ++i) {
        // Row 0 matches no index, so it turns all lights off.
        rows[i].light.visible(i + 1 == row);
        rows[i].light.alpha(0.6);
    }
}

void PayTable::setWinResult(std::size_t row, std::size_t bonus) {
    // This must come before the blinking, as it hides the other rows and dims each light to 0.6.
    setPayline(row);
    if (row >= 1 && row <= rows.size()) blink(rows[row - 1].light);
    if (bonus >= 1 && bonus <= bonuses.size()) blink(bonuses[bonus - 1].light);
}

void PayTable::blink(Node& light) {
    light.visible(true);
    light.alpha(1);
    scope().clock().tween(light, 0.4, {{Property::alpha, 0.45}}, {.ease = sineInOut, .repeat = -1, .back = true});
}

std::size_t PayTable::litRow() const {
    const auto lit = std::ranges::find_if(rows, [](const Row& row) { return row.light.visible(); });
    // Turns the index into a row counted from 1, which leaves 0 free for "none".
    return lit == rows.end() ? 0 : std::size_t(lit - rows.begin()) + 1;
}

void PayTable::setTotalBetAmount(Money amount) {
    if (total) total->show(amount);
}

void PayTable::setWinAmount(Money amount) {
    if (!win) return;
    win->show(amount);
    winLight->visible(amount > 0);
}

void PayTable::restartGame(Money stake) {
    // Stops the blinking first, or it would go on changing the opacity that is set below.
    scope().clock().purge();
    // `setPayline` restores only the lights of the rows, so a bonus light caught in mid-blink is
    // made opaque here.
    for (const Row& bonus : bonuses) bonus.light.alpha(1);
    setOdds(stake, 0);
    setPayline(0);
    setWinAmount(0);
    showBonusRank("");
}

}  // namespace poker
