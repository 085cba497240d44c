// What differs between the games against the banker. The table runs the round, and asks its game at every step.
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
        const Bank& bank;
    };

    virtual ~BankerGame() = default;

    std::vector<std::string> playerList;  // the hands of the round, in the order of play
    Signal<Name, Money> raised;           // more money has come onto a hand

    virtual Box& box(Name id) = 0;

    // Both keep what the reply tells. False: something is missing, and nothing has changed.
    virtual bool decode(const Json& reply, Do asked, Name hand) = 0;
    virtual bool decodeDraw(const Json& reply) = 0;

    virtual std::vector<Do> offered(Name hand) const = 0;  // none: the hand is finished
    virtual void beginTurn(Name hand) = 0;                 // before each decision of the hand
    virtual void endTurn(Name hand) = 0;

    // The fields of the request besides the hand's name. Nothing: this can't be done now, and the player is told why.
    virtual std::optional<Json> request(Do, Name hand, Money balance) = 0;

    // Each of these starts a show, and returns the seconds until the next may begin.
    virtual double deal(Name hand) = 0;
    virtual double dealBanker() = 0;
    virtual double apply(Do, Name hand) = 0;
    virtual double reveal() = 0;
    virtual double settle(Name hand) = 0;
    virtual double sweep(Name hand) = 0;  // also the banker's hand
    virtual double tidy() { return 0; }   // when all hands are swept

    virtual void reset() = 0;  // for new bets

protected:
    static std::nullopt_t refused(Name why) {
        showMessage(langTranslate("systemmsg"), translateError(why));
        return std::nullopt;
    }
};

inline constexpr Name bankerId = "banker";

}  // namespace banker
