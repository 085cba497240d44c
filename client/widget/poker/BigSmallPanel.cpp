/*
 * Lets the player guess small or big about a single covered card and then shows the outcome.
 * `answer` stores the guess, and `setWinResult` relies on it to tell the chosen thumb from the
 * other, so the answer has to come first.
 */
#include "client/widget/poker/BigSmallPanel.h"

#include "client/global.h"

namespace poker {

namespace {
constexpr Spot hiddenCard[] = {{480, 398}};
}

BigSmallPanel::BigSmallPanel(const PokerSpec& spec)
    : small(put(*this, Placed{thumbDown, {140, 315}})),
      big(put(*this, Placed{thumbUp, {580, 315}})),
      row(make<CardRow>(hiddenCard, spec.cardScale)) {
    put(*this, resultFrame, {350, 494, 260, 64});
    const Caption words{.at = {366, 494, 80, 64}, .size = fontSize(26), .side = Side::Centre};
    showFitted(put(*this, words, ""), words, langTranslate("win"));
    amount.emplace(*this, Area{450, 494, 144, 64}, 38, spec.payTable.amounts, Side::Centre);
}

Json BigSmallPanel::answer(ButtonAct pressed) {
    guessedBig = pressed == ButtonAct::big;
    return guessedBig ? "B" : "S";
}

void BigSmallPanel::setWinResult(const Cards& cards, bool won, Done verdict) {
    (guessedBig ? small : big).alpha(0.25);
    // The verdict is passed on only when the card has had time to turn, so the result isn't given
    // away early.
    row.reveal(cards, [this, won, verdict = std::move(verdict)] {
        // A win makes the card jump and glow; a loss takes the colour out of the thumb that the
        // player chose.
        won ? row.showWinners({true}) : (guessedBig ? big : small).tone({.saturation = -1});
        verdict();
    });
}

}  // namespace poker
