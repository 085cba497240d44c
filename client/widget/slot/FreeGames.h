// All around a slot's free games: their lead-in, what tells how they stand, their scenery, and their total.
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
        Node *freeBack = nullptr, *logo = nullptr;  // either may be missing
        Node* viewBelow = nullptr;
        jackpotManager* meters = nullptr;  // may be missing; the bar of free games would cut them
    };
    FreeGames(const Playfield& field, Scenery scenery) : field(field), scenery(scenery) {}

    // What a game shows of its own: before its free games open, and between their total's count and the end of it all.
    std::function<void(Done)> leadIn = [](Done done) { done(); }, beforeOver = leadIn;

    void begin() { gathered = 0; }  // at each paid spin
    void intro(Node* below, Done);  // a banner stays beneath `below`, until the first game starts
    void open(Done);
    bool opened() const { return view != nullptr; }
    // Counts the wins that are still owed into the gathered total. `stepsOf`: an amount that sets the steps instead.
    void fill(Done, std::optional<Money> stepsOf = {});
    void fillBy(const CountRule&, Done);                         // in other steps than the record's
    Money owed() const { return field.round.total - gathered; }  // not counted yet
    Money counted() const { return gathered; }
    // Tells the multiplier that the draw has won, if any, before free games close. The company celebrates beside it.
    void endAmount(const slots::EndAmountSpec&, const ClipArt& company, Done);
    // Where the record has no frame for the total, that is counted straight from the bar of free games. What comes on
    // top is counted into both first, once the frame has been shown.
    void close(Done, std::optional<Money> onTop = {});

    Node& plate() { return view->plate(); }      // only after free games have opened
    Node* logo() const { return scenery.logo; }  // may be missing
    void raiseView();                            // brings the view to the front, if there is one
    void showRemaining(int more = 0);            // how many games are left, plus `more`
    void look(bool free);                        // of the scenery; each free game sets it
    void fadeLook(bool free, double seconds);    // as `look`, slowly
    void gameStarts();
    void gameDrawn(const slots::DrawResult&);  // the reels of that game begin to land
    void won(Money);                           // shown with a result or after its bonus stage, and not counted yet
    void showOwed() { showGathered(field.round.total); }  // the whole total at once, without counting

private:
    bool inWinField() const { return field.spec.free.bar.win.at.width <= 0; }
    void fillInSteps(Money step, Done);
    void showGathered(Money);
    void showSign(const Art&, Node* below);
    void removeSign();
    void addOnTop(Money, TotalWin&, Done);
    void payTotal(TotalWin*, Done);  // null: it isn't shown
    void remove();

    const Playfield field;
    const Scenery scenery;
    FreeView* view = nullptr;
    Node* sign = nullptr;
    Money gathered = 0;  // how much of the round's total has been counted
};
