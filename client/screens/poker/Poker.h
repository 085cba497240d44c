// The screen of video poker. Cards are dealt in steps and drawn; then the player collects his win or doubles it.
#pragma once

#include "client/screens/AllGame.h"
#include "client/screens/poker/controls.h"
#include "client/screens/poker/replies.h"
#include "client/widget/poker/DoublingPanel.h"
#include "client/widget/poker/PokerBar.h"
#include "client/widget/poker/ResultBox.h"

namespace poker {

class Poker : public AllGame {
public:
    explicit Poker(const PokerSpec&);

private:
    void gameStart(const Json& reply) override;
    void updateGameInfo(const GameEntry&) override;
    void playerLeaves() override;
    void act(ButtonAct);
    void enter(Phase);
    void restart();

    // ---- requests
    using Read = bool (Poker::*)(const Json& reply);  // returns false, and changes nothing, if the reply can't be read
    struct Request {
        ButtonAct act;
        Phase from, meanwhile;
        Read read;
    };
    void send(ButtonAct, Phase meanwhile, std::string_view toModule, std::string_view action, Json fields, Read);
    void requestSent();
    bool received(const Json& reply);
    void requestFailed();

    // ---- the hand
    void deal();
    void draw();
    bool readDeal(const Json& reply);
    bool readDraw(const Json& reply);
    void showOdds(std::size_t stakesPaid);
    void showResult(const DrawResult&);
    void payBonus(Money bonus, Done);
    void ringBells();
    void showWin(Money);
    void collect();
    bool readPayment(const Json& reply);

    // ---- the double-up
    void guess(ButtonAct);
    bool readStaked(const Json& reply);
    bool readGuess(const Json& reply);
    Json ids() const { return {{"matchid", matchID}, {"bonusid", bonusID}}; }

    Money stake() const { return bar->selector->stake(); }

    const PokerSpec& spec;
    State state;
    std::optional<Request> request;  // the latest request
    Money matchID = 0, winAmt = 0;
    std::string bonusID;
    Scope handScope{scope()};  // timers and motions that end when `restart` begins a new hand
    PayTable* paytable = nullptr;
    Node* table = nullptr;     // holds the cards, or a panel in their place
    Node* coinRain = nullptr;  // coins rain here, behind cards, pay table and buttons
    std::vector<Image*> bells;
    CardRow* cards = nullptr;
    DoublingPanel* doubleBonus = nullptr;  // where the player may double a win
    ResultBox* resultBox = nullptr;
    PokerBar* bar = nullptr;
};

}  // namespace poker
