// The names in the messages between client and game server. docs/protocol/multiplayer.md explains when each message is
// sent, and what it contains.
#pragma once

#include <cstddef>

#include "records/Name.h"

namespace multiplayer {

// Messages from a player's client to the table.
namespace ask {
inline constexpr Name join = "join", ping = "ping", buy = "buy", ready = "ready", act = "act";
inline constexpr Name look = "look";  // requests the table's whole state
inline constexpr Name quit = "quit";  // the player leaves; the server closes the connection when that is done
// The player wants to become the banker; fires a cannon; reports that a shot has hit a fish.
inline constexpr Name bank = "call", shoot = "shoot", hit = "hit";
}  // namespace ask

enum class Presence { playedFor = -1, idle, ready };  // the field `status` of a seat

// Messages from the table to the players.
namespace news {
inline constexpr Name pong = "pong", error = "on_error";

// Codes of `error`: the player's ticket isn't valid any more; the table is full.
inline constexpr Name expired = "reconnect_error", full = "maxuser_allowed";

// About players and money:
inline constexpr Name welcome = "game_init", seated = "user_join", offer = "deposit", joined = "broadcast_join",
                      left = "broadcast_quit", bought = "broadcast_deposit", status = "broadcast_status",
                      refused = "refused", mustQuit = "mustquit", unseated = "unseated";

// About a hand. `next` reports changes for which a game has no other message.
inline constexpr Name begin = "matchbegin", deal = "deal", cards = "send_cards", next = "nextuser", over = "broadcast_over",
                      play = "broadcast_play", pass = "broadcast_pass", laid = "broadcast_laid", move = "broadcast_move",
                      discard = "broadcast_discard", claim = "broadcast_claim", placeBet = "placebet", bet = "broadcast_bet",
                      fold = "broadcast_fold", showdown = "showdown", gate = "gate", shot = "shot";

// Only for dou dizhu, and in the next line only for group bull:
inline constexpr Name nextCall = "broadcast_nextcall", call = "broadcast_call", lord = "broadcast_lord", firstPlay = "broadcast_next";
inline constexpr Name banker = "banker", zoneBet = "bet", noMoreBets = "broadcast_nomorebet", applied = "call";
}  // namespace news

// The actions of a mahjong player. `chow`, `pung`, `kong` and `win` claim another player's discard, and `pass` leaves
// it. In the own turn a player can discard a tile, or use `kong` or `win` with tiles of the own hand.
namespace claims {
inline constexpr Name discard = "discard", pass = "pass", chow = "chow", pung = "pung", kong = "kong", win = "win";
}

// The results of a shot in poker goal. `closed` means that there was no shot.
namespace goals {
inline constexpr Name closed = "none", pass = "pass", goal = "goal", wide = "wide", post = "post";
}

namespace gaple {
enum class Next { plays = 1, passes, ends };  // the field `status` of "nextuser"
}

namespace groupbull {
inline constexpr std::size_t zones = 4;

enum class Phase { waiting = 1, depositing, betting, closed };
// Whether a player may apply to become the banker, or why not.
enum class Call { watches = -1, isBanker, tooPoor, tooMany, hasCalled, mayCall };
// Whether the banker stays the banker, or why not.
enum class After { keeps = 3, matchesUsedUp, bankUsedUp, nobodyBet };
}  // namespace groupbull

}  // namespace multiplayer
