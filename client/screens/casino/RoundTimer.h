// Runs the rounds of a game that follows the server's clock: counts the seconds, keeps the round's id, and sends the
// round's requests. `RoundTimer` knows no rules of the game.
//
//     enter ─→ betting ──count 0──→ closed ──result──→ showing ──nextRound──→ between ──init──→ betting
//       ├──────────────────────────────↑                                         ↑
//       └────→ waiting ──────────────────waited, nextRound───────────────────────┘
#pragma once

#include "client/screens/casino/Casino.h"
#include "engine/motion/Signal.h"
#include "engine/motion/Timer.h"
#include "records/tables/TableSpec.h"

#include <optional>

class RoundTimer {
public:
    // The seconds that remain for bets, from then to the result, and while the result is shown. 0: that time is over.
    struct PhaseSeconds {
        int placebet = 0, nomorebet = 0, onresult = 0;
    };
    static PhaseSeconds closingEarly(PhaseSeconds);  // closes two seconds early, so that a last bet is in time

    struct Terms {
        std::string game;                  // "roulette": the actions are "initroulette" and so on
        bool resultUsesInitsGame = false;  // the request for the result names the game by the id in the init reply
        bool pollNamesWallet = false;      // polls name the wallet, as `init` does
        bool quietInit = false;            // no message is shown if the server refuses the next round
        PhaseSeconds (*toClientPhases)(PhaseSeconds) = closingEarly;  // converts the server's phase lengths
        Casino::CanRead readsBet, readsResult;
    };
    enum class State { idle, betting, closed, showing, between, waiting };

    RoundTimer(Casino&, Terms);

    Signal<int> counted;         // the seconds until bets close, down to 0; after a stall some are skipped
    Signal<> closed;             // bets are closed
    Signal<const Json&> polled;  // a poll's reply, unless a bet or a result came between the poll and its reply
    Signal<const Json&> drawn;   // the reply to the request for the result, even a refusal; call `nextRound` afterwards
    Signal<> waited;  // the player entered while a result was shown, and this time is over; call `nextRound` then
    Signal<const Json&> opened;  // the next round has begun; the parameter is its init reply
    Signal<> initFailed;         // the request for the next round has failed, and the timer sends no more
    Signal<> late;               // the result or the next round hasn't come for seconds

    // Joins the round that an init reply describes, without sending a signal; `state` then returns the round's phase.
    // False: the reply describes no round, and the timer stays idle.
    bool enter(const Json& reply);

    State state() const { return state_; }
    int secondsLeft() const { return secondsLeft_; }
    bool confirming() const { return betsUnanswered > 0; }  // the server hasn't replied to `placeBet` yet

    void poll();  // the timer also polls every third second by itself, but never twice at once
    void nextRound();

    // `inRound`: the reply has come before the round's result. If not, the bets in the reply belong to a finished
    // round.
    void placeBet(Json betstakes, std::function<void(const Json& reply, bool inRound)> heard);

    // Tells the player how much the server has accepted. This message goes by itself when bets close, or it would hide
    // the result.
    void showAccepted(Money);

private:
    struct RoundFacts {
        Json id;
        PhaseSeconds phases;
        Json game;  // the game's id in the init reply, which may differ from the lobby's
    };
    std::optional<RoundFacts> roundOf(const Json& reply) const;
    Json roundFields() const;

    void begin(const RoundFacts&, int seconds);
    void waitUntil(State, std::int64_t tick);
    void tick();
    void count(int seconds);
    void noticeDelay();
    void askResult();
    void askInit();
    void initRound(const Json& reply);

    Casino& game;
    const Terms terms;
    Timer ticking;

    State state_ = State::idle;
    RoundFacts round;
    Json lastDrawn;          // the id of the round whose result has come
    std::int64_t until = 0;  // when the state ends, in ticks of `Ticker::elapsed`
    int secondsLeft_ = 0;

    // Counts results, received or failed, and other ends of a round, so that late replies are recognised.
    int results = 0;
    int betsSent = 0, betsUnanswered = 0;
    bool polling = false;
};

// Whether the player's bets, as a poll lists them, still belong to the round in which `confirmed` were made. If one is
// missing, the next round runs already: the client is late, and still has to ask for the result.
bool inSameRound(const tables::Bets& listed, const tables::Bets& confirmed);
