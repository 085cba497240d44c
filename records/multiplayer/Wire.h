// What both sides call things on the line of a table. docs/protocol/multiplayer.md says when they come, and with what.
#pragma once

#include <cstddef>

#include "records/Name.h"

namespace multiplayer {

// What a player's client asks of its table.
namespace ask {
inline constexpr Name join = "join", ping = "ping", buy = "buy", ready = "ready", act = "act";
inline constexpr Name look = "look";  // tells him his table anew, and changes nothing
inline constexpr Name bank = "call", shoot = "shoot", hit = "hit";  // to hold the bank; to fire a cannon; to tell a hit
}  // namespace ask

enum class Presence { playedFor = -1, idle, ready };  // `status` of a seat

// Events.
namespace news {
inline constexpr Name pong = "pong", error = "on_error";

// What `error` tells: the player's ticket isn't valid any more, or the table is full.
inline constexpr Name expired = "reconnect_error", full = "maxuser_allowed";

// Of people and money.
inline constexpr Name welcome = "game_init", seated = "user_join", offer = "deposit", joined = "broadcast_join",
                      left = "broadcast_quit", bought = "broadcast_deposit", status = "broadcast_status",
                      refused = "refused", mustQuit = "mustquit", unseated = "unseated";

// Events of a hand. A change for which a game has no event of its own is told as `next`.
inline constexpr Name begin = "matchbegin", deal = "deal", cards = "send_cards", next = "nextuser", over = "broadcast_over",
                      play = "broadcast_play", pass = "broadcast_pass", laid = "broadcast_laid", move = "broadcast_move",
                      discard = "broadcast_discard", claim = "broadcast_claim", placeBet = "placebet", bet = "broadcast_bet",
                      fold = "broadcast_fold", showdown = "showdown", gate = "gate", shot = "shot";

// Events of dou dizhu, and below them those of group bull.
inline constexpr Name nextCall = "broadcast_nextcall", call = "broadcast_call", lord = "broadcast_lord", firstPlay = "broadcast_next";
inline constexpr Name banker = "banker", zoneBet = "bet", noMoreBets = "broadcast_nomorebet", applied = "call";
}  // namespace news

// What a mahjong player does with a tile. All but `discard` answer another player's discard.
namespace claims {
inline constexpr Name discard = "discard", pass = "pass", chow = "chow", pung = "pung", kong = "kong", win = "win";
}

// How a shot at poker goal ended, or that there was none.
namespace goals {
inline constexpr Name closed = "none", pass = "pass", goal = "goal", wide = "wide", post = "post";
}

namespace gaple {
enum class Next { plays = 1, passes, ends };  // `status` of "nextuser"
}

namespace groupbull {
inline constexpr std::size_t zones = 4;

enum class Phase { waiting = 1, depositing, betting, closed };
enum class Call { watches = -1, isBanker, tooPoor, tooMany, hasCalled, mayCall };  // whether one may apply for the bank
enum class After { keeps = 3, matchesUsedUp, bankUsedUp, nobodyBet };              // whether the banker keeps it, or why not
}  // namespace groupbull

}  // namespace multiplayer
