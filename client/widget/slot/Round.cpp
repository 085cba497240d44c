#include "client/widget/slot/Round.h"

void Round::begin(Money stake, Money bet) {
    scope.renew();
    stepScope.renew();
    this->stake = stake;
    this->bet = bet;
    draw = {};
    shown = &draw;
    bonusOwed = winsGoToTotal = inFree = false;
    total = 0;
    awarded = played = 0;
}
