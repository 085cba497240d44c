// Functions that play the pop-ups of a lobby's wallets and promotions. Some requests are refused, some get no reply,
// and the amounts on the screen are compared with the stand-in's ledger. `open` must open the pop-up, which is closed
// at the end.
#pragma once

#include "records/skins/promotions.h"
#include "tour/Visit.h"

void playWallet(Visit&, const Fn& open);
void playLiveWallet(Visit&, const Fn& open);

// The treasure box doesn't open from the lobby. For it, `open` must enter a game, and the operator then calls the
// player from the game to the box.
void playBonus(Visit&, const BonusSkin&, const Fn& open);
