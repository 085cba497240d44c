// The rounds of a game that runs on the server's clock: counts the seconds, keeps the round's id, and sends its
// requests. It knows nothing of what is played.
//
//     enter ─→ betting ──count 0──→ closed ──result──→ showing ──nextRound──→ between ──init──→ betting
//       ├──────────────────────────────↑                                         ↑
//       └────→ waiting ──────────────────waited, nextRound───────────────────────┘
#pragma once

#include "client/screens/casino/Casino.h"
#include "engine/motion/Signal.h"
#include "engine/motion/Timer.h"

#include <optional>

class RoundTimer {
public:
    struct Interval {  // seconds
        int placebet = 0, nomorebet = 0, onresult = 0;
    };
    static Interval closingEarly(Interval);  // by two seconds, so that a last bet is still in time

    struct Terms {
        std::string game;                           // "roulette": the actions are "initroulette" and so on
        bool resultUsesInitsGame = false;           // the result's request names the game as the init reply did
        bool pollNamesWallet = false;               // a poll names the wallet, as an init does
        bool quietInit = false;                     // the player isn't told why a next round is refused
        Interval (*lead)(Interval) = closingEarly;  // turns the server's lengths into the client's
        Casino::Reads readsBet, readsResult;
    };
    enum class State { idle, betting, closed, showing, between, waiting };

    RoundTimer(Casino&, Terms);

    Signal<int> counted;         // the seconds left, at last 0; a stall skips some
    Signal<> closed;             // bets are closed
    Signal<const Json&> polled;  // an accepted reply that no bet and no result has overtaken
    Signal<const Json&> drawn;   // the reply to the result's request, good or not; `nextRound` has to follow
    Signal<> waited;             // a round that was over at the entry has ended; `nextRound` has to follow
    Signal<const Json&> opened;  // a next round has begun, by this init reply
    Signal<> initFailed;         // the next round's init has failed, and nothing more is asked for

    // Joins the round that the game's own init reply tells. It signals nothing: `state` tells where the round stands.
    // False: the reply names no round, and the clock stays idle.
    bool enter(const Json& reply);

    State state() const { return state_; }
    int seconds() const { return left; }

    void poll();  // the clock does so every third second by itself; never two at once
    void nextRound();

    // `inRound`: the reply has come before its round's result. Otherwise the bets that it lists are history.
    void placeBet(Json betstakes, std::function<void(const Json& reply, bool inRound)> heard);

private:
    struct RoundFacts {
        Json id;
        Interval interval;
        Json game;  // as the init calls it, which needn't be the lobby's name
    };
    std::optional<RoundFacts> roundOf(const Json& reply) const;
    Json aboutRound() const;

    void begin(const RoundFacts&, int seconds);
    void waitUntil(State, std::int64_t tick);
    void watch();
    void count(int seconds);
    void askResult();
    void askInit();
    void initRound(const Json& reply);

    Casino& game;
    const Terms terms;
    Timer watching;

    State state_ = State::idle;
    RoundFacts round;
    Json lastDrawn;          // the id of the round whose result has come
    std::int64_t until = 0;  // when the state ends, in the ticker's `elapsed`
    int left = 0;

    int results = 0;  // results that have come or failed, and other ends of a round
    int betsSent = 0, betsOut = 0;
    bool polling = false;
};
