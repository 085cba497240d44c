#include "client/widget/poker/BigSmallPanel.h"

namespace poker {

namespace {
constexpr Spot hiddenCard[] = {{480, 398}};
}

BigSmallPanel::BigSmallPanel(const PokerSpec& spec)
    : small(put(*this, Placed{smallHand, {140, 315}})),
      big(put(*this, Placed{bigHand, {580, 315}})),
      row(make<CardRow>(hiddenCard, spec.cardScale)) {
    put(*this, resultFrame, {350, 494, 260, 64});
    amount.emplace(*this, Area{366, 494, 228, 64}, 38, spec.payTable.amounts, Side::Centre);
}

Json BigSmallPanel::response(Do pressed) {
    calledBig = pressed == Do::big;
    return calledBig ? "B" : "S";
}

void BigSmallPanel::setWinResult(const Cards& cards, bool won, Done verdict) {
    (calledBig ? small : big).alpha(0.25);
    row.reveal(cards, [this, won, verdict = std::move(verdict)] {
        won ? row.showWinners({true}) : (calledBig ? big : small).tone({.saturation = -1});
        verdict();
    });
}

}  // namespace poker
