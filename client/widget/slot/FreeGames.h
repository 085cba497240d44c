// Shows everything around a slot's free games: the announcement, the bar or counter, the scenery, and the total.
#pragma once

#include "client/widget/slot/FreeView.h"
#include "client/widget/slot/Playfield.h"
#include "records/slots/EndAmountSpec.h"

#include <optional>

class jackpotManager;
class TotalWin;

class FreeGames {
public:
    struct Scenery {
        Node *freeBack = nullptr, *logo = nullptr;  // null where the game has none
        Node* viewBelow = nullptr;
        // The jackpot meters, or null. Meters that the bar of free games would partly cover are hidden.
        jackpotManager* meters = nullptr;
    };
    FreeGames(const Playfield& field, Scenery scenery) : field(field), scenery(scenery) {}

    // Scenes that a game may add: `leadIn` is played before its free games open, and `beforeOver` after their total has
    // been counted.
    std::function<void(Done)> leadIn = [](Done done) { done(); }, beforeOver = leadIn;

    void reset() { countedAmount = 0; }  // call this at each paid spin
    // Announces the free games; a banner stays beneath `below` until the first game starts.
    void showIntro(Node* below, Done);
    void open(Done);
    bool opened() const { return view != nullptr; }
    // Counts the wins that aren't counted yet into the shown total. The size of the steps depends on `stepsOf` or, if
    // that is missing, on the amount to count.
    void fillTotal(Done, std::optional<Money> stepsOf = {});
    void fillTotalBy(const CountRule&, Done);  // like `fillTotal`, with other steps than the record's
    Money owed() const { return field.round.total - countedAmount; }  // what has been won but not counted yet
    Money counted() const { return countedAmount; }
    // If the paid draw has won a bonus, shows its multiplier on a box, and counts its amount into the total. Call this
    // before `close`. `hero` is a clip that celebrates beside the multiplier.
    void countEndAmount(const slots::EndAmountSpec&, const ClipArt& hero, Done);
    // Shows the total on a panel, and counts it into the balance. If the record has no panel, the total is counted
    // directly from the bar of free games. `onTop` is an amount that is first added to the total on the panel.
    void close(Done, std::optional<Money> onTop = {});

    Node& plate() { return view->plate(); }      // only valid after the free games have opened
    Node* logo() const { return scenery.logo; }  // null where the game has none
    void raiseView();                            // brings the bar or counter to the front, if there is one
    void showRemaining(int more = 0);            // shows how many free games remain, plus `more`
    // True: shows the scenery of free games; false: that of paid spins. Each free game calls this.
    void showScenery(bool free);
    void fadeScenery(bool free, double seconds);  // like `showScenery`, but fades from one to the other
    void gameStarts();
    void gameDrawn(const slots::DrawResult&);          // call this when the reels of a free game begin to land
    void addWin(Money);                                // adds a win that is counted later
    void showOwed() { showTotal(field.round.total); }  // shows the whole total at once, without counting it

private:
    bool inWinField() const { return field.spec.free.bar.win.at.width <= 0; }
    void fillInSteps(Money step, Done);
    void showTotal(Money);
    void showSign(const Art&, Node* below);
    void removeSign();
    void addOnTop(Money, TotalWin&, Done);
    void payTotal(TotalWin*, Done);  // null: there is no panel
    void remove();

    const Playfield field;
    const Scenery scenery;
    FreeView* view = nullptr;
    Node* sign = nullptr;
    Money countedAmount = 0;  // how much of the round's total has been counted
};
