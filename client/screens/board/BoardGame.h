// The screen of every running light and race. The game's `BoardSpec` describes it, a `Show` presents the result, and
// `Rounds` decides when bets are open. The screen only builds these parts and moves the panel.
#pragma once

#include "client/screens/board/Rounds.h"
#include "client/screens/casino/Casino.h"
#include "client/widget/board/ResultRow.h"
#include "client/widget/board/Show.h"
#include "client/widget/board/Staking.h"
#include "client/widget/casino/RulesGuide.h"

class jackpotAnimation;

namespace boards {

class BoardGame : public Casino {
public:
    explicit BoardGame(const BoardSpec&);

    const BoardSpec& spec;

    // A shared round doesn't wait until the player has closed a message, so the message waits.
    bool playsAgainstTime() const override { return spec.clock && keepsPlayer(); }

    // ---- Used by `Rounds`
    Board* board = nullptr;
    LastResult* lastResult = nullptr;
    BoardBar* bar = nullptr;
    ResultRow* historyRow = nullptr;
    Show* show = nullptr;
    Node* coinLayer = nullptr;  // where coins rain, behind the panel
    std::unique_ptr<Staking> staking;

    game_header& headerView() const { return *header; }
    using AllGame::letLeave;
    using AllGame::whenWatched;
    Json initFields() const;  // the fields of the request for a further round

    void showBoard(Fn there = {});  // slides the board in and the last result out
    void showLastResult(const DrawResult&);

    // Slides the panel away once the player can see it, runs the show, and slides the panel back with the result. Calls
    // `away` when the panel is out of view, and `back` when the show has ended.
    void present(const DrawResult&, Fn away, Done back);

    // Shows awards, then counts the win into the header's balance.
    void payOut(const DrawResult&, Scope&, Done);

private:
    void gameStart(const Json& reply) override;
    bool undecided() const override { return Casino::undecided() || (rounds && rounds->undecided()); }
    void updateGameInfo(const GameEntry&) override;
    void guideDisplay() override;

    void buildPanel();
    void decorate(Board&, const Setup&);
    void connect();
    void slide(Node&, Spot to, double seconds, Fn there = {});
    void movePanel(bool away, double seconds, Fn there = {});
    void restartMusic() const;

    jackpotAnimation* showAwards(const DrawResult&, Scope& paying);
    void countWin(Money won, Scope& paying, Done counted);
    void countCash(jackpotAnimation*, Money jackpot, Done);

    std::unique_ptr<Rounds> rounds;
    Node* view = nullptr;
    Node* panel = nullptr;
    ResultRow* lastHistoryRow = nullptr;
    tables::RulesGuide* guide = nullptr;
    Scope::Hold cashAward;  // removes the overlay of a cash jackpot
};

}  // namespace boards
