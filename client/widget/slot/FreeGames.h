// Shows what surrounds a slot's free games: the announcement, the bar or counter, the scenery, and the total.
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
        jackpotManager* meters = nullptr;  // may be null; the bar of free games hides those that it would cut
    };
    FreeGames(const Playfield& field, Scenery scenery) : field(field), scenery(scenery) {}

    // Scenes that a game may add: `leadIn` before its free games open, `beforeOver` after their total has been counted.
    std::function<void(Done)> leadIn = [](Done done) { done(); }, beforeOver = leadIn;

    void begin() { gathered = 0; }  // call this at each paid spin
    void intro(Node* below, Done);  // a banner stays beneath `below` until the first game starts
    void open(Done);
    bool opened() const { return view != nullptr; }
    // Counts the wins that are still owed into the shown total. The size of the steps depends on `stepsOf`, or on the
    // owed amount if `stepsOf` is missing.
    void fillTotal(Done, std::optional<Money> stepsOf = {});
    void fillTotalBy(const CountRule&, Done);                    // as `fillTotal`, with other steps than the record's
    Money owed() const { return field.round.total - gathered; }  // won, but not counted yet
    Money counted() const { return gathered; }
    // Before free games close, shows the multiplier that the draw has won, if any, and counts the bonus amount into the
    // total. `hero` celebrates beside the multiplier.
    void endAmount(const slots::EndAmountSpec&, const ClipArt& hero, Done);
    // Shows the total on a panel and counts it into the balance. Without a panel in the record, the total is counted
    // straight from the bar of free games. `onTop` is an amount that is added to the total first, on the panel.
    void close(Done, std::optional<Money> onTop = {});

    Node& plate() { return view->plate(); }      // only after free games have opened
    Node* logo() const { return scenery.logo; }  // null where the game has none
    void raiseView();                            // brings the view to the front, if there is one
    void showRemaining(int more = 0);            // how many games are left, plus `more`
    void showScenery(bool free);  // shows the scenery of free games or of paid spins; each free game calls this
    void fadeScenery(bool free, double seconds);  // as `showScenery`, slowly
    void gameStarts();
    void gameDrawn(const slots::DrawResult&);  // call this when the reels of a free game begin to land
    void won(Money);                           // adds a win to the total that is owed, without counting it yet
    void showOwed() { showGathered(field.round.total); }  // shows the whole total at once, without counting

private:
    bool inWinField() const { return field.spec.free.bar.win.at.width <= 0; }
    void fillInSteps(Money step, Done);
    void showGathered(Money);
    void showSign(const Art&, Node* below);
    void removeSign();
    void addOnTop(Money, TotalWin&, Done);
    void payTotal(TotalWin*, Done);  // null: there is no panel
    void remove();

    const Playfield field;
    const Scenery scenery;
    FreeView* view = nullptr;
    Node* sign = nullptr;
    Money gathered = 0;  // how much of the round's total has been counted
};
