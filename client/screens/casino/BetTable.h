// The screen of every table on which the player lays chips on areas. The game's `TableSpec` describes it, a `Show`
// reveals the result, and `Rounds` decides when bets are open. The screen only builds these parts and sets the phase.
#pragma once

#include "client/screens/casino/Casino.h"
#include "client/screens/casino/controls.h"
#include "client/screens/casino/Rounds.h"
#include "client/screens/casino/Settlement.h"
#include "client/widget/casino/Betting.h"
#include "client/widget/casino/RulesGuide.h"

#include <map>

namespace tables {

class BetTable : public Casino {
public:
    explicit BetTable(const TableSpec&);

    const TableSpec& spec;

    // A shared round doesn't wait until the player has closed a message, so the message waits.
    bool playsAgainstTime() const override { return spec.clock && keepsPlayer(); }

    // ---- Used by `Rounds`
    void enter(Phase);
    void dim(bool);        // shows or hides the veil over the table
    void openRound(Done);  // lets the show shake the dice or deal the cards
    void resetGame();      // removes bets, chips and lights, and hides no win any more
    void disableBet();     // also ends a touch on an area
    void present(const DrawResult&, Done);
    void presentRefusal(Done);

    Node& layer(Layer);

private:
    void gameStart(const Json& reply) override;
    bool undecided() const override;
    void updateGameInfo(const GameEntry&) override;
    void guideDisplay() override;

    void whenSeen(Fn);

    void buildTable();
    void buildRounds();
    void connect();

    enum class LayerOrder { atRest, showing, paying };
    void orderLayers(LayerOrder);  // sets which layers lie above which

    Phase phase = Phase::rules;
    LayerOrder layerOrder = LayerOrder::atRest;
    bool dimmed = false;
    bool gameStarted = false;  // false while the rules cover the newly opened table
    Setup setup;
    std::map<Layer, Node*> layers;
    History* history = nullptr;
    BottomBar* bar = nullptr;
    RulesGuide* guide = nullptr;
    Node* prizes = nullptr;  // lies above all layers; the rounds go on while a prize is shown
    std::unique_ptr<Betting> betting;
    std::unique_ptr<RoundDisplay> display;  // only at a shared table
    std::unique_ptr<Show> show;
    std::unique_ptr<Settlement> settlement;
    std::unique_ptr<Rounds> rounds;
};

}  // namespace tables
