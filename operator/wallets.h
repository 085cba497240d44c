// A player has a main wallet, a wallet on each outside platform, and possibly one for each kind of game. Each wallet is
// an account of the ledger.
#pragma once

#include "operator/Action.h"
#include "operator/games.h"

namespace standin {
// The wallets for kinds of games, in the lobby's order.
inline constexpr std::string_view gameWallets[] = {"singleplayer_games", "online_casino", "multiplayer_p2p",
                                                   "online_games", "number_games"};

std::string_view walletOf(const Game& game);

// The wallet for a call: that of its game, otherwise the one that the call names, otherwise the main wallet. A player
// without wallets for kinds of games always uses the main wallet.
std::string_view walletOf(const Player& player, std::string_view module, const Json& fields);

// Books the first amounts in a new player's wallets.
void openWallets(Player& player, const Brand& brand, Ledger& ledger);

Money totalBalance(const Player& player, const Ledger& ledger);
// The sum of all bets and buy-ins that the player has ever paid.
Money totalStaked(const Player& player, const Ledger& ledger);

// Replies to the actions "getlist" and "transfer" of the module `thirdparty`.
Json platformWallets(const Player& player, const Context& context);
Json platformTransfer(Player& player, const Json& fields, Context& context);
}  // namespace standin
