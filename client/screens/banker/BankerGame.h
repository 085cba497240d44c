// The part of a banker's table that differs between blackjack and dominoes. `BankerTable` runs the round and calls
// these functions at each step.
#pragma once

#include "client/global.h"
#include "client/widget/banker/Box.h"
#include "client/widget/messages.h"

namespace banker {

class BankerGame {
public:
    struct Table {
        Node& cloth;
        Clock& clock;  // the clock by which the table waits
        const BetContext& context;
    };

    virtual ~BankerGame() = default;

    std::vector<std::string> playerList;  // the hands of the round, in the order of play
    Signal<Name, Money> raised;           // the bet on a hand has grown by this amount

    virtual Box& box(Name id) = 0;

    // Both store the contents of a reply. False: something is missing, and nothing has been stored.
    virtual bool decode(const Json& reply, ButtonAct asked, Name hand) = 0;
    virtual bool decodeDraw(const Json& reply) = 0;

    virtual std::vector<ButtonAct> offered(Name hand) const = 0;  // the possible moves; empty: the hand is finished
    virtual void beginTurn(Name hand) = 0;                        // before each decision of the hand
    virtual void endTurn(Name hand) = 0;

    // The fields of a move's request, without the hand's name. Empty: the move isn't possible now, and a message says
    // why.
    virtual std::optional<Json> requestFields(ButtonAct, Name hand, Money balance) = 0;

    // Each of these starts an animation, and returns the seconds until the next one may begin.
    virtual double deal(Name hand) = 0;
    virtual double dealBanker() = 0;
    virtual double showMove(ButtonAct, Name hand) = 0;
    virtual double reveal() = 0;
    virtual double settle(Name hand) = 0;
    virtual double sweep(Name hand) = 0;  // removes the cards of a hand, or of the banker
    virtual double tidy() { return 0; }   // called when the cards of all hands have been removed

    virtual void reset() = 0;  // prepares the table for new bets

protected:
    static std::nullopt_t refused(Name why) {
        showMessage(langTranslate("systemmsg"), translateError(why));
        return std::nullopt;
    }
};

inline constexpr Name bankerId = "banker";

}  // namespace banker
