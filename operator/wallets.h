// A player's money lies in the main wallet, in one for each kind of game if he has several, and with outside platforms.
// Each is an account of the ledger.
#pragma once

#include "operator/Action.h"
#include "operator/games.h"

namespace standin {
// The wallets for kinds of games, in the lobby's order.
inline constexpr std::string_view gameWallets[] = {"singleplayer_games", "online_casino", "multiplayer_p2p",
                                                   "online_games", "number_games"};

std::string_view walletOf(const Game& game);

// The wallet that a call is about: that of its game, or one that it names, or else the main one.
std::string_view walletOf(const Player& player, std::string_view module, const Json& fields);

void openWallets(Player& player, const Brand& brand, Ledger& ledger);  // books what a new player finds in his wallets

Money totalBalance(const Player& player, const Ledger& ledger);
Money staked(const Player& player, const Ledger& ledger);  // in all his games, ever

// Replies to the actions "getlist" and "transfer" of the module `thirdparty`.
Json platformWallets(const Player& player, const Context& context);
Json platformTransfer(Player& player, const Json& fields, Context& context);
}  // namespace standin
