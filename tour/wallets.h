// What the tour does inside a lobby's wallets and promotions. Each is played as it should go, refused and unanswered,
// and what it shows is judged against the ledger. `open` taps it open; it is closed at the end.
#pragma once

#include "records/skins/promotions.h"
#include "tour/Visit.h"

void playWallet(Visit&, const Fn& open);
void playLiveWallet(Visit&, const Fn& open);

// For the treasure box, `open` enters a game, from which the operator then calls the player.
void playBonus(Visit&, const BonusSkin&, const Fn& open);
