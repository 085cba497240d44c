// Plays the pop-ups of a lobby's wallets and promotions. Some of their requests are refused, some get no reply, and
// what they show is compared with the ledger. `open` must open the pop-up, which is closed at the end.
#pragma once

#include "records/skins/promotions.h"
#include "tour/Visit.h"

void playWallet(Visit&, const Fn& open);
void playLiveWallet(Visit&, const Fn& open);

// For the treasure box, `open` enters a game, from which the operator then calls the player.
void playBonus(Visit&, const BonusSkin&, const Fn& open);
