// The base class of the promotions in which each round costs a token. A list of winners stands beside the game.
#pragma once

#include "client/widget/bonus/BonusGame.h"
#include "engine/text/Text.h"

#include <vector>

class TokenBonus : public BonusGame {
public:
    struct Actions {
        std::string_view init, play;
    };
    TokenBonus(const BonusSkin& skin, Actions actions) : BonusGame(skin), actions(actions) {}

    Node* playBtn = nullptr;  // null until the server has opened the game
    Text* txtTokens = nullptr;
    bool idle() const { return playBtn && playBtn->touchable(); }

protected:
    void bonusDisplay() override;

    // Builds the game from the init reply and returns the button that calls `play`; null: the reply can't be used.
    virtual Node* buildGame(Node& into, const BonusReply&) = 0;
    virtual void start() = 0;
    // Lets the motion end on this result, and then calls `finish`. False: the result can't be shown.
    virtual bool aimAt(const BonusReply&) = 0;
    virtual void halt() = 0;  // ends the motion of a round that has no result

    void play();
    void finish(Money prize);
    void finish(const Picture& box, std::string_view sound);  // for a round without a prize

private:
    void askOpening(double delay);
    void open(const BonusReply&);
    void putWinners();
    void showStanding(const BonusReply&);
    void showTokens();
    void startMotion();                   // the motion goes on until the result comes
    void giveUp();                        // ends a round for which no result came
    bool handleReply(const Json& reply);  // false: the reply can't be read
    void askStanding();
    void idle(bool);   // true: the player can start a round; false: a round runs, and the lobby doesn't poll
    void celebrate();  // shows light and coins over the game while a prize is shown
    Node& showBox(const Picture&, double seconds);
    Node& showResult(const Picture& box, std::string_view sound);

    struct Winner {
        Text *name, *amount;
    };

    const Actions actions;
    Scope asking{scope()};
    Node *loading = nullptr, *game = nullptr;
    std::vector<Winner> winners;
    std::int64_t tokens = 0;
    std::optional<BonusReply> result;  // shown at the end of the round's motion
    // The value of `global.credit` when `result` came; empty if the balance in `result` was out of date.
    std::optional<Money> creditBefore;
};
